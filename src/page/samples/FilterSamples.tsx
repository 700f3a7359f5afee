/*
 * Shows a filter header that works two drop-down panels, and a row that opens a picker for a month
 * or a whole year. The page holds refs to the panels and the picker, while each panel keeps its
 * own choice in local state, so nothing chosen there changes the empty list below.
 */
import { useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { DayRange } from '@/component/filter/DayRange'
import { useDropMenu } from '@/component/filter/dropMenu'
import type { DropMenu } from '@/component/filter/dropMenu'
import { DropPanel } from '@/component/filter/DropPanel'
import { FilterHeader } from '@/component/filter/FilterHeader'
import { OptionGrid } from '@/component/filter/OptionGrid'
import { EmptyView } from '@/component/page/EmptyView'
import type { PopupHandle } from '@/component/popup/Popup'
import { FormRow } from '@/component/row/FormRow'
import { YearMonthPicker } from '@/component/wheel/YearMonthPicker'
import { Tool } from '@/service/Tool'
import { Sample } from './Sample'

/** The bar over a list with its menus, and the period of a whole month or year. */
export function FilterSamples() {
  // Null until the panels have mounted, which is after the header is first rendered. The header
  // therefore gets functions that read the refs later, not their current values.
  const states = useRef<DropMenu>(null)
  const days = useRef<DropMenu>(null)
  const month = useRef<PopupHandle>(null)
  const [picked, setPicked] = useState('')
  // `new Date(2019, 4)` is the first of May, since months count from 0 there. The picked month
  // goes into the label as it comes: 2026 and 3 give '2026年3月', or just '2026年' for a whole year.
  return (
    <Sample title="列表筛选">
      <FilterHeader
        menus={[
          ['筛选', () => states.current!],
          ['时间', () => days.current!],
        ]}
        search={() => Tool.showToast('搜索')}
      />
      <View>
        <EmptyView style={styles.list} />
        <States ref={states} />
        <Days ref={days} />
      </View>
      <FormRow name="月份" value={picked} isArrow edit={() => month.current?.show()} />
      <YearMonthPicker
        ref={month}
        corpRegistTime={new Date(2019, 4).getTime()}
        selectDate={(isWholeYear, year, month) => setPicked(isWholeYear ? `${year}年` : `${year}年${month}月`)}
      />
    </Sample>
  )
}

const options = ['待处理', '成功', '失败', '超时/关闭'].map((name) => ({ name, value: name }))

/**
 * The ref goes through `useDropMenu`, whose result is spread into the panel as its props.
 */
function States({ ref }: { ref: Ref<DropMenu> }) {
  const [chosen, choose] = useState<(typeof options)[number] | null>(null)
  return (
    <DropPanel {...useDropMenu(ref)} height={110} dim={0.3} fades style={styles.panel}>
      <OptionGrid options={options} chosen={chosen} choose={choose} />
    </DropPanel>
  )
}

/**
 * Either end of the range may be null, as both are at the start; a change replaces the two
 * together.
 */
function Days({ ref }: { ref: Ref<DropMenu> }) {
  const [[from, to], change] = useState<readonly [number | null, number | null]>([null, null])
  return (
    <DropPanel {...useDropMenu(ref)} height={80} dim={0.3} fades style={styles.panel}>
      <DayRange from={from} to={to} change={(...days) => change(days)} />
    </DropPanel>
  )
}

const styles = StyleSheet.create({
  list: { height: 220 },
  panel: { justifyContent: 'center' },
})
