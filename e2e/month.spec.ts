/*
 * Two browser tests compare the amounts that different pages show for the same money. The first
 * begins with a newly created company and takes a contract, a customer's payment and an expense
 * from entry through approval to settlement before it reads the totals. The second gives three
 * people a browser context apiece and measures the boss's pages against figures read from the
 * service at the start. Steps build on one another, so their order matters. `agree` and `shows`
 * open routes of their own and leave the page on another screen than before.
 */
import type { Page } from '@playwright/test'
import { chooseApprovers, popup, press, recordsOf } from './approving'
import { expect, openApp, openPages, openRoute, shown, test } from './fixtures'

/**
 * Handed to `openApp` by the first test only. The second key ends in `drawmoney`, the label with
 * which that test later opens the payment form.
 */
const stored = { Key_Contract_List_Change: '1', Key_Business_List_Changedrawmoney: '1' }

/**
 * A name can match several buttons when more than one page is in the document; the filter and
 * `last` take the visible one that stands latest.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last()
/**
 * Matches from the start of the name, with or without 必填 before it. The name enters the expression
 * unescaped, so the dot in `2.总经办` stands for any character.
 */
const row = (page: Page, name: string) => button(page, new RegExp(`^(必填)? ?${name}`))
const input = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last()
const choose = async (page: Page, name: string | RegExp) => {
  await popup(page).getByText(name, { exact: true }).first().tap()
  // Without this wait the next tap could land on a popup that is still closing.
  await expect(popup(page)).toHaveCount(0)
}

/** The owner agrees to what stands first in the list of what waits. */
async function agree(page: Page, title: RegExp) {
  await openRoute(page, 'ApprovalList', { initPageIndex: 1 })
  // The pattern may match any part of the button's name, which is why a payment can be found by
  // `/1,200\.50/`, its amount.
  await button(page, title).tap()
  await press(page, '同意')
  await popup(page).getByRole('button', { name: '确定' }).tap()
  // Being back on the list marks the end of the approval; a caller that opened another route
  // earlier could get in its way.
  await expect.poll(async () => (await openPages(page))?.at(-1)).toBe('ApprovalList')
}

/** Opens a page, on which these amounts stand behind their names. */
async function shows(page: Page, route: string, amounts: Record<string, number>) {
  await openRoute(page, route)
  for (const [name, amount] of Object.entries(amounts)) {
    // The first element after the label, in document order, that has text but no child elements;
    // wrappers and empty elements in between are passed over.
    const after = shown(page, name).last().locator('xpath=following::*[not(*) and text()][1]')
    // Compares the whole text with two decimals and thousands separators: 1200.5 becomes
    // `1,200.50` and 0 becomes `0.00`. The assertion retries, so figures may load late.
    await expect(after).toHaveText(amount.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 }))
  }
}

