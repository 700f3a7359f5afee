import { format } from 'node:util'
import { act, cleanup, configure, render, screen } from '@testing-library/react-native/pure'
import { createElement } from 'react'
import { rootNavigation } from '@/screen/navigation'
import { device, memoryStore } from '@/service/device'
import type { RouteName, RouteParams } from '@/service/routes'
import type { UserData } from '@/service/UserData'
import { Client } from '../../../local-service/testClient'

type Tree = ReturnType<typeof screen.toJSON>
type Part = Exclude<Tree, null | unknown[]> | string
/** A part of what is drawn, with the kind of element in which it stands. */
export type Drawn = [part: Part, parent: string]

/** All that is drawn, from below to above. */
export function allDrawn(drawn: Tree | Part | Part[] = screen.toJSON(), parent = ''): Drawn[] {
  if (!drawn) return []
  if (Array.isArray(drawn)) return drawn.flatMap((each) => allDrawn(each, parent))
  return [[drawn, parent], ...(typeof drawn === 'string' ? [] : allDrawn(drawn.children, drawn.type))]
}

/** What ends the app on a phone or gets lost there, while the renderer of tests takes anything. */
export function undrawable([drawn, parent]: Drawn) {
  if (typeof drawn === 'string') return parent === 'Text' ? [] : [`"${drawn}" stands in a ${parent}, not in a Text`]
  // iOS opens none while another one leaves, and the app's toasts lie under each.
  if (drawn.type === 'Modal') return ['A pop-up is a window of the system']
  return /^[a-z]/.test(drawn.type) ? [`Only browsers know <${drawn.type}>`] : []
}

/** Whoever comes first to an area loads its code, which takes long on a busy machine. */
jest.setTimeout(300_000)
configure({ asyncUtilTimeout: 30_000 })

/** What React and the pages complained about. */
export const errors: string[] = []
let unanswered = 0

/** Waits until the service has answered all. */
export async function settled() {
  for (let quiet = 0; quiet < 3; quiet = unanswered ? 0 : quiet + 1) {
    await act(() => new Promise<void>((done) => setTimeout(done, 10)))
  }
}

/** Starts the app as a phone does, with somebody signed in and a local service behind it. */
async function startApp(phone: string) {
  const client = await Client.start()
  await client.post('/_test/strict', {})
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

/** The app runs for all tests of a file. Answers how its service is reached. */
export function runsApp(phone: string) {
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
  return () => client
}

/** Leaves this page alone in the app. */
export async function opened<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
  await act(async () => rootNavigation.resetRoot({ routes: [{ name, params }] }))
  await settled()
}
