import { isSame } from '@/page/approval/standing'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { availableOf } from '@/service/receiptItem'
import type { Receipt } from '@/service/receiptItem'

/** What a person may do with an invoice of the list. */
export interface InvoiceRights {
  /** Its use was handed on: all that is left is to see to whom. */
  handedOn: boolean
  transfer: boolean
  expense: boolean
  writeOff: boolean
}

/** Only approved invoices are used, as long as something is left of them. */
export function invoiceRights(receipt: Receipt, userId: Id | undefined): InvoiceRights | null {
  const { status, authed = false, creatorId, property } = receipt
  const isLeft = availableOf(receipt) > 0
  if (status !== Constants.ACCEPT || (!isLeft && !authed)) return null
  const handedOn = authed && (!isLeft || isSame(creatorId, userId))
  const writeOff = isLeft && !handedOn
  return {
    handedOn,
    transfer: handedOn || !authed,
    expense: writeOff && property !== Constants.Invoice_Property_OUT,
    writeOff,
  }
}
