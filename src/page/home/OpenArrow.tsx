import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { PressArea } from '@/component/base/PressArea'

/** The arrow at the end of a strip that opens all of what it shows the newest of. */
export const OpenArrow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <PressArea aria-label={label} style={styles.area} onPress={onPress}>
    <Picture name="right_arrow" width={7} height={12} />
  </PressArea>
)

const styles = StyleSheet.create({
  // The arrow stands under those of the blocks' titles.
  area: { width: 40, height: 40, alignItems: 'flex-end', justifyContent: 'center', paddingRight: 14 },
})
