import type { ApprovalProcess, AuditedDetail } from '@/service/endpoints/approvalApi'
import type { BusinessPayDetailData } from '@/service/endpoints/businessApi'

/** What every page takes on which a document can be approved. */
export interface ApprovalDetailParams<Detail extends AuditedDetail> {
  /** From where it was opened: one of the `Approval_` values of `Constants`, or an empty text. */
  type: string
  navTitle: string
  /** The document, loaded. */
  approvalDetail: Detail
  /** Lets the page that opened this one load anew after a withdrawal. */
  refreshApprovalDetail?: () => void
}

/** The parameters of this area's pages. */
export interface ApprovalRoutes {
  /** `mineApply`: the user has just filed something and wants to see it. */
  EmployeeApprovalPage: { mineApply?: boolean } | undefined
  /** `initPageIndex`: the list to begin with. */
  ApprovalList: { initPageIndex?: number; hideLeft?: boolean } | undefined
  BusinessApprovalDetail: ApprovalDetailParams<BusinessPayDetailData>
  StampApprovalDetail: ApprovalDetailParams<AuditedDetail>
  PurchaseApprovalDetail: ApprovalDetailParams<AuditedDetail>
  ApprovalDetail: { type: string; approvalDetail: ApprovalProcess }
  ApprovalSinglePage: { approvalData: ApprovalProcess }
}

declare module '@/service/routes' {
  interface RouteParams extends ApprovalRoutes {}
}
