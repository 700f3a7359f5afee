/*
 * Plays refusals and lost answers to `sendOnce` through two mocks, one that sends and one that
 * tells whether the form has arrived. Mock results are queued and used up in call order. Each test
 * makes its own form, because `sendOnce` remembers forms by object identity.
 */
import { TransportFailure } from '@/service/ApiReply'
import { arrivedText, sendOnce } from './sendOnce'

const reply = { code: 200, data: null }
const send = jest.fn()
const hasArrived = jest.fn()
const submit = (form: object) => sendOnce(form, send, hasArrived).catch((failure: unknown) => failure)

beforeEach(() => jest.resetAllMocks())

test('only after a lost answer a form asks first, and sends again what has not arrived', async () => {
  const form = {}
  const lost = new TransportFailure('timeout')
  send.mockRejectedValueOnce({ code: 500, msg: '服务繁忙' }).mockRejectedValueOnce(lost).mockRejectedValueOnce(lost)
  await submit(form)
  expect(hasArrived).not.toHaveBeenCalled()
  const [unknown, no, yes] = [() => Promise.reject(lost), async () => false, async () => true]
  for (const known of [unknown, no, unknown, unknown, yes]) hasArrived.mockImplementationOnce(known)
  // The first press sends, and nobody can tell; the second hears no, sends and is lost again; the
  // third can't find out, so it sends nothing; the fourth hears yes. With the refused one that
  // makes three sends and five questions.
  for (const outcome of [lost, lost, lost, reply]) expect(await submit(form)).toEqual(outcome)
  expect([send.mock.calls.length, hasArrived.mock.calls.length]).toEqual([3, 5])
})

test('what has arrived counts as answered, and the next matter of the form is sent', async () => {
  const form = {}
  send.mockRejectedValueOnce(new TransportFailure('unreachable')).mockResolvedValueOnce('next')
  hasArrived.mockResolvedValueOnce(true)
  expect(await submit(form)).toEqual(reply)
  expect(await submit(form)).toBe('next')
})

test.each([false, true])('a form that was changed before it showed as sent is known as such: %s', async (isChanged) => {
  const lost = new TransportFailure('timeout')
  const form = { state: { amount: '100' } }
  send.mockRejectedValueOnce(lost)
  hasArrived.mockRejectedValueOnce(lost).mockResolvedValueOnce(true)
  expect(await submit(form)).toBe(lost)
  // A new state object in both runs: with '100' it is alike field by field, so only '50' counts as
  // a change.
  form.state = { amount: isChanged ? '50' : '100' }
  expect(await submit(form)).toEqual(reply)
  expect(arrivedText(form, '新增成功') !== '新增成功').toBe(isChanged)
})
