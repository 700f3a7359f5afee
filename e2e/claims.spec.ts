import type { Page } from '@playwright/test'
import { agree, chooseApprovers, popup, sent } from './approving'
import { expect, fromAlbum, openApp, openRoute, shown, test } from './fixtures'

const [employee, finance, boss] = ['周子昂', '林晓雯', '陈志远'] as const
const filing = '/v1/reimburse/batch/v4'
const moved = { Key_Expense_List_Change: '1' }

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })
const tap = (page: Page, name: string | RegExp, place = -1) => button(page, name).nth(place).tap()
const row = (page: Page, name: string, card = 0) => button(page, new RegExp(`^\\* ?${name}`)).nth(card)
const input = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
const toast = (page: Page) => page.getByRole('status').last()
/** Both steps of a wizard are there; a person meets the one in sight. */
const step = (page: Page, name: string) => page.getByRole('tab', { name, selected: true })

async function chooseCause(page: Page, card: number) {
  await row(page, '事由', card).tap()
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
  await page.getByRole('checkbox', { name: '选择第1张' }).tap()
  await page.getByRole('checkbox', { name: '选择第3张' }).tap()
  await button(page, '下一步').dblclick()
  await expect(step(page, '报销明细')).toBeVisible()
  await expect(button(page, /^1 2张发票 11,338\.00元/)).toBeVisible()

  await tap(page, '提交审批')
  await expect(toast(page)).toHaveText('第1张报销单中，请选择事由')
  await chooseCause(page, 0)
  await input(page, '报销金额（元）').first().tap()
  await input(page, '报销金额（元）').first().fill('11338.5')
  await expect(toast(page)).toHaveText('最大金额为：11338元')
  await input(page, '报销金额（元）').first().tap()
  await input(page, '报销金额（元）').first().fill('80.5')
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
  await button(page, '提交审批').dblclick()
  await tap(page, /返回\(/)
  await expect(page.getByRole('tab', { name: '我的申请' })).toHaveAttribute('aria-selected', 'true')
  await expect(shown(page, '80.50').first()).toBeVisible()
  const [filed, ...again] = await sent(service, filing)
  expect(again).toEqual([])
  expect(filed!.body).toMatchObject([
    { amount: '80.5', receipts: [{ type: 'DEDICATED', items: [] }, { type: 'TAXI' }], documents: [{}, {}] },
    { amount: 73, receipts: [{ type: 'TRAIN', property: 'IN' }], documents: [{}], tradeType: 'CASH' },
  ])

  await agree(browser, service, finance, /费用报销-差旅费.*80\.50/s)
  await agree(browser, service, boss, /费用报销-差旅费.*80\.50/s)
  await openRoute(page, 'ExpenseList')
  await expect(button(page, /差旅费.*待支付.*80\.50/s)).toBeVisible()
  await expect(button(page, /差旅费.*审批中.*73\.00/s)).toBeVisible()
})
