/*
 * Takes one payment document from its tile through rejection and correction to approval, and
 * separately narrows a list with filters and a search. In the first test the employee files with
 * approve, and decide then acts for the finance clerk and later for the owner. The employee opens
 * the list again after the decisions to see the new state. The amounts typed in at the start come
 * back as the totals by which the rows are found.
 */
import type { Page } from '@playwright/test'
import { decide } from './approving'
import { expect, openApp, openPages, shown, test } from './fixtures'

test.use({ strict: true })

const [employee, finance, boss] = ['周子昂', '林晓雯', '陈志远'] as const

const tap = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().tap()
/**
 * The name goes into the pattern unescaped, so characters special to a regular expression would
 * change its meaning. The index counts from 0 over the entries: 1 is the row of the second entry.
 */
const row = (page: Page, name: string, nth = 0) =>
  page
    .getByRole('button', { name: new RegExp(`^必填 ?${name}`) })
    .filter({ visible: true })
    .nth(nth)
const amount = (page: Page, nth = 0) => page.getByRole('textbox', { name: '金额(元)' }).nth(nth)
const choose = (page: Page, name: string) => page.getByRole('dialog').getByText(name, { exact: true }).tap()

async function approve(page: Page) {
  await row(page, '审批流程').tap()
  await tap(page, '确定')
  await tap(page, '提交')
  // Waiting for the tab ensures that the document is filed before somebody else decides on it.
  await expect(page.getByRole('tab', { name: /审批$/ }).last()).toBeVisible()
}

test('a document with two entries is filed from its tile, rejected, corrected and agreed', async ({
  browser,
  page,
  service,
}) => {
  test.slow()
  await openApp(page, service, { signedInAs: employee })
  await shown(page, '材料采购').first().tap()
  await row(page, '费用类型').tap()
  await choose(page, '工程费用-材料费')
  await row(page, '付款单位').tap()
  await choose(page, '浙江衡屿建设工程有限公司')
  await amount(page).fill('1200.5')
  await row(page, '收款信息').tap()
  await choose(page, '现金')
  await tap(page, /杭州顺达建材有限公司/)
  await expect(row(page, '收款信息')).toContainText('杭州顺达建材有限公司-现金')

  await tap(page, '新增条目')
  // The second entry is still empty, so this submission is refused with a message and files
  // nothing.
  await tap(page, '提交')
  await expect(shown(page, '请选择费用类型').last()).toBeVisible()
  await page.getByRole('button', { name: '一键复制' }).first().tap()
  // The amount is not among the fields copied to the second entry, so it is filled in separately
  // below.
  for (const name of ['费用类型', '付款单位', '付款信息', '条目2']) await page.getByRole('checkbox', { name }).tap()
  await tap(page, '确定')
  await expect(row(page, '收款信息', 1)).toContainText('杭州顺达建材有限公司-现金')
  await amount(page, 1).fill('88')
  await approve(page)

  await decide(browser, service, finance, /材料采购-材料费/, '驳回')
  await openApp(page, service, { signedInAs: employee, route: 'MineBillList' })
  // The total is 1200.50 + 88.00 = 1,288.50. Removing the second entry brings it back to the
  // 1,200.50 expected at the end.
  await tap(page, /材料采购-材料费.*1,288\.50.*已驳回/)
  await tap(page, '编辑')
  await expect(amount(page, 1)).toHaveValue('88.00')
  await page.getByRole('button', { name: '移除本条目' }).last().tap()
  await approve(page)

  await decide(browser, service, finance, /材料采购-材料费/, '同意')
  await decide(browser, service, boss, /材料采购-材料费/, '同意')
  await openApp(page, service, { signedInAs: employee, route: 'MineBillList' })
  await expect(page.getByRole('button', { name: /材料采购-材料费.*1,200\.50.*待支付/ })).toBeVisible()
})

test('a list is narrowed by type, state, amount and keyword', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, route: 'MineBillList' })
  const rows = page.getByRole('button', { name: /提交/ }).filter({ visible: true })
  await expect(rows.first()).toBeVisible()
  await tap(page, '分类')
  await tap(page, '小额付款')
  await expect(rows.filter({ hasNotText: '小额付款' })).toHaveCount(0)
  await tap(page, '筛选')
  await page.getByRole('radio', { name: '待支付' }).tap()
  await tap(page, '确定')
  await expect(rows.filter({ hasNotText: /小额付款.*待支付/ })).toHaveCount(0)
  // An empty list would satisfy the check before, so this one makes sure that rows are left.
  await expect(rows).not.toHaveCount(0)
  await tap(page, '筛选')
  await page.getByPlaceholder('最低金额').fill('1,000')
  await tap(page, '确定')
  await expect(rows).toHaveCount(0)
  await tap(page, '搜索')
  await page.getByPlaceholder('请输入搜索关键字').fill('南京')
  // The amount filter has just left no rows, yet the keyword is expected to find one. The count
  // also has to be 1 for the tap that follows, which accepts a single match only.
  await expect(rows).toHaveCount(1)
  await rows.tap()
  await expect.poll(() => openPages(page)).toContain('BillDetailPage')
})
