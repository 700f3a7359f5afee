/*
 * Follows invoices between an employee and the finance staff: applying for one, handing one in for
 * a document, and entering them into the company's lists. Browser pages play one or both sides,
 * while `recordsOf` reads and writes at the service directly, for amounts no page shows and for
 * what a colleague does. Many steps lose or refuse a reply on purpose, and the pages have to end
 * in the state that the service is really in. The order matters there: a route or a prepared reply
 * has to be set before the press it is meant for.
 */
import type { Page } from '@playwright/test'
import { popup, recordsOf, sent } from './approving'
import { expect, fromAlbum, openApp, openPages, openRoute, lostForGood, shown, test } from './fixtures'

const [employee, finance] = ['周子昂', '林晓雯'] as const
/**
 * The last of the open pages is the one on top.
 */
const top = async (page: Page) => (await openPages(page))?.at(-1)
const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last()
const tap = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .filter({ visible: true })
    .last()
    .tap()
const toast = (page: Page) => page.getByRole('status').last()
const confirm = (page: Page) => popup(page).getByText('确定', { exact: true }).tap()

/** An amount changes its look when it is entered. */
async function amend(page: Page, amount: string) {
  await field(page, '申请金额').tap()
  await field(page, '申请金额').fill(amount)
  await tap(page, '提交申请')
  await tap(page, /返回\(/)
}

/** Fills the face of a general invoice that was issued on paper. */
async function typeInvoice(page: Page, number: string, total: string) {
  await tap(page, /发票类型/)
  await popup(page).getByText('定额发票').click()
  await tap(page, '添加附件')
  await fromAlbum(page, 'invoice.png')
  // The delete button comes with the attached picture, so the form isn't filled in further before
  // that.
  await expect(page.getByRole('button', { name: /^删除/ })).toBeVisible()
  await field(page, '发票代码').fill('1330119711')
  await field(page, '发票号码').fill(number)
  await field(page, '价税合计').fill(total)
  await tap(page, /开票日期/)
  // Takes the date that the picker opens with. The wait below lets the picker go, so that 保存 is
  // not pressed beneath it.
  await confirm(page)
  await expect(popup(page)).toHaveCount(0)
  await tap(page, '保存')
}

test('an application is withdrawn, corrected, rejected with a reason and issued; both sides read the invoice', async ({
  browser,
  page,
  service,
}) => {
  test.slow()
  await openApp(page, service, { signedInAs: employee, route: 'InvoiceInfoList' })
  await tap(page, /浙江衡屿建设工程有限公司/)
  await page.getByRole('radio', { name: '普票' }).tap()
  await page.getByRole('radio', { name: '个人' }).tap()
  await page.getByRole('radio', { name: '电子' }).tap()
  await field(page, '申请金额').fill('3680.5')
  await field(page, '金额（元）').fill('3680.5')
  await tap(page, '提交申请')
  // Goods are checked before the buyer. The buyer's name is empty although a company was chosen at
  // the start, since 个人 was picked after it.
  await expect(toast(page)).toHaveText('第1个商品，货物或应税劳务名称为空')
  await field(page, '货物或应税劳务名称').fill('检测服务费')
  await tap(page, '提交申请')
  await expect(toast(page)).toHaveText('请填写购买方名称')
  await field(page, '名称').fill('许嘉言')
  // The answer gets lost, but the application has arrived.
  await page.route('**/v1/invoice/apply', async (route) => {
    await route.fetch()
    await route.abort()
  })
  await page.getByRole('button', { name: '提交申请' }).last().dblclick()
  await tap(page, /返回\(/)
  expect(await sent(service, '/v1/invoice/apply')).toHaveLength(2)
  // Later applications get their replies again.
  await page.unroute('**/v1/invoice/apply')

  await tap(page, '申请记录')
  await tap(page, /3,680\.50/)
  await tap(page, '撤回')
  await confirm(page)
  await tap(page, /3,680\.50.*已撤回/s)
  // The amount is changed at each round, 3680.5 to 3880.5 and back, so it tells both sides which
  // state of the application they are looking at.
  await amend(page, '3880.5')
  await expect(shown(page, '3,880.50')).toBeVisible()

  // A context of its own has its own storage, so finance is signed in beside the employee. `tap`
  // works only in a context with touch.
  const office = await (await browser.newContext({ hasTouch: true })).newPage()
  await office.clock.install()
  await openApp(office, service, { signedInAs: finance, route: 'InvoiceApplyList' })
  await tap(office, /3,880\.50/)
  await tap(office, '拒绝开票')
  await confirm(office)
  await expect(toast(office)).toHaveText('请填写原因')
  // The refusal without a reason closed the popup, so it has to be opened again.
  await tap(office, '拒绝开票')
  await popup(office).getByRole('textbox').fill('金额与合同不符')
  await service.next('/v1/invoice/apply/reject', { drop: true })
  await confirm(office)
  await lostForGood(office)
  await tap(office, '拒绝开票')
  // The reason outlives the lost reply, and confirming again sends it without typing it anew.
  await expect(popup(office).getByRole('textbox')).toHaveValue('金额与合同不符')
  await confirm(office)
  await expect(shown(office, '金额与合同不符')).toBeVisible()

  await openRoute(page, 'InvoiceRecordList')
  await tap(page, /3,880\.50.*金额与合同不符/s)
  await amend(page, '3680.5')

  await openRoute(office, 'InvoiceApplyList')
  await tap(office, /3,680\.50/)
  await tap(office, '录入销项票')
  await typeInvoice(office, '71220001', '3680.5')
  await expect.poll(() => top(office)).toBe('InvoiceApplyList')
  await expect(shown(office, '已开票').first()).toBeVisible()
  await openRoute(office, 'InvoiceOutList')
  await tap(office, /71220001/)
  // The issued invoice is tied to the application it was entered from, which is how the employee's
  // name gets here.
  await office.getByRole('tab', { name: '申请详情' }).filter({ visible: true }).tap()
  await expect(shown(office, employee)).toBeVisible()

  await openRoute(page, 'InvoiceRecordList')
  await tap(page, /3,680\.50.*已开票/s)
  await expect(shown(page, '71220001')).toBeVisible()
})

interface Rows {
  list: { id: number; total: number; number: string }[]
}
interface Document {
  id: number
  items: { id: number; verifiedAmount: number; verifyingAmount: number }[]
}

test('a folder invoice that is refused leaves the document as it was; handed in again and accepted it is the company’s', async ({
  page,
  service,
}) => {
  const { read } = await recordsOf(service, employee)
  const documents = await read<Rows>(
    '/v1/sheet/trade/instance/page/emp?pageNum=1&pageSize=50&status=DEALING&verified=false',
  )
  // Relies on the service having at least one unverified document in progress, and below one
  // usable train ticket.
  const sheetId = documents.list[0]!.id
  // Reads the entry afresh at each call, so amounts can be compared before and after a decision.
  const entry = async () => (await read<Document>(`/v1/sheet/trade/instance/${sheetId}`)).items[0]!
  const before = await entry()
  const folder = await read<Rows>('/v1/invoice/page?pageNum=1&pageSize=50&queryStatus=ABLE&type=TRAIN')
  const { id, number } = folder.list[0]!
  const handIn = async () => {
    // Hands the invoice in at the service as the employee, without a page, because the browser
    // here belongs to finance.
    const { token } = JSON.parse(await service.login(employee)) as { token: { accessToken: string } }
    await fetch(`${service.address}/mapi/v1/sheet/trade/instance/invoice`, {
      method: 'POST',
      headers: { authorization: `Bearer ${token.accessToken}`, 'content-type': 'application/json' },
      body: JSON.stringify({ sheetId, sheetItemId: before.id, invoiceIds: [id] }),
    })
  }
  const row = new RegExp(number)
  await handIn()
  // An invoice handed in counts as being verified until finance decides, so this amount rises
  // first.
  expect((await entry()).verifyingAmount).toBeGreaterThan(before.verifyingAmount)
  await openApp(page, service, { signedInAs: finance, route: 'InvoiceUnconfirmList' })
  await tap(page, row)
  await tap(page, '拒绝发票')
  // The first refusal fails at the service. The invoice must stay open to a decision, so the same
  // button is pressed again.
  await service.next(`/v1/invoice/corp/reject/${id}`, { reply: { code: 400, msg: '服务繁忙', data: null } })
  await confirm(page)
  await expect(toast(page)).toHaveText('服务繁忙')
  await tap(page, '拒绝发票')
  await popup(page).getByText('确定', { exact: true }).dblclick()
  await tap(page, /返回\(/)
  await expect.poll(() => top(page)).toBe('InvoiceUnconfirmList')
  await expect(page.getByRole('button', { name: row })).toHaveCount(0)
  // One request for the failed attempt and one for the double press, which must not count twice.
  expect(await sent(service, `/v1/invoice/corp/reject/${id}`)).toHaveLength(2)
  // Both amounts have to be back at exactly their old values: nothing waits any more and nothing
  // was accepted.
  expect(await entry()).toMatchObject({
    verifyingAmount: before.verifyingAmount,
    verifiedAmount: before.verifiedAmount,
  })

  // The refusal set the invoice free, so the same one can be handed in once more.
  await handIn()
  await openRoute(page, 'InvoiceUnconfirmList')
  await tap(page, row)
  await tap(page, '确认发票')
  // The answer gets lost, but the invoice is accepted.
  await page.route('**/v1/invoice/corp/confirm/**', async (route) => {
    await route.fetch()
    await route.abort()
  })
  await confirm(page)
  await tap(page, /返回\(/)
  // Accepting moves the amount on to the verified side. The page reported success although its
  // reply was lost.
  expect((await entry()).verifiedAmount).toBeGreaterThan(before.verifiedAmount)
  await openRoute(page, 'SearchResultList', { routeName: 'InvoiceInList' })
  await page.getByRole('textbox').filter({ visible: true }).last().fill(number)
  await tap(page, row)
  await expect(shown(page, '火车票')).toBeVisible()
})

test('an invoice that a colleague has decided on meanwhile says so, and can’t be decided on again', async ({
  page,
  service,
}) => {
  const office = await recordsOf(service, '陈志远')
  const waiting = await office.read<{ list: { id: number; number: string; sheetItemId: number }[] }>(
    '/v1/invoice/corp/page/wait?pageNum=1&pageSize=1',
  )
  const { id, number, sheetItemId } = waiting.list[0]!
  await openApp(page, service, { signedInAs: finance, route: 'InvoiceUnconfirmList' })
  await tap(page, new RegExp(number))
  // The page has to show the invoice before the colleague decides. Were the decision made sooner,
  // there would be no outdated page to test.
  await expect(shown(page, number).last()).toBeVisible()
  await office.post(`/v1/invoice/corp/reject/${id}?sheetItemId=${sheetItemId}`, {})
  await tap(page, '确认发票')
  await confirm(page)
  // Confirming makes the page find out about the other decision. A disabled button then takes the
  // place of the one to confirm.
  await expect(page.getByRole('button', { name: '该发票已处理' })).toBeDisabled()
  await expect(page.getByRole('button', { name: '确认发票' })).toHaveCount(0)
})

test('invoices get into both lists of the company by photo and by hand, and are found there', async ({
  page,
  service,
}) => {
  test.slow()
  await openApp(page, service, { signedInAs: finance, route: 'InvoiceOutList' })
  await tap(page, '录入销项票')
  await tap(page, '智能录入')
  await fromAlbum(page, 'delivery.png')
  await tap(page, '继续添加')
  await tap(page, '手动录入')
  await typeInvoice(page, '71220002', '480')
  await expect.poll(() => top(page)).toBe('ReceiptAddList')
  await tap(page, '继续添加')
  await tap(page, '智能录入')
  await fromAlbum(page, 'site.png')
  // Three invoices, two by photo and one by hand, and the box 全选 make four.
  await expect(page.getByRole('checkbox').filter({ visible: true })).toHaveCount(4)
  await page.getByRole('checkbox', { name: '全选' }).tap()
  // The answer gets lost, but the invoices are saved.
  await page.route('**/v1/invoice/corp', async (route) => {
    await route.fetch()
    await route.abort()
  })
  await tap(page, '保存')
  // The pages for adding are closed together, leaving the list directly above the main tab.
  await expect.poll(() => openPages(page)).toEqual(['MainTab', 'InvoiceOutList'])
  await page.unroute('**/v1/invoice/corp')
  const [saved, ...again] = await sent(service, '/v1/invoice/corp')
  expect(again).toEqual([])
  // The three are saved in one request and marked OUT because they were entered from the outgoing
  // list.
  expect((saved!.body as { invoiceProperty: string }[]).map(({ invoiceProperty }) => invoiceProperty)).toEqual([
    'OUT',
    'OUT',
    'OUT',
  ])
  await expect(shown(page, '71220002')).toBeVisible()

  await tap(page, '分类')
  await page.getByRole('radio', { name: '定额发票' }).tap()
  await expect(shown(page, '71220002')).toBeVisible()
  // An invoice of another type leaves the list, which shows that the filter works and didn't just
  // keep everything.
  await expect(shown(page, '356,130.09')).toHaveCount(0)

  await openRoute(page, 'InvoiceInList')
  await tap(page, '录入进项票')
  await tap(page, '手动录入')
  await typeInvoice(page, '71220003', '60')
  await page.getByRole('checkbox', { name: '全选' }).tap()
  await tap(page, '保存')
  await expect.poll(() => top(page)).toBe('InvoiceInList')
  await expect(shown(page, '71220003')).toBeVisible()
  await tap(page, '筛选')
  await page.getByRole('radio', { name: '待核销' }).tap()
  // The invoice just entered is worth 60, so a minimum of 100 hides it.
  await field(page, '最低金额').fill('100')
  await tap(page, '确定')
  await expect(shown(page, '71220003')).toHaveCount(0)
  // List rows are told from other buttons by the date in their name.
  const list = page.getByRole('button', { name: /\d{4}-\d\d-\d\d/ }).filter({ visible: true })
  await list.last().scrollIntoViewIfNeeded()
  // Scrolling to the end fetches more, and an eleventh row shows that it came.
  await expect(list.nth(10)).toBeAttached()
  // The latest request is the one for page 2, and it has to carry the chosen filters along. Values
  // of a query are text, hence '2' and 'false'.
  const asked = (await sent(service, '/v1/invoice/corp/page')).at(-1)!.query
  expect(asked).toMatchObject({ pageNum: '2', property: 'IN', isUsed: 'false', minAmount: '100', status: '' })
})
