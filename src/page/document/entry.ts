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

/** The user got this money and has to give it back. With nothing left the form would take any amount. */
export const isRepayable = (
  { order, needRepayment, creatorId }: TradeInstance,
  item: TradeInstanceItem,
  userId: Id | undefined,
) =>
  order?.status === Constants.SUCCESS &&
  !!needRepayment &&
  isSame(creatorId, userId) &&
  !item.verified &&
  restOf(item) > 0
