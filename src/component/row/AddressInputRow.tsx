import type { ComponentProps } from 'react'
import { Color } from '@/service/Color'
import { TextInputRow } from './TextInputRow'

/** The input of addresses and other long names, which grows with its text. */
export const AddressInputRow = (row: Omit<ComponentProps<typeof TextInputRow>, 'wraps' | 'tellsEarly'>) => (
  <TextInputRow nameColor={Color.grayText} words wraps tellsEarly {...row} />
)
