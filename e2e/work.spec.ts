/*
 * Checks the home pages of owner, employee and finance, and the work page with its followed
 * projects and contracts. The tests send the app's events or tap what is in sight, then compare
 * three things: the requests the service has recorded, the texts shown, and the page on top with
 * its parameters. Answers are changed, refused or dropped in the service beforehand, so that the
 * next load meets them.
 */
import type { Page } from '@playwright/test'
import { emit, expect, openApp, openPages, pullDown, shown, test } from './fixtures'
import type { Service } from './fixtures'

const news = '/v1/personal/home/notify'
const company = '/v1/personal/home/asset/info'
const totals = '/v1/personal/home/asset/info/time'
const follow = '/v1/personal/follow'

/** The page in sight with what it was opened with. */
const onTop = (page: Page) =>
  page.evaluate(() => {
    // The app offers this function on its global object. A page opened without parameters gets an
    // empty object here, which is also what leadsTo expects by default.
    const { openPages } = globalThis as unknown as { openPages(): { name: string; params?: object }[] }
    return openPages()
      .map(({ name, params = {} }) => ({ name, params }))
      .at(-1)
  })

/**
 * Follows a link, compares the page and its parameters, and goes back. The last wait matters to
 * the caller: the next link is looked for on the page underneath, which has to be on top again.
 */
async function leadsTo(page: Page, link: string, name: string, params: object = {}) {
  await shown(page, link).tap()
  await expect.poll(() => onTop(page)).toEqual({ name, params })
  await page.keyboard.press('Escape')
  await expect.poll(() => onTop(page)).not.toMatchObject({ name })
}

/** Opens a home page alone: the usual one under it would hear the same events. */
async function openHome(page: Page, service: Service, route: string, signedInAs = '陈志远') {
  await openApp(page, service, { signedInAs })
  await expect(shown(page, '企业公告')).toBeVisible()
  // The event replaces the open pages by `route` alone; the poll below waits until that has
  // happened.
  await emit(page, 'Notify_Reset_Nav', route)
  await expect.poll(() => openPages(page)).toEqual([route])
  // What the page loads by itself has arrived.
  await expect(shown(page, '关于本月报销截止时间的通知').first()).toBeVisible()
}

/** Answers what is loaded by `doing`, in its order. */
async function loadsBy(service: Service, doing: () => Promise<unknown>, expected: string[]) {
  const asked = async () =>
    (await service.requests()).map(({ path }) => path).filter((path) => [news, company, totals].includes(path))
  // Requests up to here are cut off the list, so what counts is what `doing` sets off. A load
  // still under way from before would slip into the comparison, which is why openHome waits for
  // the page's content.
  const before = (await asked()).length
  await doing()
  await expect.poll(async () => (await asked()).slice(before)).toEqual(expected)
}

/** Only what stands at its top can be pulled down. */
async function pullTopDown(page: Page) {
  await page.evaluate(() => document.querySelectorAll('div').forEach((box) => (box.scrollTop = 0)))
  await pullDown(page)
}

/**
 * Reads the period from the latest request for the totals, whose query holds text, hence the
 * conversion. The totals must have been asked for before, or there is no request to read from.
 */
const lastPeriod = async (service: Service) => {
  const { startTime, endTime } = (await service.requests()).findLast(({ path }) => path === totals)!.query
  return { startTime: Number(startTime), endTime: Number(endTime) }
}

