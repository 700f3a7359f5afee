import { format } from 'node:util'
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native/pure'
import { createElement } from 'react'
import { rootNavigation } from '@/screen/navigation'
import { device, memoryStore } from '@/service/device'
import type { RouteName } from '@/service/routes'
import type { UserData } from '@/service/UserData'
import { Client } from '../../../local-service/testClient'
import { pageLoader } from '../screens'

type Element = Exclude<ReturnType<typeof screen.toJSON>, null | unknown[]>
type Drawn = Element | string

/** All that is drawn, each with the kind of element in which it stands. */
function allDrawn(drawn: Drawn | Drawn[] | null, parent = ''): [Drawn, string][] {
  if (!drawn) return []
  if (Array.isArray(drawn)) return drawn.flatMap((each) => allDrawn(each, parent))
  return [[drawn, parent], ...(typeof drawn === 'string' ? [] : allDrawn(drawn.children, drawn.type))]
}

/** What ends the app on a phone, while the renderer of tests takes anything. */
function undrawable([drawn, parent]: [Drawn, string]) {
  if (typeof drawn !== 'string') return /^[a-z]/.test(drawn.type) ? [`Only browsers know <${drawn.type}>`] : []
  return parent === 'Text' ? [] : [`"${drawn}" stands in a ${parent}, not in a Text`]
}

/** The one input here opens the search at once: no keyboard stays open. */
const leadsOn = 'BusinessBuyList'

/** Under an input nothing may scroll that takes the first tap for the end of the typing. */
const takesTapAway = ([drawn]: [Drawn, string]) =>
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

/** Whoever comes first to an area loads its code, which takes long on a busy machine. */
jest.setTimeout(300_000)

const errors: string[] = []
let unanswered = 0

/** Waits until the service has answered all. */
async function settled() {
  for (let quiet = 0; quiet < 3; quiet = unanswered ? 0 : quiet + 1) {
    await act(() => new Promise<void>((done) => setTimeout(done, 10)))
  }
}

/** Starts the app as a phone does, with somebody signed in and a local service behind it. */
async function startApp(phone: string) {
  const client = await Client.start()
  process.env.EXPO_PUBLIC_API_HOST = client.address
  const { fetch } = globalThis
  globalThis.fetch = (...request) => {
    unanswered++
    return fetch(...request).finally(() => unanswered--)
  }
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(console, 'warn').mockImplementation()
  jest.spyOn(console, 'error').mockImplementation((...words) => errors.push(format(...words)))

  // What keeps the address of the service is loaded only now.
  const { start } = await import('../start')
  const { App } = await import('../App')
  const { keptLogin } = await import('@/service/keptLogin')
  device.credentials = device.tokens = memoryStore()
  await device.storage.set('Key_First_EntryAPP', '1')
  await device.storage.set('before_version', '1')
  await keptLogin.write((await client.enter(phone)) as UserData)
  start()
  await render(createElement(App))
  await settled()
  return client
}

/** Opens each of these pages alone, with what it takes. */
export function opens(phone: string, names: RouteName[]) {
  const timers = jest.spyOn(globalThis, 'setInterval')
  let client: Client
  beforeAll(async () => {
    client = await startApp(phone)
  })
  afterAll(async () => {
    const { MQTTClient } = await import('@/service/liveEvents')
    MQTTClient.close()
    await cleanup()
    for (const { value } of timers.mock.results) clearInterval(value as NodeJS.Timeout)
  })

  test.each(names)('%s', async (name) => {
    const { parameters } = await import('./parameters')
    errors.length = 0
    // A module that is missing is named here; the page would speak of the network.
    await pageLoader(name)()
    let params: object | undefined
    await act(async () => {
      params = (await parameters[name]?.()) ?? {}
    })
    await act(async () => rootNavigation.resetRoot({ routes: [{ name, params }] }))
    await settled()
    const drawn = allDrawn(screen.toJSON())
    const search = screen.queryAllByPlaceholderText(/./).find(({ props }) => props.returnKeyType === 'search')
    if (search) {
      fireEvent.changeText(search, '工')
      await settled()
      drawn.push(...allDrawn(screen.toJSON()))
    }
    const isEmpty = ([each]: [Drawn, string]) => typeof each === 'string' && nothing.test(each)
    const empty = beginsEmpty.includes(name) ? [] : drawn.filter(isEmpty).map(([text]) => text)
    expect([...errors, ...drawn.flatMap(undrawable), ...empty]).toEqual([])
    const hasInput = name !== leadsOn && drawn.some(([each]) => typeof each !== 'string' && each.type === 'TextInput')
    expect(hasInput && drawn.some(takesTapAway)).toBe(false)
  })

  test('the service reaches the app', async () => {
    expect(await client.test('live')).toHaveLength(1)
  })
}
