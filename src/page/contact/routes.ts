import type { Counterparty } from '@/service/endpoints/contactSearchApi'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'

/** Lists and forms of accounts are those of the contact, or the user's own without one. */
interface OfOwner {
  contactItem?: Counterparty
}
interface Picks extends OfOwner {
  /** The number of the account that the form holds. */
  chosen?: string
}
export interface AlipayPickParams extends Picks {
  getAlipayAccount(account: PayeeAccount): void
}
export interface CardPickParams extends Picks {
  getBankAccount(
    id: number,
    accountNo: string,
    bank?: string,
    subBranch?: string,
    province?: string,
    city?: string,
    bankNo?: string,
  ): void
}
export interface AccountFormParams extends OfOwner {
  /** The account to edit; a new one is added without it. */
  item?: PayeeAccount
  /** Gets the account once the service has taken the changes. */
  modifyAccount?(account: PayeeAccount): void
}

/** The parameters of this area's pages. */
export interface ContactRoutes {
  /** With `selectContact` a contact is picked. */
  ContactsPage: { selectContact?(contact: Counterparty): void } | undefined
  ContactsDetail: { id: number }
  MineAplipayAccountList: AlipayPickParams
  ContactAlipayList: AlipayPickParams
  MineBankAccountList: CardPickParams
  ContactBankList: CardPickParams
  NewAlipayAccount: AccountFormParams | undefined
  EditAlipayAccount: AccountFormParams
  NewContactAlipay: AccountFormParams
  EditContactAlipay: AccountFormParams
  NewBankAccount: AccountFormParams | undefined
  EditBankAccount: AccountFormParams
  NewContractBank: AccountFormParams
  EditContactBank: AccountFormParams
}

declare module '@/service/routes' {
  interface RouteParams extends ContactRoutes {}
}
