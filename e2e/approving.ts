import type { Browser, Page } from '@playwright/test'
import { tidy } from '../src/service/tidy'
import { expect, openApp, openPages, settled } from './fixtures'
import type { Service } from './fixtures'

export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
export const popup = (page: Page) => page.getByRole('dialog')
export const reason = (page: Page) => popup(page).getByRole('textbox')

/** An approver finds the document among those that wait, and decides on its page. */
export async function decide(browser: Browser, service: Service, who: string, row: RegExp, decision: string) {
  const page = await browser.newPage()
  await openApp(page, service, { signedInAs: who })
  await page.getByRole('tab', { name: /^\d+ 审批$/ }).tap()
  await page.getByRole('button', { name: row }).filter({ visible: true }).last().tap()
  await page.getByRole('button', { name: decision, exact: true }).tap()
  await popup(page).getByRole('textbox').fill('请补充说明')
  await popup(page).getByRole('button', { name: '确定' }).tap()
  await expect.poll(async () => (await openPages(page))?.length).toBe(1)
  await page.close()
}

/** Draws a line on the area for handwritten signatures. */
export async function sign(page: Page) {
  const area = (await page.getByLabel('手写签名', { exact: true }).boundingBox())!
  await settled(page)
  await page.mouse.move(area.x + 60, area.y + 60)
  await page.mouse.down()
  await page.mouse.move(area.x + 200, area.y + 120, { steps: 5 })
  await page.mouse.up()
}

/** What the service was asked under a path that ends like this. */
export const sent = async (service: Service, path: string) =>
  (await service.requests()).filter((request) => request.path.endsWith(path))

interface Row {
  id: number
  objectId: number
  title: string
}

/** What the service answers this person, as the app reads it, and the runs that stand in his approval lists. */
export async function recordsOf(service: Service, who: string) {
  const { token } = JSON.parse(await service.login(who)) as { token: { accessToken: string } }
  const headers = { authorization: `Bearer ${token.accessToken}`, 'content-type': 'application/json' }
  const read = async <Data>(path: string, sent?: RequestInit) => {
    const reply = await fetch(`${service.address}/mapi${path}`, { headers, ...sent })
    return tidy(((await reply.json()) as { data: Data }).data)
  }
  const post = (path: string, body: object) => read(path, { method: 'POST', body: JSON.stringify(body) })
  const filed = async (type: string, title: string) => {
    const lists = ['starterv2', 'auditor', 'auditor/historyv2'].map((list) =>
      read<{ list: Row[] }>(`/v1/process/page/${list}?pageNum=1&pageSize=999&type=${type}`),
    )
    const rows = (await Promise.all(lists)).flatMap(({ list }) => list)
    return rows.find((row) => row.title.includes(title))!
  }
  return { read, post, filed }
}

/** Picks a template in the menu that is open, and then an approver for each of its nodes. */
export async function chooseApprovers(page: Page, template: string, approvers: Record<string, string>) {
  const fromMenu = async (text: string) => {
    await popup(page).getByText(text, { exact: true }).click()
    await expect(popup(page)).toHaveCount(0)
  }
  await fromMenu(template)
  for (const [node, name] of Object.entries(approvers)) {
    await page.getByRole('button', { name: new RegExp(`^${node}`) }).click()
    await fromMenu(name)
  }
  await press(page, '确认')
}

/** An approver finds the document among those that wait, and agrees to it on its page. */
export const agree = (browser: Browser, service: Service, who: string, document: RegExp) =>
  decide(browser, service, who, document, '同意')
