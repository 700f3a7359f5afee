/*
 * Checks the texts of document rows: the split title, the waiting time or reason under the state,
 * and the state's own name.
 */
import { documentState, progressText, splitTitle } from './rowTexts'

test.each([
  ['借支单-差旅费-三月', '借支单', '-差旅费'],
  ['借支单', '借支单', '-'],
  [undefined, '', '-'],
])('the title %s is shown in two pieces', (full, title, subject) => {
  expect(splitTitle(full)).toEqual({ title, subject })
})

const now = new Date('2024-03-05T12:00:00+08:00').getTime()
const minutes = (count: number) => now - count * 60_000

// A start in the future or none at all reads as just now. One odd minute past the hour is dropped,
// two are told.
test.each([
  ['AUDIT', minutes(1.5), '刚刚'],
  ['AUDIT', minutes(-5), '刚刚'],
  ['AUDIT', undefined, '刚刚'],
  ['AUDIT', minutes(61), '已提交1小时'],
  ['DEALING', minutes(62), '已提交1小时2分钟'],
  ['ACCEPT', minutes(62), ''],
  ['REJECT', minutes(62), '金额有误'],
  ['TERMINATE', minutes(62), '金额有误'],
])('%s since %s says: %s', (status, startTime, said) => {
  // `progressText` reads `Date.now()`, so the clock is held at the moment from which the table's
  // start times were counted.
  jest.useFakeTimers({ now })
  expect(progressText({ status, startTime, currResult: '金额有误' })).toBe(said)
  jest.useRealTimers()
})

test('an approved bill is still on account', () => {
  expect(documentState({ status: 'ACCEPT', type: 'AUDIT_CHARGE_UP' }).text).toBe('挂账中')
  expect(documentState({ status: 'ACCEPT', type: 'AUDIT_STAMP' }).text).toBe('审批通过')
  expect(documentState({ status: 'REJECT', type: 'AUDIT_CHARGE_UP' }).text).toBe('已驳回')
})
