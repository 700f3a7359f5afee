import { getTotalAssetsTendency } from '@/page/home/AssetActions'
import type { TendencyState } from '@/page/home/AssetActions'
import type { Screen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { DateTool } from '@/service/DateTool'
import { Tool } from '@/service/Tool'

const periods = [
  { name: '本周', start: DateTool.getWeekStartTime, end: DateTool.getWeekEndTime },
  { name: '本月', start: DateTool.getMonthStartTime, end: DateTool.getMonthEndTime },
  { name: '三个月', start: DateTool.getLastThreeMonthStartTime, end: DateTool.getLastThreeMonthEndTime },
  { name: '六个月', start: DateTool.getLastSixMonthStartTime, end: DateTool.getLastSixMonthEndTime },
  { name: '一年', start: DateTool.getYearStartTime, end: DateTool.getYearEndTime },
  { name: '三年', start: DateTool.getThreeYearStartTime, end: DateTool.getThreeYearEndTime },
  { name: '五年', start: DateTool.getFiveYearStartTime, end: DateTool.getFiveYearEndTime },
] as const

const ownPeriod = periods.length
export const periodNames = [...periods.map(({ name }) => name), '自定义']

interface Period {
  /** Its place in the menu. */
  index: number
  startTime: number
  endTime: number
}

export interface AssetTrendState extends TendencyState {
  /** The one asked for last. */
  period: Period
  /** The one whose curves are on show. */
  shownPeriod: Period | null
  /** No curves have come yet, and the last request failed. */
  isMissing: boolean
}

/** The bounds of a period as it lies today. */
const periodAt = (index: number): Period => {
  const { start, end } = periods[index] ?? periods[1]
  return { index, startTime: start(), endTime: end() }
}

/** What a page that shows trends begins with: this month, and the income. */
export const newTrend = (): AssetTrendState => ({
  totalTrandData: [],
  incometrandData: [],
  expendTrandData: [],
  switchTrendData: [],
  switchIndex: 0,
  period: periodAt(1),
  shownPeriod: null,
  isMissing: false,
  loadingVisible: false,
  refreshing: false,
  exceptionInfo: '',
  showReload: false,
})

export type TrendScreen = Pick<Screen<AssetTrendState>, 'state' | 'setState' | 'dispatch'>
async function ask(screen: TrendScreen, accountId: Id, period: Period, isChoice: boolean) {
  screen.setState({ period, isMissing: false })
  const { startTime, endTime } = period
  const came = await screen.dispatch(getTotalAssetsTendency(accountId, startTime, endTime, screen))
  if (came) return screen.setState({ shownPeriod: period })
  const { shownPeriod } = screen.state
  if (came === undefined) return
  // The curves of one period must not stand under the name of another.
  if (shownPeriod) screen.setState({ period: shownPeriod })
  else screen.setState({ isMissing: true, switchIndex: 0 })
  if (isChoice) Tool.showToast(Constants.Net_Err)
}

/** One's own period waits for its bounds: until then the curves stay. */
export function choosePeriod(screen: TrendScreen, accountId: Id, index: number) {
  if (index === ownPeriod) screen.setState({ period: { ...screen.state.period, index } })
  else void ask(screen, accountId, periodAt(index), true)
}

/** A whole year, or one month of it. */
export function chooseOwnPeriod(screen: TrendScreen, accountId: Id, year: number, month?: number) {
  const startTime = new Date(year, month ? month - 1 : 0, 1).getTime()
  const endTime = new Date(year, month ?? 12, 0, 23, 59, 59).getTime()
  void ask(screen, accountId, { index: ownPeriod, startTime, endTime }, true)
}

/** Asks for the period on show anew, as it lies today; for one's own as it was asked for last. */
export function reloadTrend(screen: TrendScreen, accountId: Id) {
  const { period } = screen.state
  void ask(screen, accountId, period.index === ownPeriod ? period : periodAt(period.index), false)
}
