/*
 * Checks how secretSettings sorts the outcomes of its request, with HttpClient.sendRequest
 * replaced by one prepared outcome per call.
 */
import { TransportFailure } from './ApiReply'
import { HttpClient } from './HttpClient'
import { secretSettings } from './secretSettings'

test('a host without secrets gives none, a lost connection is no such host', async () => {
  const asked = jest.spyOn(HttpClient, 'sendRequest')
  asked.mockResolvedValueOnce({ code: 200, data: { weChatAppId: 'wx1' } })
  expect(await secretSettings()).toEqual({ weChatAppId: 'wx1' })
  // The plain object stands for a refusal by the service itself: not being a TransportFailure, it
  // counts as a host that was reached.
  const withoutThem = [
    { code: 404, msg: '没有' },
    new TransportFailure('status', 404),
    new TransportFailure('unreadable'),
  ]
  for (const failure of withoutThem) {
    asked.mockRejectedValueOnce(failure)
    expect(await secretSettings()).toEqual({})
  }
  asked.mockRejectedValueOnce(new TransportFailure('unreachable'))
  await expect(secretSettings()).rejects.toMatchObject({ kind: 'unreachable' })
})
