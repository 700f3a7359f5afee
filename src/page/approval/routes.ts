import type { Id } from '@/service/ApiReply'
import type { ApprovalProcess, AuditedDetail } from '@/service/endpoints/approvalApi'
import type { BusinessPayDetailData, PurchaseDetailData } from '@/service/endpoints/businessApi'
import type { ContractAuditDetail, ContractBalanceDetail } from '@/service/endpoints/contractApi'
import type { ReceiptDetail } from '@/service/endpoints/receiptApi'
import type { ExpenseDetailData } from '@/service/endpoints/reimburseApi'
import type { StampDetail } from '@/service/endpoints/stampApi'
import type { WriteOffRecord } from '@/service/endpoints/writeOffApi'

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

export interface ApprovalRoutes {
  /** `mineApply`: the user has just filed something and wants to see it. */
  EmployeeApprovalPage: { mineApply?: boolean } | undefined
  /** `initPageIndex`: the list to begin with. */
  ApprovalList: { initPageIndex?: number; hideLeft?: boolean } | undefined
  BusinessApprovalDetail: ApprovalDetailParams<BusinessPayDetailData>
  StampApprovalDetail: ApprovalDetailParams<StampDetail>
  PurchaseApprovalDetail: ApprovalDetailParams<PurchaseDetailData>
  InvoiceApprovalDetail: ApprovalDetailParams<ReceiptDetail>
  ContractApprovalDetail: ApprovalDetailParams<ContractAuditDetail>
  /** `showContract`: the page leads on to the contract. */
  ContractPayApprovalDetail: ApprovalDetailParams<ContractBalanceDetail> & { showContract: boolean }
  ExpenseApprovalDetail: Omit<ApprovalDetailParams<ExpenseDetailData>, 'navTitle'>
  WriteOffApprovalDetail: Omit<ApprovalDetailParams<WriteOffRecord>, 'navTitle'> & { progressId: Id }
  /** `noDetailItem`: the page below is the document. */
  ApprovalDetail: { type: string; approvalDetail: ApprovalProcess; noDetailItem?: boolean }
  ContractBudgetDetail: { contractBudgetId: Id }
  PurchaseBudgetDetail: { purchaseBudgetId: Id }
  InvoiceBudgetDetail: { invoiceBudgetId: Id }
  CommonAuditDetail: { commonAuditId: Id }
  ApprovalSinglePage: { approvalData: ApprovalProcess }
}

declare module '@/service/routes' {
  interface RouteParams extends ApprovalRoutes {}
}
