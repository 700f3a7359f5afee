/*
 * Turns one approval detail into the read-only rows of a payment. The label picks the captions and
 * decides whether the contract rows appear, and the other optional rows depend on the data: shop
 * orders, write-off and approval process. The one interactive row dispatches the loading of a shop
 * order and hands over the same `screen`, which is why `dispatch` and `navigation` are asked for
 * besides the state.
 */
import { AccountRows } from '@/component/row/AccountRows'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { getShopOrderDetail } from '@/page/shop/ShopActions'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { BusinessPayDetailData } from '@/service/endpoints/businessApi'
import { add, sub, toDecimal2, toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import { captionsOf } from './payLabels'

interface PaymentRowsProps {
  screen: Pick<Screen<{ approvalDetail: BusinessPayDetailData }>, 'state' | 'dispatch' | 'navigation'>
  /** What the payee and the day are called where the label of the payment does not say it. */
  otherwise: readonly [payee: string, day: string]
}

/** A business payment on every page that shows one. */
export function PaymentRows({ screen, otherwise }: PaymentRowsProps) {
  const { dealing, process, dataSet, mallDetails } = screen.state.approvalDetail
  // `verifiable` also decides whether the open amount is shown. That is the amount less
  // `verifiedAmount` alone: 1000 with 300 verified shows 700, whatever is still being verified.
  const { label, amount, verifiable, tradeType } = dealing
  const { payee, day, unit } = captionsOf(label, ...otherwise)
  // The row of details opens this first order only, while its total covers all lines. An empty
  // list leaves `order` undefined, which hides the row.
  const [order] = mallDetails ?? []
  // Stays undefined without `mallDetails`, which does no harm because the row that prints it needs
  // an order from the same list.
  const total = mallDetails?.reduce((sum, line) => add(sum, line.total), 0)
  return (
    <>
      <FormRow name="提报时间" value={Tool.getDate(dealing.createTime, 'yyyy-MM-dd hh:mm:ss')} />
      <FormRow name="业务事由" value={dealing.title} />
      {label === Constants.Label_Receive && (
        <>
          <FormRow name="关联合同" value={dealing.contr} />
          <FormRow name="合同条件" value={dealing.contrPlan} />
        </>
      )}
      <FormRow name="所属项目" value={dealing.proj} />
      <FormRow name="付款金额（元）" value={toThousands(amount)} valueColor={Color.themeColor} />
      {order && (
        <FormRow
          name="明细"
          isArrow
          value={`合计:${toDecimal2(total)}`}
          edit={() => screen.dispatch(getShopOrderDetail(order.id, screen))}
        />
      )}
      <FormRow name="是否需要核销" value={verifiable ? '是' : '否 '} />
      {verifiable && <FormRow name="待核销金额（元）" value={toThousands(sub(amount, dealing.verifiedAmount))} />}
      <FormRow name={payee} value={dealing.client} />
      <FormRow name={unit} value={dataSet} />
      <FormRow name={day} value={Tool.getDate(dealing.day, 'yyyy-MM-dd') || '-'} />
      <FormRow name="申请人" value={dealing.creator} />
      {process && <FormRow name="审批编号" value={process.id} />}
      <FormRow name="支付方式" value={StatusTool.getTradeType(tradeType)} />
      <AccountRows
        tradeType={tradeType}
        account={dealing.payeeAccount}
        bank={dealing.payeeBank}
        branch={dealing.payeeBranch}
      />
      <WrapFormRow name="备注" value={dealing.remark} />
    </>
  )
}
