/*
 * Joins the plain name row to the search for contacts. The button opens the contact list by a
 * thunk, which reports the picked contact and then its accounts to the form.
 */
import type { Screen } from '@/screen/useScreen'
import { getContactList } from './ContactMatchActions'
import type { ContactOwner } from './ContactMatchActions'
import { ContactNameRow } from './ContactNameRow'

/**
 * The two callbacks of `ContactOwner` are not named in the component: the rest pattern collects
 * them into `owner`, which goes to the thunk whole.
 */
interface ContactNameInputProps extends ContactOwner {
  screen: Pick<Screen, 'navigation' | 'dispatch'>
  name: string
  isRequest?: boolean
  value: string
  onChangeText(text: string): void
}

/** The payee's name, typed or taken from the contacts with its accounts. */
export const ContactNameInput = ({ screen, name, isRequest, value, onChangeText, ...owner }: ContactNameInputProps) => (
  <ContactNameRow
    name={name}
    isRequest={isRequest}
    value={value}
    onChangeText={onChangeText}
    placeHolder="请输入借支人姓名"
    openBook={() => void screen.dispatch(getContactList('', owner, screen))}
  />
)
