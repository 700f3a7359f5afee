import type { Call } from '../caller'
import { feeDiaries } from '../data/feeDiaries'
import { holderOf } from '../data/noted'
import { shopOrders, shownOrder } from '../data/shopOrders'
import type { TravelOrder } from '../data/travelOrders'
import { travelOrders } from '../data/travelOrders'
import type { Area } from '../routes'
import { details, pages } from '../routes'

/** A payment that came back gives its records free: they can be chosen for it again. */
const withHolder = <Row extends { dealingId?: number }>(row: Row, { company }: Call) => ({
  ...row,
  dealingId: holderOf(company, row.dealingId),
})

const tripWithHolder = (trip: TravelOrder, { company }: Call) => ({
  ...trip,
  expenseId: holderOf(company, trip.expenseId),
})

/** What the user has noted and ordered, to be imported into documents. */
export const notebook: Area = {
  name: 'notebook',
  routes: [
    pages('/v1/feediary/page', feeDiaries, {
      where: ({ creatorId }, { user }) => creatorId === user.id,
      show: withHolder,
    }),
    pages('/v1/mall/order/page', shopOrders, {
      where: ({ creatorId }, { user }) => creatorId === user.id,
      show: shownOrder,
    }),
    details('/v1/mall/order/:id', shopOrders, shownOrder),
    pages('/v1/mall/trip/order/page', travelOrders, {
      where: ({ creatorId }, { user }) => creatorId === user.id,
      show: tripWithHolder,
    }),
    details('/v1/mall/trip/order/:id', travelOrders, tripWithHolder),
  ],
}
