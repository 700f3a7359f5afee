/*
 * Opens the list of counterparties in one of two roles: with a selectContact callback in the route
 * params, a press hands the contact over and goes back; without one, it pushes the contact's
 * detail page.
 */
import { useScreen } from '@/screen/useScreen'
import type { Counterparty } from '@/service/endpoints/contactSearchApi'
import { ContactsList } from './ContactsList'
import type { ContactRoutes } from './routes'

/** The company's counterparties. Forms pick one here. */
export function ContactsPage() {
  const [, screen] = useScreen<object, ContactRoutes['ContactsPage']>({})
  const open = (contact: Counterparty) => {
    const selectContact = screen.params?.selectContact
    if (!selectContact) return screen.navigation.push('ContactsDetail', { id: contact.id })
    selectContact(contact)
    screen.navigation.goBack()
  }
  return <ContactsList open={open} none=" 暂无联系人信息 " />
}