test('the first money of a new company is the same on every page', async ({ browser, page, service }) => {
  test.slow()
  const founder = '13800000006'
  await openApp(page, service, { stored })
  await shown(page, '账号密码登录').tap()
  await page.getByLabel('账号').fill(founder)
  await page.getByLabel('密码').fill('fenvora123')
  await shown(page, '进入Fenvora').tap()
  await shown(page, '创建一个企业').tap()
  await page.getByLabel('企业名称').fill('湖州一木工程有限公司')
  await page.getByLabel('企业简称').fill('一木工程')
  await press(page, '进入Fenvora')
  await expect.poll(() => openPages(page)).toEqual(['MainTab'])

  await openRoute(page, 'ContractList')
  await press(page, '+新增合同')
  await input(page, '合同名称').fill('民宿改造合同')
  await input(page, '合同简称').fill('民宿')
  await input(page, '甲方单位').fill('云栖民宿')
  await row(page, '收付款类型').tap()
  await choose(page, '收款')
  await row(page, '合同分类').tap()
  // The category is created here and picked afterwards, so the test needs none to exist
  // beforehand.
  await press(page, '新增子分类')
  await popup(page).getByRole('textbox').fill('施工')
  await popup(page).getByRole('button', { name: '确定' }).tap()
  await press(page, '施工')
  await row(page, '合同预算').tap()
  // The two parts add up to 200,000.50. Only the 60,000 is collected below, which leaves
  // 140,000.50 receivable at the end.
  for (const [title, amount] of [
    ['预付款', '60000'],
    ['竣工款', '140000.5'],
  ] as const) {
    await press(page, '新增')
    await input(page, '收付款条件').fill(title)
    await input(page, '收付款金额（元）').fill(amount)
    await press(page, '保存')
    await expect(shown(page, title)).toBeVisible()
  }
  await page.goBack()
  await page.getByRole('tab', { name: '审批流程' }).tap()
  await row(page, '审批流程').tap()
  await choose(page, '合同直接审批')
  await row(page, '2.总经办').tap()
  await choose(page, '郑可欣')
  await press(page, '提交审批')
  await button(page, /^返回\(/).tap()
  await agree(page, /合同审批/)

  await openRoute(page, 'NewContractGain')
  await input(page, '付款方全称').fill('云栖民宿')
  await row(page, '所属合同').tap()
  await page.getByRole('textbox').last().fill('民宿')
  await page.keyboard.press('Enter')
  await button(page, '民宿').tap()
  await row(page, '对应条件').tap()
  await choose(page, /^预付款：/)
  await input(page, '收款金额').fill('60000')
  await input(page, '收款摘要').fill('首付')
  await press(page, '在线收款')
  // The gain is read from the service next, so its QR code has to be on the screen first.
  await expect(page.getByRole('img', { name: '二维码' })).toBeVisible()
  const { read } = await recordsOf(service, founder)
  // The company is new and has this one gain, so the first entry of the list is the right one.
  const { list } = await read<{ list: { id: number }[] }>('/v1/contract/gain?pageNum=1')
  const { qrText } = await read<{ qrText: string }>(`/v1/contract/balance/${list[0]!.id}/gain`)
  // A page made by the browser itself gets its own context, so the customer does not share the
  // founder's login.
  const customer = await browser.newPage()
  await customer.goto(qrText)
  await customer.getByText('确认付款').click()
  await expect(customer.getByText('支付完成')).toBeVisible()

  await openApp(page, service, { route: 'NewBusinessPay', params: { label: 'drawmoney' } })
  await row(page, '事由').tap()
  await press(page, '确定')
  await input(page, '金额').fill('1200.5')
  await row(page, '审批流程').tap()
  await chooseApprovers(page, '日常付款直接审批', { '2.总经办': '郑可欣' })
  await press(page, '提交审批')
  await button(page, /^返回\(/).tap()
  await agree(page, /1,200\.50/)
  // Approved but not yet paid: the amount is owed now and has to be 0 after the payment below.
  await shows(page, 'BossHomePage', { '应付账款（元）': 1200.5 })
  await openRoute(page, 'FinaceOrderList')
  await shown(page, '-1,200.50').tap()
  await press(page, '立即付款')
  await press(page, '其他支付渠道')
  await input(page, '手续费').fill('2.5')
  await press(page, '确定')
  // The fee is added to what goes out: 1,200.50 + 2.50 = 1,203.00.
  await expect(shown(page, '-1,203.00')).toBeVisible()

  // 60,000.00 came in, 1,200.50 and a fee of 2.50 went out, and 140,000.50 are still to come.
  await shows(page, 'BossHomePage', { '账户余额（元）': 58_797, '应付账款（元）': 0, '应收账款（元）': 140_000.5 })
  await shows(page, 'FinanceDetail', { '净利润（元）': 58_797, '资金收入（元）': 60_000, '资金支付（元）': 1203 })
  // Total assets are the money in the account plus what is still to come: 58,797 + 140,000.50 =
  // 198,797.50.
  await shows(page, 'AssetsDetail', { 基本户: 58_797, 应收账款: 140_000.5, 资产总计: 198_797.5 })
})

test('what is given back of a borrowing is owed until it has come in, and no income', async ({ browser, service }) => {
  // Separate contexts keep the logins apart, so all three people stay signed in side by side.
  // `tap` needs `hasTouch`.
  const appOf = async (signedInAs: string, route?: string, params?: object) => {
    const page = await (await browser.newContext({ viewport: { width: 375, height: 812 }, hasTouch: true })).newPage()
    await openApp(page, service, { signedInAs, route, params })
    return page
  }
  const boss = await appOf('陈志远')
  const { read } = await recordsOf(service, '陈志远')
  // These figures are the state before the repayment. Reading them here keeps the test independent
  // of the amounts in the sample data.
  const { sum } = await read<{ sum: number }>('/v1/accounting/asset')
  const { receivable, income, netProfit } = await read<Record<string, number>>('/v1/accounting/sheet/financial/year')
  // `back` is the sum confirmed as repaid. It moves from receivable to balance while income and
  // net profit stay: with 120.5 the balance rises and the receivable falls by 120.5.
  const changed = async (back: number) => {
    await shows(boss, 'BossHomePage', { '账户余额（元）': sum + back, '应收账款（元）': receivable! - back })
    await shows(boss, 'FinanceDetail', { '营业收入（元）': income!, '净利润（元）': netProfit! })
  }

  const borrower = await appOf('周子昂', 'BorrowList')
  await button(borrower, /待还款 ?500\.00/).tap()
  await press(borrower, '去还款')
  await input(borrower, '还款金额（元）').fill('120.5')
  await press(borrower, '提交')
  await expect(shown(borrower, '我已经了解')).toBeVisible()
  // Submitting a repayment moves no money yet; the boss must still see the first figures until
  // finance confirms.
  await changed(0)

  const finance = await appOf('林晓雯', 'BorrowList')
  await press(finance, '筛选')
  await finance.getByRole('radio', { name: '全公司' }).tap()
  await press(finance, '确定')
  await button(finance, /还款中 ?320\.50/).tap()
  await button(finance, /120\.50/).tap()
  await press(finance, '确认还款')
  await button(finance, /归属账户/).tap()
  // Two dialogs follow each other and both have a 确定, so the button is looked up inside the dialog
  // of that name.
  for (const name of ['选择', '确认还款']) {
    await finance.getByRole('dialog', { name }).getByRole('button', { name: '确定' }).tap()
  }
  await expect(shown(finance, '还款已确认')).toBeVisible()
  await changed(120.5)
})
