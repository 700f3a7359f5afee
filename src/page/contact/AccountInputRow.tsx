import type { KeyboardTypeOptions } from 'react-native'
import { RowFrame } from '@/component/row/RowFrame'
import { RowInput } from '@/component/row/RowInput'

interface AccountInputRowProps {
  name: string
  placeHolder: string
  value: string
  keyboardType?: KeyboardTypeOptions
  onChangeText(text: string): void
}

/** An input of the account forms. It keeps the blanks of a name, and begins with its text selected. */
export const AccountInputRow = ({ name, placeHolder, ...input }: AccountInputRowProps) => (
  <RowFrame name={name}>
    <RowInput {...input} placeholder={placeHolder} placeholderTextColor="#c1c1c1" selectTextOnFocus aria-label={name} />
  </RowFrame>
)
