/*
 * Opens three pages made by pageOf in a real stack, with mocked loaders: one page throws while
 * drawing, one fails to load its data, one works. Both failing pages are first opened without
 * params, then the throwing one is opened with params, mended and loaded again.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/component/base/Text'
import { useLoaded } from '@/component/page/useLoaded'
import { rootNavigation } from '@/screen/navigation'
import { pageOf } from './pageOf'

/**
 * Read at every drawing, so setting it to false lets the retry succeed.
 */
let broken = true
function mockSettingPage() {
  if (broken) throw new Error('no settings')
  return <Text>消息通知</Text>
}
function MockNotice() {
  const asksForNothing = () => {
    throw new Error('no id')
  }
  return useLoaded(asksForNothing).covers
}
const mockOther = () => <Text>合同列表</Text>
// Jest lifts this call above the imports. The mock components are looked up when a loader runs, by
// which time they have been assigned.
jest.mock('./screens', () => ({
  pageLoader: (name: string) => async () =>
    ({ SettingPage: mockSettingPage, NoticeDetail: MockNotice })[name] ?? mockOther,
}))

const Stack = createNativeStackNavigator()

test('a page that breaks leaves the others alone; it can be tried again if it was told what to show', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  await render(
    <NavigationContainer ref={rootNavigation}>
      <Stack.Navigator initialRouteName="ContractList">
        <Stack.Screen name="ContractList" component={pageOf('ContractList')} />
        <Stack.Screen name="SettingPage" component={pageOf('SettingPage')} />
        <Stack.Screen name="NoticeDetail" component={pageOf('NoticeDetail')} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // Without params the page offers no retry text, just that nothing was found.
  for (const name of ['SettingPage', 'NoticeDetail']) {
    await act(async () => rootNavigation.navigate(name))
    expect(screen.getByText('没有找到要显示的内容')).toBeTruthy()
    await act(async () => rootNavigation.goBack())
  }
  // Even an empty object counts as having been told what to show.
  await act(async () => rootNavigation.navigate('SettingPage', {}))
  expect(screen.getByText('系统出错，请重试')).toBeTruthy()
  broken = false
  await act(async () => fireEvent.press(screen.getByText('重新加载')))
  expect(screen.getByText('消息通知')).toBeTruthy()
  await act(async () => rootNavigation.goBack())
  expect(screen.getByText('合同列表')).toBeTruthy()
})
