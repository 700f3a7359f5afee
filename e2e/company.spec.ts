/*
 * Drives the app in a browser through the ways into a company: creating one, choosing among
 * several, applying to join, logging in through a company, and passing a second factor. The tests
 * compare what the user sees with the stack of open pages, with the user data in localStorage and
 * with the requests that the service recorded. Failures are arranged on the service or on the
 * page's routes before the press that meets them, so that order must stay. Reloads in between show
 * which steps survive a restart.
 */
import type { Page } from '@playwright/test'
import { answerGetsLost, expect, openApp, openPages, openRoute, stopClock, test } from './fixtures'
import type { Service } from './fixtures'

const password = 'fenvora123'
/**
 * The number decides where a login leads: to CompareLogined without a company, to ChooseCompany
 * with several, to MessageAuth when a code is asked for.
 */
const noCompany = '13800000006'
const twoCompanies = '13800000004'
const secondFactor = '13800000005'

/** Pages under the one in sight stay in the document. */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true })
/**
 * Playwright refuses to act on several matches, so the text has to occur in just one visible
 * element.
 */
const tap = (page: Page, text: string) => shown(page, text).tap()
/**
 * Compares the whole stack, lowest page first, so a page wrongly left open underneath fails the
 * check too.
 */
const isAt = (page: Page, ...pages: string[]) => expect.poll(() => openPages(page)).toEqual(pages)

/**
 * Starts on the first login page and returns right after the last press. Callers wait for the page
 * they expect.
 */
async function logIn(page: Page, phone: string) {
  await tap(page, '账号密码登录')
  await page.getByLabel('账号').fill(phone)
  await page.getByLabel('密码').fill(password)
  await tap(page, '进入Fenvora')
}

/**
 * Reads once, without polling, so wait for the page after the login first. A missing or empty
 * entry gives undefined.
 */
const company = (page: Page) =>
  page.evaluate(() => (JSON.parse(localStorage.getItem('user_data') || '{}') as { corp?: { name: string } }).corp?.name)

/**
 * Keeps the service's order, which lets callers take the latest request with at(-1).
 */
const sent = async (service: Service, path: string) => (await service.requests()).filter((each) => each.path === path)

test('a user without a company creates one and is in it from then on', async ({ page, service }) => {
  await openApp(page, service)
  await logIn(page, noCompany)
  await isAt(page, 'LoginIndex', 'CompareLogined')
  // A login that has not reached a company does not outlast a reload, hence the second login.
  await page.reload()
  await isAt(page, 'LoginIndex')
  await logIn(page, noCompany)

  await tap(page, '创建一个企业')
  const create = page.getByRole('button', { name: '进入Fenvora' })
  await page.getByLabel('企业名称').fill('湖州一木工程有限公司 ')
  // Blanks alone don't count as a short name: the button stays disabled although the full name is
  // filled in.
  await page.getByLabel('企业简称').fill('  ')
  await expect(create).toBeDisabled()
  await page.getByLabel('企业简称').fill('一木工程')
  await create.tap()
  await isAt(page, 'MainTab')
  const [request] = await sent(service, '/v1/corp')
  // The full name goes out with its trailing blank, and the fields left alone go out as empty
  // strings.
  const names = { fullName: '湖州一木工程有限公司 ', name: '一木工程', logo: '', serviceTel: '' }
  expect(request?.body).toMatchObject(names)
  await page.reload()
  await isAt(page, 'MainTab')
  expect(await company(page)).toBe('一木工程')
})

test('a company whose founding got no answer is entered with the next press', async ({ page, service }) => {
  await openApp(page, service)
  await logIn(page, noCompany)
  await tap(page, '创建一个企业')
  const found = async (fullName: string) => {
    await page.getByLabel('企业名称').fill(fullName)
    await page.getByLabel('企业简称').fill('一木工程')
    await page.getByRole('button', { name: '进入Fenvora' }).tap()
  }
  await found('杭州牧云信息科技有限公司')
  await expect(shown(page, '该企业已存在')).toBeVisible()
  // The pattern ends after corp, so it leaves /v1/corp/joined alone; that request is made to fail
  // separately. Both hold for one request, and the press after them goes through.
  await page.route(/\/v1\/corp$/, answerGetsLost, { times: 1 })
  await service.next('/v1/corp/joined', { drop: true })
  await found('湖州一木工程有限公司')
  await expect(shown(page, '创建失败')).toBeVisible()
  await found('湖州一木工程有限公司')
  await isAt(page, 'MainTab')
  expect(await company(page)).toBe('一木工程')
})

