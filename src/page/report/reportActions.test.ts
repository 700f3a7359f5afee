/*
 * Checks the report actions with the network call replaced by a spy: what each report sends, how a
 * reply becomes page state, and what remains after a failure or a late answer. A test builds a
 * small page object, hands it to the actions through query and dispatches them through run. It
 * then looks at the page's state, the calls of the spy, or both.
 */
import type { ApiReply } from '@/service/ApiReply'
import { TransportFailure } from '@/service/ApiReply'
import { HttpClient } from '@/service/HttpClient'
import { createAppStore } from '@/store/createAppStore'
import type { Thunk } from '@/store/createAppStore'
import * as company from './CompanyReportActions'
import { getCompanyReportWithSource, getCompanySourceContactPage } from './CompanySourceReportActions'
import { getPersonalInvoiceReport, getPersonalProjectReport } from './PersonalReportActions'
import { noReport } from './reportActions'
import type { PieQuery } from './reportActions'

jest.mock('@/service/log')

/**
 * A bare spy still calls the real method, so a test has to set a reply before it runs an action.
 */
const ask = jest.spyOn(HttpClient, 'sendRequest')
const answer = (data: unknown): ApiReply => ({ code: 200, data })
/**
 * The sums add up to the total of 200 used below, 300 - 100, and the negative one shows what
 * becomes of a refund.
 */
const rows = [
  { shortName: '北桥', sumAmount: 300 },
  { shortName: '退款', sumAmount: -100 },
]
const empty = { showException: true, exceptionIcon: 'no_data', showReload: false, pieChartData: [], reportList: [] }

function reportPage() {
  const page = {
    state: noReport,
    // Merges into a new object, which leaves the shared noReport untouched. A test must therefore
    // read page.state anew after each run.
    setState(patch: object) {
      page.state = { ...page.state, ...patch }
    },
  }
  // Each run gets a store of its own, so whatever lets a later request outdate an earlier one
  // cannot sit in the store.
  const run = (action: Thunk) => createAppStore().dispatch(action)
  // The 1 and 2 are the start and end time that the expected parameters repeat.
  return { page, run, query: (action: 'PAY' | 'GAIN'): PieQuery => [action, 1, 2, page] }
}

// Drops lasting replies along with the recorded calls, so neither reaches the next test.
afterEach(() => ask.mockReset())

test('each report asks for the direction in its own words', async () => {
  const { run, query } = reportPage()
  // GAIN turns into INCOME for projects but stays GAIN for fees; PAY becomes the property IN for
  // invoices. The purchase report sends no direction at all.
  const asked: [Thunk, path: string, direction: object][] = [
    [company.getCompanyProjectReport(...query('GAIN')), 'project/list/corp', { action: 'INCOME' }],
    [company.getCompanyContractReport(...query('PAY')), 'contract/list/corp', { type: 'PAY' }],
    [company.getCompanyPurchaseReport(...query('PAY')), 'purchase/list/corp', {}],
    [company.getCompanyBusinessReport(...query('GAIN')), 'fee/list/corp', { type: 'GAIN' }],
    [getPersonalInvoiceReport(...query('PAY')), 'receipt/list', { property: 'IN' }],
    [getCompanyReportWithSource('ORG', ...query('PAY')), 'order/list/corp', { source: 'ORG', action: 'EXPENSE' }],
  ]
  for (const [action, path, direction] of asked) {
    ask.mockResolvedValueOnce(answer({ total: 0, list: [] }))
    await run(action)
    expect(ask.mock.lastCall?.slice(0, 3)).toEqual([
      `/v1/report/${path}`,
      'GET',
      { ...direction, startTime: 1, endTime: 2 },
    ])
  }
})

