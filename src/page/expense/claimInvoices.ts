import { keyed } from '@/page/invoice/invoiceEntry'
import type { InvoiceEntry } from '@/page/invoice/invoiceEntry'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptItem } from '@/service/receiptItem'

/** An invoice that comes into a claim: the company pays it, and it can be ticked to go together with others. */
export function claimedInvoice(item: ReceiptItem): InvoiceEntry {
  const { receipt } = item
  const isFlight = receipt.type === Constants.Invoice_Type_AIR
  const marks = { property: Constants.Invoice_Property_IN, check: false, combine: true }
  const seat = isFlight && !receipt.seatRank && { seatRank: '经济舱' }
  return keyed({ ...item, receipt: { ...receipt, ...marks, ...seat } })
}
