/*
 * Tests the report card on the home page by comparing what is chosen there with the query that
 * reaches the service. The helpers read the log of requests, so a test can check the exact
 * parameters of the last one, or that the number of requests didn't grow. Expected times are
 * computed inside the page, since the app builds its ranges from the phone's clock and time zone.
 * Further tests cover late and failed answers, folding, the menus of the strip and the wheels for
 * year and month.
 */
import type { Page } from '@playwright/test'
import { expect, holdAnswer, openApp, settled, shown, test } from './fixtures'
import type { Service } from './fixtures'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })

/**
 * An empty kind matches the requests of all reports, which the tests use for counting.
 */
const reports = async (service: Service, kind = '') =>
  (await service.requests()).filter(({ path }) => path.startsWith(`/v1/report/${kind}`))
/**
 * Gives undefined when no such request was made. Query values are strings, so expected times have
 * to be turned into strings too.
 */
const lastRequest = async (service: Service, kind: string) => (await reports(service, kind)).at(-1)?.query

/** A moment of the phone's own time, so many months from now. */
const monthStart = (page: Page, from: number) =>
  page.evaluate((months) => new Date(new Date().getFullYear(), new Date().getMonth() + months, 1).getTime(), from)

/**
 * Builds an answer whose total is the sum of its rows, with negative ones included. Rows of 290,
 * 810 and -100 give a total of 1000, hence shares of 29, 81 and -10 percent.
 */
const report = (...rows: [name: string, sumAmount: number][]) => ({
  total: rows.reduce((sum, [, amount]) => sum + amount, 0),
  list: rows.map(([shortName, sumAmount], id) => ({ id, shortName, sumAmount })),
})
const shares = async (page: Page) =>
  (await shown(page, /^-?\d+\.\d\d%$/).allInnerTexts()).map((text) => Number(text.slice(0, -1)))

test('a report card asks for what is chosen, and its shares add up', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '陈志远', route: 'BossHomePage' })
  const choose = async (label: string, option: string) => {
    await button(page, label).last().click()
    await page.getByRole('radio', { name: option }).click()
    await expect(page.getByRole('radio', { name: option })).toBeHidden()
  }
  await expect(shown(page, '总金额(元)')).toBeVisible()
  // A month ends one second before the next one starts, hence the 1000 milliseconds taken off.
  const month = [await monthStart(page, 0), (await monthStart(page, 1)) - 1000].map(String)
  expect(await lastRequest(service, 'project')).toEqual({ action: 'EXPENSE', startTime: month[0], endTime: month[1] })

  await button(page, '本月').last().click()
  // The next tap goes to a bare point of the screen, for which Playwright can't wait as it does
  // for an element. The menu has to be at rest first.
  await settled(page)
  await page.touchscreen.tap(4, 400)
  await expect(page.getByRole('radio', { name: '三个月' })).toBeHidden()

  await page.getByRole('tab', { name: '费用' }).click()
  await choose('本月', '三个月')
  await choose('付款', '收款')
  await expect(shown(page, '工程进度款')).toBeVisible()
  // Three months include the current one, so they start two months back: in May the range begins
  // on the first of March. In January the Date constructor carries the negative month into the
  // year before.
  const since = String(await monthStart(page, -2))
  expect(await lastRequest(service, 'fee')).toEqual({ type: 'GAIN', startTime: since, endTime: month[1] })
  // Each share is rounded to two decimals, so the sum may miss 100 slightly. A precision of 0
  // allows less than 0.5 either way.
  expect((await shares(page)).reduce((sum, share) => sum + share, 0)).toBeCloseTo(100, 0)

  await button(page, '按来源').click()
  await page.getByRole('tab', { name: '往来方' }).click()
  await expect(page.getByText('工程进度款')).toBeHidden()
  await shown(page, '查看详情 >>').click()
  // Read from the app's own global, because the parameters handed to the page matter here and not
  // just its name.
  const opened = await page.evaluate(() =>
    (globalThis as unknown as { openPages(): { name: string; params: object }[] }).openPages().at(-1),
  )
  const query = { reportType: 'Report_Company_Source', type: null, source: 'CONTACTS', action: 'GAIN' }
  // The ranking has to open with the card's choices. Its times are numbers, while the same times
  // were strings in the query.
  expect(opened).toMatchObject({
    name: 'RankingList',
    params: { ...query, startTime: Number(since), endTime: Number(month[1]) },
  })
})

test('a range of days counts whole days, and leaving its dialog keeps the last one', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '陈志远', route: 'BossHomePage' })
  await expect(shown(page, '总金额(元)')).toBeVisible()
  const open = async (label: string) => {
    await button(page, label).last().click()
    await page.getByRole('radio', { name: '自定义' }).click()
  }
  const pick = async (row: string, day: string) => {
    await page.getByText(row, { exact: true }).tap()
    // The days out of bounds are tried too.
    await settled(page)
    await page.getByText(day, { exact: true }).last().tap({ force: true })
  }
  await open('本月')
  // Confirming without a start day must be refused and leave the dialog open for the picks below.
  await shown(page, '确定').click()
  await expect(shown(page, '请选择开始时间')).toBeVisible()
  await pick('开始时间', '12')
  // The 11th lies before the chosen start. The range expected below still begins on the 12th, so
  // clearing must not take the start away.
  await pick('截止时间', '11')
  await shown(page, '清空').click()
  await pick('截止时间', '14')
  await shown(page, '确定').click()
  // Eleven days after the first is the 12th at midnight. Three days more, less a second, is the
  // end of the 14th, so both chosen days count in full.
  const first = (await monthStart(page, 0)) + 11 * 86_400_000
  const range = { startTime: String(first), endTime: String(first + 3 * 86_400_000 - 1000) }
  await expect.poll(() => lastRequest(service, 'project')).toEqual({ action: 'EXPENSE', ...range })

  // The button now bears the name of the custom range. Cancelling must keep that range, which the
  // next tab's request then shows.
  await open('自定义')
  await shown(page, '取消').click()
  await page.getByRole('tab', { name: '合同' }).click()
  await expect.poll(() => lastRequest(service, 'contract')).toEqual({ type: 'PAY', ...range })
})