test('one of several companies is entered after the login, another one later', async ({ page, service }) => {
  await openApp(page, service)
  await logIn(page, twoCompanies)
  await isAt(page, 'LoginIndex', 'LoginWithAccount', 'ChooseCompany')
  await page.reload()
  await isAt(page, 'LoginIndex')
  await logIn(page, twoCompanies)

  // Both addresses fail once, so the first press can't get in by either. The list has to stay
  // usable for the second.
  for (const path of ['/v1/personal/login/corp', '/v1/pub/login/corp']) await service.next(path, { drop: true })
  await tap(page, '杭州栖木装饰工程有限公司')
  await expect(shown(page, '似乎已经断开网络连接')).toBeVisible()
  await tap(page, '杭州栖木装饰工程有限公司')
  await isAt(page, 'MainTab')
  expect(await company(page)).toBe('栖木装饰')

  await openRoute(page, 'SettingPage')
  await tap(page, '进入其他企业')
  await isAt(page, 'MainTab', 'SettingPage', 'ChooseCompany')
  // Counted before the press: an equal number afterwards proves that picking the current company
  // sends nothing.
  const before = (await service.requests()).length
  await tap(page, '杭州栖木装饰工程有限公司')
  await expect(shown(page, '已登录该企业')).toBeVisible()
  expect(await service.requests()).toHaveLength(before)
  await tap(page, '浙江衡屿建设工程有限公司')
  await isAt(page, 'MainTab')
  expect((await sent(service, '/v1/personal/login/corp')).at(-1)).toMatchObject({ query: { phone: twoCompanies } })

  // What the new company's page asks for goes out with its own token.
  const { accessToken } = await page.evaluate(
    () => (JSON.parse(localStorage.getItem('user_data') ?? '') as { token: { accessToken: string } }).token,
  )
  // Polled because the request may go out after the page is in place. The latest one counts, as
  // earlier ones belong to the company before.
  await expect.poll(async () => (await sent(service, '/v1/personal/info/v2')).at(-1)?.token).toBe(accessToken)
  await page.reload()
  await isAt(page, 'MainTab')
  expect(await company(page)).toBe('衡屿建设')
})

test('a user asks to join a company and follows the application', async ({ page, service }) => {
  await openApp(page, service)
  await logIn(page, noCompany)
  await tap(page, '加入一个企业')
  const search = page.getByPlaceholder('请输入企业全称')
  await search.pressSequentially('杭州')
  await expect(shown(page, '杭州牧云信息科技有限公司')).toBeVisible()
  // Typed behind what is there already, so the latest search has to ask for 杭州湾 and not for the
  // new character alone.
  await search.pressSequentially('湾')
  await expect.poll(async () => (await sent(service, '/v1/pub/corp/list/light')).at(-1)?.query.name).toBe('杭州湾')
  await tap(page, '杭州牧云信息科技有限公司')

  const popup = page.getByRole('dialog')
  const remark = popup.getByPlaceholder('附言')
  // Exactly 20 characters, so the one typed behind them is the 21st and brings up the limit
  // message.
  const words = '我是设计师，希望加入贵公司的设计团队。。'
  await remark.fill(words)
  await remark.press('End')
  await remark.pressSequentially('多')
  await expect(page.getByText('最多输入20个字')).toBeVisible()
  // Escape leaves the popup itself open: its own close button is tapped next.
  await page.keyboard.press('Escape')
  await popup.getByRole('button', { name: '关闭' }).tap()
  await expect(popup).toHaveCount(0)
  await tap(page, '杭州松禾建筑设计有限公司')
  // The remark outlives the popup and goes along to another company. That it equals the 20
  // characters also shows that the 21st was not taken.
  await expect(remark).toHaveValue(words)
  await popup.getByText('提交申请').tap()
  await expect(shown(page, '申请已提交')).toBeVisible()
  await isAt(page, 'LoginIndex', 'CompareLogined')
  expect((await sent(service, '/v1/pub/corp/join'))[0]?.body).toMatchObject({ name: '郑可欣', remark: words })

  await service.next('/v1/corp/join/page', { drop: true })
  await tap(page, '历史加入申请')
  await expect(shown(page, '网络突然开小差了')).toBeVisible()
  await page.getByRole('button', { name: '重新加载' }).tap()
  await expect(shown(page, '杭州松禾建筑设计有限公司')).toBeVisible()
  await expect(shown(page, '审核中')).toHaveCount(1)
  await expect(shown(page, '岗位已招满，欢迎下次申请')).toHaveCount(2)
})

