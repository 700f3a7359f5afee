/*
 * Follows one expense record through the notebook: an employee enters it with an invoice picture,
 * corrects its amount and imports it into a claim, which finance then rejects. The record is found
 * by its name `现场照明材料` throughout, so each step relies on what the one before has left. Answers to
 * saving get lost on the way, and still the record may exist just once.
 */
import type { Page, Route } from '@playwright/test'
import { decide } from './approving'
import { answerGetsLost, expect, fromAlbum, openApp, openPages, openRoute, shown, test } from './fixtures'

test.use({ strict: true })

const [employee, finance] = ['周子昂', '林晓雯'] as const

const tap = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().tap()
const input = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^必填 ?${name}`) }).last()
const choose = (page: Page, name: string) => page.getByRole('dialog').getByText(name, { exact: true }).tap()
const toast = (page: Page) => page.getByRole('status').last()
const openBook = (page: Page) => openRoute(page, 'AccountBook', { notFromCreateOrder: true })

test('an expense is noted with a photographed invoice, corrected, imported and given free again', async ({
  browser,
  page,
  service,
}) => {
  test.slow()
  await openApp(page, service, { signedInAs: employee })
  await openBook(page)
  await tap(page, '记一笔')
  await tap(page, /^发票/)
  await choose(page, '智能录入')
  await fromAlbum(page, 'invoice.png')
  await expect(shown(page, '发票列表')).toBeVisible()
  await page.getByRole('checkbox', { name: '全选' }).last().tap()
  await tap(page, '保存')
  await expect(shown(page, /^\d张发票$/)).toBeVisible()
  const amount = input(page, '金额（元）')
  await expect(amount).not.toHaveValue('')
  await tap(page, '保存')
  // The invoice has filled in the amount but not the purpose, so this save stops at the form's own
  // check.
  await expect(toast(page)).toHaveText('请输入商品名或用途')
  await input(page, '商品名或用途').fill('现场照明材料')
  // The service takes the record, but neither its answer nor the first look tells the form so.
  const loseAnswer = async (route: Route) => {
    await route.fetch()
    // Prepared before `abort`, because the form may look for the record as soon as its request
    // fails.
    await service.next('/v1/feediary/page', { drop: true })
    await route.abort()
  }
  await page.route('**/v1/feediary', loseAnswer, { times: 1 })
  // Two taps and a lost answer together must still leave a single record.
  await page.getByRole('button', { name: '保存' }).last().dblclick()
  await expect.poll(() => openPages(page)).toEqual(['MainTab', 'AccountBook'])
  await expect(shown(page, '现场照明材料')).toHaveCount(1)

  await shown(page, '现场照明材料').tap()
  await amount.tap()
  // Selects the old amount so that typing replaces it instead of adding to it.
  await page.keyboard.press('Control+A')
  await page.keyboard.type('268')
  await page.route('**/v1/feediary', answerGetsLost, { times: 1 })
  await tap(page, '保存')
  await expect(page.getByRole('button', { name: /^现场照明材料 ?268\.00/ })).toBeVisible()

  // A locator is resolved anew at each use, so this one also serves for the notebook that is
  // opened again at the end.
  const box = page.getByRole('checkbox', { name: '现场照明材料' }).last()
  await box.tap()
  await tap(page, '导入单据')
  await shown(page, '费用报销').last().tap()
  // The claim takes over the corrected 268, not the amount read from the invoice.
  await expect(input(page, '金额(元)')).toHaveValue('268.00')
  await row(page, '费用类型').tap()
  await choose(page, '日常费用-办公用品')
  await row(page, '付款单位').tap()
  await choose(page, '浙江衡屿建设工程有限公司')
  await row(page, '收款信息').tap()
  await choose(page, '现金')
  await tap(page, /杭州顺达建材有限公司/)
  await row(page, '审批流程').tap()
  await tap(page, '确定')
  await tap(page, '提交')
  await expect(page.getByRole('tab', { name: /审批$/ }).last()).toBeVisible()

  await openBook(page)
  await tap(page, /^现场照明材料.*已使用$/)
  await tap(page, '查看对应单据')
  await expect(shown(page, /^费用报销-/).last()).toBeVisible()
  await decide(browser, service, finance, /^费用报销-.*268\.00/s, '驳回')
  await openBook(page)
  // Rejecting the claim releases its record: 已使用 turns back into 未使用, and the box can be ticked
  // again.
  await expect(page.getByRole('button', { name: /^现场照明材料.*未使用$/ }).last()).toBeVisible()
  await box.tap()
  await expect(box).toBeChecked()
})
