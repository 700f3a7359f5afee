/*
 * Moves through a real stack of pages and two tab bars and checks which pages stay open after each
 * move. The pages share one component, which leaves its navigation in `held` under the name of its
 * route. `start` clears the records and mounts the stack, so it comes first in a test; `from` then
 * makes a move as a given page and answers the names on the stack. What is shown inside a tab bar
 * is read from `rootNavigation`, because the stack names just the bar.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer, useNavigation, useRoute } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { useEffect } from 'react'
import { openPages, openRoute, outerNavigation, pageNavigation, rootNavigation } from './navigation'
import type { LibraryNavigation, Navigation } from './navigation'

const Stack = createNativeStackNavigator()
const Tab = createBottomTabNavigator()
/** The pages of this test stand for any: they take what their areas' pages would not. */
type Open = (name: string, params?: object) => void
/**
 * The names and parameters are loosened to plain strings and objects; the rest of `Navigation`
 * keeps its types.
 */
type AnyNavigation = Omit<Navigation, 'navigate' | 'push'> & { navigate: Open; push: Open }
let held: Record<string, AnyNavigation>
/**
 * The names in the order in which pages were mounted. A page that is returned to adds nothing,
 * which is how a test tells it from one opened anew.
 */
let mounts: string[]

function Page() {
  const library = useNavigation() as unknown as LibraryNavigation
  const { name } = useRoute()
  // Two pages of one name share this entry, and the one drawn last has it.
  held[name] = pageNavigation(() => library) as AnyNavigation
  // `void` drops the number that `push` returns, since an effect may return nothing but a cleanup
  // function.
  useEffect(() => void mounts.push(name), [name])
  return null
}

const tabs = (names: string[]) =>
  function Tabs() {
    return (
      <Tab.Navigator>
        {names.map((name) => (
          <Tab.Screen key={name} name={name} component={Page} />
        ))}
      </Tab.Navigator>
    )
  }
/**
 * Both bars have Home, Approval, Contacts and Mine. Report is on this one alone and Work on the
 * other alone, so these two names show which bar was chosen.
 */
const MainTab = tabs(['Home', 'Approval', 'Report', 'Contacts', 'Mine'])
const EmployeeTab = tabs(['Home', 'Approval', 'Work', 'Contacts', 'Mine'])

async function start(initialRouteName: string) {
  held = {}
  mounts = []
  await render(
    <NavigationContainer ref={rootNavigation}>
      <Stack.Navigator initialRouteName={initialRouteName}>
        <Stack.Screen name="MainTab" component={MainTab} />
        <Stack.Screen name="EmployeeTab" component={EmployeeTab} />
        {['LoginIndex', 'LoginWithAccount', 'ContractList', 'ContractDetail', 'EditContract', 'ProjectList'].map(
          (name) => (
            <Stack.Screen key={name} name={name} component={Page} />
          ),
        )}
      </Stack.Navigator>
    </NavigationContainer>,
  )
}

/** Runs it from the page and answers the names on the stack. */
async function from(page: string, run: (navigation: AnyNavigation) => void) {
  // The entry outlives its page, so a test can also make a move from a page that is already
  // closed.
  const navigation = held[page]
  // A tab is first mounted when it is shown, so one that was not visited yet has no entry.
  if (!navigation) throw new Error(`${page} was never open`)
  // `act` lets the move and the drawings it causes finish before the stack is read.
  await act(async () => run(navigation))
  return openPages().map((route) => route.name)
}

test('an open page is returned to, keeps what it holds and gets the new parameters beside the old', async () => {
  await start('ContractList')
  await from('ContractList', (page) => page.navigate('ContractDetail', { id: 7, tab: 'plan' }))
  await from('ContractDetail', (page) => page.navigate('EditContract', { id: 7 }))
  expect(await from('EditContract', (page) => page.navigate('ContractDetail', { tab: 'log' }))).toEqual([
    'ContractList',
    'ContractDetail',
  ])
  // `id` is left from the first opening, and `tab` has changed from plan to log.
  expect(rootNavigation.getCurrentRoute()?.params).toEqual({ id: 7, tab: 'log' })
  expect(mounts).toEqual(['ContractList', 'ContractDetail', 'EditContract'])
  // `push` opens a second ContractDetail above the first, where `navigate` would return to it.
  expect(await from('ContractDetail', (page) => page.push('ContractDetail', { id: 8 }))).toHaveLength(3)
})

test('a page that answers its opener opens anew, and once for a double tap', async () => {
  jest.spyOn(console, 'warn').mockImplementation() // Callbacks are no serializable parameters.
  await start('EditContract')
  await from('EditContract', (page) => page.navigate('ContractDetail'))
  // The function among the parameters makes the difference: EditContract is open at the bottom of
  // the stack, yet a new one is opened above.
  const edit = (page: AnyNavigation) => page.navigate('EditContract', { saved() {} })
  const opened = ['EditContract', 'ContractDetail', 'EditContract']
  expect(await from('ContractDetail', edit)).toEqual(opened)
  // ContractDetail is covered by now, so its second call leaves the stack as it is.
  expect(await from('ContractDetail', edit)).toEqual(opened)
})

