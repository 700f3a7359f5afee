/*
 * Offers two drop-down menus over a list of documents, one for state, amount and day, the other
 * for the type. The first collects its values in its own state and hands them over together when
 * confirmed; the second reports at once when a cell is tapped. Neither loads anything: the owner
 * gets the choice through a callback and opens the menus through the ref. The category menu also
 * receives its types through that ref, by initData.
 */
import { useImperativeHandle, useState } from 'react'
import type { Ref } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Picture } from '@/assets/work'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { DayRange } from '@/component/filter/DayRange'
import { DropPanel } from '@/component/filter/DropPanel'
import { useDropMenu } from '@/component/filter/dropMenu'
import type { DropMenu } from '@/component/filter/dropMenu'
import { OptionGrid } from '@/component/filter/OptionGrid'
import type { Option } from '@/component/filter/OptionGrid'
import { AmountRange, SearchPanel, SearchSection } from '@/component/filter/SearchPanel'
import { NetImage } from '@/component/picture/NetImage'
import { statusOptions } from '@/page/approval/approvalSearch'
import type { TradeTypesTaker } from '@/page/home/HomeActions'
import type { TradeTemplate } from '@/service/endpoints/tradeApi'
import { Tool } from '@/service/Tool'
import { noFilters } from './BillListActions'
import type { BillFilters } from './BillListActions'

/**
 * The type of document is left out because the other menu chooses it, and passing an empty one
 * from here would undo that choice.
 */
type Narrowing = Omit<BillFilters, 'templateId'>

interface BillFilterMenuProps {
  ref?: Ref<DropMenu>
  searchResult: (filters: Narrowing) => void
}

/**
 * The first option has an empty value, which billQuery later drops, so choosing it asks for
 * documents in any state.
 */
const states: readonly Option<string>[] = [{ name: '全部', value: '' }, ...statusOptions]

/** Narrows a list of documents by their state, amount and day. What is chosen counts with "确定" alone. */
export function BillFilterMenu({ ref, searchResult }: BillFilterMenuProps) {
  const menu = useDropMenu(ref)
  // The state is kept as a whole option, apart from the other filters, because OptionGrid takes
  // and returns options. The status inside filters is therefore never set and stays empty.
  const [state, setState] = useState<Option<string> | null>(null)
  const [filters, setFilters] = useState(noFilters)
  const { minAmount, maxAmount, startTime, endTime } = filters
  // Builds on the latest value instead of the one from this render, so two changes in quick
  // succession do not overwrite each other.
  const change = (patch: Partial<Narrowing>) => setFilters((now) => ({ ...now, ...patch }))
  // Clears the panel's own values without telling the owner. The list stays narrowed as before
  // until the user confirms.
  const reset = () => {
    setState(null)
    setFilters(noFilters)
  }
  const confirm = () => {
    menu.close()
    // The fields are named one by one so that the empty templateId and status held in filters do
    // not slip in. With no option chosen the status is sent as an empty text.
    searchResult({ status: state?.value ?? '', minAmount, maxAmount, startTime, endTime })
  }
  return (
    <SearchPanel {...menu} height={Tool.pxToDp(870)} fades reset={reset} confirm={confirm}>
      <SearchSection title="状态">
        <OptionGrid options={states} chosen={state} choose={setState} />
      </SearchSection>
      <SearchSection title="金额">
        <AmountRange
          least={minAmount}
          most={maxAmount}
          change={(minAmount, maxAmount) => change({ minAmount, maxAmount })}
        />
      </SearchSection>
      <SearchSection title="提交时间">
        <DayRange
          from={startTime}
          to={endTime}
          hints={['最早时间', '最晚时间']}
          change={(startTime, endTime) => change({ startTime, endTime })}
        />
      </SearchSection>
    </SearchPanel>
  )
}

interface BillCategoryMenuProps {
  ref?: Ref<DropMenu & TradeTypesTaker>
  /** Gets nothing for "全部". */
  searchClassify: (type: TradeTemplate | null) => void
}

/** Narrows a list of documents to one type. It is empty until the types have come. */
export function BillCategoryMenu({ ref, searchClassify }: BillCategoryMenuProps) {
  // Null stands for "全部" and is put in front when the types arrive. Three types therefore give
  // four cells, and an empty list of types still gives one.
  const [types, setTypes] = useState<(TradeTemplate | null)[]>([])
  // The menu's own handle is caught in state because the ref from outside has to offer initData as
  // well. Setting it renders again, and the combined handle can then be built.
  const [handle, setHandle] = useState<DropMenu | null>(null)
  const menu = useDropMenu(setHandle)
  // Before the handle is there, spreading null adds nothing and the ref offers initData alone. The
  // dependency on handle is needed to add the menu's own functions afterwards; without it the
  // owner could not open the menu.
  useImperativeHandle(ref, () => ({ ...handle!, initData: (types) => setTypes([null, ...types]) }), [handle])
  // Closes the menu first and then reports the choice; null travels on as it is, and the owner has
  // to read it as no restriction.
  const choose = (type: TradeTemplate | null) => {
    menu.close()
    searchClassify(type)
  }
  return (
    <DropPanel {...menu} height={200} fades>
      <ScrollView contentContainerStyle={styles.grid}>
        {types.map((type) => (
          <PressRow key={type?.id ?? 'all'} style={styles.cell} onPress={() => choose(type)}>
            {type ? <NetImage imageUrl={type.icon} style={styles.icon} /> : <Picture name="qbgn" width={28} />}
            <Text style={styles.name} numberOfLines={1}>
              {type?.name ?? '全部'}
            </Text>
          </PressRow>
        ))}
      </ScrollView>
    </DropPanel>
  )
}

/**
 * A cell takes a fifth of the width, so five fit in a row: seven types and the cell for "全部" fill
 * one row and three places of the next.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '20%', height: 85, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 4 },
  icon: { width: 28, height: 28 },
  name: { fontSize: 12, lineHeight: 17, color: '#48454e' },
})
