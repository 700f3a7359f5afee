/*
 * Checks through `ToastView`, on a faked clock, when a toast is announced, replaced and removed.
 */
import { act, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { AccessibilityInfo } from 'react-native'
import type { ToastHandle } from './FadeToast'
import { ToastView } from './ToastView'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Inside `act`, so that what a timer sets is drawn before the next check.
 */
const after = (ms: number) => act(() => jest.advanceTimersByTime(ms))

test('a text that replaces another is said too, and stays its full three seconds', () => {
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibility')
  const toast = createRef<ToastHandle>()
  render(<ToastView ref={toast} />)
  act(() => toast.current?.show('已保存'))
  after(2000)
  act(() => toast.current?.show('已提交'))
  expect(screen.queryByText('已保存')).toBeNull()
  expect(said.mock.calls).toEqual([['已保存'], ['已提交']])
  // 4900 ms after the first text: its timer, due at 3000, would have removed the second one if it
  // had not been cleared.
  after(2900)
  expect(screen.getByText('已提交')).toBeOnTheScreen()
  after(200)
  expect(screen.toJSON()).toBeNull()
})

test('a long text stays for ten seconds', () => {
  const toast = createRef<ToastHandle>()
  render(<ToastView ref={toast} />)
  // 600 characters at 200 ms each would be 120 seconds, so this meets the limit of 10.
  act(() => toast.current?.show('无法提交'.repeat(150)))
  after(9900)
  expect(screen.getByText(/无法提交/)).toBeOnTheScreen()
  after(200)
  expect(screen.toJSON()).toBeNull()
})
