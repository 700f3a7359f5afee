/*
 * Builds the state of a payment form, either fresh from route parameters or from a saved payment.
 * Both ways start from `emptyForm` and spread patches from the payee and detail helpers over it,
 * so the later spread decides a field that two patches share. Contracts and details from the route
 * are used only under `Label_Receive`.
 */
import { noApproval } from '@/page/approval/form/approvalChoice'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { BusinessPayDetailData, FeeLabel } from '@/service/endpoints/businessApi'
import type { AccountingSet } from '@/service/endpoints/datasetApi'
import { toDecimal2 } from '@/service/money'
import { newPayee, savedPayee } from '../form/payee'
import type { PayeePick } from '../form/payee'
import { noRelation } from '../form/relation'
import type { ProjectPick, RelationPick } from '../form/relation'
import type { PaymentRoutes } from '../routes'
import { noDetails, payeeOf, payFees, payOrders } from './payDetails'
import type { DetailPick, PaidFee, PaidOrder } from './payDetails'

const { Label_Receive, Pay_Detail_Type_Feed, Pay_Detail_Type_Mall } = Constants

/** All that the form of a business payment holds. */
export interface PayForm extends PayeePick, ApprovalPick, ProjectPick, RelationPick, DetailPick {
  label: string
  /** The fee label. */
  cause: FeeLabel | null
  /** The accounting set that pays. */
  fromCompany: AccountingSet | null
  amount: string
  /** To be written off against invoices later. */
  isWriteOff: boolean
  date: number | null
  remark: string
}

/**
 * Lacks `label` and `date`, which each builder adds: the date must be taken when a form is opened,
 * not when the module loads.
 */
const emptyForm = {
  ...newPayee,
  ...noRelation,
  ...noDetails,
  ...noApproval,
  withProject: true,
  cause: null,
  fromCompany: null,
  amount: '',
  isWriteOff: true,
  remark: '',
}

/** A new payment to others may come from a contract, from the notebook or from a shop order. */
export function newPayForm(params: PaymentRoutes['NewBusinessPay']): PayForm {
  const { label, contract, detailFlag, orderData = [] } = params
  // A fresh object, so the `Object.assign` below does not write into the shared `emptyForm`.
  const form = { ...emptyForm, label, date: Date.now() }
  if (label !== Label_Receive) return form
  if (contract) Object.assign(form, { contract, relatedContract: true, noRelated: false })
  if (detailFlag?.value === Pay_Detail_Type_Feed) return { ...form, ...payFees(orderData as PaidFee[]) }
  if (detailFlag?.value !== Pay_Detail_Type_Mall) return form
  const orders = orderData as PaidOrder[]
  // The order supplies amount and payee together: a total of 30.5 gives '30.50', and the shop's
  // account replaces the default payee. Without an account, `payeeOf` works from the payee in
  // `form`.
  return { ...form, ...payOrders(orders), ...payeeOf(orders, form) }
}

/** The form of a saved payment. Its approval is chosen anew. */
export function savedPayForm(label: string, detail: BusinessPayDetailData, userId: Id): PayForm {
  const { dealing, dataSet = '', feeDetails, mallDetails } = detail
  const { feeId, title = '', dataSetId, projId, proj, contrId, contr } = dealing
  const { contrPlanId, contrPlan, detailType, day = null } = dealing
  // A contract counts only with both name and id, and it takes precedence over a project. With
  // both present `relatedProject` is false, though `project` is still filled in.
  const relatedContract = label === Label_Receive && !!contr && !!contrId
  const hasProject = !!proj && !!projId
  const relatedProject = label === Label_Receive && hasProject && !relatedContract
  // `payFees` and `payOrders` come before `amount` because they set one too. The stored amount has
  // to win: with no order lines they would give '0.00' for a payment of 30.5.
  return {
    ...emptyForm,
    label,
    date: day,
    remark: dealing.remark ?? '',
    isWriteOff: !!dealing.verifiable,
    ...(detailType === Pay_Detail_Type_Feed && payFees(feeDetails ?? [])),
    ...(detailType === Pay_Detail_Type_Mall && payOrders(mallDetails ?? [])),
    cause: feeId ? { id: feeId, name: title } : null,
    fromCompany: dataSetId ? { id: dataSetId, name: dataSet } : null,
    amount: toDecimal2(dealing.amount ?? 0),

    ...savedPayee(dealing, userId),
    // Nobody's contact: a shop that its order named.
    detailDefaultPerson: detailType === Pay_Detail_Type_Mall && !dealing.clientId,

    relatedContract,
    relatedProject,
    noRelated: !relatedContract && !relatedProject,
    withProject: hasProject,
    project: hasProject ? { projId, proj } : null,
    contract: contr && contrId ? { id: contrId, shortName: contr } : null,
    contractPlan: contrPlan && contrPlanId ? { id: contrPlanId, title: contrPlan, amount: '' } : null,
  }
}
