/*
 * Shows an invoice in the approval page, titled by its type since no title of its own is read.
 */
import { InvoiceRows } from '@/page/invoice/InvoiceRows'
import type { ReceiptDetail } from '@/service/endpoints/receiptApi'
import { moneyOrNothing } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { ApprovalPage } from '../ApprovalPage'
import { infoTab } from '../infoTab'
import { useApprovalDetail, useMayEdit } from '../useApprovalDetail'

/** An invoice on account with its approval. */
export function InvoiceApprovalDetail() {
  const [{ approvalDetail }, screen] = useApprovalDetail<ReceiptDetail>()
  // Either part may be missing; the receipt gives date, project and creator, the process only the
  // number.
  const { receipt, process } = approvalDetail
  // The edit page starts from the whole detail, not from the receipt alone.
  const edit = () =>
    screen.navigation.push('EditMiltipleInvoice', { detailData: approvalDetail, refreshDetail: () => {} })
  // A project that is empty or missing reads "无": `||` catches the empty string too, which `??`
  // would let through.
  return (
    <ApprovalPage
      screen={screen}
      title={StatusTool.getInvoiceType(receipt?.type)}
      edit={useMayEdit(approvalDetail, receipt?.creatorId) && edit}
      tabs={[
        infoTab(
          approvalDetail,
          <InvoiceRows
            detail={approvalDetail}
            screen={screen}
            date={receipt?.billingDate}
            number={process?.id}
            project={receipt?.proj || '无'}
            money={moneyOrNothing}
          />,
        ),
      ]}
    />
  )
}
