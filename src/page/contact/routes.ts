import type { Id } from '@/service/ApiReply'
import type { ContactDetail, RosterEntry, SentAccount } from '@/service/endpoints/contactsApi'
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
    id: Id,
    accountNo: string,
    bank?: string,
    subBranch?: string,
    province?: string,
    city?: string,
    bankNo?: string,
  ): void
}
/** An account of a counterparty that is still being typed: it goes back to that form, not to the service. */
export interface AccountEditorParams {
  /** The counterparty, as far as it is known. */
  name: string
  contactId?: Id
  /** The account to edit; a new one is added without it. */
  item?: SentAccount
  aliPayAccount(account: SentAccount): void
  bankAccount(account: SentAccount): void
}
export interface AccountFormParams extends OfOwner {
  /** The account to edit; a new one is added without it. */
  item?: PayeeAccount
  /** Gets the account once the service has taken the changes. */
  modifyAccount?(account: PayeeAccount): void
}

export interface ContactRoutes {
  /** With `selectContact` a contact is picked. */
  ContactsPage: { selectContact?(contact: Counterparty): void } | undefined
  /** With `selectContact` a colleague is picked. */
  RosterListPage: { selectContact?(person: RosterEntry): void } | undefined
  RosterDetail: { data: RosterEntry }
  ContactsSearch: undefined
  ContactsDetail: { id: Id }
  /** With `isPerson` a colleague's card, else a counterparty's. */
  ContactsDetails: { id: Id; isPerson: boolean }
  ContactsAdd: undefined
  AddAliPayAccount: AccountEditorParams
  EditAliPayAccounts: AccountEditorParams
  AddBankAccount: AccountEditorParams
  EditBankAccounts: AccountEditorParams
  ContactsEdit: { data: ContactDetail }
  MineAccount: undefined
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
