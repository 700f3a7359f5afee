/*
 * Tests the ways into the app, from SMS code, password and second factor to new accounts, a WeChat
 * identity and the guide of the first start. The tests run on an extended test whose automatic
 * fixture gathers traces while they work and searches them for secrets at the end. A login by code
 * goes through askForCode, sentCode and typeCode in this order, and sentCode also adds the code to
 * the secrets. onPage compares the route stack, and restart reloads the page to see whether the
 * login holds.
 */
import type { Page } from '@playwright/test'
import { answerGetsLost, emit, expect, openApp, openPages, openRoute, stopClock, test as base } from './fixtures'
import type { Service } from './fixtures'

const password = 'fenvora123'

/** Every login ends with a look at what it may have left behind: no password and no code may be readable there. */
const test = base.extend<{ secrets: Set<string> }>({
  secrets: [
    async ({ page, service }, use) => {
      // The test gets this same set and adds codes and new passwords as they appear. The search
      // comes after the test body, so a secret added late is still looked for in the earliest
      // traces.
      const secrets = new Set([password])
      const traces: string[] = []
      // Both listeners are in place before the test opens the app, so its first messages and
      // addresses are recorded too.
      page.on('console', (line) => traces.push(line.text()))
      page.on('framenavigated', (frame) => traces.push(frame.url()))
      await use(secrets)
      // Runs after the test body while the page is still open; storage and history state are read
      // as the test left them.
      const kept = await page.evaluate(() =>
        JSON.stringify([{ ...localStorage }, { ...sessionStorage }, history.state]),
      )
      // What the app reports about visited pages leaves the browser, so it is searched as well.
      const visits = (await service.requests()).filter(({ path }) => path === '/v1/trace/visit')
      const all = [...traces, kept, page.url(), JSON.stringify(visits)].join('\n')
      // With no traces at all, the search below would pass without having looked at the console or
      // the addresses.
      expect(traces.length).toBeGreaterThan(0)
      for (const secret of secrets) expect(all).not.toContain(secret)
    },
    { auto: true },
  ],
})

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
/**
 * Compares the stack from bottom to top, so a login page left over below the current one fails the
 * test too.
 */
const onPage = (page: Page, ...routes: string[]) => expect.poll(() => openPages(page)).toEqual(routes)

async function askForCode(page: Page, phone: string) {
  await button(page, '手机号登录').tap()
  await page.getByLabel('手机号').fill(phone)
  await button(page, '下一步').tap()
  await expect(page.getByText('验证码已发送，请查收')).toBeVisible()
}

async function typeCode(page: Page, code: string) {
  await page.getByLabel('验证码').tap()
  await page.keyboard.type(code)
}

async function sentCode(service: Service, phone: string, secrets: Set<string>) {
  // The code may not exist yet when this is called, so it is polled for before it is read.
  await expect.poll(() => service.code(phone)).not.toBeNull()
  const code = String(await service.code(phone))
  secrets.add(code)
  return code
}

async function typeAccount(page: Page, phone: string, secret = password) {
  await page.getByLabel('账号').fill(phone)
  await page.getByLabel('密码', { exact: true }).fill(secret)
  await button(page, '进入Fenvora').tap()
}

/** Half a login is no login: the next start begins with the login again. */
async function restart(page: Page) {
  // Has to be read before the reload, which changes the stack. With MainTab open the login must
  // survive; from a page such as ChooseCompany the app must fall back to LoginIndex.
  const inside = (await openPages(page))?.includes('MainTab')
  await page.reload()
  await onPage(page, inside ? 'MainTab' : 'LoginIndex')
}

test.describe('where a login leads', () => {
  // What follows the phone and the label is the expected stack, bottom first. An account without a
  // company ends directly above LoginIndex, so the pages for phone and code must be gone by then.
  for (const [phone, ends, ...routes] of [
    ['13800000001', 'one company', 'MainTab'],
    ['13800000004', 'two companies', 'LoginIndex', 'LoginWithPhone', 'MessageAuthed', 'ChooseCompany'],
    ['13800000006', 'no company', 'LoginIndex', 'CompareLogined'],
    ['13800000007', 'half made', 'LoginIndex', 'LoginWithPhone', 'MessageAuthed', 'FinishLoginInfo'],
  ] as const) {
    test(`with an SMS code: ${ends}`, async ({ page, service, secrets }) => {
      await openApp(page, service)
      await askForCode(page, phone)
      await typeCode(page, await sentCode(service, phone, secrets))
      await onPage(page, ...routes)
      await restart(page)
    })
  }

  // The same accounts skip the code page here, except the one with a second factor: its correct
  // password leads only to MessageAuthed, and the restart shows that this is not yet a login.
  for (const [phone, ends, ...routes] of [
    ['13800000001', 'one company', 'MainTab'],
    ['13800000004', 'two companies', 'LoginIndex', 'LoginWithAccount', 'ChooseCompany'],
    ['13800000006', 'no company', 'LoginIndex', 'CompareLogined'],
    ['13800000005', 'second factor', 'LoginIndex', 'LoginWithAccount', 'MessageAuthed'],
  ] as const) {
    test(`with a password: ${ends}`, async ({ page, service }) => {
      await openApp(page, service)
      await button(page, '账号密码登录').tap()
      await typeAccount(page, phone)
      await onPage(page, ...routes)
      await restart(page)
    })
  }
})

