/*
 * Tests the contacts: counterparties with their accounts, the roster of colleagues, hidden phone
 * numbers, reminders, and deleting rows without a touch screen. The locator helpers aim at the
 * page on top, since lower pages stay in the document. Several tests lose or hold back an answer
 * first and then act, to see what the page does with old or missing data. Where two people are
 * involved, each gets an own browser context against the same service.
 */
import type { Page } from '@playwright/test'
import {
  answerGetsLost,
  expect,
  fromAlbum,
  holdAnswer,
  openApp,
  openPages,
  openRoute,
  shown,
  test,
  lostForGood,
} from './fixtures'

const [owner, employee] = ['13800000001', '13800000003'] as const
const known = { Key_Contacts_List_Change: '1', Key_Business_List_Changedrawmoney: '1' }

/**
 * The last visible match is taken because the page on top comes last, as with 确认 on the account
 * page and on the form under it. Several matches therefore pass without an error, and exact has no
 * effect on a pattern.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last()
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
const menu = (page: Page, text: string) => page.getByRole('menuitem', { name: text }).tap()

/**
 * Returns without waiting for the list, which lets a test act while the answer is held back.
 */
async function toFirms(page: Page) {
  await button(page, '切换').tap()
  await menu(page, '显示往来方')
}

test('a counterparty is added from a payment form with its accounts, picked there, corrected and deleted', async ({
  page,
  service,
}) => {
  const params = { label: 'drawmoney' }
  await page.clock.install()
  await openApp(page, service, { signedInAs: employee, stored: known, route: 'NewBusinessPay', params })
  await page.getByRole('radio', { name: '银行卡' }).first().tap()
  await page.getByRole('radio', { name: '他人' }).tap()
  await button(page, /姓名/).tap()
  await button(page, '新增往来方').tap()
  await button(page, '确认').tap()
  await expect(shown(page, '请输入姓名')).toHaveCount(1)
  await field(page, '姓名').fill('安吉竹海建材')
  await button(page, '头像').tap()
  await fromAlbum(page, 'avatar-1.png')

  await button(page, '添加支付宝账户').tap()
  await field(page, '账号：').fill('13900000009')
  // The second click must not add the account twice; the count of one after the bank account is
  // added checks that.
  await button(page, '确认').dblclick()
  await button(page, '添加银行卡账户').tap()
  await field(page, '银行卡号：').fill('6222021202010099999')
  // Region and bank are chosen before the branch, whose entry is then looked up by the bank's
  // name.
  await button(page, '开户行所在地').tap()
  await button(page, '确定').tap()
  await button(page, '开户银行').tap()
  await shown(page, '招商银行').tap()
  await button(page, '开户行支行').tap()
  await shown(page, /招商银行.*城东支行/).tap()
  await button(page, '确认').tap()
  await expect(shown(page, '13900000009')).toHaveCount(1)

  // Limited to POST, so that reads of the same address don't use up the failure.
  await service.next('/v1/contact', { drop: true, method: 'POST' })
  await button(page, '确认').tap()
  await lostForGood(page)
  // Pressed again without refilling anything: the form keeps its entries and accounts after the
  // lost request.
  await button(page, '确认').tap()
  await button(page, /安吉竹海建材/).tap()
  // The 19 digits are shown in groups of four, which leaves three at the end.
  await expect(button(page, /收款卡号/)).toContainText('6222 0212 0201 0099 999')

  await openRoute(page, 'ContactsSearch')
  await page.getByPlaceholder('请输入搜索关键字').fill('竹海')
  await button(page, /安吉竹海建材/).tap()
  await button(page, '更多').tap()
  await menu(page, '编辑资料')
  await field(page, '姓名').fill('安吉竹海材料')
  await button(page, '确认').tap()
  await expect(page.getByRole('heading', { name: '安吉竹海材料' })).toBeVisible()
  await button(page, '更多').tap()
  await menu(page, '删除TA')
  // The pattern wants a number at the end, so it meets the single contact and not the lists.
  await page.route(/\/v1\/contact\/\d+$/, answerGetsLost, { times: 1 })
  await button(page, '确定').tap()
  // The search word 竹海 still fits the changed name, so an empty result means that the contact is
  // gone.
  await expect(shown(page, '暂无联系人信息')).toBeVisible()
})

