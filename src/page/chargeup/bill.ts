import { toAttachment } from '@/attachment/files'
import type { UploadItem } from '@/attachment/files'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import { approvalChoice, noApproval } from '@/page/approval/form/approvalChoice'
import { newPayee, paidTo, savedPayee } from '@/page/payment/form/payee'
import type { PayeePick } from '@/page/payment/form/payee'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { FeeLabel } from '@/service/endpoints/businessApi'
import type { ChargeUpAuditDetail, ChargeUpContract } from '@/service/endpoints/chargeUpApi'
import type { ContractPlan } from '@/service/endpoints/contractApi'
import type { AccountingSet } from '@/service/endpoints/datasetApi'
import type { ProjectLink } from '@/service/endpoints/projectApi'
import { toDecimal2 } from '@/service/money'
import { bookedAmount, noStatements, projectOf, statementField } from '@/service/statements'
import type { Statements } from '@/service/statements'
import type { DetailFlag } from '@/service/status/billing'
import { StatusTool } from '@/service/StatusTool'
import type { UserData } from '@/service/UserData'

/** All that the form of a charge-up bill holds. */
export interface BillingFormState extends PayeePick, ApprovalPick, Statements {
  /** The fee label. */
  cause: FeeLabel | null
  /** The accounting set that pays. */
  fromCompany: AccountingSet | null
  /** As it was typed. A statement brings an amount of its own. */
  amount: string
  detailFlag: DetailFlag | null
  /** To be written off against invoices later. */
  isWriteOff: boolean
  payDate: number | null
  remark: string
  /** Belongs to a project, otherwise to a contract. */
  withProject: boolean
  project: ProjectLink | null
  contract: (Pick<ChargeUpContract, 'id' | 'shortName' | 'proj'> & { projId?: Id | null }) | null
  contractPlan: ContractPlan | null
}

export const newBilling = (): BillingFormState => ({
  ...newPayee,
  ...noStatements,
  ...noApproval,
  cause: null,
  fromCompany: null,
  amount: '',
  detailFlag: null,
  isWriteOff: true,
  payDate: Date.now(),
  remark: '',
  withProject: true,
  project: null,
  contract: null,
  contractPlan: null,
})

/** The form of a saved bill. Its approval is chosen anew. */
export function savedBilling({ chargeUpDetail, dataSet = '' }: ChargeUpAuditDetail, userId: Id) {
  const { chargeUp: bill, projectStatement, parttimeStatement, materialStatement } = chargeUpDetail!
  const { feeId, title = '', dataSetId, proj, projId, contr, contrId, contrPlan, contrPlanId } = bill
  const field = statementField(bill.type)
  const statement = projectStatement ?? parttimeStatement ?? materialStatement ?? null
  // A bill of a contract needn't name the project, but its statement was written under it.
  const ofContract = { proj: proj || statement?.proj || undefined, projId: projId || statement?.projId }
  const form: BillingFormState = {
    ...newBilling(),
    ...savedPayee(bill, userId),
    ...(field && { [field]: statement }),
    cause: feeId ? { id: feeId, name: title } : null,
    fromCompany: dataSetId ? { id: dataSetId, name: dataSet } : null,
    amount: toDecimal2(bill.amount),
    detailFlag: StatusTool.getBillingDetailFlag(bill.type),
    isWriteOff: !!bill.verifiable,
    payDate: bill.day ?? null,
    remark: bill.remark ?? '',
    withProject: !!proj && !!projId && !(contr && contrId),
    project: proj && projId ? { proj, projId } : null,
    contract: contr && contrId ? { id: contrId, shortName: contr, ...ofContract } : null,
    contractPlan: contrPlan && contrPlanId ? { id: contrPlanId, title: contrPlan, amount: '' } : null,
  }
  return form
}

/** What the bill comes to: the statement's amount where its kind of detail has one. */
export const billedAmount = (form: BillingFormState) =>
  statementField(form.detailFlag?.value) ? toDecimal2(bookedAmount(form.detailFlag?.value, form, 'bill')) : form.amount

/** The project that the bill belongs to, be it by way of its contract. */
export const billedProject = ({ withProject, project, contract }: BillingFormState) =>
  withProject ? project : projectOf(contract)

/** What a form still lacks, in the order in which the user meets it. */
export function billingChecks(form: BillingFormState) {
  const { payType, withProject } = form
  const amount = billedAmount(form)
  return [
    [!form.cause, '请选择事由'],
    [!form.fromCompany, '请选择出借单位'],
    [!amount, '请输入挂账金额'],
    [!(Number(amount) > 0), '挂账金额必须大于0'],
    [payType === Constants.ALIPAY && !form.alipayAccount, '请选择支付宝账号'],
    [payType === Constants.BANK && !form.bankAccount, '请选择银行卡'],
    [!form.payDate, '请选择预支付日期'],
    [!form.progress, '请选择审批流程'],
    [!form.detailFlag, '请选择明细'],
    [withProject && !form.project, '请选择所属项目'],
    [!withProject && !form.contract, '请选择所属合同'],
  ] as const
}

/** The bill as the service takes it. */
export function billingBody(form: BillingFormState, user: Pick<UserData, 'id' | 'name'>, files: readonly UploadItem[]) {
  const { cause, fromCompany, detailFlag, selectSelf, contactItem, payType, withProject } = form
  const payee = selectSelf ? user : contactItem
  const { tradeType, payeeAccount, payeeBank, payeeBranch } = paidTo(form)
  const accountIds: Record<string, Id> = { ALIPAY: form.alipayAccountId, BANK: form.bankAccountId }
  const field = statementField(detailFlag?.value)
  const statement = field && form[field]
  const { proj = null, projId = null } = billedProject(form) ?? {}
  const project = withProject ? form.project : null
  const contract = withProject ? null : form.contract
  const plan = contract && form.contractPlan?.id ? form.contractPlan : null
  return {
    title: cause?.name,
    feeId: cause?.id,
    dataSetId: fromCompany?.id,
    amount: toDecimal2(billedAmount(form)),
    client: payee?.name ?? null,
    clientId: payee?.id ?? null,
    tradeType,
    payeeAccount,
    payeeAccountId: accountIds[payType] ?? '',
    payeeBank,
    payeeBranch,
    dayTime: form.payDate,
    audit: approvalChoice(form),
    type: detailFlag?.value,
    feeDoc: detailFlag?.feeType,
    ...noStatements,
    // The project may have been chosen anew since the statement was written.
    ...(statement && { [field]: { ...statement, proj, projId } }),
    relation: withProject ? 'project' : 'contract',
    proj: project?.proj ?? '',
    projId: project?.projId ?? '',
    contr: contract?.shortName ?? '',
    contrId: contract?.id ?? '',
    contrPlanId: plan?.id ?? null,
    contrPlan: plan?.title ?? null,
    documents: files.map(({ response }) => toAttachment(response)),
    remark: form.remark,
    verifiable: form.isWriteOff,
  }
}
