/*
 * Puts an `AmountField` into a `RowFrame`: the props that shape the row are taken out here, and
 * the rest, `ref` and `maxAmount` among them, go to the field untouched.
 */
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import type { Amount } from '@/service/money'
import { AmountField } from './AmountField'
import type { AmountFieldHandle } from './AmountField'
import { RowFrame } from './RowFrame'

interface PlainAmountInputRowProps {
  ref?: Ref<AmountFieldHandle>
  name?: string
  nameColor?: string
  placeHolder?: string
  defaultValue?: Amount
  onChangeText?: (text: string) => void
  /**
   * Shown as plain `String` makes it, without grouping: 1234.5 reads "1234.5".
   */
  maxAmount?: Amount
  isRequest?: boolean
  noBottonLine?: boolean
  height?: number
  backgroundColor?: string
}

/** The money input of write-offs and claims, where the maximum is the amount still open. It knows no minimum. */
export function PlainAmountInputRow({
  nameColor = '#5A5F6D',
  isRequest,
  noBottonLine,
  height = 50,
  backgroundColor = 'white',
  ...field
}: PlainAmountInputRowProps) {
  // `name` is used twice: the row shows it, and the field gets it with the rest of `field`.
  return (
    <RowFrame
      name={field.name}
      nameStyle={{ color: nameColor }}
      isRequest={isRequest}
      line={noBottonLine ? 'none' : 'whole'}
      style={[styles.row, { minHeight: height, backgroundColor }]}
    >
      <AmountField {...field} showMax={String} placeholderTextColor="#aaaaaa" />
    </RowFrame>
  )
}

const styles = StyleSheet.create({
  row: { paddingLeft: 7, paddingRight: 15 },
})
