/*
 * Drives the ticker with fake timers and records the index it reports at each move.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Text } from '@/component/base/Text'
import { VerticalTicker } from './VerticalTicker'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const after = (ms: number) => act(() => jest.advanceTimersByTime(ms))

test('the lines follow one another without end, also after they were drawn anew or replaced', () => {
  const seen: number[] = []
  const ticker = (...data: string[]) => (
    <VerticalTicker
      data={data}
      delay={2000}
      duration={400}
      onChange={(index) => seen.push(index)}
      renderContentItem={(text) => <Text>{text}</Text>}
    />
  )
  render(ticker())
  after(5000)
  expect(seen).toEqual([])

  screen.rerender(ticker('放假', '报销', '检查'))
  after(1900)
  screen.rerender(ticker('放假', '报销', '升级'))
  // Now at 9300 ms. Moves start near 2000, 4400, 6800 and 9200, so replacing a line at 1900 did
  // not restart the wait.
  after(7400)
  expect(seen).toEqual([1, 2, 0, 1])
  expect(screen.getByText('升级')).toBeTruthy()
  expect(screen.queryByText('检查')).toBeNull()

  screen.rerender(ticker('年会'))
  // The changed count restarts the ticker; a single line follows itself, giving 0 twice.
  after(4900)
  expect(seen.slice(4)).toEqual([0, 0])
})
