import type { Page } from '@playwright/test'
import type { Service } from './fixtures'

export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
export const popup = (page: Page) => page.getByRole('dialog')
export const reason = (page: Page) => popup(page).getByRole('textbox')

/** Draws a line on the area for handwritten signatures. */
export async function sign(page: Page) {
  const area = (await page.getByLabel('手写签名', { exact: true }).boundingBox())!
  await page.mouse.move(area.x + 60, area.y + 60)
  await page.mouse.down()
  await page.mouse.move(area.x + 200, area.y + 120, { steps: 5 })
  await page.mouse.up()
}

/** What the service was asked under a path that ends like this. */
export const sent = async (service: Service, path: string) =>
  (await service.requests()).filter((request) => request.path.endsWith(path))
