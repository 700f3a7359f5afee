/*
 * Follows a user through login, the home page, its tabs and the web pages opened from it, and
 * checks what is drawn as well as which calls reach the service. `isAt` compares the whole stack
 * of pages from the bottom up, so a page too many fails just like a missing one. `loads` reads the
 * service's log of the running test, where the order of calls counts. Replies and data are set
 * before the event, pull or reload that is to meet them.
 */
import type { Page } from '@playwright/test'
import { emit, expect, openApp, openPages, pullDown, shown, test } from './fixtures'
import type { Service } from './fixtures'

const tab = (page: Page, name: string) => page.getByRole('tab', { name })
const isAt = (page: Page, ...pages: string[]) => expect.poll(() => openPages(page)).toEqual(pages)

const news = '/v1/personal/home/notify'
const company = '/v1/personal/home/asset/info'
const count = '/v1/process/count'
/**
 * Leaves out all other calls, which may fall anywhere between these two, and keeps the order in
 * which the service received them.
 */
const loads = async (service: Service) =>
  (await service.requests()).map(({ path }) => path).filter((path) => path === news || path === company)

test('a login leads to a home page that is alive, and a log-out away from it', async ({ page, service }) => {
  await openApp(page, service)
  await shown(page, '账号密码登录').tap()
  await page.getByLabel('账号').fill('13800000001')
  await page.getByLabel('密码').fill('fenvora123')
  await shown(page, '进入Fenvora').tap()
  await isAt(page, 'MainTab')
  await expect(shown(page, '衡屿建设')).toBeVisible()
  await expect(shown(page, /· 关于本月报销截止时间的通知/).first()).toBeVisible()
  await expect(shown(page, '唐雨桐申请加入企业')).toBeVisible()
  await expect(shown(page, '项目付款')).toBeVisible()
  // One pair exactly: a home page that loaded twice after the login would show here.
  expect(await loads(service)).toEqual([news, company])

  await tab(page, '我的').tap()
  await expect(shown(page, '138****0001')).toBeVisible()
  await shown(page, '设置').tap()
  await shown(page, '退出登录').tap()
  await shown(page, '确定').last().tap()
  await isAt(page, 'LoginIndex', 'LoginWithAccount')
  // Starts the app again from its store. Had the log-out left the login there, this start would
  // not end at the login page.
  await page.reload()
  await isAt(page, 'LoginIndex')
})

test('the badge follows the service', async ({ page, service }) => {
  // A name given as a string matches as a part, so the tab is found with and without a number
  // before its label.
  const badge = tab(page, '审批')
  // 99 is the last count written out, 100 becomes "99+", and 0 shows no badge at all.
  for (const [audit, text] of [
    [5, '5审批'],
    [99, '99审批'],
    [100, '99+审批'],
    [0, '审批'],
  ] as const) {
    await service.data(count, { audit })
    // The count is set before the app starts, so the first start already meets it. Later rounds
    // only reload, which keeps the stored login.
    if (audit === 5) await openApp(page, service, { signedInAs: 'one company' })
    else await page.reload()
    await expect(badge).toHaveText(text)
  }
})

test('live events and pulling down load anew, each in its order, and keep what a failure does not bring', async ({
  page,
  service,
}) => {
  await openApp(page, service, { signedInAs: 'one company' })
  const message = shown(page, '唐雨桐申请加入企业')
  await expect(message).toBeVisible()
  await tab(page, '报表').tap()
  await emit(page, 'Notify_Home_Data')
  await emit(page, 'notify.update')
  // Either event loads both parts, news first, even with another tab in sight. With the pair from
  // the start that makes six calls.
  await expect.poll(() => loads(service)).toEqual([news, company, news, company, news, company])

  await tab(page, 'Fenva').tap()
  // Two kinds of failure at once: a lost connection, and an answer that carries an error code and
  // a message for the user.
  await service.next(company, { drop: true })
  await service.next(news, { reply: { code: 500, msg: '消息服务维护中', data: null } })
  await pullDown(page)
  await expect(shown(page, '消息服务维护中')).toBeVisible()
  // Skips the six calls from above. Pulling down asks in the other order, company before news.
  expect((await loads(service)).slice(6)).toEqual([company, news])
  await expect(message).toBeVisible()
  await expect(shown(page, '关于本月报销截止时间的通知').first()).toBeVisible()

  // Null is an answer, unlike the failures before it, so now the old announcements have to go.
  for (const path of [company, news]) await service.data(path, null)
  await emit(page, 'notify.update')
  await expect(shown(page, '暂无最新公告')).toBeVisible()
})

