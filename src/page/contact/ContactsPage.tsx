import { IndexedList } from '@/component/list/IndexedList'
import { Page } from '@/component/page/Page'
import { PersonRow } from '@/component/list/PersonRow'
import { useLoaded } from '@/component/page/useLoaded'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Counterparty } from '@/service/endpoints/contactSearchApi'
import type { ContactRoutes } from './routes'

/** The outside payees and payers that the company keeps, by initial letter. Forms pick one here. */
export function ContactsPage() {
  const contacts = useLoaded(() => Api.GetContactsList(), {
    noData: { text: ' 暂无联系人信息 ', icon: 'no_data', reload: false },
  })
  const [, screen] = useScreen<object, ContactRoutes['ContactsPage']>({}, ({ listen }) =>
    listen('Notify_Refresh_ContactsList', contacts.load),
  )
  const open = (contact: Counterparty) => {
    const selectContact = screen.params?.selectContact
    if (!selectContact) return screen.navigation.navigate('ContactsDetail', { id: contact.id })
    selectContact(contact)
    screen.navigation.goBack()
  }
  return (
    <Page title="往来方">
      <IndexedList
        sections={contacts.data ?? []}
        renderRow={(contact) => <PersonRow person={contact} onPress={() => open(contact)} />}
      />
      {contacts.covers}
    </Page>
  )
}