test('a second factor wants its code, and the account is remembered', async ({ page, service, secrets }) => {
  const phone = '13800000005'
  await openApp(page, service)
  await button(page, '账号密码登录').tap()
  await typeAccount(page, phone, 'wrong123')
  await expect(page.getByText('账号或密码错误')).toBeVisible()
  await typeAccount(page, phone)
  await expect(page.getByText('+86 138*****05')).toBeVisible()
  // Leaves in the middle of the second factor. The account name must outlive this, while the login
  // has to start over.
  await restart(page)

  await button(page, '账号密码登录').tap()
  await expect(page.getByLabel('账号')).toHaveValue(phone)
  // Nothing is typed into the password field here. Enter sends what the field holds after the
  // restart, and that has to be enough to reach the second factor again.
  await page.getByLabel('密码', { exact: true }).press('Enter')
  // The code of the first try is no longer any good.
  await expect(page.getByText('+86 138*****05')).toBeVisible()
  await typeCode(page, await sentCode(service, phone, secrets))
  await onPage(page, 'MainTab')
})

test('a code goes out once, unless the connection was lost', async ({ page, service, secrets }) => {
  const phone = '13800000001'
  const login = '/v1/pub/login/captcha/'
  const logins = async () => (await service.requests()).filter(({ path }) => path === login).length
  await openApp(page, service)
  await askForCode(page, phone)
  const code = await sentCode(service, phone, secrets)
  // Changes only the last digit and keeps the length: a 3 becomes 4, and a 9 becomes 0 through the
  // remainder.
  const wrong = code.slice(0, 5) + ((Number(code[5]) + 1) % 10)

  await typeCode(page, wrong.slice(0, 5))
  // Five digits send nothing. The sixth sends the code without any button, which is why the steps
  // below only replace the last digit.
  expect(await logins()).toBe(0)
  await page.keyboard.type(wrong.slice(5))
  await expect(page.getByText('验证码错误')).toBeVisible()
  await page.getByLabel('验证码').tap()
  // Enters the same wrong code once more. This must not cause a request, or the count of 2 below,
  // one wrong and one lost, would come out as 3.
  await page.keyboard.press('Backspace')
  await page.keyboard.type(wrong.slice(5))
  await service.next(login, { drop: true })
  await page.keyboard.press('Backspace')
  await page.keyboard.type(code.slice(5))
  await expect(page.getByText('似乎已经断开网络连接')).toBeVisible()
  expect(await logins()).toBe(2)

  // The code is accepted, and then the way into the company is lost.
  const entry = '/v1/pub/login/corp'
  await service.next(entry, { drop: true })
  // Typing the last digit anew is the way to try again, although the code as a whole stays the
  // same.
  const typeAgain = async () => {
    await page.getByLabel('验证码').tap()
    await page.keyboard.press('Backspace')
    await page.keyboard.type(code.slice(5))
  }
  await typeAgain()
  await expect(page.getByRole('status').last()).toHaveText(/网络/)
  await expect.poll(async () => (await service.requests()).filter(({ path }) => path === entry).length).toBe(1)
  await typeAgain()
  await onPage(page, 'MainTab')
  // The third request is the one that was accepted. The last attempt only repeats the entry into
  // the company and does not send the used code again.
  expect(await logins()).toBe(3)
})

