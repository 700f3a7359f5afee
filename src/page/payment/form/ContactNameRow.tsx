/*
 * Lays out a text field with a contacts button at its right. It keeps no state: the text comes in
 * as `value`, and both typing and the button are reported to the caller, who decides what a picked
 * contact changes.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/payment'
import { PressArea } from '@/component/base/PressArea'
import { RowFrame } from '@/component/row/RowFrame'
import { RowInput } from '@/component/row/RowInput'

/**
 * `onChangeText` and `openBook` end up together in `does`, apart from what is displayed.
 */
interface ContactNameRowProps {
  name: string
  isRequest?: boolean
  placeHolder: string
  maxNum?: number
  value: string
  onChangeText(text: string): void
  /** Opens the contacts. */
  openBook(): void
}

/** A name that is typed or taken from the contacts. */
export const ContactNameRow = ({ name, isRequest, placeHolder, maxNum, value, ...does }: ContactNameRowProps) => (
  <RowFrame name={name} isRequest={isRequest} style={styles.row}>
    <RowInput
      value={value}
      onChangeText={does.onChangeText}
      maxNum={maxNum}
      placeholder={placeHolder}
      aria-label={name}
    />
    <PressArea aria-label="联系人" style={styles.button} onPress={does.openBook}>
      <Picture name="contact_book" width={20} />
    </PressArea>
  </RowFrame>
)

/**
 * Without right padding the button reaches the row's end. Its area of 50 by 50 is larger than the
 * picture, which at a width of 20 has 15 free on either side.
 */
const styles = StyleSheet.create({
  row: { paddingRight: 0 },
  button: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
})
