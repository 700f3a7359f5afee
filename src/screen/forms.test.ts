/*
 * Checks that leaving raises no question while a form is being sent, and does so afterwards.
 */
import { systemAlert } from '@/platform/systemAlert'
import { confirmLeave, once } from './forms'
import { holdHud } from './holdHud'

jest.mock('@/platform/systemAlert')

test('nobody is asked whether to leave what is just being sent', async () => {
  const close = jest.fn()
  const leave = () => confirmLeave(close)
  const send = once(() => {
    const answered = holdHud()
    leave()
    answered()
  })
  await send()
  expect(systemAlert).not.toHaveBeenCalled()
  // The same call now asks, and `close` waits for the answer.
  leave()
  expect(systemAlert).toHaveBeenCalledTimes(1)
  expect(close).not.toHaveBeenCalled()
})