test('another code can be asked for after a minute', async ({ page, service }) => {
  // The clock must be replaced before the app opens, so that the countdown runs on it and not on
  // real time.
  await page.clock.install()
  await openApp(page, service)
  await askForCode(page, '13800000001')
  const again = button(page, '重新获取')
  await expect(again).toBeHidden()
  // A minute later the time stands still.
  await stopClock(page, 60_000)
  for (const round of [1, 2]) {
    await again.tap()
    await expect(again).toBeHidden()
    // One second brings 59S, 58 more bring 1S, and the last one completes the minute, after which
    // the button can be tapped in the next round.
    await page.clock.runFor(1000)
    await expect(page.getByText('59S', { exact: true })).toBeVisible()
    await page.clock.runFor(58_000)
    await expect(page.getByText('1S', { exact: true })).toBeVisible()
    await page.clock.runFor(1000)
    const sent = (await service.requests()).filter(({ path }) => path === '/v1/pub/captcha')
    // askForCode has already sent one, so there are 2 after the first round and 3 after the
    // second.
    expect(sent).toHaveLength(round + 1)
  }
  expect(await openPages(page)).toEqual(['LoginIndex', 'LoginWithPhone', 'MessageAuthed'])
})

test('an unknown phone gets an account, which takes its name and password later too', async ({
  page,
  service,
  secrets,
}) => {
  const phone = '13911112222'
  await openApp(page, service)
  // The first visit leaves after the code, without name or password. The second must be asked to
  // complete the account again instead of finding it finished or locked.
  for (const visit of ['left', 'finished']) {
    await askForCode(page, phone)
    await typeCode(page, await sentCode(service, phone, secrets))
    await expect(page.getByText('补全你的登录信息')).toBeVisible()
    if (visit === 'left') await restart(page)
  }
  const next = button(page, '下一步')
  await page.getByLabel('姓名').fill('罗一')
  // Refused are five characters, a hyphen and two entries that differ in the last character. The
  // final pair shows that the button comes back once both fields are right.
  for (const [first, second, ready] of [
    ['abc12', 'abc12', false],
    ['abc-123', 'abc-123', false],
    ['abc123', 'abc124', false],
    ['newpass789', 'newpass789', true],
  ] as const) {
    await page.getByLabel('登录密码').fill(first)
    await page.getByLabel('确认密码').fill(second)
    await expect(next).toBeEnabled({ enabled: ready })
  }
  secrets.add('newpass789')
  // Two disturbances in a row: answerGetsLost handles the first save only, and the password login
  // loses its connection once. A second tap with the same entries must finish the job, even if the
  // first save has already reached the service.
  await page.route('**/v1/pub/perfect', answerGetsLost, { times: 1 })
  await service.next('/v1/pub/login/password', { drop: true })
  await next.tap()
  await expect(page.getByText('似乎已经断开网络连接')).toBeVisible()
  await next.tap()
  await onPage(page, 'LoginIndex', 'CompareLogined')
  await restart(page)
  await button(page, '账号密码登录').tap()
  await typeAccount(page, phone, 'newpass789')
  await onPage(page, 'LoginIndex', 'CompareLogined')
})

test('a forgotten password is replaced', async ({ page, service, secrets }) => {
  const phone = '13800000002'
  await openApp(page, service)
  await button(page, '账号密码登录').tap()
  // Ten of the eleven digits, so the number has to be refused before a code is sent.
  await page.getByLabel('账号').fill(phone.slice(0, 10))
  await button(page, '忘记密码').tap()
  await expect(page.getByText('请输入正确的手机号')).toBeVisible()
  await page.getByLabel('账号').fill(phone)
  await button(page, '忘记密码').tap()
  await onPage(page, 'LoginIndex', 'LoginWithAccount', 'MessageAuthed')
  await typeCode(page, await sentCode(service, phone, secrets))
  await page.getByLabel('登录密码').fill('newpass789')
  await page.getByLabel('确认密码').fill('newpass789')
  secrets.add('newpass789')
  // Without a limit on times, answerGetsLost handles each reset request. The app must still return
  // to the login, where the old password fails and the new one works.
  await page.route('**/v1/pub/reset/pwd/v2', answerGetsLost)
  await button(page, '重置密码').tap()
  await onPage(page, 'LoginIndex', 'LoginWithAccount')
  await typeAccount(page, phone)
  await expect(page.getByText('账号或密码错误')).toBeVisible()
  await typeAccount(page, phone, 'newpass789')
  await onPage(page, 'MainTab')
})

