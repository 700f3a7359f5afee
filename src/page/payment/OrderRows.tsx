import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { FormRow } from '@/component/row/FormRow'
import { Constants } from '@/service/Constants/Constants'
import type { Order } from '@/service/endpoints/orderApi'
import { Tool } from '@/service/Tool'

const { ALIPAY, WECHAT, BANK, CASH } = Constants
const { Order_DEALING, Order_PAYING, Order_SUCCESS, Order_FAIL, Order_CLOSED } = Constants

export const orderStateTexts: Record<string, string> = {
  [Order_DEALING]: '处理中',
  [Order_PAYING]: '支付中',
  [Order_SUCCESS]: '成功',
  [Order_FAIL]: '失败',
  [Order_CLOSED]: '超时/关闭',
}
const channels: Record<string, string> = {
  [ALIPAY]: '支付宝',
  [WECHAT]: '微信支付',
  [BANK]: '银行卡',
  [CASH]: '现金',
}

/** How the money went; without a channel it was collected in the app or by hand. */
export const channelText = ({ tradeType = '' }: Order, usePay?: boolean) =>
  channels[tradeType] ?? (usePay ? 'Fenvora收款' : '人工收款')

export const hasAccount = ({ tradeType = '' }: Order) => tradeType !== CASH && tradeType in channels

const time = (moment?: number | null) => Tool.getDate(moment, 'yyyy-MM-dd hh:mm:ss')

interface OrderRowsProps {
  order: Order
  /** What the side outside the company is called, and its name. */
  other: readonly [caption: string, name?: string]
  /** The rows of the amounts without and with the fee. */
  amounts: ReactNode
  /** The money went through the app's own channel. */
  usePay?: boolean
  /** The company's own side. */
  children: ReactNode
}

/** The order that was made of an approved document. */
export function OrderRows({ order, other: [other, name], amounts, usePay, children }: OrderRowsProps) {
  const { status = '', tradeType = '', clientAccount } = order
  return (
    <ScrollView>
      <FormRow name="订单编号" value={order.orderNo} />
      <FormRow name="订单状态" value={orderStateTexts[status]} />
      {status === Order_CLOSED && <FormRow name="拒绝原因" value={order.closeReason} />}
      <FormRow name="收/付" value={order.action === Constants.Order_Action_INCOME ? '收' : '付'} />
      {amounts}
      <FormRow name="创建时间" value={time(order.createTime)} />
      <FormRow name="完成时间" value={time(order.updateTime) || '-'} />

      <FormRow name="交易渠道" value={channelText(order, usePay)} marginTop={8} />
      <FormRow name={other} value={name} />
      {hasAccount(order) && <FormRow name={`${other.slice(0, 2)}账号`} value={clientAccount} />}
      {tradeType === BANK && (
        <>
          <FormRow name={`${other}开户行`} value={order.clientBank} />
          <FormRow name={`${other}开户支行`} value={order.clientBranch} />
        </>
      )}
      {children}
    </ScrollView>
  )
}
