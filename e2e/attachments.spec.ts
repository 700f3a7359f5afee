/*
 * Drives the two picture upload pages in a browser: adding pictures, viewing and removing them,
 * and handing the result back to the form. A test signs in, opens an upload page through the app's
 * global `openRoute` and picks files; where it then leaves the page, it reads what the form's
 * callback was given. That callback lives inside the page, so its calls are gathered in a global
 * array there, which opening another upload page empties. Slow or refused uploads come from a
 * route on the upload request, which has to be in place before files are picked.
 */
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { expect, openApp, openPages, test } from './fixtures'

const demoFile = (name: string) => join(__dirname, '../local-service/files', name)
/**
 * The label is 查看 followed by the file name, so `slice(2)` turns "查看site.png" into "site.png".
 * Names come in document order, which is what the tests on order rely on.
 */
const shown = (page: Page) =>
  page
    .getByLabel(/^查看/)
    .evaluateAll((pictures) => pictures.map((picture) => picture.getAttribute('aria-label')?.slice(2)))

/** Opens an upload page as a form does. What the form gets back is kept for `handedBack`. */
async function openUploads(page: Page, route: string, params: object) {
  // The app puts `openRoute` on the global object in its own time, and a call before that would
  // throw.
  await page.waitForFunction(() => 'openRoute' in globalThis)
  await page.evaluate(
    ([name, given]) => {
      // The callback is made inside the page because a function can't be passed through
      // `page.evaluate`. Its rest parameter keeps the arguments of one call together, so
      // `handedBack` nests as calls, then arguments, then items.
      const app = globalThis as unknown as { openRoute(name: unknown, params: object): boolean; handedBack: unknown[] }
      app.handedBack = []
      app.openRoute(name, { ...given, getHasUploadFiles: (...files: unknown[]) => app.handedBack.push(files) })
    },
    [route, params] as const,
  )
}
const handedBack = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as { handedBack: { response?: object }[][][] }).handedBack)

async function pick(page: Page, files: Parameters<Page['setInputFiles']>[1], row = '从相册中选取') {
  await page.getByLabel('添加图片').tap()
  // The wait begins before the tap. Begun afterwards, it could miss a chooser that opens at once.
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: row }).tap()
  await (await chooser).setFiles(files)
}

test('three pictures arrive in the order of their replies, a refused one tells why', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company' })
  await openUploads(page, 'NewUploadFile', { hasUpLoadFiles: [] })
  // The promise runs its executor at once, so `arrive` is already the real resolver when the route
  // below is set.
  let arrive = () => {}
  const slow = new Promise<void>((done) => (arrive = done))
  await page.route('**/oss/corp/base64', async (route) => {
    const { originalFilename } = route.request().postDataJSON() as { originalFilename: string }
    // The refusal is an ordinary HTTP reply with an error code in its body, so the page has to
    // read the body to notice it.
    if (originalFilename === 'invoice.png') return route.fulfill({ json: { code: 500, msg: '存储空间不足' } })
    if (originalFilename === 'site.png') await slow
    return route.fallback()
  })
  await pick(page, ['site.png', 'invoice.png', 'delivery.png'].map(demoFile))
  await expect(page.getByText('存储空间不足')).toBeVisible()
  await expect.poll(() => shown(page)).toEqual(['delivery.png'])
  await expect(page.getByLabel('加载中')).toBeVisible()
  arrive()
  await expect.poll(() => shown(page)).toEqual(['delivery.png', 'site.png'])
  await expect(page.getByLabel('加载中')).toHaveCount(0)

  await page.getByLabel('查看site.png').tap()
  await expect(page.getByRole('dialog')).toBeVisible()
  await page.getByRole('dialog').tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await page.getByRole('button', { name: '返回' }).tap()
  await expect.poll(() => openPages(page)).toEqual(['MainTab'])
  // `[2]` says two things: the callback ran once, and its first argument held two pictures,
  // without the refused one.
  expect((await handedBack(page)).map(([items]) => items.length)).toEqual([2])
})

test('the back key leaves no picture behind that is still on its way', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company' })
  await openUploads(page, 'NewUploadFile', { hasUpLoadFiles: [] })
  let arrive = () => {}
  const slow = new Promise<void>((done) => (arrive = done))
  await page.route('**/oss/corp/base64', async (route) => {
    await slow
    return route.fallback()
  })
  await pick(page, [demoFile('site.png')])
  await expect(page.getByLabel('加载中')).toBeVisible()
  // The menu for choosing a source has to be gone first, so that Escape reaches the page and not
  // the menu.
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: '取消' }).tap()
  // The reply is let through after 取消 has kept the page open. The picture then still arrives and
  // is handed back with the rest.
  arrive()
  await expect.poll(() => shown(page)).toEqual(['site.png'])
  await page.getByRole('button', { name: '返回' }).tap()
  await expect.poll(() => openPages(page)).toEqual(['MainTab'])
  expect((await handedBack(page)).map(([items]) => items.length)).toEqual([1])
})

test('the largest picture passes, one byte more is refused before anything is sent', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company' })
  await openUploads(page, 'NewUploadFile', { hasUpLoadFiles: [] })
  // A browser can't make these smaller: they are no pictures inside.
  const file = (size: number) => ({ name: `${size}.heic`, mimeType: 'image/heic', buffer: Buffer.alloc(size, 1) })
  // The limit is 10 × 1024 × 1024 = 10,485,760 bytes. This file has one more, and the list of
  // requests is read before the second pick, whose upload would show up in it.
  await pick(page, file(10_485_761))
  await expect(page.getByText('图片大小超过限制')).toBeVisible()
  expect((await service.requests()).filter(({ path }) => path.startsWith('/oss'))).toEqual([])
  await pick(page, file(10_485_760))
  await expect.poll(() => shown(page), { timeout: 30_000 }).toEqual(['10485760.heic'])
})

test('an edit learns what was added and removed, also by the back key', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company' })
  // `stored` has an id, whereas `earlier` is an upload from the same edit and still listed in
  // `addFile`. Removing them therefore differs: `earlier` just leaves the added files, while
  // `stored` has to be reported as deleted with id 7.
  const stored = { id: 7, fileName: '现场照片.png', filePath: 'hengyu/site.png', fileType: 'png' }
  const earlier = { resource: 'earlier', filename: 'earlier.png' }
  await openUploads(page, 'EditUploadFile', {
    hasUpLoadFiles: [{ response: stored }, { response: earlier }],
    addFile: [earlier],
    deleteFile: [],
  })
  await pick(page, demoFile('delivery.png'), '拍照')
  await expect.poll(() => shown(page)).toHaveLength(3)
  await page.getByLabel('删除earlier.png').tap()
  await page.getByLabel('删除现场照片.png').tap()
  await page.keyboard.press('Escape')
  await expect.poll(() => openPages(page)).toEqual(['MainTab'])
  // A second press after the page has closed must not hand the files back again: `calls` is
  // matched below as an array of exactly one call.
  await page.keyboard.press('Escape')

  const calls = await handedBack(page)
  // A picture taken by 拍照 doesn't keep the name delivery.png but gets one of five word characters.
  const camera = expect.stringMatching(/^\w{5}\.png$/) as unknown
  expect(calls).toMatchObject([[[{ response: { filename: camera } }], [{ filename: camera }], [{ id: 7 }]]])
  expect(calls[0][1]).toHaveLength(1)
})