test('rows open the person that they show, also while the other side is on its way', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: owner, stored: known })
  await page.getByRole('tab', { name: '联系人' }).tap()
  await expect(button(page, /安可/)).toBeVisible()
  // Gives back a function that lets the held answer through. Until it is called, the list still
  // shows colleagues, and a tap on a row has to open the colleague it names.
  const firms = await holdAnswer(page, '/v1/contact/list/v2')
  await toFirms(page)
  await button(page, /安可/).tap()
  await expect(shown(page, '行政专员')).toBeVisible()
  await button(page, '返回').tap()
  await firms()
  await button(page, /崔丽娜/).tap()
  await expect(shown(page, 'TA的账户')).toBeVisible()
})

test('a phone number that its owner hides is gone for colleagues', async ({ browser, page, service }) => {
  await openApp(page, service, { signedInAs: employee, stored: known })
  const { id } = JSON.parse(await service.login(employee)) as { id: number }
  const card = { id, isPerson: true }
  await openRoute(page, 'ContactsDetails', card)
  await button(page, '更多').tap()
  await menu(page, '隐藏联系方式')
  await page.getByRole('checkbox', { name: '登录账号/联系电话' }).tap()
  await button(page, '确定').tap()
  await expect(button(page, '拨打电话')).toHaveCount(0)
  // The owner of the number still sees it; only the call button is gone.
  await expect(shown(page, employee)).toBeVisible()

  // A context of its own keeps the two logins apart, and tapping needs touch to be switched on.
  const colleague = await (await browser.newContext({ hasTouch: true })).newPage()
  await openApp(colleague, service, { signedInAs: owner, stored: known, route: 'ContactsDetails', params: card })
  // Waits for the label first, as a card not yet drawn would also contain no number.
  await expect(shown(colleague, '联系电话')).toBeVisible()
  await expect(shown(colleague, employee)).toHaveCount(0)
  await openRoute(colleague, 'RosterListPage')
  await expect(button(colleague, /周子昂/)).toContainText('用户已隐藏')
  expect(await openPages(colleague)).toContain('RosterListPage')
})

test('colleagues are found in the roster that came last while no newer one comes', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, route: 'RosterListPage' })
  await expect(button(page, /安可/)).toBeVisible()
  await button(page, '返回').tap()
  // The first visit has filled the roster. Now the request fails, and the search has to work on
  // what came before.
  await service.next('/v1/employee/roster/v2', { drop: true })
  await openRoute(page, 'RosterListPage')
  await expect(button(page, '重新加载')).toBeVisible()
  // Latin letters find a name written in Chinese characters.
  await page.getByRole('textbox').last().fill('linxiao')
  await expect(button(page, /林晓雯/)).toBeVisible()
})

test('reminders that come in while the others are read count as read', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, stored: known })
  // An event sent before the page listens could reach nobody.
  await expect.poll(async () => (await service.listeners()).length).toBe(1)
  await page.getByRole('tab', { name: '联系人' }).tap()
  const reminders = button(page, /审批提醒/)
  await reminders.tap()
  await expect(shown(page, '服务提醒')).toBeVisible()
  await service.live(employee, { event: 'notify.update', data: { count: 7, sub: [{ title: '审批提醒', count: 7 }] } })
  // The row under the open page takes on the new number. After going back its text begins with the
  // title again, so the late reminders were cleared as well.
  await expect(reminders).toHaveText(/^7/)
  await button(page, '返回').tap()
  await expect(shown(page, '联系人').first()).toBeVisible()
  await expect(reminders).toHaveText(/^审批提醒/)
})

test('by keyboard and screen reader a counterparty is deleted once its row has opened', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, stored: known, route: 'ContactsPage' })
  const [first, second] = [button(page, /^删除崔丽娜/), button(page, /^删除杭州/)]
  // The row's left edge: 0 while shut, below -70 once it has slid aside for the delete button.
  const place = async () => (await button(page, /^崔丽娜/).boundingBox())?.x
  await expect.poll(place).toBe(0)
  await first.focus()
  await page.keyboard.press('Shift+Tab')
  await expect.poll(place).toBe(0)
  await page.keyboard.press('Tab')
  await expect.poll(place).toBeLessThan(-70)
  await page.keyboard.press('Enter')
  await expect(first).toHaveCount(0)

  const before = await page.getByRole('button', { name: /^删除/ }).count()
  // A click without focus, as assistive technology may send it. The first one only opens the row,
  // the second deletes.
  await second.dispatchEvent('click')
  // A fixed wait is needed here, because an unchanged count would pass at once, before a wrong
  // deletion could show.
  await page.waitForTimeout(600)
  await expect(page.getByRole('button', { name: /^删除/ })).toHaveCount(before)
  await second.dispatchEvent('click')
  await expect(page.getByRole('button', { name: /^删除/ })).toHaveCount(before - 1)
})
