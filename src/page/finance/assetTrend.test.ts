/*
 * Checks which bounds the trend asks for and what the state holds after success, failure and a
 * late reply. The functions run against a plain object as screen and a real store, with
 * `HttpClient.sendRequest` replaced, so the bounds compared are those that reach the request. They
 * return before the reply is in, so the tests call `settle` before they look at the outcome.
 */
import { TransportFailure } from '@/service/ApiReply'
import { HttpClient } from '@/service/HttpClient'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import { chooseOwnPeriod, choosePeriod, newTrend, reloadTrend } from './assetTrend'
import type { AssetTrendState, TrendScreen } from './assetTrend'

jest.mock('@/service/log')

const request = jest.spyOn(HttpClient, 'sendRequest')
const toast = jest.spyOn(Tool, 'showToast').mockImplementation()

beforeEach(() => {
  // Months count from 0: this is noon on Sunday, 14 June 2026.
  jest.useFakeTimers({ now: new Date(2026, 5, 14, 12) })
  request.mockReset().mockResolvedValue({ code: 200, data: { sum: [], income: [], expend: [] } })
  toast.mockClear()
})

function page() {
  const screen = {
    state: newTrend(),
    setState(patch: Partial<AssetTrendState>) {
      // Replaces the whole state object, so code that waited for a reply has to read
      // `screen.state` again to see later changes.
      screen.state = { ...screen.state, ...patch }
    },
    dispatch: createAppStore().dispatch,
  }
  return screen satisfies TrendScreen
}
/**
 * Advancing by 0 runs what is due and lets pending promises go on, without moving the fixed clock.
 */
const settle = () => jest.advanceTimersByTimeAsync(0)
const asked = () => {
  const { startTime, endTime } = request.mock.lastCall?.[2] as Record<string, number>
  return [startTime, endTime].map((time) => new Date(time!).Format('yyyy-MM-dd hh:mm:ss'))
}

// Month 0 means the whole year and is passed on as undefined. 2024 is a leap year and 2100 is not;
// for December, day 0 of the month after is the 31st.
test.each([
  [2026, 0, '2026-01-01 00:00:00', '2026-12-31 23:59:59'],
  [2024, 2, '2024-02-01 00:00:00', '2024-02-29 23:59:59'],
  [2100, 2, '2100-02-01 00:00:00', '2100-02-28 23:59:59'],
  [2025, 12, '2025-12-01 00:00:00', '2025-12-31 23:59:59'],
])('one’s own period: year %d, month %d', async (year, month, start, end) => {
  const screen = page()
  chooseOwnPeriod(screen, '', year, month || undefined)
  await settle()
  expect(asked()).toEqual([start, end])
  // One's own period must be asked for again with the same bounds, not worked out from today.
  reloadTrend(screen, '')
  await settle()
  expect(asked()).toEqual([start, end])
})

test('on a Sunday this week began six days before', async () => {
  // 7 is the account and 0 the place of the week in the menu. `getDay` gives 0 on a Sunday, so
  // counting on from it to Monday would land on the 15th.
  choosePeriod(page(), 7, 0)
  await settle()
  expect(asked()).toEqual(['2026-06-08 00:00:00', '2026-06-14 23:59:59'])
})

test('a period whose curves do not come gives its place back to the one on show, and says so', async () => {
  const screen = page()
  reloadTrend(screen, '')
  await settle()
  const shown = screen.state.period
  // One's own period names no bounds yet: nothing is asked.
  choosePeriod(screen, '', 7)
  expect(screen.state.period.index).toBe(7)
  expect(request).toHaveBeenCalledTimes(1)

  request.mockRejectedValue(new TransportFailure('timeout'))
  choosePeriod(screen, '', 5)
  expect(screen.state.period.index).toBe(5)
  await settle()
  // The whole period is compared, as the bounds have to come back along with the index.
  expect(screen.state.period).toEqual(shown)
  expect(toast).toHaveBeenCalledWith('似乎已经断开网络连接')

  toast.mockClear()
  reloadTrend(screen, '')
  await settle()
  // With curves on show, a failed reload leaves them there, so `isMissing` stays false.
  expect(screen.state).toMatchObject({ period: shown, isMissing: false })
  expect(toast).not.toHaveBeenCalled()
})

test('a late failure of the period chosen before changes nothing', async () => {
  const screen = page()
  const fail: (() => void)[] = []
  // Just the first request hangs; the second gets the usual reply and is on show before the first
  // one fails.
  request.mockImplementationOnce(
    () => new Promise((_, reject) => fail.push(() => reject(new TransportFailure('timeout')))),
  )
  choosePeriod(screen, '', 5)
  choosePeriod(screen, '', 6)
  await settle()
  fail[0]?.()
  await settle()
  expect(screen.state).toMatchObject({ period: { index: 6 }, shownPeriod: { index: 6 }, isMissing: false })
  expect(toast).not.toHaveBeenCalled()
})
