import type { Page } from '@playwright/test'
import { expect, openApp, openPages, shown, test } from './fixtures'

const choose = async (page: Page, label: string, option: string) => {
  await page.getByRole('button', { name: label, exact: true }).filter({ visible: true }).first().tap()
  await page.getByRole('radio', { name: option, exact: true }).tap()
  await expect(page.getByRole('radio')).toHaveCount(0)
}
const money = /^-?[\d,]+\.\d\d$/
const cents = (text: string) => Math.round(Number(text.replaceAll(',', '')) * 100)
const added = async (page: Page) =>
  (await shown(page, money).allInnerTexts()).reduce((sum, text) => sum + cents(text), 0)

test('from the home page to a document, and what lies behind a figure adds up to it', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '陈志远', route: 'BossHomePage' })
  await shown(page, '收支类型').tap()
  await expect(shown(page, '支出排行')).toBeVisible()
  await choose(page, '项目', '费用')
  await choose(page, '本月', '三个月')
  await expect(shown(page, '材料费').first()).toBeVisible()
  await shown(page, '更多').tap()

  const place = page.getByRole('button', { name: /^\d+\s*图纸晒印费/ })
  await expect(shown(page, '支出排行榜')).toBeVisible()
  await expect(shown(page, '没有更多数据了').or(place)).toBeVisible()
  await place.scrollIntoViewIfNeeded()
  const figure = cents((await place.innerText()).split('\n').at(-1)!)
  await place.tap()
  await expect(shown(page, '没有更多数据了')).toBeVisible()
  expect(await added(page)).toBe(figure)
  await shown(page, money).first().tap()
  await expect.poll(async () => (await openPages(page)).at(-1)).toBe('ExpenseDetail')

  await openApp(page, service, { signedInAs: '陈志远', route: 'CompanySourceReport' })
  await choose(page, '申请人', '往来方')
  await choose(page, '付款', '收款')
  await expect(shown(page, '收入排行')).toBeVisible()
})
