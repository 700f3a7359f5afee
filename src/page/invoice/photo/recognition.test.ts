/*
 * Checks both picture readers: the shape of the invoices they deliver, and which words reach the
 * user when there are none. The service calls are mocked and the clock stands still. Each failing
 * case expects one path at most, either the `failed` callback or a toast, and no call of
 * `recognised`.
 */
import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import { Tool } from '@/service/Tool'
import { readInvoices, readReceipts } from './recognition'

jest.mock('@/service/log')

const now = 1_700_000_000_000
// Quota invoices are dated with `Date.now()`, so a fixed clock lets the tests compare the exact
// value.
jest.spyOn(Date, 'now').mockReturnValue(now)
const toast = jest.spyOn(Tool, 'showToast')
const read = jest.spyOn(Api, 'multipleNewBillIndetify')
const picture = { data: 'cGljdHVyZQ==', filename: 'a.png', size: 7, width: 1, height: 1 }
const resource = { resource: 'key-1', filename: 'x.y.pdf' }
const recognised = jest.fn()
const failed = jest.fn()

// Clearing forgets the recorded calls but keeps the implementations, so the fixed clock lasts
// through all tests.
beforeEach(() => jest.clearAllMocks())

test('every invoice of a picture comes in order, with the picture as its file; a quota invoice is dated today', async () => {
  // The third row has no date and must come out without one, as only the quota invoice is given
  // today's.
  const rows = [{ type: 'QUOTA', billDate: 5 }, { type: 'TAXI', billDate: 5 }, { type: 'TAXI' }]
  const data = rows.map((invoice) => ({ invoice, resource }))
  // The expected file type is whatever follows the first dot: 'x.y.pdf' gives 'y.pdf', and 'scan',
  // which has no dot, gives the whole name.
  data[2].resource = { resource: 'key-2', filename: 'scan' }
  read.mockResolvedValue({ code: 200, data })
  await readInvoices(picture, { recognised, failed })
  expect(read).toHaveBeenCalledWith({ base64: picture.data, document: true })
  const file = { fileName: 'x.y.pdf', filePath: 'key-1', fileType: 'y.pdf' }
  const common = { indetify: true, source: 'DISTINGUISH' }
  expect(recognised).toHaveBeenCalledWith([
    { type: 'QUOTA', billDate: now, documents: [file], ...common },
    { type: 'TAXI', billDate: 5, documents: [file], ...common },
    { type: 'TAXI', documents: [{ fileName: 'scan', filePath: 'key-2', fileType: 'scan' }], ...common },
  ])
})

test('a quota invoice for a claim is an input invoice of today, the others stay as they were read', async () => {
  const rows = ['QUOTA', 'GENERAL'].map((type) => ({ receipt: { type, billingDate: 5 }, resource }))
  jest.spyOn(Api, 'multipleBillIndetify').mockResolvedValue({ code: 200, data: rows as never })
  await readReceipts(picture, { recognised, failed })
  // The quota row trades its date 5 for `now` and gains `property`; the general one gains just the
  // `indetify` mark.
  expect(recognised).toHaveBeenCalledWith([
    { resource, receipt: { type: 'QUOTA', billingDate: now, property: 'IN', indetify: true } },
    { resource, receipt: { type: 'GENERAL', billingDate: 5, indetify: true } },
  ])
})

// Each row holds the service's answer, the words for `failed` and the words for a toast. Code
// 10000, as text or number, bypasses `failed`, which could lead on to entry by hand. The message
// '操作成功' gives no reason for an empty result, so the general words stand in.
test.each([
  ['nothing was read', () => ({ code: 200, data: [], msg: '操作成功' }), '识别失败', undefined],
  ['nothing was read, and why', () => ({ code: 200, data: null, msg: '图片模糊' }), '图片模糊', undefined],
  ['a refusal', () => Promise.reject({ code: 500, msg: '服务繁忙' }), '服务繁忙', undefined],
  ['no answer', () => Promise.reject(new TransportFailure('timeout')), '识别失败', undefined],
  ['a final refusal', () => Promise.reject({ code: '10000', msg: '次数已用完' }), undefined, '次数已用完'],
  ['a final refusal without words', () => Promise.reject({ code: 10000, msg: '' }), undefined, undefined],
])('%s', async (_case, answer, told, toasted) => {
  read.mockImplementation(async () => answer())
  await readInvoices(picture, { recognised, failed })
  expect(failed.mock.calls).toEqual(told ? [[told]] : [])
  // A final refusal without words may still call the toast with no text; the filter drops such a
  // call, so it counts as silence.
  expect(toast.mock.calls.flat().filter(Boolean)).toEqual(toasted ? [toasted] : [])
  expect(recognised).not.toHaveBeenCalled()
})

// With `texts` given, even code 10000 goes to `failed` and no toast appears. `none` overrides the
// service's '图片模糊', but a refusal keeps its own words. The row `[null]` makes the conversion
// throw, which ends in the `fault` text.
test.each([
  ['nothing was read', () => ({ code: 200, data: [], msg: '图片模糊' }), 'none'],
  ['a refusal', () => Promise.reject({ code: '10000', msg: '次数已用完' }), '次数已用完'],
  ['no answer', () => Promise.reject(new TransportFailure('timeout')), 'failed'],
  ['a reply that makes no sense', () => ({ code: 200, data: [null] }), 'fault'],
])('a page with words of its own: %s', async (_case, answer, told) => {
  read.mockImplementation(async () => answer() as never)
  await readInvoices(picture, { recognised, failed, texts: { none: 'none', failed: 'failed', fault: 'fault' } })
  expect(failed.mock.calls).toEqual([[told]])
  expect(toast).not.toHaveBeenCalled()
})
