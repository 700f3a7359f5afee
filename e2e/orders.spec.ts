/*
 * Pays orders from several places in the app, namely the order centre, a bill's detail page and
 * finance's own lists, and checks both the screen and what has arrived at the service. Records are
 * read through `recordsOf` under a chosen person's login, and `service.requests` tells how often a
 * payment was sent. Lost answers are staged on purpose, since an order must not be paid again
 * merely because nobody heard that it was. The tests that use `lostForGood` install the page's
 * clock before the app opens.
 */
import type { Page } from '@playwright/test'
import { popup, press, recordsOf, sent } from './approving'
import { lostForGood, cutLine, expect, openApp, openPages, openRoute, shown, test } from './fixtures'

const [employee, finance, boss] = ['周子昂', '林晓雯', '陈志远'] as const
/**
 * Requests to this path are looked at, dropped and counted in the first test.
 */
const pays = '/v1/trade/order/auto'

interface Order {
  id: number
  sheetId: number
  amount: number
  paidAmount: number
  status: string
}

const button = (page: Page, name: string) => page.getByRole('button', { name }).filter({ visible: true }).last()
/**
 * Neither text has to match in full, so the account's name may stand among other words in the
 * popup.
 */
const choose = async (page: Page, row: string, account: string) => {
  await button(page, row).tap()
  await popup(page).getByText(account).tap()
  await expect(popup(page)).toHaveCount(0)
}

test('an order is found by keyword and its entries are paid once, whatever goes wrong before', async ({
  page,
  service,
}) => {
  // Has to come before the app loads, so that the app's timers run on the clock that the test
  // controls.
  await page.clock.install()
  await openApp(page, service, { signedInAs: finance, route: 'OrderCenterList' })
  await shown(page, '搜索').tap()
  await page.getByRole('textbox').last().fill('备用金借支')
  await shown(page, '600.00待付款').last().tap()
  await press(page, '处理')
  await press(page, 'Fenvora支付')
  await choose(page, '支付宝全部对应', '工商银行基本户')
  await choose(page, '不定向全部对应', '工商银行基本户')
  // The two rows before this set one account for a whole group of entries; this one sets it for a
  // single entry.
  await choose(page, '条目5对应账户', '建设银行一般户')

  const pay = async (password: string) => {
    await button(page, '确定').tap()
    await page.getByRole('textbox', { name: '支付密码' }).fill(password)
    // Tapped twice on purpose: a second request would show in the count at the end.
    await popup(page).getByText('确定').dblclick()
    await expect(popup(page)).toHaveCount(0)
  }
  // The wrong password is refused by the service, not by the form, so the request is on record and
  // its body can be reused below.
  await pay('000000')
  await expect(shown(page, '支付密码错误')).toBeVisible()
  // A colleague pays one of them meanwhile: that is no answer to what gets lost.
  const [refused] = await sent(service, pays)
  const { id, mappers } = refused!.body as { id: number; mappers: object[] }
  const { read } = await recordsOf(service, boss)
  // Only the first entry is paid here, which leaves the order partly paid when finance tries
  // again.
  await read('/v1/trade/order', { method: 'PUT', body: JSON.stringify({ id, mappers: mappers.slice(0, 1) }) })
  // Makes sure that the colleague's payment has counted before the next answer is dropped.
  expect((await read<Order>(`/v1/trade/order/${id}`)).paidAmount).toBeGreaterThan(400)
  await service.next(pays, { drop: true })
  await pay('123456')
  await lostForGood(page)
  await pay('123456')
  // The bank still has the last entry.
  await expect(button(page, '备用金借支-沈若楠')).toContainText('支付中')
  expect(await openPages(page)).toEqual(['MainTab', 'OrderCenterList'])
  // The refused request, the dropped one and the last one make three. A fourth would mean that a
  // double tap or a look-up had paid as well.
  expect((await service.requests()).filter(({ path }) => path === pays)).toHaveLength(3)
})

