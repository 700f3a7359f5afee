import { WideButton } from '@/component/base/WideButton'
import { IndexedList } from '@/component/list/IndexedList'
import { PersonRow } from '@/component/list/PersonRow'
import { SwipeRow } from '@/component/list/SwipeRow'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Counterparty } from '@/service/endpoints/contactSearchApi'
import { DeleteContacts } from './ContactsActions'

interface ContactsListProps {
  open: (contact: Counterparty) => void
  /** What is said when there is nobody. */
  none: string
}

/** The outside payees and payers that the company keeps, by initial letter. */
export function ContactsList({ open, none }: ContactsListProps) {
  const contacts = useLoaded(() => Api.GetContactsList(), { noData: { text: none, icon: 'no_data', reload: false } })
  const [, { navigation, dispatch }] = useScreen<object, object | undefined>({}, ({ listen }) =>
    listen('Notify_Refresh_ContactsList', contacts.load),
  )
  return (
    <Page title="往来方" bottom={<WideButton title="新增往来方" onPress={() => navigation.navigate('ContactsAdd')} />}>
      <IndexedList
        sections={contacts.data ?? []}
        renderRow={(contact) => (
          <SwipeRow
            fills
            actions={[{ title: '删除', press: () => dispatch(DeleteContacts(contact.id)) }]}
            onPress={() => open(contact)}
          >
            <PersonRow person={contact} />
          </SwipeRow>
        )}
      />
      {contacts.covers}
    </Page>
  )
}
