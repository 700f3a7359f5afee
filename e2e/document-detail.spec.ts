/*
 * Tests the detail page of a document and what can be done there: agreeing, rejecting,
 * withdrawing, urging, closing an order, adding invoices and editing. Most tests find a document
 * through the service's records, open it as a certain person, act, and compare the page with the
 * requests sent. What a person may do depends on who opens the page and from where, so the route
 * parameters matter as much as the login. Refresh events are sent to open pages to check that they
 * follow changes without losing work under way.
 */
import type { Page } from '@playwright/test'
import { popup, press, reason, recordsOf, sent, sign } from './approving'
import { lostForGood, emit, expect, openApp, openPages, openRoute, shown, test } from './fixtures'
import type { Service } from './fixtures'

test.use({ strict: true })

const [employee, finance, boss] = ['周子昂', '林晓雯', '陈志远']
const decision = '/v1/process/audit'

/** Opens a document as people do: the employee from the own applications, approvers from what waits for them. */
async function openDocument(page: Page, service: Service, who: string, title: string) {
  await openApp(page, service, { signedInAs: who, route: who === employee ? 'ApprovalList' : undefined })
  // The pattern wants a number in front, so the tab matches only once it shows how many documents
  // wait.
  if (who !== employee) await page.getByRole('tab', { name: /^\d+ 审批$/ }).click()
  await page.getByRole('button', { name: title }).click()
  await expect(shown(page, '基本信息')).toBeVisible()
}
/**
 * Looks at the stack of open pages, as a page can be out of sight and still be open.
 */
const closed = (page: Page) => expect.poll(() => openPages(page)).not.toContain('BillDetailPage')

test('one agrees, the next rejects, and the starter reads both on the page that is still open', async ({
  browser,
  service,
}) => {
  const title = '付款单-钢筋采购款'
  const open = async (who: string) => {
    const page = await browser.newPage()
    await openDocument(page, service, who, title)
    return page
  }
  // Opened before the decisions, so this page holds the old state until it is told to refresh.
  const starter = await open(employee!)
  const withdrawal = starter.getByRole('button', { name: '撤回' })
  await expect(withdrawal).toBeVisible()

  const { read } = await recordsOf(service, finance!)
  // Read before the decision, because the tab must show one less afterwards: 4 if 5 were waiting.
  const { audit: waiting } = await read<{ audit: number }>('/v1/process/count')
  const first = await open(finance!)
  // The amount only has to be in the document; it may lie outside the visible part.
  await expect(shown(first, '23,041.57')).toBeAttached()
  await expect(first.getByText('杭州宏泰钢材有限公司')).toBeAttached()
  await press(first, '同意')
  await reason(first).fill('请附上送货单')
  await popup(first).getByRole('switch').click()
  await sign(first)
  await press(first, '确定')
  await closed(first)
  // The list under the closed page drops the document without being opened again.
  await expect(first.getByRole('button', { name: title })).toHaveCount(0)
  await expect(first.getByRole('tab', { name: `${waiting - 1} 审批` })).toBeVisible()

  const second = await open(boss!)
  await press(second, '驳回')
  await expect(popup(second)).toContainText('您确定要退回本次申报吗？')
  await reason(second).fill('单价有误')
  await press(second, '确定')
  await closed(second)

  // The open page reads the document again on this event. After the rejection the starter can edit
  // and no longer withdraw.
  await emit(starter, 'Notify_Refresh_Billing_Detail')
  await expect(starter.getByText('编辑')).toBeVisible()
  await expect(withdrawal).toHaveCount(0)
  await starter.getByRole('tab', { name: '审批流程' }).click()
  // The flow must show both decisions without scrolling. Words given with an agreement are headed
  // 意见, those of a rejection 原因.
  await expect(starter.getByText('意见：请附上送货单')).toBeInViewport()
  await expect(starter.getByRole('button', { name: `${finance}的签名` })).toBeInViewport()
  await expect(starter.getByText('原因：单价有误')).toBeInViewport()
})

