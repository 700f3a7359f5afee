/*
 * Files borrowings and payments through the app's forms and compares what the screen shows with
 * what the service has received. `sent` lists the filing requests with their bodies, so a payment
 * that goes out twice or to another account is noticed. Tests about the payment itself start from
 * `openForm`, which fills in stored choices; the others open the app directly. `service.next`
 * prepares a delayed, dropped or replaced answer and therefore comes before the tap that asks for
 * it.
 */
import type { Page } from '@playwright/test'
import { agree } from './approving'
import { lostForGood, toldUnsure, cutLine, emit, expect, longId, openApp, openRoute, shown, test } from './fixtures'
import type { Service } from './fixtures'

test.use({ strict: true })

const [employee, finance, boss] = ['周子昂', '林晓雯', '陈志远'] as const
/**
 * A new payment goes here with POST and a changed one with PUT; `sent` leaves out reads of the
 * same path.
 */
const filing = '/v1/scattered/pay/v2'

const tap = (page: Page, name: string | RegExp) => shownButton(page, name).tap()
/**
 * `exact` applies to strings only; a regular expression matches as it is written. `tap` can refer
 * to this constant although it stands earlier, because it is called only later.
 */
const shownButton = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last()
/**
 * The name may go on after the label, so the row is found both when empty and when it shows a
 * chosen value.
 */
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^必填 ?${name}`) }).last()
const choose = (page: Page, name: string) => page.getByRole('radio', { name }).last().tap()
const amount = (page: Page) => page.getByRole('textbox', { name: '金额' })
const toast = (page: Page) => page.getByRole('status').last()
const fromMenu = async (page: Page, name: string) => {
  await page.getByRole('dialog').getByText(name, { exact: true }).tap()
  // The next step may open another dialog, so this one has to be gone first.
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

/** What was sent to be paid. */
const sent = async (service: Service) =>
  (await service.requests())
    .filter(({ path, method }) => path === filing && method !== 'GET')
    .map(({ method, body }) => ({ method, ...(body as Record<string, unknown>) }))

/** Opens the app as somebody who has paid before: what does not matter here is filled in. */
async function openForm(page: Page, service: Service, label: string) {
  // The form's stored choices are kept per user, so their key needs the employee's id from the
  // login answer.
  const { id } = JSON.parse(await service.login(employee)) as { id: number }
  // The process 备案 has no approvers, so a test can submit without choosing any.
  const choices = {
    title: '差旅费',
    feeId: 1,
    isSelf: false,
    client: '',
    contactId: '',
    auditors: [],
    copy: [],
    progress: { id: 1, name: '备案', auditors: [] },
  }
  const stored = {
    [`New_BusinessPay_Data${id}`]: JSON.stringify(choices),
    [`Key_Business_List_Change${label}`]: '1',
  }
  await openApp(page, service, { signedInAs: employee, stored, route: 'NewBusinessPay', params: { label } })
  // Shows that the stored choices have arrived in the form; a test must not begin to change them
  // earlier.
  await expect(row(page, '审批流程')).toContainText('备案')
}

test('a borrowing goes from the work page to its approvers and its order', async ({ browser, page, service }) => {
  test.slow()
  await openApp(page, service, { signedInAs: employee, route: 'EmployeeTab' })
  await page.getByRole('tab', { name: '工作' }).tap()
  await shown(page, '备用金借支').tap()
  await tap(page, '我已了解')

  await row(page, '事由').tap()
  await tap(page, '确定')
  await amount(page).fill('1200')
  // Submitted without a process on purpose. The form has to stop this itself, as the list of
  // requests below leaves no room for it.
  await tap(page, '提交审批')
  await expect(toast(page)).toHaveText('请选择审批流程')
  await row(page, '审批流程').tap()
  await fromMenu(page, '日常付款两级审批')
  // A process with two steps needs an approver for each of them before it can be confirmed.
  for (const [node, name] of [['2.财务部', finance] as const, ['3.总经办', boss] as const]) {
    await shownButton(page, new RegExp(`^${node}`)).tap()
    await fromMenu(page, name)
  }
  await tap(page, '确认')
  await expect(row(page, '审批流程')).toContainText('日常付款两级审批')
  await shownButton(page, '提交审批').dblclick()
  await tap(page, /返回\(/)
  await expect(page.getByRole('tab', { name: '我的申请' })).toHaveAttribute('aria-selected', 'true')
  await expect(shown(page, '借支单-差旅费').first()).toBeVisible()
  await expect(shown(page, '1,200.00')).toBeVisible()
  // The double tap may lead to one request only, so nothing may be left in `more`.
  const [body, ...more] = await sent(service)
  expect(more).toEqual([])
  // The typed 1200 is sent as text with two decimals.
  expect(body).toMatchObject({ method: 'POST', label: 'borrow', amount: '1200.00', isSelf: true, tradeType: 'CASH' })

  // Finance decides before the boss, in the order of the steps chosen above.
  for (const approver of [finance, boss]) await agree(browser, service, approver, /^借支单-差旅费.*1,200\.00/s)
  // The next form begins with the last choices, and leads to the list.
  await openRoute(page, 'NewBusinessPay', { label: 'borrow' })
  await expect(row(page, '事由')).toContainText('差旅费')
  await expect(row(page, '审批流程')).toContainText('日常付款两级审批')
  // Reason and process are carried over into the next form, but the amount is not.
  await expect(amount(page)).toHaveValue('')
  await tap(page, '列表')
  await page.getByRole('button', { name: /^差旅费 ?待支付 ?1,200\.00/ }).tap()
  await page.getByRole('tab', { name: '订单详情' }).tap()
  await expect(shown(page, '处理中')).toBeVisible()
})

test('the account on the screen is the one that is paid, and a payment that fails can be sent again', async ({
  page,
  service,
}) => {
  await page.clock.install()
  await openForm(page, service, 'drawmoney')
  await choose(page, '银行卡')
  await expect(row(page, '收款卡号')).toContainText('6222')
  // The answer comes a second late, so the form is changed while it is still under way.
  await service.next('/v1/contact/account/default', { delay: 1000 })
  await choose(page, '他人')
  await row(page, '姓名').tap()
  // A contact with Alipay alone.
  await shownButton(page, /杭州顺达建材有限公司/).tap()
  await amount(page).fill('88.5')
  await tap(page, '提交审批')
  // 银行卡 is still selected but this contact has no card, so the form must ask for one instead of
  // paying to the card shown before.
  await expect(toast(page)).toHaveText('请选择银行卡')
  await choose(page, '支付宝')
  const account = row(page, '支付宝账号')
  await expect(account).toContainText('@')
  // Without the label, the row's text is the account as the user sees it, and exactly this has to
  // be sent.
  const payeeAccount = (await account.textContent())!.replace('*支付宝账号', '')

  // The dropped request still counts among those sent, which is why two are expected at the end.
  await service.next(filing, { drop: true })
  await tap(page, '提交审批')
  await lostForGood(page)
  await tap(page, '提交审批')
  await expect(page.getByText('提交成功，请耐心等待审批')).toBeVisible()
  const paid = { client: '杭州顺达建材有限公司', tradeType: 'ALIPAY', payeeAccount, amount: '88.50' }
  // Both attempts carry the same payee, account and amount; the typed 88.5 goes out as `88.50`.
  expect(await sent(service)).toMatchObject([paid, paid])
})

test('a payment whose answer got lost is not filed again by a form that is begun anew', async ({ page, service }) => {
  await openForm(page, service, 'drawmoney')
  await choose(page, '现金')
  await amount(page).fill('66')
  // With `true` the service gets the payment although the form hears nothing, as the single 66.00
  // among the requests below shows.
  const mend = await cutLine(page, filing, true)
  await tap(page, '提交审批')
  await toldUnsure(page)
  await tap(page, '返回')
  await fromMenu(page, '确定')
  // The list is visited while the line is still cut. That visit must not count as a check, so the
  // next form still holds its payment back.
  await page.getByRole('tab', { name: /审批$/ }).tap()
  await page.getByRole('tab', { name: '我的申请' }).tap()
  await mend()

  const payFive = async () => {
    await openRoute(page, 'NewBusinessPay', { label: 'drawmoney' })
    await choose(page, '现金')
    await amount(page).last().fill('5')
    await tap(page, '提交审批')
  }
  await payFive()
  await expect(toast(page)).toHaveText('上次提交未收到回复，本次未提交，请先在“我的申请”中核对')
  // The 5 was held back before any request was made; the service knows of the 66 alone.
  expect(await sent(service)).toMatchObject([{ amount: '66.00' }])
  await tap(page, '返回')
  await fromMenu(page, '确定')
  // Whoever is sent there need not pull the list down.
  await expect(shown(page, '66.00')).toBeVisible()
  // The same steps as before now go through, because the list has meanwhile shown the 66.00.
  await payFive()
  await expect(page.getByText('提交成功，请耐心等待审批')).toBeVisible()
  expect(await sent(service)).toMatchObject([{ amount: '66.00' }, { amount: '5.00' }])
})

test('records of the notebook and a shop order are paid with their total', async ({ page, service }) => {
  await openForm(page, service, 'drawmoney')
  const details = row(page, '明细')
  await details.tap()
  await fromMenu(page, '费用')
  const boxes = page.getByRole('checkbox')
  await boxes.first().tap()
  // The tenth box is further down, so the list is scrolled towards it first.
  await boxes.nth(7).scrollIntoViewIfNeeded()
  await boxes.nth(9).tap()
  await tap(page, /^导入/)
  await expect(details).toContainText('2项支出合计：')
  // Takes what follows the full-width colon, so the total need not be written here and can be
  // compared with the amount field as text.
  const total = (await details.innerText()).split('：')[1]
  await expect(amount(page)).toHaveValue(total!)
  // Importing once more keeps what is far down in the list.
  await details.tap()
  await fromMenu(page, '费用')
  await expect(boxes).toHaveCount(11)
  await tap(page, /^导入/)
  // Importing again without a change neither drops nor doubles a record, so the number and the
  // total stay.
  await expect(details).toContainText(`2项支出合计：${total}`)

  await details.tap()
  await fromMenu(page, '商城订单')
  await page.getByRole('checkbox').first().tap()
  await tap(page, /^导入/)
  // The shop order replaces the two notebook records instead of adding to them.
  await expect(details).toContainText('1项支出合计：249.00')
  // The account can be a button or plain text, and either will do here.
  const account = page
    .getByRole('button', { name: /^收款账号/ })
    .or(page.getByText(/^收款账号/))
    .last()
  await expect(account).toBeVisible()
  // A shop order is paid to its shop, so there is no choice between oneself and others.
  await expect(page.getByRole('radio', { name: '自己' })).toHaveCount(0)
  // Hides the outer `choose` within this test: that one picks a radio button, this one imports the
  // shop order at the given position.
  const choose = async (order: number) => {
    await details.tap()
    await fromMenu(page, '商城订单')
    await page.getByRole('checkbox').nth(order).tap()
    await tap(page, /^导入/)
  }
  // Each order is paid to its own shop; what none of them says, the user chooses.
  await choose(1)
  await expect(page.getByText('pay@antu.example')).toBeVisible()
  await details.tap()
  await fromMenu(page, '无明细')
  // Without details the shop's account must go too, and the form asks for a payee again before it
  // sends anything.
  await expect(page.getByText('pay@antu.example')).toHaveCount(0)
  await tap(page, '提交审批')
  await expect(toast(page)).toHaveText('请选择收款方姓名')
  await choose(0)
  await tap(page, '提交审批')
  await expect(page.getByText('提交成功，请耐心等待审批')).toBeVisible()
  // The order chosen last decides the payee: its bank account is sent, not the account of the
  // other shop shown in between.
  expect(await sent(service)).toMatchObject([
    {
      amount: '249.00',
      detailType: 'MALL',
      detailIds: [longId],
      clientId: '',
      tradeType: 'BANK',
      payeeAccount: '6222021202019988776',
      client: '杭州优采办公用品有限公司',
    },
  ])
})

test('a rejected payment is changed and sent again, as far as the fee standard lets it', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, route: 'BusinessPayList', params: { label: 'drawmoney' } })
  await page.getByRole('button', { name: /^人工费 ?已驳回/ }).tap()
  await tap(page, '编辑')
  await expect(row(page, '姓名')).toContainText('王师傅')
  await amount(page).fill('12.5')
  await row(page, '审批流程').tap()
  // The process is chosen first, and its approver after that, on the page that the row has opened.
  await shownButton(page, /^审批流程/).tap()
  await fromMenu(page, '日常付款直接审批')
  await shownButton(page, /^2\.总经办/).tap()
  await fromMenu(page, boss)
  await tap(page, '确认')

  const check = '/v1/scattered/fee/standard/check'
  // Prepares a single answer, so it is called anew before each submission.
  const answer = (data: object) => service.next(check, { reply: { code: 200, msg: '', data } })
  // `isBlock` forbids the payment outright, while `isExceed` alone leads to a question that the
  // user can answer with yes.
  await answer({ isExceed: true, isBlock: true })
  await tap(page, '提交审批')
  await expect(toast(page)).toHaveText('您的金额受限，禁止提交')
  for (const decision of ['取消', '确定']) {
    await answer({ isExceed: true })
    await tap(page, '提交审批')
    await expect(page.getByText('您的金额已超标，是否继续提交')).toBeVisible()
    // Nothing may go out while the question is open. In the second round this also proves that 取消
    // has sent nothing.
    expect(await sent(service)).toEqual([])
    await tap(page, decision)
    await expect(page.getByText('您的金额已超标，是否继续提交')).toHaveCount(0)
  }
  await expect(page.getByText('提交成功，请耐心等待审批')).toBeVisible()
  // A changed payment is sent with PUT, and the amount now has two decimals.
  expect(await sent(service)).toMatchObject([
    { method: 'PUT', amount: '12.50', client: '王师傅（临时搬运）', clientId: null },
  ])
  // The fee check gets the amount as it was typed, `12.5`, unlike the filing above.
  expect((await service.requests()).find(({ path }) => path === check)?.query.amount).toBe('12.5')
})

test('one label never shows the payments of another', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, route: 'BusinessPayList', params: { label: 'borrow' } })
  await expect(page.getByText('1,000.00')).toBeVisible()
  // The first read of the other list fails; at this moment rows left over from the borrowings
  // would show.
  await service.next('/v1/scattered/pay', { drop: true })
  await openRoute(page, 'BusinessPayList', { label: 'drawmoney' })
  await expect(shownButton(page, '重新加载')).toBeVisible()
  await expect(shown(page, '1,000.00')).toHaveCount(0)
  await tap(page, '重新加载')
  // Loading again brings the list of the new label.
  await expect(shown(page, '1,286,400.50')).toBeVisible()
})

test('nobody repays twice, and a repayment that is confirmed shows it', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, route: 'BusinessPayList', params: { label: 'borrow' } })
  await page.getByText('1,000.00').tap()
  await expect(page.getByText('待确认')).toBeVisible()
  // Counts requests whose path contains `scattered` and ends in `audit`.
  const reads = async () => (await service.requests()).filter(({ path }) => /scattered.*audit$/.test(path)).length
  // The event names the repayment by its index and carries the new status, so the page can show it
  // without asking the service.
  await emit(page, 'Repayment_Status_Changed', { index: 0, status: 'DONE' })
  await emit(page, 'Repayment_New')
  await expect(page.getByText('已确认')).toHaveCount(2)
  // Neither of the two events has led to a read so far.
  expect(await reads()).toBe(0)

  await tap(page, '去还款')
  // Runs in the page, where the app's own `openPages` also gives the parameters; the last entry is
  // the page on top.
  const opened = await page.evaluate(() => {
    const { openPages } = globalThis as unknown as { openPages(): { name: string; params: Record<string, unknown> }[] }
    return openPages().at(-1)
  })
  // The repayment form gets the borrowing's id and 500 of its 1,000.00 as the amount.
  expect(opened).toMatchObject({ name: 'NewRepayment', params: { sheetId: longId, noVerifiedAmount: 500 } })
  // The same event as before, but with the repayment form open it now makes the app read the
  // borrowing again.
  await emit(page, 'Repayment_New')
  await expect.poll(reads).toBe(1)
})
