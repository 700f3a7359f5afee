/*
 * Takes invoices through their life in the app: read from a photo or typed in, booked, sent back
 * and corrected, approved, and handed to colleagues. The wizard has two steps, the invoices and
 * then their booking details, and the tests go between them to see that each card keeps its own
 * entries. What the pages say is then compared with the bodies that the service received, read by
 * `sent`, or with the record read back. Small helpers find the control in sight, since hidden
 * steps and covered pages stay in the document.
 */
import type { Page } from '@playwright/test'
import { agree, chooseApprovers, recordsOf, sent } from './approving'
import { answerGetsLost, expect, fromAlbum, openApp, openPages, openRoute, shown, test } from './fixtures'
import type { Service } from './fixtures'

// Holds for all tests of this spec. The `service` fixture applies it after its reset, so ids and
// numbers reach the app as texts and empty values as null.
test.use({ strict: true })

const [employee, finance, boss] = ['周子昂', '林晓雯', '陈志远'] as const
const booking = '/v1/receipt/batch/v2'

/**
 * `exact` works on strings alone; a pattern has to bring its own anchors.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })
/**
 * `nth(-1)` is the last match, so without a place the tap goes to the last card or the topmost
 * page.
 */
const tap = (page: Page, name: string | RegExp, place = -1) => button(page, name).nth(place).tap()
const input = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
const toast = (page: Page) => page.getByRole('status').last()
/**
 * Waits until the dialog has gone, since one still closing could catch the next tap or be taken
 * for the next dialog.
 */
const agreeTo = async (page: Page) => {
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}
/** Both steps of a wizard are there; a person meets the one in sight. */
const step = (page: Page, name: string) => page.getByRole('tab', { name, selected: true })
const documentsOf = (body: unknown) => (body as { documents: { fileName: string }[] }).documents

/**
 * `card` counts the visible approval fields from 0. A field keeps the start of its name after the
 * choice, so filled cards still count and the numbers stay the same.
 */
async function chooseApproval(page: Page, card = 0) {
  await tap(page, /^必填 ?审批流程/, card)
  await chooseApprovers(page, '发票两级审批', { '2.财务部': finance, '3.总经办': boss })
}

