/*
 * Draws one pressable picture with a single-line label beneath it. It takes an equal share of its
 * row through flex: 1, so four of them get a quarter each.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/home'
import type { PictureName } from '@/assets/home'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

interface ShortcutProps {
  label: string
  picture: PictureName
  /**
   * Colours the label only; the picture keeps its own colours. Left out, the label is gray.
   */
  colour?: string
  onPress: () => void
}

/** A picture over its name: one of several that share a row. */
export const Shortcut = ({ label, picture, colour = Color.grayText, onPress }: ShortcutProps) => (
  <PressArea style={styles.box} dimmed={0.6} onPress={onPress}>
    <Picture name={picture} width={30} />
    <Text style={[styles.label, { color: colour }]} numberOfLines={1}>
      {label}
    </Text>
  </PressArea>
)

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 7, paddingVertical: 6 },
  label: { fontSize: 13 },
})
