/*
 * Taps the same spot twice in quick succession and checks that only one thing happens, even when
 * the first tap has put something else under the finger. The tests go through doubleTap, which
 * steers the page's clock so that the page and the finger agree on the pause. They then usually
 * wait 400 ms of real time, so that a late second effect has a chance to show, and count pages,
 * elements or recorded requests.
 */
import type { Locator, Page } from '@playwright/test'
import { expect, fromAlbum, openApp, openPages, openRoute, settled, shown, stopClock, test } from './fixtures'

// The clock must be in place before the app loads, or its timers would run on real time and
// doubleTap could not hold them.
test.beforeEach(({ page }) => page.clock.install())

/**
 * Two taps of one finger, the second on whatever has appeared there meanwhile. For the page no more time passes between
 * them than for that finger.
 */
async function doubleTap(page: Page, target: Locator, pause: number) {
  // A trial tap waits until the target is visible, stable and able to receive the tap, and scrolls
  // it into view, but does not press. The box measured next is therefore where the real taps land.
  await target.tap({ trial: true })
  // The position is read once and not looked up again, so the second tap hits whatever lies there
  // by then. With x 100 and width 80 both taps go to 140.
  const { x, y, width, height } = (await target.boundingBox())!
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2)
  await stopClock(page)
  await tap()
  // Real time passes first while the page's clock stands still, then that clock is moved on by the
  // same amount. Without runFor the page would see no time at all between the taps.
  await page.waitForTimeout(pause)
  await page.clock.runFor(pause)
  await tap()
  // Timers due after the second tap fire only once the clock runs again, and the checks in the
  // tests depend on them.
  await page.clock.resume()
}

for (const pause of [20, 250]) {
  test(`a double tap with ${pause} ms between does one thing`, async ({ page, service }) => {
    // Of several visible matches the last is taken. The exact flag has no effect when the name is
    // a regular expression.
    const button = (name: string | RegExp) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true }).last()
    const twice = (target: Locator) => doubleTap(page, target, pause)
    // The whole stack is compared, so a page opened twice fails just as a wrong page does.
    const isAt = (...pages: string[]) => expect.poll(() => openPages(page)).toEqual(['MainTab', ...pages])
    const stored = { Key_Business_List_Changeexpense: '1' }
    await openApp(page, service, {
      signedInAs: '周子昂',
      stored,
      route: 'NewBusinessPay',
      params: { label: 'expense' },
    })

    // The list that opens has a name under the finger.
    await page.getByRole('radio', { name: '他人' }).tap()
    await twice(button(/姓名/))
    await isAt('NewBusinessPay', 'ContactsPage')
    // The check before passes as soon as the stack fits. Repeating it after a wait catches a
    // second page that opens late.
    await page.waitForTimeout(400)
    await isAt('NewBusinessPay', 'ContactsPage')
    await page.keyboard.press('Escape')
    await isAt('NewBusinessPay')

    // The menu that opens closes at a tap beside it, and its rows lie over the form's.
    await twice(button(/审批流程/))
    await twice(page.getByRole('dialog').getByText('日常付款两级审批'))
    await expect(page.getByRole('dialog')).toHaveCount(0)
    for (const [node, name] of [
      [/^2.财务部/, '林晓雯'],
      [/^3.总经办/, '陈志远'],
    ] as const) {
      await twice(button(node))
      await twice(page.getByRole('dialog').getByText(name, { exact: true }))
      await expect(page.getByRole('dialog')).toHaveCount(0)
    }

    // "提交审批" lies under it, and would say what is missing.
    await twice(button('确认'))
    await expect(button(/审批流程/)).toContainText('日常付款两级审批')
    await page.waitForTimeout(400)
    await expect(page.getByRole('status')).toHaveCount(0)
    await isAt('NewBusinessPay')

    await button('添加附件').tap()
    await fromAlbum(page, 'invoice.png', 'delivery.png', 'site.png')
    const removers = page.getByRole('button', { name: /^删除/ })
    await expect(removers).toHaveCount(3)
    // A second tap that reached the remover moving up into this place would leave one attachment
    // instead of two.
    await twice(removers.first())
    await page.waitForTimeout(400)
    await expect(removers).toHaveCount(2)
  })
}

