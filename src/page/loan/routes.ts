import type { Id } from '@/service/ApiReply'
import type { CreditOffice } from '@/service/endpoints/loanApi'

interface ApplyParams {
  /** Hears that an application was filed. */
  refreshList?: () => void
}

export interface LoanRoutes {
  VarloPage: undefined
  /** `initialPage` 1 opens it on the progress. */
  VarloDetail: { id: Id; initialPage?: 0 | 1 }
  ApplyLoanHouse: ApplyParams
  ApplyLoanCredit: ApplyParams
  CreditList: { listData?: CreditOffice[] } | undefined
}

declare module '@/service/routes' {
  interface RouteParams extends LoanRoutes {}
}
