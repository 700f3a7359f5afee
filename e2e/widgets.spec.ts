/*
 * Tries the input fields on the page TestComponent, which is opened afresh for each test. The
 * tests send real key, touch and composition events and then compare the field's value, its focus
 * and the short messages in the status element.
 */
import type { Locator } from '@playwright/test'
import { expect, openApp, test } from './fixtures'

test.beforeEach(async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company', route: 'TestComponent' })
})

test('an input method composes in peace, the limit holds for what comes of it', async ({ page }) => {
  const field = page.getByLabel('收款人')
  const toast = page.getByRole('status')
  // Playwright's keyboard does not compose, so the drafts of an input method go through Chrome's
  // own protocol.
  const composer = await page.context().newCDPSession(page)
  const compose = async (input: Locator, drafts: string[], text: string) => {
    await input.click()
    await page.keyboard.press('End')
    for (const draft of drafts) {
      const end = draft.length
      await composer.send('Input.imeSetComposition', { text: draft, selectionStart: end, selectionEnd: end })
    }
    // The draft stands behind what the field already held, hence a match at the end. The last one
    // has 14 characters, more than the limit of 10, and must still stay while composing.
    await expect(input).toHaveValue(new RegExp(`${drafts.at(-1)}$`))
    await composer.send('Input.insertText', { text })
  }
  await compose(field, ['n', 'ni hao', 'ni hao shi jie'], '你好世界')
  await expect(field).toHaveValue('你好世界')
  await expect(toast).toHaveCount(0)

  // 4 characters and 7 more make 11: the whole addition is refused, not just the last character.
  await compose(field, ['yi er san'], '一二三四五六七')
  await expect(field).toHaveValue('你好世界')
  await expect(toast).toHaveText('最多输入10个字')
})

test('the clear button works by touch and by mouse, and leaves the focus in the field', async ({ page }) => {
  const field = page.getByPlaceholder('请输入搜索关键字')
  const clear = page.getByRole('button', { name: '清空' })
  await field.click()
  // The second round types without a click, so it depends on the focus that the first one left in
  // the field.
  for (const press of [() => clear.tap(), () => clear.click()]) {
    await page.keyboard.type('abc')
    await press()
    await expect(field).toHaveValue('')
    await expect(field).toBeFocused()
  }
  await page.keyboard.type('abc')
  await field.blur()
  await expect(clear).toHaveCount(0)
})

test('a row leaves the input before it acts, and the amount then shows two decimals', async ({ page }) => {
  const amount = page.getByLabel('付款金额')
  await amount.click()
  await page.keyboard.type('12.345')
  await expect(amount).toHaveValue('12.34')
  // The Tab key marks the amount: what is typed takes its place.
  await page.keyboard.press('Tab')
  await expect(amount).toHaveValue('12.34')
  await amount.fill('250')
  await page.keyboard.press('Tab')
  await expect(amount).toHaveValue('250.00')
  // Back in the field the amount loses its added decimals and is marked, so typing 12 replaces 250
  // instead of extending it.
  await page.keyboard.press('Shift+Tab')
  await expect(amount).toHaveValue('250')
  await page.keyboard.type('12')
  await expect(amount).toHaveValue('12')
  await page.getByRole('button', { name: '提交成功' }).click()
  await expect(amount).toHaveValue('12.00')
  // The notice can only be answered.
  await expect(page.getByText('返回(2)')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByText('返回(1)')).toBeVisible()
  // No button was pressed: the count ran down, and the notice answered itself.
  await expect(page.getByRole('status')).toHaveText('已返回')
})
