import type { Direction } from '@/page/report/reportKinds'
import type { Id } from '@/service/ApiReply'
import type { OpenAmount } from '@/service/endpoints/assetApi'
import type { LedgerDetailRow, LedgerRow } from '@/service/endpoints/ledgerApi'

export interface LedgerRoutes {
  ContractLedgerPage: undefined
  ProjectLedgerPage: undefined
  /** `action`: the kind of ledger that it was opened from. */
  ProjectLedgerDetail: { item: LedgerRow; navtitle?: string; type: Direction; action?: string }
  ProjectLedgerRankList: { item: LedgerRow; type: Direction; action?: string }
  /** `id`: the project. */
  ProjectLedgerRankDetailList: { id: Id; type: Direction; item: LedgerDetailRow }
  /** 0 opens the payables, 1 the receivables. */
  ReceiveAndPayable: { index: number }
  ReceiveAndPayableDetailList: { item: OpenAmount; action: Direction }
}

declare module '@/service/routes' {
  interface RouteParams extends LedgerRoutes {}
}