test("every event refreshes its part of an owner's home page, for the period in sight", async ({ page, service }) => {
  await openHome(page, service, 'BossHomePage')
  await loadsBy(service, () => shown(page, '本年').tap(), [totals])
  const year = await lastPeriod(service)
  // Months count from 0, so 11 is December: the year in sight runs to its end, not to today.
  expect(new Date(year.endTime).getMonth()).toBe(11)

  // Changes the answer alone; the page shows the new figures after the next event has made it load
  // them.
  await service.data(totals, { credit: 3, debit: 1.5, difference: -1.5 })
  await loadsBy(service, () => emit(page, 'Notify_Home_Data'), [company, totals])
  await expect(shown(page, '-1.50')).toBeVisible()
  await loadsBy(service, () => emit(page, 'notify.update'), [news, company, totals])
  await loadsBy(service, () => pullTopDown(page), [company, totals, news])
  // Two events and a pull have loaded the totals again, and none of them may set the period back.
  expect(await lastPeriod(service)).toEqual(year)

  // Both answers get lost this time: the figures loaded before have to stay in sight.
  for (const path of [company, totals]) await service.next(path, { drop: true })
  await loadsBy(service, () => emit(page, 'Notify_Home_Data'), [company, totals])
  await expect(shown(page, '-1.50')).toBeVisible()
  await expect(shown(page, '13,873,980.62')).toBeVisible()

  await emit(page, 'Login_Listen')
  await expect.poll(() => openPages(page)).toEqual(['LoginIndex', 'LoginWithAccount'])
})

test('what has not loaded is no 0, and is asked for again', async ({ page, service }) => {
  await service.next(company, { drop: true, times: 2 })
  await openApp(page, service, { signedInAs: '陈志远', route: 'BossHomePage' })
  // A figure that did not arrive shows as dashes, since 0.00 would claim that nothing is owed. The
  // label's parent is read because it holds the figure too.
  await expect(shown(page, '应付账款（元）').locator('xpath=..')).toContainText('--')
  await shown(page, '没有加载出来，点击重新加载').tap()
  await expect(shown(page, '应付账款（元）').locator('xpath=..')).toContainText('60,605,713.17')
  await page.keyboard.press('Escape')

  await service.next('/v1/personal/todo/stat', { drop: true })
  await page.getByRole('tab', { name: '我的' }).tap()
  const owed = page.getByRole('button', { name: /等待还款/ })
  await expect(owed).toContainText('--')
  // Leaving the tab and coming back loads the figure again. Here it really is zero, and a loaded
  // zero does show as 0.00.
  await page.getByRole('tab', { name: 'Fenva' }).tap()
  await page.getByRole('tab', { name: '我的' }).tap()
  await expect(owed).toContainText('0.00')
})

test('figures lead to what is behind them, and one eye hides them all', async ({ page, service }) => {
  await openHome(page, service, 'BossHomePage')
  await loadsBy(service, () => shown(page, '本周').tap(), [totals])
  const week = await lastPeriod(service)
  // Seven days are 604,800,000 ms; the period ends 100 ms short of that, still within the last
  // day.
  expect(week.endTime - week.startTime).toBe(7 * 86_400_000 - 100)
  // The list of orders must open for the very period that the totals were asked for, or its sum
  // would not match the figure tapped.
  const orders = (action: string) => ({ action, status: 'SUCCESS', ...week })
  await leadsTo(page, '收入（元）', 'FinaceOrderList', orders('INCOME'))
  await leadsTo(page, '支出（元）', 'FinaceOrderList', orders('EXPENSE'))
  await leadsTo(page, '更多', 'FinaceOrderList')
  await leadsTo(page, '应付账款（元）', 'ReceiveAndPayable', { index: 0 })
  await leadsTo(page, '应收账款（元）', 'ReceiveAndPayable', { index: 1 })
  await leadsTo(page, '账户余额（元）', 'TotalAssetsDetail')

  await page.getByRole('button', { name: '隐藏金额' }).tap()
  // Changing the period while the amounts are hidden loads new totals, and these must come up as
  // asterisks as well.
  await shown(page, '本年').tap()
  await expect(shown(page, /^\*{7,9}$/)).toHaveCount(6)
  await page.getByRole('button', { name: '显示金额' }).tap()
  await expect(shown(page, '13,873,980.62')).toBeVisible()
  await expect(shown(page, /^\*+$/)).toHaveCount(0)

  // Total assets of 0 count as not entered yet: a notice says so, and there is no button for
  // hiding amounts.
  await service.data(company, { totalAssets: 0 })
  await emit(page, 'Notify_Home_Data')
  await expect(shown(page, '出纳未更新数据')).toBeVisible()
  await expect(page.getByRole('button', { name: '隐藏金额' })).toBeHidden()
})

