import { ask } from '@/screen/ask'
import { loadPage, ownPage } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import { sendOnce } from '@/screen/sendOnce'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type {
  ContactBody,
  ContactSection,
  FoundContact,
  HiddenDetails,
  SentAccount,
} from '@/service/endpoints/contactsApi'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

const { Net_Err } = Constants

/** A page that holds people or counterparties under their index letters. */
export type SectionScreen<Row> = ListScreen<ContactSection<Row>, 'dataListData'>

/** Loads all sections at once. A list that does not come leaves no rows of an earlier one. */
export const loadSections =
  <Row>(
    screen: SectionScreen<Row>,
    call: () => Promise<ApiReply<ContactSection<Row>[] | null>>,
    none = '暂无联系人信息',
    then?: (sections: ContactSection<Row>[]) => void,
  ): Thunk =>
  () =>
    loadPage({
      page: 1,
      held: [],
      into: ownPage<ContactSection<Row>, 'dataListData'>(screen, 'dataListData'),
      async ask() {
        const reply = await call()
        return { ...reply, data: { list: reply.data ?? [] } }
      },
      failure: 'drops',
      empty: { text: none },
      then,
    })

/** A counterparty's list and card follow what happened to it. */
function contactChanged() {
  deviceEvents.emit('Notify_Refresh_ContactsList')
  deviceEvents.emit('Notify_Refresh_ContactsDetail')
}

const facts = ['name', 'avatar', 'corp', 'role', 'phone', 'address', 'email', 'qq', 'wechat'] as const
const numbersOf = (accounts?: readonly Partial<SentAccount>[] | null) =>
  (accounts ?? [])
    .flatMap(({ accountNo, delete: isGone }) => (isGone ? [] : accountNo))
    .sort()
    .join()

/** Whether the service keeps a counterparty just as the form has sent it. */
async function isKept(sent: ContactBody, id: number) {
  const { data } = await Api.GetContactsDetail(undefined, id)
  return (
    !!data &&
    facts.every((fact) => (data.contact[fact] ?? '') === (sent[fact] ?? '')) &&
    numbersOf(data.aliAccount) === numbersOf(sent.aliAccounts) &&
    numbersOf(data.bankAccount) === numbersOf(sent.bankAccounts)
  )
}

/** The same of a new one, whose id only the service knows. */
async function isAdded(sent: ContactBody) {
  const { data } = await Api.GetContactsList()
  const alike = (data ?? []).flatMap((section) => section.data).filter(({ name }) => name === sent.name)
  return alike.length > 0 && isKept(sent, Math.max(...alike.map(({ id }) => id)))
}

export const AddContacts =
  (counterparty: ContactBody, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () => {
    const add = () => Api.AddContacts(counterparty)
    return ask(() => sendOnce(navigation, add, () => isAdded(counterparty)), {
      failed: Net_Err,
      done() {
        Tool.showSucToast('添加成功')
        deviceEvents.emit('Notify_Refresh_ContactsList')
        navigation.goBack()
      },
    })
  }

export const EditContacts =
  (counterparty: ContactBody, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () => {
    // Sent twice, the new accounts among them would be there twice.
    const edit = () => Api.EditContacts(counterparty)
    return ask(() => sendOnce(navigation, edit, () => isKept(counterparty, counterparty.id!)), {
      failed: Net_Err,
      done() {
        Tool.showSucToast('编辑成功')
        contactChanged()
        navigation.goBack()
      },
    })
  }

/** Deletes a counterparty with its accounts. */
export const DeleteContacts =
  (id: number, { navigation }: Pick<Screen, 'navigation'>, deleted?: () => void): Thunk =>
  () => {
    const isGone = async () => {
      const { data } = await Api.GetContactsList()
      return !!data && data.every((section) => section.data.every((contact) => contact.id !== id))
    }
    return ask(() => sendOnce(navigation, () => Api.DeleteContacts(undefined, id), isGone), {
      failed: Net_Err,
      done() {
        Tool.showSucToast('删除成功')
        deviceEvents.emit('Notify_Refresh_ContactsList')
        deleted?.()
      },
    })
  }

/** Says which of the user's own contact details colleagues don't see. */
export const hidePersonInfo =
  (hidden: HiddenDetails): Thunk =>
  () =>
    ask(() => Api.hidePersonInfo(hidden), { failed: Net_Err, done: contactChanged })

/**
 * Rows keep the kind with which they were loaded: the side can have been switched since. `hide` is left out: whoever
 * hides a mail address alone still shows the phone.
 */
const of = (source: string) => (reply: ApiReply<ContactSection<Omit<FoundContact, 'source'>>[] | null>) => ({
  ...reply,
  data: (reply.data ?? []).map(({ key, data }) => ({
    key,
    data: data.map(({ id, name, phone, avatar }) => ({ id, name, phone, avatar, source })),
  })),
})

/** Loads the side that the contacts tab stands on by now. */
export const loadSide = (screen: SectionScreen<FoundContact> & Screen<{ showPerson: boolean }>): Thunk =>
  loadSections(
    screen,
    () =>
      screen.state.showPerson ? Api.GetRosterList().then(of('ROSTER')) : Api.GetContactsList().then(of('CONTACT')),
    ' 暂无往来方信息 ',
  )
