/*
 * Runs the approval actions against a fresh store with a stubbed Api. Toasts, refresh events, list
 * requests and calls on the screen append to one shared log, so a single comparison covers both
 * what happened and in which order. The tests follow answers that succeed, are refused or lose
 * their reply, then the lists and the count around them. Fake timers hold delayed steps back until
 * a test advances the clock.
 */
import { tellUnanswered } from '@/screen/questions'
import { untilEnded } from '@/screen/untilEnded'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import { deviceEvents } from '@/service/events'
import { session } from '@/service/session'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import type { AppStore } from '@/store/createAppStore'
import {
  geMineApprovalList,
  getMineApprovalCount,
  progressBatchHandle,
  progressCancel,
  progressHandle,
  progressRemind,
} from './ApprovalActions'
import { reloadApprovalLists } from './list/approvalLists'
import { geMineApplyList } from './list/MineApplyActions'

jest.mock('@/service/log')

const log: string[] = []
const note = (text: string) => () => void log.push(text)
const reply = <Data>(data: Data) => Promise.resolve({ code: 200, data })
/**
 * Rows arrive ticked, so a test can see that loading unticks them.
 */
const page = (ids: number[]) => reply({ list: ids.map((id) => ({ id, selected: true })) as never[] })
const screen = {
  navigation: { goBackAfter: note('goes back') } as unknown as Screen['navigation'],
  params: { refreshApprovalDetail: note('opener loads') },
  remindAlert: { show: (phone?: string) => void log.push(`urged ${phone}`) },
  compareView: { setLastRemindTime: note('waits an hour') },
  setState: (patch: object) => void log.push(JSON.stringify(patch)),
  batchApproval: note('leaves batch mode'),
}
let store: AppStore
const userId = 100
// Text here but a number in the audits: the user's own entry has to be recognised across the two.
session.userId = String(userId)