test('the starter urges, then withdraws, and finds that in the list', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, route: 'MineBillList' })
  await page.getByRole('button', { name: /差旅报销-差旅费 11,496.06.*审批中/ }).tap()
  await press(page, '催办')
  await expect(popup(page)).toContainText('催办成功')
  await press(page, '关闭')
  // Just under an hour is left right after urging. The seconds are left open because the countdown
  // is running.
  await expect(page.getByText(/^59:\d\d后可再次催办$/)).toBeVisible()

  // Cancelling comes first and must leave the document as it is, otherwise there would be nothing
  // left to withdraw in the second round.
  for (const answer of ['取消', '确定']) {
    await press(page, '撤回')
    await expect(popup(page)).toContainText('您确定要撤回本次申报吗？')
    await press(page, answer)
    await expect(popup(page)).toHaveCount(0)
  }
  await closed(page)
  await expect(page.getByRole('button', { name: /差旅报销-差旅费 11,496.06.*已撤回/ })).toBeVisible()
})

test('a decision that fails says why and keeps the opinion; a double tap decides once', async ({ page, service }) => {
  // Needed before the app opens, so that the long wait further down can be skipped.
  await page.clock.install()
  await openDocument(page, service, finance!, '付款单-钢筋采购款')
  // Doesn't fill in the opinion, which therefore has to come from the first attempt.
  const agree = async () => {
    await press(page, '同意')
    await popup(page).getByRole('button', { name: '确定' }).dblclick()
  }
  const reply = { code: 400, msg: '预算已冻结', data: null }
  // Three ways to fail: no answer, a refusal, and a refusal that comes too late.
  const failures = [{ drop: true }, { reply }, { reply, delay: 60_000 }]
  await press(page, '同意')
  await popup(page).getByPlaceholder('请输入原因').fill('单价已核对')
  await service.next(decision, { drop: true })
  await popup(page).getByRole('button', { name: '确定' }).tap()
  await expect(popup(page)).toBeHidden()
  await lostForGood(page)
  for (const failure of failures) {
    await service.next(decision, failure)
    // Waits from before the press, as the request could otherwise be gone before anyone looks.
    const asked = page.waitForRequest(`**${decision}`)
    await agree()
    await asked
    // The answer is 60 seconds away while the page's clock jumps 45, so the page has to give up by
    // itself before the refusal arrives.
    if (failure.delay) await page.clock.fastForward(45_000)
    if (failure.drop || failure.delay) await lostForGood(page)
    else await expect(page.getByText('预算已冻结')).toBeVisible()
  }
  // Half a second leaves room for the second click to land while the first request is still under
  // way.
  await service.next(decision, { delay: 500 })
  await agree()
  await closed(page)
  const decisions = await sent(service, decision)
  // One single tap, three failures and one success make 5. A double click that sent twice would
  // raise the number.
  expect(decisions).toHaveLength(5)
  // The opinion typed before the first failure is still there in the last request.
  expect(decisions.at(-1)).toMatchObject({ body: { auditResult: '单价已核对' } })
})

/** A document of the demo employee, as the service tells it to finance staff. */
async function documentOf(service: Service, title: string, who = employee) {
  const { filed } = await recordsOf(service, who!)
  // The document is looked up among its starter's records but read as finance, whose view of it
  // the tests need.
  const { read } = await recordsOf(service, finance!)
  const { objectId } = await filed('', title)
  return read<{ id: number; order?: { id: number; status: string }; items: { id: number }[] }>(
    `/v1/sheet/trade/instance/${objectId}`,
  )
}
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).last()

