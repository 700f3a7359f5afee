/*
 * Holds the form's data and the pure steps around it, apart from the page. A form starts as
 * `newRequest` or, for an edit, as the result of `savedRequest`; `renamePayee` adjusts it while
 * the payee's name is typed. On saving, `requestChecks` must pass before `requestBody` builds what
 * is sent, since the body is built without checking anything. Both put the amount through
 * `toDecimal2`, so the value that is checked is the value that is sent.
 */
import { nameOf, storedItems, toAttachment } from '@/attachment/files'
import type { UploadItem } from '@/attachment/files'
import type { PayTypeCode } from '@/component/row/PayTypePicker'
import { approvalChoice, noApproval } from '@/page/approval/form/approvalChoice'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { BusinessPayDetailData } from '@/service/endpoints/businessApi'
import type { AccountingSet } from '@/service/endpoints/datasetApi'
import { toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { MatchedAccounts } from '../form/ContactMatchActions'
import { projectFields } from '../form/relation'
import type { ProjectPick } from '../form/relation'
import type { RequestKind } from './requestKinds'

/** All that the older forms hold with which people ask for money. */
export interface RequestFormState extends ApprovalPick, ProjectPick, MatchedAccounts {
  /**
   * The reason as text, chosen in a popup and sent as `title`.
   */
  cause: string
  /** The accounting set that pays. */
  fromCompany: AccountingSet | null
  /**
   * Kept as it was typed, separators included, such as "1,200"; it becomes "1200.00" in the body.
   */
  amount: string
  /**
   * Decides which of the two account fields is required, shown and sent.
   */
  payType: PayTypeCode
  name: string
  /**
   * For an edit this starts from the kind's `savesPayee`, not from anything in the saved request.
   */
  saveToContact: boolean
  alipayAccount: string
  bankAccount: string
  bankName: string
  subBankName: string
  bankProvince: string
  bankCity: string
  /**
   * A timestamp, or null until a day is chosen or after it was cleared; null fails the checks.
   */
  date: number | null
  remark: string
  fileArray: UploadItem[]
}

/**
 * Also the base that `savedRequest` spreads, so a field added to the state gets its value for
 * edits here too, unless it is set there.
 */
export const newRequest: RequestFormState = {
  cause: '',
  fromCompany: null,
  amount: '',
  payType: Constants.CASH,
  name: '',
  saveToContact: false,
  alipayAccount: '',
  bankAccount: '',
  bankName: '',
  subBankName: '',
  bankProvince: '',
  bankCity: '',
  alipayAccountArray: [],
  bankAccountArray: [],
  date: null,
  remark: '',
  fileArray: [],
  ...noApproval,
  withProject: true,
  project: null,
}

/**
 * Turns a request from the service into form state. Missing texts become empty strings, because
 * the form's fields are never undefined. The approval fields stay as in `newRequest`: an edit is
 * not checked for them, and its body carries the id in place of `audit`.
 */
export function savedRequest(
  { dealing, dataSet = '', documents }: BusinessPayDetailData,
  kind: RequestKind,
): RequestFormState {
  // The service has a single `payeeAccount` for both ways of paying, and `tradeType` tells which
  // field of the form it belongs to. For cash neither field is filled.
  const { dataSetId, tradeType, payeeAccount = '', proj, projId } = dealing
  return {
    ...newRequest,
    cause: dealing.title ?? '',
    amount: toDecimal2(dealing.amount),
    fromCompany: dataSetId ? { id: dataSetId, name: dataSet } : null,
    payType: tradeType as PayTypeCode,
    name: dealing.client ?? '',
    saveToContact: kind.savesPayee,
    ...(tradeType === Constants.ALIPAY && { alipayAccount: payeeAccount }),
    ...(tradeType === Constants.BANK && {
      bankAccount: payeeAccount,
      bankName: dealing.payeeBank ?? '',
      subBankName: dealing.payeeBranch ?? '',
      bankProvince: dealing.province ?? '',
      bankCity: dealing.city ?? '',
    }),
    date: dealing.day ?? null,
    remark: dealing.remark ?? '',
    fileArray: storedItems(documents),
    project: proj && projId ? { proj, projId } : null,
  }
}

/**
 * Another name was typed: the accounts known as those of the payee before go with him, or he would get the money. One
 * that was typed by hand stays.
 */
export function renamePayee(name: string, form: RequestFormState, savedAccount?: string): Partial<RequestFormState> {
  // Works on the form as it was before the new name: the two lists must still be those of the
  // previous payee.
  const { alipayAccount, bankAccount, alipayAccountArray, bankAccountArray } = form
  // The saved account is added because the lists may not have arrived yet. With empty lists and
  // "6222" saved, "6222" is still recognised and dropped. Without a saved account an empty string
  // joins the list, which changes nothing, as an empty account stays empty either way.
  const known = [...alipayAccountArray, ...bankAccountArray]
    .map(({ accountNo }) => accountNo)
    .concat(savedAccount ?? '')
  // With "6222" known, "6222" becomes empty while "7000", found nowhere, is taken as typed by hand
  // and stays.
  const kept = (account: string) => (known.includes(account) ? '' : account)
  return { name, alipayAccount: kept(alipayAccount), bankAccount: kept(bankAccount) }
}

/** What is wrong with the form, in the order of its rows. */
export const requestChecks = (form: RequestFormState, { payee, day, asksForProject }: RequestKind, isEdit: boolean) =>
  [
    [!form.cause, '请输入事由'],
    [!form.fromCompany, '请选择出借单位'],
    [!(Number(toDecimal2(form.amount)) > 0), '金额必须大于0'],
    [Tool.isEmptyString(form.name), `请输入${payee}姓名`],
    [form.payType === Constants.ALIPAY && !form.alipayAccount, '请选择支付宝账号'],
    [form.payType === Constants.BANK && !form.bankAccount, '请选择银行卡'],
    [!form.date, `请选择${day}`],
    [!isEdit && !form.progress, '请选择审批流程'],
    [isEdit && asksForProject && form.withProject && !form.project, '请选择所属项目'],
  ] as const

/**
 * The form may hold both accounts after the way of paying was switched, so the one for the current
 * way is picked. With both filled and the bank chosen, the card number goes out; for cash it is an
 * empty string.
 */
const accountOf = ({ payType, alipayAccount, bankAccount }: RequestFormState) =>
  payType === Constants.ALIPAY ? alipayAccount : payType === Constants.BANK ? bankAccount : ''

/** The request as the service takes it; a changed one goes to the approvers that it had. */
export const requestBody = (form: RequestFormState, { label, labelText }: RequestKind, id?: Id) => ({
  ...(id === undefined ? { audit: approvalChoice(form) } : { id }),
  amount: toDecimal2(form.amount),
  dataSetId: form.fromCompany?.id,
  client: form.name,
  day: form.date,
  documents: form.fileArray.map(({ response }) => toAttachment(response)),
  label,
  labelText,
  payeeAccount: accountOf(form),
  payeeBank: form.bankName,
  payeeBranch: form.subBankName,
  province: form.bankProvince,
  city: form.bankCity,
  ...projectFields(form.withProject ? form.project : null),
  saveContact: form.saveToContact,
  remark: form.remark,
  title: form.cause,
  tradeType: form.payType,
})

/** The files of a form in one line. */
export const filesText = ([first, ...others]: readonly UploadItem[]) =>
  first && `${nameOf(first.response)}等${others.length + 1}个文件`