test('somebody without a pay password sets one on the way; the page that paid does not stay open', async ({
  page,
  service,
}) => {
  const { read } = await recordsOf(service, boss)
  const { list } = await read<{ list: Order[] }>(
    '/v1/trade/order/page?status=DEALING&dealType=PAY&pageNum=1&pageSize=99',
  )
  // Takes the smallest order on which nothing has been paid yet, so the test does not rely on a
  // fixed id.
  const order = list.filter(({ paidAmount }) => !paidAmount).sort((one, other) => one.amount - other.amount)[0]!
  await openApp(page, service, {
    signedInAs: boss,
    route: 'BillDetailPage',
    params: { id: order.id, pushType: 'PUSH_ORDER' },
  })
  await press(page, '处理')
  await press(page, 'Fenvora支付')
  // `all()` below does not wait and would give an empty list while the page is still loading, so
  // the first row has to be there.
  await page
    .getByRole('button', { name: /全部对应/ })
    .first()
    .waitFor()
  for (const row of await page.getByRole('button', { name: /全部对应/ }).all()) {
    await row.tap()
    await popup(page).getByText('工商银行基本户').tap()
    await expect(popup(page)).toHaveCount(0)
  }
  await button(page, '确定').tap()
  // The boss has no pay password yet, so these two fields set one before the payment dialog asks
  // for it.
  await page.getByRole('textbox', { name: '支付密码' }).fill('654321')
  await page.getByRole('textbox', { name: '确认密码' }).fill('654321')
  await press(page, '下一步')
  await expect(shown(page, '请输入支付密码')).toBeVisible()
  // The first dialog still fades away.
  await page.getByRole('textbox', { name: '支付密码' }).last().fill('654321')
  await popup(page).getByText('确定').tap()
  // The page on which the payment was made is no longer among the open ones; the list stands
  // directly on the bill.
  await expect.poll(() => openPages(page)).toEqual(['MainTab', 'BillDetailPage', 'OrderCenterList'])
  expect((await read<Order>(`/v1/trade/order/${order.id}`)).status).toBe('SUCCESS')
})

test('finance staff pay an order of the list; whoever filed the document urges another', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: finance, route: 'FinaceOrderList' })
  await shown(page, '状态').tap()
  await shown(page, '待处理').tap()
  await shown(page, '-3,530.00').tap()
  await press(page, '立即付款')
  await press(page, '其他支付渠道')
  // Confirmed without a fee at first: the dialog has to ask for one and stay open for it.
  await press(page, '确定')
  await expect(shown(page, '请输入手续费').last()).toBeVisible()
  await page.getByRole('textbox', { name: '手续费' }).fill('2.5')
  await press(page, '确定')
  // The list is filtered to 待处理, so an order that has been paid must drop out of it.
  await expect(shown(page, '-3,530.00')).toHaveCount(0)

  const { read } = await recordsOf(service, employee)
  const { list } = await read<{ list: { id: number; remindTime?: number }[] }>(
    '/v1/order/page/emp?status=DEALING&action=EXPENSE&pageNum=1&pageSize=99',
  )
  // Replaces the stored login of finance with the employee's; the reload makes the app start from
  // it.
  await page.evaluate((stored) => localStorage.setItem('user_data', stored), await service.login(employee))
  await page.reload()
  // An order with `remindTime` has been urged before and may still have to wait, as the last check
  // of this test shows.
  await openRoute(page, 'FinanceOrderDetail', { orderId: list.find(({ remindTime }) => !remindTime)!.id })
  await press(page, '催付')
  await expect(shown(page, '催付成功')).toBeVisible()
  await popup(page).getByRole('button', { name: '关闭' }).tap()
  // The wait begins at an hour and counts down, so the seconds are left open.
  await expect(shown(page, /59:\d\d后可再次催付/)).toBeVisible()
})

test('a payment without an answer is looked up before anything is paid again', async ({ page, service }) => {
  await page.clock.install()
  await openApp(page, service, { signedInAs: finance, route: 'CompanyOrderList', params: { status: 'DEALING' } })
  await shown(page, '-3,530.00').tap()
  const pay = async () => {
    await press(page, '立即付款')
    await press(page, '其他支付渠道')
    await page.getByRole('textbox', { name: '手续费' }).fill('0')
    await press(page, '确定')
  }
  // Two attempts fail in a row, and the line is mended only after the app has given up on the
  // answer.
  for (const has of [false, true]) {
    const mend = await cutLine(page, '/v1/order/v2', has)
    await pay()
    await lostForGood(page)
    await mend()
  }
  await pay()
  await expect(button(page, '立即付款')).toHaveCount(0)
  // Three attempts, yet one request at the service: the payment that got through is recognised and
  // not sent again.
  expect((await service.requests()).filter(({ path }) => path === '/v1/order/v2')).toHaveLength(1)
})

test('nobody pays an order by the question that an earlier one has left open', async ({ page, service }) => {
  const { read } = await recordsOf(service, finance)
  const { list } = await read<{ list: Order[] }>(
    '/v1/order/page/corp?status=DEALING&action=EXPENSE&pageNum=1&pageSize=2',
  )
  const [one, other] = list.map(({ id: orderId }) => ({ orderId }))
  await openApp(page, service, { signedInAs: finance, route: 'FinanceOrderDetail', params: one })
  await press(page, '立即付款')
  // The question must be open before the page changes, or the last check would pass without
  // proving anything.
  await expect(popup(page)).toBeVisible()
  await openRoute(page, 'FinanceOrderDetail', other)
  await expect(popup(page)).toHaveCount(0)
})
