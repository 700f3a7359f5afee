/*
 * Moves a fake clock to 5 and then 11 minutes, on either side of the ten minutes that a kept
 * identity lasts.
 */
import { keepWeChatIdentity, waitingWeChatIdentity } from './weChatIdentity'

test('a WeChat identity waits some minutes for its phone, no longer', () => {
  jest.useFakeTimers({ now: 0 })
  const identity = { openid: 'open-1', unionid: 'union-1' }
  keepWeChatIdentity(identity)
  jest.setSystemTime(5 * 60_000)
  expect(waitingWeChatIdentity()).toEqual(identity)
  jest.setSystemTime(11 * 60_000)
  expect(waitingWeChatIdentity()).toEqual({ openid: '', unionid: '' })
})
