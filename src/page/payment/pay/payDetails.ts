import { Constants } from '@/service/Constants/Constants'
import type { ShopAccount } from '@/service/endpoints/shopApi'
import { add, toDecimal2 } from '@/service/money'
import { leaveShop, payShop } from '../form/payee'
import type { PayeePick } from '../form/payee'

const { Pay_Detail_Type_None, Pay_Detail_Type_Feed, Pay_Detail_Type_Mall, Pay_Detail_Type_Trip } = Constants

type Id = number | string
export interface PaidFee {
  id: Id
  amount: number
}
export interface PaidOrder {
  id: Id
  total: number
  account?: ShopAccount | null
}

/** What the amount of a payment or a claim is made of. */
export interface DetailPick {
  /** One of the `Pay_Detail_Type_` values of `Constants`. */
  detailType: string
  detailCount: number
  detailTotal: number | string
  /** Each kind keeps its own choice, to be ticked again in its list. */
  feedDetailIdList: Id[]
  orderDetailIdList: Id[]
}

export const noDetails: DetailPick = {
  detailType: Pay_Detail_Type_None,
  detailCount: 0,
  detailTotal: 0,
  feedDetailIdList: [],
  orderDetailIdList: [],
}

export type Paid = Partial<DetailPick> & { amount: string }

const paid = (type: string, amounts: number[]) => {
  const detailTotal = amounts.reduce(add, 0)
  return {
    detailType: amounts.length ? type : Pay_Detail_Type_None,
    detailCount: amounts.length,
    detailTotal,
    amount: toDecimal2(detailTotal),
  }
}

/** The amount becomes what the records of the notebook cost. */
export const payFees = (fees: readonly PaidFee[]): Paid => ({
  ...paid(
    Pay_Detail_Type_Feed,
    fees.map(({ amount }) => amount),
  ),
  feedDetailIdList: fees.map(({ id }) => id),
})

/** The amount becomes what the shop orders cost. */
export const payOrders = (orders: readonly PaidOrder[]): Paid => ({
  ...paid(
    Pay_Detail_Type_Mall,
    orders.map(({ total }) => total),
  ),
  orderDetailIdList: orders.map(({ id }) => id),
})

/** The amount becomes what the journeys cost. */
export const payTrips = (trips: readonly { id: Id; amount?: number }[]): Paid => ({
  ...paid(
    Pay_Detail_Type_Trip,
    trips.map(({ amount = 0 }) => amount),
  ),
  orderDetailIdList: trips.map(({ id }) => id),
})

/** The shop says where its money goes. Where it names no account, and for all else that is paid, the user does. */
export const payeeOf = ([first]: readonly PaidOrder[], before: PayeePick): Partial<PayeePick> =>
  first?.account ? payShop(first.account) : leaveShop(before)

/** The details as requests carry them. */
export function detailFields({ detailType, feedDetailIdList, orderDetailIdList }: DetailPick) {
  if (detailType === Pay_Detail_Type_Feed) return { detailType, detailIds: feedDetailIdList }
  if (detailType === Pay_Detail_Type_Mall || detailType === Pay_Detail_Type_Trip)
    return { detailType, detailIds: orderDetailIdList }
  return { detailType, detailIds: undefined }
}
