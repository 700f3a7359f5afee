import type { ContractAuditDetail } from '@/service/endpoints/contractApi'

/** The parameters of this area's pages. */
export interface ContractRoutes {
  ContractDetail: {
    /** The viewer's relation to the approval: one of the `Approval_` values of `Constants`. */
    type: string
    navTitle: string
    /** Payments and receipts of a budget open their own pages. */
    showPlanBalanceDetail: boolean
    showEdit: boolean
    approvalDetail: ContractAuditDetail
  }
}

declare module '@/service/routes' {
  interface RouteParams extends ContractRoutes {}
}
