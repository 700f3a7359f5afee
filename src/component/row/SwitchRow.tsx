/*
 * Puts a toggle switch at the right end of the shared form row. It keeps no state of its own: a
 * flip only calls `change`, and the holder has to pass the new `value` back in.
 */
import { StyleSheet, View } from 'react-native'
import { ToggleSwitch } from '@/component/base/ToggleSwitch'
import { Color } from '@/service/Color'
import { RowFrame } from './RowFrame'

interface SwitchRowProps {
  name: string
  nameColor?: string
  value: boolean
  change: (value: boolean) => void
}

/** A question of a form that is answered with yes or no. */
export const SwitchRow = ({ name, nameColor = Color.slateText, value, change }: SwitchRowProps) => (
  <RowFrame name={name} nameStyle={{ color: nameColor }}>
    <View style={styles.switch}>
      <ToggleSwitch label={name} value={value} onValueChange={change} />
    </View>
  </RowFrame>
)

const styles = StyleSheet.create({
  switch: { flex: 1, alignItems: 'flex-end' },
})
