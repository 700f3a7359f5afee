/*
 * Lists the counterparties in sections and leaves the meaning of a press on a row to the caller
 * through open. loadSections fetches them with GetContactsList and receives the caller's text for
 * an empty list. The rows live under the state key dataListData and are loaded again on
 * Notify_Refresh_ContactsList. A swiped row offers deletion, and the button at the bottom leads to
 * the form for a new counterparty.
 */
import { WideButton } from '@/component/base/WideButton'
import { PersonRow } from '@/component/list/PersonRow'
import { RefreshIndexedList } from '@/component/list/RefreshIndexedList'
import { SwipeRow } from '@/component/list/SwipeRow'
import { Page } from '@/component/page/Page'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ContactSection } from '@/service/endpoints/contactsApi'
import type { Counterparty } from '@/service/endpoints/contactSearchApi'
import { newList } from '@/store/pagedSlice'
import { DeleteContacts, loadSections } from './ContactsActions'

interface ContactsListProps {
  open: (contact: Counterparty) => void
  /** What is said when there is nobody. */
  none: string
}

/** The outside payees and payers that the company keeps, by initial letter. */
export function ContactsList({ open, none }: ContactsListProps) {
  const [, screen] = useScreen<typeof start, object | undefined>(start)
  const { navigation, dispatch } = screen
  const { list } = useOwnList(screen, 'dataListData', {
    load: () => loadSections(screen, () => Api.GetContactsList(), none),
    reloadOn: ['Notify_Refresh_ContactsList'],
  })
  return (
    <Page title="往来方" bottom={<WideButton title="新增往来方" onPress={() => navigation.navigate('ContactsAdd')} />}>
      <RefreshIndexedList
        {...list}
        renderRow={(contact) => (
          <SwipeRow
            fills
            name={contact.name}
            actions={[{ title: '删除', press: () => dispatch(DeleteContacts(contact.id, screen)) }]}
            onPress={() => open(contact)}
          >
            <PersonRow person={contact} />
          </SwipeRow>
        )}
      />
    </Page>
  )
}

/**
 * ContactsList reads this only when it renders, after the module has been evaluated, so it may
 * stand below the component.
 */
const start = { ...newList, dataListData: [] as ContactSection<Counterparty>[] }
