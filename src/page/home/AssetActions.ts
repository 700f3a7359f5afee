import { pieSlices } from '@/component/chart/pieSlices'
import type { PieSlice } from '@/component/chart/pieSlices'
import { holdHud } from '@/screen/holdHud'
import { overtake } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { AccountBalance, TrendPoint } from '@/service/endpoints/assetApi'
import { log } from '@/service/log'
import { add } from '@/service/money'
import type { Thunk } from '@/store/createAppStore'

export interface AccountsState {
  totalSumAmount: number
  /** The balances without their signs: what the shares are of. */
  ABSAmount: number
  pieChartData: PieSlice[]
  pieChart: AccountBalance[]
  bankList: AccountBalance[]
  cashList: AccountBalance[]
  bankSum: number
  cashSum: number
}

/** The company's accounts with their balances. A failure leaves what the page shows. */
export const getTotalAssetsAccounts =
  (screen: Pick<Screen<AccountsState>, 'setState'>): Thunk =>
  async () => {
    const isNewest = overtake(screen, 'accounts')
    const reply = await Api.getTotalAssetsAccounts().catch(() => null)
    if (!reply || !isNewest()) return
    log('总资产占比', reply)
    const { data } = reply
    const pieChart = data?.pieChart ?? []
    const slices = pieSlices(pieChart.map(({ sum }) => sum))
    const ABSAmount = slices.reduce((all, { amount }) => add(all, amount), 0)
    const pieChartData = ABSAmount ? slices : []
    log('饼图数据', data?.sum, pieChartData)
    screen.setState({
      totalSumAmount: data?.sum ?? 0,
      ABSAmount,
      pieChartData,
      pieChart,
      bankList: data?.bankList ?? [],
      cashList: data?.cashList ?? [],
      bankSum: data?.bankSum ?? 0,
      cashSum: data?.cashSum ?? 0,
    })
  }

export interface TendencyState {
  totalTrandData: TrendPoint[]
  incometrandData: TrendPoint[]
  expendTrandData: TrendPoint[]
  /** The series that the page's switch has chosen: 0 income, 1 expense. */
  switchTrendData: TrendPoint[]
  switchIndex: number
  loadingVisible: boolean
  exceptionInfo: string
  showReload: boolean
  refreshing: boolean
}

/**
 * How the money of one account moved, or that of all accounts without an id. A failure leaves the trends. Answers
 * whether they came, and nothing when something else was asked for meanwhile.
 */
export const getTotalAssetsTendency =
  (
    accountId: Id,
    startTime: number,
    endTime: number,
    screen: Pick<Screen<TendencyState>, 'state' | 'setState'>,
  ): Thunk<Promise<boolean | undefined>> =>
  async () => {
    const query = { accountId, startTime, endTime }
    log('资产收支趋势 参数 --', query)
    const isNewest = overtake(screen, 'tendency')
    const answered = holdHud()
    const reply = await Api.getTotalAssetsTendency(query).catch(() => null)
    answered()
    if (!isNewest()) return undefined
    const ended = { loadingVisible: false, showReload: true, refreshing: false }
    if (!reply) {
      screen.setState({ ...ended, exceptionInfo: Constants.No_net })
      return false
    }
    log('资产收支趋势', reply)
    const incometrandData = reply.data?.income ?? []
    const expendTrandData = reply.data?.expend ?? []
    screen.setState({
      ...ended,
      exceptionInfo: '系统出错，请重试',
      totalTrandData: reply.data?.sum ?? [],
      incometrandData,
      expendTrandData,
      switchTrendData: screen.state.switchIndex ? expendTrandData : incometrandData,
    })
    return true
  }

/** `null`: not known yet. */
export interface PeriodTotalsState {
  /** Money out. */
  creditAmount: number | null
  /** Money in. */
  debitAmount: number | null
  differenceAmount: number | null
  /** The last answer did not come. */
  isMissing: boolean
}

/** The company's income and expense between two times. A failure leaves the totals. */
export const getHomeAssetInfoData =
  (startTime: number, endTime: number, screen: Pick<Screen<PeriodTotalsState>, 'setState'>): Thunk =>
  async () => {
    log('根据时间段统计企业的收入支出 参数 --', { startTime, endTime })
    const isNewest = overtake(screen, 'totals')
    const reply = await Api.getHomeAssetInfoData({ startTime, endTime }).catch(() => null)
    if (!isNewest()) return
    if (!reply) return screen.setState({ isMissing: true })
    log('根据时间段统计企业的收入支出', reply)
    const { data } = reply
    screen.setState({
      creditAmount: data?.credit ?? 0,
      debitAmount: data?.debit ?? 0,
      differenceAmount: data?.difference ?? 0,
      isMissing: false,
    })
  }
