import { getContracDetail, getContractApprovalDetail, readContract } from '@/page/contract/ContractDetailActions'
import type { DocumentRoutes } from '@/page/document/routes'
import { getPurchasePayDetail, readPurchase } from '@/page/purchase/PurchaseDetailActions'
import { getStampApproval, getStampDetail, readStamp } from '@/page/stamp/StampDetailActions'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalListRow, ApprovalProcess, AuditedDetail } from '@/service/endpoints/approvalApi'
import type { Thunk } from '@/store/createAppStore'

/** A page in sight, or the app itself for a notification. */
export interface Opener extends Pick<Screen, 'dispatch'> {
  navigation: Pick<Screen['navigation'], 'push'>
}

interface DocumentKind {
  /** Its name among the types by which the approval lists are narrowed; without one it isn't offered there. */
  filterName?: string
  /** "审批类型" of a run. */
  runType?: string
  /** What the approval lists call such a document, where that isn't its own title. */
  rowTitle?(row: ApprovalListRow): string | undefined
  /** The document with its approval. An open page reads it anew when others have decided. */
  read?(id: Id): Promise<ApiReply<AuditedDetail>>
  /** Opens the page on which it is approved, where that isn't `BillDetailPage`. */
  openApproval?(id: Id, detailType: string, title: string, opener: Opener): Thunk
  /** Opens the document itself from the page of its run. */
  openDocument?(id: Id, screen: Pick<Screen, 'navigation' | 'dispatch' | 'state'>, run: ApprovalProcess): void
}

/**
 * Every kind of document that has an approval, in the order in which the search offers them. The table loads before the
 * first screen, and forms ask it: of an area it takes no more than what reads and opens a document.
 */
export const documentKinds: Record<string, DocumentKind | undefined> = {
  [Constants.Progress_Contract_New]: {
    filterName: '合同(预算)审批',
    runType: '合同（预算）审批',
    rowTitle: () => '合同审批',
    read: readContract,
    openApproval: getContractApprovalDetail,
    openDocument: (id, screen) => screen.dispatch(getContracDetail(id, Constants.Approval_Other, '', false, screen)),
  },
  [Constants.Progress_Purchase_Pay]: {
    filterName: '采购付款审批',
    runType: '采购支付审批',
    read: readPurchase,
    openDocument: (id, screen) => screen.dispatch(getPurchasePayDetail(id, Constants.Approval_Other, '', screen)),
  },
  [Constants.Progress_Receipt]: {
    filterName: '发票审批',
    runType: '发票审批',
    // An invoice is known by its project, as far as it has one.
    rowTitle: ({ proj }) => proj,
    read: (id) => Api.invoiceApprovalDetail(undefined, `${id}/audit`),
    openDocument: (invoiceBudgetId, { navigation }) => navigation.push('InvoiceBudgetDetail', { invoiceBudgetId }),
  },
  [Constants.Progress_Business_Pay]: {
    filterName: '业务付款审批',
    runType: 'App业务付款审批',
    read: (id) => Api.businessApproval(undefined, `${id}/audit`),
    openDocument(businessPayId, { navigation }, { object }) {
      const seen = { businessPayId, isEdit: false, noProgress: true }
      if (object === Constants.Label_Receive) navigation.push('ReceiveDetail', seen)
      else if (object === Constants.Label_Borrow) navigation.push('BorrowDetail', seen)
      else if (!object) navigation.push('BusinessPayDetail', { businessPayId, noProgress: true })
    },
  },
  [Constants.Progress_STAMP]: {
    filterName: '请章',
    runType: '请章审批',
    read: readStamp,
    openApproval: getStampApproval,
    openDocument: (id, screen) => screen.dispatch(getStampDetail(id, screen)),
  },
  [Constants.Progress_VERIFY]: {
    filterName: '核销',
    read: (id) => Api.getWriteDetail(undefined, `${id}/audit`),
  },
  [Constants.Progress_BILLING]: {
    filterName: '挂账',
    read: (id) => Api.getBillingDetail(undefined, `${id}/audit`),
  },
  [Constants.Progress_EXPENSE]: {
    filterName: '报销',
    read: (id) => Api.getExpenseDetail(undefined, `${id}/audit`),
  },
  [Constants.Progress_Contract_Pay]: {
    runType: '合同支付审批',
    read: (id) => Api.getContractPayApprovalDetail(undefined, `${id}/auditv3`),
    openDocument: (contractPayId, { navigation }) =>
      navigation.push('ContractPayDetail', { contractPayId, noProgress: true }),
  },
  [Constants.Progress_Contract_Plan]: {
    runType: '合同（预算）审批',
    rowTitle: () => '合同预算审批',
    openDocument: (contractBudgetId, { navigation }) => navigation.push('ContractBudgetDetail', { contractBudgetId }),
  },
  [Constants.Progress_Purchase_Plan]: {
    runType: '采购预算审批',
    openDocument: (purchaseBudgetId, { navigation }) => navigation.push('PurchaseBudgetDetail', { purchaseBudgetId }),
  },
  [Constants.Progress_COMMON]: {
    runType: '行政审批',
    openDocument: (commonAuditId, { navigation }) => navigation.push('CommonAuditDetail', { commonAuditId }),
  },
}

interface Approved {
  type?: string
  objectId: Id
  title?: string
}

/**
 * Opens a document with its approval, for its approver or anybody else: `detailType` is one of the `Approval_` values
 * of `Constants`. `from` tells `BillDetailPage` where the user comes from.
 */
export function openApproval(
  { type = '', objectId, title = '' }: Approved,
  detailType: string,
  opener: Opener,
  from: Omit<DocumentRoutes['BillDetailPage'], 'id'> = {},
) {
  const open = documentKinds[type]?.openApproval
  if (open) opener.dispatch(open(objectId, detailType, title, opener))
  else opener.navigation.push('BillDetailPage', { id: objectId, ...from })
}
