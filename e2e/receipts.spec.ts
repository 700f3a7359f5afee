/*
 * Drives the invoice folder through a browser: invoices are photographed or typed in, then stored,
 * written off against a document's entry or put into a new document. The small helpers act on
 * visible elements, because pages lower in the stack stay in the DOM with controls of the same
 * name. Failures are queued with service.next before the tap that should meet them, and the same
 * button is then tapped again to see that nothing was lost or done twice. Results are read from
 * the screen, from the stack of open pages and from the service itself.
 */
import type { Page } from '@playwright/test'
import { popup, press, recordsOf, sent } from './approving'
import { lostForGood, expect, fromAlbum, openApp, openPages, openRoute, shown, test } from './fixtures'
import type { Service } from './fixtures'

const employee = '周子昂'
/**
 * The result is undefined as long as no list of pages is available, so callers poll it instead of
 * reading it once.
 */
const top = async (page: Page) => (await openPages(page))?.at(-1)
const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last()
/**
 * Takes the first visible match where tap takes the last. A string name matches as a substring
 * here, so '增值税专票' also finds a row named '增值税专票11300.00'.
 */
const tick = (page: Page, name: string | RegExp) =>
  page.getByRole('checkbox', { name }).filter({ visible: true }).first().click()
/** Pages under the one in sight have buttons of the same name. */
const tap = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .filter({ visible: true })
    .last()
    .click()

/** The picture that the service takes for one VAT invoice. */
const photograph = (page: Page) => fromAlbum(page, 'delivery.png')

/**
 * Expects the manual entry form to be open already. It returns right after tapping save, so the
 * caller has to wait for the page that follows.
 */
async function typeTrainTicket(page: Page, total: string) {
  await tap(page, /发票类型/)
  await popup(page).getByText('火车票').click()
  await tap(page, '添加附件')
  await photograph(page)
  // The delete button appears once the attachment is in the form; filling and saving wait for
  // that.
  await expect(page.getByRole('button', { name: /^删除/ })).toBeVisible()
  const texts = { 车次: 'G 7328', 起点站: '杭州东', 终点站: '上海虹桥', 出行人: employee, '金额（元）': total }
  for (const [name, text] of Object.entries(texts)) await field(page, name).fill(text)
  // Both pickers are confirmed with the value they open on. Waiting until the popup is gone keeps
  // the next tap from landing on one that is still closing.
  for (const choice of [/座位等级/, /出行日期/]) {
    await tap(page, choice)
    await popup(page).getByText('确定').click()
    await expect(popup(page)).toHaveCount(0)
  }
  await tap(page, '保存')
}

