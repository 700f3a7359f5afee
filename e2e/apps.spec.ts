/*
 * Works with the apps on the home page: arranging them, opening them, and starting from them with
 * photographed invoices. The tiles are read as one ordered list, and the route is checked as the
 * stack of open pages. Arrangements are verified after a reload and after a change of company, so
 * they must have been kept and kept apart. Gestures that Playwright lacks are sent as raw touch
 * events.
 */
import type { Page } from '@playwright/test'
import { expect, fromAlbum, openApp, openPages, test } from './fixtures'

/** Pages under the one in sight stay in the document. */
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true })
/**
 * Compares the whole stack from the bottom up, so a page opened twice or left behind fails as
 * well. It polls because pages come and go with a delay.
 */
const isAt = (page: Page, ...pages: string[]) => expect.poll(() => openPages(page)).toEqual(pages)
const homeApps = (page: Page) => page.getByRole('group', { name: '我的应用' }).getByRole('button')

async function middle(page: Page, label: string) {
  const box = await shown(page, label).first().boundingBox()
  if (!box) throw new Error(`${label} is out of sight`)
  // The point is centred across the label but lies on its upper edge.
  return { x: box.x + box.width / 2, y: box.y }
}

/** Holds an app until it can be moved, and drops it on the place of another. */
async function drag(page: Page, name: string, onto: string) {
  const from = await middle(page, name)
  // Both places are measured before the touch begins: the finger goes to where the other app was
  // then, even if tiles move meanwhile.
  const to = await middle(page, onto)
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', from)
  await page.waitForTimeout(500)
  for (let step = 1; step <= 10; step++) {
    // Ten equal steps: from x 50 to x 250 the finger advances 20 at a time. A single jump would
    // not look like a drag.
    await touch('touchMove', { x: from.x + ((to.x - from.x) * step) / 10, y: from.y + ((to.y - from.y) * step) / 10 })
    await page.waitForTimeout(20)
  }
  await touch('touchEnd')
  // The app glides into its place.
  await page.waitForTimeout(500)
}

test('apps are arranged, kept over a restart, and right again in another company', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'two companies' })
  const types = [
    '备用金借支',
    '项目付款',
    '费用报销',
    '差旅报销',
    '材料采购',
    '劳务结算',
    '投标保证金',
    '工程收款',
    '资金调拨',
    '日常报销',
    '小额付款',
    '零星支出',
    '会签付款',
  ]
  // Given an array, the check covers the number of tiles and their order.
  await expect(homeApps(page)).toHaveText([...types, '全部功能'])

  await shown(page, '全部功能').tap()
  await shown(page, '管理').tap()
  await page.getByLabel('移除项目付款').tap()
  await shown(page, '进项发票').tap()
  // The code for dragging comes a moment after the page, and a slow browser may drop an app beside its place.
  await expect(async () => {
    // If the order is not right yet, the whole drag is repeated with places measured afresh.
    await drag(page, '备用金借支', '差旅报销')
    const [before, moved, after] = await Promise.all(
      ['差旅报销', '备用金借支', '材料采购'].map((name) => middle(page, name)),
    )
    expect(before!.x).toBeLessThan(moved!.x)
    expect(moved!.x).toBeLessThan(after!.x)
  }).toPass()
  await shown(page, '完成').tap()
  await isAt(page, 'MainTab')
  // Without 项目付款 the list began 备用金借支, 费用报销, 差旅报销. The drag puts the first behind the third, the
  // rest follows from 材料采购 on, and the added app stands last before 全部功能.
  const arranged = ['费用报销', '差旅报销', '备用金借支', ...types.slice(4), '进项发票', '全部功能']
  await expect(homeApps(page)).toHaveText(arranged)
  await page.reload()
  await expect(homeApps(page)).toHaveText(arranged)

  const enter = async (company: string) => {
    await page.getByRole('button', { name: /切换企业/ }).tap()
    await shown(page, company).tap()
  }
  await enter('杭州栖木装饰工程有限公司')
  const others = ['备用金借支', '费用报销', '主材采购', '工费结算', '客户收款', '进项发票', '全部功能']
  // The other company starts from its own types: neither the removal nor the drag made above may
  // show here.
  await expect(homeApps(page)).toHaveText(others)
  await page.reload()
  await expect(homeApps(page)).toHaveText(others)
  await enter('浙江衡屿建设工程有限公司')
  await expect(homeApps(page)).toHaveText(arranged)
})