test('an account is saved once, and the list that comes back opens nothing', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '周子昂', route: 'NewAlipayAccount' })
  const inputs = page.getByRole('textbox')
  await inputs.first().fill('周子昂')
  await inputs.last().fill('13812345678')
  await doubleTap(page, page.getByRole('button', { name: '添加账户' }), 150)
  await expect.poll(() => openPages(page)).toEqual(['MainTab'])
  await page.waitForTimeout(400)
  expect(await openPages(page)).toEqual(['MainTab'])
  // The stack alone would not reveal a second save. The filter looks at the path only, so any
  // request to it counts, whatever its method.
  expect((await service.requests()).filter(({ path }) => path === '/v1/my/accounts')).toHaveLength(1)
})

for (const pause of [20, 250]) {
  test(`a counterparty under a swipe is deleted once, and ${pause} ms later nobody else is opened`, async ({
    page,
    service,
  }) => {
    await openApp(page, service, { signedInAs: '周子昂', route: 'ContactsPage' })
    const row = page.getByRole('button', { name: /^崔丽娜/ })
    await row.tap({ trial: true })
    await settled(page)
    const { x, y } = (await row.boundingBox())!
    // The swipe goes 160 pixels to the left, from x + 300 to x + 140, in 8 steps, so the row sees
    // a movement and not a single jump. It uncovers the delete button.
    await page.mouse.move(x + 300, y + 20)
    await page.mouse.down()
    await page.mouse.move(x + 140, y + 20, { steps: 8 })
    await page.mouse.up()
    await doubleTap(page, page.getByRole('button', { name: '删除崔丽娜' }), pause)
    await expect(row).toHaveCount(0)
    expect((await service.requests()).filter(({ method }) => method === 'DELETE')).toHaveLength(1)
    // The row that moves up lies under the second tap, and opening it would add a page here.
    expect(await openPages(page)).toEqual(['MainTab', 'ContactsPage'])
  })
}

test('one entry of a document is removed, and nothing is added where the next one moves up', async ({
  page,
  service,
}) => {
  await openApp(page, service, { signedInAs: '周子昂' })
  await page.getByText('材料采购').first().tap()
  const removers = page.getByRole('button', { name: '移除本条目' })
  // Each double tap may add one entry, so the count goes from 1 to 2 and then to 3. Adding two
  // would already give 3 in the first round.
  for (const count of [2, 3]) {
    await doubleTap(page, page.getByRole('button', { name: '新增条目' }), 200)
    await page.waitForTimeout(400)
    await expect(page.getByRole('dialog')).toHaveCount(0)
    await expect(removers).toHaveCount(count)
  }
  await removers.first().scrollIntoViewIfNeeded()
  await doubleTap(page, removers.first(), 200)
  await page.waitForTimeout(400)
  await expect(removers).toHaveCount(2)
})

test('a line of goods and a product for the cart are added once', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '周子昂', route: 'NewMineReceipt', params: { isContinueAdd: false } })
  await doubleTap(page, page.getByRole('button', { name: '新增商品' }), 200)
  await page.waitForTimeout(400)
  // It lay where "新增商品" was.
  await expect(page.getByRole('button', { name: '移除商品' })).toHaveCount(2)

  await openRoute(page, 'BusinessBuyList')
  for (const name of ['复印纸', '得力复印纸 A4 70g 500张']) await shown(page, name).last().tap()
  await doubleTap(page, page.getByRole('button', { name: '加入购物车' }), 200)
  await page.waitForTimeout(400)
  // Only POST counts, because reading the cart may use a similar path.
  const added = (await service.requests()).filter(({ method, path }) => method === 'POST' && path.includes('cart'))
  expect(added).toHaveLength(1)
})

test('one app is taken off the home page, not also the one that moves up', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: '周子昂' })
  for (const name of ['全部功能', '管理']) await page.getByRole('button', { name, exact: true }).tap()
  const remover = (name: string) => page.getByRole('button', { name: `移除${name}` })
  await doubleTap(page, remover('项目付款'), 200)
  await page.waitForTimeout(400)
  await expect(remover('项目付款')).toHaveCount(0)
  // This is the neighbour that a second tap would have taken off as well.
  await expect(remover('费用报销')).toBeVisible()
})

test('the word that an expense is noted is not followed by a complaint about the empty form', async ({
  page,
  service,
}) => {
  await openApp(page, service, { signedInAs: '周子昂', route: 'MakeNote' })
  await page.getByRole('textbox', { name: '商品名或用途' }).fill('加班午餐')
  await page.getByRole('textbox', { name: '金额（元）' }).fill('35')
  await doubleTap(page, page.getByRole('button', { name: '再记一笔' }), 200)
  await page.waitForTimeout(400)
  // The text must match in full and the locator must find one element, so a complaint fails the
  // check whether it replaces the message or stands beside it.
  await expect(page.getByRole('status')).toHaveText('新增成功')
})
