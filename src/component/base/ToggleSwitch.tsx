/*
 * Draws a switch that holds no state: a press passes the opposite of `value` to the holder, and
 * knob and colour change only once the new `value` comes back.
 */
import { StyleSheet, View } from 'react-native'
import { Color } from '@/service/Color'
import { PressArea } from './PressArea'

interface ToggleSwitchProps {
  value: boolean
  onValueChange: (value: boolean) => void
  label?: string
  activeColor?: string
}

/** Turns something on and off. It looks alike on every platform. */
export const ToggleSwitch = ({ value, onValueChange, label, activeColor = Color.themeColor }: ToggleSwitchProps) => (
  <PressArea
    role="switch"
    aria-checked={value}
    aria-label={label}
    hitSlop={10}
    style={[styles.track, { backgroundColor: value ? activeColor : '#dddfe5' }]}
    onPress={() => onValueChange(!value)}
  >
    <View style={[styles.knob, value && styles.on]} />
  </PressArea>
)

/**
 * The knob's 22 and the padding of 2 on both sides fill the height of 26.
 */
const styles = StyleSheet.create({
  track: { width: 46, height: 26, padding: 2, borderRadius: 13 },
  knob: { width: 22, height: 22, borderRadius: 11, backgroundColor: 'white' },
  on: { alignSelf: 'flex-end' },
})
