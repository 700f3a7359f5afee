/*
 * Checks the texts of the approval timeline: the title and two lines of each node, which nodes of
 * a run are shown, and how long a run has been waiting. The clock is faked, because a node that
 * still waits is measured up to the present moment.
 */
import type { ApprovalProcess, ApprovalStep } from '@/service/endpoints/approvalApi'
import { stayTime, stepsOf, stepTexts } from './timeline'

const start = new Date('2024-03-05T08:00:00+08:00').getTime()
const at = (seconds: number) => start + seconds * 1000
/**
 * By default a node ends 12,000 seconds after its start, which is 3 hours and 20 minutes: from
 * 08:00:00 to 11:20:00.
 */
const done = (audit: ApprovalStep['audit'], more: Partial<ApprovalStep> = {}): ApprovalStep => ({
  audit,
  startTime: start,
  endTime: at(12_000),
  ...more,
})

// Three days and 61 seconds after the start, hence "3天1分钟1秒" for the waiting node.
beforeEach(() => jest.useFakeTimers({ now: at(3 * 86_400 + 61) }))
afterEach(() => jest.useRealTimers())

// Each row holds a name, the node, its title, and then the remark and the end time, which the test
// collects into lines.
test.each<[string, ApprovalStep, string, string, string]>([
  ['an opinion', done('ACCEPT', { result: '请尽快' }), '审批通过', '意见：请尽快', '2024-03-05 11:20:00'],
  ['no opinion', done('ACCEPT', { result: '' }), '审批通过', '3小时20分钟', '2024-03-05 11:20:00'],
  ['all parts', done('ACCEPT', { endTime: at(90_061) }), '审批通过', '1天1小时1分钟1秒', '2024-03-06 09:01:01'],
  ['a moment', done('ACCEPT', { endTime: start + 900 }), '审批通过', '', '2024-03-05 08:00:00'],
  ['a reason', done('REJECT', { result: '金额有误' }), '审批驳回', '原因：金额有误', '2024-03-05 11:20:00'],
  ['an end without a reason', done('TERMINATE', { result: null }), '已终止', '原因：', '2024-03-05 11:20:00'],
  ['a withdrawal', done('WITHDRAW'), '审批撤回', '3小时20分钟', '2024-03-05 11:20:00'],
  [
    'a node still waiting',
    { audit: 'AUDIT', active: true, startTime: start },
    '2024-03-05 08:00:00',
    '3天1分钟1秒',
    '',
  ],
  ['a node not reached', { audit: 'AUDIT' }, '等待流转', '', ''],
  ['an unknown decision', done('LATER' as 'AUDIT', { endTime: null }), '等待流转', '', ''],
])('a node with %s', (_, step, title, ...lines) => {
  expect(stepTexts(step)).toMatchObject({ title, lines })
})

test('nodes that an ended run never reached are not shown', () => {
  const run = (last: ApprovalStep['audit']) =>
    ({ historyAudits: [done('ACCEPT'), done(last)], futureAudits: [{ audit: 'AUDIT' }] }) as unknown as ApprovalProcess
  const lengths = (['ACCEPT', 'REJECT', 'TERMINATE', 'WITHDRAW'] as const).map((last) => stepsOf(run(last)).length)
  // Two answered nodes, and the coming one is added after ACCEPT alone.
  expect(lengths).toEqual([3, 2, 2, 2])
  expect(stepsOf({ futureAudits: [{ audit: 'AUDIT' }], historyAudits: null } as ApprovalProcess)).toHaveLength(1)
  expect(stepsOf(null)).toEqual([])
})

test.each([
  [60, '刚刚'],
  [61, '1分钟'],
  [86_400, '1天'],
  [2 * 86_400 + 5 * 60 + 59, '2天5分钟'],
])('a run that has been waiting for %p seconds says %p', (seconds, text) => {
  // Begins at 1000, since stayTime() takes a start of 0 as missing and answers an empty text.
  expect(stayTime(1000, 1000 + seconds * 1000)).toBe(text)
})