test('an invoice is photographed and corrected, a ticket is typed in, and both are found in the folder', async ({
  page,
  service,
}) => {
  await openApp(page, service, { signedInAs: employee, route: 'MineReceipt' })
  await tap(page, '添加发票')
  await press(page, '智能录入')
  await photograph(page)
  await expect(shown(page, '已通过Fenvora真伪查验')).toBeVisible()
  // A locator is looked up anew at each use, so this one also serves after the edit page has
  // closed, to show that the tick survived the correction.
  const invoice = page.getByRole('checkbox', { name: '增值税专票' }).filter({ visible: true })
  await invoice.tap()

  await shown(page, '查看票面信息').first().click()
  await tap(page, '保存')
  // The first save is refused because the buyer's details are empty, which keeps the page open for
  // filling them in.
  await expect(shown(page, '购买方地址、电话为空')).toBeVisible()
  await field(page, '地址、电话').fill('杭州市滨江区江南大道1号 0571-86021188')
  await field(page, '开户行及账号').fill('中国工商银行 1202020109900654321')
  // The check loses its connection once. The fields aren't filled again before the next save, so
  // that save passes only if the page kept what was typed.
  await service.next('/v1/invoice/valid/simple', { drop: true })
  await tap(page, '保存')
  await expect(shown(page, '接口异常')).toBeVisible()
  await tap(page, '保存')
  await expect.poll(() => top(page)).toBe('ReceiptAddList')
  await expect(invoice).toBeChecked()

  await tap(page, '继续添加')
  await press(page, '手动录入')
  await typeTrainTicket(page, '88.5')
  await expect.poll(() => top(page)).toBe('ReceiptAddList')
  await expect(shown(page, '88.50')).toBeVisible()

  await tick(page, '全选')
  // One failure is queued for two taps on save: the first meets the 500, and the second has to
  // store both receipts and close the list.
  await service.next('/v1/invoice', { status: 500 })
  await tap(page, '保存')
  await tap(page, '保存')
  await expect.poll(() => openPages(page)).toEqual(['MainTab', 'MineReceipt'])
  const rows = page.getByRole('checkbox').filter({ visible: true })
  await expect(rows.nth(0)).toHaveAccessibleName('火车票88.50')
  await expect(page.getByRole('checkbox', { name: '增值税专票11300.00' })).toBeVisible()

  await tap(page, '筛选')
  await page.getByRole('radio', { name: '手动录入' }).click()
  // The upper limit is inclusive: the ticket of 88.50 equals it and stays, while the invoice of
  // 11300.00 drops out.
  await field(page, '最高金额').fill('88.5')
  await tap(page, '确定')
  await expect(rows.nth(0)).toHaveAccessibleName('火车票88.50')
  await expect(shown(page, '11300.00')).toHaveCount(0)

  await tap(page, '搜索')
  // The search has to find the invoice that the filter has just hidden.
  await page.getByPlaceholder('请输入搜索关键字').fill('正元建材')
  await expect(rows.nth(0)).toHaveAccessibleName('增值税专票11300.00')
})

/**
 * The tests follow verifyingAmount, which grows when invoices are submitted against the entry.
 */
interface Entry {
  id: number
  amount: number
  verifiedAmount: number
  verifyingAmount: number
}
/** An approved document with something left to write off. */
async function openDocument(service: Service) {
  const { read, filed } = await recordsOf(service, employee)
  const { objectId: id } = await filed('AUDIT_SHEET', '材料采购-办公与劳保用品')
  // Reads the entry from the service on each call, so a value taken earlier can be compared with a
  // later one. The document must have at least one item.
  const entry = async () => (await read<{ items: Entry[] }>(`/v1/sheet/trade/instance/${id}`)).items[0]!
  return { id, entry }
}

test('invoices of the folder are written off against an entry; a second try takes nothing', async ({
  page,
  service,
}) => {
  const { id, entry } = await openDocument(service)
  const before = await entry()
  // The clock has to be installed before the app loads, or the app's timers would run on real
  // time.
  await page.clock.install()
  await openApp(page, service, { signedInAs: employee, route: 'MineReceipt' })
  const params = { isWriteOff: true, routeName: 'BillDetailPage', sheetId: id, sheetItemId: before.id }
  // The document list is put under the second folder page, because a successful write-off must
  // lead back to it.
  await openRoute(page, 'MineBillList', { isWriteOff: true, invoices: [] })
  await openRoute(page, 'MineReceipt', params)
  await tap(page, '确定')
  await expect(shown(page, '请选择发票')).toBeVisible()
  await tick(page, /^定额发票/)
  await service.next('/v1/sheet/trade/instance/invoice', { drop: true })
  await tap(page, '确定')
  await lostForGood(page)
  await tap(page, '确定')
  await expect(popup(page)).toContainText('提交成功')
  await popup(page).getByRole('button').click()
  await expect.poll(() => top(page)).toBe('MineBillList')
  // Taking the difference makes the test independent of what was already being written off when it
  // began.
  const held = (await entry()).verifyingAmount - before.verifyingAmount
  expect(held).toBeGreaterThan(0)
  // The list in which the document was chosen shows documents as ever.
  await tap(page, /项目付款-主体结构施工/)
  await expect(shown(page, '撤回')).toBeVisible()

  await openRoute(page, 'MineReceipt', params)
  await tick(page, /^定额发票/)
  await tap(page, '确定')
  await expect(shown(page, /已无可核销金额/)).toBeVisible()
  // Measured from the same starting value as before, so it equals held only if the second try
  // added nothing.
  expect((await entry()).verifyingAmount - before.verifyingAmount).toBe(held)
})

