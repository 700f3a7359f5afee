import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { ButtonPair } from '@/component/base/ButtonPair'
import type { Button } from '@/component/base/ButtonPair'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { WideButton } from '@/component/base/WideButton'

interface TickBarProps {
  hasAll: boolean
  /** Nothing where one row is taken. */
  tickAll?: () => void
  /** What can be done with the ticked rows. */
  main: Button
  other?: Button
}

/** Stands under a list whose rows are ticked. */
export const TickBar = ({ hasAll, tickAll, main, other }: TickBarProps) => (
  <>
    {tickAll && (
      <PressArea role="checkbox" aria-checked={hasAll} style={styles.all} onPress={tickAll}>
        <Picture name={hasAll ? 'ticked' : 'unticked'} width={18} />
        <Text style={styles.text}>全选</Text>
      </PressArea>
    )}
    {other ? <ButtonPair other={other} main={main} /> : <WideButton title={main[0]} onPress={main[1]} />}
  </>
)

const styles = StyleSheet.create({
  all: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15 },
  text: { fontSize: 15, color: '#48454e' },
})
