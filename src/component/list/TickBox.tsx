import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { PressArea } from '@/component/base/PressArea'

interface TickBoxProps {
  /** What the row is about, for those who can't see it. */
  name?: string
  ticked: boolean
  /** It can't be chosen here. Where "全选" has ticked it all the same, its tick shows and can be taken off. */
  barred?: boolean
  tick: () => void
}

/** The mark before a row that can be chosen. */
export const TickBox = ({ name, ticked, barred = false, tick }: TickBoxProps) => (
  <PressArea role="checkbox" aria-checked={ticked} aria-label={name} style={styles.box} onPress={tick}>
    <Picture name={ticked ? 'ticked' : barred ? 'untickable' : 'unticked'} width={18} />
  </PressArea>
)

const styles = StyleSheet.create({
  box: { width: 48, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
})
