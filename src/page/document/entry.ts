import { isSame } from '@/page/approval/standing'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { TradeInstance, TradeInstanceItem } from '@/service/endpoints/tradeApi'
import { add, sub } from '@/service/money'

/** What of an entry is not yet written off, nor about to be. */
export const restOf = ({ amount, verifiedAmount, verifyingAmount }: TradeInstanceItem) =>
  sub(amount, add(verifiedAmount, verifyingAmount))

/** Invoices can still be written off against the entry. */
export const takesInvoices = ({ status }: TradeInstance, item: TradeInstanceItem) =>
  restOf(item) > 0 && (status === Constants.ACCEPT || status === Constants.NO_NEED_AUDIT)

/**
 * An order counts as paid with one entry: the others may have been closed. Its items stand in the order of the entries.
 */
function isPaid({ order, items }: TradeInstance, { id }: TradeInstanceItem) {
  const place = items?.findIndex((entry) => entry.id === id) ?? -1
  const { status } = order?.items?.[place] ?? order ?? {}
  return order?.status === Constants.SUCCESS && status === Constants.SUCCESS
}

/** The user got this money and has to give it back. With nothing left the form would take any amount. */
export const isRepayable = (document: TradeInstance, item: TradeInstanceItem, userId: Id | undefined) =>
  isPaid(document, item) &&
  !!document.needRepayment &&
  isSame(document.creatorId, userId) &&
  !item.verified &&
  restOf(item) > 0
