import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { ButtonPair } from '@/component/base/ButtonPair'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { WideButton } from '@/component/base/WideButton'
import { passes } from '@/screen/forms'
import type { Ticks } from './useTicks'

/** What can be done with the ticked rows. `none` is said without any, in place of the bar's own; empty, it works all the same. */
export type TickButton<Row> = readonly [title: string, use: (chosen: Row[]) => void, none?: string]

interface TickBarProps<Row> {
  rows: readonly Row[]
  ticks: Ticks<Row>
  /** There is no "全选". */
  single?: boolean
  /** Said when nothing is ticked; left out, the buttons work all the same. */
  none?: string
  main: TickButton<Row>
  other?: TickButton<Row>
}

/** Stands under a list whose rows are ticked. What shows a tick is what is handed over. */
export function TickBar<Row>({ rows, ticks, single = false, none = '', main, other }: TickBarProps<Row>) {
  const chosen = rows.filter(ticks.isTicked)
  const hasAll = rows.length > 0 && chosen.length === rows.length
  const withChosen = ([title, use, said = none]: TickButton<Row>) =>
    [title, () => passes([[!chosen.length && !!said, said]]) && use(chosen)] as const
  const [title, press] = withChosen(main)
  return (
    <>
      {!single && (
        <PressArea
          role="checkbox"
          aria-checked={hasAll}
          style={styles.all}
          onPress={() => ticks.set(hasAll ? [] : rows)}
        >
          <Picture name={hasAll ? 'ticked' : 'unticked'} width={18} />
          <Text style={styles.text}>全选</Text>
        </PressArea>
      )}
      {other ? (
        <ButtonPair other={withChosen(other)} main={[title, press]} />
      ) : (
        <WideButton title={title} onPress={press} />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  all: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15 },
  text: { fontSize: 15, color: '#48454e' },
})
