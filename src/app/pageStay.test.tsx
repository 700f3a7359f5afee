/*
 * Drives pageStay through a real navigation container with fake timers and collects what reaches
 * Api.userTrace. The steps share one running count and one page stack, so their order matters:
 * first without reporting, then with it, then changes that must stay silent, and last the two
 * switches that turn reports off.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { rootNavigation } from '@/screen/navigation'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import { takeTokens } from '@/service/session'
import { createAppStore } from '@/store/createAppStore'
import { pageStay } from './pageStay'
import { startAgainWith } from './rootStack'

const Stack = createNativeStackNavigator()
const Nothing = () => null

test('each push and pop tells the page left, the page entered and the stay, while the token is valid', async () => {
  jest.useFakeTimers()
  const sent = jest.spyOn(Api, 'userTrace').mockResolvedValue({ code: 200, data: null })
  // Empties the list of calls as it reads, so each check sees just the traces since the one
  // before.
  const traces = () => sent.mock.calls.splice(0).map(([trace]) => trace as Record<string, unknown>)
  const { dispatch } = createAppStore()
  takeTokens({ accessToken: 'a1', refreshToken: 'r1' })
  await render(
    <NavigationContainer ref={rootNavigation} onReady={pageStay.begin} onStateChange={() => pageStay.changed(dispatch)}>
      <Stack.Navigator initialRouteName="ContractList">
        {['ContractList', 'ContractDetail'].map((name) => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // Android may draw the app a second time.
  pageStay.begin()
  // The time passes first and the change follows, so the stay belongs to the page being left.
  const after = (ms: number, change: () => void) =>
    act(async () => {
      jest.advanceTimersByTime(ms)
      change()
    })
  const open = () => rootNavigation.navigate('ContractDetail', { password: 'secret' })
  const close = () => rootNavigation.goBack()

  await after(500, open)
  await after(500, close)
  expect(traces()).toEqual([])

  pageStay.report()
  // The count grows in steps of 100: 2350 ms hold 23 full ticks, hence 2300.
  await after(2350, open)
  await after(1000, close)
  expect(traces()).toMatchObject([
    { fromPage: 'ContractList', toPage: 'ContractDetail', fromStay: 2300, device: 'ANDROID', params: null },
    { fromPage: 'ContractDetail', toPage: 'ContractList', fromStay: 1000, params: null },
  ])

  await after(100, open)
  // Neither this nor the restart below is traced: new params leave the depth as it is, and the
  // restart is marked as unreported.
  await after(100, () => rootNavigation.setParams({ id: 1 }))
  await after(100, () => startAgainWith('ContractList'))
  expect(traces()).toHaveLength(1)

  // Each switch is tested alone, with the other one still allowing reports.
  Constants.Token_Valid = false
  await after(100, open)
  Constants.Token_Valid = true
  pageStay.stopReporting()
  await after(100, close)
  expect(traces()).toEqual([])
  jest.useRealTimers()
})
