/*
 * Drives the date picker through its wheels with a fake clock: a held wheel, one that settles, one
 * still spinning at "确定", and a second showing. Wheels count from the left as year 0, month 1, day
 * 2, and their rows from zero.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { ScrollView } from 'react-native'
import type { PopupHandle } from '@/component/popup/Popup'
import { PopupHost } from '@/component/popup/popupLayer'
import { DateWheelPicker } from './DateWheelPicker'

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-15T10:00') }))

const wheel = (index: number) => screen.UNSAFE_getAllByType(ScrollView)[index]!
const scroll = (index: number, rows: number) =>
  fireEvent.scroll(wheel(index), { nativeEvent: { contentOffset: { y: rows * 44 } } })
const day = (date: string) => new Date(`${date}T00:00`).getTime()

test('takes the row on which a wheel settles, and on "确定" the one that a spinning wheel shows', () => {
  const picker = createRef<PopupHandle>()
  const picked = jest.fn()
  render(<DateWheelPicker ref={picker} selectDate={picked} />, { wrapper: PopupHost })
  const confirm = () => fireEvent.press(screen.getByText('确定'))

  act(() => picker.current?.show())
  // While the finger is down the wheel must not settle, however long it takes: the month stays
  // March, which has a 31st. Once let go on row 5 it turns to June, and the 31st goes.
  fireEvent(wheel(1), 'scrollBeginDrag')
  scroll(1, 5.4)
  act(() => jest.advanceTimersByTime(500))
  expect(screen.getByText('31日')).toBeTruthy()
  fireEvent(wheel(1), 'scrollEndDrag')
  scroll(1, 5)
  act(() => jest.advanceTimersByTime(500))
  expect(screen.queryByText('31日')).toBeNull()
  // No time passes before "确定", so the day wheel has not settled; row 9 is the 10th.
  scroll(2, 9)
  confirm()
  expect(picked).toHaveBeenLastCalledWith(day('2026-06-10'))

  act(() => picker.current?.show())
  confirm()
  expect(picked).toHaveBeenLastCalledWith(day('2026-03-15'))
})
