/*
 * Tests what reaches an open page without a reload: a filed request, the approver's answer, the
 * end of a session and the events missed during a broken connection. appOf gives a person a
 * separate browser and returns once the service has one more listener, so what is sent afterwards
 * finds the page in touch. The tests then watch the pages and count the service's listeners and
 * list requests.
 */
import type { Browser, Page } from '@playwright/test'
import { popup, press, reason, recordsOf } from './approving'
import { expect, openApp, openPages, shown, test } from './fixtures'
import type { Service } from './fixtures'

test.use({ strict: true })

const [employee, finance] = ['13800000003', '13800000002'] as const

/**
 * Connections without a topic are left out, so one that is open but has subscribed to nothing does
 * not count as being in touch.
 */
const listening = async (service: Service) =>
  (await service.listeners()).filter(({ topics }) => topics.length > 0).length

/** Somebody's own browser, with the app open and in touch. */
async function appOf(browser: Browser, service: Service, who: string, route?: string) {
  // A new context has its own storage, which lets two pages hold different sessions at the same
  // time.
  const page = await (await browser.newContext({ viewport: { width: 375, height: 812 } })).newPage()
  // Taken before the app opens, because the poll below waits for exactly one listener more. Calls
  // must therefore run one after the other; two at once would upset each other's count.
  const before = await listening(service)
  await openApp(page, service, { signedInAs: who, route })
  await expect.poll(() => listening(service)).toBe(before + 1)
  return page
}
const approvals = (page: Page) => page.getByRole('tab', { name: /^\d* ?审批$/ }).last()
const lists = async (service: Service) =>
  (await service.requests()).filter(({ path }) => path.startsWith('/v1/process/page/')).length

test('what one files reaches the approver, and his answer the page that is still open', async ({
  browser,
  service,
}) => {
  const { read } = await recordsOf(service, finance)
  const { id: auditorId } = JSON.parse(await service.login(finance)) as { id: number }
  // Read before anything is filed. If 4 documents wait now, the approver's tab must say 5 later
  // on.
  const { audit: waiting } = await read<{ audit: number }>('/v1/process/count')
  const approver = await appOf(browser, service, finance)
  await approvals(approver).click()
  const starter = await appOf(browser, service, employee, 'ApprovalList')

  // Files the request through the Api object inside the page, without filling in a form. The
  // function runs in the browser and cannot see the test's variables, so the auditors are handed
  // over as an argument.
  await starter.evaluate(
    (auditors) =>
      (globalThis as unknown as { Api: Record<string, (form: object) => Promise<unknown>> }).Api.newBusinessWithFee!({
        label: 'borrow',
        title: '高铁票',
        feeId: '',
        amount: '318.50',
        dataSetId: '',
        tradeType: 'CASH',
        detailIds: [],
        documents: [],
        remark: '',
        proj: '',
        day: 0,
        audit: { auditors },
      }),
    [{ auditorId }],
  )
  // The s flag lets the dot match line breaks too, as title and amount may stand on different
  // lines of the row.
  const row = (page: Page) => page.getByRole('button', { name: /高铁票.*318\.50/s }).filter({ visible: true })
  await expect(row(approver)).toBeVisible()
  await expect(approver.getByRole('tab', { name: `${waiting + 1} 审批` })).toBeVisible()

  await row(starter).click()
  await expect(starter.getByRole('button', { name: '撤回' })).toBeVisible()
  // The last touch on the starter's page. The opinion and the disappearance of the withdraw button
  // must come to it on their own.
  await starter.getByRole('tab', { name: '审批流程' }).click()
  await row(approver).click()
  await press(approver, '同意')
  await reason(approver).fill('一路平安')
  await press(approver, '确定')
  await expect(starter.getByText('意见：一路平安')).toBeInViewport()
  await expect(starter.getByRole('button', { name: '撤回' })).toHaveCount(0)
})

test('a login elsewhere ends the session here, and the other way round', async ({ browser, service }) => {
  const pages = [await appOf(browser, service, finance), await (await browser.newContext()).newPage()] as const
  await openApp(pages[1], service, { route: 'LoginWithAccount' })
  const logIn = async (page: Page) => {
    await page.getByLabel('账号').fill(finance)
    await page.getByLabel('密码', { exact: true }).fill('fenvora123')
    await press(page, '进入Fenvora')
    await expect.poll(() => openPages(page)).toEqual(['MainTab'])
  }
  // The page at index turn is signed in and the other one, at 1 - turn, logs in. Losing the
  // session brings a page back to the login form, which is where the next turn needs it. The third
  // turn uses a page 1 that has itself been thrown out.
  for (const turn of [0, 1, 0]) {
    const [here, there] = [pages[turn]!, pages[1 - turn]!]
    await logIn(there)
    await expect(here.getByText(/在其他设备上登录/)).toBeVisible()
    expect(await here.evaluate(() => localStorage.getItem('user_data'))).toBe('')
    await press(here, '立即登录')
    await expect.poll(() => openPages(here)).toEqual(['LoginIndex', 'LoginWithAccount'])
    // Only the page that has just logged in may still listen; the other must have given up its
    // connection.
    await expect.poll(() => listening(service)).toBe(1)
  }
})

test('what was missed comes after the connection, all at once and without a trace on what is under way', async ({
  browser,
  service,
}) => {
  const page = await appOf(browser, service, employee)
  await approvals(page).click()
  await page.getByRole('button', { name: '批量审批' }).click()
  const rows = page.getByRole('checkbox')
  await rows.nth(1).click()
  await press(page, '驳回')
  await reason(page).fill('单价')

  const before = await lists(service)
  // The connection is cut while a row is ticked and a reason is half typed, and the listeners must
  // be gone before the events are sent, or they would not be missed.
  await service.live(employee, { drop: true })
  await expect.poll(() => service.listeners()).toEqual([])
  // All of it before the app tries to connect again.
  await Promise.all(Array.from({ length: 20 }, () => service.live(employee, { event: 'audit.update' })))
  await service.live(employee, { payload: 'garbled' })
  // Twenty missed events may cost four list requests together, not four each.
  await expect.poll(() => lists(service)).toBe(before + 4)
  // The poll above ends as soon as the number is reached. Only a second look after a pause would
  // notice surplus requests or a second connection.
  await page.waitForTimeout(500)
  expect([await lists(service), await listening(service)]).toEqual([before + 4, 1])

  await expect(reason(page)).toHaveValue('单价')
  await popup(page).getByRole('button', { name: '取消' }).click()
  await expect(rows.nth(1)).toBeChecked()
  await expect(shown(page, '拼命加载中...')).toHaveCount(0)
})
