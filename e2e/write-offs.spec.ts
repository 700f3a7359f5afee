/*
 * Files write-offs, which set invoices against orders, in three ways: from recognised and typed
 * invoices, from invoices handed over as parameters, and by correcting one that was sent back. The
 * tests go through the forms as the employee, and the first also lets finance and boss agree. They
 * then compare the request that reached the service, or the figures shown, with what was entered.
 * The small helpers below find controls by their accessible name and take the card by its place,
 * counted from 0.
 */
import type { Page } from '@playwright/test'
import { agree, chooseApprovers, recordsOf, sent } from './approving'
import { answerGetsLost, expect, fromAlbum, openApp, openPages, openRoute, shown, test } from './fixtures'

const [employee, finance, boss] = ['周子昂', '林晓雯', '陈志远'] as const
const batch = '/v1/verfication/batch/v2'

/**
 * Fields and buttons that are not visible are left out, so a page lying underneath does not shift
 * the places.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })
/**
 * Without a place the last match is taken, as -1 counts from the end.
 */
const tap = (page: Page, name: string | RegExp, place = -1) => button(page, name).nth(place).tap()
const input = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true })
const toast = (page: Page) => page.getByRole('status').last()
/**
 * Waits until the dialog is gone, since a following tap could otherwise meet the one that is
 * closing.
 */
