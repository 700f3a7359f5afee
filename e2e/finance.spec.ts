/*
 * Reads the cash-flow, account and statement pages in the app and holds each figure against a
 * second source: the list behind it, the order just paid, or the data the test gave the service.
 * Text becomes a figure through `number`, and sums are compared as rounded cents because decimal
 * fractions don't add up exactly. Failures and fixed data are set on the service before the tap or
 * page that loads them, since they work only on calls that come later. Moves between pages are
 * confirmed by `onTop`, polled until the stack has changed.
 */
import type { Page } from '@playwright/test'
import { expect, openApp, openPages, openRoute, pullDown, shown, test } from './fixtures'
import type { Service } from './fixtures'

/**
 * Open pages stay in the document below the one in sight, so several of these buttons can match;
 * the last visible one belongs to the page on top.
 */
const back = (page: Page) => page.getByRole('button', { name: '返回' }).filter({ visible: true }).last().tap()
/**
 * Gives undefined instead of throwing while the app has not yet set `openPages`, so a poll simply
 * looks again.
 */
const onTop = (page: Page) => openPages(page).then((pages) => pages?.at(-1))
/**
 * Keeps digits, points and minus signs: "-1,234.50" becomes -1234.5. Text with none of them, such
 * as "****", gives 0, while "--" and null give NaN.
 */
const number = (text: string | null) => Number(text?.replace(/[^\d.-]/g, ''))

/** What stands under a label. */
const under = (page: Page, label: string) =>
  shown(page, label).locator('xpath=following-sibling::*[1]').filter({ visible: true })

test('from the newest report of the home page to what is behind its figures', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '陈志远', route: 'BossHomePage' })
  await shown(page, /^\d+月\d+日现金流日报$/).tap()
  // `textContent` reads once and doesn't retry, so this waits until a figure has replaced whatever
  // stood there before.
  await expect(under(page, '昨日付款（元）')).toHaveText(/^\d+\.\d\d$/)
  const paid = number(await under(page, '昨日付款（元）').textContent())

  await shown(page, '昨日付款（元）').tap()
  const amounts = shown(page, /^-[\d,]+\.\d\d$/)
  await expect(amounts.first()).toBeVisible()
  // Adds in whole cents: "-1,234.50" and "-0.10" give -123450 - 10 = -123460, which must be the
  // negative of a paid sum of 1234.60. `allTextContents` doesn't wait either, hence the visible
  // first amount above.
  const sum = (await amounts.allTextContents()).reduce((cents, text) => cents + Math.round(number(text) * 100), 0)
  expect(-sum).toBe(Math.round(paid * 100))
  await back(page)

  // The links all stand on the daily report, so each round has to be back there before the next
  // link can be tapped.
  for (const [link, name] of [
    ['查看更多 >>', 'RankingList'],
    ['查看昨日明细', 'RankingList'],
    ['查看全部应收账款', 'ReceiveAndPayable'],
    ['查看全部账户', 'TotalAssetsDetail'],
  ] as const) {
    await shown(page, link).tap()
    await expect.poll(() => onTop(page)).toBe(name)
    await page.keyboard.press('Escape')
    await expect.poll(() => onTop(page)).toBe('CashFlowDailyDetail')
  }

  await page
    .getByRole('button', { name: /支出:.*收入:/ })
    .last()
    .tap()
  // The line break in the pattern tells the text that the tap brings up from the button, whose
  // accessible name runs on one line. Changing the tab must take it away again.
  await expect(shown(page, /^支出:.*\n收入:/)).toBeVisible()
  await page.getByRole('tab', { name: '未来七日' }).tap()
  await expect(shown(page, /^支出:.*\n收入:/)).toHaveCount(0)
})

test('a report that does not come says nothing of the money; forecasts keep a setting that is not understood', async ({
  page,
  service,
}) => {
  await openApp(page, service, { signedInAs: '陈志远', route: 'CashFlowPage' })
  await page.getByRole('tab', { name: '周报' }).tap()
  // Set before the report is opened, and by the pattern with `:id`, so the test needs no id. It is
  // used up by that one call, which is why the reload further down succeeds.
  await service.next('/v1/cashflow/weekly/:id', { drop: true })
  await shown(page, /现金流周报$/)
    .first()
    .tap()
  // A missing figure must not look like a payment of 0.00. The tap on its label must then lead
  // nowhere, and no verdict on the money may appear.
  await expect(under(page, '上周付款（元）')).toHaveText('--')
  await shown(page, '上周付款（元）').tap()
  await expect(shown(page, /恭喜您/)).toHaveCount(0)
  expect(await onTop(page)).toBe('CashFlowWeeklyDetail')
  await shown(page, '没有加载出来，点击重新加载').tap()
  await expect(under(page, '上周付款（元）')).toHaveText(/^\d+\.\d\d$/)
  await expect(shown(page, /恭喜您|建议您/)).toBeVisible()

  await service.data('/v1/cashflow/source', { daily: 'order', weekly: 'bank' })
  await shown(page, '点击这里切换取值方式').tap()
  // The first two choices belong to the daily forecast, the last two to the weekly one. "bank"
  // checks the fourth, and tapping it again must not change it; the second turns daily from
  // "order" into "diary".
  const boxes = page.getByRole('radio')
  await expect(boxes.nth(3)).toBeChecked()
  await boxes.nth(3).tap()
  await boxes.nth(1).tap()
  await shown(page, '保存').tap()
  // Undefined until the app has saved, so the poll below goes on looking instead of failing on the
  // first try.
  const saved = async () =>
    (await service.requests()).find(({ method, path }) => method === 'POST' && /source/.test(path))
  await expect.poll(async () => (await saved())?.body).toEqual({ daily: 'diary', weekly: 'bank' })
})

