import { isSame } from '@/page/approval/standing'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { TradeInstance, TradeInstanceItem } from '@/service/endpoints/tradeApi'
import { add, sub } from '@/service/money'

/** What of an entry is not yet written off, nor about to be. */
export const restOf = ({ amount, verifiedAmount, verifyingAmount }: TradeInstanceItem) =>
  sub(amount, add(verifiedAmount, verifyingAmount))

/** How far the money of an entry has come: the items of its order stand like the entries, and end one by one. */
function moneyOf({ order, items }: TradeInstance, { id }: TradeInstanceItem) {
  const place = items?.findIndex((entry) => entry.id === id) ?? -1
  return (order?.items?.[place] ?? order)?.status
}

/** Invoices can still be written off against the entry. What was closed will never be paid. */
export const takesInvoices = (document: TradeInstance, item: TradeInstanceItem) =>
  restOf(item) > 0 &&
  (document.status === Constants.ACCEPT || document.status === Constants.NO_NEED_AUDIT) &&
  moneyOf(document, item) !== Constants.CLOSED

/** The user got this money and has to give it back. With nothing left the form would take any amount. */
export const isRepayable = (document: TradeInstance, item: TradeInstanceItem, userId: Id | undefined) =>
  document.order?.status === Constants.SUCCESS &&
  moneyOf(document, item) === Constants.SUCCESS &&
  !!document.needRepayment &&
  isSame(document.creatorId, userId) &&
  !item.verified &&
  restOf(item) > 0
