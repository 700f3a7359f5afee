/*
 * Takes payments through their approval page as the person who filed them and as those who decide.
 * A document is read from the service first and handed to the page as a route parameter, then the
 * pop-ups are worked as a user would. What counts as proof is mostly the service's own record of
 * requests: how many decisions and uploads arrived, in which order and with what content. Failures
 * are arranged just before the press that they are meant to hit.
 */
import type { Page } from '@playwright/test'
import { popup, press, reason, recordsOf, sent, sign } from './approving'
import { lostForGood, toldUnsure, cutLine, emit, expect, openApp, openPages, settled, test } from './fixtures'
import type { Service } from './fixtures'

test.use({ strict: true })

const [employee, finance, boss] = ['周子昂', '林晓雯', '陈志远']
/**
 * Requests are matched by the end of their path, so decisions on several documents at once, under
 * /v1/process/audit/batch, are not counted here.
 */
const decision = '/v1/process/audit'

/** Opens the approval page of a payment that the employee has filed. */
async function openPayment(page: Page, service: Service, who: string, title: string) {
  const { read, filed } = await recordsOf(service, who)
  // The title is searched in the lists of the person who signs in, so that person must have filed
  // the document or be one of its approvers. Without a match there is no row to take objectId
  // from, and the test stops here.
  const { objectId } = await filed('AUDIT_SCATTERED', title)
  const approvalDetail = await read<object>(`/v1/scattered/${objectId}/audit`)
  const params = { type: '', navTitle: '', approvalDetail }
  await openApp(page, service, { signedInAs: who, route: 'BusinessApprovalDetail', params })
}

/**
 * Polls, because the page leaves the stack a moment after the answer has come.
 */
const closed = (page: Page) => expect.poll(() => openPages(page)).not.toContain('BusinessApprovalDetail')

test('one agrees with an opinion and a signature, the next rejects with a reason, the starter reads both', async ({
  browser,
  service,
}) => {
  const title = '付款单-钢筋采购款'
  const open = async (who: string) => {
    // A context of its own for each person keeps the sign-ins apart: pages in one context would
    // share their storage.
    const page = await (await browser.newContext()).newPage()
    await openPayment(page, service, who, title)
    return page
  }
  const first = await open(finance!)
  await expect(first.getByRole('alert')).toHaveText('请注意！该单据已超出费用标准4608.57元')
  await press(first, '同意')
  await expect(popup(first)).toContainText('您确定要同意本次申报吗？')
  await reason(first).fill('请附上送货单')
  await popup(first).getByRole('switch').click()
  // The switch for a signature is on but nothing is drawn yet. The pop-up must stay open with the
  // opinion in it, since only the signature is added before the second press.
  await press(first, '确定')
  await expect(first.getByText('请先绘制手写签名')).toBeVisible()
  await sign(first)
  await press(first, '确定')
  await closed(first)
  await expect(first.getByText('操作成功')).toBeVisible()

  const second = await open(boss!)
  await press(second, '驳回')
  // The owner has a saved signature: it is used without another upload.
  await expect(popup(second).getByRole('img')).toBeVisible()
  // Blanks alone do not count as a reason, so this press must not send a decision.
  await reason(second).fill('   ')
  await press(second, '确定')
  await expect(second.getByText('请填写原因')).toBeVisible()
  await reason(second).fill('单价有误')
  await press(second, '确定')
  await closed(second)
  const bodies = (await sent(service, decision)).map(({ body }) => body as { audit: string; signUri: string })
  // The arrays must be equally long to match, so this also shows that the two refused presses
  // above sent nothing. The first signature has a name given at upload, the second is the saved
  // one, which is why a single upload is expected below.
  expect(bodies).toMatchObject([
    { audit: 'ACCEPT', auditResult: '请附上送货单', signUri: expect.stringMatching(/^[0-9a-f]{24}\.png$/) },
    { audit: 'REJECT', auditResult: '单价有误', signUri: 'signature.png' },
  ])
  expect(await sent(service, '/oss/base64')).toHaveLength(1)

  const reader = await open(employee!)
  // After the rejection the document is the starter's to edit, and there is nothing left to
  // withdraw.
  await expect(reader.getByText('编辑')).toBeVisible()
  await expect(reader.getByText('撤回')).toHaveCount(0)
  await reader.getByRole('tab', { name: '审批流程' }).click()
  await expect(reader.getByText('意见：请附上送货单')).toBeInViewport()
  await expect(reader.getByText('原因：单价有误')).toBeInViewport()
  await press(reader, `${finance}的签名`)
  await expect(popup(reader).locator('img').first()).toBeVisible()
})