test('an app that is opened joins the home page, in front', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company' })
  await shown(page, '全部功能').tap()
  await expect(page.getByRole('group', { name: '企业管理' })).toHaveText('员工管理3')
  // The first app is opened again at the end on purpose. After two rounds the order is 开票信息, 用章申请,
  // and the third must neither move nor double an app that is already there.
  for (const [name, route] of [
    ['用章申请', 'StampApplyList'],
    ['开票信息', 'InvoiceInfoList'],
    ['用章申请', 'StampApplyList'],
  ]) {
    await shown(page, name).tap()
    await isAt(page, 'MainTab', 'WorkAllApp', route)
    await page.keyboard.press('Escape')
  }
  await page.keyboard.press('Escape')
  // Fourteen tiles in all: three are named, and the other eleven need only have some text.
  await expect(homeApps(page)).toHaveText(['开票信息', '用章申请', '备用金借支', ...Array<RegExp>(11).fill(/./)])
  await shown(page, '资金调拨').tap()
  await isAt(page, 'MainTab', 'NewTransferBill')
})

test('an area without a tab of its own opens from the page of all apps, and leads back', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company' })
  await shown(page, '全部功能').tap()
  const more = page.getByRole('group', { name: '更多' })
  await more.getByText('经营概览').tap()
  await expect(shown(page, '账户余额（元）')).toBeVisible()
  await isAt(page, 'MainTab', 'WorkAllApp', 'BossHomePage')
  // The page beneath can have a back button too, so the last one is taken.
  await page.getByRole('button', { name: '返回' }).last().tap()
  await isAt(page, 'MainTab', 'WorkAllApp')
  // The company has a type of documents of this name too.
  await more.getByText('备用金借支').tap()
  await isAt(page, 'MainTab', 'WorkAllApp', 'NewBusinessPay')
})

test('an invoice is photographed from the top bar and checked', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company' })
  // The reply counts as a success but contains no invoice, so its message has to be shown. It
  // applies to the next request only, and the second photo is read normally.
  await service.next('/ocr/finance/v2', { reply: { code: 200, data: [], msg: '图片不清晰' } })
  await shown(page, '查发票').tap()
  await fromAlbum(page, 'invoice.png')
  await expect(shown(page, '图片不清晰')).toBeVisible()
  await shown(page, '查发票').tap()
  await fromAlbum(page, 'invoice.png')
  await isAt(page, 'MainTab', 'ReceiptCheckList')
  const checks = (await service.requests()).filter(({ path }) => path === '/v1/invoice/valid/batch')
  // One request for both photos: the unreadable one led to no check, and the three invoices found
  // in the other are checked together, each with the same picture attached.
  expect(checks).toMatchObject([
    { body: Array(3).fill({ source: 'DISTINGUISH', documents: [{ fileName: '发票.png', fileType: 'png' }] }) },
  ])
})

test('a claim kept among the home apps begins with its invoices: by photo, then by hand', async ({ page, service }) => {
  const { userId } = JSON.parse(await service.login('one company')) as { userId: number }
  const dragData = [{ name: '垫款报销', icon: 'dkbx', key: 'Cost_Key' }]
  // The arrangement is stored together with the user it belongs to, so the test signs in once
  // beforehand to learn the id.
  const kept = { dragData, billData: [], defaultData: [], userId, touch: true }
  await openApp(page, service, { signedInAs: 'one company', stored: { Work_CompleteApp_Key: JSON.stringify(kept) } })
  // The company's document types move the tiles when they come.
  await expect(shown(page, '备用金借支')).toBeVisible()
  await shown(page, '垫款报销').tap()
  // The failed reading must leave the choice open, so that the type can still be picked by hand
  // afterwards.
  await service.next('/ocr/finance', { reply: { code: 500, msg: '识别服务繁忙', data: null } })
  await shown(page, '智能录入发票').tap()
  await fromAlbum(page, 'invoice.png')
  await expect(shown(page, '识别服务繁忙')).toBeVisible()
  await shown(page, '选择发票类型').tap()
  await shown(page, '行程单').tap()
  await shown(page, '确定').tap()
  // The form lies directly on the home page: the step with the invoices leaves no page of its own
  // beneath it.
  await isAt(page, 'MainTab', 'NewMultipleExpense')
})
