import { sameAccounts } from '@/page/payment/account/sameAccounts'
import { ask } from '@/screen/ask'
import { loadPage, ownPage } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import { newest, submitOnce, whether } from '@/screen/submitOnce'
import { unseen } from '@/screen/unseen'
import type { Screen } from '@/screen/useScreen'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type {
  ContactBody,
  ContactSection,
  FoundContact,
  HiddenDetails,
  SentAccount,
} from '@/service/endpoints/contactsApi'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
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

const stored = async (id: Id) => (await Api.GetContactsDetail(undefined, id)).data

/** Whether the service keeps a counterparty just as the form has sent it. */
async function isKept(sent: ContactBody, id: Id) {
  const data = await stored(id)
  return (
    !!data &&
    facts.every((fact) => (data.contact[fact] ?? '') === (sent[fact] ?? '')) &&
    sameAccounts(data.aliAccount, sent.aliAccounts) &&
    sameAccounts(data.bankAccount, sent.bankAccounts)
  )
}

/** New accounts of which an answer got lost may be there already: sent without their ids they would be there twice. */
async function withIds(sent: ContactBody): Promise<ContactBody> {
  const isNew = ({ id }: SentAccount) => id === undefined
  if (![...sent.aliAccounts, ...sent.bankAccounts].some(isNew)) return sent
  const data = await stored(sent.id!)
  const known = (accounts: SentAccount[], kept: PayeeAccount[] | null = []) =>
    accounts.map((account) => {
      const isIt = ({ id, accountNo }: PayeeAccount) =>
        accountNo === account.accountNo && accounts.every((other) => other.id !== id)
      return isNew(account) ? { ...account, id: kept?.find(isIt)?.id } : account
    })
  return {
    ...sent,
    aliAccounts: known(sent.aliAccounts, data?.aliAccount),
    bankAccounts: known(sent.bankAccounts, data?.bankAccount),
  }
}

const counterparties = async () => ((await Api.GetContactsList()).data ?? []).flatMap(({ data }) => data)

export const AddContacts =
  (counterparty: ContactBody, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () => {
    const place = {
      name: '往来方',
      watch: newest(
        async () => ({ data: { list: await counterparties() } }),
        (row) => isLike(row, counterparty, 'name'),
      ),
      refresh: contactChanged,
    }
    return ask(() => submitOnce(navigation, place, Api.AddContacts, counterparty), {
      failed: Net_Err,
      done() {
        Tool.showSucToast('添加成功')
        deviceEvents.emit('Notify_Refresh_ContactsList')
        navigation.goBack()
      },
    })
  }

const edit = async (counterparty: ContactBody) => Api.EditContacts(await withIds(counterparty))

export const EditContacts =
  (counterparty: ContactBody, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () => {
    const id = counterparty.id!
    const place = {
      name: '往来方',
      records: [id],
      watch: whether(() => isKept(counterparty, id)),
      refresh: contactChanged,
    }
    return ask(() => submitOnce(navigation, place, edit, counterparty), {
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
  (id: Id, { navigation }: Pick<Screen, 'navigation'>, deleted?: () => void): Thunk =>
  () => {
    const isGone = async () => (await counterparties()).every((contact) => String(contact.id) !== String(id))
    const refresh = () => deviceEvents.emit('Notify_Refresh_ContactsList')
    const place = { name: '往来方', records: [id], watch: whether(isGone), refresh }
    return ask(() => submitOnce(navigation, place, Api.DeleteContacts, undefined, id), {
      failed: Net_Err,
      done() {
        Tool.showSucToast('删除成功')
        // Whoever tidies up goes on where the row was.
        unseen(refresh)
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
