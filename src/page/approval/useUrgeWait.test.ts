/*
 * Checks the countdown on the urge button with a faked clock: when it starts, what it says and
 * when the button is ready again. Each test renders the hook, lets time pass in act() and compares
 * title and waiting state as one text.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useUrgeWait } from './useUrgeWait'

const now = new Date('2024-03-05T08:00:00+08:00').getTime()
const minute = 60_000
const bar = (lastUrgeTime?: number) => renderHook(useUrgeWait, { initialProps: lastUrgeTime })
type Bar = ReturnType<typeof bar>
const shown = ({ result: { current } }: Bar) => `${current.title}${current.waits ? ' (waits)' : ''}`
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))

beforeEach(() => jest.useFakeTimers({ now }))
afterEach(() => jest.useRealTimers())

test('the button counts the rest of the hour down and is ready again', () => {
  // 30 seconds of the hour are left. The title stays plain until the first tick, though the button
  // waits already.
  const urged = bar(now - 59.5 * minute)
  expect(shown(urged)).toBe('催办 (waits)')
  pass(1000)
  expect(shown(urged)).toBe('00:29后可再次催办 (waits)')
  pass(28_000)
  expect(shown(urged)).toBe('00:01后可再次催办 (waits)')
  pass(1000)
  expect(shown(urged)).toBe('催办')
  expect([shown(bar(now - 61 * minute)), shown(bar())]).toEqual(['催办', '催办'])
})

test('an urge starts a whole hour, by the clock also after the phone has slept', () => {
  const urging = bar()
  act(() => urging.result.current.setLastRemindTime(Date.now()))
  pass(1000)
  expect(shown(urging)).toBe('59:59后可再次催办 (waits)')
  // Moves the clock without running timers, like a sleeping phone. The next tick must then show
  // 29:59, not 59:58.
  jest.setSystemTime(now + 30 * minute)
  pass(1000)
  expect(shown(urging)).toBe('29:59后可再次催办 (waits)')
})

test('the first urge time that it is given counts, later ones do not', () => {
  const late = bar()
  late.rerender(now - 10 * minute)
  pass(1000)
  expect(shown(late)).toBe('49:59后可再次催办 (waits)')
  // Were this time taken over, about 10 minutes would be left instead of 49:58.
  late.rerender(now - 50 * minute)
  pass(1000)
  expect(shown(late)).toBe('49:58后可再次催办 (waits)')
})