test('a first start without an answer still leads to the apps', async ({ page, service }) => {
  await service.next('/v1/sheet/trade/list/emp', { drop: true })
  await openApp(page, service, { signedInAs: 'one company' })
  // The dropped call was the only one to fail, so one tap has to bring the list without a new
  // start.
  await shown(page, '没有加载出来，点击重新加载').tap()
  await shown(page, '全部功能').tap()
  await isAt(page, 'MainTab', 'WorkAllApp')
})

test('the service learns how long home was looked at and where the user went', async ({ page, service }) => {
  // Has to come before the app opens, so that the page measures its stay by this clock from the
  // beginning.
  await page.clock.install()
  await openApp(page, service, { signedInAs: 'one company' })
  await expect(shown(page, '企业公告')).toBeVisible()
  // Keeps the steps from Index to Home and from Home to Approval. The detour to the page behind
  // 去开票 gives neither, so it doesn't disturb the count.
  const traces = async () =>
    (await service.requests())
      .filter(({ path }) => path === '/v1/trace/visit')
      .map(({ body }) => body as { fromPage: string; toPage: string; fromStay: number })
      .filter(({ fromPage, toPage }) => ['Index', 'Home'].includes(fromPage) && ['Home', 'Approval'].includes(toPage))
  await shown(page, '去开票').tap()
  await expect.poll(traces).toMatchObject([{ fromPage: 'Index', toPage: 'Home' }])
  await page.keyboard.press('Escape')
  await page.clock.runFor(2350)
  await tab(page, '审批').tap()
  // Waits for the second entry, which the line below reads by its index.
  await expect.poll(traces).toHaveLength(2)
  const stay = (await traces())[1]
  expect(stay).toMatchObject({ fromPage: 'Home', toPage: 'Approval' })
  // The stay comes in steps of 100 ms, rounded down: 2350 gives 2300. An installed clock also runs
  // on by itself between the steps, so the test sets a lower bound and no exact value.
  expect(stay!.fromStay % 100).toBe(0)
  expect(stay!.fromStay).toBeGreaterThanOrEqual(2300)
})

test('web reports and travel pages open with the user known to them', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company' })
  // Taken from the app's own store, because the addresses below must carry the very token of this
  // login.
  const { accessToken } = await page.evaluate(
    () => (JSON.parse(localStorage.getItem('user_data') ?? '') as { token: { accessToken: string } }).token,
  )
  const frame = page.locator('iframe').last()
  // The token is joined with "&", so a path given here must already have a query.
  const address = (path: string) => `${service.address}${path}&token=${accessToken}`
  await shown(page, '待付款').tap()
  await isAt(page, 'MainTab', 'NavWebView')
  await expect(frame).toHaveAttribute('src', address('/report/receipt?embed=true'))
  await expect(frame.contentFrame().getByText('待付款明细')).toBeVisible()
  await page.keyboard.press('Escape')

  await shown(page, '查看全部报表').tap()
  await expect(frame).toHaveAttribute('src', address('/report?embed=false'))
  // The reports open inside their tab, not as a page on top, unlike the single report before.
  await isAt(page, 'MainTab')
  await frame.contentFrame().getByText('待收款').tap()
  await frame.contentFrame().getByText('‹ 全部报表').tap()
  await expect(frame.contentFrame().getByText('近六个月收入（万元）')).toBeVisible()
  await frame.contentFrame().getByText('待收款').tap()
  await expect(frame.contentFrame().getByText('本月收款明细')).toBeVisible()
  await tab(page, 'Fenva').tap()
  // The frame was left on a detail page. After this event, sent while another tab is in sight, it
  // has to be back at the overview.
  await emit(page, 'Notify_Home_Data')
  await tab(page, '报表').tap()
  await expect(frame.contentFrame().getByText('近六个月收入（万元）')).toBeVisible()
  await tab(page, 'Fenva').tap()

  await service.next('/v1/mall/trip/flight', { reply: { code: 500, msg: '差旅平台未开通', data: null } })
  await shown(page, '机票预订').tap()
  await expect(shown(page, '差旅平台未开通')).toBeVisible()
  // The refusal must not be remembered: the same tap asks again and now opens the page. Its
  // address is compared whole, so a token added to it would fail.
  await shown(page, '机票预订').tap()
  await expect(frame).toHaveAttribute('src', `${service.address}/trip/flight`)
})

test('another company is entered from the top bar', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'two companies' })
  await expect(shown(page, '项目付款')).toBeVisible()
  await page.getByRole('button', { name: /切换企业/ }).tap()
  await shown(page, '杭州栖木装饰工程有限公司').tap()
  await isAt(page, 'MainTab')
  await expect(shown(page, '栖木装饰')).toBeVisible()
  await expect(shown(page, '主材采购')).toBeVisible()
  // Checked after an app of the new company has appeared; before that, the old list could be
  // missing only because nothing was drawn yet.
  await expect(shown(page, '项目付款')).toBeHidden()
})
