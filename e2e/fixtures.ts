import { spawn } from 'node:child_process'
import { join } from 'node:path'
import { createInterface } from 'node:readline'
import { test as base, expect } from '@playwright/test'
import type { Locator, Page, Route } from '@playwright/test'

export interface Account {
  phone: string
  password: string
  name: string
  /** How a login of this account ends, in words: "one company", "second factor" … */
  ends: string
}

interface Seen {
  method: string
  path: string
  query: Record<string, string>
  body: unknown
  token: string | null
}

/** The local service of one worker: tests never share their data. */
export class Service {
  constructor(readonly address: string) {}

  private async call<Answer>(method: string, path: string, body?: object): Promise<Answer> {
    const reply = await fetch(`${this.address}/_test/${path}`, {
      method,
      headers: body && { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    })
    if (!reply.ok) throw new Error(`${path}: ${reply.status} ${await reply.text()}`)
    return (await reply.json()) as Answer
  }

  reset = () => this.call('POST', 'reset', {})
  /** Long ids as texts, numbers as texts and `null` for what is empty, until the next reset. */
  beStrict = () => this.call('POST', 'strict', {})
  requests = () => this.call<Seen[]>('GET', 'requests')
  /** What the next call of that path gets: a status, a whole reply, a delay in ms, a dropped connection. */
  next = (
    path: string,
    what: { method?: string; times?: number; status?: number; reply?: unknown; delay?: number; drop?: boolean },
  ) => this.call('POST', 'next', { path, ...what })
  /** The `data` that this path answers from now on. */
  data = (path: string, data: unknown) => this.call('POST', 'data', { path, data })
  code = (phone: string) => this.call<unknown>('GET', `code?phone=${phone}`)
  accounts = () => this.call<Account[]>('GET', 'accounts')
  session = (phone: string, state: 'expired' | 'revoked') => this.call('POST', 'session', { phone, state })

  /** Tells the apps of that person of a change, sends them any text, or cuts their connections. */
  live = (phone: string, what: { event: string; data?: unknown } | { payload: string } | { drop: true }) =>
    this.call('POST', 'live', { phone, ...what })
  /** The apps that hear of changes. */
  listeners = () => this.call<{ client: string; token: string; topics: string[] }[]>('GET', 'live')

  /** A stored login as the app keeps it, without going through the login pages. */
  async login(who: string): Promise<string> {
    const accounts = await this.accounts()
    const account = accounts.find(({ name, phone, ends }) => [name, phone, ends].includes(who))
    if (!account) throw new Error(`No demo account ${who}: ${accounts.map(({ name }) => name).join()}`)
    const post = async (path: string, body: object, token?: string, method = 'POST') => {
      const reply = await fetch(`${this.address}/mapi${path}`, {
        method,
        headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
        ...(method === 'POST' && { body: JSON.stringify(body) }),
      })
      return ((await reply.json()) as { data: UserRecord }).data
    }
    const { phone, password } = account
    const user = await post('/v1/pub/login/password', {
      phone,
      password,
      status: 'LOGIN',
      captcha: '',
      device: 'ANDROID',
    })
    if (user.corp || !user.corporations?.length) return JSON.stringify(user)
    const entry = `/v1/personal/login/corp?phone=${phone}&corpId=${user.corporations[0]?.id}`
    return JSON.stringify(await post(entry, {}, user.token?.accessToken))
  }
}

interface UserRecord {
  corp?: unknown
  corporations?: { id: number }[]
  token?: { accessToken: string }
}

export interface Opening {
  /** A demo account by name, phone or the way its login ends; nobody when left out. */
  signedInAs?: string
  /** A page to open on top of the first one. */
  route?: string
  params?: object
  /** Values of the key-value store at start. */
  stored?: Record<string, string>
}

const patient = new WeakSet<Page>()

/** What has just appeared takes no presses for a moment: every tap waits for that, as people do. */
async function tapPatiently(page: Page) {
  if (patient.has(page)) return
  patient.add(page)
  await page.addLocatorHandler(page.getByTestId('press-guard').filter({ visible: true }).first(), () => settled(page))
}

/** Starts the app from stored values; every test but those of the login begins here. */
export async function openApp(page: Page, service: Service, { signedInAs, route, params, stored }: Opening = {}) {
  const values: Record<string, string> = {
    Key_First_EntryAPP: '1',
    before_version: '999999',
    key_Android_Auto_Start: '1',
  }
  if (signedInAs) values.user_data = await service.login(signedInAs)
  const all = { ...values, ...stored }
  await page.addInitScript((entries) => {
    if (sessionStorage.getItem('begun')) return
    sessionStorage.setItem('begun', '1')
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value)
  }, all)
  await tapPatiently(page)
  await page.goto(service.address)
  if (route) await openRoute(page, route, params)
}

/** Opens any page on top of the open ones, also those that nothing leads to. */
export async function openRoute(page: Page, route: string, params?: object) {
  await page.waitForFunction(
    ([name, given]) => (globalThis as { openRoute?(name: unknown, params: unknown): boolean }).openRoute?.(name, given),
    [route, params] as const,
  )
}

/** The routes on the stack, the page in sight last. */
export const openPages = (page: Page) =>
  page.evaluate(() => (globalThis as { openPages?(): { name: string }[] }).openPages?.().map(({ name }) => name))

/** Pages under the one in sight stay in the document. */
export const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true })

