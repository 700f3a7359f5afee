import type { Page } from '@playwright/test'
import { expect, openApp, settled, test } from './fixtures'

/** Drags a finger over the page, fast enough to let a wheel spin on. */
async function swipe(page: Page, from: { x: number; y: number }, distance: number) {
  await settled(page)
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: from.x, y }] })
  await touch('touchStart', from.y)
  for (let step = 1; step <= 8; step++) {
    await page.waitForTimeout(16)
    await touch('touchMove', from.y + (distance * step) / 8)
  }
  await touch('touchEnd')
}

const sheet = (page: Page) => page.getByRole('dialog')
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) })

async function open(page: Page, name: string) {
  await row(page, name).tap()
  await expect(sheet(page)).toBeVisible()
}
const confirm = (page: Page) => sheet(page).getByText('确定').tap()

test.beforeEach(async ({ page, service }) => {
  await page.clock.install({ time: new Date('2024-02-29T10:00:00+08:00') })
  await openApp(page, service, { signedInAs: 'one company', route: 'TestComponent' })
})

test('a wheel spins, settles and decides about the next one', async ({ page }) => {
  await open(page, '日期')
  await sheet(page).getByText('2025年').tap()
  await confirm(page)
  await expect(row(page, '日期')).toContainText('2025-02-28 00:00')

  await open(page, '日期')
  await swipe(page, { x: 187, y: 700 }, -250)
  await page.waitForTimeout(1000)
  await confirm(page)
  await expect(row(page, '日期')).toContainText(/2024-(0[3-9]|1\d)-01 00:00/)
})

test('a wheel with a thousand rows draws a few, and hands back the one in sight while it spins', async ({ page }) => {
  await open(page, '所属合同')
  expect(await sheet(page).getByText('框架采购合同').count()).toBeLessThan(60)
  await swipe(page, { x: 187, y: 780 }, -300)
  await confirm(page)
  await expect(row(page, '所属合同')).toContainText('框架采购合同')
})

test('regions and fee labels start anew under another parent', async ({ page }) => {
  await open(page, '地区')
  await sheet(page).getByText('天津市').first().tap()
  await sheet(page).getByText('河东区').tap()
  await confirm(page)
  await expect(row(page, '地区')).toContainText('天津市 天津市 河东区')
  await expect(sheet(page)).toHaveCount(0)
  await open(page, '地区')
  await sheet(page).getByText('河北省').tap()
  await confirm(page)
  await expect(row(page, '地区')).toContainText('河北省 石家庄市 长安区')

  await open(page, '事由')
  await sheet(page).getByText('快递费').tap()
  await sheet(page).getByText('差旅费用').tap()
  await confirm(page)
  await expect(row(page, '事由')).toContainText('机票')
})

test('the two days of a period bound each other', async ({ page }) => {
  const day = (number: string) => sheet(page).getByText(number, { exact: true })
  await open(page, '开始日期')
  await day('10').tap()
  await expect(row(page, '开始日期')).toContainText('2024-02-10 00:00')
  await expect(sheet(page)).toHaveCount(0)
  await open(page, '结束日期')
  await settled(page)
  await day('9').tap({ force: true })
  await expect(row(page, '结束日期')).toHaveText('结束日期')
  await day('10').tap()
  await expect(row(page, '结束日期')).toContainText('2024-02-10 00:00')
  await expect(sheet(page)).toHaveCount(0)
  await open(page, '开始日期')
  await settled(page)
  await day('11').tap({ force: true })
  await expect(row(page, '开始日期')).toContainText('2024-02-10 00:00')
  await sheet(page).getByText('清空').tap()
  await expect(row(page, '开始日期')).toHaveText('开始日期')
})

test('a double tap acts once, and a quick back key closes the menu, not the page', async ({ page }) => {
  await open(page, '操作')
  const action = (await sheet(page).getByText('导入单据').boundingBox())!
  await settled(page)
  await page.touchscreen.tap(action.x + 5, action.y + 5)
  await page.touchscreen.tap(action.x + 5, action.y + 5)
  await expect(sheet(page)).toHaveCount(0)
  await expect(row(page, '操作')).toHaveText('操作导入单据')

  await row(page, '操作').tap()
  await page.keyboard.press('Escape')
  await expect(page.getByText('核销已有单据')).toHaveCount(0)
  await expect(row(page, '操作')).toBeVisible()
})

for (const [name, backKey, backdrop] of [
  ['日期', true, true],
  ['明细', true, true],
  ['银行', false, true],
  ['任意日期', false, false],
] as const) {
  test(`"${name}" closes: back key ${backKey}, beside it ${backdrop}`, async ({ page }) => {
    const closed = (yes: boolean) => expect(sheet(page)).toHaveCount(yes ? 0 : 1)
    await open(page, name)
    // The pop-up hears the key as soon as it has appeared.
    await page.waitForTimeout(400)
    await page.keyboard.press('Escape')
    await page.waitForTimeout(400)
    await closed(backKey)
    if (backKey) await open(page, name)
    await settled(page)
    await page.touchscreen.tap(180, 30)
    await page.waitForTimeout(400)
    await closed(backdrop)
  })
}
