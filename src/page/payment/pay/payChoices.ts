import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import type { Id } from '@/service/ApiReply'
import type { PayForm } from './payForm'

/** What the next new payment will most likely repeat, as it is kept on the device. */
export interface BusinessPayFormCache extends ApprovalPick, Accounts {
  /** The fee label. */
  title?: string
  feeId?: Id
  isSelf: boolean
  /** The payee's name, and the id when it is a contact. */
  client: string
  contactId: Id
  tradeType: string
  remark: string
}

interface Accounts {
  alipayAccountId: Id
  alipayAccount: string
  bankAccountId: Id
  bankAccount: string
  bankName: string
  subBankName: string
  province: string
  city: string
}

/** The accounts of other people don't stay on the device. */
export const choicesOf = (form: PayForm): BusinessPayFormCache => ({
  title: form.cause?.name,
  feeId: form.cause?.id,
  isSelf: form.selectSelf,
  client: form.name,
  contactId: form.selectSelf ? '' : (form.contactItem?.id ?? ''),
  tradeType: form.payType,
  remark: form.remark,
  auditors: form.auditors,
  copy: form.copy,
  progress: form.progress,
  ...(form.selectSelf ? accountsOf(form) : noAccounts),
})

const accountsOf = (form: PayForm): Accounts => ({
  alipayAccountId: form.alipayAccountId,
  alipayAccount: form.alipayAccount,
  bankAccountId: form.bankAccountId,
  bankAccount: form.bankAccount,
  bankName: form.bankName,
  subBankName: form.subBankName,
  province: form.bankProvince,
  city: form.bankCity,
})

const noAccounts: Accounts = {
  alipayAccountId: '',
  alipayAccount: '',
  bankAccountId: '',
  bankAccount: '',
  bankName: '',
  subBankName: '',
  province: '',
  city: '',
}

/** What a new form takes of them, whoever is paid. */
export const lastChoices = ({ title = '', feeId, auditors = [], copy = [], progress }: BusinessPayFormCache) => ({
  ...(feeId && { cause: { id: feeId, name: title } }),
  auditors,
  copy,
  progress,
})

/**
 * The remembered payee. A new form always starts with the user: accounts that belong to somebody else would get the
 * user's money.
 */
export function lastPayee({ isSelf, client, contactId, province, city, ...choices }: BusinessPayFormCache) {
  const { alipayAccountId, alipayAccount, bankAccountId, bankAccount, bankName, subBankName } = choices
  if (!isSelf) return { contactItem: contactId ? { id: contactId, name: client } : null }
  return {
    alipayAccountId,
    alipayAccount,
    bankAccountId,
    bankAccount,
    bankName,
    subBankName,
    bankProvince: province,
    bankCity: city,
  }
}
