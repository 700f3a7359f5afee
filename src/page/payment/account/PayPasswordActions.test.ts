/*
 * Tests that a first pay password with an unknown outcome does not get in the way of a later try.
 */
import { untilEnded } from '@/screen/untilEnded'
import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import { session } from '@/service/session'
import { createAppStore } from '@/store/createAppStore'
import { setPayPassword } from './PayPasswordActions'

test('whoever may have set his first pay password is asked for it when he sets one again', async () => {
  jest.useFakeTimers()
  session.accessToken = 'token'
  const lost = new TransportFailure('unreachable')
  const { dispatch, getState } = createAppStore()
  // The user info is lost as well as the request itself, so nothing can tell whether the password
  // was set.
  const user = jest.spyOn(Api, 'getUserInfo').mockRejectedValue(lost)
  jest.spyOn(Api, 'setPayPassword').mockRejectedValue(lost)
  await untilEnded(dispatch(setPayPassword('654321', { state: {} })))
  // Setting the password still fails from here on; only the user info answers. Its value must
  // reach the store.
  user.mockResolvedValue({ code: 200, data: { tradePassEmpty: false } as never })
  await dispatch(setPayPassword('123456', { state: {} }))
  expect(getState().userReducer.userInfo).toMatchObject({ tradePassEmpty: false })
})
