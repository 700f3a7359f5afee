import { CollapsibleCard } from '@/component/fold/CollapsibleCard'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { TradeOrder, TradeOrderItem } from '@/service/endpoints/orderApi'
import { toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import { channelRows } from './channelRows'
import type { Row } from './channelRows'
import { SideCard } from './SideCard'

const time = (moment?: number | null) => Tool.getDate(moment, 'yyyy-MM-dd hh:mm:ss')

interface OrderItemCardProps {
  title: string
  order: TradeOrder
  item: TradeOrderItem
  /** With the accounting set as the own unit, and with rows that are still empty. */
  inFull?: boolean
}

/** One entry of an order: how far it is, and who pays whom. */
export function OrderItemCard({ title, order, item, inFull = false }: OrderItemCardProps) {
  const { status, dealType, tradeType, amount, payee, payer } = item
  const isPaid = order.dealType === Constants.PAY
  const other: Row = isPaid ? ['收款方', payee] : ['付款方', payer]
  const does = isPaid ? '付款' : '收款'
  const own: Row[] = [
    [`${does}单位`, inFull ? item.dataSet : isPaid ? payer : payee],
    [`${does}账户`, item.cashAccount],
    [`${does}人`, item.operator],
  ]
  const withoutAccount = inFull && tradeType !== Constants.FIXED ? [] : [other]
  return (
    <CollapsibleCard title={title} isMark expanded>
      <FormFieldRow name="订单编号" value={item.orderNo} />
      <FormFieldRow name="订单状态" value={StatusTool.getOrderStatus(status, dealType)} />
      <FormFieldRow name="收/付" value={StatusTool.getDealType(dealType)} />
      <FormFieldRow name="交易渠道" value={StatusTool.getTradeType(tradeType)} />
      <FormFieldRow name="付款金额（元）" value={amount ? toThousands(amount) : ''} valueColor={Color.themeColor} />
      <FormFieldRow name="创建时间" value={time(order.createTime)} />
      <FormFieldRow name="完成时间" value={time(item.updateTime)} />
      <SideCard title={isPaid ? '收款信息' : '付款信息'} rows={channelRows(other, item) ?? withoutAccount} />
      <SideCard title={`${does}信息`} rows={own.filter(([, value]) => inFull || !Tool.isEmptyString(value))} />
    </CollapsibleCard>
  )
}
