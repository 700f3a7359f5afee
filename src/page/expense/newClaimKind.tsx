/*
 * Tells the shared invoice wizard how a claim appears on its cards: head, rows, attachments and
 * what copying carries over. A claim with one unmerged invoice borrows its head and documents from
 * that invoice. A merged one shows a count and a sum instead, and begins with no documents.
 */
import { invoiceHead } from '@/page/invoice/wizard/InvoiceDetailsCard'
import type { CardHead } from '@/page/invoice/wizard/InvoiceDetailsCard'
import type { DetailsKind } from '@/page/invoice/wizard/InvoiceDetailsPage'
import { Constants } from '@/service/Constants/Constants'
import { add } from '@/service/money'
import { copiedClaim } from './claim'
import type { ClaimEntry } from './claim'
import { ClaimCardRows } from './ClaimCardRows'

/** A claim is known by its invoice, or by how many it has. */
function headOf({ receipts, pictures, isMerged }: ClaimEntry): CardHead {
  const [receipt] = receipts
  if (!isMerged && receipt)
    return { ...invoiceHead({ receipt, resource: pictures[0] ?? null }), authenticity: receipt.authenticity }
  // Totals of 10, 20 and 5 read as 3张发票 with 35; a claim without invoices falls through to here as
  // well and reads 0张发票 with 0.
  return { billName: `${receipts.length}张发票`, amount: receipts.reduce((sum, { total }) => add(sum, total), 0) }
}

/** The cards of new claims. */
export const newClaimKind: DetailsKind<ClaimEntry> = {
  label: '报销明细',
  approval: Constants.Progress_EXPENSE,
  head: headOf,
  rows: (screen, others) => <ClaimCardRows screen={screen} others={others} />,
  files: ({ receipts: [receipt], isMerged }) => ({
    documents: (!isMerged && receipt?.documents) || [],
    keepsDocuments: true,
    maxCount: 50,
  }),
  copy: {
    note: '除附件外，当前发票的所有报销明细会被复制给选中的发票。',
    button: '复制这张发票明细到其他发票',
    taken: copiedClaim,
    left: ({ detailType }) =>
      detailType === Constants.Pay_Detail_Type_None ? undefined : '消费记录和订单只能使用一次，请为目标报销单另选',
  },
}
