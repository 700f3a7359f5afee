import { useRef } from 'react'
import type { FilterMenu } from '@/component/filter/dropMenu'
import type { FilterStripHandle } from '@/component/filter/FilterStrip'
import type { PopupHandle } from '@/component/popup/Popup'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { DateTool } from '@/service/DateTool'
import { ReportTool } from '@/service/ReportTool'
import type { ReportDateRangePickerProps } from './ReportDateRangePicker'
import type { ReportFilterMenuProps, SearchType } from './ReportFilterMenu'
import type { Direction } from './reportKinds'

/** What every report is asked for: the direction of the money and the period. */
export interface ReportRange {
  action: Direction
  startTime: number
  endTime: number
}

/** Money paid out in this month. */
export const firstRange = (): ReportRange => ({
  action: Constants.Action_Pay,
  startTime: DateTool.getMonthStartTime(),
  endTime: DateTool.getMonthEndTime(),
})

/**
 * Joins the strip, its menu and the dialog for a range of one's own: `<ReportFilterBar {...bar} />`,
 * `<ReportFilterMenu {...menu} />`, `<ReportDateRangePicker {...range} />`. Every choice goes into the state of the
 * page, which then loads.
 */
export function useReportQuery(screen: Pick<Screen<ReportRange>, 'state' | 'setState'>, load: () => void) {
  const bar = useRef<FilterStripHandle>(null)
  const menu = useRef<FilterMenu<SearchType>>(null)
  const range = useRef<PopupHandle>(null)

  const searchTypeChange = (closing: boolean, type: SearchType) => {
    menu.current?.setHeight(type)
    menu.current?.setSearchType(closing, type)
  }
  const searchResult: ReportFilterMenuProps['searchResult'] = (action, period, periodPicked) => {
    bar.current?.setSelectedLabelValue(action.name, period.name)
    screen.setState({ action: action.value })
    if (periodPicked && period.value === Constants.Report_Date_Custom) return range.current?.show()
    const { startTime, endTime } = screen.state
    screen.setState({
      startTime: ReportTool.getStartTime(period.value) ?? startTime,
      endTime: ReportTool.getEndTime(period.value) ?? endTime,
    })
    load()
  }
  const selectDate: ReportDateRangePickerProps['selectDate'] = (first, last) => {
    screen.setState({ startTime: DateTool.getDayStart(first)!, endTime: DateTool.getDayEnd(last)! })
    load()
  }
  return {
    bar: { ref: bar, searchTypeChange },
    menu: { ref: menu, searchResult, hideMenu: () => bar.current?.setLabelUnSelected() },
    range: { ref: range, selectDate },
    closeMenu: () => menu.current?.hide(),
  }
}
