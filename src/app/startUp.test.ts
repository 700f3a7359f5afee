/*
 * Starts the app twice within one program run and checks that the second start adds no listeners.
 */
import { onNetworkLost } from '@/platform/network'
import { deviceEvents } from '@/service/events'
import { createAppStore } from '@/store/createAppStore'
import { startUp } from './startUp'

jest.mock('@/platform/network')
jest.mock('@/platform/appUpdate')

test('an app that Android draws anew in its running program hears everything once', async () => {
  const listen = jest.spyOn(deviceEvents, 'listen')
  const { dispatch } = createAppStore()
  expect(await startUp(dispatch)).toBe('WelcomeGuide')
  const heard = listen.mock.calls.length
  expect(await startUp(dispatch)).toBe('WelcomeGuide')
  // Without this, a count of zero would let the next check pass although nothing had been listened
  // to.
  expect(heard).toBeGreaterThan(0)
  expect(listen).toHaveBeenCalledTimes(heard)
  expect(onNetworkLost).toHaveBeenCalledTimes(1)
})
