import type { Page } from '@playwright/test'
import { expect, hold, openApp, settled, test } from './fixtures'

const documents = ['contract.pdf', 'site.png', 'minutes.docx', 'delivery.png', 'invoice.png', 'drawings.zip'].map(
  (fileName, index) => ({ id: index + 1, fileName, filePath: `hengyu/${fileName}`, fileType: fileName.split('.')[1] }),
)
const list = { signedInAs: 'one company', route: 'DocumentFileList', params: { documents } }

/** Far enough that the next page stays, however slowly the mouse moves. */
async function drag(page: Page, [fromX, fromY]: number[], [toX, toY]: number[]) {
  await settled(page)
  await page.mouse.move(fromX, fromY)
  await page.mouse.down()
  await page.mouse.move(toX, toY, { steps: 8 })
  await page.mouse.up()
  // The page moves into its place and takes no other gesture meanwhile.
  await page.waitForTimeout(400)
}

async function doubleTap(page: Page) {
  await settled(page)
  await page.touchscreen.tap(180, 400)
  await page.touchscreen.tap(180, 400)
}

test('pictures are turned, enlarged, seen in full size and saved', async ({ page, service }) => {
  await openApp(page, service, list)
  await page.getByText('delivery.png').click()
  const viewer = page.getByRole('dialog')
  const picture = (name: string) => viewer.locator(`img[src*="${name}"]`)
  await expect(picture('delivery.png')).toBeInViewport()
  await drag(page, [300, 400], [60, 400])
  await expect(picture('invoice.png')).toBeInViewport()
  await expect(picture('delivery.png')).not.toBeInViewport()

  const width = async () => Math.round((await picture('invoice.png').boundingBox())?.width ?? 0)
  await expect.poll(width).toBe(375)
  await doubleTap(page)
  await expect.poll(width).toBe(3 * 375)
  await doubleTap(page)
  await expect.poll(width).toBe(375)

  await expect(picture('invoice.png')).toHaveAttribute('src', /x-oss-process=image%2Fresize%2Cm_mfit%2Cw_750/)
  await page.getByRole('button', { name: '查看原图' }).click()
  await expect(page.getByRole('button', { name: '查看原图' })).toBeHidden()
  await expect(picture('invoice.png')).not.toHaveAttribute('src', /x-oss-process/)

  const save = page.getByRole('button', { name: '保存图片' })
  await hold(page, viewer, save)
  const saved = page.waitForEvent('download')
  await save.click()
  expect((await saved).suggestedFilename()).toBe('invoice.png')
  await expect(page.getByText('保存成功')).toBeVisible()
  await expect(page.getByText('保存图片')).toBeHidden()
  await settled(page)
  await page.touchscreen.tap(180, 400)
  await expect(viewer).toBeHidden()
})

test('a picture in a notice opens in the viewer', async ({ page, service }) => {
  const src = `${service.address}/files/shop-banner-1.png`
  await service.data('/v1/bulletin/:id', {
    title: '集合地点',
    createTime: 0,
    content: `<p>见下图</p><img src="${src}">`,
  })
  await openApp(page, service, { signedInAs: 'one company', route: 'NoticeDetail', params: { item: { id: 1 } } })
  await page.getByRole('button', { name: '查看图片' }).tap()
  await expect(page.getByRole('dialog').locator(`img[src="${src}"]`)).toBeInViewport()
})

test('a PDF shows its pages and counts them', async ({ page, service }) => {
  await openApp(page, service, list)
  await page.getByText('contract.pdf').click()
  await expect(page.getByText('当前第 1 页，共 3 页')).toBeVisible()
  const ink = () =>
    page.evaluate(() => {
      const canvas = document.elementsFromPoint(180, 300).find((each) => each instanceof HTMLCanvasElement)
      const pixels = canvas?.getContext('2d')?.getImageData(0, 0, canvas.width, canvas.height).data
      return pixels?.some((value, index) => index % 4 === 0 && value < 100) ?? false
    })
  await expect.poll(ink).toBe(true)
  await drag(page, [180, 650], [180, 150])
  await expect(page.getByText('当前第 2 页，共 3 页')).toBeVisible()
  await expect.poll(ink).toBe(true)
  await page.mouse.wheel(0, 100)
  await expect(page.getByText('当前第 3 页，共 3 页')).toBeVisible()
})

test('office files open with their whole address or are downloaded, others are refused', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company', route: 'TestComponent' })
  const file = (name: string) => page.getByRole('button', { name, exact: true }).first()
  await file('minutes.docx').click()
  await expect(page.frameLocator('iframe').getByText(/minutes\.docx\?sign=\w+&expires=\d+$/)).toBeVisible()
  await page.keyboard.press('Escape')

  await hold(page, file('materials.xlsx'), page.getByText('是否下载该文件'))
  const download = page.waitForEvent('download')
  await page.getByRole('button', { name: '确定' }).click()
  expect((await download).suggestedFilename()).toBe('materials.xlsx')

  await file('drawings.zip').click()
  await expect(page.getByText('不支持该类型文件预览')).toBeVisible()
})
