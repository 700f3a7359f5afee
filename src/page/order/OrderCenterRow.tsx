import { ThreeLineRow } from '@/component/list/ThreeLineRow'
import type { Navigation } from '@/screen/navigation'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { DateTool } from '@/service/DateTool'
import type { TradeOrder } from '@/service/endpoints/orderApi'
import { sub, toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'

const orange = '#F55200'

/** How far an order is: what has been paid or collected of it, and what is still to be paid. */
export function orderProgress({ status, dealType, amount = 0, paidAmount }: TradeOrder) {
  if (status !== Constants.Order_DEALING) return { state: StatusTool.getOrderStatus(status, dealType), left: '' }
  const isPaid = dealType === Constants.PAY
  const rest = Number(sub(amount, paidAmount ?? 0))
  return {
    state: paidAmount
      ? `${toThousands(paidAmount)}${isPaid ? '已付款' : '已收款'}`
      : StatusTool.getOrderStatus(status, dealType),
    left: isPaid && rest > 0 ? `${toThousands(rest)}待付款` : '',
  }
}

/** Opens the document of an order, on its order. */
export const documentOpener =
  ({ push }: Pick<Navigation, 'push'>, refreshList: () => void) =>
  ({ sheetId: id }: TradeOrder) =>
    push('BillDetailPage', { id, routeName: 'OrderCenterList', refreshList })

interface OrderCenterRowProps {
  itemData: TradeOrder
  orderDetail?: (order: TradeOrder) => void
}

export function OrderCenterRow({ itemData, orderDetail }: OrderCenterRowProps) {
  const { status, title = '', amount, creator, createTime } = itemData
  const { state, left } = orderProgress(itemData)
  return (
    <ThreeLineRow
      title={title}
      amount={toThousands(amount)}
      person={creator}
      state={{ text: state, color: status === Constants.Order_DEALING ? orange : Color.quietGray }}
      since={DateTool.fnTime(createTime)}
      progress={left}
      progressColor={orange}
      onPress={() => orderDetail?.(itemData)}
    />
  )
}