/** Pays an order of the finance staff's list from another device. */
async function payOrder(service: Service, accountName: string) {
  // `login` returns the stored login as JSON text. Its token belongs to the finance account, so
  // the page under test, signed in as someone else, doesn't make this payment itself.
  const { token } = JSON.parse(await service.login('林晓雯')) as { token: { accessToken: string } }
  const call = async <Data>(path: string, method = 'GET', body?: object) => {
    const reply = await fetch(`${service.address}/mapi${path}`, {
      method,
      headers: { 'content-type': 'application/json', authorization: `Bearer ${token.accessToken}` },
      body: body && JSON.stringify(body),
    })
    return ((await reply.json()) as { data: Data }).data
  }
  const { list } = await call<{ list: { id: number; totalAmount: number }[] }>(
    '/v1/order/page/corp?status=DEALING&action=EXPENSE&pageSize=50',
  )
  // If no order lies between the two bounds, reading `order.id` below throws and ends the test
  // there.
  const order = list.find(({ totalAmount }) => totalAmount > 1000 && totalAmount < 100_000)!
  const { bankList } = await call<{ bankList: { accountId: number; accountName: string }[] }>('/v1/accounting/asset')
  const { accountId } = bankList.find((account) => account.accountName === accountName)!
  await call('/v1/order/v2', 'PUT', { id: order.id, accountId, fee: '' })
  return order.totalAmount
}

test('what is paid leaves the account; a period that does not come gives way to the one on show', async ({
  page,
  service,
}) => {
  await openApp(page, service, { signedInAs: '陈志远', route: 'TotalAssetsDetail' })
  // A locator looks anew at every use, so the same constant reads the old total now and the new
  // one after the pull.
  const total = shown(page, /^[\d,]+\.\d\d$/).first()
  await expect(total).toHaveText(/^[\d,]+\.\d\d$/)
  const before = number(await total.textContent())
  const paid = await payOrder(service, '工商银行基本户')
  await pullDown(page)
  // Polled because the reload takes time. With 10,000.50 before, 8,800.25 after and 1,200.25 paid,
  // both sides are 120025 cents.
  await expect
    .poll(async () => Math.round((before - number(await total.textContent())) * 100))
    .toBe(Math.round(paid * 100))

  await page.getByRole('button', { name: '隐藏金额' }).tap()
  await expect(shown(page, '**********')).toBeVisible()
  await shown(page, '银行类账户').tap()
  await expect(shown(page, '*******').first()).toBeVisible()

  // The button is named after the chosen period, so the pattern takes all three names and still
  // finds it after a change.
  const period = page.getByRole('button', { name: /^(本月|三年|一年)$/ }).filter({ visible: true })
  const choose = async (name: string) => {
    await period.tap()
    await page.getByRole('menuitem', { name }).tap()
  }
  await service.next('/v1/accounting/tendency', { drop: true })
  await choose('三年')
  await expect(shown(page, '似乎已经断开网络连接')).toBeVisible()
  // The failed choice must not stay on the button while the chart still shows the month.
  await expect(period).toHaveText('本月')
  await choose('一年')
  await expect(period).toHaveText('一年')
  const { query } = (await service.requests()).findLast(({ path }) => path === '/v1/accounting/tendency')!
  // Midnight of 1 January in UTC+8 is 16:00 UTC on 31 December. Adding eight hours before
  // `toISOString` brings back the local date, whatever time zone the test runs in.
  expect(new Date(Number(query.startTime) + 8 * 3_600_000).toISOString()).toMatch(/-01-01T00:00/)

  await shown(page, '工商银行基本户').first().tap()
  await expect.poll(() => onTop(page)).toBe('AccountTrendDetail')
  await expect(shown(page, '资产余额(元)')).toBeVisible()
})

test('statements are shown as they come, and what is missing is no 0', async ({ page, service }) => {
  // Row 1 has the amount -12 and shows "-12.00", row 3 has 5e8 and shows "500,000,000.00". Row 2
  // has no entry in `rowAmount` and must show "-", not 0.
  const rows = [
    {
      id: 1,
      title: '营业收入',
      children: [
        { id: 2, title: '工程款' },
        { id: 3, title: '退款' },
      ],
    },
  ]
  await service.data('/v1/accounting/sheet/balance/ASSET', {
    rows,
    rowAmount: { 1: { final: -12 }, 3: { final: 5e8 } },
  })
  // An empty statement is a valid answer: the page has to say that there is no data and not offer
  // to load again.
  await service.data('/v1/accounting/sheet/profit', { rows: [] })
  // With an income of 0 the net margin has no value, so the list must show "--" for it, while the
  // profit of -5 still appears as "-5.00".
  await service.data('/v1/accounting/sheet/financial', { income: 0, netProfit: -5 })
  await openApp(page, service, { signedInAs: '陈志远', route: 'AssetsDetail' })
  for (const text of ['-12.00', '-', '500,000,000.00']) await expect(shown(page, text).first()).toBeVisible()
  await openRoute(page, 'ProfitFrom')
  await expect(shown(page, '暂无数据')).toBeVisible()
  await expect(shown(page, '重新加载')).toHaveCount(0)

  await openRoute(page, 'FinanceDetail')
  await expect(shown(page, '-5.00')).toBeVisible()
  await page.getByRole('button', { name: '列表' }).tap()
  await expect(page.getByText('营业收入净利率--').or(shown(page, '--')).first()).toBeVisible()
  await expect(shown(page, /undefined/)).toHaveCount(0)
  await page.getByRole('tab', { name: '本年' }).tap()
  // `toBeInViewport` asks for more than visibility, which an element far below the visible part of
  // the page would also pass.
  await expect(shown(page, '三项费用').last()).toBeInViewport()
})
