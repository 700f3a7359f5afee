/*
 * Drives the payment form of the test page by touch and checks that the account it shows belongs
 * to the payee it shows. Before each test the form opens for a signed-in user. The tests then
 * switch payees, edit and delete cards, or type a new one by hand. Where timing matters, an answer
 * of the service is held back, the form moves on, and the answer is let through afterwards, so
 * that a late reply has its chance to land in the wrong place.
 */
import type { Page } from '@playwright/test'
import { expect, holdAnswer, openApp, test } from './fixtures'

test.use({ strict: true })

/**
 * Pages beneath the top one stay in the document, so a name can match several buttons. The last
 * match belongs to the page opened latest.
 */
const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().tap()
const choose = (page: Page, name: string) => page.getByRole('radio', { name }).first().tap()
/**
 * A row is found by its accessible name, which starts with 必填, while its text starts with an
 * asterisk: the empty card row reads "*收款卡号".
 */
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^必填.*${name}`) })

async function pickContact(page: Page, name: string) {
  await row(page, '姓名').tap()
  // Its row is drawn anew once it can be slid, with a button behind it.
  await expect(page.getByRole('button', { name: `删除${name}` })).toBeAttached()
  // The caret matters: the button behind the row is called 删除 plus the same name and would match
  // without it.
  await tap(page, new RegExp(`^${name}`))
  await expect(row(page, '姓名')).toContainText(name)
}

test.beforeEach(async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '周子昂', route: 'TestComponent' })
})

test('a card that was picked changes in the form when it is edited, and goes when it is deleted', async ({ page }) => {
  await choose(page, '银行卡')
  const card = row(page, '收款卡号')
  for (const payee of ['自己', '他人']) {
    await choose(page, payee)
    if (payee === '他人') await pickContact(page, '杭州宏泰钢材有限公司')
    await card.tap()
    // The second card is taken, and the same index is used for its edit and delete buttons below,
    // so the first card stays untouched.
    await page
      .getByRole('button', { name: /\*{4}\d{4}/ })
      .nth(1)
      .tap()
    await expect(card).toContainText('6222')

    await card.tap()
    await page.getByRole('button', { name: '编辑' }).nth(1).tap()
    await page.getByRole('textbox', { name: '银行卡号' }).fill('6230580000001234567')
    await tap(page, '确认')
    await expect(page.getByRole('button', { name: '****4567' })).toBeVisible()
    await tap(page, '返回')
    // One number in two shapes: 6230580000001234567 is ****4567 in the list and is grouped in
    // fours in the form, with 567 left over.
    await expect(card).toContainText('6230 5800 0000 1234 567')

    await card.tap()
    await page.getByRole('button', { name: '删除' }).nth(1).tap()
    await tap(page, '确定')
    // Waits until the card is gone from the list before going back, so that the form is judged
    // after the deletion and not during it.
    await expect(page.getByRole('button', { name: '****4567' })).toHaveCount(0)
    await tap(page, '返回')
    await expect(card).toHaveText('*收款卡号')
  }

  await card.tap()
  // No index here: Playwright refuses a tap that matches several buttons, so this step also holds
  // that the contact has just one card left.
  await page.getByRole('button', { name: '删除' }).tap()
  await tap(page, '确定')
  await expect(page.getByText('暂时没有账户信息')).toBeVisible()
})

test('the account in the form is the one of the payee in the form, however late the answers come', async ({
  page,
  service,
}) => {
  const card = row(page, '收款卡号')
  const empty = '*收款卡号'
  const own = '/v1/my/accounts/default'
  await choose(page, '银行卡')
  await choose(page, '他人')
  await card.tap()
  await expect(page.getByRole('status')).toHaveText('请先选择联系人')

  // The user's account arrives when somebody else is to be paid.
  const ownAccount = await holdAnswer(page, own)
  await choose(page, '自己')
  await choose(page, '他人')
  // The user's own account is let through only now, with 他人 chosen and no contact picked, so the
  // row has to stay empty.
  await ownAccount()
  await expect(card).toHaveText(empty)

  // The next contact's accounts cannot be read.
  await pickContact(page, '杭州宏泰钢材有限公司')
  await expect(card).toContainText('6222 0212 0201 0045 673')
  // The row shows the first contact's number at this point. Once the second contact's request
  // fails, an empty row proves that the old number was cleared and not merely left standing.
  await service.next('/v1/contact/account/default', { status: 500 })
  await pickContact(page, '杭州嘉禾劳务有限公司')
  await expect(card).toHaveText(empty)

  // The default is deleted while it is on its way into the form.
  const deleted = await holdAnswer(page, own)
  await choose(page, '自己')
  await card.tap()
  await page.getByRole('button', { name: '删除' }).first().tap()
  await tap(page, '确定')
  await expect(page.getByRole('button', { name: '删除' })).toHaveCount(1)
  await tap(page, '返回')
  await deleted()
  await expect(card).toHaveText(empty)
})

test('a typed name offers the accounts of that contact alone, and a card typed by hand', async ({ page }) => {
  const name = page.getByRole('textbox', { name: '领款人' })
  const offered = page.getByText('或选择以下账号')
  const earlier = await holdAnswer(page, '/v1/contact/list')
  // 丁浩 is the beginning of 丁浩然. The contact list asked for first is released after the longer name
  // stands in the field, and must not bring up accounts for it.
  await name.fill('丁浩')
  await name.fill('丁浩然')
  await earlier()
  await tap(page, '领款支付宝')
  await expect(page.getByPlaceholder('请输入支付宝账号')).toBeVisible()
  await expect(offered).toHaveCount(0)
  await tap(page, '返回')

  await tap(page, '联系人')
  await page.getByRole('button', { name: '杭州顺达建材有限公司' }).tap()
  await expect(name).toHaveValue('杭州顺达建材有限公司')
  await tap(page, '领款支付宝')
  await expect(offered).toBeVisible()
  await tap(page, 'finance1@pay.example')
  await expect(page.getByRole('button', { name: /领款支付宝/ })).toContainText('finance1@pay.example')

  await tap(page, /领款卡号/)
  await tap(page, '新增')
  await page.getByRole('textbox', { name: '收款方账号' }).fill('6230580000001234567')
  await row(page, '开户支行').tap()
  await expect(page.getByRole('status')).toHaveText('请先选择开户行')
  // Without a province the picker is confirmed as it opens, which gives a branch in 北京 below.
  // Waiting for the dialog to go matters because the next picker is found by the same role.
  const pickPlace = async (province?: string) => {
    await row(page, '开户行所在地').tap()
    if (province) await page.getByRole('dialog').getByText(province).tap()
    await tap(page, '确定')
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }
  const pickBank = async () => {
    // The lookahead keeps out the row 开户行所在地, whose name also contains 开户行.
    await page.getByRole('button', { name: /^必填.*开户行(?!所)/ }).tap()
    await page.getByRole('dialog').getByText('招商银行').tap()
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }
  await pickPlace()
  await pickBank()
  await row(page, '开户支行').tap()
  await tap(page, /招商银行北京.*城东支行/)
  await pickPlace('天津市')
  // Another place makes the chosen branch invalid: the row is emptied, and saving asks for the
  // bank again before a branch in 天津 can be picked.
  await expect(row(page, '开户支行')).toHaveText('*开户支行')
  await tap(page, '保存')
  await expect(page.getByRole('status')).toHaveText('请选择开户银行')
  await pickBank()
  await row(page, '开户支行').tap()
  await tap(page, /招商银行天津.*城东支行/)
  await tap(page, '保存')
  await tap(page, /^招商银行天津/)
  await expect(page.getByRole('button', { name: /领款卡号/ })).toContainText('6230 5800 0000 1234 567')
})
