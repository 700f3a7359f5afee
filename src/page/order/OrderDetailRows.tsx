import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { channelText, hasAccount, orderStateTexts } from '@/page/payment/OrderRows'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { Order } from '@/service/endpoints/orderApi'
import { sub, toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'

/** By the kind of document; those that go both ways end with what was done. */
const kinds: Record<string, [text: string, goesBothWays?: true]> = {
  [Constants.Order_CONTRACT]: ['合同', true],
  [Constants.Order_PRUCHASE]: ['采购', true],
  [Constants.Ordrt_SCATTERED]: ['业务', true],
  [Constants.Order_CHARGE_UP]: ['挂账结算'],
  [Constants.Order_TRANSFER]: ['资金调拨'],
  [Constants.Order_EXPENSE]: ['报销单'],
  [Constants.Order_REPAYMENT]: ['业务收付款'],
  SHEET: ['单据', true],
  [Constants.Order_Raw]: ['旧数据导入'],
}

function kindText({ type = '', action }: Order) {
  const [text, goesBothWays] = kinds[type] ?? ['']
  if (!goesBothWays) return text
  return `${text}${action === Constants.Order_INCOME ? '收款' : '付款'}`
}

const time = (moment?: number | null) => Tool.getDate(moment, 'yyyy-MM-dd hh:mm:ss')
const money = (amount?: number) => ({ value: toThousands(amount), valueColor: Color.themeColor })

/** All that is known of an order of the older kinds. */
export function OrderDetailRows({ order, openSource }: { order: Order; openSource: () => void }) {
  const { status = '', action, amount = 0, verifiedAmount = 0, usePay } = order
  const rest = toThousands(sub(amount, verifiedAmount))
  return (
    <>
      <FormRow name="订单编号" value={order.orderNo} />
      <FormRow name="订单状态" value={orderStateTexts[status]} />
      {status === Constants.Order_CLOSED && <WrapFormRow name="拒绝原因" value={order.closeReason} />}
      <FormRow name="收/付" value={action === Constants.Order_INCOME ? '收' : '付'} />
      <FormRow name="订单类型" value={kindText(order)} />

      <FormRow name="批报金额（元）" {...money(order.amount)} marginTop={8} />
      <FormRow name="手续费（元）" {...money(order.fee)} />
      <FormRow name="总金额（元）" {...money(order.totalAmount)} />
      <FormRow name="待核销金额（元）" value={rest} />

      <FormRow name="交易渠道" value={channelText(order, usePay)} marginTop={8} />
      <FormRow name="交易账户" value={order.cashAccount} />
      <FormRow name="付款方" value={order.payer} />
      <FormRow name="收款方" value={order.payee} />
      {hasAccount(order) && <FormRow name="收款账号" value={order.clientAccount} />}
      {order.tradeType === Constants.BANK && (
        <>
          <FormRow name="收款方开户行" value={order.clientBank} />
          <FormRow name="收款方开户支行" value={order.clientBranch} />
        </>
      )}

      <FormRow name="所属项目" value={order.proj || '-'} marginTop={8} />
      <FormRow name="所属组织" value={order.org || '-'} />
      <FormRow name="提交人" value={order.creator} />
      <FormRow name="创建时间" value={time(order.createTime)} />
      <FormRow name="完成时间" value={time(order.updateTime) || '-'} />
      <FormRow name="订单来源" isArrow edit={openSource} />
      <WrapFormRow name="摘要" value={order.title} />
    </>
  )
}
