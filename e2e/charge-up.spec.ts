/*
 * Takes two bills through the browser: one is filed, agreed to by two approvers and turned into an
 * order before its day, the other came back rejected and is sent again with a row less. `openForm`
 * stores an approval choice for the employee and opens a new bill, on which the first test builds.
 * The second test uses it for the sign-in and then opens the list anew. Amounts are followed from
 * the form to the approvers or the request.
 */
import type { Page } from '@playwright/test'
import { agree, chooseApprovers } from './approving'
import { expect, openApp, openPages, settled, shown, test } from './fixtures'
import type { Service } from './fixtures'

const [employee, finance, boss] = ['周子昂', '林晓雯', '陈志远'] as const

/**
 * More than one page's buttons can match at a time, so the last visible one is taken.
 */
const tap = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().tap()
/**
 * A row's name goes on with its chosen value, so the pattern is tied to the start and left open at
 * the end.
 */
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^必填 ?${name}`) }).last()
const input = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last()

async function openForm(page: Page, service: Service) {
  const { id } = JSON.parse(await service.login(employee)) as { id: number }
  const approvers = await Promise.all(
    [finance, boss].map(async (name) => ({ name, id: (JSON.parse(await service.login(name)) as { id: number }).id })),
  )
  const choices = { progress: { id: 1, name: '两级审批', auditors: [] }, auditors: approvers, copy: [] }
  // The key ends in the employee's own id, which is why the login comes first. Seeing 两级审批 in the
  // row below shows that the form has read this choice.
  const stored = { [`New_Billing_Data${id}`]: JSON.stringify(choices), Key_Billing_List_Change: '1' }
  await openApp(page, service, { signedInAs: employee, stored, route: 'BillingList' })
  await tap(page, '+新增挂账单')
  await expect(row(page, '审批流程')).toContainText('两级审批')
}

test('a bill with a labour statement is filed, agreed and settled ahead of its day', async ({
  browser,
  page,
  service,
}) => {
  test.slow()
  await openForm(page, service)
  await row(page, '明细').tap()
  await shown(page, '零星人工').tap()
  await input(page, '计时工时（大工）').fill('10')
  await input(page, '工价（大工）').fill('300')
  await input(page, '劳务管理费比例（%）').fill('5')
  // 10 hours at 300 make 3000, and the 5 % fee is taken off: 3000 − 150 = 2850.00.
  await expect(input(page, '合计金额（元）')).toHaveValue('2850.00')
  await tap(page, '新增')
  await input(page, '扣款对象').fill('木工')
  await shown(page, '木工班组').tap()
  await tap(page, '保存')
  await expect(page.getByText('请输入扣款金额')).toBeVisible()
  await input(page, '扣款金额（元）').fill('120.5')
  await tap(page, '保存')
  // The deduction is listed as a negative amount but doesn't lower the bill: the approvers still
  // find it under 2,850.00 below.
  await expect(shown(page, '-120.50')).toBeVisible()
  await tap(page, '保存')
  await expect(row(page, '明细')).toContainText('零星人工')

  await row(page, '预计支付日期').tap()
  // A year ahead keeps the payment day in the future whenever the test runs, so the agreed bill is
  // still 挂账中 and can be settled early.
  await page
    .getByRole('dialog')
    .getByText(`${new Date().getFullYear() + 1}年`)
    .tap()
  await tap(page, '确定')
  await tap(page, '提交审批')
  // The form leaves the open pages once the bill is filed. The approvers must not look for it
  // sooner.
  await expect.poll(() => openPages(page)).not.toContain('NewBilling')

  // The order follows `auditors` in `openForm`: finance first, then the boss.
  await agree(browser, service, finance, /挂账单-差旅费.*2,850\.00/)
  await agree(browser, service, boss, /挂账单-差旅费.*2,850\.00/)
  await openApp(page, service, { signedInAs: employee, route: 'BillingList' })
  // A locator looks anew at each use, so the same `bill` is found first as 挂账中 and later as 待支付.
  const bill = page.getByRole('button', { name: /2,850\.00/ }).first()
  await expect(bill).toContainText('挂账中')
  await bill.tap()
  await tap(page, '立即生成订单')
  await tap(page, '确定')
  await expect(bill).toContainText('待支付')
})

test('a rejected bill loses a row and goes out again with the right amount', async ({ page, service }) => {
  await openForm(page, service)
  await openApp(page, service, { signedInAs: employee, route: 'BillingList' })
  await page
    .getByRole('button', { name: /3,530\.00/ })
    .first()
    .tap()
  await tap(page, '编辑')
  await row(page, '明细').tap()
  await expect(page.getByRole('button', { name: '删除' })).toHaveCount(3)
  const gone = (await shown(page, 'P.O42.5散装水泥').boundingBox())!
  await settled(page)
  // Slides the row to the left, from x 320 to 160, starting 10 pixels below its top edge. The
  // small steps make it a drag, where a single jump might not count as one.
  await page.mouse.move(320, gone.y + 10)
  await page.mouse.down()
  await page.mouse.move(160, gone.y + 10, { steps: 12 })
  await page.mouse.up()
  await page.getByRole('button', { name: '删除' }).nth(1).tap()
  await tap(page, '确定')
  // 3530.00 less the removed row's 1176.67 leaves 2353.33.
  await expect(input(page, '合计金额（元）')).toHaveValue('2353.33')
  await tap(page, '保存')
  // Opening the details again shows that the removal was saved and not just hidden in the open
  // editor.
  await row(page, '明细').tap()
  await expect(shown(page, 'P.O42.5散装水泥')).toHaveCount(0)
  await tap(page, '保存')
  await expect(shown(page, '2353.33')).toBeVisible()

  await row(page, '审批流程').tap()
  await chooseApprovers(page, '挂账直接审批', { '2.总经办': boss })
  await tap(page, '提交审批')
  // The request follows the tap with a delay, hence the poll. The removed row is not left out of
  // it: it comes last, marked `deleted`, behind the two that stay.
  await expect
    .poll(async () => (await service.requests()).find(({ path }) => path === '/v1/charge/up/v2')?.body)
    .toMatchObject({
      amount: '2353.33',
      materialFixed: { materialStatementItems: [{}, {}, { name: '散装水泥', deleted: true }] },
      documents: [],
    })
})
