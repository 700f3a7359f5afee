/*
 * Exercises the approvals tab: deciding on several documents, filtering, the choice between its
 * lists, and moving through it by keyboard and trackpad. Each test enters through the same helper
 * and relies on the documents that the service starts with, such as the twelve that wait. What the
 * page shows is compared with the requests the service received. An event sent inside the page
 * makes the lists load again, which is how the tests create reloads at awkward moments.
 */
import type { Page } from '@playwright/test'
import { expect, longId, openApp, openRoute, test } from './fixtures'
import type { Service } from './fixtures'

test.use({ strict: true })

const employee = '13800000003'

/** Twelve documents wait for the employee, who has filed 49. */
async function openTab(page: Page, service: Service) {
  await openApp(page, service, { signedInAs: employee })
  // The number of waiting documents is part of the tab's name. Waiting for a row afterwards means
  // that the first page has arrived before a test starts counting requests.
  await page.getByRole('tab', { name: '12 审批' }).click()
  await expect(page.getByRole('button', { name: '付款单-钢材款 3,530.00' })).toBeVisible()
}

/**
 * The callback runs in the browser and cannot see variables of the test, so the event's name is
 * passed as an argument.
 */
const emit = (page: Page, event: string) =>
  page.evaluate(
    (name) => (globalThis as never as { deviceEvents: { emit(name: string): void } }).deviceEvents.emit(name),
    event,
  )

test('several are decided at once, only those that are seen ticked', async ({ page, service }) => {
  await openTab(page, service)
  const row = (text: string) => page.getByRole('checkbox', { name: text })
  const limit = page.getByRole('alert')
  const toast = page.getByRole('status')
  const answer = (button: string) => page.getByRole('button', { name: button, exact: true }).click()
  const decisions = async () => (await service.requests()).filter(({ path }) => path === '/v1/process/audit/batch')

  await page.getByRole('button', { name: '批量审批' }).click()
  await answer('同意')
  await expect(toast).toHaveText('请选择需要操作的审批')
  // The warning appears with the first row because that one exceeds the limit. It therefore also
  // serves as the sign that something is ticked.
  const choose = async () => {
    await row('借支单-出差备用金 43,820.00').click()
    await expect(limit).toHaveText('有单据超出费用标准，请谨慎审批!')
    await row('付款单-钢材款 3,530.00').click()
  }

  // The list is loaded anew behind the question.
  await choose()
  await answer('驳回')
  await expect(page.getByText('您确定要驳回本次申报吗？')).toBeVisible()
  await emit(page, 'Notify_Refresh_Approval_List')
  // With the reload the ticks are gone and the warning with them, while the question stays open.
  // Confirming it must not reject rows that are no longer ticked.
  await expect(limit).toHaveCount(0)
  await page.getByPlaceholder('请输入原因（必填）').fill('重复提交')
  await answer('确定')
  // An earlier message can still be in the document, so the latest one is read.
  await expect(toast.last()).toHaveText('请选择需要操作的审批')
  expect(await decisions()).toEqual([])

  await choose()
  await service.next('/v1/process/audit/batch', { reply: { code: 500, msg: '系统维护中', data: null } })
  // Nothing is ticked between the two rounds: the first gets the error prepared above, and the
  // second succeeds only if the ticks outlived it.
  for (const outcome of ['系统维护中', '操作成功']) {
    await answer('同意')
    await answer('确定')
    await expect(toast.last()).toHaveText(outcome)
  }
  await expect(page.getByText('出差备用金 43,820.00')).toHaveCount(0)
  await expect(page.getByRole('checkbox')).toHaveCount(0)
  // Twelve waited and two were decided, which leaves ten.
  await expect(page.getByRole('tab', { name: '10 审批' })).toBeVisible()
  // The first request is the one that failed, so the second is examined.
  const [, sent] = await decisions()
  expect(sent?.body).toMatchObject({
    audit: 'ACCEPT',
    auditResult: '',
    processIds: [longId, longId],
  })
})

