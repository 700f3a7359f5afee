import type { Id, Paged } from '../ApiReply'
import { get } from '../endpoint'

/** A document that can be printed at the finance department. */
export interface PrintTaskRow {
  /** The document. */
  objectId: Id
  /** "SCATTERED" for a payment, "EXPENSE" for a claim. */
  type: string
  /** The kind and the subject, joined by "-". */
  title: string
  amount?: number
  /** Who has filed it. */
  emp?: string
  currOperator?: string
  status: string
  startTime?: number
}

/** Documents waiting to be printed. */
export const printTaskApi = {
  waitingPrintList: get<Paged<PrintTaskRow> | null>('/v1/printtask/wait/page'),
}
