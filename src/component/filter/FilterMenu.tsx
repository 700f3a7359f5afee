/*
 * Collects a draft of choices, amounts and days inside a drop-down panel and hands it over as one
 * flat object on confirming. The draft lives in this component and not in the panel, so it
 * outlasts closing: a menu closed by its veil comes back with the same marks, though the list has
 * heard nothing of them. The handle in `ref` opens and hides the menu.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { DateTool } from '@/service/DateTool'
import { DayRange } from './DayRange'
import { useDropMenu } from './dropMenu'
import type { DropMenu } from './dropMenu'
import { OptionGrid } from './OptionGrid'
import type { Option } from './OptionGrid'
import { AmountRange, SearchPanel, SearchSection } from './SearchPanel'

/** The amounts as they were typed; the first moment of the first day, and the last of the last one. */
export interface Ranges {
  minAmount: string
  maxAmount: string
  startTime: number | null
  endTime: number | null
}

/**
 * Serves as the starting state and as the reset one, so it must never be changed in place; each
 * edit spreads it into a new object.
 */
export const noRanges: Ranges = { minAmount: '', maxAmount: '', startTime: null, endTime: null }

interface FilterMenuProps<Key extends string> {
  ref?: Ref<DropMenu>
  /**
   * The least height of the panel, which grows with its sections.
   */
  height: number
  /** Choices of which one each counts. Its value is empty where none is marked. */
  groups: readonly { title: string; key: Key; options: readonly Option<string>[] }[]
  searchResult: (filters: Ranges & Record<Key, string>) => void
}

/** Narrows a list by choices, amounts and days. What is chosen counts with "确定" alone. */
export function FilterMenu<Key extends string>({ ref, height, groups, searchResult }: FilterMenuProps<Key>) {
  const menu = useDropMenu(ref)
  // A key that is missing and one that holds null both mean that nothing is marked in that group.
  const [chosen, setChosen] = useState<Partial<Record<Key, Option<string> | null>>>({})
  const [ranges, setRanges] = useState(noRanges)
  const { minAmount, maxAmount, startTime, endTime } = ranges
  // Empties the draft only; the list keeps its old filters until the next confirming.
  const reset = () => {
    setChosen({})
    setRanges(noRanges)
  }
  // `close` rather than `hide`, since it also tells the opener to clear its mark. Every group gets
  // a key: with groups `a` and `b` and only the value "2" chosen in `a`, the result holds a: "2"
  // and b: "". Group keys are spread last, so one named like a field of `Ranges` would replace it.
  const confirm = () => {
    menu.close()
    const choices = groups.map(({ key }) => [key, chosen[key]?.value ?? ''])
    searchResult({ ...ranges, ...(Object.fromEntries(choices) as Record<Key, string>) })
  }
  return (
    <SearchPanel {...menu} height={height} dim={0.3} fades reset={reset} confirm={confirm}>
      {groups.map(({ title, key, options }) => (
        <SearchSection key={key} title={title}>
          <OptionGrid
            options={options}
            chosen={chosen[key] ?? null}
            choose={(option) => setChosen({ ...chosen, [key]: option })}
          />
        </SearchSection>
      ))}
      <SearchSection title="金额">
        <AmountRange
          least={minAmount}
          most={maxAmount}
          change={(minAmount, maxAmount) => setRanges({ ...ranges, minAmount, maxAmount })}
        />
      </SearchSection>
      <SearchSection title="提交时间">
        <DayRange
          from={startTime}
          to={endTime}
          hints={['最早时间', '最晚时间']}
          change={(from, to) =>
            setRanges({ ...ranges, startTime: DateTool.getDayStart(from), endTime: DateTool.getDayEnd(to) })
          }
        />
      </SearchSection>
    </SearchPanel>
  )
}
