/*
 * Opens approval documents in a browser and checks what their pages show, which buttons they offer
 * and where their rows lead. The tests share one path: recordsOf gives the employee's filed and
 * read, filed turns a type and title into ids, and an id then reaches a route as a parameter,
 * either by itself or as the detail that read fetched with it. Results are judged by the page
 * text, by the stack of open pages through onTop, and by the requests the service has recorded
 * through sent.
 */
import type { Page } from '@playwright/test'
import { popup, press, reason, recordsOf, sent } from './approving'
import { expect, openApp, openPages, openRoute, settled, shown, test } from './fixtures'

test.use({ strict: true })

const [employee, finance] = ['周子昂', '林晓雯'] as const
/**
 * The poll reads the stack again until the matcher holds, so it can directly follow a click that
 * navigates. The optional chaining turns a missing stack into undefined instead of throwing in the
 * middle of the poll.
 */
const onTop = (page: Page) => expect.poll(async () => (await openPages(page))?.at(-1))

test('a seal request and a contract are read and decided from the list', async ({ page, browser, service }) => {
  await openApp(page, service, { signedInAs: finance, route: 'ApprovalList', params: { initPageIndex: 1 } })
  // The filter button is named after the kind chosen last. It reads "类型" at first and "请章" after
  // the first call, which is why the second call passes a label.
  const openWaiting = async (kind: string, title: string, label = '类型') => {
    await page.getByRole('button', { name: label, exact: true }).click()
    await settled(page)
    // The wait is set up before the click and awaited after it, as an answer that came before
    // anyone listened would be missed. "type=" in the pattern leaves out list requests without the
    // filter.
    const answered = page.waitForResponse(/process\/page\/auditor\?.*type=/)
    await page.getByRole('radio', { name: kind }).click()
    await answered
    // The rows of all kinds have gone.
    await expect(page.getByRole('button', { name: '付款单' })).toHaveCount(0)
    await page.getByRole('button', { name: title }).click()
  }
  await openWaiting('请章', '劳务分包合同盖章')
  await expect(shown(page, '印章类型')).toBeVisible()
  await press(page, '驳回')
  await reason(page).fill('请补充合同编号')
  await press(page, '确定')
  // The next openWaiting presses buttons of the list, so the decided document must have closed
  // first.
  await onTop(page).toBe('ApprovalList')

  await openWaiting('合同(预算)审批', '合同审批', '请章')
  await expect(shown(page, '污水厂提标钢材采购').first()).toBeVisible()
  await press(page, '同意')
  await press(page, '确定')
  await onTop(page).toBe('ApprovalList')

  // Only who has filed it may change the one that came back.
  const { read, filed } = await recordsOf(service, employee)
  const { objectId } = await filed('AUDIT_STAMP', '劳务分包合同盖章')
  // Both people get this same object, so whether "编辑" appears depends on who is signed in and not
  // on a difference in the record.
  const params = { type: '', navTitle: '', approvalDetail: await read(`/v1/stamp/${objectId}/audit`) }
  // A context of its own keeps its session apart, so the employee signs in here while the other
  // page stays with the finance clerk.
  const starter = await (await browser.newContext()).newPage()
  await openApp(starter, service, { signedInAs: employee, route: 'StampApprovalDetail', params })
  await expect(starter.getByRole('button', { name: '编辑' })).toBeVisible()
  await openRoute(page, 'StampApprovalDetail', params)
  // Content has to be there before the next check, since a count of 0 would also hold on a page
  // that has not rendered yet.
  await expect(shown(page, '盖章用途')).toBeVisible()
  await expect(page.getByRole('button', { name: '编辑' })).toHaveCount(0)
})

interface Leading {
  balance: { contrId: number }
  receipt: { id: number }
}
/**
 * One row of the table below. The path is relative to /v1/ and holds ":id" where the number goes.
 * The route must differ from row to row because it makes the test title, and Playwright refuses
 * two equal titles in a file.
 */
interface Kind {
  route: string
  type: string
  title: string
  path: string
  /** A row, and what it asks for. */
  leads?: [row: string, path: (detail: Leading) => string]
}
const kinds: Kind[] = [
  { route: 'ExpenseApprovalDetail', type: 'AUDIT_EXPENSE', title: '市内交通费', path: 'reimburse/:id/audit/v2' },
  { route: 'PurchaseApprovalDetail', type: 'AUDIT_PURCHASE_PAY', title: '防尘网', path: 'purchase/:id/audit' },
  { route: 'InvoiceApprovalDetail', type: 'AUDIT_RECEIPT', title: '专用发票', path: 'receipt/:id/audit' },
  {
    route: 'ContractPayApprovalDetail',
    type: 'AUDIT_CONTR_PAY',
    title: '防水专业分包',
    path: 'contract/balance/:id/auditv3',
    leads: ['查看合同', ({ balance }) => `/v1/contract/${balance.contrId}/audit`],
  },
  {
    route: 'WriteOffApprovalDetail',
    type: 'AUDIT_VERIFY',
    title: '差旅费核销',
    path: 'verfication/:id/audit',
    leads: ['发票信息', ({ receipt }) => `/v1/receipt/${receipt.id}/audit`],
  },
]

