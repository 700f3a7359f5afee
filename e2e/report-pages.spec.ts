/*
 * Opens the full report pages and checks that their figures belong to the choice in sight and
 * agree with the details behind them. A choice is made through a button that carries the current
 * value as its name, so each step names the old value and then the new one. Answers are held back,
 * failed or delayed to see that old figures vanish, that each part recovers by itself and that a
 * ranking isn't filled twice.
 */
import type { Page } from '@playwright/test'
import { expect, holdAnswer, openApp, openPages, shown, test } from './fixtures'

/**
 * The label is the value chosen now, not the name of the filter. Waiting until no radio is left
 * keeps option texts out of the checks that follow.
 */
const choose = async (page: Page, label: string, option: string) => {
  await page.getByRole('button', { name: label, exact: true }).filter({ visible: true }).first().tap()
  await page.getByRole('radio', { name: option, exact: true }).tap()
  await expect(page.getByRole('radio')).toHaveCount(0)
}
/**
 * Anchored at both ends, so '1,234.50' matches but a share such as '29.00%' doesn't.
 */
const money = /^-?[\d,]+\.\d\d$/
/**
 * Whole cents keep sums exact. Rounding is needed because 1.15 * 100 gives 114.99999999999999 in
 * floating point.
 */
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
  await place.scrollIntoViewIfNeeded()
  // The amount is the last line of the button's text, after the rank and the name.
  const figure = cents((await place.innerText()).split('\n').at(-1)!)
  await place.tap()
  // Rows come page by page, so the sum is complete only when the end of the list is shown.
  await expect(shown(page, '没有更多数据了')).toBeVisible()
  expect(await added(page)).toBe(figure)
  await shown(page, money).first().tap()
  await expect.poll(() => openPages(page)).toContain('ExpenseDetail')

  await openApp(page, service, { signedInAs: '陈志远', route: 'CompanySourceReport' })
  await choose(page, '申请人', '往来方')
  await choose(page, '付款', '收款')
  await expect(shown(page, '收入排行')).toBeVisible()
})

test('no figure stands under the name of another choice, whatever fails or comes late', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '陈志远', route: 'CompanyTypeReport' })
  const [total, ranking] = [shown(page, '总金额(元)'), shown(page, '支出排行')]
  await expect(ranking).toBeVisible()
  await expect(total).toBeVisible()

  // The totals are held while the ranking fails, so the two parts can be told apart: after the
  // release the total stands and only the ranking has to be reloaded.
  const shares = await holdAnswer(page, '/v1/report/fee/list/corp')
  await service.next('/v1/report/fee/page/corp', { status: 500 })
  await choose(page, '项目', '费用')
  await expect(shown(page, '加载中...')).toBeVisible()
  await expect(shown(page, money)).toHaveCount(0)
  await shares()
  await expect(total).toBeVisible()
  await expect(ranking).toHaveCount(0)
  await shown(page, /点击重新加载/).tap()
  await expect(ranking).toBeVisible()

  await service.next('/v1/report/receipt/list/corp', { drop: true })
  await choose(page, '费用', '发票')
  await expect(shown(page, money)).toHaveCount(0)
  await page.getByRole('button', { name: '重新加载' }).tap()
  await expect(shown(page, '进项排行')).toBeVisible()

  await choose(page, '发票', '采购')
  await expect(ranking).toBeVisible()
  await choose(page, '付款', '收款')
  // Having no data isn't a failure, so no reload button may appear with it.
  await expect(shown(page, '暂无统计数据')).toBeVisible()
  await expect(shown(page, money)).toHaveCount(0)
  await expect(page.getByRole('button', { name: '重新加载' })).toHaveCount(0)
})

test('a ranking starts over after a page that did not come', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '陈志远', route: 'CompanySourceReport' })
  await choose(page, '申请人', '往来方')
  await choose(page, '本月', '一年')
  await expect(shown(page, '支出排行')).toBeVisible()
  // The next page is asked for at once: the first doesn't fill the window.
  await service.next('/v1/report/payerorpayee/page/corp', { delay: 600 })
  // Queued behind the delayed answer, so the first page arrives and the second one fails.
  await service.next('/v1/report/payerorpayee/page/corp', { status: 500 })
  await shown(page, '更多').tap()
  await expect(shown(page, '支出排行榜')).toBeVisible()
  await expect(shown(page, '暂无数据')).toHaveCount(0)
  // The \D after the number keeps place 4 from matching 40 or 41.
  const place = (index: number) => page.getByRole('button', { name: new RegExp(`^${index}\\D`) })
  await page.getByRole('button', { name: '重新加载' }).tap()
  await expect(place(4)).toBeVisible()
  await place(10).scrollIntoViewIfNeeded()
  await expect(place(20)).toBeAttached()
  // A second row with rank 4 would mean that the reload had appended the first page again.
  await expect(place(4)).toHaveCount(1)
})
