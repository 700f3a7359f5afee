/*
 * Pins down the path and the parameters that reach `HttpClient.sendRequest` when a page of a
 * ranking or of the documents behind a row is asked for. Each table row builds a query, passes it
 * to `askRanking` or `askDocuments`, calls the function it gets back with a paging, and compares
 * the newest call of the spy.
 */
import { HttpClient } from '@/service/HttpClient'
import type { DetailQuery } from './reportKinds'
import { askDocuments, askRanking } from './reportPages'

jest.mock('@/service/log')

/**
 * Stays in place for the whole file and gathers calls; the assertions look at the last one only.
 */
const ask = jest.spyOn(HttpClient, 'sendRequest').mockResolvedValue({ code: 200, data: null })
const paging = { pageNum: 2, pageSize: 10 }
const period = { startTime: 1, endTime: 2 }
/**
 * The blank `seller` and the absent `org` both have to be sent as '无'.
 */
const row = { id: 7, title: '差旅费', specification: '水泥', seller: ' ', buyer: '城投', payer: '城投' }
const [byType, bySource, own] = ['Report_Company_Type', 'Report_Company_Source', 'Report_Personal_Type'] as const

/**
 * The computed key comes last, so it replaces one of the two nulls above it: `source` for a report
 * by source, `type` otherwise.
 */
const query = (reportType: DetailQuery['reportType'], kind: string, action: 'PAY' | 'GAIN') => ({
  reportType: reportType!,
  action,
  ...period,
  type: null,
  source: null,
  reportItemData: row,
  [reportType === bySource ? 'source' : 'type']: kind,
})
const asked = () => [ask.mock.lastCall?.[0], ask.mock.lastCall?.[2]]

// Purchases know no GAIN side, so their direction query is undefined and spreads to nothing, hence
// the `{}`.
test.each([
  [byType, 'Report_Type_Project', 'GAIN', 'project/page/corp', { action: 'INCOME' }],
  [byType, 'Report_Type_Purchase', 'GAIN', 'purchase/page/corp', {}],
  [byType, 'Report_Type_Invoice', 'PAY', 'receipt/page/corp', { property: 'IN' }],
  [bySource, 'ORG', 'PAY', 'order/page/corp', { action: 'EXPENSE', source: 'ORG' }],
  [bySource, 'CONTACTS', 'GAIN', 'payerorpayee/page/corp', { type: 'GAIN' }],
  [own, 'Report_Type_Business', 'PAY', 'fee/page', { type: 'PAY' }],
] as const)('the ranking of %s %s %s', async (reportType, kind, action, path, direction) => {
  await askRanking(query(reportType, kind, action))?.(paging)
  expect(asked()).toEqual([`/v1/report/${path}`, { ...direction, ...period, ...paging }])
})

// A company's invoices carry a `type` derived from `property` (IN becomes PAY), which the user's
// own do not.
test.each([
  [byType, 'Report_Type_Project', 'GAIN', 'order/corp/details/page/v3', { action: 'INCOME', projectId: 7 }],
  [byType, 'Report_Type_Contract', 'PAY', 'contract/corp/details/page', { type: 'PAY', contrId: 7 }],
  [byType, 'Report_Type_Purchase', 'PAY', 'purchase/corp/details/page', { type: 'PAY', specification: '水泥' }],
  [byType, 'Report_Type_Invoice', 'PAY', 'receipt/corp/details/page', { property: 'IN', type: 'PAY', name: '无' }],
  [own, 'Report_Type_Invoice', 'GAIN', 'receipt/details/page', { property: 'OUT', name: '城投' }],
  [own, 'Report_Type_Business', 'PAY', 'fee/page/details/V3', { type: 'PAY', title: '差旅费' }],
  [bySource, 'ORG', 'GAIN', 'order/corp/details/page/v3', { action: 'INCOME', org: '无' }],
  [bySource, 'CONTACTS', 'GAIN', 'payerorpayee/page/corp/details', { type: 'GAIN', payerOrPayee: '城投' }],
] as const)('the documents behind a row of %s %s %s', async (reportType, kind, action, path, selected) => {
  await askDocuments(query(reportType, kind, action))?.(paging)
  expect(asked()).toEqual([`/v1/report/${path}`, { ...selected, ...period, ...paging }])
})

// Two different ways to have nothing to ask: no kind at all, then a kind without the row whose
// documents are wanted.
test('a page that was opened without a report asks nothing', () => {
  expect(askRanking({} as never)).toBeUndefined()
  expect(askDocuments({ ...query(byType, 'Report_Type_Project', 'PAY'), reportItemData: undefined })).toBeUndefined()
})
