import { useRef, useState } from 'react'
import type { StripMenu } from '@/component/filter/dropMenu'
import type { FilterStripHandle } from '@/component/filter/FilterStrip'
import type { Option } from '@/component/filter/OptionGrid'
import type { PopupHandle } from '@/component/popup/Popup'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { DateTool } from '@/service/DateTool'
import { ReportTool } from '@/service/ReportTool'
import type { ReportDateRangePickerProps } from './ReportDateRangePicker'
import { directions, periods } from './ReportFilterMenu'
import type { ReportChoice, SearchType } from './ReportFilterMenu'
import type { Direction, ReportKind } from './reportKinds'

/** What every report is asked for: the direction of the money and the period. */
export interface ReportRange {
  /** What splits the money, where the strip offers that too. */
  kind?: ReportKind
  action: Direction
  startTime: number
  endTime: number
}

/** Money paid out in this month. */
export const firstRange = () => ({
  action: Constants.Action_Pay as Direction,
  startTime: DateTool.getMonthStartTime(),
  endTime: DateTool.getMonthEndTime(),
})

/**
 * Joins the strip, its menu and the dialog for a range of one's own: `<ReportFilterBar {...bar} />`,
 * `<ReportFilterMenu {...menu} />`, `<ReportDateRangePicker {...range} />`. Every choice goes into the state of the
 * page, which then loads.
 */
export function useReportQuery(
  screen: Pick<Screen<ReportRange>, 'state' | 'setState'>,
  load: () => void,
  kinds?: readonly Option<ReportKind>[],
) {
  const bar = useRef<FilterStripHandle>(null)
  const menu = useRef<StripMenu<SearchType>>(null)
  const range = useRef<PopupHandle>(null)
  const [isOpen, setOpen] = useState(false)
  const [chosen, setChosen] = useState<ReportChoice>({
    kind: kinds?.[0],
    action: directions[0]!,
    period: periods[1]!,
  })

  const take = (choice: Partial<ReportChoice>) => {
    const now = { ...chosen, ...choice }
    const { kind, action, period } = now
    setChosen(now)
    bar.current?.setSelectedLabelValue(...(kind ? [kind.name] : []), action.name, period.name)
    const { startTime, endTime } = screen.state
    screen.setState({
      ...(kind && { kind: kind.value }),
      action: action.value,
      startTime: ReportTool.getStartTime(period.value) ?? startTime,
      endTime: ReportTool.getEndTime(period.value) ?? endTime,
    })
    load()
  }
  // A range of one's own counts once its days are known: until then the figures are those of the period before.
  const choose = (choice: Partial<ReportChoice>) =>
    choice.period?.value === Constants.Report_Date_Custom ? range.current?.show() : take(choice)
  const selectDate: ReportDateRangePickerProps['selectDate'] = (first, last) => {
    screen.setState({ startTime: DateTool.getDayStart(first)!, endTime: DateTool.getDayEnd(last)! })
    take({ period: periods.at(-1)! })
  }
  const searchTypeChange = (closing: boolean, type: SearchType) => {
    setOpen(!closing)
    menu.current?.setSearchType(closing, type)
  }
  const hideMenu = () => {
    setOpen(false)
    bar.current?.setLabelUnSelected()
  }
  return {
    bar: { ref: bar, kinds, searchTypeChange },
    menu: { ref: menu, kinds, chosen, choose, hideMenu },
    range: { ref: range, selectDate },
    isOpen,
    closeMenu: () => menu.current?.hide(),
  }
}
