/*
 * Tests how lists load and how they share the route stack with their forms. The first test queues
 * replies through answer, drives the list, and then compares the page numbers the service was
 * asked for. The other two open a list and its form in either order and check the whole stack from
 * bottom to top.
 */
import { expect, openApp, openPages, openRoute, pullDown, test } from './fixtures'
import type { Service } from './fixtures'

const path = '/v1/corp/join/page'
const applications = Array.from({ length: 23 }, (_, at) => ({ fullName: `第${at + 1}家公司`, resultTxt: '待审核' }))

/** What the next requests get: a page of the 23 rows, or no connection. */
async function answer(service: Service, ...pages: (number | 'offline')[]) {
  for (const page of pages) {
    // Pages count from 1, so page 3 cuts from index 20 and gets the 3 rows that are left. For
    // 'offline' the result is false, which turns into a dropped connection below.
    const list = typeof page === 'number' && applications.slice(page * 10 - 10, page * 10)
    await service.next(path, list ? { reply: { code: 200, msg: '', data: { list, total: 23 } } } : { drop: true })
  }
}

test('a list comes page by page, survives a lost connection and starts over when pulled down', async ({
  page,
  service,
}) => {
  const company = (number: number) => page.getByText(`第${number}家公司`, { exact: true })
  // Nothing scrolls before the second answer is used up: the list asks for page 2 by itself, and
  // the ten rows of page 1 must outlast its failure.
  await answer(service, 1, 'offline')
  await openApp(page, service, { signedInAs: 'one company', route: 'ApplyJoinHistory' })
  await expect(page.getByText('网络突然开小差了')).toBeAttached()
  await expect(company(10)).toBeAttached()

  await answer(service, 1, 2, 3)
  await pullDown(page)
  await expect(company(20)).toBeAttached()
  await company(20).scrollIntoViewIfNeeded()
  await expect(page.getByText('没有更多数据了')).toBeAttached()
  await expect(company(23)).toBeAttached()
  const asked = (await service.requests()).filter((request) => request.path === path)
  // The first two requests are page 1 and the lost page 2. The pull begins again at 1 and ends at
  // 3, where 10 + 10 + 3 rows make up the total.
  expect(asked.map(({ query }) => query.pageNum)).toEqual(['1', '2', '1', '2', '3'])

  // The pull itself meets the lost connection, and the tap on the reload button gets page 1.
  await answer(service, 'offline', 1, 2)
  await company(1).scrollIntoViewIfNeeded()
  await pullDown(page)
  await page.getByRole('button', { name: '重新加载' }).click()
  await expect(company(1)).toBeVisible()
})

test('a form is still there after a look at the list from which it was opened', async ({ page, service }) => {
  for (const [list, form] of [
    ['PurchasePayList', 'NewPurchasePay'],
    ['BillingList', 'NewBilling'],
    ['WriteOffList', 'NewMultipleWriteOff'],
  ] as const) {
    await openApp(page, service, { signedInAs: '周子昂', route: list })
    await openRoute(page, form)
    await page.getByText('我已了解').tap()
    await page.getByRole('button', { name: '列表' }).tap()
    // The list opens a second time above the form instead of uncovering the one below, so going
    // back finds the form still in place.
    await expect.poll(() => openPages(page)).toEqual(['MainTab', list, form, list])
    await page.getByRole('button', { name: '返回' }).last().tap()
    await expect.poll(() => openPages(page)).toEqual(['MainTab', list, form])
  }
})

test('a list begins a new form, also when a half-filled one waits below it', async ({ page, service }) => {
  for (const [list, form, params] of [
    ['BusinessPayList', 'NewBusinessPay', { label: 'borrow' }],
    ['PurchasePayList', 'NewPurchasePay', undefined],
    ['BillingList', 'NewBilling', undefined],
  ] as const) {
    await openApp(page, service, { signedInAs: '周子昂', route: form, params })
    await openRoute(page, list, params)
    await page.getByRole('button', { name: /^\+新增/ }).tap()
    // The new form gets its own entry on top; the one at the bottom is neither reused nor removed.
    await expect.poll(() => openPages(page)).toEqual(['MainTab', form, list, form])
  }
})
