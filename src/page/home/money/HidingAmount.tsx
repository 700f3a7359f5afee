import type { StyleProp, TextStyle } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { toThousands } from '@/service/money'

interface HidingAmountProps {
  /** Null as long as nobody knows it. */
  amount: number | null
  shown: boolean
  style?: StyleProp<TextStyle>
}

/** An amount in yuan that can be hidden from people nearby. */
export const HidingAmount = ({ amount, shown, style }: HidingAmountProps) => (
  <FitText style={style}>{amount === null ? '--' : shown ? toThousands(amount) : '*******'}</FitText>
)

/** A block whose amounts the eye of the balance hides too. */
export interface AmountsHandle {
  showAcountClick(show: boolean): void
}
