/*
 * Tests the personal pages and the messages of one employee. The first test changes picture, QQ,
 * quiet hours and password, is sent to the login by the last of these and looks at the values
 * again afterwards. The second deletes a message, follows another to its document and lets
 * notifications arrive over unfinished input. Each works in a single page throughout, so a step
 * relies on the route stack that the previous one left.
 */
import type { Page } from '@playwright/test'
import { popup, press } from './approving'
import { emit, expect, fromAlbum, openApp, openPages, openRoute, shown, test } from './fixtures'

const phone = '13800000003'
const tap = (page: Page, text: string | RegExp) => shown(page, text).last().tap()

test('picture, details, quiet hours and a new password hold after the next login', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: phone })
  await page.getByRole('tab', { name: '我的' }).tap()
  // The original picture is recognised by its address. Its count must be above zero first, or the
  // later check for zero would prove nothing.
  const firstFace = page.locator('img[src*="/avatar-"]')
  await expect(shown(page, '138****0003')).toBeVisible()
  await expect(firstFace).not.toHaveCount(0)
  await press(page, '个人中心')

  await tap(page, '头像')
  await fromAlbum(page, 'site.png')
  // The first save is lost. The second press types nothing again, so the dialog must stay open
  // with the number in it.
  await service.next('/v1/personal/qq', { drop: true })
  await tap(page, '联系QQ')
  await page.getByRole('textbox', { name: 'QQ' }).fill('10086123')
  await press(page, '确定')
  await expect(shown(page, '似乎已经断开网络连接')).toBeVisible()
  await press(page, '确定')
  await expect(shown(page, '10086123')).toBeVisible()
  await press(page, '返回')
  await expect(firstFace).toHaveCount(0)

  await press(page, '设置')
  await page.getByRole('switch', { name: '勿扰模式' }).tap()
  await tap(page, '开始时间')
  await popup(page).getByText('02', { exact: true }).first().tap()
  await press(page, '确定')
  await expect(shown(page, '凌晨02:00')).toBeVisible()

  await tap(page, '安全设置')
  await tap(page, '登录密码')
  const { password } = (await service.accounts()).find((account) => account.phone === phone)!
  const fill = async (...typed: string[]) => {
    // Pairs the values with the fields by position: old password, new password, repetition.
    for (const [index, name] of ['原密码', '新密码', '重复密码'].entries())
      await page.getByRole('textbox', { name }).fill(typed[index]!)
    await press(page, '确定')
  }
  // The repetition differs only in its capital letter and must be refused. Next the old password
  // is wrong, and only the third try is right in all fields.
  await fill(password, 'better88', 'Better88')
  await expect(shown(page, '再次密码不一致')).toBeVisible()
  await fill('wrong1', 'better88', 'better88')
  await expect(shown(page, '原密码错误')).toBeVisible()
  await fill(password, 'better88', 'better88')

  // A changed password ends the session, so the account login must come up on top without anybody
  // logging out.
  await expect.poll(async () => (await openPages(page))?.at(-1)).toBe('LoginWithAccount')
  await page.getByLabel('账号').fill(phone)
  await page.getByLabel('密码', { exact: true }).fill('better88')
  await press(page, '进入Fenvora')
  await expect(page.getByRole('tab', { name: '我的' })).toBeVisible()
  await openRoute(page, 'SettingPage')
  await expect(shown(page, '凌晨02:00')).toBeVisible()
  await openRoute(page, 'UserInfo')
  await expect(shown(page, '10086123')).toBeVisible()
})

test('messages are read, deleted and lead on; a notification leaves a form as it is', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: phone, route: 'MessageService' })
  await tap(page, '审批提醒')
  const rows = page.getByText('查看详情').filter({ visible: true })
  await expect(rows.first()).toBeVisible()
  const texts = () => page.getByRole('main').last().innerText()
  // The text of the whole list serves as a fingerprint: it has to change once the message is
  // deleted.
  const before = await texts()

  await press(page, '编辑')
  await press(page, '删除')
  await expect(shown(page, '请选择要删除的消息')).toBeVisible()
  await page
    .getByRole('checkbox', { name: /提交的/ })
    .first()
    .tap()
  // A failed deletion must leave the message ticked, so that pressing the button again is enough.
  await service.next('/v1/notify/trash', { drop: true })
  await press(page, '删除')
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1)
  await press(page, '删除')
  await expect(shown(page, '已删除')).toBeVisible()
  await expect.poll(texts).not.toBe(before)
  await rows.first().tap()
  await expect.poll(async () => (await openPages(page))?.at(-1)).toBe('BillDetailPage')

  await openRoute(page, 'EditInfo', { type: '2', value: '' })
  await page.getByRole('textbox', { name: 'QQ' }).fill('12345')
  // The notification puts its page above the form instead of replacing it, so going back finds the
  // typed number.
  await emit(page, 'KAliCloudPushOpen', { extras: { scene: 'AUDIT_SYS_REMIND' } })
  await expect.poll(async () => (await openPages(page))?.at(-1)).toBe('ApprovalList')
  await press(page, '返回')
  await expect(page.getByRole('textbox', { name: 'QQ' })).toHaveValue('12345')
  await press(page, '返回')

  // The first message was about a document that waits for this person.
  await press(page, '驳回')
  await popup(page).getByRole('textbox').fill('金额不对')
  await emit(page, 'KAliCloudPushOpen', { extras: { scene: 'AUDIT_REFER' } })
  // The popup gives way to the page that the notification opens, but belongs to the document below
  // and must return with its text.
  await expect(popup(page)).toHaveCount(0)
  await press(page, '返回')
  await expect(popup(page).getByRole('textbox')).toHaveValue('金额不对')
})
