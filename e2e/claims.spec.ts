/*
 * Files expense claims through the two-step wizard, where invoices are chosen first and the claims
 * made of them are filled in next. The tests then compare what the service received with what the
 * page showed. Much of the care goes into bad timing: double presses, late replies and lost
 * answers must lead to neither a second claim nor a wrong account. Replies are held, dropped or
 * cut before the press that causes the request, and let go at a chosen moment. Helpers take a
 * `card` number, counted from 0, to tell apart several claims on one page.
 */
import type { Page } from '@playwright/test'
import { agree, chooseApprovers, popup, sent } from './approving'
import { cutLine, expect, fromAlbum, holdAnswer, lostForGood, openApp, openRoute, shown, test } from './fixtures'

const [employee, finance, boss] = ['周子昂', '林晓雯', '陈志远'] as const
const filing = '/v1/reimburse/batch/v4'
const moved = { Key_Expense_List_Change: '1' }

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })
/**
 * `place` counts from 0 among the visible matches, and −1 stands for the last.
 */
const tap = (page: Page, name: string | RegExp, place = -1) => button(page, name).nth(place).tap()
const row = (page: Page, name: string, card = 0) => button(page, new RegExp(`^必填 ?${name}`)).nth(card)
const input = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
const toast = (page: Page) => page.getByRole('status').last()
/** Both steps of a wizard are there; a person meets the one in sight. */
const step = (page: Page, name: string) => page.getByRole('tab', { name, selected: true })

async function chooseCause(page: Page, card: number) {
  await row(page, '事由', card).tap()
  // Confirms the popup without choosing, so the cause it opens with is taken, here 差旅费.
  await popup(page).getByRole('button', { name: '确定' }).tap()
  await expect(row(page, '事由', card)).toContainText('差旅费')
}

