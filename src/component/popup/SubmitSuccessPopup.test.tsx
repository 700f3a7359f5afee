/*
 * Checks the count-down of `SubmitSuccessPopup` on a fake clock: when its title changes, and that
 * it hands over once for each showing, sooner at a press and not at all after unmounting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { PopupHost } from './popupLayer'
import { SubmitSuccessPopup } from './SubmitSuccessPopup'
import type { TextPopupHandle } from './useTextPopup'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Inside `act`, so that the state set by the timers is drawn before the next check.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

function open(text?: string) {
  const back = jest.fn()
  const popup = createRef<TextPopupHandle>()
  render(<SubmitSuccessPopup ref={popup} backWithSuc={back} />, { wrapper: PopupHost })
  const show = () => act(() => popup.current?.show(text))
  show()
  return { back, show }
}

// Blank text must give way to the standard message. The first step takes 1200 ms and the other two
// 1000 each, so the hand-over comes after 3200.
test('counts down and hands over once, at every showing', () => {
  const { back, show } = open('  ')
  expect(screen.getByText('提交成功，请耐心等待审批')).toBeTruthy()
  for (const [ms, title] of [
    [1199, '返回(3)'],
    [1, '返回(2)'],
    [1000, '返回(1)'],
  ] as const) {
    wait(ms)
    expect(screen.getByText(title)).toBeTruthy()
  }
  wait(1000)
  expect(back).toHaveBeenCalledTimes(1)
  show()
  expect(screen.getByText('返回(3)')).toBeTruthy()
  wait(10_000)
  expect(back).toHaveBeenCalledTimes(2)
})

// One press falls within the first step, the other after the title has changed once.
test.each([100, 1500])('a press after %p ms hands over at once and ends the count-down', (ms) => {
  const { back } = open('新增成功')
  wait(ms)
  const button = screen.getByText(/返回/)
  fireEvent.press(button)
  expect(back).toHaveBeenCalledTimes(1)
  wait(10_000)
  expect(back).toHaveBeenCalledTimes(1)
})

test('calls nothing more once its page is gone', () => {
  const { back } = open()
  screen.unmount()
  wait(10_000)
  expect(back).not.toHaveBeenCalled()
})
