import { act, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import type { ToastHandle } from './FadeToast'
import { ToastView } from './ToastView'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const after = (ms: number) => act(() => jest.advanceTimersByTime(ms))

test('a text that replaces another stays its full three seconds', () => {
  const toast = createRef<ToastHandle>()
  render(<ToastView ref={toast} />)
  act(() => toast.current?.show('已保存'))
  after(2000)
  act(() => toast.current?.show('已提交'))
  expect(screen.queryByText('已保存')).toBeNull()
  after(2900)
  expect(screen.getByText('已提交')).toBeOnTheScreen()
  after(200)
  expect(screen.toJSON()).toBeNull()
})
