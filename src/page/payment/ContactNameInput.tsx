/*
 * A name field that can be typed in or filled through the contacts button. It keeps no state of
 * its own: typing goes to `onChangeText`, and the button dispatches `getContactList` with the
 * owner and the screen.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/payment'
import { PressArea } from '@/component/base/PressArea'
import { RowFrame } from '@/component/row/RowFrame'
import { RowInput } from '@/component/row/RowInput'
import type { Screen } from '@/screen/useScreen'
import { getContactList } from './ContactMatchActions'
import type { ContactOwner } from './ContactMatchActions'

/**
 * The inherited owner fields are collected by the rest pattern in the component. A prop added here
 * must be destructured by name too, or it slips into `owner` and on to `getContactList`.
 */
interface ContactNameInputProps extends ContactOwner {
  screen: Pick<Screen, 'navigation' | 'dispatch'>
  name: string
  isRequest?: boolean
  value: string
  onChangeText(text: string): void
}

/** The payee's name, typed or taken from the contacts. */
export function ContactNameInput({ screen, name, isRequest, value, onChangeText, ...owner }: ContactNameInputProps) {
  return (
    <RowFrame name={name} isRequest={isRequest} style={styles.row}>
      <RowInput value={value} onChangeText={onChangeText} placeholder="请输入借支人姓名" aria-label={name} />
      <PressArea
        aria-label="联系人"
        style={styles.button}
        onPress={() => screen.dispatch(getContactList('', owner, screen))}
      >
        <Picture name="contact_book" width={20} />
      </PressArea>
    </RowFrame>
  )
}

const styles = StyleSheet.create({
  row: { paddingRight: 0 },
  button: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
})
