import type { PictureName } from '@/assets/common'
import { emptyPie, pieSlices } from '@/component/chart/pieSlices'
import type { PieSlice } from '@/component/chart/pieSlices'
import { noNet, overtake } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import type { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import type { ReportItem } from '@/service/endpoints/companyReportApi'
import type { Thunk } from '@/store/createAppStore'
import { directionQuery } from './reportKinds'
import type { Direction, ReportKind } from './reportKinds'

/** What rows were loaded for. It names them, whatever is chosen by now. */
interface LoadedFor {
  kind: ReportKind
  action: Direction
}

/** What a page with a report shows, as the pie actions write it. */
export interface ReportState {
  totalAmount: number
  reportList: ReportItem[]
  pieChartData: PieSlice[]
  reportOf: LoadedFor
  loadingVisible: boolean
  isRefreshing: boolean
  showException: boolean
  exceptionInfo: string
  exceptionIcon: PictureName
  showReload: boolean
}

/** The first five of the ranking, as the top-five actions write them. */
export interface TopFiveState {
  reportRankList: ReportItem[]
  reportRankOf: LoadedFor
  /** The last answer did not come. */
  rankFailed: boolean
  isRefreshing: boolean
}

export const noReport: ReportState & TopFiveState = {
  totalAmount: 0,
  reportList: [],
  pieChartData: [],
  reportRankList: [],
  reportOf: { kind: Constants.Report_Type_Project, action: Constants.Action_Pay },
  reportRankOf: { kind: Constants.Report_Type_Project, action: Constants.Action_Pay },
  loadingVisible: false,
  isRefreshing: false,
  rankFailed: false,
  showException: false,
  exceptionInfo: '',
  exceptionIcon: 'no_net',
  showReload: false,
}

type Writes<State extends object> = Pick<Screen<State>, 'setState'>
type Query<State extends object> = [action: Direction, startTime: number, endTime: number, screen: Writes<State>]
export type PieQuery = Query<ReportState>
export type TopFiveQuery = Query<TopFiveState>

/** The two actions of a report: the one loads its pie, the other the first five of its ranking. */
export interface ReportLoads {
  pie(...query: PieQuery): Thunk
  topFive(...query: TopFiveQuery): Thunk
}

interface Report {
  kind: ReportKind
  pie: typeof Api.getCompanyProjectReport
  topFive: typeof Api.getCompanyProjectReportList
  /** Shows a reply with an empty list as a total of 0, in place of saying that there is nothing. */
  showsNothing?: boolean
  /** The colour of the ring that stands for a total of 0. */
  zeroColor?: string
  emptyText?: string
  /** What the page shows as long as the pie is on its way. */
  begins?: Partial<ReportState>
}

const ended = { isRefreshing: false, loadingVisible: false }
const answered = { ...ended, exceptionIcon: 'no_data', showReload: false } as const

/**
 * The two actions of one report: its rows as a pie, and the first five of its ranking. Each writes its own fields of
 * the page. A reply that a newer choice has overtaken is dropped, and a failure leaves the rows.
 */
export function reportActions({
  kind,
  pie,
  topFive,
  showsNothing = false,
  zeroColor = '#fa9d67',
  emptyText = Constants.Net_Now_NoData,
  begins = { loadingVisible: true, showException: false },
}: Report): ReportLoads {
  const loadPie: ReportLoads['pie'] = (action, startTime, endTime, screen) => async () => {
    const isNewest = overtake(screen, 'pie')
    screen.setState(begins)
    const direction = directionQuery(kind, action)
    if (!direction) {
      return screen.setState({
        ...answered,
        showException: true,
        exceptionInfo: '暂无统计数据',
        reportList: [],
        pieChartData: [],
      })
    }
    try {
      const { data } = await pie({ ...direction, startTime, endTime })
      if (!isNewest()) return
      const rows = data?.list ?? []
      const hasData = !!data?.list && (showsNothing || rows.length > 0)
      const totalAmount = hasData ? Number(data.total ?? 0) : 0
      const slices = totalAmount ? pieSlices(rows.map(({ sumAmount }) => sumAmount)) : emptyPie(zeroColor)
      screen.setState({
        ...answered,
        showException: !hasData,
        exceptionInfo: emptyText,
        totalAmount,
        reportList: totalAmount ? rows : [],
        pieChartData: hasData ? slices : [],
        reportOf: { kind, action },
      })
    } catch (failure) {
      const { text = '', icon = 'no_net' } = noNet(failure)
      if (!isNewest()) return
      screen.setState({
        ...ended,
        showException: true,
        exceptionInfo: text,
        exceptionIcon: icon,
        showReload: true,
      })
    }
  }

  const loadTopFive: ReportLoads['topFive'] = (action, startTime, endTime, screen) => async () => {
    const isNewest = overtake(screen, 'top five')
    const direction = directionQuery(kind, action)
    screen.setState({ rankFailed: false })
    if (!direction) return screen.setState({ reportRankList: [] })
    const reply = await topFive({ ...direction, startTime, endTime, pageNum: 1, pageSize: 5 }).catch(() => null)
    if (!isNewest()) return
    if (!reply) return screen.setState({ isRefreshing: false, rankFailed: true })
    const rows = reply.data?.list
    if (rows) screen.setState({ isRefreshing: false, reportRankList: rows, reportRankOf: { kind, action } })
  }

  return { pie: loadPie, topFive: loadTopFive }
}
