/*
 * Runs two browser tests on the pages that list payments and receipts. The first switches a ledger
 * from one direction to the other while the new total fails and the new rows come late; the second
 * goes from a ranking down to a single payment document. Both end by polling the route stack.
 */
import { expect, openApp, openPages, shown, test } from './fixtures'

test('a ledger never shows one direction under the name of the other', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '陈志远', route: 'ContractLedgerPage' })
  const places = page.getByRole('button', { name: /\d\.\d\d$/ }).filter({ visible: true })
  const total = shown(page, '总金额（元）')
  await expect(total).toBeVisible()
  const paid = await places.first().innerText()

  // The total fails at once while the rows take 800 ms, which leaves a gap where old figures could
  // stand under the new name. Both answers must be queued before the taps that cause the requests.
  await service.next('/v1/contract/standingbook/sum', { status: 500 })
  await service.next('/v1/contract/standingbook/page', { delay: 800 })
  await page.getByRole('button', { name: '付款' }).tap()
  await page.getByRole('radio', { name: '收款' }).tap()
  await expect(total).toHaveCount(0)
  await expect(page.getByText(paid)).toHaveCount(0)
  await expect(places.first()).toBeVisible()
  // Checked again after the late rows have come, since their arrival must not bring the old total
  // back.
  await expect(total).toHaveCount(0)

  const before = await places.first().innerText()
  await page.getByRole('tab', { name: '未结算' }).tap()
  expect(await places.first().innerText()).not.toBe(before)
  await places.first().tap()
  await expect.poll(() => openPages(page)).toContain('ContractDetail')
})

test('what is owed leads from its name to the document', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '陈志远', route: 'BossHomePage' })
  await shown(page, /应收账款/)
    .first()
    .tap()
  await expect(shown(page, '应收账款排行')).toBeVisible()
  await page.getByRole('tab', { name: '应付账款' }).tap()
  const row = page.getByRole('button', { name: /杭州吉安脚手架有/ }).filter({ visible: true })
  await row.tap()
  await page
    .getByRole('button', { name: /^付款单/ })
    .filter({ visible: true })
    .first()
    .tap()
  await expect.poll(() => openPages(page)).toContain('BusinessPayDetail')
})