test('who opens the document decides where it opens and what can be done', async ({ page, service }) => {
  const { id, order } = await documentOf(service, '办公与劳保用品')
  const { id: waiting } = await documentOf(service, '主体结构施工')
  await openApp(page, service, { signedInAs: finance })
  // Parameters, the tab that must be selected at first, and the one action on offer, or null for
  // none. The same document opens on another tab or with another button depending on the route it
  // comes from.
  const openers = [
    [{ id: order!.id, routeName: 'MessageJump' }, '单据详情', null],
    [{ id: order!.id, pushType: 'PUSH_ORDER' }, '单据详情', '处理'],
    [{ id: order!.id, routeName: 'MessageJump', pushType: 'PUSH_ORDER' }, '单据详情', '处理'],
    [{ id, routeName: 'OrderCenterList' }, '订单详情', '处理'],
    [{ id, routeName: 'SearchResultList' }, '单据详情', null],
    [{ id, isWriteOff: true }, '单据详情', null],
    [{ id: waiting, routeName: 'ApprovalList' }, '单据详情', '同意'],
    [{ id: waiting, routeName: 'OrderCenterList' }, '订单详情', null],
    [{ id: waiting, isWriteOff: true }, '单据详情', null],
  ] as const
  for (const [params, first, action] of openers) {
    await openRoute(page, 'BillDetailPage', params)
    await expect(tab(page, first)).toHaveAttribute('aria-selected', 'true')
    // Both buttons are checked for each entry, so null means that neither may be there.
    for (const name of ['处理', '同意']) {
      await expect(page.getByRole('button', { name, exact: true })).toHaveCount(name === action ? 1 : 0)
    }
    // Closed before the next one opens, since buttons on a page underneath would be counted as
    // well.
    await press(page, '返回')
  }
})

test('an order is closed with a reason, and everybody sees it', async ({ page, browser, service }) => {
  const { id, items } = await documentOf(service, '办公与劳保用品')
  await openApp(page, service, { signedInAs: finance })
  await openRoute(page, 'BillDetailPage', { id, routeName: 'OrderCenterList' })
  const begin = async () => {
    await press(page, '处理')
    await press(page, '关闭订单')
  }
  await begin()
  // Confirming without a reason only brings up a message; the list of requests below shows that
  // nothing went out.
  await press(page, '确定')
  await expect(page.getByText('请输入原因')).toBeVisible()
  await reason(page).fill('重复申请')
  await service.next('/v1/trade/order/deny', { reply: { code: 400, msg: '订单正在支付', data: null } })
  await press(page, '确定')
  await expect(shown(page, '订单正在支付')).toBeVisible()
  await begin()
  // After a refusal the question starts empty, unlike the approval, which keeps its text.
  await expect(reason(page)).toHaveValue('')
  await reason(page).fill('重复申请')
  await popup(page).getByRole('button', { name: '确定' }).dblclick()
  await closed(page)
  // The refused request comes first, the accepted one second. Nothing may follow, so the double
  // click closed the order once.
  const [, accepted, ...more] = await sent(service, '/v1/trade/order/deny')
  expect(more).toEqual([])
  expect(accepted).toMatchObject({ body: { itemIds: items.map((entry) => entry.id), reason: '重复申请' } })

  const other = await browser.newPage()
  await openApp(other, service, { signedInAs: employee, route: 'BillDetailPage', params: { id } })
  await tab(other, '订单详情').click()
  await expect(shown(other, '已关闭').first()).toBeInViewport()
})

