import type { Id } from '@/service/ApiReply'
import type { ChargeUpAuditDetail } from '@/service/endpoints/chargeUpApi'
import type { ProjectLink } from '@/service/endpoints/projectApi'
import type { MaterialStatement, ParttimeStatement, ProjectStatement } from '@/service/statements'

/** What the editors of a settlement statement take. */
interface StatementParams<Statement> {
  /** What the bill or the entry belongs to. */
  project: ProjectLink | null
  /** A copy: the statement as it was saved last, or nothing but the amount typed so far. */
  detail?: Statement | null
  /** Gets the whole statement when it is saved. */
  getBillingDetail: (statement: Statement) => void
}

export interface ChargeUpRoutes {
  BillingList: undefined
  NewBilling: undefined
  EditBilling: { detailData: ChargeUpAuditDetail }
  BillingDetail: { billingDetail: ChargeUpAuditDetail; isHideBtn: boolean }
  BillingApprovalDetail: { progressId: Id; type: string; approvalDetail: ChargeUpAuditDetail }

  AddSporadicDetail: StatementParams<ParttimeStatement>
  AddProfessionDetail: StatementParams<ProjectStatement> & { navTitle: string }
  AddProfessionMaterialDetail: StatementParams<MaterialStatement>
  AddSporadicMaterialDetail: StatementParams<MaterialStatement>

  SporadicDetail: { parttimeStatement?: ParttimeStatement | null; navTitle?: string }
  ProfessionDetail: { projectStatement?: ProjectStatement | null; navTitle?: string }
  MaterialDetail: { materialStatement?: MaterialStatement | null; navTitle?: string }
}

declare module '@/service/routes' {
  interface RouteParams extends ChargeUpRoutes {}
}