const agreeTo = async (page: Page) => {
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

/** An amount shows two decimals until the user is in the field. */
async function type(page: Page, name: string, place: number, amount: string) {
  await input(page, name).nth(place).focus()
  await input(page, name).nth(place).fill(amount)
}

/** Ticks orders of the picker by their place. */
async function choose(page: Page, opener: string, card: number, ...places: number[]) {
  await tap(page, opener, card)
  const boxes = page.getByRole('checkbox').filter({ visible: true })
  // A tap turns a box over: a place that is already ticked would lose its tick.
  for (const place of places) await boxes.nth(place).tap()
  await tap(page, '确认')
  await expect.poll(async () => (await openPages(page))?.at(-1)).not.toBe('NoWriteOffOrderList')
}
const chooseInCard = (page: Page, card: number, ...places: number[]) =>
  choose(page, '请选择单据并输入核销金额', card, ...places)

/**
 * Picks a flow of two levels and names a person for both: finance first, then the boss.
 */
async function chooseApproval(page: Page, card = 0) {
  await tap(page, /^必填 ?审批流程/, card)
  await chooseApprovers(page, '核销两级审批', { '2.财务部': finance, '3.总经办': boss })
}

interface Order {
  id: number
  title: string
  waitVerifiedAmount: number
}

test('a photographed and a typed invoice cover orders, are agreed, and leave that much less', async ({
  browser,
  page,
  service,
}) => {
  test.slow()
  const { read } = await recordsOf(service, employee)
  // Read once before filing and once after the agreement; the difference shows what the write-offs
  // took from the orders.
  const offered = async () =>
    (await read<{ list: Order[] }>('/v1/verfication/order?receiptProperty=IN&pageNum=1&pageSize=99')).list
  const before = await offered()

  await openApp(page, service, { signedInAs: employee, route: 'WorkAllApp' })
  await tap(page, '费用核销')
  await tap(page, '智能录入发票')
  await fromAlbum(page, 'invoice.png')
  await tap(page, '我已了解')
  await expect(shown(page, '本次共识别发票3张')).toBeVisible()
  // From the back to the front: removing place 1 first would move the third invoice up, and place
  // 2 would be empty.
  for (const place of [2, 1]) {
    await tap(page, '移除发票', place)
    await agreeTo(page)
  }
  await tap(page, '手动添加发票')
  await agreeTo(page)
  await input(page, '发票号码').last().fill('12345678')
  await input(page, '发票代码').last().fill('1234567890')
  await input(page, '购方税号').last().fill('91330106MA2B1K3X4T')
  await input(page, '价税合计').last().fill('800')
  // The first check of the invoices fails and the form must stay as filled in, so that the same
  // button works the second time.
  await service.next('/v1/verfication/receipt/valid/v2', { reply: { code: 500, msg: '发票已失效', data: null } })
  await tap(page, '下一步')
  await expect(toast(page)).toHaveText('发票已失效')
  await tap(page, '下一步')

  await tap(page, '提交审批')
  await expect(toast(page)).toHaveText('第1张核销单中，请选择核销订单')
  await chooseInCard(page, 0, 0, 1)
  await type(page, '本次核销金额', 0, '100')
  await type(page, '本次核销金额', 1, '200.5')
  // 11,300 less 100 and 200.50 leaves 10,999.50 of the first invoice.
  await expect(shown(page, '10,999.50')).toBeVisible()
  // The second card takes an order that the first one uses too; the two amounts add up on it in
  // the end.
  await chooseInCard(page, 1, 1)
  await type(page, '本次核销金额', 2, '0.00')
  await chooseApproval(page)
  await tap(page, '提交审批')
  await expect(toast(page)).toHaveText('第2张核销单中，请输入单据核销金额，且大于0')
  await type(page, '本次核销金额', 2, '300')
  // The second card never gets a flow of its own: it is filed with the one copied from the first.
  await tap(page, '复制审批流程到其他发票', 0)
  await page.getByRole('dialog').getByRole('checkbox', { name: '2 增值税专票 800.00' }).tap()
  await page.getByRole('dialog').getByRole('button', { name: '复制审批流程到其他发票' }).tap()

  // A double click must file once, which the count of requests below proves.
  await button(page, '提交审批').last().dblclick()
  await tap(page, /返回\(/)
  await expect(page.getByRole('tab', { name: '我的申请' })).toHaveAttribute('aria-selected', 'true')
  const tries = await sent(service, batch)
  expect(tries).toHaveLength(1)
  // An amount that was typed travels as text, '800', while the recognised total is a number.
  expect(tries[0]!.body).toMatchObject([
    {
      receipt: { total: 11_300, items: [], documents: [{ fileName: '发票.png' }] },
      orders: [
        { orderId: before[0]!.id, verifiedAmount: '100' },
        { orderId: before[1]!.id, verifiedAmount: '200.5' },
      ],
    },
    { receipt: { total: '800', property: 'IN' }, orders: [{ verifiedAmount: '300' }], audit: { refers: [] } },
  ])
  // Finance is the first level, so both its answers come before the boss's. A write-off is found
  // by its sum: 100 + 200.5 is 300.50, and the second has 300.00.
  for (const approver of [finance, boss])
    for (const amount of ['300.50', '300.00'])
      await agree(browser, service, approver, new RegExp(`核销单.*${amount.replace('.', '\\.')}`, 's'))
  // The first order has 100 less to cover, the second 200.5 + 300 = 500.5. Differences of decimals
  // are seldom exact, hence toBeCloseTo.
  const after = await offered()
  expect(after[0]!.waitVerifiedAmount).toBeCloseTo(before[0]!.waitVerifiedAmount - 100)
  expect(after[1]!.waitVerifiedAmount).toBeCloseTo(before[1]!.waitVerifiedAmount - 500.5)
  await openRoute(page, 'WriteOffList')
  await expect(button(page, /300\.50/)).toContainText('审批通过')
})

test('every card keeps what belongs to its invoice; a lost answer files nothing twice', async ({ page, service }) => {
  const quota = (number: string, total: number) => ({
    receipt: {
      type: 'QUOTA',
      code: '1330119711',
      number,
      total,
      billingDate: Date.now(),
      archived: false,
      remark: '',
    },
    resource: null,
  })
  const hasSelectBill = [quota('10000001', 100), quota('10000002', 200), quota('10000003', 300)]
  await openApp(page, service, { signedInAs: employee, route: 'NewMultipleWriteOff', params: { hasSelectBill } })
  await tap(page, '我已了解')
  await tap(page, '下一步')
  // Card and order share their place, and the amounts are 10, 20 and 30, so a mix-up between cards
  // would show.
  for (const card of [0, 1, 2]) {
    await chooseInCard(page, card, card)
    await type(page, '本次核销金额', card, `${card + 1}0`)
  }
  // Goes to the second card, whose invoice becomes the first one further down; the file has to
  // move along with it.
  await button(page, '添加附件').nth(1).tap()
  await fromAlbum(page, 'delivery.png')
  await expect(page.getByLabel('查看delivery.png')).toBeVisible()
  await tap(page, '上一步')
  // The first invoice goes, the last one changes sides: its orders are of no use any more.
  await tap(page, '移除发票', 0)
  await agreeTo(page)
  await type(page, '价税合计', 0, '250')
  await tap(page, /^必填 ?发票性质/, 1)
  const wheel = page.getByRole('dialog')
  await wheel.getByText('收款').tap()
  await wheel.getByRole('button', { name: '确定' }).tap()
  await tap(page, '下一步')
  // 250 less the 20 entered before: the new total counts, and the amount on the card has survived
  // the way back.
  await expect(page.getByText('230.00', { exact: true })).toBeVisible()
  await tap(page, '提交审批')
  await expect(toast(page)).toHaveText('第1张核销单中，请选择审批流程')
  await chooseApproval(page)
  await tap(page, '提交审批')
  await expect(toast(page)).toHaveText('第2张核销单中，请选择核销订单')
  await chooseInCard(page, 1, 0)
  await type(page, '本次核销金额', 1, '30')
  await chooseApproval(page, 1)
  // The answer to the filing is lost on its way. The page must still reach its end, with one
  // request on record at the service.
  await page.route(`**${batch}`, answerGetsLost)
  await tap(page, '提交审批')
  await expect(button(page, /返回\(/)).toBeVisible()
  const [request, ...more] = await sent(service, batch)
  expect(more).toEqual([])
  // The attachment is still with invoice 10000002 and none is with the other. Changed to the
  // receiving side, the last invoice takes an order of income.
  expect(request!.body).toMatchObject([
    {
      receipt: { number: '10000002', total: '250', property: 'IN', documents: [{}] },
      orders: [{ verifiedAmount: '20' }],
    },
    { receipt: { number: '10000003', property: 'OUT', documents: [] }, orders: [{ action: 'INCOME' }] },
  ])
})

test('one that came back is corrected and filed again, and shows exactly that', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, route: 'WriteOffList' })
  await tap(page, /^脚手架扣件等2笔/)
  await tap(page, '编辑')
  await type(page, '价税合计', 0, '9000')
  await type(page, '核销金额', 1, '1000')
  // 9000 less 1000 and the untouched 5670 leaves 2330.
  await expect(shown(page, '2330.00')).toBeVisible()
  await page.getByLabel('删除送货单.png').tap()
  await button(page, '添加附件').tap()
  await fromAlbum(page, 'site.png')
  await expect(page.getByLabel('查看site.png')).toBeVisible()
  // What was chosen before stands ticked on a later page of the picker, with its amount.
  await choose(page, '选择单据', 0, 0)
  await expect(input(page, '核销金额')).toHaveCount(3)
  // The newly ticked order stands first, and its 500 brings the rest down from 2330 to 1830.
  await type(page, '核销金额', 0, '500')
  await expect(shown(page, '1830.00')).toBeVisible()
  await tap(page, '提交审批')
  // The earlier flow is not taken over: a corrected write-off needs its approvers chosen anew.
  await expect(toast(page)).toHaveText('请选择审批流程')
  await chooseApproval(page)
  await tap(page, '提交审批')
  await expect(shown(page, '提交成功，请耐心等待审批')).toBeVisible()
  await openRoute(page, 'WriteOffList')
  // 500 + 5670 + 1000 make 7170, now in three orders. The flag s lets the dots run across line
  // breaks in the button's name.
  await tap(page, /^.*等3笔.*审批中.*7,170\.00/s)
  await expect(shown(page, '7170.00')).toBeVisible()
  await tap(page, /^附件/)
  for (const name of ['发票.png', '施工合同.pdf', 'site.png']) await expect(shown(page, name)).toBeVisible()
  await expect(shown(page, '送货单.png')).toHaveCount(0)
  await tap(page, '核销明细')
  for (const amount of ['500.00', '5670.00', '1000.00']) await expect(shown(page, amount).first()).toBeVisible()
  // While it is being approved it cannot be edited again.
  await expect(button(page, '编辑')).toHaveCount(0)
})