test('a reload at any moment leaves in peace what is under way', async ({ page, service }) => {
  const reload = async () => {
    // Set up before the event, so that a quick response isn't missed. The pattern needs a number
    // at the end, which leaves out the invoice address.
    const reply = page.waitForResponse(/trade\/instance\/\d+$/)
    await emit(page, 'Notify_Refresh_Billing_Detail')
    await reply
  }
  const openInvoices = () => page.getByText('发票', { exact: true }).filter({ visible: true }).first().click()
  const { id: waiting } = await documentOf(service, '主体结构施工')
  const { id, items } = await documentOf(service, '办公与劳保用品')
  await openApp(page, service, { signedInAs: finance, route: 'BillDetailPage', params: { id: waiting } })
  await press(page, '驳回')
  await reason(page).fill('合同')
  await reload()
  await reason(page).pressSequentially('未附')
  // 合同 was typed before the reload and 未附 after it: the popup, its text and the place of the
  // cursor all survive.
  await expect(reason(page)).toHaveValue('合同未附')
  await press(page, '取消')
  await press(page, '返回')

  await openRoute(page, 'BillDetailPage', { id })
  await openInvoices()
  await press(page, '智能录入')
  // The file dialog has to be awaited before the press that opens it.
  const chooser = page.waitForEvent('filechooser')
  await shown(page, '从相册中选取').click()
  const album = await chooser
  // The document is read again while the file dialog is open. The chosen picture must still reach
  // the item for which it was picked.
  await reload()
  await album.setFiles('local-service/files/invoice.png')
  await expect.poll(() => openPages(page)).toContain('ReceiptAddList')
  // Runs inside the page and takes the parameters of the topmost page from the global openPages.
  const params = await page.evaluate(() => {
    const { openPages } = globalThis as unknown as { openPages(): { params: object }[] }
    return openPages().at(-1)?.params
  })
  expect(params).toMatchObject({ sheetId: id, sheetItemId: items[0]!.id, routeName: 'BillDetailPage' })

  await openRoute(page, 'BillDetailPage', { id, isWriteOff: true, invoices: [{ id: 7 }] })
  await service.next('/v1/sheet/trade/instance/invoice', { reply: { code: 200, data: null } })
  await openInvoices()
  await press(page, '确定')
  await expect(shown(page, '提交成功')).toBeVisible()
  // The reload falls into the countdown after the submission. It must neither remove the countdown
  // nor keep the page from moving on to the list by itself.
  await reload()
  await expect(shown(page, /^返回\(/)).toBeVisible()
  await expect.poll(() => openPages(page)).toContain('MineBillList')
})

test('a document that cannot be read says so; one on show stays', async ({ page, service }) => {
  const { id } = await documentOf(service, '办公与劳保用品')
  const path = `/v1/sheet/trade/instance/${id}`
  const refusal = { reply: { code: 400, msg: '服务繁忙', data: null } }
  await openApp(page, service, { signedInAs: finance })
  // A refusal brings a message, whereas a successful answer without data brings none. Both leave
  // the three tabs with their own empty texts.
  for (const answer of [refusal, { reply: { code: 200, data: null } }]) {
    await service.next(path, answer)
    await openRoute(page, 'BillDetailPage', { id })
    if (answer === refusal) await expect(shown(page, '服务繁忙')).toBeVisible()
    for (const [name, text] of [
      ['单据详情', '暂无配置信息'],
      ['订单详情', '暂无订单信息'],
      ['审批流程', '暂无审批信息'],
    ] as const) {
      await tab(page, name).click()
      await expect(page.getByText(text).last()).toBeInViewport()
    }
    await press(page, '返回')
  }
  await openRoute(page, 'BillDetailPage', { id })
  await expect(shown(page, '基本信息')).toBeVisible()
  // The same two answers again, now for a document already on show: a failed refresh must not
  // replace it with empty texts.
  for (const answer of [refusal, { reply: { code: 200, data: null } }]) {
    await service.next(path, answer)
    await emit(page, 'Notify_Refresh_Billing_Detail')
    // Waits for the refresh to end, as the old content would be visible during it in any case.
    await expect(page.getByLabel('加载中')).toHaveCount(0)
    await expect(shown(page, '基本信息')).toBeVisible()
  }
})

test('a document that came back is changed in the form of its kind', async ({ page, service }) => {
  // The kind of document decides the form, so each title is paired with the page that has to open.
  const forms = [
    ['差旅报销-南京项目考察', 'EditBill'],
    ['报销单-车辆费用', 'EditBusinessPay'],
    ['费用报销-市内交通费', 'EditExpense'],
  ] as const
  await openApp(page, service, { signedInAs: employee })
  for (const [title, form] of forms) {
    const { id } = await documentOf(service, title)
    await openRoute(page, 'BillDetailPage', { id })
    await shown(page, '编辑').click()
    await expect.poll(() => openPages(page)).toContain(form)
  }
  const { id: ended } = await documentOf(service, '行政审批-会议室装修')
  await openRoute(page, 'BillDetailPage', { id: ended })
  // Waits for the content first, because a page still loading has no edit button either.
  await expect(shown(page, '基本信息')).toBeVisible()
  await expect(shown(page, '编辑')).toHaveCount(0)
})
