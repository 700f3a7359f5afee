/*
 * Builds the actions that list, create, modify, set as default and delete payee accounts, once for
 * the accounts of a contact and once for the user's own. An Owner supplies the service calls,
 * event names and rules in which the two differ, and accountActions closes over it to return the
 * thunks that screens dispatch. Create, modify and delete go through submitOnce with a place whose
 * watch reads the list again to find out whether the change has arrived. Their success is
 * announced by device events, so lists and payment forms can follow without sharing state with
 * these actions.
 */
import { ask } from '@/screen/ask'
import { loadPage, ownPage, shownBy } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import { newest, submitOnce, whether } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { fillDefaults } from './heldAccounts'
import type { PayeeForm } from './heldAccounts'
import { isSameAccount } from './sameAccounts'

type AccountType = PayeeAccount['accountType']
/** An account as its form holds it. */
type Typed = Omit<PayeeAccount, 'id' | 'accountType'>
type Saved = Omit<PayeeAccount, 'id'>
type Replied<Data> = Promise<ApiReply<Data>>

type AccountListScreen = ListScreen<PayeeAccount, 'accountList'>
type AccountForm = Pick<
  Screen<object, { item?: PayeeAccount; modifyAccount?(saved: PayeeAccount): void }>,
  'params' | 'navigation'
>

/** Where the accounts of a contact and the user's own differ. */
interface Owner {
  /** Where the user finds them. */
  place: string
  /**
   * The data may be null or undefined. accountsOf reads that as no accounts, while load hands it
   * on as it is, so that a missing list is not taken for an empty one.
   */
  list(type: AccountType, contactId?: Id): Replied<PayeeAccount[] | null | undefined>
  create(account: Saved): Replied<unknown>
  modify(account: PayeeAccount): Replied<unknown>
  remove(id: Id): Replied<unknown>
  /** Lists load anew when they hear that an account was added. */
  added: Record<AccountType, `Notify_Refresh_${'Contact' | 'Mine'}_${'Alipay' | 'Bank'}_Account`>
  /** The first account left takes the place of a deleted default. */
  keepsDefault: boolean
}

/**
 * modify sends the one event that fits the type of the account; deleteAccount sends both.
 */
const changed = { ALIPAY: 'Notify_Modify_From_Alipay_Account', BANK: 'Notify_Modify_From_Bank_Account' } as const
const nothing = { text: '暂时没有账户信息\n添加账户看看' }
const editErrors = { toast: Tool.showErrorToast, fault: '网络出错' }