test('rows come under the filter that the labels show, whoever asks for them', async ({ page, service }) => {
  await openTab(page, service)
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
  const choose = (name: string) => page.getByRole('radio', { name }).click()
  // Counts the requests that were already accounted for. After the first two checks it is 2, and
  // the next look begins with the third request. One load too many is therefore noticed in this
  // check or at the next.
  let heard = 0
  /** What the list was asked for since the last look. */
  const expectAsked = async (...loads: object[]) => {
    // The page size is left out and everything else counts as a filter, so { page: '1' } alone
    // states that no filter was sent.
    const asked = async () => {
      const calls = (await service.requests()).filter(({ path }) => path === '/v1/process/page/auditor')
      return calls
        .slice(heard)
        .map(({ query: { pageNum, pageSize: _, ...filters } }) => ({ page: pageNum, ...filters }))
    }
    await expect.poll(asked).toEqual(loads)
    heard += loads.length
  }
  await expectAsked({ page: '1' })

  await press('状态')
  await choose('审批中')
  await expectAsked({ page: '1', status: 'AUDIT' })
  // A reload from outside starts at the first page again but keeps the filter.
  await emit(page, 'Notify_Refresh_Approval_List')
  await expectAsked({ page: '1', status: 'AUDIT' })
  await page.getByRole('button', { name: '借支单-出差备用金 2,144.84' }).scrollIntoViewIfNeeded()
  await expectAsked({ page: '2', status: 'AUDIT' })
  await expect(page.getByText('没有更多数据了')).toBeAttached()

  // The same list on another page, where nothing is filtered.
  await openRoute(page, 'ApprovalList', { initPageIndex: 1 })
  await expectAsked({ page: '1' })
  await page.getByRole('button', { name: '返回' }).click()
  // The list beneath loads again when it comes back into sight, under its own filter and not under
  // the empty one of the list that lay above it.
  await expectAsked({ page: '1', status: 'AUDIT' })

  await press('类型')
  await choose('业务付款审批')
  // Choosing a type drops the status: the request carries none, and the label reads 状态 again.
  await expectAsked({ page: '1', type: 'AUDIT_SCATTERED' })
  await expect(page.getByRole('button', { name: '状态', exact: true })).toBeVisible()
  await expect(page.getByRole('button', { name: /^采购付款-/ })).toHaveCount(0)
  // The label now bears the name of the chosen type. Choosing that type a second time takes it
  // back, which sends an empty type.
  await press('业务付款审批')
  await choose('业务付款审批')
  await expectAsked({ page: '1', type: '' })

  await press('高级搜索')
  await choose('报销')
  // In the advanced search each choice loads at once, without waiting for 确定.
  await expectAsked({ page: '1', type: 'AUDIT_EXPENSE' })
  await press('请选择结束时间')
  await page.getByText('15', { exact: true }).click()
  // The end of a period is the last second of the chosen day. It is computed in the page, so that
  // the browser's time zone applies, and the 15th exists in every month.
  const endTime = await page.evaluate(() => String(new Date(new Date().setDate(15)).setHours(23, 59, 59, 0)))
  await expectAsked({ page: '1', type: 'AUDIT_EXPENSE', endTime })
  await press('重置')
  await expectAsked({ page: '1' })
  await choose('待支付')
  await expectAsked({ page: '1', status: 'DEALING' })
  await press('确定')
  // Confirming loads once more with the filter unchanged.
  await expectAsked({ page: '1', status: 'DEALING' })
  await expect(page.getByRole('button', { name: '更多' })).toBeVisible()
  await expect(page.getByText('暂无数据')).toBeVisible()
})

test('the tab shows what waits, and after a new application that one', async ({ page, service }) => {
  await openTab(page, service)
  const list = (name: string) => page.getByRole('tab', { name, exact: true })
  const shown = (name: string) => expect(list(name)).toHaveAttribute('aria-selected', 'true')
  await shown('我的审批')
  // Leaves both a chosen list and a filter behind. The payment that is still in progress vanishes
  // under it, which shows that the filter took hold.
  const showWithdrawn = async () => {
    await list('我的申请').click()
    await page.getByRole('button', { name: '状态', exact: true }).click()
    await page.getByRole('radio', { name: '已撤回' }).click()
    await expect(page.getByText('付款单-钢筋采购款')).toHaveCount(0)
  }
  await showWithdrawn()

  // Coming back from a page above leaves the list alone.
  await openRoute(page, 'TestComponent')
  await expect(page.getByRole('button', { name: '提交成功' })).toBeVisible()
  await page.keyboard.press('Escape')
  // A list that switches wrongly would do so with a delay, and an assertion alone would pass
  // before that. The same pause is needed further down.
  await page.waitForTimeout(400)
  await shown('我的申请')
  // Returning must not make a list believe that its end was reached and fetch a second page.
  expect((await service.requests()).filter(({ query }) => query.pageNum === '2')).toEqual([])
  // Leaving through another tab, unlike returning from a page above, brings back the list of what
  // waits.
  const comeBack = async () => {
    // Exact, because 我的 is also contained in the names of the lists.
    await page.getByRole('tab', { name: '我的', exact: true }).click()
    await page.getByRole('tab', { name: '12 审批' }).click()
  }
  await comeBack()
  await shown('我的审批')
  // Who chooses a list at once keeps it.
  await comeBack()
  await list('抄送我的').click()
  await page.waitForTimeout(400)
  await shown('抄送我的')

  const file = async () => {
    await openRoute(page, 'TestComponent')
    await page.getByRole('button', { name: '提交成功' }).click()
    await page.getByRole('button', { name: /返回\(/ }).click()
    await shown('我的申请')
    // The plain label and the visible payment show that the filter was dropped too: under 已撤回 the
    // new application would be hidden.
    await expect(page.getByRole('button', { name: '状态', exact: true })).toBeVisible()
    await expect(page.getByText('付款单-钢筋采购款')).toBeVisible()
  }
  await file()
  // The same with the list in sight all the time.
  await showWithdrawn()
  await file()
})

test('by keyboard and trackpad one never leaves what is in sight', async ({ page, service }) => {
  await openTab(page, service)
  const focused = () => page.evaluate(() => document.activeElement?.textContent)
  const list = (name: string) => page.getByRole('tab', { name, exact: true })

  // The label follows a swipe that no finger made.
  await list('我的申请').click()
  await page.getByText('付款单-钢筋采购款').hover()
  // A wheel event moves the lists sideways without touch, by one list here.
  await page.mouse.wheel(700, 0)
  await expect(list('抄送我的')).toHaveAttribute('aria-selected', 'true')

  // A filter that opens comes next, and its label again when it is closed.
  await list('我的申请').click()
  await page.getByRole('button', { name: '状态', exact: true }).focus()
  await page.keyboard.press('Enter')
  await page.keyboard.press('Tab')
  await expect.poll(focused).toBe('审批中')
  await page.keyboard.press('Escape')
  await expect.poll(focused).toBe('状态')

  // The home page lies behind this one.
  await page.getByRole('tab', { name: '我的', exact: true }).focus()
  await page.keyboard.press('Tab')
  await page.keyboard.press('Tab')
  // Two steps from the bottom bar have to lead to the list that was chosen above, and to nothing
  // on the home page.
  await expect.poll(focused).toBe('我的申请')
})
