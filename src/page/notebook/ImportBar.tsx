/*
 * Draws the foot of a list for importing: a checkbox for all rows, if the caller gives `tickAll`,
 * and the import button. It keeps no state; the caller owns the ticks and says through `hasAll`
 * how the box looks.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { WideButton } from '@/component/base/WideButton'

interface ImportBarProps {
  hasAll: boolean
  /** Nothing where one row is taken. */
  tickAll?: () => void
  /**
   * The button isn't disabled here, so this also runs when nothing is ticked.
   */
  importThem: () => void
}

export const ImportBar = ({ hasAll, tickAll, importThem }: ImportBarProps) => (
  <>
    {tickAll && (
      <PressArea role="checkbox" aria-checked={hasAll} style={styles.all} onPress={tickAll}>
        <Picture name={hasAll ? 'ticked' : 'unticked'} width={18} />
        <Text style={styles.text}>全选</Text>
      </PressArea>
    )}
    <WideButton title="导入" onPress={importThem} />
  </>
)

const styles = StyleSheet.create({
  all: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15 },
  text: { fontSize: 15, color: '#48454e' },
})
