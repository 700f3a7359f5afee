/*
 * Mounts a sample page in a real navigator and checks `useScreen` through it. While drawing, the
 * page puts its handle into `detail` and `handles`, so a test can use it as an action or a late
 * reply would, even after the page is gone. What the page starts on opening reports to `heard`,
 * which tells what ran and in which order. Before each test the shared records are cleared and the
 * page is opened with id 7.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen as shown } from '@testing-library/react-native'
import { useImperativeHandle } from 'react'
import type { ReactNode, Ref } from 'react'
import { Provider } from 'react-redux'
import { legacy_createStore } from 'redux'
import { Text } from '@/component/base/Text'
import { deviceEvents } from '@/service/events'
import { rootNavigation } from './navigation'
import { useScreen } from './useScreen'
import type { Screen } from './useScreen'

interface Detail {
  title: string
  amount: number
}
type Menu = { show(): string }

const Stack = createNativeStackNavigator()
let detail: Screen<Detail, { id: number }> & { bankMenu: Menu }
let handles: unknown[]
let openings: number
const heard = jest.fn()

function BankMenu({ ref }: { ref: Ref<Menu> }) {
  useImperativeHandle(ref, () => ({ show: () => 'shown' }))
  return null
}

function ContractDetail() {
  const [state, screen] = useScreen<Detail, { id: number }, { bankMenu: Menu }>(
    ({ id }) => ({ title: `合同${id}`, amount: 0 }),
    (opened) => {
      openings++
      opened.listen('Notify_Refresh_Contract_List', () => heard('event'))
      opened.later(1000, () => heard('later'))
      opened.every(1000, () => heard('tick'))
      opened.setState({ amount: 5 })
    },
  )
  detail = screen
  // One entry per drawing: a set of them has size 1 only if the handle's identity never changed.
  handles.push(screen)
  return (
    <>
      <Text>
        {state.title}: {state.amount}
      </Text>
      <Text>编号{screen.params.id}</Text>
      <BankMenu ref={screen.part('bankMenu')} />
    </>
  )
}

const Nothing = () => null
const pages: ReactNode = (
  <Stack.Navigator initialRouteName="ContractList">
    <Stack.Screen name="ContractList" component={Nothing} />
    <Stack.Screen name="ContractDetail" component={ContractDetail} />
    <Stack.Screen name="ContractRemark" component={Nothing} />
  </Stack.Navigator>
)

beforeEach(async () => {
  // The fake clock has to be there before the page opens, since opening already starts a timeout
  // and an interval.
  jest.useFakeTimers()
  heard.mockClear()
  handles = []
  openings = 0
  await render(
    <Provider store={legacy_createStore(() => ({}))}>
      <NavigationContainer ref={rootNavigation}>{pages}</NavigationContainer>
    </Provider>,
  )
  await act(async () => rootNavigation.navigate('ContractDetail', { id: 7 }))
})
afterEach(() => jest.useRealTimers())

test('a page opens once, draws its state, and keeps one handle that always tells the latest', async () => {
  expect(shown.getByText('合同7: 5')).toBeTruthy()
  await act(async () => {
    detail.setState({ amount: 8 })
    // Read before the next drawing: `setState` replaces the state at once, so the following patch
    // builds on amount 8.
    expect(detail.state).toEqual({ title: '合同7', amount: 8 })
    detail.setState({ title: '采购合同' })
  })
  expect(shown.getByText('采购合同: 8')).toBeTruthy()
  // The initial state isn't made again for new params: id 9 shows only in `params` and what is
  // drawn from them.
  await act(async () => rootNavigation.setParams({ id: 9 }))
  expect(detail.params).toEqual({ id: 9 })
  expect(shown.getByText('编号9')).toBeTruthy()
  expect(openings).toBe(1)
  expect(new Set(handles).size).toBe(1)
  expect(detail.bankMenu.show()).toBe('shown')
})

test('what a page started ends with it, and late replies change nothing', async () => {
  await act(async () => jest.advanceTimersByTime(1000))
  deviceEvents.emit('Notify_Refresh_Contract_List')
  // Both timers are due at 1000 ms, and the timeout runs first because it was started first.
  expect(heard.mock.calls.flat()).toEqual(['later', 'tick', 'event'])
  await act(async () => detail.navigation.goBack())
  expect(detail.isGone).toBe(true)
  detail.setState({ amount: 99 })
  detail.later(10, () => heard('too late'))
  await act(async () => detail.navigation.push('ContractRemark', { title: '' }))
  detail.listen('Notify_Refresh_Contract_List', () => heard('too late'))
  // An interval that had outlived the page would add five ticks here, and the count of three would
  // fail.
  await act(async () => jest.advanceTimersByTime(5000))
  deviceEvents.emit('Notify_Refresh_Contract_List')
  expect(detail.state.amount).toBe(5)
  expect(rootNavigation.getCurrentRoute()?.name).toBe('ContractList')
  expect(heard).toHaveBeenCalledTimes(3)
})
