import { act, fireEvent, screen } from '@testing-library/react-native/pure'
import type { RouteName } from '@/service/routes'
import { pageLoader } from '../screens'
import { allDrawn, errors, opened, runsApp, settled, undrawable } from './runApp'
import type { Drawn } from './runApp'

/** The one input here opens the search at once: no keyboard stays open. */
const leadsOn = 'BusinessBuyList'

/** Under an input nothing may scroll that takes the first tap for the end of the typing. */
const takesTapAway = ([drawn]: Drawn) =>
  typeof drawn !== 'string' && drawn.type === 'RCTScrollView' && !drawn.props.keyboardShouldPersistTaps

/** The words of a page that has nothing to show. */
const nothing = /^ ?(暂无(数据|记录|.*信息)|没有找到|没有加载出来|您没有查看权限|系统出错|网络)/
/** Here nothing stands until the user has searched or filed something. */
const beginsEmpty: RouteName[] = [
  'ApplyJoinHistory',
  'ContactsSearch',
  'NewPurchasePay',
  'SearchReceipt',
  'SearchResultList',
  'TestComponent',
]

/** Opens each of these pages alone, with what it takes. */
export function opens(phone: string, names: RouteName[]) {
  const client = runsApp(phone)

  test.each(names)('%s', async (name) => {
    const { parameters } = await import('./parameters')
    errors.length = 0
    // A module that is missing is named here; the page would speak of the network.
    await pageLoader(name)()
    let params: object | undefined
    await act(async () => {
      params = (await parameters[name]?.()) ?? {}
    })
    await opened(name, params)
    const drawn = allDrawn()
    const isEmpty = ([each]: Drawn) => typeof each === 'string' && nothing.test(each)
    const empty = beginsEmpty.includes(name) ? [] : drawn.filter(isEmpty).map(([text]) => text)
    const search = screen.queryAllByPlaceholderText(/./).find(({ props }) => props.returnKeyType === 'search')
    if (search) {
      fireEvent.changeText(search, '工')
      await settled()
      drawn.push(...allDrawn())
    }
    expect([...errors, ...drawn.flatMap(undrawable), ...empty]).toEqual([])
    const hasInput = name !== leadsOn && drawn.some(([each]) => typeof each !== 'string' && each.type === 'TextInput')
    expect(hasInput && drawn.some(takesTapAway)).toBe(false)
  })

  test('the service reaches the app', async () => {
    expect(await client().test('live')).toHaveLength(1)
  })
}
