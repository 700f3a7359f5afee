import { useImperativeHandle, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { DropPanel } from '@/component/filter/DropPanel'
import { useFilterMenu } from '@/component/filter/dropMenu'
import type { FilterMenu } from '@/component/filter/dropMenu'
import { OptionGrid } from '@/component/filter/OptionGrid'
import type { Option } from '@/component/filter/OptionGrid'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import type { Direction } from './reportKinds'

export type SearchType = typeof Constants.Report_Search_Action | typeof Constants.Report_Search_Date

const directions: readonly Option<Direction>[] = [
  { name: '付款', value: Constants.Action_Pay },
  { name: '收款', value: Constants.Action_Gain },
]

/** Each period goes by the key that `ReportTool` knows it by. */
const periods: readonly Option<string>[] = [
  { name: '本周', value: Constants.Report_Date_Week },
  { name: '本月', value: Constants.Report_Date_Month },
  { name: '三个月', value: Constants.Report_Date_Month_Three },
  { name: '六个月', value: Constants.Report_Date_Month_Six },
  { name: '一年', value: Constants.Report_Date_Year },
  { name: '自定义', value: Constants.Report_Date_Custom },
]

export interface ReportFilterMenuProps {
  ref?: Ref<FilterMenu<SearchType>>
  /** A choice was made. The last value tells whether it was one of a period. */
  searchResult(action: Option<Direction>, period: Option<string>, periodPicked: boolean): void
  hideMenu: () => void
}

/** The choices of direction and period under the strip of a report card. */
export function ReportFilterMenu({ ref, searchResult, hideMenu }: ReportFilterMenuProps) {
  const { kind, menu, panel } = useFilterMenu<SearchType>(Constants.Report_Search_Action, hideMenu)
  const [action, setAction] = useState(directions[0]!)
  const [period, setPeriod] = useState(periods[1]!)
  useImperativeHandle(ref, () => menu)

  const chooseAction = (chosen: Option<Direction> | null) => {
    if (chosen) {
      setAction(chosen)
      searchResult(chosen, period, false)
    }
    menu.hide()
  }
  // The period in force is asked for anew: it may have moved on, and a range of one's own can be changed.
  const choosePeriod = (chosen: Option<string> | null) => {
    setPeriod(chosen ?? period)
    searchResult(action, chosen ?? period, true)
    menu.hide()
  }
  const isAction = kind === Constants.Report_Search_Action
  return (
    <DropPanel {...panel} height={Tool.pxToDp(isAction ? 150 : 220)} dim={0} style={styles.panel}>
      {isAction ? (
        <OptionGrid options={directions} chosen={action} choose={chooseAction} height={25} style={styles.grid} />
      ) : (
        <OptionGrid options={periods} chosen={period} choose={choosePeriod} height={25} style={styles.grid} />
      )}
    </DropPanel>
  )
}

const styles = StyleSheet.create({
  panel: { justifyContent: 'center', borderRadius: 8, boxShadow: '0 4px 10px rgba(40, 56, 120, 0.14)' },
  grid: { columnGap: 10, marginHorizontal: 10 },
})