test('shares stand under their own name alone, whatever fails or comes late', async ({ page, service }) => {
  await service.data('/v1/report/project/list/corp', report(['北引桥加固', 290], ['科创园二期', 810], ['退款', -100]))
  await openApp(page, service, { signedInAs: '陈志远', route: 'BossHomePage' })
  await expect(shown(page, '北引桥加固')).toBeVisible()
  expect(await shares(page)).toEqual([29, 81, -10])

  // The names of the project report must go as soon as another tab is chosen, even though its
  // answer fails.
  await service.next('/v1/report/receipt/list/corp', { status: 500 })
  await page.getByRole('tab', { name: '发票' }).click()
  await expect(shown(page, '北引桥加固')).toHaveCount(0)
  await shown(page, /点击重新加载/).click()
  await expect(shown(page, '总金额(元)')).toBeVisible()
  await expect(shown(page, /点击重新加载/)).toHaveCount(0)

  // The answer for fees is released only after the purchases are on screen, so it comes late and
  // must not replace them.
  const fees = await holdAnswer(page, '/v1/report/fee/list/corp')
  await page.getByRole('tab', { name: '费用' }).click()
  await page.getByRole('tab', { name: '采购' }).click()
  await expect(shown(page, 'HRB400E 螺纹钢 φ25')).toBeVisible()
  await fees()
  await expect(shown(page, 'HRB400E 螺纹钢 φ25')).toBeVisible()

  const asked = (await reports(service)).length
  await button(page, '付款').click()
  await page.getByRole('radio', { name: '收款' }).click()
  await expect(shown(page, '暂无数据')).toBeVisible()
  // The empty state has to appear without another request to the service.
  expect((await reports(service)).length).toBe(asked)
})

test("one's own report waits folded, and unfolding it scrolls it into sight", async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '周子昂', route: 'BossHomePage' })
  const total = page.getByText('总金额（元）')
  // Being hidden would also hold for an element that doesn't exist, so its presence is checked
  // first.
  await expect(total).toBeAttached()
  await expect(total).toBeHidden()
  await button(page, '展开').click()
  await expect(shown(page, '已经到底部了')).toBeInViewport()
  await expect(total).toBeVisible()
  await button(page, '收起').click()
  await expect(total).toBeHidden()
})

test('the strip opens, turns and closes one menu', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '陈志远', route: 'BossHomePage' })
  const [direction, period] = [button(page, '付款'), button(page, '本月').last()]
  const option = (name: string) => page.getByRole('radio', { name })
  await expect(shown(page, '总金额(元)')).toBeVisible()
  // Nothing below changes a choice, so this count must be the same at the end.
  const asked = (await reports(service)).length

  await period.click()
  await expect(option('三个月')).toBeVisible()
  // Opening one menu has to close the other.
  await direction.click()
  await expect(option('三个月')).toHaveCount(0)
  // Picking the value that is already chosen closes the menu and must not ask the service again.
  await option('付款').click()
  await expect(option('付款')).toHaveCount(0)
  await period.click()
  await expect(option('本月')).toBeChecked()
  await page.keyboard.press('Escape')
  await expect(option('本月')).toHaveCount(0)
  await expect(shown(page, '总金额(元)')).toBeVisible()
  await period.click()
  await expect(option('本月')).toBeVisible()
  await settled(page)
  // The open menu may lie over the link. With force the click goes out without Playwright checking
  // that the link would receive it.
  await shown(page, '查看详情 >>').click({ force: true })
  await expect(option('本月')).toHaveCount(0)
  await expect(page.locator('[aria-expanded=true]')).toHaveCount(0)
  expect((await reports(service)).length).toBe(asked)
})

test('a whole year or a month of it is picked on two wheels, which stay where they were left', async ({
  page,
  service,
}) => {
  await openApp(page, service, { signedInAs: 'one company', route: 'TestComponent' })
  const row = page.getByRole('button', { name: /^月份/ })
  const choose = (text: string) => page.getByRole('dialog').getByText(text, { exact: true }).tap()
  const lastYear = String(new Date().getFullYear() - 1)
  await row.tap()
  await choose(lastYear)
  await choose('取消')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await row.tap()
  // The year wheel was turned before the cancel, and confirming without touching it must yield
  // last year. The month is the current one; getMonth counts from 0, so May is 4 + 1.
  await choose('确定')
  await expect(row).toHaveText(`月份${lastYear}年${new Date().getMonth() + 1}月`)
})
