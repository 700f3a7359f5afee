/*
 * Turns invoices into wizard entries and entries into the bodies the service takes. A new or
 * returned invoice becomes an entry with empty choices, the wizard fills these in, and one of the
 * two body functions joins them with the receipt. Neither body function changes the entry, so it
 * can stay on the screen while it is sent.
 */
import { changeOf, toAttachment } from '@/attachment/files'
import type { UploadItem } from '@/attachment/files'
import { approvalChoice, noApproval } from '@/page/approval/form/approvalChoice'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import { projectFields } from '@/page/payment/form/relation'
import type { ProjectPick } from '@/page/payment/form/relation'
import { Constants } from '@/service/Constants/Constants'
import { deepCopy } from '@/service/deepCopy'
import type { ReceiptDetail } from '@/service/endpoints/receiptApi'
import { withZeros } from '@/service/invoiceTemplates'
import { toDecimal2 } from '@/service/money'
import { dayOf, isTicket } from '@/service/receiptItem'
import type { InvoiceProduct, Receipt, ReceiptItem } from '@/service/receiptItem'
import { Tool } from '@/service/Tool'
import { keyed } from './invoiceEntry'
import type { InvoiceEntry } from './invoiceEntry'

/** An invoice with what its booking adds. */
export interface AccountingEntry extends InvoiceEntry, ApprovalPick, ProjectPick {
  /**
   * Kept beside the receipt, which may have a remark of its own; in both bodies this one is sent.
   */
  remark: string
}

/**
 * One object for all entries, which is fine as long as it is only spread and never written to.
 */
const nothingChosen = { ...noApproval, withProject: false, project: null, remark: '' }

/**
 * The item is spread last, so its fields win over the empty choices. Each call gives a new key,
 * even for the same item.
 */
export const newAccountingEntry = (item: ReceiptItem): AccountingEntry => keyed({ ...nothingChosen, ...item })

/** An invoice that came back, to be changed on a copy. Its approval has to be chosen anew. */
export const savedAccountingEntry = ({ receipt, process }: ReceiptDetail): AccountingEntry[] =>
  receipt
    ? [
        {
          ...newAccountingEntry({ receipt: deepCopy(receipt), resource: null }),
          project: process?.projId ? { projId: process.projId, proj: process.proj ?? '' } : null,
          remark: receipt.remark ?? '',
        },
      ]
    : []

/**
 * A project chosen before the switch was turned off stays in the entry but isn't sent.
 */
const projectOf = ({ withProject, project }: ProjectPick) => projectFields(withProject ? project : null)

/**
 * A line without a name goes out as '无'; a name that is there is kept as typed.
 */
const completeLine = (line: InvoiceProduct): InvoiceProduct => ({
  ...withZeros(line),
  name: Tool.isEmptyString(line.name) ? '无' : line.name,
})

/** A new invoice on account, as the service takes it. */
export function bookingBody(entry: AccountingEntry, files: readonly UploadItem[]) {
  // The order of the spreads below matters: the receipt comes first, so a ticket's property is
  // forced to `IN`, and the completed lines, project and remark replace the receipt's own. A
  // receipt without `items` gets none added.
  const { receipt, remark } = entry
  return {
    ...receipt,
    ...(isTicket(receipt.type) && { property: Constants.Invoice_Property_IN }),
    ...(receipt.items && { items: receipt.items.map(completeLine) }),
    ...projectOf(entry),
    audit: approvalChoice(entry),
    documents: files.map(({ response }) => toAttachment(response)),
    remark,
  }
}

/** An invoice that came back, as the service takes it again: of its files only the changes. */
export function correctionBody(entry: AccountingEntry, changes: readonly UploadItem[]) {
  // Unlike a booking, this names each field it sends, so a new field of the receipt has to be
  // added here by hand.
  const { receipt, remark } = entry
  // Null and undefined become an empty string.
  const text = (field: keyof Receipt) => receipt[field] || ''
  // One day for both date fields, whichever of them the receipt had filled.
  const day = dayOf(receipt)
  return {
    id: receipt.id,
    audit: approvalChoice(entry),
    archived: receipt.archived,
    billingDate: day,
    useDate: day,
    buyer: text('buyer'),
    buyerTin: text('buyerTin'),
    seller: text('seller'),
    sellerTin: text('sellerTin'),
    items: receipt.items ?? [],
    code: receipt.code,
    checkCode: receipt.checkCode,
    number: receipt.number,
    property: receipt.property,
    amount: receipt.amount || 0,
    taxAmount: receipt.taxAmount || 0,
    total: toDecimal2(receipt.total),
    type: receipt.type,
    ...projectOf(entry),
    person: text('person'),
    shiftNo: text('shiftNo'),
    seatRank: text('seatRank'),
    fromAddr: text('fromAddr'),
    toAddr: text('toAddr'),
    documents: changes.map(({ response }) => ({ ...changeOf(response), ...toAttachment(response) })),
    remark,
  }
}
