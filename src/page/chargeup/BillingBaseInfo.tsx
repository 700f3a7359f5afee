/*
 * Lists the fields of a charge-up bill as read-only rows, and opens the statement behind the
 * amount when the detail row is pressed. Everything comes from the approval detail in the state of
 * the screen that is passed in; nothing is loaded or kept here. The contract, write-off and
 * approval number rows appear only when the bill has such data.
 */
import { AccountRows } from '@/component/row/AccountRows'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ChargeUpAuditDetail } from '@/service/endpoints/chargeUpApi'
import { sub, toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

interface BillingBaseInfoProps {
  /**
   * Narrowed to two members, so that pages whose screens differ in params and parts can all pass
   * theirs.
   */
  screen: Pick<Screen<{ approvalDetail: ChargeUpAuditDetail }>, 'state' | 'navigation'>
  /** What the payee is called. */
  payee: '收款人' | '收款方'
}

/** A charge-up bill on every page that shows one. */
export function BillingBaseInfo({ screen, payee }: BillingBaseInfoProps) {
  // The approval number row needs the process, which may be missing. The amount still to be
  // written off is derived: a verifiable bill of 100 with 30 verified shows 70.
  const { chargeUpDetail, dataSet, process } = screen.state.approvalDetail
  const bill = chargeUpDetail?.chargeUp
  // Without a bill there is nothing to list, and the rows below read its fields unchecked.
  if (!bill) return null
  // A bill of the type without detail gets neither the arrow nor a press handler.
  const hasDetail = bill.type !== Constants.Billing_Detail_Type_NONE
  return (
    <>
      <FormRow name="提报时间" value={Tool.getDate(bill.createTime, 'yyyy-MM-dd hh:mm:ss')} />
      <FormRow name="事由" value={bill.title} />
      {bill.contrId && bill.contr ? (
        <>
          <FormRow name="关联合同" value={bill.contr} />
          <FormRow name="合同条件" value={bill.contrPlan || '无'} />
        </>
      ) : null}
      <FormRow name="关联项目" value={bill.proj} />
      <FormRow
        name="明细类型"
        value={StatusTool.getBillingType(bill.type)}
        isArrow={hasDetail}
        edit={hasDetail ? () => openStatementView(screen) : undefined}
      />
      <FormRow name="挂账金额(元)" value={toThousands(bill.amount)} valueColor={Color.themeColor} />
      <FormRow name="是否需要核销" value={bill.verifiable ? '是' : '否'} />
      {bill.verifiable && <FormRow name="待核销金额(元)" value={toThousands(sub(bill.amount, bill.verifiedAmount))} />}
      <FormRow name={payee} value={bill.client} />
      <FormRow name="付款单位" value={dataSet} />
      <FormRow name="预计支付日期" value={bill.day ? Tool.getDate(bill.day, 'yyyy-MM-dd') : '-'} />
      <FormRow name="申请人" value={bill.creator} />
      {process && <FormRow name="审批编号" value={process.id} />}
      <FormRow name="付款方式" value={StatusTool.getTradeType(bill.tradeType)} marginTop={8} />
      <AccountRows
        tradeType={bill.tradeType}
        account={bill.payeeAccount}
        bank={bill.payeeBank}
        branch={bill.payeeBranch}
      />
      <WrapFormRow name="备注" value={bill.remark} />
    </>
  )
}

/** Opens what the amount of the bill is made of, if the service sent it along. */
function openStatementView({ state, navigation }: BillingBaseInfoProps['screen']) {
  // The assertion holds because the row that calls this is drawn only after the bill was found.
  const { chargeUp, projectStatement, parttimeStatement, materialStatement } = state.approvalDetail.chargeUpDetail!
  const navTitle = StatusTool.getBillingType(chargeUp.type)
  // The first statement present wins, in this order; with none of the three the press does
  // nothing.
  if (projectStatement) navigation.push('ProfessionDetail', { navTitle, projectStatement })
  else if (parttimeStatement) navigation.push('SporadicDetail', { navTitle, parttimeStatement })
  else if (materialStatement) navigation.push('MaterialDetail', { navTitle, materialStatement })
}
