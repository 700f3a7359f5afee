/*
 * Holds the thunks that load cash flow reports, the forecast setting and an income trend. Pages of
 * reports go into the store, daily and weekly apart. A single report, the setting and the trend
 * are handed straight to the screen or pop-up passed in, so they leave no trace in the store.
 */
import { ask } from '@/screen/ask'
import type { Asking } from '@/screen/ask'
import { holdHud } from '@/screen/holdHud'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { TrendPoint } from '@/service/endpoints/assetApi'
import type { CashFlowReport, CashFlowSourceSetting } from '@/service/endpoints/cashFlowApi'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import type { ForecastSourceHandle } from './ForecastSourcePopup'

type Reports = 'GetCashFlowDailyList' | 'GetCashFlowWeeklyList'

/**
 * The first call fixes the list in the store, the endpoint and whether a reply without a list
 * offers to load again; the second takes the page number and the reports already held. The stem
 * and the endpoint must belong together, or one list would be filled with the reports of the
 * other.
 */
const reportPages =
  (stem: Reports, read: typeof Api.getCashFlowDailyPage, reload: boolean) =>
  (page: number, held: CashFlowReport[]): Thunk =>
  () =>
    loadPage({ page, held, into: slicePage<Reports>(stem), ask: read, noList: { reload } })

export const getCashFlowDailyPage = reportPages(
  'GetCashFlowDailyList',
  (paging) => Api.getCashFlowDailyPage(paging),
  false,
)
export const getCashFlowWeeklyPage = reportPages(
  'GetCashFlowWeeklyList',
  (paging) => Api.getCashFlowWeeklyPage(paging),
  true,
)

export const setCashFlowListFooter = <Footer extends 'SetCashFlowDailyListFooter' | 'SetCashFlowWeeklyListFooter'>(
  type: Footer,
  showFoot: FootState,
) => ({ type, showFoot })

const { Net_Err } = Constants

/**
 * Returns the promise of ask, so that the page can wait for it and then check whether a report has
 * arrived.
 */
const singleReport =
  (read: typeof Api.getCashFlowDailySingle) =>
  (id: Id, screen: { initDetailData(report: CashFlowReport): void }): Thunk<ReturnType<typeof ask>> =>
  () =>
    ask(() => read(undefined, id), {
      fault: Net_Err,
      done(report) {
        // An answer without a report leaves the page untouched; the page notices this by its
        // report still being null.
        if (report) screen.initDetailData(report)
      },
    })

/** Bring one report onto its page. */
export const getCashFlowDailySingle = singleReport((none, id) => Api.getCashFlowDailySingle(none, id))
export const getCashFlowWeeklySingle = singleReport((none, id) => Api.getCashFlowWeeklySingle(none, id))

/** Without the progress mark, but never without a word. */
const settingErrors = { hud: false, failed: Net_Err, fault: Net_Err } satisfies Partial<Asking<never>>

/** Opens the page's pop-up with the setting that the service holds. */
export const getCashFlowSource =
  ({ navigation, forecastSource }: Pick<Screen, 'navigation'> & { forecastSource: ForecastSourceHandle }): Thunk =>
  () =>
    ask(() => Api.getCashFlowSource(), {
      ...settingErrors,
      needsData: '查询失败',
      // Whoever has gone on to another page no longer wants to change it.
      done(source) {
        if (source && navigation.isFocused()) forecastSource.show(source.daily, source.weekly)
      },
    })

/**
 * Failures are worded as in getCashFlowSource. The empty done means that a success changes nothing
 * here, neither in the store nor on the page.
 */
export const setCashFlowSource =
  (source: CashFlowSourceSetting): Thunk =>
  () =>
    ask(() => Api.setCashFlowSource(source), { ...settingErrors, done: () => {} })

/**
 * Whatever weeks the names suggest, lastWeekData carries the income and nextWeekData the expense,
 * both of the same period.
 */
interface IncomeTrend {
  lastWeekData: TrendPoint[]
  nextWeekData: TrendPoint[]
}

/**
 * The income and the expense of one account over a period, or of all accounts without an id. A failure says nothing.
 */
export const getCashIncomeTendency =
  (accountId: Id, startTime: number, endTime: number, screen: Pick<Screen<IncomeTrend>, 'setState'>): Thunk =>
  async () => {
    const answered = holdHud()
    // The catch turns a failure into null, so the next line is reached either way and the progress
    // mark is released.
    const reply = await Api.getTotalAssetsTendency({ accountId, startTime, endTime }).catch(() => null)
    answered()
    // Null means failure and keeps what is on show. A reply that lacks a list sets that list
    // empty, so the old curve does not stay.
    if (reply) screen.setState({ lastWeekData: reply.data?.income ?? [], nextWeekData: reply.data?.expend ?? [] })
  }
