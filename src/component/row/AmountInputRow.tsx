/*
 * Puts `AmountField` into a framed row with bold text and adds a lower bound. The maximum is
 * enforced while typing, inside the field; the minimum is looked at only when the editing ends.
 */
import type { KeyboardTypeOptions, StyleProp, TextStyle } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Color } from '@/service/Color'
import { toDecimal2 } from '@/service/money'
import type { Amount } from '@/service/money'
import { Tool } from '@/service/Tool'
import { AmountField } from './AmountField'
import type { AmountRowProps } from './AmountField'
import { RowFrame } from './RowFrame'

interface AmountInputRowProps extends AmountRowProps {
  /** The user is told when the amount that is left in the field is not greater. */
  minAmount?: Amount
  keyboardType?: KeyboardTypeOptions
  valueStyle?: StyleProp<TextStyle>
}

/** The money input of most forms. */
export function AmountInputRow({
  nameColor = Color.slateText,
  minAmount,
  valueStyle,
  isRequest,
  noBottonLine,
  ...field
}: AmountInputRowProps) {
  const least = minAmount || 0
  const checkLeast = (held: string) => {
    // Equal counts as too little: with a `minAmount` of 10, leaving 10 brings the toast and 10.01
    // doesn't. The amount stays in the field either way.
    if (held && Number(held) <= Number(least)) Tool.showToast(`金额应大于${least}`)
  }
  return (
    <RowFrame
      name={field.name}
      nameStyle={{ color: nameColor }}
      isRequest={isRequest}
      line={noBottonLine ? 'none' : 'whole'}
    >
      <AmountField {...field} showMax={toDecimal2} style={[bold, valueStyle]} onEndEditing={checkLeast} />
    </RowFrame>
  )
}
