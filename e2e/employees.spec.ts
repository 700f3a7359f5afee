/*
 * Follows people into and out of a company, with several signed in at once. Each person has a
 * browser context from appOf, and they meet only through the shared service, so what one does must
 * reach the other's page. The order of steps therefore matters across pages: a request is filed
 * before the owner answers it, and an employee is saved before logging in. The last test checks
 * what the finance clerk does not get to see.
 */
import type { Browser, Page } from '@playwright/test'
import { settled, lostForGood, emit, expect, openApp, openPages, openRoute, shown, test } from './fixtures'
import type { Opening, Service } from './fixtures'

const owner = '13800000001'
const applicant = '13800000006'

/**
 * A separate context gives each person a separate session. Touch must be switched on because
 * Playwright's tap() throws in a context without it.
 */
async function appOf(browser: Browser, service: Service, opening: Opening) {
  const page = await (await browser.newContext({ viewport: { width: 375, height: 812 }, hasTouch: true })).newPage()
  await openApp(page, service, opening)
  return page
}
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
/**
 * There is no last() here, so a tap fails when two visible buttons match instead of choosing one.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })

/** Takes the first entry of the wheel behind a row. */
async function choose(page: Page, row: string) {
  await shown(page, row).tap()
  await button(page, '确定').tap()
  // The wheel must be gone before the next row is chosen, or the next "确定" could still be the one
  // that is closing.
  await expect(button(page, '确定')).toHaveCount(0)
}

async function logIn(page: Page, service: Service, phone: string) {
  await shown(page, '手机号登录').tap()
  await page.getByLabel('手机号').fill(phone)
  await shown(page, '下一步').tap()
  // The keyboard types into whatever has the focus, so the field is tapped first. The code is
  // fetched only after "下一步", when the login has been started for that number.
  await page.getByLabel('验证码').tap()
  await page.keyboard.type(String(await service.code(phone)))
}

test('somebody asks to join, is refused, asks again and gets in', async ({ browser, service }) => {
  const person = await appOf(browser, service, {})
  const logsIn = async () => {
    await shown(person, '账号密码登录').tap()
    await person.getByLabel('账号').fill(applicant)
    await person.getByLabel('密码').fill('fenvora123')
    await shown(person, '进入Fenvora').tap()
  }
  const boss = await appOf(browser, service, { signedInAs: owner, route: 'EmployeeList' })
  await expect(shown(boss, '待加入(3)')).toBeVisible()
  // It ends where it began, with "加入一个企业" on show, so it can be called again after the refusal.
  const ask = async () => {
    await shown(person, '加入一个企业').tap()
    await person.getByPlaceholder('请输入企业全称').filter({ visible: true }).fill('衡屿')
    await shown(person, '浙江衡屿建设工程有限公司').tap()
    await shown(person, '提交申请').tap()
    await expect(shown(person, '加入一个企业')).toBeVisible()
  }
  await logsIn()
  await ask()
  // The owner's page is not reloaded. The tap waits for the count to go from 3 to 4, which shows
  // that the request has arrived.
  await shown(boss, '待加入(4)').tap()
  // A locator is looked up anew at each use, so this one serves the refused request and later the
  // repeated one.
  const request = boss.getByRole('group', { name: '郑可欣' }).filter({ visible: true })
  await request.getByText('拒绝加入').tap()
  // The ampersand and the spaces must survive the way through the service, as the applicant's page
  // is searched for this same string below.
  await field(boss, '拒绝原因').fill('岗位 & 人数都满了，请在明年的春天再来')
  await boss.getByRole('dialog').getByText('拒绝加入', { exact: true }).last().tap()
  await expect(shown(boss, '已拒绝')).toBeVisible()
  await expect(request).toHaveCount(0)
  await shown(person, '历史加入申请 >> ').tap()
  await expect(shown(person, '岗位 & 人数都满了，请在明年的春天再来')).toBeVisible()
  await person.getByLabel('返回').last().tap()

  await ask()
  await openRoute(boss, 'EmployeeToBeAdded')
  await request.getByText('同意加入').tap()
  await field(boss, '编号').fill('HE0030')
  await choose(boss, '所属组织')
  await choose(boss, '职级')
  await choose(boss, '职务')
  // Two quick clicks must lead to one POST, which the count below checks.
  await button(boss, '保存').dblclick()
  await expect(shown(boss, '员工信息保存成功')).toBeVisible()
  expect(
    (await service.requests()).filter(({ path, method }) => path === '/v1/employee' && method === 'POST'),
  ).toHaveLength(1)
  await person.reload()
  await logsIn()
  await expect.poll(() => openPages(person)).toEqual(['MainTab'])
})

