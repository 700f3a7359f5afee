/*
 * Mocks the update library so that an update is found each time, leaving `isInUse` alone to decide
 * about the restart.
 */
import { reloadAsync } from 'expo-updates'
import { updateAppLogic } from './appUpdate'

jest.mock('expo-updates', () => ({
  isEnabled: true,
  setExtraParamAsync: async () => {},
  checkForUpdateAsync: async () => ({ isAvailable: true }),
  fetchUpdateAsync: async () => {},
  reloadAsync: jest.fn(),
}))

test('an update restarts the app, but takes nobody out of a form', async () => {
  await updateAppLogic('key', () => true)
  expect(reloadAsync).not.toHaveBeenCalled()
  await updateAppLogic('key', () => false)
  // The count covers both runs.
  expect(reloadAsync).toHaveBeenCalledTimes(1)
})
