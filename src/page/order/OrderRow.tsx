import { ThreeLineRow } from '@/component/list/ThreeLineRow'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { DateTool } from '@/service/DateTool'
import type { Order } from '@/service/endpoints/orderApi'
import { toThousands } from '@/service/money'

const { Order_INCOME: INCOME, Order_EXPENSE: EXPENSE } = Constants
const black = Color.blackText
const blue = Color.themeColor
const red = '#ff0014'

/** By state: its text for money that comes in and for money that goes out, and its colour. */
const states: Record<string, [income: string, expense: string, color: string]> = {
  [Constants.Order_DEALING]: ['待收款', '待付款', '#E8541D'],
  [Constants.Order_SUCCESS]: ['收款成功', '付款成功', blue],
  [Constants.Order_FAIL]: ['收款失败', '付款失败', black],
  [Constants.Order_CLOSED]: ['已关闭', '已关闭', black],
  [Constants.Order_PAYING]: ['支付中', '支付中', red],
}

function stateOf({ status = '', action }: Order) {
  const [income, expense, color] = states[status] ?? ['', '', black]
  const known = { [INCOME]: income, [EXPENSE]: expense }[action ?? '']
  // What ends or runs on is said the same of both directions.
  return { text: known ?? (income === expense ? income : ''), color }
}

const amountColor = ({ status, action }: Order) =>
  status !== Constants.Order_SUCCESS ? black : action === INCOME ? red : blue

/** The amount with the direction in which it moved; what came back from a payee counts against the expenses. */
export function signedAmount({ action, totalAmount, amount = 0 }: Order) {
  const total = totalAmount || amount
  return `${(action === INCOME) === total >= 0 ? '+' : '-'}${toThousands(Math.abs(total))}`
}

export const OrderRow = ({ itemData, orderDetail }: { itemData: Order; orderDetail: (order: Order) => void }) => (
  <ThreeLineRow
    title={itemData.payee ?? ''}
    amount={signedAmount(itemData)}
    amountColor={amountColor(itemData)}
    person={itemData.source}
    state={stateOf(itemData)}
    since={DateTool.fnTime(itemData.createTime)}
    progress={itemData.cashAccount}
    onPress={() => orderDetail(itemData)}
  />
)
