/*
 * Makes demo bookings, twelve for each of a company's first five employees, four days apart and
 * reaching back from today. Title and amount are derived from the two indexes alone, so they come
 * out the same each time.
 */
import { collection } from '../collections'
import { amount, daysAgo, many, pick } from '../demo'
import { employees } from '../people'

/** What somebody has booked on the travel platform. */
export interface TravelOrder {
  id: number
  creatorId: number
  type: 'CTRIP_AIR' | 'CTRIP_HOTEL' | 'CTRIP_TRAIN'
  /** The flight, the train or the hotel. */
  title: string
  cstatus: string
  cstatusText: string
  amount: number
  startTime: number
  endTime: number
  orderTime: number
  remark: string
  /** The claim or the document that has taken it. */
  expenseId?: number
}

const trips = [
  ['CTRIP_TRAIN', 'G7512 杭州东-南京南'],
  ['CTRIP_AIR', 'MU5137 杭州-北京'],
  ['CTRIP_HOTEL', '南京玄武湖酒店 高级双床房 含双早'],
] as const

export const travelOrders = collection<TravelOrder>('travelOrder', (company) =>
  employees
    .rows(company)
    .slice(0, 5)
    .flatMap(({ id: creatorId }, person) =>
      many(12, (index) => {
        // Shifting by the person keeps neighbours from having the same list: booking 0 is a train
        // for the first employee and a flight for the second.
        const [type, title] = pick(trips, index + person)
        const waits = index === 1
        const day = index * 4
        // A hotel is one night that ends on that day: with day 8 it runs from 14:00 nine days ago
        // to 12:00 eight days ago.
        const [start, end] =
          type === 'CTRIP_HOTEL'
            ? [daysAgo(day + 1, '14:00'), daysAgo(day, '12:00')]
            : [daysAgo(day, '08:12'), daysAgo(day, '10:46')]
        return {
          creatorId,
          type,
          title,
          amount: amount(index + person, 90, 2400),
          remark: index % 4 ? '' : '投标现场踏勘',
          cstatus: waits ? '1' : '2',
          cstatusText: waits ? '待出票' : '已完成',
          startTime: start,
          endTime: end,
          orderTime: daysAgo(day + 2, '20:05'),
        }
      }),
    ),
)
