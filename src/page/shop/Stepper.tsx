/*
 * Draws a number with a button on either side and keeps no count itself: a press calls `minus` or
 * `plus`, and the figure changes once the caller passes a new `number`.
 */
import { StyleSheet, View } from 'react-native'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

interface StepperProps {
  /** What it counts, where several stand on a page. */
  name?: string
  number: number
  /** It goes no further down. */
  isLowest?: boolean
  /**
   * Called on a press even when `isLowest` is set, since that just changes the colour. The caller
   * has to hold the lower limit.
   */
  minus: () => void
  plus: () => void
}

/** A number between "-" and "+". It can't be typed. */
export const Stepper = ({ name = '', number, isLowest, minus, plus }: StepperProps) => (
  <View style={styles.row}>
    <PressArea aria-label={`减少${name}`} hitSlop={8} style={styles.button} onPress={minus}>
      <Text style={[styles.sign, isLowest && styles.pale]}>-</Text>
    </PressArea>
    <View style={styles.field}>
      <Text style={styles.number}>{number}</Text>
    </View>
    <PressArea aria-label={`增加${name}`} hitSlop={8} style={styles.button} onPress={plus}>
      <Text style={styles.sign}>+</Text>
    </PressArea>
  </View>
)

/**
 * The buttons are 28 wide, and a `hitSlop` of 8 on both sides makes 44 to press. The field grows
 * beyond 34 for long numbers.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  sign: { fontSize: 20, lineHeight: 26, color: Color.text },
  pale: { color: '#c8ccd6' },
  field: {
    minWidth: 34,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: '#f2f3f7',
  },
  number: { fontSize: 14, color: Color.text },
})