test('from the home page a photo leads through the checked list into a new document', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee })
  await shown(page, '查发票').click()
  await photograph(page)
  await expect.poll(() => top(page)).toBe('ReceiptCheckList')
  await tap(page, '操作')
  // With no invoice ticked, the action button asks for a choice; the same button offers the import
  // once one is ticked.
  await expect(shown(page, '请选择发票')).toBeVisible()
  await tick(page, '增值税专票')
  await tap(page, '操作')
  await press(page, '导入单据')
  await expect(shown(page, '全部应用')).toBeVisible()
  await press(page, '费用报销')
  await expect(shown(page, '1张发票')).toBeVisible()
  expect(await sent(service, '/v1/invoice/sheet')).toHaveLength(1)
})

test('a photo is written off against the entry of a document: a second try stores nothing again', async ({
  page,
  service,
}) => {
  const { id, entry } = await openDocument(service)
  await openApp(page, service, { signedInAs: employee, route: 'BillDetailPage', params: { id } })
  await page.getByRole('button', { name: /^发票/ }).first().click()
  await press(page, '智能录入')
  await photograph(page)
  await tick(page, '增值税专票')
  // The failure is meant for the write-off, not for storing the invoice. The second save must
  // repeat only the write-off, which is why a single call to /v1/invoice is expected below.
  await service.next('/v1/sheet/trade/instance/invoice', { status: 500 })
  await tap(page, '保存')
  await expect(shown(page, '似乎已经断开网络连接')).toBeVisible()
  await tap(page, '保存')
  await expect(popup(page)).toContainText('核销成功')
  await popup(page).getByRole('button').click()
  await expect.poll(() => openPages(page)).toEqual(['MainTab', 'BillDetailPage', 'MineBillList'])
  expect(await sent(service, '/v1/invoice')).toHaveLength(1)
  expect((await entry()).verifyingAmount).toBeGreaterThan(0)
})

test('an invoice for a payment brings its seller as the payee; its list gives and takes others', async ({
  page,
  service,
}) => {
  await openApp(page, service, { signedInAs: employee })
  await press(page, '费用报销')
  await shown(page, '请选择发票').click()
  await press(page, '智能录入')
  await photograph(page)
  await tick(page, '增值税专票')
  await tap(page, '保存')
  await press(page, '确定')
  // The save is held up until a payee is chosen, so it is tapped again after the choice.
  await tap(page, '保存')
  await expect(shown(page, '请选择收款信息')).toBeVisible()
  await page.getByRole('radio', { name: /杭州正元建材有限公司/ }).click()
  await tap(page, '保存')
  await expect.poll(() => openPages(page)).toEqual(['MainTab', 'NewBill'])
  await expect(shown(page, '杭州正元建材有限公司-银行卡-1202020109900123456')).toBeVisible()
  await expect(field(page, '金额(元)')).toHaveValue('11300.00')

  await shown(page, '1张发票').click()
  await tap(page, '添加发票')
  await press(page, '手动录入')
  await typeTrainTicket(page, '88.5')
  await tick(page, '增值税专票')
  await tap(page, '移除')
  await tap(page, '返回')
  // One invoice plus one ticket minus the invoice is again one, so the count can't tell whether
  // the list changed. The amounts checked after reopening it can.
  await expect(shown(page, '1张发票')).toBeVisible()
  await shown(page, '1张发票').click()
  await expect(shown(page, '88.50')).toBeVisible()
  await expect(shown(page, '11300.00')).toHaveCount(0)
})
