import { keyed } from '@/page/invoice/wizard/invoiceEntry'
import type { InvoiceEntry } from '@/page/invoice/wizard/invoiceEntry'
import { collecting } from '@/page/invoice/wizard/InvoiceListPage'
import type { InvoiceListKind } from '@/page/invoice/wizard/InvoiceListPage'
import { Constants } from '@/service/Constants/Constants'
import { newReceiptItem } from '@/service/receiptItem'
import type { ReceiptItem } from '@/service/receiptItem'

/** The first step of both wizards. The service is told that an invoice was typed in. */
export const claiming: InvoiceListKind = { ...collecting, byHand: newReceiptItem }

/** An invoice that comes into a claim: the company pays it, and it can be ticked to go together with others. */
export function claimedInvoice(item: ReceiptItem): InvoiceEntry {
  const { receipt } = item
  const isFlight = receipt.type === Constants.Invoice_Type_AIR
  const marks = { property: Constants.Invoice_Property_IN, check: false, combine: true }
  const seat = isFlight && !receipt.seatRank && { seatRank: '经济舱' }
  return keyed({ ...item, receipt: { ...receipt, ...marks, ...seat } })
}
