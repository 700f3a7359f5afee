import { systemAlert } from '@/platform/systemAlert'
import { confirmLeave, once } from './forms'
import { holdHud } from './holdHud'

jest.mock('@/platform/systemAlert')

test('nobody is asked whether to leave what is just being sent', async () => {
  const leave = () => confirmLeave(() => {})
  const send = once(() => {
    const answered = holdHud()
    leave()
    answered()
  })
  await send()
  expect(systemAlert).not.toHaveBeenCalled()
  leave()
  expect(systemAlert).toHaveBeenCalledTimes(1)
})
