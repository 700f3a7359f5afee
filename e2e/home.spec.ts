import type { Page } from '@playwright/test'
import { expect, openApp, openPages, test } from './fixtures'
import type { Service } from './fixtures'

/** Pages under the one in sight stay in the document. */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true })
const tab = (page: Page, name: string) => page.getByRole('tab', { name })
const isAt = (page: Page, ...pages: string[]) => expect.poll(() => openPages(page)).toEqual(pages)
const emit = (page: Page, event: string) =>
  page.evaluate((name) => {
    const { deviceEvents } = globalThis as unknown as { deviceEvents: { emit(name: string): void } }
    deviceEvents.emit(name)
  }, event)

const news = '/v1/personal/home/notify'
const company = '/v1/personal/home/asset/info'
const count = '/v1/process/count'
const loads = async (service: Service) =>
  (await service.requests()).map(({ path }) => path).filter((path) => path === news || path === company)

test('a login leads to a home page that is alive, and a log-out away from it', async ({ page, service }) => {
  await openApp(page, service)
  await shown(page, '账号密码登录').tap()
  await page.getByLabel('账号').fill('13800000001')
  await page.getByLabel('密码').fill('fenvora123')
  await shown(page, '进入Fenvora').tap()
  await isAt(page, 'MainTab')
  await expect(shown(page, '衡屿建设')).toBeVisible()
  await expect(shown(page, /· 关于本月报销截止时间的通知/).first()).toBeVisible()
  await expect(shown(page, '唐雨桐申请加入企业')).toBeVisible()
  await expect(shown(page, '项目付款')).toBeVisible()
  expect(await loads(service)).toEqual([news, company])

  await tab(page, '我的').tap()
  await expect(shown(page, '138****0001')).toBeVisible()
  await shown(page, '设置').tap()
  await shown(page, '退出登录').tap()
  await shown(page, '确定').last().tap()
  await isAt(page, 'LoginIndex', 'LoginWithAccount')
  await page.reload()
  await isAt(page, 'LoginIndex')
})

test('the badge follows the service', async ({ page, service }) => {
  const badge = tab(page, '审批')
  for (const [audit, text] of [
    [5, '审批5'],
    [99, '审批99'],
    [100, '审批99+'],
    [0, '审批'],
  ] as const) {
    await service.data(count, { audit })
    if (audit === 5) await openApp(page, service, { signedInAs: 'one company' })
    else await page.reload()
    await expect(badge).toHaveText(text)
  }
})