test('a new employee logs in by code, gets another phone and is removed', async ({ browser, page, service }) => {
  await page.clock.install()
  await openApp(page, service, { signedInAs: owner, route: 'EmployeeList' })
  await shown(page, '新增').tap()
  await button(page, '保存').tap()
  await expect(shown(page, '登录账号/手机号未填写，请填写登录账号/手机号')).toBeVisible()
  await field(page, '登录账号/手机号').fill('13900000001')
  await field(page, '编号').fill('HE0031')
  await field(page, '姓名').fill('新同事')
  await shown(page, '所属组织').tap()
  // The mark takes the presses on the name beside it.
  const unit = shown(page, '第二项目部')
  // Hovering brings the name into view, and the movement has to end before the tap. With force,
  // Playwright does not insist that the name itself receives the press.
  await unit.hover({ force: true })
  await settled(page)
  await unit.tap({ force: true })
  await shown(page, '确认').tap()
  await choose(page, '职级')
  await choose(page, '职务')
  // Only the POST to this path is dropped. The form has to keep its entries, because the second
  // "保存" follows without filling anything in again.
  await service.next('/v1/employee', { drop: true, method: 'POST' })
  await button(page, '保存').tap()
  await lostForGood(page)
  await button(page, '保存').tap()
  await shown(page, '返回(').tap()
  const row = button(page, /新同事/)
  await expect(row).toContainText('第二项目部')

  await row.tap()
  await shown(page, '编辑员工信息').tap()
  await field(page, '登录账号/手机号').fill('13900000002')
  await button(page, '保存').tap()
  await shown(page, '返回(').tap()
  await expect(shown(page, '13900000002')).toBeVisible()

  const worker = await appOf(browser, service, {})
  // Logging in with the second number proves that the change of phone has reached the service.
  await logIn(worker, service, '13900000002')
  await expect.poll(() => openPages(worker)).toEqual(['MainTab'])
  // The worker stays signed in during the removal, so the session has to end from outside and not
  // by logging out.
  await shown(page, '移除员工').tap()
  await shown(page, '移除并标记离职').tap()
  await expect(row).toContainText('已移除  离职')
  // Whatever the app asks for next; it may have heard of it already.
  await emit(worker, 'Notify_Home_Data')
  await expect(shown(worker, '您已被移出该企业，请重新登录')).toBeVisible()
  // The login pages replace the whole stack, so nothing of the company is left to go back to.
  await expect.poll(() => openPages(worker)).toEqual(['LoginIndex', 'LoginWithAccount'])
})

test('the finance clerk reads the records only', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '13800000002', route: 'EmployeeList' })
  await button(page, /周子昂/).tap()
  // The record must be on show first, since the counts of 0 below would also hold on an empty
  // page.
  await expect(shown(page, 'HE0003')).toBeVisible()
  for (const text of ['新增', /待加入/, '移除员工', '编辑员工信息']) await expect(shown(page, text)).toHaveCount(0)
  await page.getByLabel('返回').last().tap()
  await shown(page, '邀请加入').tap()
  await expect(page.getByRole('img', { name: '二维码' })).toBeVisible()
})
