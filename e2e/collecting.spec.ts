import type { Page } from '@playwright/test'
import { expect, openApp, shown, test } from './fixtures'
import type { Service } from './fixtures'

const employee = '周子昂'

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last()
const tap = (page: Page, name: string | RegExp) => button(page, name).tap()
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^\\* ?${name}`) }).last()
const fill = (page: Page, name: string, text: string) => page.getByRole('textbox', { name }).last().fill(text)
const toast = (page: Page) => page.getByRole('status').last()
const fromMenu = async (page: Page, name: string | RegExp) => {
  await page.getByRole('dialog').getByText(name, { exact: true }).first().tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}
const sent = async (service: Service, path: string, method: string) =>
  (await service.requests()).filter((call) => call.path === path && call.method === method)

test('a contract collects for one of its conditions', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, route: 'ContractGainList' })
  await tap(page, '新增')
  await tap(page, '人工收款')
  await expect(toast(page)).toHaveText('请输入付款方全称')
  await fill(page, '付款方全称', '杭州城投')
  const choose = async (contract: RegExp) => {
    await row(page, '所属合同').tap()
    await page.getByRole('textbox').last().fill('总承包')
    await page.keyboard.press('Enter')
    await page.getByRole('button', { name: contract }).last().tap()
  }
  await choose(/北引桥加固工程施工总承包/)
  await row(page, '对应条件').tap()
  await fromMenu(page, /^进度款：/)
  await choose(/北引桥加固工程施工总承包/)
  await expect(row(page, '对应条件')).toContainText('进度款')
  await fill(page, '收款金额', '500000')
  await fill(page, '收款摘要', '五月进度款')
  await choose(/良渚/)
  await tap(page, '人工收款')
  await expect(toast(page)).toHaveText('请选择对应条件')
  await choose(/北引桥加固工程施工总承包/)
  await row(page, '对应条件').tap()
  await fromMenu(page, /^预付款：/)
  await tap(page, '人工收款')
  await tap(page, '我已了解')
  await page.getByRole('button', { name: /杭州城投 ?500,000\.00/ }).tap()
  await expect(shown(page, '人工收款')).toBeVisible()
})

test('a request that came back is changed for its approvers, and deleted', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, route: 'ReceiveList' })
  await page.getByRole('button', { name: /^人工费 ?已驳回/ }).tap()
  await tap(page, '编辑')
  await fill(page, '金额', '0')
  await tap(page, '保存')
  await expect(toast(page)).toHaveText('金额必须大于0')
  await fill(page, '金额', '66.6')
  await button(page, '保存').dblclick()
  await expect(shown(page, '66.60')).toBeVisible()
  const [call, ...more] = await sent(service, '/v1/scattered/pay', 'PUT')
  expect(more).toEqual([])
  expect(call?.body).toMatchObject({ label: 'drawmoney', labelText: '领款', amount: '66.60' })
  expect(call?.body).not.toHaveProperty('audit')
  await page.goBack()
  const card = page.getByRole('button', { name: /^人工费 ?审批中 ?66\.60/ })
  await expect(card).toBeVisible()
  const box = (await card.boundingBox())!
  await page.mouse.move(box.x + 60, box.y + 50)
  await page.mouse.down()
  await expect(page.getByText('确定删除该条数据吗')).toBeVisible()
  await page.mouse.up()
  await tap(page, '确定')
  await expect(card).toHaveCount(0)
})
