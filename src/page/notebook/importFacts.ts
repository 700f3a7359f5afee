import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import type { ShopOrder, TravelOrder } from '@/service/endpoints/shopApi'
import type { ImportFacts } from './ImportRow'

/** What the rows of records and orders show. */
export const feeFacts = ({ title, amount, remark, day }: FeeDiary): ImportFacts => ({
  title,
  amount,
  remark,
  time: day,
})

export const shopOrderFacts = (order: ShopOrder): ImportFacts => ({
  ...{ title: order.title, amount: order.total, remark: order.remark, time: order.orderTime },
  ...{ cover: order.products?.[0]?.cover, state: order.mstatusDesc, isUrgent: order.status === '1' },
})

export const travelOrderFacts = (order: TravelOrder): ImportFacts => ({
  ...{ title: order.title ?? '', amount: order.amount ?? 0, remark: order.remark, time: order.orderTime },
  state: order.cstatusText,
})