test('the starter urges once in an hour and withdraws', async ({ page, service }) => {
  await openPayment(page, service, employee!, '借支单-差旅费')
  // With 49 minutes and some seconds left of the hour, the last reminder was sent between ten and
  // eleven minutes ago. Clicking the countdown must send nothing.
  await expect(page.getByText(/^49:\d\d后可再次催办$/)).toBeVisible()
  await page.getByText('后可再次催办').click()
  expect(await sent(service, '/remind')).toHaveLength(0)

  await openPayment(page, service, employee!, '付款单-钢筋采购款')
  await press(page, '催办')
  await expect(popup(page)).toContainText('催办成功')
  await expect(popup(page).getByRole('button', { name: '138*****02' })).toBeVisible()
  await press(page, '关闭')
  await expect(page.getByText(/^59:\d\d后可再次催办$/)).toBeVisible()
  // Counted over both documents: the click on the countdown above added none, the button here
  // exactly one.
  expect(await sent(service, '/remind')).toHaveLength(1)

  await press(page, '撤回')
  // Cancelling must leave the document as it is, so that 撤回 can be pressed again.
  await press(page, '取消')
  await expect(popup(page)).toHaveCount(0)
  await press(page, '撤回')
  await popup(page).getByRole('button', { name: '确定' }).click()
  await closed(page)
  await expect(page.getByText('已撤回').first()).toBeVisible()
})

test('a decision that fails says why and keeps what was asked; a double tap decides once', async ({
  page,
  service,
}) => {
  // The clock is installed before the page loads, so that the timers which the page starts run
  // under it from the beginning.
  await page.clock.install()
  await openPayment(page, service, finance!, '付款单-钢筋采购款')
  const agree = async () => {
    await press(page, '同意')
    // Both clicks land on the same button, so each call tries to send its decision twice.
    await popup(page).getByRole('button', { name: '确定' }).dblclick()
  }
  await service.next(decision, { drop: true })
  await agree()
  await lostForGood(page)
  await service.next(decision, { reply: { code: 400, msg: '预算已冻结', data: null } })
  await agree()
  await expect(page.getByText('预算已冻结')).toBeVisible()

  // A lost upload keeps the pop-up with what was written and drawn, and decides nothing.
  await press(page, '同意')
  await reason(page).fill('同意付款')
  await popup(page).getByRole('switch').click()
  await sign(page)
  await service.next('/oss/base64', { drop: true })
  await press(page, '确定')
  await expect(page.getByText('似乎已经断开网络连接')).toBeVisible()
  // The two are the dropped decision and the one refused with 预算已冻结. The lost upload must not add
  // a third.
  expect(await sent(service, decision)).toHaveLength(2)
  // Slow answers leave both requests open while the second click arrives. With instant ones the
  // pop-up could be gone before a doubled request had a chance to show.
  await service.next('/oss/base64', { delay: 500 })
  await service.next(decision, { delay: 500 })
  await popup(page).getByRole('button', { name: '确定' }).dblclick()
  await closed(page)
  const answers = await sent(service, decision)
  expect(answers).toHaveLength(3)
  // The opinion was typed before the upload failed and not again, so finding it here proves that
  // the pop-up kept it.
  expect(answers.at(-1)?.body).toMatchObject({ audit: 'ACCEPT', auditResult: '同意付款' })
  // One dropped upload and one repeated, even though the button was clicked twice.
  expect(await sent(service, '/oss/base64')).toHaveLength(2)
})