function accountActions(owner: Owner) {
  // Asks the service anew on each call and keeps nothing, so a watch built on it sees the list as
  // it is at that moment.
  const accountsOf = async ({ accountType, contactId }: Pick<PayeeAccount, 'accountType' | 'contactId'>) =>
    (await owner.list(accountType, contactId)).data ?? []

  const load =
    (type: AccountType) =>
    (screen: AccountListScreen, contactId?: Id): Thunk =>
    () =>
      loadPage({
        page: 1,
        held: [],
        into: ownPage(screen, 'accountList'),
        // The owner answers with a bare array, but the page is loaded from an object with a list.
        // An empty array is truthy and becomes { list: [] }; null or undefined stays as it is and
        // is not wrapped.
        async ask() {
          const reply = await owner.list(type, contactId)
          return { ...reply, data: reply.data && { list: reply.data } }
        },
        failure: 'covers',
        empty: nothing,
        noList: { text: Constants.No_net, icon: 'no_net', reload: true, covers: true },
      })

  const create =
    (accountType: AccountType) =>
    (typed: Typed, { navigation }: AccountForm): Thunk =>
    () => {
      // The form does not know the type, so it comes from the action that was called. The watch
      // below needs it too, to read the right list.
      const account = { ...typed, accountType }
      // A new account has no id yet. The place therefore names the contact as its record, or none
      // without a contactId, and the watch looks for a row that is like what was typed instead of
      // looking for an id.
      const place = {
        name: owner.place,
        records: typed.contactId === undefined ? undefined : [typed.contactId],
        watch: newest(
          async () => ({ data: { list: await accountsOf(account) } }),
          (row) => isLike(row, typed, 'accountNo'),
        ),
        // Sends the same event as done does, but without the message and the step back.
        refresh: () => deviceEvents.emit(owner.added[accountType]),
      }
      return ask(() => submitOnce(navigation, place, owner.create, account), {
        ...editErrors,
        done() {
          // Goes out before the page leaves, so that a listening list need not wait for the way
          // back to load anew.
          deviceEvents.emit(owner.added[accountType])
          Tool.showSucToast('添加成功')
          navigation.goBackAfter(200)
        },
      })
    }

  const modify =
    (accountType: AccountType) =>
    (id: Id, typed: Typed, { params, navigation }: AccountForm): Thunk =>
    () => {
      const saved: PayeeAccount = { ...typed, id, accountType }
      // The change has arrived when the row with this id holds the same account. The default mark
      // is compared for the user's own accounts alone: a contact's card is sent with isDefault
      // false whatever the form holds, so a card saved here with true would come back with false
      // and never match.
      const isKept = async () =>
        (await accountsOf(saved)).some(
          (account) =>
            account.id === id &&
            (!owner.keepsDefault || account.isDefault === saved.isDefault) &&
            isSameAccount(account, saved),
        )
      const refresh = () => deviceEvents.emit(owner.added[accountType])
      const place = { name: owner.place, records: [id], watch: whether(isKept), refresh }
      return ask(() => submitOnce(navigation, place, owner.modify, saved), {
        ...editErrors,
        // The page that opened the form gets the whole account through params, if it passed a
        // callback. Other listeners get it by event, together with the number from before the
        // edit: when 6222 becomes 6233, a form that still holds 6222 can recognise its account by
        // was. Without an item in params, was is undefined.
        done() {
          Tool.showSucToast('修改成功')
          params.modifyAccount?.(saved)
          // At once: a payment form must not hold the old account because this page was left early.
          deviceEvents.emit(changed[accountType], { ...saved, was: params.item?.accountNo })
          navigation.goBackAfter(300)
        },
      })
    }

  // The id travels in the second argument, so account 7 is sent as "7/default".
  const setDefaultAccount =
    ({ id }: PayeeAccount, screen: AccountListScreen): Thunk =>
    () =>
      ask(() => Api.setDefaultAccount(undefined, `${id}/default`), {
        ...editErrors,
        // The list is not loaded again. Comparing ids marks the new default and takes the mark
        // from the earlier one in the same pass, so two rows with different ids are never both
        // marked.
        done: () =>
          screen.setState({
            accountList: screen.state.accountList.map((account) => ({ ...account, isDefault: account.id === id })),
          }),
      })

  const deleteAccount =
    (account: PayeeAccount, screen: AccountListScreen): Thunk =>
    (dispatch) => {
      const { id, accountNo: was, isDefault } = account
      // Ids are compared as strings, so 12 and "12" count as the same account. An empty list
      // passes as well, which is right after the last account was deleted.
      const isGone = async () => (await accountsOf(account)).every((each) => String(each.id) !== String(id))
      const refresh = () => deviceEvents.emit(owner.added[account.accountType])
      const place = { name: owner.place, records: [id], watch: whether(isGone), refresh }
      return ask(() => submitOnce(screen, place, owner.remove, id), {
        ...editErrors,
        done() {
          // Both events go out whatever the type of the account. The id and the old number let a
          // listener tell whether the deleted account is the one it holds.
          for (const event of Object.values(changed)) deviceEvents.emit(event, { delete: true, id, was })
          const accountList = screen.state.accountList.filter((account) => account.id !== id)
          // The notice for an empty list is added when the last row goes. Otherwise the spread
          // value is false and adds nothing to the patch.
          screen.setState({ accountList, ...(!accountList.length && shownBy(nothing)) })
          const [first] = accountList
          // If A is the default and B and C follow, deleting A makes B the default with a second
          // request. Deleting B or C sends none, and neither does deleting the last account. It
          // comes after setState because the done of setDefaultAccount maps over the rows then on
          // the screen, which must no longer include A.
          if (owner.keepsDefault && isDefault && first) return dispatch(setDefaultAccount(first, screen))
        },
      })
    }

  return {
    getAlipayAccountList: load(Constants.ALIPAY),
    getBankAccountList: load(Constants.BANK),
    creacteAlipayAccount: create(Constants.ALIPAY),
    createBankAccount: create(Constants.BANK),
    modifyAlipayAccount: modify(Constants.ALIPAY),
    modifyBankAccount: modify(Constants.BANK),
    setDefaultAccount,
    deleteAccount,
  }
}

const isCard = ({ accountType }: Saved) => accountType === Constants.BANK

/** The accounts of a contact. A card of theirs is never sent as the default. */
export const ContactAccountActions = {
  ...accountActions({
    place: '往来方',
    // One request brings both kinds of accounts of the contact, and the type picks one of them. A
    // contact without that kind gives an empty list; a reply without data stays without data. The
    // rest of the reply is passed on unchanged.
    async list(type, contactId) {
      const { data, ...reply } = await Api.GetContactsDetail(undefined, contactId)
      return { ...reply, data: data && ((type === Constants.BANK ? data.bankAccount : data.aliAccount) ?? []) }
    },
    // The fixed fields stand after the spread, so they win over what the form holds: isDefault for
    // a card, business for an Alipay account.
    create: (account) =>
      Api.createContactAccount({ ...account, ...(isCard(account) ? { isDefault: false } : { business: false }) }),
    // Unlike create, this fixes both fields for a card and sends an Alipay account just as it was
    // saved.
    modify: (account) =>
      Api.modifyContactAccount({ ...account, ...(isCard(account) && { isDefault: false, business: false }) }),
    remove: (id) => Api.deleteContactAccount(undefined, id),
    added: { ALIPAY: 'Notify_Refresh_Contact_Alipay_Account', BANK: 'Notify_Refresh_Contact_Bank_Account' },
    keepsDefault: false,
  }),
  getContactDefaultAccount: (contactId: Id, form: PayeeForm) =>
    fillDefaults(form, () => Api.getDefaultAccount({ contactId })),
}

/** The user's own accounts. */
export const MineAccountActions = {
  ...accountActions({
    place: '我的账户',
    // The contactId that accountsOf and load may pass is left out, as these accounts belong to the
    // user.
    list: (type) => Api.getMineAccountList({ type }),
    create: Api.createMineAccount,
    // This call takes the id under the name accountId. Taking id out of the rest keeps it from
    // being sent under both names.
    modify: ({ id, ...account }) => Api.modifyMineAccount({ ...account, accountId: id }),
    remove: (id) => Api.deleteAccount(undefined, id),
    added: { ALIPAY: 'Notify_Refresh_Mine_Alipay_Account', BANK: 'Notify_Refresh_Mine_Bank_Account' },
    keepsDefault: true,
  }),
  getMineDefaultAccount: (form: PayeeForm) => fillDefaults(form, Api.getMineDefaultAccount),
}
