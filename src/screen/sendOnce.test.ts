import { TransportFailure } from '@/service/ApiReply'
import { sendOnce } from './sendOnce'

const reply = { code: 200, data: null }
const send = jest.fn()
const hasArrived = jest.fn()
const submit = (form: object) => sendOnce(form, send, hasArrived).catch((failure: unknown) => failure)

test('only after a lost answer a form asks first, and sends again what has not arrived', async () => {
  const form = {}
  const lost = new TransportFailure('timeout')
  send.mockRejectedValueOnce({ code: 500, msg: '服务繁忙' }).mockRejectedValueOnce(lost).mockRejectedValueOnce(lost)
  await submit(form)
  await submit(form)
  expect(hasArrived).not.toHaveBeenCalled()
  hasArrived.mockResolvedValueOnce(false).mockRejectedValueOnce(lost).mockResolvedValueOnce(true)
  expect(await submit(form)).toBe(lost)
  expect(await submit(form)).toBe(lost)
  expect(await submit(form)).toEqual(reply)
  expect([send.mock.calls.length, hasArrived.mock.calls.length]).toEqual([3, 3])
})
