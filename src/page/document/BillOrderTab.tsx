/*
 * Shows each item of a document's order as a card, titled with its place counted from 1. Without
 * an order or an item list, CardTab gets nothing and shows its text.
 */
import { OrderItemCard } from '@/page/order/OrderItemCard'
import type { TradeOrder } from '@/service/endpoints/orderApi'
import { CardTab } from './CardTab'

interface BillOrderTabProps {
  orderData?: TradeOrder | null
  inFull?: boolean
}

/** What has become of a document's money. */
export const BillOrderTab = ({ orderData, inFull }: BillOrderTabProps) => (
  <CardTab none="暂无订单信息">
    {orderData?.items?.map((item, index) => (
      <OrderItemCard key={item.id} title={`订单条目${index + 1}`} order={orderData} item={item} inFull={inFull} />
    ))}
  </CardTab>
)
