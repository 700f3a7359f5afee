/*
 * Tests the loan pages from the application to its progress, and the way to a credit report for
 * somebody without a loan. press and toast take the last match, so that the newest page or message
 * is meant when several are in the document.
 */
import type { Page } from '@playwright/test'
import { sent } from './approving'
import { expect, fromAlbum, openApp, openPages, shown, test } from './fixtures'

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().tap()
const toast = (page: Page) => page.getByRole('status').last()

test('a mortgage loan is applied for with pictures of all papers', async ({ page, service }) => {
  // Triples the time limit, as four groups of pictures are uploaded one after the other.
  test.slow()
  await openApp(page, service, { signedInAs: '林晓雯', route: 'VarloPage' })
  await press(page, /^我有房产/)
  await press(page, '提交申请')
  await expect(toast(page)).toHaveText('请上传个人征信报告')
  const groups = ['个人征信报告', '银行流水', '房产证', '营业执照']
  // The index picks the upload button, so the names must stand in the order of the groups on the
  // page.
  for (const [index, group] of groups.entries()) {
    await page.getByRole('button', { name: '添加附件' }).nth(index).tap()
    await fromAlbum(page, 'site.png', 'invoice.png')
    await expect(shown(page, `上传${group}(2/50)`)).toBeVisible()
  }
  // The service refuses the first complete application. Nothing is uploaded again afterwards, so
  // the page has to keep its pictures for the next try.
  await service.next('/v1/loan', { method: 'POST', reply: { code: 'E1', msg: '系统繁忙，请稍后再试' } })
  await press(page, '提交申请')
  await expect(toast(page)).toHaveText('系统繁忙，请稍后再试')
  await page.getByRole('button', { name: '提交申请' }).dblclick()
  await expect(page.getByText('申请成功，请耐心等待审批')).toBeVisible()
  const applications = (await sent(service, '/v1/loan')).filter(({ method }) => method === 'POST')
  // One request is the refused one and the other comes from the double click, whose second click
  // must not apply again.
  expect(applications).toHaveLength(2)
  // Index 1 is the accepted application. Of the two pictures in a group, just the first is marked
  // as the cover.
  expect(applications[1]?.body).toMatchObject({
    type: 'MORTGAGE',
    creditDocuments: [
      { fileType: 'png', cover: true },
      { fileType: 'png', cover: false },
    ],
  })

  await press(page, /^返回\(/)
  await expect(page.getByRole('tab', { name: '进度' })).toHaveAttribute('aria-selected', 'true')
  await expect(shown(page, '资料待审核')).toBeVisible()
  await page.getByRole('tab', { name: '资料' }).tap()
  await expect(shown(page, '房产证 (2/50)')).toBeVisible()
  await press(page, 'site.png')
  await expect(page.getByRole('dialog', { name: '查看图片' })).toBeVisible()
  await page.keyboard.press('Escape')
  await press(page, '返回')
  await expect.poll(() => openPages(page)).toEqual(['MainTab', 'VarloPage'])
  await expect(page.getByRole('button', { name: /资料待审核/ })).toHaveCount(3)
})

test('who has no loan yet can apply for one, and finds where a credit report is to be had', async ({
  page,
  service,
}) => {
  await openApp(page, service, { signedInAs: '陈志远', route: 'VarloPage' })
  await expect(shown(page, '您还没有任何贷款记录，贷一笔试试？')).toBeVisible()
  await press(page, /^我有信用/)
  await page.getByRole('link', { name: '去哪里查征信?' }).tap()
  await expect(shown(page, '武汉征信查询网点')).toBeVisible()
  // Latin capitals must find an entry in a Chinese list, and narrow it down to one.
  await page.getByRole('textbox').last().fill('WANGJIA')
  await expect(page.getByRole('button', { name: '立即联系' })).toHaveCount(1)
  await press(page, '立即联系')
  await expect(page.getByRole('dialog').getByRole('button')).toHaveCount(7)
})
