/*
 * Shows a pressable tile: an icon, and beside it a figure over its name. The figure is a count or
 * an amount of money, and two dashes take its place as long as it is `undefined`, so a real zero
 * still shows as a figure.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/mine'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'

interface TodoTileProps {
  icon: 'repayment' | 'printing'
  /** `undefined` as long as nobody knows. */
  value: number | undefined
  name: string
  /**
   * Sends the value through `toThousands`; without it a 12 is shown as plain '12'.
   */
  isAmount?: boolean
  onPress: () => void
}

/** Something that still waits for the user. */
export const TodoTile = ({ icon, value, name, isAmount, onPress }: TodoTileProps) => (
  <PressArea style={styles.tile} onPress={onPress}>
    <Picture name={icon} width={38} />
    <View style={styles.lines}>
      <FitText style={styles.value}>
        {value === undefined ? '--' : isAmount ? toThousands(value) : String(value)}
      </FitText>
      <Text style={styles.name}>{name}</Text>
    </View>
  </PressArea>
)

/**
 * The tile and its lines both stretch: tiles side by side share the width of their row, and the
 * lines get what the icon leaves.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 16, paddingHorizontal: 14 },
  lines: { flex: 1, gap: 2 },
  value: { ...bold, fontSize: 18, lineHeight: 25, color: Color.text },
  name: { fontSize: 13, lineHeight: 19, color: Color.quietGray },
})
