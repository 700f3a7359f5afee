import { StyleSheet } from 'react-native'
import { Color } from '@/service/Color'
import { AmountField } from './AmountField'
import type { AmountRowProps } from './AmountField'
import { RowFrame } from './RowFrame'

interface PlainAmountInputRowProps extends AmountRowProps {
  height?: number
  backgroundColor?: string
}

/** The money input of write-offs and claims, where the maximum is the amount still open. It knows no minimum. */
export function PlainAmountInputRow({
  nameColor = Color.slateText,
  isRequest,
  noBottonLine,
  height = 50,
  backgroundColor = 'white',
  ...field
}: PlainAmountInputRowProps) {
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
  row: { paddingRight: 15 },
})