test('three invoices of a photo, two of them together, are claimed, agreed and wait for their money', async ({
  browser,
  page,
  service,
}) => {
  test.slow()
  await openApp(page, service, { signedInAs: employee, route: 'WorkAllApp', stored: moved })
  await shown(page, '垫款报销').last().tap()
  await shown(page, '智能录入发票').tap()
  await fromAlbum(page, 'invoice.png')
  // The first and third invoices are joined into one claim, and the second stays a claim of its
  // own. Two claims follow from three invoices.
  await page.getByRole('checkbox', { name: '选择第1张' }).tap()
  await page.getByRole('checkbox', { name: '选择第3张' }).tap()
  // The second press must not carry the wizard past the next step or start it twice.
  await button(page, '下一步').dblclick()
  await expect(step(page, '报销明细')).toBeVisible()
  await expect(button(page, /^1 2张发票 11,338\.00元/)).toBeVisible()

  await tap(page, '提交审批')
  await expect(toast(page)).toHaveText('第1张报销单中，请选择事由')
  await chooseCause(page, 0)
  await input(page, '报销金额（元）').first().tap()
  // The two joined invoices amount to 11338, so half a yuan more is refused.
  await input(page, '报销金额（元）').first().fill('11338.5')
  await expect(toast(page)).toHaveText('最大金额为：11338元')
  await input(page, '报销金额（元）').first().tap()
  await input(page, '报销金额（元）').first().fill('80.5')
  // Copies the details of the first claim to the second. The next complaint about claim 2 is
  // therefore about its approvers and no longer about its cause: approvers are not copied.
  await tap(page, '复制这张发票明细到其他发票', 0)
  await popup(page)
    .getByRole('checkbox', { name: /^2 火车票 73\.00/ })
    .tap()
  await popup(page).getByRole('button', { name: '复制这张发票明细到其他发票' }).tap()
  await row(page, '审批流程', 0).tap()
  await chooseApprovers(page, '报销两级审批', { '2.财务部': finance, '3.总经办': boss })
  await tap(page, '提交审批')
  await expect(toast(page)).toHaveText('第2张报销单中，请选择审批流程')
  await row(page, '审批流程', 1).tap()
  await chooseApprovers(page, '报销直接审批', { '2.总经办': boss })
  // A double press has to file once, which `again` being empty confirms below.
  await button(page, '提交审批').dblclick()
  await tap(page, /返回\(/)
  await expect(page.getByRole('tab', { name: '我的申请' })).toHaveAttribute('aria-selected', 'true')
  await expect(shown(page, '80.50').first()).toBeVisible()
  const [filed, ...again] = await sent(service, filing)
  expect(again).toEqual([])
  // Both claims travel in one request. The first amount is text because it was typed, the second
  // is the number 73 that came with the invoice.
  expect(filed!.body).toMatchObject([
    { amount: '80.5', receipts: [{ type: 'DEDICATED', items: [] }, { type: 'TAXI' }], documents: [{}, {}] },
    { amount: 73, receipts: [{ type: 'TRAIN', property: 'IN' }], documents: [{}], tradeType: 'CASH' },
  ])

  // The `s` flag lets the pattern run across line breaks inside a button's name. Finance has to
  // agree before the boss, as in the chosen flow.
  await agree(browser, service, finance, /费用报销-差旅费.*80\.50/s)
  await agree(browser, service, boss, /费用报销-差旅费.*80\.50/s)
  await openRoute(page, 'ExpenseList')
  await expect(button(page, /差旅费.*待支付.*80\.50/s)).toBeVisible()
  // Nobody has agreed to the second claim, so it stays in approval while the first one waits for
  // payment.
  await expect(button(page, /差旅费.*审批中.*73\.00/s)).toBeVisible()
})

/**
 * An invoice as the wizard takes it through its route, without a picture. Tests vary the number to
 * keep invoices of the same code apart.
 */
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

async function payContact(page: Page, name: string, card = 0) {
  await page.getByRole('radio', { name: '他人' }).nth(card).tap()
  // This takes the first name row on the page whatever `card` is. No claim above may be paying a
  // contact at that moment, or its row would be opened instead.
  await row(page, '姓名').tap()
  // Its row is drawn anew once it can be slid, with a button behind it.
  await expect(button(page, `删除${name}`)).toBeAttached()
  await shown(page, name).first().tap()
  await expect(row(page, '姓名')).toBeVisible()
}

test('whatever is chosen and however late the accounts come, each claim pays the account that it shows', async ({
  page,
  service,
}) => {
  test.slow()
  const hasSelectBill = [quota('00000001', 100), quota('00000009', 20)]
  // Held from before the app opens, so that the account of the employee can't arrive until
  // `ownAccount()` is called.
  const ownAccount = await holdAnswer(page, '/v1/my/accounts/default')
  await openApp(page, service, {
    signedInAs: employee,
    route: 'NewMultipleExpense',
    params: { hasSelectBill },
    stored: moved,
  })
  // The check is slow, says that an invoice is false, and stops nothing; meanwhile nothing can be pressed.
  const check = await holdAnswer(page, '/ocr/ver/invoice/batch')
  await button(page, '下一步').dblclick()
  await expect(page.getByLabel('加载中')).toBeVisible()
  await check()
  await expect(step(page, '报销明细')).toBeVisible()
  await expect(button(page, /^2 定额发票 假票/).last()).toBeVisible()
  // The double press on 下一步 must validate the invoices once.
  expect(await sent(service, '/v1/reimburse/validate/receipt/batch/v2')).toHaveLength(1)

  for (const card of [0, 1]) await page.getByRole('radio', { name: '银行卡' }).nth(card).tap()
  const firstContact = await holdAnswer(page, '/v1/contact/account/default')
  await payContact(page, '杭州宏泰钢材有限公司')
  // The employee's own account arrives while the first claim pays a contact, and must not replace
  // that contact's.
  await ownAccount()
  // Back to the employee's own account while the contact's is still held. This also removes the
  // first claim's name row, which `payContact` needs for the second claim.
  await page.getByRole('radio', { name: '自己' }).nth(0).tap()
  await payContact(page, '杭州嘉禾劳务有限公司', 1)
  await expect(row(page, '收款卡号', 0)).toContainText(/\d{4}/)
  await expect(row(page, '收款卡号', 1)).toContainText(/\d{4}/)
  // Now the first contact's account arrives, long after that choice was given up. It must change
  // neither claim.
  await firstContact()
  // What the rows show, stripped to digits, is compared with the request further down. The two
  // numbers have to differ, or a mix-up between the claims would go unnoticed.
  const cards = await Promise.all(
    [0, 1].map(async (card) => (await row(page, '收款卡号', card).innerText()).replace(/\D/g, '')),
  )
  expect(new Set(cards).size).toBe(2)

  for (const card of [0, 1]) {
    await chooseCause(page, card)
    await row(page, '审批流程', card).tap()
    await chooseApprovers(page, '报销直接审批', { '2.总经办': boss })
  }
  // The service files them, but its answer gets lost.
  await page.route(`**${filing}`, async (route) => {
    // `route.fetch` really sends the request and `abort` then withholds the reply. The page has to
    // find out that the claims arrived and must not file them again.
    await route.fetch()
    await route.abort()
  })
  await tap(page, '提交审批')
  await tap(page, /返回\(/)
  const [filed, ...again] = await sent(service, filing)
  expect(filed!.body).toMatchObject([
    { client: employee, payeeAccount: cards[0] },
    { client: '杭州嘉禾劳务有限公司', payeeAccount: cards[1] },
  ])
  expect(again).toEqual([])
})

test('a claim that never arrived is not taken for the older one that is alike', async ({ page, service }) => {
  test.slow()
  const openClaim = async (number: string) => {
    await openRoute(page, 'NewMultipleExpense', { hasSelectBill: [quota(number, 20)] })
    await tap(page, '下一步')
    await expect(step(page, '报销明细')).toBeVisible()
    await page.getByRole('radio', { name: '现金' }).last().tap()
    await row(page, '事由').tap()
    await popup(page).getByRole('button', { name: '确定' }).tap()
    await row(page, '审批流程').tap()
    await chooseApprovers(page, '报销直接审批', { '2.总经办': boss })
  }
  // The clock is installed before the app starts, so that the app's timers run on it.
  await page.clock.install()
  await openApp(page, service, { signedInAs: employee, stored: moved })
  await openClaim('00000001')
  await tap(page, '提交审批')
  await tap(page, /返回\(/)

  // Same cause and same 20.00 as the first claim, but another invoice number. If the page looked
  // for likeness alone, it would take the first claim for this one and never send it.
  await openClaim('00000002')
  const mend = await cutLine(page, filing, false)
  await tap(page, '提交审批')
  await lostForGood(page)
  await mend()
  await tap(page, '提交审批')
  await tap(page, /返回\(/)
  await expect(button(page, /^费用报销-差旅费.*20\.00/s)).toHaveCount(2)
  // The service saw two filings, so the one sent while the line was cut never reached it and the
  // second press was a true first filing.
  expect(await sent(service, filing)).toMatchObject([
    { body: [{ receipts: [{ number: '00000001' }] }] },
    { body: [{ receipts: [{ number: '00000002' }] }] },
  ])
})

test('a claim that came back gets other invoices, files and another card, and is sent again', async ({
  page,
  service,
}) => {
  test.slow()
  await openApp(page, service, { signedInAs: employee, route: 'ExpenseList' })
  await tap(page, /^办公用品.*已驳回.*610\.00/s)
  await tap(page, '编辑')
  const agreeTo = () => popup(page).getByRole('button', { name: '确定' }).tap()
  await tap(page, '移除发票', 0)
  await agreeTo()
  await expect(button(page, '移除发票')).toHaveCount(2)
  const validation = '/v1/reimburse/validate/receipt/v2'
  // Losing the reply of this check doesn't stop the wizard: it goes on to the validation, whose
  // refusal is shown next.
  await service.next('/ocr/ver/invoice/batch', { drop: true })
  await service.next(validation, { reply: { code: 500, msg: '第1张发票已无可用金额', data: null } })
  await tap(page, '下一步')
  await expect(toast(page)).toHaveText('第1张发票已无可用金额')
  // Unlike the check, a validation without a reply keeps the wizard on its first step. The next
  // press tries again and gets through.
  await service.next(validation, { drop: true })
  await tap(page, '下一步')
  await expect(toast(page)).toHaveText(/网络/)
  await expect(step(page, '发票信息')).toBeVisible()
  await tap(page, '下一步')
  await expect(step(page, '报销明细')).toBeVisible()
  const offer = row(page, '发票可用金额')
  await expect(input(page, '金额')).toHaveValue(/^3\d\d\.\d\d$/)

  await payContact(page, '杭州宏泰钢材有限公司')
  await page.getByRole('radio', { name: '银行卡' }).tap()
  await expect(row(page, '收款卡号')).toContainText(/\d{4}/)
  await input(page, '备注').fill('已更换发票')
  // Goes back after the payee and the remark are filled in. Both have to survive the change of
  // invoices.
  await tap(page, '上一步')
  await tap(page, '手动添加发票')
  await agreeTo()
  // The invoice added by hand comes last, so `last()` picks its fields.
  await input(page, '发票号码').last().fill('12345678')
  await input(page, '发票代码').last().fill('1234567890')
  await input(page, '购方税号').last().fill('91330106MA2B1K3X4T')
  await input(page, '价税合计').last().fill('500')
  await tap(page, '下一步')
  await expect(step(page, '报销明细')).toBeVisible()
  await expect(row(page, '姓名')).toContainText('杭州宏泰钢材有限公司')
  await expect(input(page, '备注')).toHaveValue('已更换发票')
  await expect(offer).toHaveCount(0)
  await input(page, '金额').tap()
  // 700 is more than the three hundred odd of the two remaining invoices, but within that sum plus
  // the 500 just added.
  await input(page, '金额').fill('700')

  await page.getByRole('button', { name: '删除送货单.png' }).tap()
  await page.getByRole('button', { name: '添加附件' }).tap()
  await fromAlbum(page, 'delivery.png')
  await expect(page.getByLabel('查看delivery.png')).toBeVisible()
  await tap(page, '提交审批')
  // A claim that came back doesn't bring an approval flow along; one has to be chosen again.
  await expect(toast(page)).toHaveText('请选择审批流程')
  await row(page, '审批流程').tap()
  await tap(page, /^审批流程/)
  await chooseApprovers(page, '报销直接审批', { '2.总经办': boss })
  await tap(page, '提交审批')
  await tap(page, /返回\(/)
  // A changed claim goes to a path of its own as a single object, not as a batch. It lists the
  // invoices it now has, while removed invoices and files are named by id and new files apart from
  // them.
  const [changed, ...again] = (await sent(service, '/v1/reimburse/v4')) as { body: object }[]
  expect(again).toEqual([])
  expect(changed!.body).toMatchObject({
    amount: '700.00',
    title: '办公用品',
    client: '杭州宏泰钢材有限公司',
    tradeType: 'BANK',
    remark: '已更换发票',
    receipts: [{}, {}, { number: '12345678', source: 'MANUAL' }],
    delReceiptIds: [expect.any(Number)],
    addDocuments: [{ fileName: 'delivery.png' }],
    deleteDocumentIds: [expect.any(Number)],
  })
  await openRoute(page, 'ExpenseList')
  await expect(button(page, /^办公用品.*700\.00/s)).toBeVisible()
})