for (const { route, type, title, path, leads } of kinds) {
  test(`${route} shows its document with and without an approval, and leads on`, async ({ page, service }) => {
    const { read, filed } = await recordsOf(service, employee)
    const { objectId } = await filed(type, title)
    // With objectId 12, "receipt/:id/audit" becomes "/v1/receipt/12/audit".
    const approvalDetail = await read<Leading>(`/v1/${path.replace(':id', String(objectId))}`)
    const params = { type: '', navTitle: '', showContract: true, approvalDetail }
    await openApp(page, service, { signedInAs: employee, route, params })
    await expect(shown(page, '审批流程')).toBeVisible()
    if (leads) {
      const [row, asked] = leads
      await shown(page, row).click()
      // The table does not name the page a row leads to, so leaving the route is enough. The wait
      // also puts the look at the requests after the navigation.
      await onTop(page).not.toBe(route)
      expect(await sent(service, asked(approvalDetail))).toHaveLength(1)
    }
    // The spread copies the detail and empties only its process, so the second opening shows the
    // same document without an approval.
    await openRoute(page, route, { ...params, approvalDetail: { ...approvalDetail, process: null } })
    await expect(shown(page, '审批流程')).toHaveCount(0)
    await expect(page.getByRole('button', { name: '编辑' }).filter({ visible: true })).toHaveCount(0)
  })
}

// The first element is the title and the rest are routes, in the order in which the orders stand
// on the page. The position in the list is therefore also the index of the "原始单据" to click.
for (const [title, ...opened] of [
  ['差旅费核销', 'BusinessPayDetail', 'ContractPayDetail', 'PurchasePayDetail', 'BillingDetail', 'ExpenseDetail'],
  ['施工总承包进度款', 'ContractGainDetail', 'BusinessGainDetail'],
] as const) {
  test(`the orders of the write-off ${title} lead to their documents`, async ({ page, service }) => {
    const { read, filed } = await recordsOf(service, employee)
    const { objectId } = await filed('AUDIT_VERIFY', title)
    const approvalDetail = await read(`/v1/verfication/${objectId}/audit`)
    const params = { type: '', progressId: objectId, approvalDetail }
    await openApp(page, service, { signedInAs: employee, route: 'WriteOffApprovalDetail', params })
    await shown(page, '核销明细').click()
    for (const [index, name] of opened.entries()) {
      await shown(page, '原始单据').nth(index).click()
      await onTop(page).toBe(name)
      await page.goBack()
      // The next round counts rows on the write-off again, so it must be back on top before the
      // click.
      await onTop(page).toBe('WriteOffApprovalDetail')
    }
    // The row after those listed, index 5 for the first title and 2 for the second, opens no page
    // and explains itself with a message.
    await shown(page, '原始单据').nth(opened.length).click()
    await expect(shown(page, '旧数据导入，暂无订单来源')).toBeVisible()
  })
}

test('pages that load their record load it again after a failure', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee })
  const { filed } = await recordsOf(service, employee)
  for (const [route, parameter, type, title, path, seen] of [
    ['ContractBudgetDetail', 'contractBudgetId', 'AUDIT_CONTR_PLAN', '防水', '/v1/contract/plan/:id', '所属合同'],
    [
      'PurchaseBudgetDetail',
      'purchaseBudgetId',
      'AUDIT_PURCHASE_PLAN',
      '三季度',
      '/v1/purchase/plan/:id',
      '所属项目组',
    ],
    ['InvoiceBudgetDetail', 'invoiceBudgetId', 'AUDIT_RECEIPT', '专用发票', '/v1/receipt/corp/:id', '价税合计（元）'],
    ['CommonAuditDetail', 'commonAuditId', 'AUDIT_COMMON', '会议室装修', '/v1/commonaudit/:id', '审批事由'],
  ] as const) {
    const { objectId } = await filed(type, title)
    // The failure is arranged before the route opens, because the page asks for its record at
    // once. It is spent on that request, so the reload gets the real record.
    await service.next(path, { drop: true })
    await openRoute(page, route, { [parameter]: objectId })
    await page.getByRole('button', { name: '重新加载' }).click()
    await expect(shown(page, seen)).toBeVisible()

    // An answer that arrives but carries no record is a different case from a lost one: the page
    // reports an error and offers no reload.
    await service.next(path, { reply: { code: 200, msg: '', data: null } })
    await openRoute(page, route, { [parameter]: objectId })
    await expect(shown(page, '系统出错，请重试')).toBeVisible()
    await expect(page.getByRole('button', { name: '重新加载' })).toHaveCount(0)
  }
})

test('a run by itself offers what its list allows, and leads to its document', async ({ page, service }) => {
  const { read, filed } = await recordsOf(service, employee)
  // The two ids are not interchangeable: id addresses the approval process, objectId the document
  // it is about.
  const { id, objectId } = await filed('AUDIT_STAMP', '劳务分包合同盖章')
  const params = { type: 'Approval_Apply', approvalDetail: await read(`/v1/process/${id}`) }
  await openApp(page, service, { signedInAs: employee, route: 'ApprovalDetail', params })
  await shown(page, '查看详情').click()
  await onTop(page).toBe('StampApplyDetail')
  expect(await sent(service, `/v1/stamp/${objectId}/audit`)).toHaveLength(1)
  await page.goBack()

  await press(page, '催办')
  // The request may leave only after the press has returned, hence the poll. Reminding asks for no
  // confirmation, while "撤回" below does.
  await expect.poll(async () => (await sent(service, '/remind')).length).toBe(1)
  await expect(popup(page)).toHaveCount(0)
  await press(page, '撤回')
  await popup(page).getByRole('button', { name: '确定' }).click()
  await onTop(page).not.toBe('ApprovalDetail')
})