test('three invoices of a photo are corrected, booked with one typed in, agreed and offered', async ({
  browser,
  page,
  service,
}) => {
  // Triples the time limit, as this test also signs in two approvers.
  test.slow()
  await openApp(page, service, { signedInAs: employee, route: 'InvoiceList' })
  await tap(page, '发票挂账')
  await tap(page, '智能录入发票')
  await fromAlbum(page, 'invoice.png')
  await expect(shown(page, '本次共识别发票3张')).toBeVisible()
  // A button inside a button is invalid HTML, and a press on the inner one could set off both.
  await expect(page.locator('button button')).toHaveCount(0)
  // Typed with a space on purpose: the booking further down must carry the name without it.
  await input(page, '出行人').fill('周 子昂')
  // Removes the last of the three recognised invoices. The one added by hand then becomes the
  // third, which is why the message below names 第3张.
  await tap(page, '移除发票')
  await agreeTo(page)
  await tap(page, '手动添加发票')
  await agreeTo(page)
  await tap(page, '下一步')
  await expect(toast(page)).toHaveText('第3张票据中发票代码必须为10~12位数字和字母组合')
  await input(page, '发票号码').last().fill('12345678')
  await input(page, '发票代码').last().fill('1234567890')
  await input(page, '购方税号').last().fill('91330106MA2B1K3X4T')
  await input(page, '价税合计').last().fill('800')
  await tap(page, '下一步')

  await tap(page, '提交审批')
  await expect(toast(page)).toHaveText('第1张发票中，请选择审批流程')
  await chooseApproval(page)
  // Only the first card gets a remark and an approval; the other two can have them from the copy
  // alone.
  await input(page, '备注').first().fill('六月材料')
  await tap(page, '复制这张发票明细到其他发票', 0)
  for (const name of [/^2 火车票 73\.00/, /^3 增值税专票 800\.00/]) await page.getByRole('checkbox', { name }).tap()
  // The button in the dialog has the same name as those on the cards behind it, so it is looked
  // for inside the dialog.
  await page.getByRole('dialog').getByRole('button', { name: '复制这张发票明细到其他发票' }).tap()
  await expect(button(page, /^必填 ?审批流程 ?发票两级审批/)).toHaveCount(3)

  // Refuses the first booking. The entries must survive that, since the next press sends them
  // again without any change.
  await service.next(booking, { reply: { code: 500, msg: '发票已被登记', data: null } })
  await tap(page, '提交审批')
  await expect(toast(page)).toHaveText('发票已被登记')
  // Two quick presses may send only once: with the refused try the service must have seen two
  // bookings, not three.
  await button(page, '提交审批').last().dblclick()
  await tap(page, /返回\(/)
  await expect(page.getByRole('tab', { name: '我的申请' })).toHaveAttribute('aria-selected', 'true')
  await expect(shown(page, '11,300.00').first()).toBeVisible()
  const tries = await sent(service, booking)
  expect(tries).toHaveLength(2)
  // The copied remark is in the train ticket too. The invoice typed in has no file, and its total
  // goes out as the text that was entered.
  expect(tries[1]!.body).toMatchObject([
    { type: 'DEDICATED', remark: '六月材料', documents: [{ fileName: '发票.png' }], items: [{ taxRate: 13 }] },
    { type: 'TRAIN', remark: '六月材料', person: '周子昂', property: 'IN' },
    { type: 'DEDICATED', total: '800', documents: [], audit: { auditors: [{ auditor: finance }, { auditor: boss }] } },
  ])

  // Follows the levels of the chosen approval, finance first and then the boss. The `s` flag lets
  // the pattern run across line breaks.
  for (const approver of [finance, boss]) await agree(browser, service, approver, /专用发票.*11,300\.00/s)
  await openRoute(page, 'InvoiceList')
  await expect(button(page, /^11,300\.00.*审批通过/s)).toBeVisible()
  for (const name of ['去转交', '去报销', '去核销']) await expect(button(page, name).first()).toBeEnabled()
  await tap(page, '去报销', 0)
  await expect.poll(() => openPages(page)).toContain('NewMultipleExpense')
})

/**
 * An invoice as the route parameter `hasSelectBill` takes it. `resource` is null, so it brings no
 * file, and a card left alone books an empty list of documents.
 */
const quota = (number: string, total: number) => ({
  receipt: {
    type: 'QUOTA',
    code: '1330119711',
    number,
    total,
    billingDate: Date.now(),
    archived: false,
    remark: '',
  },
  resource: null,
})

test('back and forth between the steps every card keeps its own project, remark and files', async ({
  page,
  service,
}) => {
  test.slow()
  const hasSelectBill = [quota('00000001', 10), quota('00000002', 20), quota('00000003', 30)]
  await openApp(page, service, { signedInAs: employee, route: 'NewMultipleInvoice', params: { hasSelectBill } })
  await tap(page, '下一步')
  await expect(step(page, '挂账明细')).toBeVisible()
  await input(page, '备注').nth(1).fill('第二张')
  await input(page, '备注').nth(2).fill('第三张')
  // Only the third card is switched to a project, so the one project field that follows belongs to
  // it.
  await page.getByRole('switch').nth(2).tap()
  await tap(page, /^必填 ?所属项目/)
  const project = '北引桥加固'
  await tap(page, project)
  await page.getByRole('button', { name: '添加附件' }).nth(2).tap()
  await fromAlbum(page, 'delivery.png')
  await expect(page.getByLabel('查看delivery.png')).toBeVisible()

  await tap(page, '上一步')
  // Takes out 00000002, so the third card moves up to second place. Its remark, project and file
  // have to move with it and not stay with the position.
  await tap(page, '移除发票', 1)
  await agreeTo(page)
  await tap(page, '手动添加发票')
  await agreeTo(page)
  await expect(page.getByRole('button', { name: '移除发票' })).toHaveCount(3)
  // Removes the blank invoice that was just added, before its missing fields can stop the next
  // step.
  await tap(page, '移除发票', 2)
  await agreeTo(page)
  await tap(page, '下一步')
  await expect(step(page, '挂账明细')).toBeVisible()
  await expect(input(page, '备注')).toHaveCount(2)
  await expect(input(page, '备注').nth(1)).toHaveValue('第三张')
  await expect(button(page, /^必填 ?所属项目/)).toContainText(project)
  await chooseApproval(page, 0)
  await chooseApproval(page, 1)
  // A folded card keeps what is in it.
  await tap(page, /^2.*30\.00元/)
  // The service books, but the app never hears of it. It has to find that out by itself, because
  // sending again would book the invoices twice.
  await page.route(`**${booking}`, answerGetsLost)
  await tap(page, '提交审批')
  await expect(shown(page, '提交成功，请耐心等待审批')).toBeVisible()
  // `again` holds whatever was sent after the first booking and must be empty.
  const [booked, ...again] = (await sent(service, booking)) as { body: object[] }[]
  expect(again).toEqual([])
  expect(booked!.body).toMatchObject([
    { number: '00000001', remark: '', projId: '', documents: [] },
    { number: '00000003', remark: '第三张', proj: project, documents: [{ fileName: 'delivery.png' }] },
  ])
})

test('an invoice that came back is corrected with other files; a discarded edit leaves no trace', async ({
  page,
  service,
}) => {
  const { read } = await recordsOf(service, employee)
  interface Row {
    id: number
    status: string
    proj: string
    number: string
  }
  const { list } = await read<{ list: Row[] }>('/v1/receipt/page/emp?pageNum=1&pageSize=99')
  // Needs one that was sent back and has a project, because the switch is expected to be on
  // further down.
  const { id, number } = list.find(({ status, proj }) => status === 'REJECT' && proj)!
  const approvalDetail = await read<object>(`/v1/receipt/${id}/audit`)
  await openApp(page, service, { signedInAs: employee, route: 'InvoiceDetail', params: { approvalDetail } })
  await tap(page, '编辑')
  await input(page, '发票号码').fill('99999999')
  await page.keyboard.press('Escape')
  await agreeTo(page)
  await expect(shown(page, number)).toBeVisible()

  await tap(page, '编辑')
  // The typed 99999999 must be gone from the form as well, not only from the detail page.
  await expect(input(page, '发票号码')).toHaveValue(number)
  await input(page, '价税合计').fill('600')
  await tap(page, '下一步')
  await expect(step(page, '挂账明细')).toBeVisible()
  await expect(page.getByRole('switch')).toBeChecked()
  await page.getByLabel('删除送货单.png').tap()
  await page.getByRole('button', { name: '添加附件' }).tap()
  await fromAlbum(page, 'site.png')
  await expect(page.getByLabel('查看site.png')).toBeVisible()
  await tap(page, '提交审批')
  // The approval of the first round doesn't carry over and has to be chosen anew.
  await expect(toast(page)).toHaveText('请选择审批流程')
  await chooseApproval(page)
  await page.route('**/v1/receipt/v3', answerGetsLost)
  await tap(page, '提交审批')
  await expect(shown(page, '提交成功，请耐心等待审批')).toBeVisible()
  expect(await sent(service, '/v1/receipt/v3')).toHaveLength(1)
  const changes = documentsOf((await sent(service, '/v1/receipt/v3')).at(-1)!.body)
  // Only changes are sent: the new file without an id, the removed one marked as deleted. The kept
  // 发票.png is not listed, and an extra entry would fail, since the lengths must agree.
  expect(changes).toMatchObject([
    { fileName: 'site.png', id: null },
    { fileName: '送货单.png', deleted: true },
  ])
  // Read back from the service, since the app never got the answer: the new total is stored, the
  // number is the old one, and the invoice is in approval again.
  const { receipt, documents } = await read<{ receipt: object; documents: object[] }>(`/v1/receipt/${id}/audit`)
  expect(receipt).toMatchObject({ total: 600, status: 'AUDIT', number })
  expect(documents).toMatchObject([{ fileName: '发票.png' }, { fileName: 'site.png' }])
})

/** The buttons of the first invoice with something left, as this person sees it. */
async function uses(page: Page, service: Service, who: string) {
  // The buttons for its use stand beside the card's own button, not in it, so the search starts
  // from the parent of both.
  const card = page.getByRole('button', { name: /^23,041\.57/ }).locator('..')
  await openApp(page, service, { signedInAs: who, route: 'InvoiceList' })
  // 去 begins the names of what can be done, 已 that of what has been done. The returned locator
  // therefore still finds 已转交 after the transfer.
  return card.getByRole('button', { name: /^[去已]/ })
}

test('an invoice is handed to two colleagues, who use it in place of its creator', async ({
  browser,
  page,
  service,
}) => {
  const own = await uses(page, service, employee)
  await own.filter({ hasText: '去转交' }).tap()
  await tap(page, '我已了解，开始转交')
  await tap(page, '确定')
  await expect(toast(page)).toHaveText('请选择转交人')
  for (const name of [boss, finance]) {
    // Colleagues are grouped by the first letter of their name in pinyin: C for 陈, L for 林. The
    // group is opened before its checkbox can be tapped.
    await page.getByRole('button', { name: name === boss ? 'C' : 'L', exact: true }).tap()
    await shown(page, name).locator('../..').getByRole('checkbox').tap()
  }
  await tap(page, '确定')
  // A list of texts checks number and order together, so one button more or less fails too.
  await expect(own).toHaveText(['已转交', '去报销', '去核销'])
  // Once handed over, the invoice can no longer be claimed by its creator; the button stays in its
  // place but is disabled.
  await expect(own.nth(1)).toBeDisabled()
  await own.first().tap()
  await expect(page.getByRole('dialog').getByText(finance)).toBeVisible()

  for (const name of [finance, boss]) {
    // `browser.newPage` opens a context with its own storage, so this login leaves that of the
    // creator alone. The `service` fixture closes these contexts after the test.
    const theirs = await uses(await browser.newPage(), service, name)
    await expect(theirs).toHaveText(['去转交', '去报销', '去核销'])
    // Whoever received the invoice may use it but not pass it on.
    await expect(theirs.first()).toBeDisabled()
    await expect(theirs.last()).toBeEnabled()
  }
})
