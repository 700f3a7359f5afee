import { TransportFailure } from '@/service/ApiReply'
import { HttpClient } from '@/service/HttpClient'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import {
  getCashFlowDailyPage,
  getCashFlowSource,
  getCashFlowWeeklyPage,
  getCashIncomeTendency,
} from './CashFlowActions'

// babel-jest lifts this call above the imports, so the actions already load with the mocked log.
jest.mock('@/service/log')

const request = jest.spyOn(HttpClient, 'sendRequest')
const toast = jest.spyOn(Tool, 'showToast').mockImplementation()
// Forgets the recorded calls but keeps the empty implementation. Without it, a row that expects no
// toast would find the one of an earlier test.
beforeEach(() => toast.mockClear())

test('a reply without a list offers to load again for weekly reports alone; neither list touches the other', async () => {
  request.mockResolvedValue({ code: 200, data: null })
  const { dispatch, getState } = createAppStore()
  // Held to compare by identity: toBe fails even if the daily load replaces the weekly state with
  // an equal copy.
  const before = getState().cashFlowReducer.cashFlowWeekly
  await dispatch(getCashFlowDailyPage(1, []))
  expect(getState().cashFlowReducer.cashFlowWeekly).toBe(before)
  await dispatch(getCashFlowWeeklyPage(1, []))
  const { cashFlowDaily, cashFlowWeekly } = getState().cashFlowReducer
  const covered = { showException: true, exceptionInfo: '没有相关数据', loadingVisible: false }
  expect([cashFlowDaily, cashFlowWeekly]).toMatchObject([
    { ...covered, showReload: false },
    { ...covered, showReload: true },
  ])
})

test.each([
  [
    'opens with the setting',
    { code: 200, data: { daily: 'order', weekly: 'diary' } },
    true,
    ['order', 'diary'],
    undefined,
  ],
  [
    'stays closed on a page that is covered',
    { code: 200, data: { daily: 'order', weekly: 'diary' } },
    false,
    undefined,
    undefined,
  ],
  ['stays closed without a setting', { code: 200, data: null }, true, undefined, '查询失败'],
  [
    'stays closed when the connection is lost',
    new TransportFailure('timeout'),
    true,
    undefined,
    '似乎已经断开网络连接',
  ],
] as const)('the pop-up of the forecasts %s', async (_, answer, isOnTop, shown, said) => {
  // The promise is made only when the request goes out, so a rejection never exists without
  // somebody waiting for it.
  request.mockImplementation(() => (answer instanceof Error ? Promise.reject(answer) : Promise.resolve(answer)))
  const show = jest.fn()
  const navigation = { isFocused: () => isOnTop } as never
  await createAppStore().dispatch(getCashFlowSource({ navigation, forecastSource: { show, hide() {} } }))
  // lastCall is the list of arguments, or undefined if there was no call; hence undefined in a row
  // means that nothing was opened or said.
  expect([show.mock.lastCall, toast.mock.lastCall?.[0]]).toEqual([shown, said])
})

test('a trend that does not come leaves the one on show', async () => {
  const setState = jest.fn()
  const load = () => createAppStore().dispatch(getCashIncomeTendency('', 1, 2, { setState }))
  request.mockRejectedValueOnce(new TransportFailure('timeout'))
  await load()
  expect(setState).not.toHaveBeenCalled()
  // A reply without data still counts as an answer: it empties both lists, where the lost
  // connection above left them alone.
  request.mockResolvedValueOnce({ code: 200, data: null })
  await load()
  expect(setState).toHaveBeenCalledWith({ lastWeekData: [], nextWeekData: [] })
})