beforeEach(async () => {
  jest.useFakeTimers()
  await tellUnanswered()
  store = createAppStore()
  log.length = 0
  // Toasts are logged in quotation marks, which lets a later test pick them out by their first
  // character.
  jest.spyOn(Tool, 'showToast').mockImplementation((text) => void log.push(`"${text}"`))
  // Replaces the real emit, so no listener runs; names without Refresh stay out of the log but can
  // still be checked on the spy.
  jest.spyOn(deviceEvents, 'emit').mockImplementation((name) => {
    if (/Refresh/.test(name)) log.push(name)
  })
  jest.spyOn(Api, 'approvalDetail').mockImplementation(() => reply({ id: 7 } as never))
  jest.spyOn(Api, 'approvalCount').mockImplementation(() => reply({ audit: 2 }))
  for (const list of ['mineApply', 'mineApproval', 'mineCopy', 'mineHistory'] as const) {
    jest.spyOn(Api, list).mockImplementation(({ status }) => {
      log.push(`${list} ${status}`)
      return page([1])
    })
  }
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

/**
 * Keyed by the name of the Api method that belongs to the action, so one name picks both the
 * action and the method to stub.
 */
const answers = {
  progressCancel: () => progressCancel({ id: 7 }, screen),
  progressRemind: () => progressRemind(7, screen),
  progressHandle: () => progressHandle('ACCEPT', '', { id: 7 }, '', screen),
  progressBatchHandle: () => progressBatchHandle('REJECT', '超标', [7, 8], '', screen),
}
type Answer = keyof typeof answers

test.each<[Answer, string[]]>([
  [
    'progressCancel',
    [
      '"已撤回"',
      'opener loads',
      'Notify_Refresh_Approval_List',
      'Notify_Refresh_Purchase_Pay_List',
      'Notify_Refresh_Business_Pay_List',
      'goes back',
    ],
  ],
  ['progressRemind', ['urged 13800000002', 'waits an hour']],
  ['progressHandle', ['"操作成功"', 'Notify_Refresh_Approval_List', 'goes back', 'mineHistory REJECT']],
  ['progressBatchHandle', ['"操作成功"', '{"selectArray":[]}', 'leaves batch mode', 'Notify_Refresh_Approval_List']],
])('%s tells of its success and refreshes what shows the run', async (name, expected) => {
  // Puts the filter into the store without a request; the reload after a single decision is
  // expected to ask for REJECT again.
  store.dispatch({ type: 'GetMineHistoryListStart', isRefresh: true, filters: { status: 'REJECT' } } as never)
  jest.spyOn(Api, name).mockResolvedValue({ code: 200, data: '13800000002' })
  await store.dispatch(answers[name]())
  await jest.advanceTimersByTimeAsync(1000)
  expect(log).toEqual(expected)
})

test.each(Object.keys(answers) as Answer[])('%s that fails says why and changes nothing', async (name) => {
  // A refusal with a code is a known outcome, so no refresh is expected. The two transport
  // failures leave it open whether the request arrived, so all but the urge must warn of an
  // unknown result and refresh.
  const failures = [
    { code: 400, msg: '该审批已结束' },
    new TransportFailure('unreachable'),
    new TransportFailure('timeout'),
  ]
  for (const failure of failures) {
    jest.spyOn(Api, name).mockRejectedValueOnce(failure)
    await untilEnded(store.dispatch(answers[name]()))
  }
  await jest.advanceTimersByTimeAsync(1000)
  // Nobody knows how the runs stand after a lost answer: what shows them is read anew.
  const read = {
    progressBatchHandle: ['Notify_Refresh_Approval_List'],
    progressRemind: [],
  }[name as string] ?? ['Notify_Refresh_Billing_Detail']
  const unsure = '上次提交结果未知，请稍后重试，不会重复提交'
  const [lost, slow] = name === 'progressRemind' ? ['似乎已经断开网络连接', '请求超时，请检查网络'] : [unsure, unsure]
  const told = log.filter((text) => !text.includes('正在核对'))
  expect(told).toEqual(['"该审批已结束"', `"${lost}"`, ...read, `"${slow}"`, ...read])
})

test.each([
  ['the answer got lost', 0, '"操作成功"'],
  ['only somebody else has answered', 1, '"上次提交结果未知，请稍后重试，不会重复提交"'],
])('a decision without a reply: %s', async (_case, other, told) => {
  // The user, 100, already has an entry in the first read. With other = 0 the later read adds a
  // second one by 100, which proves that the lost answer arrived; with 1 it adds 101, which proves
  // nothing.
  const seen = { id: 7, historyAudits: [{ auditorId: 3 }, { auditorId: userId }] }
  const since = { id: 7, historyAudits: [...seen.historyAudits, { auditorId: userId + other }] }
  // spyOn returns the spy already in place, so this reply serves the first read and the lasting
  // one set next serves those after it.
  jest.spyOn(Api, 'approvalDetail').mockImplementationOnce(() => reply(seen as never))
  jest.spyOn(Api, 'approvalDetail').mockImplementation(() => reply(since as never))
  const send = jest.spyOn(Api, 'progressHandle').mockRejectedValue(new TransportFailure('unreachable'))
  await untilEnded(store.dispatch(progressHandle('ACCEPT', '', { id: 7 }, '', screen)))
  expect(log).toContain(told)
  expect(send).toHaveBeenCalledTimes(1)
})

test('a decision that may have arrived holds up the batch that its run is in, and no other', async () => {
  const lost = new TransportFailure('unreachable')
  const historyAudits: object[] = []
  const read = jest.spyOn(Api, 'approvalDetail').mockImplementation(() => reply({ id: 7, historyAudits } as never))
  // The decision arrives and its entry is added, but its reply and the reads after it fail, so the
  // outcome stays unsettled.
  jest.spyOn(Api, 'progressHandle').mockImplementationOnce(() => {
    historyAudits.push({ auditorId: userId })
    read.mockRejectedValue(lost)
    return Promise.reject(lost)
  })
  const batch = jest.spyOn(Api, 'progressBatchHandle').mockImplementation(() => reply(null))
  await untilEnded(store.dispatch(progressHandle('ACCEPT', '', { id: 7 }, '', screen)))
  read.mockImplementation(() => reply({ id: 7, historyAudits } as never))
  log.length = 0
  // One after the other: the batch without run 7 goes through, the first with it is held up, and
  // the same batch sent again goes through. That makes 2 requests from 3 attempts.
  for (const ids of [[8], [8, 7], [8, 7]]) await store.dispatch(progressBatchHandle('REJECT', '超标', ids, '', screen))
  expect(log.filter((text) => text.startsWith('"'))).toEqual([
    '"操作成功"',
    '"上次提交未收到回复，本次未提交，请先在“历史审批”中核对"',
    '"操作成功"',
  ])
  expect(batch).toHaveBeenCalledTimes(2)
})

test('a list that is loaded anew from outside keeps the filters that its pages show', async () => {
  await store.dispatch(geMineApplyList(1, [], 'REJECT', ''))
  await store.dispatch(geMineApprovalList(1, [], undefined, 'AUDIT_STAMP'))
  log.length = 0
  store.dispatch(reloadApprovalLists())
  // Compared without awaiting, so all four requests must go out during the dispatch itself. The
  // lists not loaded before have no status.
  expect(log).toEqual(['mineApply REJECT', 'mineApproval undefined', 'mineCopy undefined', 'mineHistory undefined'])
  expect(Api.mineApproval).toHaveBeenLastCalledWith(expect.objectContaining({ pageNum: 1, type: 'AUDIT_STAMP' }))
  expect(Api.mineApply).toHaveBeenLastCalledWith(expect.objectContaining({ type: '' }))
})

test('a late count does not undo a newer one', async () => {
  // This count of 3 is asked for first but arrives after 100 ms, when the 2 of the second request
  // is already stored.
  const late = new Promise<{ code: number; data: { audit: number } }>((answer) =>
    setTimeout(answer, 100, { code: 200, data: { audit: 3 } }),
  )
  jest.spyOn(Api, 'approvalCount').mockReturnValueOnce(late)
  store.dispatch(getMineApprovalCount())
  await store.dispatch(getMineApprovalCount())
  await jest.advanceTimersByTimeAsync(100)
  expect(store.getState().mineApprovalReducer.mineApprovalCount).toBe(2)
})

test('every page of what waits for the user unticks all rows, counts anew and offers to decide several', async () => {
  // Page 2 is added to the ticked row 5 handed in, and both rows must come out unticked.
  await store.dispatch(geMineApprovalList(2, [{ id: 5, selected: true } as never]))
  const { mineApprovalList, mineApprovalCount } = store.getState().mineApprovalReducer
  expect(mineApprovalList.map(({ id, selected }) => [id, selected])).toEqual([
    [5, false],
    [1, false],
  ])
  expect(mineApprovalCount).toBe(2)
  expect(deviceEvents.emit).toHaveBeenCalledWith('Notify_Refresh_Batch_Approval', true)
  // With page 1 failing and no rows handed in, the event must now carry false.
  jest.spyOn(Api, 'mineApproval').mockRejectedValueOnce(new TransportFailure('unreachable'))
  await store.dispatch(geMineApprovalList(1, []))
  expect(deviceEvents.emit).toHaveBeenLastCalledWith('Notify_Refresh_Batch_Approval', false)
})