/** Chooses files of the local service from the album, in the sheet that asks for them. */
export async function fromAlbum(page: Page, ...files: string[]) {
  const chooser = page.waitForEvent('filechooser')
  await shown(page, '从相册中选取').tap()
  await (await chooser).setFiles(files.map((file) => join(__dirname, '../local-service/files', file)))
}

/**
 * What has just appeared takes no press for a moment. Taps on a locator wait for that by themselves; whoever presses a
 * place on the screen waits here first.
 */
export const settled = (page: Page) =>
  // Looked for with every frame: an assertion looks twice a second, and nearly every tap waits here.
  page.waitForFunction(() => !document.querySelector('[data-testid=press-guard]'))

/** For `page.route`: the service does what it is asked, but its answer gets lost. */
export async function answerGetsLost(route: Route) {
  await route.fetch()
  await route.abort()
}

/** Keeps the next answer from that path back, until the returned function lets it go and the page has drawn it. */
export async function holdAnswer(page: Page, path: string) {
  const address = new RegExp(`${path}(\\?|$)`)
  let letGo = () => {}
  const held = new Promise<void>((done) => (letGo = done))
  let isNext = true
  const keep = async (route: Route) => {
    if (!isNext) return route.fallback()
    isNext = false
    const response = await route.fetch()
    await held
    await route.fulfill({ response })
  }
  await page.route(address, keep)
  return async () => {
    const answer = page.waitForResponse(address)
    letGo()
    await (await answer).finished()
    await page.unroute(address, keep)
    await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))))
  }
}

/**
 * From now on time passes in the page by `page.clock.runFor` alone, however busy the machine is. Begins with
 * `page.clock.install()`; the leap ends what is still moving.
 */
export const stopClock = async (page: Page, leap = 10_000) =>
  page.clock.pauseAt((await page.evaluate(() => Date.now())) + leap)

/** Keeps a finger on something until that shows which it leads to. */
export async function hold(page: Page, target: Locator, shows: Locator) {
  await target.hover()
  await settled(page)
  await page.mouse.down()
  await expect(shows).toBeVisible()
  await page.mouse.up()
}

/**
 * The next thing that is sent to that path gets no answer, whether the service `has` it or not, and nothing can be read
 * from then on. The answer mends the line.
 */
export async function cutLine(page: Page, path: string, has: boolean) {
  let isCut = false
  const service = '**/mapi/**'
  const cut = async (route: Route) => {
    const request = route.request()
    const isIt = request.method() !== 'GET' && request.url().endsWith(path)
    if (isIt && has && !isCut) await route.fetch()
    isCut ||= isIt
    await (isCut ? route.abort() : route.continue())
  }
  await page.route(service, cut)
  return () => page.unroute(service, cut)
}

const unsure = (page: Page) => shown(page, '上次提交结果未知，请稍后重试，不会重复提交')

/** A page looks some seconds for what got no answer, then says that it can't know. */
export const toldUnsure = (page: Page) => expect(unsure(page).last()).toBeVisible({ timeout: 25_000 })

/** The same, until it can't come any more: from then on the next press sends. Begins with `page.clock.install()`. */
export async function lostForGood(page: Page) {
  await toldUnsure(page)
  await page.clock.fastForward(25_000)
  await expect(unsure(page)).toHaveCount(0)
}

/** Pulls down a list or page that stands at its top. */
export async function pullDown(page: Page) {
  await settled(page)
  await page.mouse.move(180, 250)
  await page.mouse.down()
  await page.mouse.move(180, 520, { steps: 10 })
  await page.mouse.up()
}

/** The app hears a device event, as from the service or from another page. */
export const emit = (page: Page, event: string, payload?: unknown) =>
  page.evaluate(
    ([name, carried]) => {
      const { deviceEvents } = globalThis as unknown as { deviceEvents: { emit(name: string, payload: unknown): void } }
      deviceEvents.emit(name as string, carried)
    },
    [event, payload],
  )

/** A local service on a free port, which also delivers the app of that folder or address. */
export async function startService(app: string): Promise<[Service, stop: () => void]> {
  const child = spawn(
    process.execPath,
    ['--import', 'tsx', 'local-service/main.ts', '--port', '0', '--test', '--app', app],
    { stdio: ['ignore', 'pipe', 'inherit'] },
  )
  const address = await new Promise<string>((found, failed) => {
    createInterface(child.stdout).on('line', (line) => {
      const [ready] = /http:\/\/127\.0\.0\.1:\d+/.exec(line) ?? []
      if (ready) found(ready)
    })
    child.on('exit', (code) => failed(new Error(`The local service ended with ${code}`)))
  })
  return [new Service(address), () => child.kill()]
}

/** With `test.use({ strict: true })` the service answers as demanding ones do; see `beStrict`. */
export const test = base.extend<{ service: Service; strict: boolean }, { running: Service }>({
  strict: [false, { option: true }],
  running: [
    // The test tool wants the first argument written as a pattern.
    async ({}, use) => {
      const outside = process.env.SERVICE_ADDRESS
      if (outside) return use(new Service(outside))
      const [service, stop] = await startService(process.env.APP_ADDRESS ?? 'dist/demo/web')
      await use(service)
      stop()
    },
    { scope: 'worker' },
  ],
  service: async ({ running, strict, browser }, use) => {
    await running.reset()
    if (strict) await running.beStrict()
    await use(running)
    // Windows that a test has opened itself would stay, and their apps go on asking the service of the next test.
    await Promise.all(browser.contexts().map((context) => context.close()))
  },
})

/** An id as a strict service sends it, with all its digits. */
export const longId = expect.stringMatching(/^8070\d{14}$/) as unknown

export { expect }
