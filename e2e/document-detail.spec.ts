import type { Page } from '@playwright/test'
import { popup, press, reason, recordsOf, sent, sign } from './approving'
import { emit, expect, openApp, openPages, openRoute, shown, test } from './fixtures'
import type { Service } from './fixtures'

const [employee, finance, boss] = ['周子昂', '林晓雯', '陈志远']
const decision = '/v1/process/audit'

/** Opens a document as people do: the employee from the own applications, approvers from what waits for them. */
async function openDocument(page: Page, service: Service, who: string, title: string) {
  await openApp(page, service, { signedInAs: who, route: who === employee ? 'ApprovalList' : undefined })
  if (who !== employee) await page.getByRole('tab', { name: /^\d+ 审批$/ }).click()
  await page.getByRole('button', { name: title }).click()
  await expect(shown(page, '基本信息')).toBeVisible()
}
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
  const starter = await open(employee!)
  const withdrawal = starter.getByRole('button', { name: '撤回' })
  await expect(withdrawal).toBeVisible()

  const { read } = await recordsOf(service, finance!)
  const { audit: waiting } = await read<{ audit: number }>('/v1/process/count')
  const first = await open(finance!)
  await expect(shown(first, '23,041.57')).toBeAttached()
  await expect(first.getByText('杭州宏泰钢材有限公司')).toBeAttached()
  await press(first, '同意')
  await reason(first).fill('请附上送货单')
  await popup(first).getByRole('switch').click()
  await sign(first)
  await press(first, '确定')
  await closed(first)
  await expect(first.getByRole('button', { name: title })).toHaveCount(0)
  await expect(first.getByRole('tab', { name: `${waiting - 1} 审批` })).toBeVisible()

  const second = await open(boss!)
  await press(second, '驳回')
  await expect(popup(second)).toContainText('您确定要退回本次申报吗？')
  await reason(second).fill('单价有误')
  await press(second, '确定')
  await closed(second)

  await emit(starter, 'Notify_Refresh_Billing_Detail')
  await expect(starter.getByText('编辑')).toBeVisible()
  await expect(withdrawal).toHaveCount(0)
  await starter.getByRole('tab', { name: '审批流程' }).click()
  await expect(starter.getByText('意见：请附上送货单')).toBeInViewport()
  await expect(starter.getByRole('button', { name: `${finance}的签名` })).toBeInViewport()
  await expect(starter.getByText('原因：单价有误')).toBeInViewport()
})

test('the starter urges, then withdraws', async ({ page, service }) => {
  await openDocument(page, service, employee!, '日常付款-临时设施费')
  await press(page, '催办')
  await expect(popup(page)).toContainText('催办成功')
  await press(page, '知道了')
  await expect(page.getByText('59:59后可再次催办')).toBeVisible()

  for (const answer of ['取消', '确定']) {
    await press(page, '撤回')
    await expect(popup(page)).toContainText('您确定要撤回本次申报吗？')
    await press(page, answer)
    await expect(popup(page)).toHaveCount(0)
  }
  await closed(page)
  await expect(page.getByRole('button', { name: /日常付款-临时设施费.*已撤回/ })).toBeVisible()
})

test('a decision that fails says why and keeps the opinion; a double tap decides once', async ({ page, service }) => {
  await page.clock.install()
  await openDocument(page, service, finance!, '付款单-钢筋采购款')
  const agree = async () => {
    await press(page, '同意')
    await popup(page).getByRole('button', { name: '确定' }).dblclick()
  }
  const reply = { code: 400, msg: '预算已冻结', data: null }
  const failures = [
    [{ drop: true }, '似乎已经断开网络连接'],
    [{ reply }, '预算已冻结'],
    [{ reply, delay: 5000 }, '请求超时，请检查网络'],
  ] as const
  await press(page, '同意')
  await popup(page).getByPlaceholder('请输入原因').fill('单价已核对')
  await service.next(decision, { drop: true })
  await popup(page).getByRole('button', { name: '确定' }).tap()
  await expect(popup(page)).toBeHidden()
  for (const [failure, text] of failures) {
    await service.next(decision, failure)
    await agree()
    if ('delay' in failure) await page.clock.fastForward(45_000)
    await expect(page.getByText(text)).toBeVisible()
  }
  await service.next(decision, { delay: 500 })
  await agree()
  await closed(page)
  const decisions = await sent(service, decision)
  expect(decisions).toHaveLength(5)
  expect(decisions.at(-1)).toMatchObject({ body: { auditResult: '单价已核对' } })
})

test('a document is found by its order too, and decided only where the page is about its approval', async ({
  page,
  service,
}) => {
  const reply = page.waitForResponse(/trade\/instance\/\d+$/)
  await openDocument(page, service, finance!, '付款单-钢筋采购款')
  const { data } = (await (await reply).json()) as { data: { id: number } }
  await service.data('/v1/sheet/trade/instance/order/7', data)
  const ways = [
    [{ id: 7, routeName: 'MessageJump' }, 1],
    [{ id: 7, pushType: 'PUSH_ORDER' }, 0],
    [{ id: data.id, routeName: 'OrderCenterList' }, 0],
    [{ id: data.id, isWriteOff: true }, 0],
  ] as const
  for (const [params, bars] of ways) {
    await openRoute(page, 'BillDetailPage', params)
    await expect(shown(page, '23,041.57')).toBeAttached()
    await expect(page.getByRole('button', { name: '同意', exact: true })).toHaveCount(bars)
    await press(page, '返回')
  }
})
