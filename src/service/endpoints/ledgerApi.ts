import type { Id, Paged } from '../ApiReply'
import { get } from '../endpoint'

/** How much of what was agreed is done, and how much is not. */
export interface LedgerSum {
  amount: number
  /** Paid or collected. */
  clearing?: number
  /** Covered by invoices. */
  receipted?: number
  difference: number
}

/** A contract or a project in its ledger. */
export interface LedgerRow extends Omit<LedgerSum, 'amount'> {
  id: Id
  shortName?: string
}

/** What a part of a project's money was for. */
export interface LedgerDetailRow {
  title?: string
  amount?: number
}

/** One document behind such a part. */
export interface LedgerDocumentRow {
  id: Id
  type: string
  title: string
  creator?: string
  amount?: number
  remark?: string
}

interface Asked {
  /** "PAY" or "GAIN". */
  type: string
}
interface Paging {
  pageNum: number
  pageSize: number
}
interface OfProject extends Asked {
  projId: Id
}

const sum = (path: string) => get<LedgerSum | null, Asked>(path)
const page = (path: string) => get<Paged<LedgerRow> | null, Asked & Paging>(path)

/** Project and contract ledgers. */
export const ledgerApi = {
  getProjectLederInvoiceTotalSum: sum('/v1/project/receipt/standingbook/sum'),
  getProjectLederInvoiceList: page('/v1/project/receipt/standingbook/page'),
  getProjectLederSettleSum: sum('/v1/project/standingbook/sum'),
  getProjectLederSettleList: page('/v1/project/standingbook/page'),
  getProjectLederDetailCircleList: get<{ total: number; list: LedgerDetailRow[] } | null, OfProject>(
    '/v1/project/standingbook/details/list',
  ),
  getProjectLederDetailPageList: get<Paged<LedgerDetailRow> | null, OfProject & Paging>(
    '/v1/project/standingbook/details/page',
  ),
  getContractLederInvoiceTotalSum: sum('/v1/contract/receipt/standingbook/sum'),
  getContractLederInvoiceList: page('/v1/contract/receipt/standingbook/page'),
  getContractLederSettleSum: sum('/v1/contract/standingbook/sum'),
  getContractLederSettleList: page('/v1/contract/standingbook/page'),
  getProjectLederRankDetailPage: get<Paged<LedgerDocumentRow> | null, OfProject & Paging & { title: string }>(
    '/v1/project/standingbook/details/info/page/v2',
  ),
}
