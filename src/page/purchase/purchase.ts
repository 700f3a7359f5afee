import { toAttachment } from '@/attachment/files'
import type { UploadItem } from '@/attachment/files'
import { approvalChoice, noApproval } from '@/page/approval/form/approvalChoice'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import { newPayee, paidTo, savedPayee } from '@/page/payment/form/payee'
import type { PayeePick } from '@/page/payment/form/payee'
import type { ProjectPick } from '@/page/payment/form/relation'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { PurchaseDetailData, PurchaseItem } from '@/service/endpoints/businessApi'
import type { AccountingSet } from '@/service/endpoints/datasetApi'
import { add, mul } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { UserData } from '@/service/UserData'

/** All that the form of a purchase holds. */
export interface PurchaseForm extends PayeePick, ApprovalPick, ProjectPick {
  items: PurchaseItem[]
  /** The accounting set that pays. */
  fromCompany: AccountingSet | null
  title: string
  /** To be written off against invoices later. */
  isWriteOff: boolean
  /** When the materials are needed. */
  needTime: number | null
  /** The part of the building: it travels along, no row shows it. */
  part: string
  remark: string
}

export const newPurchase = (): PurchaseForm => ({
  ...newPayee,
  ...noApproval,
  withProject: true,
  project: null,
  items: [],
  fromCompany: null,
  title: '',
  isWriteOff: true,
  needTime: Date.now(),
  part: '',
  remark: '',
})

/** The form of a purchase that came back. Its approval is chosen anew. */
export function savedPurchase({ purchase, items, dataSet }: PurchaseDetailData, userId: Id): PurchaseForm {
  const { title, useDate, part, remark, verifiable, dataSetId, proj, projId } = purchase ?? {}
  const { clientAccount, clientBank, clientBranch, ...payee } = purchase ?? {}
  const project = proj && projId ? { proj, projId } : null
  return {
    ...newPurchase(),
    ...savedPayee({ ...payee, payeeAccount: clientAccount, payeeBank: clientBank, payeeBranch: clientBranch }, userId),
    items: items ?? [],
    fromCompany: dataSetId ? { id: dataSetId, name: dataSet ?? '' } : null,
    title: title ?? '',
    needTime: useDate || null,
    part: part ?? '',
    remark: remark ?? '',
    isWriteOff: !!verifiable,
    withProject: !!project,
    project,
  }
}

/** What all items cost. */
export const costOf = (items: readonly PurchaseItem[]) =>
  items.reduce((sum, { quantity, price }) => add(sum, mul(quantity, price)), 0)

/** What a form still lacks, in the order in which the user meets it. */
export const purchaseChecks = (form: PurchaseForm) =>
  [
    [!form.items.length, '请填写物资信息'],
    [!form.fromCompany, '请选择付款单位'],
    [!form.selectSelf && !form.contactItem, '请选择联系人'],
    [form.payType === Constants.ALIPAY && !form.alipayAccount, '请选择支付宝账号'],
    [form.payType === Constants.BANK && !form.bankAccount, '请选择银行卡'],
    [!(costOf(form.items) > 0), '金额必须大于0'],
    [Tool.isEmptyString(form.title), '请输入付款摘要'],
    [form.withProject && !form.project, '请选择所属项目'],
    [!form.progress, '请选择审批流程'],
  ] as const

const sentItem = ({ brand, supplier, price, quantity, specification, totalPrice, unit, remark }: PurchaseItem) => ({
  brand: brand ?? '',
  supplier: supplier ?? '',
  price,
  quantity,
  specification,
  totalPrice,
  unit,
  remark: remark ?? '',
})

const accountFields = (form: PurchaseForm) => {
  const { tradeType, payeeAccount, payeeBank, payeeBranch, province, city } = paidTo(form)
  return { tradeType, clientAccount: payeeAccount, clientBank: payeeBank, clientBranch: payeeBranch, province, city }
}

/** The purchase that a form asks for. `noProject` is what the service expects in place of a project. */
export function purchaseBody(
  form: PurchaseForm,
  user: Pick<UserData, 'id' | 'name'>,
  files: readonly UploadItem[],
  noProject: '' | null,
) {
  const { selectSelf, contactItem, withProject, project } = form
  const payee = selectSelf ? user : contactItem
  return {
    audit: approvalChoice(form),
    dataSetId: form.fromCompany?.id,
    client: payee?.name,
    clientId: payee?.id,
    ...accountFields(form),
    documents: files.map(({ response }) => toAttachment(response)),
    items: form.items.map(sentItem),
    part: form.part,
    proj: withProject ? project?.proj : noProject,
    projId: withProject ? project?.projId : noProject,
    remark: form.remark,
    title: form.title,
    useDate: form.needTime,
    verifiable: form.isWriteOff,
  }
}

/** What the next new purchase starts with, as it is kept on the device. */
export interface PurchasePayFormCache extends ApprovalPick {
  isSelf: boolean
  /** The payee's name, and the id when it is a contact. */
  client: string
  contactId: Id
  tradeType: string
  alipayAccount: string
  /** The account of the chosen way of paying. */
  clientAccount: string
  clientBank: string
  clientBranch: string
  province: string
  city: string
}

export const choicesOf = (form: PurchaseForm): PurchasePayFormCache => ({
  isSelf: form.selectSelf,
  client: form.name,
  contactId: form.contactItem?.id ?? '',
  ...accountFields(form),
  alipayAccount: form.alipayAccount,
  auditors: form.auditors,
  copy: form.copy,
  progress: form.progress,
})

/** The remembered payee with the accounts that went with it. */
export function lastPayee(choices: PurchasePayFormCache, userId: Id): PayeePick {
  const { isSelf, client, contactId, tradeType, alipayAccount, clientAccount, clientBank, clientBranch } = choices
  const { province, city } = choices
  return {
    ...savedPayee(
      {
        client,
        clientId: isSelf ? userId : contactId,
        tradeType,
        province,
        city,
        payeeAccount: clientAccount,
        payeeBank: clientBank,
        payeeBranch: clientBranch,
      },
      userId,
    ),
    alipayAccount,
  }
}
