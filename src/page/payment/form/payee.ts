import type { PayTypeCode } from '@/component/row/PayTypePicker'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { AccountChange, DefaultAccountPair, PayeeAccount } from '@/service/endpoints/myAccountApi'
import type { ShopAccount } from '@/service/endpoints/shopApi'

/** Whom a contact's accounts are asked for. Somebody of whom only the name is known has no id. */
export interface Payee {
  id: Id
  name: string
}

/** The accounts that a form holds. It keeps one of each type, whatever way of paying is chosen. */
interface HeldAccounts {
  /** Empty for an account that is not kept anywhere, as on a saved document. */
  alipayAccountId: Id
  alipayAccount: string
  bankAccountId: Id
  bankAccount: string
  bankName: string
  subBankName: string
  bankProvince: string
  bankCity: string
}

/** Who gets the money of a form, and how. The rules below give the changes of this part of the form's state. */
export interface PayeePick extends HeldAccounts {
  /** The user. */
  selectSelf: boolean
  /** The name of anybody else. */
  name: string
  /** Kept while the user is the payee, for the way back. */
  contactItem: Payee | null
  payType: PayTypeCode
  /** A shop order says who is paid: nothing changes the payee or the account while this holds. */
  detailDefaultPerson?: boolean
}

const noAlipay = { alipayAccountId: '', alipayAccount: '' } as const
const noCard = {
  bankAccountId: '',
  bankAccount: '',
  bankName: '',
  subBankName: '',
  bankProvince: '',
  bankCity: '',
} as const
const noAccounts: HeldAccounts = { ...noAlipay, ...noCard }

export const newPayee: PayeePick = {
  selectSelf: true,
  name: '',
  contactItem: null,
  payType: Constants.CASH,
  detailDefaultPerson: false,
  ...noAccounts,
}

export const payUser = (): Partial<PayeePick> => ({ selectSelf: true, ...noAccounts })

/** Nobody as long as no contact was chosen. */
export const payContact = (contactItem: Payee | null): Partial<PayeePick> => ({
  selectSelf: false,
  contactItem,
  name: contactItem?.name ?? '',
  ...noAccounts,
})

/**
 * The way back from the user. Of somebody who is known by name alone nothing could be looked up: all of it comes back.
 */
export function payAgain({ contactItem }: PayeePick, before?: PayeePick): Partial<PayeePick> {
  if (contactItem || !before) return payContact(contactItem)
  const { name, alipayAccountId, alipayAccount, bankAccountId, bankAccount } = before
  const { bankName, subBankName, bankProvince, bankCity } = before
  return {
    selectSelf: false,
    name,
    alipayAccountId,
    alipayAccount,
    bankAccountId,
    bankAccount,
    bankName,
    subBankName,
    bankProvince,
    bankCity,
  }
}

type Alipay = Pick<PayeeAccount, 'id' | 'accountNo'>
type Card = Alipay & Pick<PayeeAccount, 'bank' | 'subBranch' | 'province' | 'city'>

export const toAlipay = ({ id, accountNo }: Alipay) => ({ alipayAccountId: id, alipayAccount: accountNo })

export const toCard = ({ id, ...card }: Card) => ({ bankAccountId: id, ...cardFields(card) })

const cardFields = ({ accountNo, bank, subBranch, province, city }: Omit<Card, 'id'>) => ({
  bankAccount: accountNo,
  bankName: bank ?? '',
  subBankName: subBranch ?? '',
  bankProvince: province ?? '',
  bankCity: city ?? '',
})

export const toDefaults = ({ aliAccount, bankAccount }: DefaultAccountPair): HeldAccounts => ({
  ...(aliAccount ? toAlipay(aliAccount) : noAlipay),
  ...(bankAccount ? toCard(bankAccount) : noCard),
})

/** Whether accounts that were asked for earlier are those of the payee who is chosen now. */
export const isSamePayee = (asked: PayeePick, now: PayeePick) =>
  asked.selectSelf === now.selectSelf && (now.selectSelf || asked.contactItem === now.contactItem)