test('a tab name closes the pages above the tabs and shows that tab', async () => {
  await start('MainTab')
  await from('Home', (page) => page.navigate('ContractList'))
  expect(await from('ContractList', (page) => page.navigate('Approval', { mineApply: true }))).toEqual(['MainTab'])
  expect(rootNavigation.getCurrentRoute()).toMatchObject({ name: 'Approval', params: { mineApply: true } })
  await from('Approval', (page) => page.navigate('Home'))
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Home')
  await from('Home', (page) => page.navigate('Approval'))
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Approval')
})

test('a tab is looked for on the topmost open tab bar that has it', async () => {
  await start('MainTab')
  // MainTab has no Work, so EmployeeTab is opened above it.
  await from('Home', (page) => page.navigate('Work'))
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Work')
  expect(await from('Work', (page) => page.push('ProjectList'))).toEqual(['MainTab', 'EmployeeTab', 'ProjectList'])
  // Mine is on both bars. The upper one is taken, so just ProjectList is closed.
  expect(await from('ProjectList', (page) => page.navigate('Mine'))).toEqual(['MainTab', 'EmployeeTab'])
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Mine')
  // Report is not on the upper bar, so that bar is closed too, down to the one that has it.
  expect(await from('Mine', (page) => page.navigate('Report'))).toEqual(['MainTab'])
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Report')
})

test('a page closes itself only while it is on top', async () => {
  await start('ContractList')
  await from('ContractList', (page) => page.navigate('ContractDetail'))
  await from('ContractDetail', (page) => page.navigate('EditContract'))
  // ContractDetail lies under EditContract, and its `goBack` must not close the page above it.
  expect(await from('ContractDetail', (page) => page.goBack())).toHaveLength(3)
  expect(await from('EditContract', (page) => page.goBack())).toHaveLength(2)
  // EditContract is closed already. A late second call, with `goBack` or with `pop`, must not take
  // ContractDetail along.
  expect(await from('EditContract', (page) => page.goBack())).toHaveLength(2)
  expect(await from('EditContract', (page) => page.pop(1))).toHaveLength(2)
  expect(await from('ContractDetail', (page) => page.goBack())).toEqual(['ContractList'])
  // The last page of the stack stays open.
  expect(await from('ContractList', (page) => page.goBack())).toEqual(['ContractList'])
})

test('a page that is covered opens nothing, an answer from another app does', async () => {
  await start('ContractList')
  await from('ContractList', (page) => page.navigate('EditContract'))
  const outer = outerNavigation as AnyNavigation
  expect(await from('ContractList', (page) => page.push('ProjectList'))).toHaveLength(2)
  // `from` needs a page that was open, but the function ignores it: `outerNavigation` belongs to
  // no page, so it does not matter that ContractList is covered.
  expect(await from('ContractList', () => outer.push('ProjectList'))).toHaveLength(3)
  expect(await from('ContractList', () => outer.navigate('EditContract'))).toEqual(['ContractList', 'EditContract'])
})

test('a reset leaves the named pages, mounted anew, the last on top', async () => {
  await start('MainTab')
  await from('Home', (page) => page.navigate('ContractList'))
  // Home is covered by ContractList here, and its `reset` works all the same, unlike `push` and
  // `goBack` from a covered page.
  expect(await from('Home', (page) => page.reset('LoginIndex', 'LoginWithAccount'))).toEqual([
    'LoginIndex',
    'LoginWithAccount',
  ])
  expect(rootNavigation.getCurrentRoute()?.name).toBe('LoginWithAccount')
  expect(await from('LoginWithAccount', (page) => page.goBack())).toEqual(['LoginIndex'])
  await act(async () => (openRoute as Open)('ContractDetail', { id: 1 }))
  expect(rootNavigation.getCurrentRoute()).toMatchObject({ name: 'ContractDetail', params: { id: 1 } })
})

test('what has come to its end is closed: an open page is returned to, another one takes its place', async () => {
  await start('ProjectList')
  const done = ['ContractDetail', 'EditContract'] as const
  // Leaves ProjectList, ContractDetail and EditContract on the stack. It starts from ProjectList,
  // which has to be on top.
  const enter = async () => {
    await from('ProjectList', (page) => page.push('ContractDetail', { id: 7 }))
    await from('ContractDetail', (page) => page.push('EditContract'))
  }
  await enter()
  // ContractList is not open, so it takes the place of the two pages named in `done`; ProjectList
  // is not among them and stays.
  expect(await from('EditContract', (page) => page.backTo('ContractList', done))).toEqual([
    'ProjectList',
    'ContractList',
  ])
  await from('ContractList', (page) => page.goBack())
  await enter()
  // ContractDetail is open, so the pages above it are closed and it keeps its `id` of 7.
  expect(await from('EditContract', (page) => page.backTo('ContractDetail'))).toEqual(['ProjectList', 'ContractDetail'])
  expect(rootNavigation.getCurrentRoute()?.params).toEqual({ id: 7 })
})
