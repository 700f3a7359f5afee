import type { Id } from '@/service/ApiReply'
import type {
  ContractCategory,
  ContractType,
  ContractAuditDetail,
  ContractPlan,
  RestrictEntry,
  SettleProgressEntry,
} from '@/service/endpoints/contractApi'
import type { Attachment } from '@/service/endpoints/fileApi'

export interface ContractRoutes {
  /** The callback runs when the user leaves: what they follow may have changed. */
  ContractList: { refreshFollowData?: () => void } | undefined
  ContractDetail: {
    /** The viewer's relation to the approval: one of the `Approval_` values of `Constants`. */
    type: string
    navTitle: string
    /** Payments and receipts of a budget open their own pages. */
    showPlanBalanceDetail: boolean
    showEdit: boolean
    approvalDetail: ContractAuditDetail
  }
  NewContract: { refreshContractList?: () => void } | undefined
  EditContract: { detailData: ContractAuditDetail; refreshContractDetail: () => void }
  ContractLabel: { type: ContractType; getContractType?: (category: ContractCategory) => void }
  ContractRestricts: {
    organizationData?: RestrictEntry[]
    personData?: RestrictEntry[]
    isNew?: boolean
    selectOrganization: (restricts: RestrictEntry[]) => void
  }
  /** Hands back all conditions, also stored ones that were removed: these are marked as deleted. */
  ContractBudgetList: {
    plans?: ContractPlan[]
    isEdit?: boolean
    getContractBudget?: (plans: ContractPlan[]) => void
  }
  CreateContractBudget: { getContractBudget: (plan: ContractPlan) => void }
  EditBudget: { budgetDetail: ContractPlan; getContractBudget: (plan: ContractPlan) => void }
  BudgetDetail: { budgetDetail: ContractPlan }
  ContractPayList: undefined
  ContractPayDetail: { contractPayId: Id; noProgress?: boolean }
  NewContractPay: { refreshList: () => void }
  ContractRemark: { title: string; remark?: string | null }
  ContractPlanDetail: {
    type: string
    planItem: ContractPlan
    showPlanBalanceDetail?: boolean
    approvalDetail: ContractAuditDetail
  }
  SettleProgressDetail: { settleProgressList: SettleProgressEntry[] }
  ChangeLogDetail: { contractId: Id; labelName?: string }
  ContractFile: { documents: Attachment[] }
  RestrictsDetail: { organizationData?: RestrictEntry[]; personData?: RestrictEntry[] }
  ContractOrganization: { organizationData: RestrictEntry[] }
}

declare module '@/service/routes' {
  interface RouteParams extends ContractRoutes {}
}
