import type { ReactNode } from 'react'
import type { KeyboardTypeOptions } from 'react-native'
import { RowFrame } from '@/component/row/RowFrame'
import { RowInput } from '@/component/row/RowInput'

interface PasswordRowProps {
  name: string
  placeHolder?: string
  value: string
  isSecret?: boolean
  onChangeText: (text: string) => void
  keyboardType?: KeyboardTypeOptions
  maxLength?: number
  /** Stands at the end of the row. */
  children?: ReactNode
}

/** Takes a password as it is typed, blanks and all. */
export const PasswordRow = ({ name, placeHolder, isSecret = true, children, ...input }: PasswordRowProps) => (
  <RowFrame name={name}>
    <RowInput {...input} placeholder={placeHolder} secureTextEntry={isSecret} aria-label={name} />
    {children}
  </RowFrame>
)