test('a sent application closes only its own page, a refused one closes none', async ({ page, service }) => {
  // Installed before the app loads, so that the app's timers run on the clock the test moves.
  await page.clock.install()
  await openApp(page, service)
  await logIn(page, noCompany)
  const apply = async () => {
    await tap(page, '加入一个企业')
    await page.getByPlaceholder('请输入企业全称').fill('牧云')
    await tap(page, '杭州牧云信息科技有限公司')
  }
  await apply()
  await stopClock(page)
  await tap(page, '提交申请')
  // An assertion would wait until presses are taken again: by then the page has closed itself.
  await page.waitForFunction(() => document.body.innerText.includes('申请已提交'))
  await page.clock.runFor(1000)
  // The page is left with only 1000 ms run on the stopped clock. A close still pending from it
  // would then hit the search page that apply opens anew.
  await page.keyboard.press('Escape')
  await page.clock.resume()
  await apply()
  await tap(page, '提交申请')
  await expect(shown(page, '您已提交过申请，请等待审核')).toBeVisible()
  // Leaves time for a delayed close, which must not happen after a refusal.
  await page.clock.runFor(1600)
  await isAt(page, 'LoginIndex', 'CompareLogined', 'SearchCompany')
})

async function select(page: Page, name: string) {
  // The first four characters are enough to search: 浙江衡屿 for 浙江衡屿建设工程有限公司.
  await page.getByPlaceholder('请输入您所在的企业全称').fill(name.slice(0, 4))
  await tap(page, name)
  await page.getByRole('button', { name }).tap()
}
const account = (page: Page) => page.getByPlaceholder('输入账号')
const secret = (page: Page) => page.getByPlaceholder('请输入密码')

test('the login through a company remembers company and user', async ({ page, service }) => {
  await openApp(page, service, { route: 'Login' })
  await isAt(page, 'LoginIndex', 'Login', 'SelectCompany')
  await select(page, '浙江衡屿建设工程有限公司')
  await isAt(page, 'LoginIndex', 'Login')

  const login = page.getByRole('button', { name: '登录', exact: true })
  await login.tap()
  await expect(shown(page, '手机号不合法')).toBeVisible()
  await account(page).fill('13800000002')
  // Leaving the account field moves the focus on to the password.
  await account(page).blur()
  await expect(secret(page)).toBeFocused()
  await login.tap()
  await expect(page.getByText('请输入密码')).toBeVisible()
  await secret(page).fill('wrong456')
  await login.tap()
  await expect(shown(page, '账号或密码错误')).toBeVisible()
  await service.next('/gateway/m/login', { drop: true })
  await secret(page).fill(password)
  await login.tap()
  await expect(shown(page, '似乎已经断开网络连接')).toBeVisible()
  await login.tap()
  await isAt(page, 'MainTab')
  expect(await company(page)).toBe('衡屿建设')
  // The password must not stand in localStorage as typed, although the form offers it again after
  // the reload below.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(password)

  await page.reload()
  await openRoute(page, 'Login')
  await expect(account(page)).toHaveValue('13800000002')
  await expect(secret(page)).toHaveValue(password)
  await tap(page, '切换公司')
  await select(page, '杭州栖木装饰工程有限公司')
  // The remembered account belongs to the company left behind, so switching empties the field.
  await expect(account(page)).toHaveValue('')
})

test('a second factor stands between the password and the company', async ({ page, service }) => {
  await page.clock.install()
  await openApp(page, service, { route: 'SelectCompany' })
  const enter = async () => {
    await select(page, '浙江衡屿建设工程有限公司')
    await account(page).fill(secondFactor)
    await secret(page).fill(password)
    await secret(page).press('Enter')
    await isAt(page, 'LoginIndex', 'SelectCompany', 'Login', 'MessageAuth')
  }
  await enter()
  await page.reload()
  await isAt(page, 'LoginIndex')
  await openRoute(page, 'SelectCompany')
  await enter()

  await tap(page, '认证')
  await expect(page.getByText('请输入验证码')).toBeVisible()
  await tap(page, '获取验证码')
  await expect(shown(page, '验证码已发送，请查收')).toBeVisible()
  await page.clock.runFor(2000)
  // Any value from 50 to 59 will do, because the installed clock also runs on by itself between
  // the steps.
  await expect(shown(page, /重新获取\(5\ds\)/)).toBeVisible()
  await page.clock.runFor(60_000)
  await expect(shown(page, '获取验证码')).toBeVisible()

  const code = page.getByPlaceholder('请输入验证码')
  await code.fill('nonono')
  await tap(page, '认证')
  await expect(shown(page, '验证码错误')).toBeVisible()
  // The code is fetched only now, after the wrong one was refused, so that refusal must not use up
  // the right one.
  await code.fill(String(await service.code(secondFactor)))
  await tap(page, '认证')
  await isAt(page, 'MainTab')
  await openRoute(page, 'Login')
  await expect(account(page)).toHaveValue(secondFactor)
})
