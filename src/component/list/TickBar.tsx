import { ButtonPair } from '@/component/base/ButtonPair'
import { WideButton } from '@/component/base/WideButton'
import { passes } from '@/screen/forms'
import { TickAll } from './TickAll'
import type { Ticks } from './useTicks'

/**
 * What can be done with the ticked rows. `none` is said without any, in place of the bar's own; empty, it works all the
 * same.
 */
export type TickButton<Row> = readonly [title: string, use: (chosen: Row[]) => void, none?: string]

interface TickBarProps<Row> {
  rows: readonly Row[]
  /** What "全选" ticks, where that is not every row. */
  all?: readonly Row[]
  ticks: Ticks<Row>
  /** There is no "全选". */
  single?: boolean
  /** Said when nothing is ticked; left out, the buttons work all the same. */
  none?: string
  main: TickButton<Row>
  other?: TickButton<Row>
}

/** Stands under a list whose rows are ticked. What shows a tick is what is handed over. */
export function TickBar<Row>({ rows, all = rows, ticks, single = false, none = '', main, other }: TickBarProps<Row>) {
  const chosen = rows.filter(ticks.isTicked)
  const hasAll = all.length > 0 && all.every(ticks.isTicked)
  const withChosen = ([title, take, said = none]: TickButton<Row>) => {
    const press = () => {
      if (passes([[!chosen.length && !!said, said]])) take(chosen)
    }
    return [title, press] as const
  }
  const [title, press] = withChosen(main)
  return (
    <>
      {!single && <TickAll ticked={hasAll} press={() => ticks.set(hasAll ? [] : all)} />}
      {other ? (
        <ButtonPair other={withChosen(other)} main={[title, press]} />
      ) : (
        <WideButton title={title} onPress={press} />
      )}
    </>
  )
}
