import { systemAlert } from '@/platform/systemAlert'
import { confirmLeave, once } from './forms'
import { holdHud } from './holdHud'
import { wasSentToLook } from './submitOnce'

jest.mock('@/platform/systemAlert')
jest.mock('./submitOnce')

test('nobody is asked whether to leave what is just being sent, or when sent to look elsewhere', async () => {
  const close = jest.fn()
  const leave = () => confirmLeave(close)
  const send = once(() => {
    const answered = holdHud()
    leave()
    answered()
  })
  await send()
  expect(systemAlert).not.toHaveBeenCalled()
  leave()
  expect(systemAlert).toHaveBeenCalledTimes(1)
  expect(close).not.toHaveBeenCalled()
  jest.mocked(wasSentToLook).mockReturnValue(true)
  leave()
  expect(systemAlert).toHaveBeenCalledTimes(1)
  expect(close).toHaveBeenCalledTimes(1)
})