// The last value is how often the text for an empty notice board is expected: the employee's page
// goes without it, the finance page shows it once.
for (const [route, name, noNotice] of [
  ['EmployeeTab', '周子昂', 0],
  ['FinanceTab', '林晓雯', 1],
] as const) {
  test(`${route} begins with a home page without the company's money`, async ({ page, service }) => {
    await openHome(page, service, route, name)
    await expect(shown(page, '账户余额（元）')).toHaveCount(0)
    // Unlike on the owner's page, the same event must not ask for the totals here.
    await loadsBy(service, () => emit(page, 'Notify_Home_Data'), [company])
    await loadsBy(service, () => emit(page, 'notify.update'), [news, company])
    await service.data(company, { bulletins: [] })
    await loadsBy(service, () => pullTopDown(page), [company, news])
    await expect(shown(page, '关于本月报销截止时间的通知')).toHaveCount(0)
    await expect(shown(page, '暂无最新公告')).toHaveCount(noNotice)
  })
}

test('the work page shows what the user follows, until they stop following', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '周子昂', route: 'EmployeeTab' })
  await page.getByRole('tab', { name: '工作' }).tap()
  await shown(page, '支付申请').tap()
  await expect.poll(() => onTop(page)).toEqual({ name: 'NewBusinessPay', params: { label: 'drawmoney' } })
  await shown(page, '我已了解').tap()
  await page.getByRole('button', { name: '返回' }).filter({ visible: true }).tap()
  // The form asks before it is left, even though nothing was typed into it.
  await page.getByRole('button', { name: '确定' }).tap()
  await expect(page.getByText('信息未保存，确定离开吗？')).toBeHidden()
  await shown(page, '垫款报销').tap()
  await expect(shown(page, '查看历史报销')).toBeVisible()
  await shown(page, '取消').tap()

  const stars = page.getByRole('button', { name: '取消关注', exact: true })
  await expect(stars).toHaveCount(4)
  // The next attempt to stop following is refused, so its message appears and the count stays at
  // 4; the one after that succeeds and leaves 3.
  await service.next('/v1/project/:id/follow', { reply: { code: 500, msg: '项目已归档', data: null } })
  await stars.first().tap()
  await expect(shown(page, '项目已归档')).toBeVisible()
  await expect(stars).toHaveCount(4)
  await stars.first().tap()
  await expect(stars).toHaveCount(3)
  const card = page.getByRole('group', { name: '临平科创园二期土建工程' })
  await card.getByText('收起').tap()
  await expect(card.getByText('已付款')).toBeHidden()
  await card.tap()
  await expect
    .poll(() => onTop(page))
    .toMatchObject({ name: 'ProjectDetail', params: { projectId: expect.any(Number) } })
  await page.keyboard.press('Escape')

  await shown(page, '关注的合同').tap()
  await expect(stars).toHaveCount(5)
  await stars.last().tap()
  await expect(stars).toHaveCount(4)
  await page.getByRole('group', { name: /合同$/ }).first().tap()
  await expect
    .poll(() => onTop(page))
    .toMatchObject({ name: 'ContractDetail', params: { type: 'Approval_Apply', showEdit: true } })
  await page.keyboard.press('Escape')

  await emit(page, 'Notify_Refresh_Contract_List')
  // One request came from opening the page and one from the event. Switching between projects and
  // contracts and taking stars away therefore ask for nothing: both lists come with one answer.
  await expect.poll(async () => (await service.requests()).filter(({ path }) => path === follow).length).toBe(2)
  await expect(stars).toHaveCount(4)
  // No data at all has to read as two empty lists, each with its own text.
  await service.data(follow, null)
  await pullTopDown(page)
  await expect(shown(page, '暂无关注的合同')).toBeVisible()
  await shown(page, '关注的项目').tap()
  await expect(shown(page, '暂无关注的项目')).toBeVisible()
})
