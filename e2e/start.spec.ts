/*
 * Starts the app on different contents of the device's storage and compares the names of the pages
 * that then lie open, the lowest first. The remaining tests put a page on top of MainTab: one
 * checks that the address stays bare, the other that a page can be loaded again after its script
 * failed.
 */
import { expect, openApp, openPages, openRoute, test } from './fixtures'

/**
 * Both tokens are there, but the status is still CAPTCHA: a start with this user has to end at
 * LoginIndex.
 */
const halfway = JSON.stringify({ id: 7, status: 'CAPTCHA', token: { accessToken: 'a', refreshToken: 'r' } })

test('the first page follows from what the device has kept', async ({ page, service }) => {
  const user = await service.login('one company')
  // Clears the storage before filling it, so that nothing of an earlier start counts, and reloads
  // because the app has to begin anew with these entries.
  const startWith = async (kept: Record<string, string | undefined>) => {
    await page.evaluate((entries) => {
      localStorage.clear()
      for (const [key, value] of Object.entries(entries)) if (value !== undefined) localStorage.setItem(key, value)
    }, kept)
    await page.reload()
    await expect.poll(() => openPages(page)).toHaveLength(1)
    return openPages(page)
  }
  await openApp(page, service)
  expect(await startWith({})).toEqual(['WelcomeGuide'])
  expect(await startWith({ user_data: user })).toEqual(['WelcomeGuide'])
  expect(await startWith({ Key_First_EntryAPP: '1' })).toEqual(['LoginIndex'])
  expect(await startWith({ Key_First_EntryAPP: '1', user_data: '' })).toEqual(['LoginIndex'])
  expect(await startWith({ Key_First_EntryAPP: '1', user_data: halfway })).toEqual(['LoginIndex'])
  expect(await startWith({ Key_First_EntryAPP: '1', user_data: user })).toEqual(['MainTab'])

  // The list holds one token: the five starts that ended at the guide or the login must not have
  // asked for the profile.
  const { accessToken } = (JSON.parse(user) as { token: { accessToken: string } }).token
  const profile = (await service.requests()).filter(({ path }) => path === '/v1/personal/info/v2')
  expect(profile.map(({ token }) => token)).toEqual([accessToken])
})

test('a page opens by its route, and no address gives away what it was opened with', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company' })
  await openRoute(page, 'ResetPassword', { phone: '13800000001', captcha: 'X7K2P9' })
  expect(await openPages(page)).toEqual(['MainTab', 'ResetPassword'])
  expect(page.url()).toBe(`${service.address}/`)
  await page.keyboard.press('Escape')
  expect(await openPages(page)).toEqual(['MainTab'])
})

test('a page whose code does not come can be asked for again', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company' })
  await expect.poll(() => openPages(page)).toEqual(['MainTab'])
  await page.route('**/*', (route) => (route.request().resourceType() === 'script' ? route.abort() : route.fallback()))
  await openRoute(page, 'TestComponent')
  await expect(page.getByText('网络突然开小差了')).toBeVisible()
  // The retry needs its script, so the handler has to go before the button is tapped.
  await page.unroute('**/*')
  await page.getByRole('button', { name: '重新加载' }).tap()
  await expect(page.getByText('确认提交')).toBeVisible()
})
