import type { Page } from '@playwright/test'
import { chooseApprovers, popup, press, recordsOf } from './approving'
import { expect, openApp, openPages, openRoute, shown, test } from './fixtures'

const stored = { Key_Contract_List_Change: '1', Key_Business_List_Changedrawmoney: '1' }

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last()
const row = (page: Page, name: string) => button(page, new RegExp(`^\\*? ?${name}`))
const input = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last()
const choose = async (page: Page, name: string | RegExp) => {
  await popup(page).getByText(name, { exact: true }).first().tap()
  await expect(popup(page)).toHaveCount(0)
}

/** The owner agrees to what stands first in the list of what waits. */
async function agree(page: Page, title: RegExp) {
  await openRoute(page, 'ApprovalList', { initPageIndex: 1 })
  await button(page, title).tap()
  await press(page, '同意')
  await popup(page).getByRole('button', { name: '确定' }).tap()
  await expect.poll(async () => (await openPages(page))?.at(-1)).toBe('ApprovalList')
}

/** What stands behind the names on a page. */
async function figures(page: Page, route: string, ...names: string[]) {
  await openRoute(page, route)
  const after = (name: string) => shown(page, name).last().locator('xpath=following::*[not(*) and text()][1]')
  for (const name of names) await expect(after(name)).toHaveText(/\d\.\d\d$/)
  return Promise.all(names.map((name) => after(name).innerText()))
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
  await press(page, '新增子分类')
  await popup(page).getByRole('textbox').fill('施工')
  await popup(page).getByRole('button', { name: '确定' }).tap()
  await press(page, '施工')
  await row(page, '合同预算').tap()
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
  await expect(page.getByRole('img', { name: '二维码' })).toBeVisible()
  const { read } = await recordsOf(service, founder)
  const { list } = await read<{ list: { id: number }[] }>('/v1/contract/gain?pageNum=1')
  const { qrText } = await read<{ qrText: string }>(`/v1/contract/balance/${list[0]!.id}/gain`)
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
  expect(await figures(page, 'BossHomePage', '应付账款（元）')).toEqual(['1,200.50'])
  await openRoute(page, 'FinaceOrderList')
  await shown(page, '-1,200.50').tap()
  await press(page, '立即付款')
  await press(page, '其他支付渠道')
  await input(page, '手续费').fill('2.5')
  await press(page, '确定')
  await expect(shown(page, '-1,203.00')).toBeVisible()

  // 60,000.00 came in, 1,200.50 and a fee of 2.50 went out, and 140,000.50 are still to come.
  const home = ['账户余额（元）', '应付账款（元）', '应收账款（元）']
  expect(await figures(page, 'BossHomePage', ...home)).toEqual(['58,797.00', '0.00', '140,000.50'])
  const summary = ['净利润（元）', '资金收入（元）', '资金支付（元）', '应收款（元）']
  expect(await figures(page, 'FinanceDetail', ...summary)).toEqual(['58,797.00', '60,000.00', '1,203.00', '140,000.50'])
  const sheet = ['基本户', '应收账款', '资产总计']
  expect(await figures(page, 'AssetsDetail', ...sheet)).toEqual(['58,797.00', '140,000.50', '198,797.50'])
})
