import { ask, askRows } from '@/screen/ask'
import { overtake } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { Counterparty } from '@/service/endpoints/contactSearchApi'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import type { Thunk } from '@/store/createAppStore'

/** What the row with the payee's name tells its form. */
export interface ContactOwner {
  selectContact(name: string, contact: Counterparty): void
  getContactAccountInfo(alipayAccounts: PayeeAccount[], cards: PayeeAccount[]): void
}

/** The accounts that a form offers for the name in its field. */
export interface MatchedAccounts {
  alipayAccountArray: FoundAccount[]
  bankAccountArray: FoundAccount[]
}

export interface FoundAccount extends PayeeAccount {
  /** Whose it is, where several contacts have the name. */
  owner?: string
}

function byType(accounts: FoundAccount[]): MatchedAccounts {
  const of = (type: PayeeAccount['accountType']) => accounts.filter(({ accountType }) => accountType === type)
  return { alipayAccountArray: of(Constants.ALIPAY), bankAccountArray: of(Constants.BANK) }
}

const accountsOf = (contactId: Id) =>
  Api.getContactAccountInfo(undefined, contactId).then(
    ({ data }) => data ?? [],
    // Without them the account is typed by hand.
    () => [],
  )

/** Typing a name and picking a contact both decide whose accounts are offered: the last one counts. */
const decides = (screen: object) => overtake(screen, 'payee name')

/** Opens the contacts for the user to pick one. */
export const getContactList =
  (name: string, owner: ContactOwner, screen: Pick<Screen, 'navigation' | 'dispatch'>): Thunk =>
  () =>
    askRows(
      () => Api.searchContact({ name }),
      '没有搜索到相关联系人',
      (contactList) =>
        screen.navigation.navigate('SearchContact', {
          contactList,
          selectContact(contact) {
            owner.selectContact(contact.name, contact)
            screen.dispatch(getContactAccountInfo(contact.id, owner, screen))
          },
        }),
    )

export const getContactAccountInfo =
  (contactId: Id, owner: ContactOwner, screen: object): Thunk =>
  async () => {
    const isLast = decides(screen)
    // The accounts of the one before go in any case, also when this contact has none.
    owner.getContactAccountInfo([], [])
    const accounts = await accountsOf(contactId)
    const { alipayAccountArray, bankAccountArray } = byType(accounts)
    if (accounts.length && isLast()) owner.getContactAccountInfo(alipayAccountArray, bankAccountArray)
  }

/** Finds the accounts of the contacts whose name is exactly the one in the form's field. */
export const getContactAccountWithName =
  (name: string, form: Pick<Screen<MatchedAccounts>, 'setState'>): Thunk =>
  () => {
    const isLast = decides(form)
    form.setState({ alipayAccountArray: [], bankAccountArray: [] })
    return ask(() => Api.searchContact({ name }), {
      hud: false,
      async done(contacts) {
        const namesakes = (contacts ?? []).filter((contact) => contact.name === name)
        const found = namesakes.map(async ({ id, name, corp, phone }) => {
          const owner = namesakes.length > 1 ? [name, corp, phone].filter(Boolean).join(' ') : undefined
          return (await accountsOf(id)).map((account): FoundAccount => ({ ...account, owner }))
        })
        const accounts = (await Promise.all(found)).flat()
        if (isLast()) form.setState(byType(accounts))
      },
    })
  }
