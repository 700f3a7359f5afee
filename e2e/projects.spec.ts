import type { Page } from '@playwright/test'
import { press, sent } from './approving'
import { emit, expect, openApp, openPages, test } from './fixtures'

const [finance, boss] = ['林晓雯', '陈志远'] as const
const stored = { Key_Project_List_Change: '1' }

const row = (page: Page, name: string) =>
  page
    .getByRole('button', { name: new RegExp(`^(必填)? ?${name}`) })
    .filter({ visible: true })
    .last()
const card = (page: Page, name: string) => page.getByRole('group', { name })

test('a project loses two members in two visits, and is edited from anywhere', async ({ page, service }) => {
  test.slow()
  await openApp(page, service, { signedInAs: boss, route: 'ProjectList', stored })
  await card(page, '钱塘江大桥北引桥加固工程').tap()
  await press(page, '编辑')
  for (const name of [finance, boss]) {
    await row(page, '项目成员').tap()
    await page.getByRole('checkbox', { name }).tap()
    await press(page, '确认')
  }
  await press(page, '确认提交')
  await press(page, '返回(3)')
  await expect.poll(() => openPages(page)).toEqual(['MainTab', 'ProjectList'])
  const [edit] = (await sent(service, '/v1/project')).filter(({ method }) => method === 'PUT')
  expect((edit!.body as { deleteMemberIds: number[] }).deleteMemberIds).toHaveLength(2)

  await emit(page, 'Notify_Reset_Nav', 'EmployeeTab')
  await page.getByRole('tab', { name: '工作' }).tap()
  await card(page, '钱塘江大桥北引桥加固工程').tap()
  await expect(row(page, '项目成员')).toContainText('4人')
  await press(page, '编辑')
  await page.getByRole('textbox', { name: '项目名称' }).filter({ visible: true }).fill('北引桥二次加固')
  await press(page, '确认提交')
  await press(page, '返回(3)')
  await expect.poll(() => openPages(page)).toEqual(['EmployeeTab', 'ProjectList'])
  await page.goBack()
  await expect(card(page, '北引桥二次加固')).toBeVisible()
})