/**
 * Whether default accounts that were asked for earlier still belong into the form: their payee is still the chosen
 * one, and no account was chosen meanwhile.
 */
export function awaitsDefaults(asked: PayeePick, now: PayeePick): boolean {
  const fields = Object.keys(noAccounts) as (keyof HeldAccounts)[]
  return isSamePayee(asked, now) && fields.every((field) => asked[field] === now[field])
}

/** An account was edited or deleted on another page: the form follows when it is the one that it holds. */
export function accountChanged(
  type: PayeeAccount['accountType'],
  { alipayAccountId, alipayAccount, bankAccountId, bankAccount }: PayeePick,
  change: AccountChange,
): Partial<PayeePick> {
  const [id, number] = type === Constants.ALIPAY ? [alipayAccountId, alipayAccount] : [bankAccountId, bankAccount]
  // The account of a saved document is known by its number alone.
  const isHeld = id ? String(id) === String(change.id) : number && number === change.was
  if (!isHeld) return {}
  return holdAccount(type, 'delete' in change ? undefined : change)
}

/** The account of that type that the form holds from now on. */
export function holdAccount(type: PayeeAccount['accountType'], account?: PayeeAccount): Partial<PayeePick> {
  if (type === Constants.ALIPAY) return account ? toAlipay(account) : noAlipay
  return account ? toCard(account) : noCard
}

/** The payee of a shop order. */
export const payShop = ({ accountName, accountType, ...account }: ShopAccount): Partial<PayeePick> => ({
  ...payContact({ id: '', name: accountName }),
  payType: accountType,
  detailDefaultPerson: true,
  ...(accountType === Constants.ALIPAY ? { alipayAccount: account.accountNo } : cardFields(account)),
})

/**
 * No order says any more who is paid: the user does. Nothing of the shop may stay, or it would get money for others.
 */
export const leaveShop = ({ detailDefaultPerson }: PayeePick): Partial<PayeePick> =>
  detailDefaultPerson ? { ...payContact(null), payType: Constants.CASH, detailDefaultPerson: false } : {}

interface PaidRecord {
  client?: string
  clientId?: Id | null
  tradeType?: string
  payeeAccount?: string
  payeeAccountId?: Id | null
  payeeBank?: string
  payeeBranch?: string
  province?: string
  city?: string
}

/** The payee of a saved document. Most documents know an account by its number alone. */
export function savedPayee(record: PaidRecord, userId: Id): PayeePick {
  const { client = '', clientId, tradeType, payeeAccount = '', payeeAccountId } = record
  const selectSelf = String(clientId) === String(userId)
  const id = payeeAccountId || ''
  return {
    ...newPayee,
    selectSelf,
    name: client,
    payType: (tradeType || Constants.CASH) as PayTypeCode,
    contactItem: clientId && !selectSelf ? { id: clientId, name: client } : null,
    ...(tradeType === Constants.ALIPAY && { alipayAccountId: id, alipayAccount: payeeAccount }),
    ...(tradeType === Constants.BANK && {
      bankAccountId: id,
      bankAccount: payeeAccount,
      bankName: record.payeeBank ?? '',
      subBankName: record.payeeBranch ?? '',
      bankProvince: record.province ?? '',
      bankCity: record.city ?? '',
    }),
  }
}

/** The chosen way of paying with its account, as documents carry it. */
export function paidTo(pick: PayeePick) {
  const { payType: tradeType, alipayAccount, bankAccount, bankName, subBankName, bankProvince, bankCity } = pick
  const none = { payeeBank: '', payeeBranch: '', province: '', city: '' }
  if (tradeType === Constants.ALIPAY) return { tradeType, payeeAccount: alipayAccount, ...none }
  if (tradeType !== Constants.BANK) return { tradeType, payeeAccount: '', ...none }
  return {
    tradeType,
    payeeAccount: bankAccount,
    payeeBank: bankName,
    payeeBranch: subBankName,
    province: bankProvince,
    city: bankCity,
  }
}