async function logOut(page: Page) {
  await openRoute(page, 'SettingPage')
  await page.getByText('退出登录').tap()
  await button(page, '确定').tap()
  // After logging out the account login lies on top, so callers press Escape once to get back to
  // LoginIndex.
  await onPage(page, 'LoginIndex', 'LoginWithAccount')
  // The question takes the back key until it has faded.
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

test('a WeChat identity is bound to the phone that logs in next, and to no other', async ({
  page,
  service,
  secrets,
}) => {
  const identity = JSON.stringify({ openid: 'open-1', unionid: 'union-1' })
  // Gives the openid of each code login in the order of the requests, with an empty one for a
  // login that carried no identity.
  const bound = async () => {
    const logins = (await service.requests()).filter(({ path }) => path === '/v1/pub/login/captcha/')
    return logins.map(({ body }) => (body as { openid: string }).openid)
  }
  const login = async (phone: string) => {
    await page.getByLabel('手机号').fill(phone)
    await button(page, '下一步').tap()
    await typeCode(page, await sentCode(service, phone, secrets))
    await onPage(page, 'MainTab')
  }

  await openApp(page, service)
  // Text that does not parse, an object without a unionid, and null, which parses but has no
  // fields to read. Each must be reported and leave the login page usable.
  for (const answer of ['no JSON', '{"openid":"open-1"}', 'null']) {
    await expect(button(page, '手机号登录')).toBeVisible()
    await emit(page, 'WeChat_Login', answer)
    await expect(page.getByText('获取微信数据异常')).toBeVisible()
  }
  await emit(page, 'WeChat_Login', identity)
  await onPage(page, 'LoginIndex', 'LoginWithPhone')
  // Going back gives the identity up. The phone login that is then chosen by hand must not carry
  // it, hence the first empty entry in the list below.
  await page.keyboard.press('Escape')
  await button(page, '手机号登录').tap()
  await login('13800000003')
  await logOut(page)
  await page.keyboard.press('Escape')
  // This time the phone is entered directly on the page that the identity opened, so this login is
  // the one that binds it. The third login must be without it again.
  await emit(page, 'WeChat_Login', identity)
  await login('13800000001')
  await logOut(page)
  await page.keyboard.press('Escape')
  await button(page, '手机号登录').tap()
  await login('13800000002')
  expect(await bound()).toEqual(['', 'open-1', ''])
  await logOut(page)
  await restart(page)
  await expect(button(page, '手机号登录')).toBeVisible()
  // The second login has bound the identity, so it now leads to the main page without phone or
  // code.
  await emit(page, 'WeChat_Login', identity)
  await onPage(page, 'MainTab')
})

test('the agreements can be read, and a login needs consent', async ({ page, service }) => {
  await openApp(page, service)
  const consent = page.getByRole('checkbox')
  // The box is ticked from the start, as the other tests log in without touching it. This tap
  // takes the consent away.
  await consent.tap()
  // Neither button may leave the page; the links tapped below are still those of LoginIndex.
  for (const way of ['手机号登录', '账号密码登录']) await button(page, way).tap()
  await expect(page.getByText('请勾选同意《用户协议》《隐私政策》《免责条款》')).toBeVisible()
  for (const title of ['用户协议', '隐私政策', '免责条款']) {
    await page.getByRole('link', { name: title }).tap()
    await expect(page.frameLocator('iframe').getByRole('heading', { name: title, level: 1 })).toBeVisible()
    await page.keyboard.press('Escape')
    await onPage(page, 'LoginIndex')
  }
  await consent.tap()
  await button(page, '手机号登录').tap()
  await onPage(page, 'LoginIndex', 'LoginWithPhone')
})

test('the guide is swiped through once', async ({ page, service }) => {
  // Playwright's touchscreen can only tap, so the swipe goes through Chromium's DevTools protocol.
  const touch = await page.context().newCDPSession(page)
  const swipe = (xDistance: number) =>
    touch.send('Input.synthesizeScrollGesture', { x: 187, y: 400, xDistance, speed: 1500 })
  await openApp(page, service, { stored: { Key_First_EntryAPP: '' } })
  const enter = button(page, '立即体验')
  const bar = (index: number) => button(page, `第${index}页`)
  await expect(bar(1)).toHaveAttribute('aria-current', 'true')
  await swipe(-300)
  await expect(bar(2)).toHaveAttribute('aria-current', 'true')
  await swipe(-300)
  await expect(bar(2)).toBeHidden()
  // Swiping to the last page does not count as having seen the guide: after a reload it begins at
  // the first page again. Only the button there ends it, which the restart at the end confirms.
  await page.reload()
  await expect(bar(1)).toBeVisible()
  await swipe(-300)
  await swipe(-300)
  await enter.tap()
  await onPage(page, 'LoginIndex')
  await restart(page)
})
