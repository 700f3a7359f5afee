/*
 * Checks what lies over the app's pages: version notices, toasts, alerts, the progress mark and
 * the notice of a login elsewhere. Many of these are not reached through the screens but called
 * directly on objects that the app puts on `globalThis`, by `say`, `alert` or an `evaluate` of the
 * test's own. The app therefore has to be open before such a call. What matters in the checks is
 * which layer is on top, what still takes taps and how much one step back closes.
 */
import type { Page } from '@playwright/test'
import { expect, openApp, openRoute, settled, test } from './fixtures'

/**
 * Declares just what the tests call. The objects come from the app at run time, so a renamed one
 * fails in the browser and not in the type check.
 */
interface AppGlobals {
  Tool: Record<'showToast' | 'showSucToast' | 'showErrorToast' | 'showHud' | 'hideHud', (text?: string) => void>
  LoginOutView: { show(time: number): void }
  systemAlert(title: string, message?: string, buttons?: object[]): void
}

/**
 * The inner function runs in the browser and can't see this module's variables, so both values
 * travel as its argument.
 */
const say = (page: Page, how: keyof AppGlobals['Tool'], text?: string) =>
  page.evaluate(([name, words]) => (globalThis as unknown as AppGlobals).Tool[name](words), [how, text] as const)
const alert = (page: Page, title: string) =>
  page.evaluate((words) => {
    // Functions can't be passed into the page, so the handler is made there. It writes the words
    // into the title, where the test can see that 确定 was tapped.
    const buttons = [
      { text: '取消', style: 'cancel' },
      { text: '确定', onPress: () => (document.title = words) },
    ]
    ;(globalThis as unknown as AppGlobals).systemAlert('提示', words, buttons)
  }, title)

const version = '/gateway/m/cfg/version/android'

test('a newer version is offered with its notes as plain text', async ({ page, service }) => {
  // The app asks for the version when it loads, so this answer has to be in place before
  // `openApp`.
  await service.data(version, {
    code: '9000000',
    major: 2,
    minor: 1,
    revision: 0,
    description: '<p>更快<img src=x onerror="document.title=1"></p><p>更稳 &amp; 更省</p>',
    downloadUrl: `${service.address}/files/new.apk`,
  })
  await openApp(page, service)
  await expect(page.getByText('发现新版本')).toBeVisible()
  await expect(page.getByText('V 2.1.0')).toBeVisible()
  // The notes hold tags and an entity; as plain text `&amp;` has to read `&`.
  await expect(page.getByText('更稳 & 更省')).toBeVisible()
  // Waiting starts before the click, since the new window's event could otherwise be over before
  // anyone listens.
  const opened = page.waitForEvent('popup')
  await page.getByText('立即更新').click()
  await opened
  await expect(page.getByText('开始下载')).toBeVisible()
  await expect(page.getByText('发现新版本')).toBeHidden()
})

test('what the installed version has brought shows once', async ({ page, service }) => {
  await openApp(page, service, { stored: { before_version: '0' } })
  await expect(page.getByText('新版本功能')).toBeVisible()
  await expect(page.getByText('立即更新')).toBeHidden()
  await page.getByLabel('关闭').click()
  await expect(page.getByText('新版本功能')).toBeHidden()
  // That something stays hidden proves little before the app has its version answer. The wait is
  // set up ahead of the reload so as not to miss it.
  const asked = page.waitForResponse(`**${version}`)
  await page.reload()
  await asked
  await expect(page.getByText('新版本功能')).toBeHidden()
})

test('toasts lie over an open pop-up, and an alert over everything', async ({ page, service }) => {
  await openApp(page, service, { stored: { before_version: '0' } })
  await expect(page.getByText('新版本功能')).toBeVisible()
  // True if the text has a size, does not begin left of or above the screen, and lies in the last
  // layer. Layers are direct children of the body; one without height counts only if it holds an
  // `aria-modal` element. This relies on later children lying over earlier ones.
  const onTop = (text: string) =>
    page.getByText(text, { exact: true }).evaluate((it) => {
      const { x, y, width, height } = it.getBoundingClientRect()
      // Taps go through a toast, so ask for everything at its place.
      const layers = Array.from(document.body.children)
      const over = layers.filter((layer) => layer.getBoundingClientRect().height || layer.querySelector('[aria-modal]'))
      return x >= 0 && y >= 0 && width > 0 && height > 0 && Boolean(over.at(-1)?.contains(it))
    })
  // A blank text is replaced by the default 操作失败.
  await say(page, 'showErrorToast', ' ')
  expect(await onTop('操作失败')).toBe(true)
  await alert(page, '确定删除吗？')
  expect(await onTop('确定删除吗？')).toBe(true)
  await page.getByText('确定', { exact: true }).click()
  await expect(page).toHaveTitle('确定删除吗？')
  await expect(page.getByText('确定删除吗？')).toBeHidden()
  // The pop-up has outlasted the alert over it and can still be closed by itself.
  await page.getByLabel('关闭').click()
  await expect(page.getByText('新版本功能')).toBeHidden()
})

test('the progress mark stops taps until it is hidden once', async ({ page, service }) => {
  await openApp(page, service, { route: 'About' })
  await say(page, 'showHud')
  // Shown twice and hidden once below: the calls are not counted, so a single `hideHud` ends the
  // mark.
  await say(page, 'showHud')
  await expect(page.getByRole('progressbar')).toBeVisible()
  const takesTaps = page
    .getByLabel('返回')
    .last()
    .evaluate((arrow) => {
      const { x, y, width, height } = arrow.getBoundingClientRect()
      // Asks the browser what lies at the arrow's centre; under the progress mark that is neither
      // the arrow nor a part of it.
      return arrow.contains(document.elementFromPoint(x + width / 2, y + height / 2))
    })
  expect(await takesTaps).toBe(false)
  await say(page, 'hideHud')
  await expect(page.getByRole('progressbar')).toBeHidden()
})

test('a login elsewhere ends the stored login before anything is answered', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company' })
  // Calling `show` before the app has set up this object would fail.
  await page.waitForFunction(() => 'LoginOutView' in globalThis)
  // Milliseconds since 1970: midnight in UTC, which the notice shows as 08:00 in a zone eight
  // hours ahead.
  await page.evaluate(() => (globalThis as unknown as AppGlobals).LoginOutView.show(1577836800000))
  await expect(page.getByText('您的Fenvora账户于 2020-01-01 08:00:00 在其他设备上登录')).toBeVisible()
  await settled(page)
  // Neither a tap at the edge nor Escape may close this notice; only its button does.
  await page.touchscreen.tap(20, 20)
  await page.keyboard.press('Escape')
  await expect(page.getByRole('button', { name: '立即登录' })).toBeVisible()
  expect(await page.evaluate(() => localStorage.getItem('user_data'))).toBe('')
  await page.getByRole('button', { name: '立即登录' }).click()
  await expect(page.getByText('您的Fenvora账户于')).toBeHidden()
})

test('Escape and the browser’s back button close one thing at a time', async ({ page, service }) => {
  await openApp(page, service)
  const about = page.getByText('关于Fenvora', { exact: true })
  // Both ways back go through the same steps: the first closes the alert and leaves the page, the
  // second closes the page.
  for (const back of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
    await openRoute(page, 'About')
    await about.click()
    await alert(page, '离开吗？')
    await expect(page.getByRole('dialog')).toBeVisible()
    await back()
    await expect(page.getByText('离开吗？')).toBeHidden()
    await expect(about).toBeVisible()
    await back()
    await expect(about).toBeHidden()
  }
})
