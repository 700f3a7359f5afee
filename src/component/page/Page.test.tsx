/*
 * Checks that the back key follows the page in sight while other pages stay mounted below it. A
 * list stands in for the system's back handlers, and real navigation opens the pages that register
 * there.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { BackHandler } from 'react-native'
import { openRoute, rootNavigation } from '@/screen/navigation'
import { Page } from './Page'

const Stack = createNativeStackNavigator()
type BackKey = Parameters<typeof BackHandler.addEventListener>[1]
const backKeys: BackKey[] = []
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, handler) => {
  backKeys.push(handler)
  return { remove: () => void backKeys.splice(backKeys.indexOf(handler), 1) }
})
/**
 * Asks the newest handler first and stops at the first that returns true, as the system does.
 */
const pressBackKey = () => act(() => void [...backKeys].reverse().find((handler) => handler({} as never)))

test('the back key does what the arrow of the page in sight does', async () => {
  const asked: string[] = []
  const form = (name: string) => () => <Page title={name} back={() => asked.push(name)} />
  render(
    <NavigationContainer ref={rootNavigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="NewBorrow" component={form('first')} />
        <Stack.Screen name="SettingPage" component={form('second')} />
        <Stack.Screen name="BorrowList" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await act(async () => void openRoute('SettingPage'))
  fireEvent.press(screen.getByRole('button', { name: '返回' }))
  // The first form is still mounted and registered, but without the focus it returns false and
  // leaves the key to others.
  pressBackKey()
  expect(asked).toEqual(['second', 'second'])

  // A page without a way of its own is closed, and the one below it asks nothing.
  await act(async () => void openRoute('BorrowList'))
  // This page was given no back, so its handler declines and the navigation's own one closes it.
  pressBackKey()
  expect(asked).toHaveLength(2)
  expect(rootNavigation.getCurrentRoute()?.name).toBe('SettingPage')
})
