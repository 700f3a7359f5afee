/*
 * Turns fees, shop orders and travel orders into the one shape that the rows draw. All three
 * mappers take `isUsed` from the same test, which holds as soon as either id is filled.
 */
import { Constants } from '@/service/Constants/Constants'
import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import type { ShopOrder, TravelOrder } from '@/service/endpoints/shopApi'
import { Tool } from '@/service/Tool'
import type { ImportFacts } from './ImportRow'

/** Whether a payment, a claim or another document has taken a record or an order. */
export const isUsed = ({ dealingId, expenseId }: { dealingId?: unknown; expenseId?: unknown }) =>
  !Tool.isEmptyString(dealingId) || !Tool.isEmptyString(expenseId)

/** What the rows of records and orders show. */
export const feeFacts = (fee: FeeDiary): ImportFacts => ({
  title: fee.title,
  amount: fee.amount,
  remark: fee.remark,
  time: fee.day,
  isUsed: isUsed(fee),
})

/**
 * The cover is that of the first product; without products there is none. The comparison is
 * strict: '1' is urgent, a number 1 would not be.
 */
export const shopOrderFacts = (order: ShopOrder): ImportFacts => ({
  title: order.title,
  amount: order.total,
  remark: order.remark,
  time: order.orderTime,
  isUsed: isUsed(order),
  cover: order.products?.[0]?.cover,
  state: order.mstatusDesc,
  isUrgent: order.status === '1',
})

/**
 * A flight needs no entry: like an unknown or undefined type it finds nothing here and becomes
 * 'plane'.
 */
const trips = { [Constants.Travel_CTRIP_HOTEL]: 'hotel', [Constants.Travel_CTRIP_TRAIN]: 'train' } as const

/**
 * A missing title or amount is replaced here, by '' and 0, whereas the other two mappers pass
 * theirs on unchanged.
 */
export const travelOrderFacts = (order: TravelOrder): ImportFacts => ({
  title: order.title ?? '',
  amount: order.amount ?? 0,
  remark: order.remark,
  time: order.orderTime,
  state: order.cstatusText,
  isUrgent: order.cstatus === '1',
  isUsed: isUsed(order),
  trip: trips[order.type as keyof typeof trips] ?? 'plane',
})