test('the tabs of a document can be swiped, and its rows still scroll', async ({ page, service }) => {
  await openPayment(page, service, employee!, '借支单-差旅费')
  // Playwright's touchscreen can only tap. A moving finger has to be sent through the DevTools
  // protocol, which ties this test to Chromium.
  const session = await page.context().newCDPSession(page)
  const swipe = async (right: number, down: number) => {
    // The finger's way runs from -0.5 to 0.5 around the point 190, 500. For swipe(-300, 0) it
    // starts at x 340, is at 302.5 after the first of eight steps and ends at 40. The protocol
    // wants no points in touchEnd.
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', way = 0) =>
      session.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: type === 'touchEnd' ? [] : [{ x: 190 + right * way, y: 500 + down * way }],
      })
    await touch('touchStart', -0.5)
    for (let step = 1; step <= 8; step++) await touch('touchMove', step / 8 - 0.5)
    await touch('touchEnd')
  }
  const tab = (name: string) => page.getByRole('tab', { name, selected: true })
  await expect(page.getByText('提报时间')).toBeInViewport()
  await settled(page)
  // The finger goes from y 650 up to 350. The rows have to scroll while the tab stays the same.
  await swipe(0, -300)
  await expect(page.getByText('提报时间')).not.toBeInViewport()
  await expect(tab('基本信息')).toBeVisible()
  await swipe(-300, 0)
  await expect(tab('审批流程')).toBeVisible()
  await expect(page.getByText('等待流转')).toBeInViewport()
  await swipe(300, 0)
  await expect(tab('基本信息')).toBeVisible()
})

// The page can renew itself before she presses again: the next node is hers too, and looks alike.
for (const [then, isRenewed] of [
  ['驳回', false],
  ['同意', true],
] as const) {
  test(`an agreement whose answer got lost stands, and "${then}" decides nothing unseen`, async ({ page, service }) => {
    const { post } = await recordsOf(service, employee!)
    const { id } = JSON.parse(await service.login(finance!)) as { id: number }
    // The same approver stands in two nodes in a row, so once her first agreement counts the
    // document waits for her again.
    const audit = { auditors: [{ auditorId: id }, { auditorId: id }], refers: [], settingId: '' }
    await post('/v1/scattered/pay/v2', {
      label: 'expense',
      title: '两级同人',
      amount: '66.00',
      tradeType: 'CASH',
      audit,
    })
    await openPayment(page, service, finance!, '两级同人')
    const decide = async (name: string) => {
      await press(page, name)
      await reason(page).fill('单价有误')
      await press(page, '确定')
    }
    // The decision reaches the service but its answer does not come back: the record below holds
    // the ACCEPT although the page could only say that it was unsure.
    const mend = await cutLine(page, decision, true)
    await decide('同意')
    await toldUnsure(page)
    await mend()
    if (isRenewed) {
      // The wait begins before the event is sent, otherwise a quick answer could pass unnoticed
      // and the test would hang.
      const renewed = page.waitForResponse(/audit$/)
      await emit(page, 'Notify_Refresh_Billing_Detail')
      await renewed
    }
    await decide(then)
    await expect(page.getByText('上次提交未收到回复，本次未提交，请先在“历史审批”中核对')).toBeVisible()
    // Still the one request from before, whether the page was renewed or not: the second press was
    // stopped in the app.
    expect(await sent(service, decision)).toHaveLength(1)
    await page.getByRole('tab', { name: '审批流程' }).click()
    await expect(page.getByText('意见：单价有误')).toBeInViewport()

    // Now that the history with her agreement has been in sight, a decision is sent again, and it
    // applies to the second node.
    await decide('驳回')
    await closed(page)
    expect(await sent(service, decision)).toMatchObject([{ body: { audit: 'ACCEPT' } }, { body: { audit: 'REJECT' } }])
  })
}