test('rows become slices, a total of 0 a whole ring, and no rows a notice', async () => {
  const { page, run, query } = reportPage()
  ask.mockResolvedValueOnce(answer({ total: 200, list: rows }))
  await run(company.getCompanyProjectReport(...query('PAY')))
  expect(page.state).toMatchObject({ totalAmount: 200, reportList: rows, showException: false, loadingVisible: false })
  // The refund of -100 becomes a slice of 100, while the row itself keeps its sign.
  expect(page.state.pieChartData.map(({ amount }) => amount)).toEqual([300, 100])

  ask.mockResolvedValueOnce(answer({ total: 0, list: rows }))
  await run(getPersonalProjectReport(...query('PAY')))
  // A single slice of 1 fills the ring although the total is 0.
  const ring = (fill: string) => [{ key: 0, amount: 1, svg: { fill } }]
  expect(page.state).toMatchObject({ reportList: [], pieChartData: ring('#5277d4'), isRefreshing: false })

  // Stays in force for both runs below: the same empty reply gives the contract report a ring and
  // the project report a notice.
  ask.mockResolvedValue(answer({ total: 0, list: [] }))
  await run(company.getCompanyContractReport(...query('PAY')))
  expect(page.state).toMatchObject({ showException: false, pieChartData: ring('#fa9d67') })
  await run(company.getCompanyProjectReport(...query('PAY')))
  expect(page.state).toMatchObject({ ...empty, exceptionInfo: '当前时间段内没有任何收支记录' })
})

test('a failure keeps what was loaded, together with what it was loaded for', async () => {
  const { page, run, query } = reportPage()
  ask.mockResolvedValueOnce(answer({ total: 200, list: rows }))
  await run(company.getCompanyProjectReport(...query('PAY')))
  for (const [failure, text] of [
    [new TransportFailure('timeout'), '网络突然开小差了'],
    [{ code: 500, msg: '服务异常' }, '服务异常'],
  ] as const) {
    // A reply with an error code arrives as a rejection, just like a broken connection, but its
    // own message is shown.
    ask.mockRejectedValueOnce(failure)
    // Asks for another kind and direction than the loaded ones, so that an unchanged reportOf
    // proves rows and origin stay paired.
    await run(company.getCompanyInvoiceReport(...query('GAIN')))
    expect(page.state).toMatchObject({
      totalAmount: 200,
      reportList: rows,
      reportOf: { kind: 'Report_Type_Project', action: 'PAY' },
      showException: true,
      exceptionIcon: 'no_net',
      showReload: true,
      loadingVisible: false,
      exceptionInfo: expect.stringContaining(text),
    })
  }
})

test('the answer to an earlier choice is dropped, also when the later one asks nothing', async () => {
  const { page, run, query } = reportPage()
  // Collects the resolvers in the order of the requests, so that the second can be answered before
  // the first.
  const replies: ((reply: ApiReply) => void)[] = []
  ask.mockImplementation(() => new Promise((resolve) => replies.push(resolve)))
  const slow = run(company.getCompanyProjectReport(...query('PAY')))
  const quick = run(company.getCompanyBusinessReport(...query('PAY')))
  replies[1]?.(answer({ total: 7, list: [{ title: '差旅费', sumAmount: 7 }] }))
  await quick
  replies[0]?.(answer({ total: 200, list: rows }))
  await slow
  expect(page.state).toMatchObject({ totalAmount: 7, reportOf: { kind: 'Report_Type_Business' } })

  const late = run(company.getCompanyPurchaseReport(...query('PAY')))
  page.setState({ isRefreshing: true })
  // Purchases with GAIN send no request, hence three calls in all. The run must still outdate the
  // one before it, or the late reply would bring its 200 into the state, and it must end the pull.
  await run(company.getCompanyPurchaseReport(...query('GAIN')))
  replies[2]?.(answer({ total: 200, list: rows }))
  await late
  expect(page.state).toMatchObject({ ...empty, exceptionInfo: '暂无统计数据', isRefreshing: false })
  expect(ask).toHaveBeenCalledTimes(3)
})

test('the top five follow their query, and stay after a failure', async () => {
  const { page, run, query } = reportPage()
  ask.mockResolvedValueOnce(answer({ list: rows }))
  await run(getCompanySourceContactPage(...query('GAIN')))
  expect(ask.mock.lastCall?.[2]).toEqual({ type: 'GAIN', pageNum: 1, pageSize: 5, startTime: 1, endTime: 2 })
  ask.mockRejectedValueOnce(new TransportFailure('unreachable'))
  await run(company.getCompanyProjectReportRank(...query('PAY')))
  expect(page.state).toMatchObject({ reportRankList: rows, reportRankOf: { kind: 'CONTACTS', action: 'GAIN' } })
  // An empty answer does replace the rows, unlike the failure before it.
  ask.mockResolvedValueOnce(answer({ list: [] }))
  await run(company.getCompanyProjectReportRank(...query('PAY')))
  expect(page.state.reportRankList).toEqual([])
})
