/*
 * Lists the facts of a stored claim for reading, from its dates and amounts to the account that is
 * paid. The caller chooses the captions for amount and payee, so several pages can share the rows.
 * The only row that leads on is the one for invoices.
 */
import { AccountRows } from '@/component/row/AccountRows'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { getInvoiceDetail } from '@/page/invoice/ReceiptActions'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ExpenseDetailData } from '@/service/endpoints/reimburseApi'
import { toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

interface ClaimRowsProps {
  detail: ExpenseDetailData
  screen: Pick<Screen, 'navigation' | 'dispatch'>
  /** What the amount and the payee are called. */
  captions: readonly [amount: string, payee: string]
}

/** An expense claim on every page that shows one. */
export function ClaimRows({ detail, screen, captions: [amount, payee] }: ClaimRowsProps) {
  // The claim may be missing: its rows are still drawn, with '-' for the two dates. The approval
  // number and the invoices have a row only when there is something to show.
  const { reimbursableExpense: claim, process, dataSet, receipts } = detail
  const openInvoices = (invoiceList: NonNullable<typeof receipts>) => {
    const [only, ...others] = invoiceList
    // A single invoice with an id opens directly. Two invoices, or one without an id, open the
    // list instead, because the detail can only be asked for by id.
    if (others.length || !only?.id) screen.navigation.push('ExpenseDetailInvoiceList', { invoiceList })
    else screen.dispatch(getInvoiceDetail(only.id, Constants.Approval_Mine_Apply, '', screen))
  }
  return (
    <>
      <FormRow name="提报时间" value={Tool.getDate(claim?.createTime, 'yyyy-MM-dd hh:mm:ss') || '-'} />
      <FormRow name="业务事由" value={claim?.title} />
      <FormRow name="所属项目" value={claim?.proj} />
      <FormRow name={amount} value={toThousands(claim?.amount)} valueColor={Color.themeColor} />
      <FormRow name={payee} value={claim?.client} />
      <FormRow name="付款单位" value={dataSet} />
      <FormRow name="报销日期" value={Tool.getDate(claim?.day, 'yyyy-MM-dd') || '-'} />
      <FormRow name="申请人" value={claim?.creator} />
      {process && <FormRow name="审批编号" value={process.id} />}
      {!!receipts?.length && <FormRow name="发票信息" isArrow edit={() => openInvoices(receipts)} />}
      <FormRow name="支付方式" value={StatusTool.getTradeType(claim?.tradeType)} marginTop={5} />
      <AccountRows
        tradeType={claim?.tradeType}
        account={claim?.payeeAccount}
        bank={claim?.payeeBank}
        branch={claim?.payeeBranch}
      />
      <WrapFormRow name="备注" value={claim?.remark} />
    </>
  )
}
