import type { Page } from '@playwright/test'
import { expect, openApp, openPages, openRoute, test } from './fixtures'

declare global {
  // What the page under test handed back to its opener.
  var handedBack: unknown[] | undefined
}

test.beforeEach(async ({ page, service }) => {
  await openApp(page, service, { signedInAs: 'one company' })
})

/** Opens a picker as a form does, with a callback among the parameters. */
async function openPicker(page: Page, route: string, callback: string, params: object = {}) {
  await page.waitForFunction(
    ([route, callback, params]) => {
      globalThis.handedBack = undefined
      const take = (...values: unknown[]) => (globalThis.handedBack = values)
      const { openRoute } = globalThis as { openRoute?(name: string, params: object): boolean }
      return openRoute?.(route, { ...params, [callback]: take })
    },
    [route, callback, params] as const,
  )
}
const handedBack = (page: Page) => page.evaluate(() => globalThis.handedBack)
const closed = (page: Page) => expect.poll(() => openPages(page)).toEqual(['MainTab'])
const toast = (page: Page, text: string) => expect(page.getByRole('status')).toHaveText(text)
const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).tap()

/** Taps a row and picks from the menu that it opens. */
async function choose(page: Page, row: string | RegExp, option: string) {
  await tap(page, row)
  await page.getByRole('dialog').getByText(option, { exact: true }).tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

test.describe('approval process', () => {
  test.beforeEach(({ page }) => openPicker(page, 'SelectProgress', 'selectCircuit', { type: 'AUDIT_SCATTERED' }))

  test('is chosen from its template to the last approver, and handed back in the order of the nodes', async ({
    page,
  }) => {
    await tap(page, '确认')
    await toast(page, '请选择审批流程')
    await choose(page, /^审批流程/, '日常付款审批')
    await choose(page, /^4\.总经办/, '陈志远')
    await choose(page, /^2\.工程部/, '周子昂')
    await tap(page, '确认')
    await toast(page, '请选择节点3的审批人')
    await choose(page, /^3\.财务部/, '林晓雯')
    await tap(page, /^抄送/)
    for (const name of ['安可', '陈志远', '包文斌']) await page.getByRole('checkbox', { name }).tap()
    await tap(page, '确定')
    await expect(page.getByRole('button', { name: /^抄送/ })).toContainText('安可等3人')
    await tap(page, '确认')
    await closed(page)
    expect(await handedBack(page)).toMatchObject([
      { name: '日常付款审批', auditors: [{ org: '工程部' }, { org: '财务部' }, { org: '总经办' }] },
      [{ name: '周子昂' }, { name: '林晓雯' }, { name: '陈志远' }],
      [{ name: '安可' }, { name: '包文斌' }, { name: '陈志远' }],
    ])
  })

  test('a half-made choice is left only after a question, whichever way back', async ({ page }) => {
    const question = page.getByText('所选流程未保存，确定返回吗？')
    await choose(page, /^审批流程/, '日常付款审批')
    await choose(page, /^2\.工程部/, '周子昂')
    for (const back of [() => tap(page, '返回'), () => page.keyboard.press('Escape'), () => page.goBack()]) {
      await back()
      await tap(page, '取消')
      await expect(question).toHaveCount(0)
      await expect(page.getByRole('button', { name: /^2\.工程部/ })).toContainText('周子昂')
    }
    await page.goBack()
    await tap(page, '确定')
    await closed(page)
    expect(await handedBack(page)).toBeUndefined()
  })

  test('what cannot be used leaves the earlier choice', async ({ page, service }) => {
    const template = page.getByRole('button', { name: /^审批流程/ })
    await choose(page, /^审批流程/, '日常付款会签')
    await choose(page, /^2\.财务部/, '韩梅')
    await tap(page, /^3\.行政人事部/)
    await toast(page, '该节点未配置审批人')
    await choose(page, /^审批流程/, '日常付款备案')
    await toast(page, '暂无审批节点')
    await service.next('/v1/process/setting', { reply: { code: 500, msg: '服务繁忙' } })
    await template.tap()
    await toast(page, '服务繁忙')
    await expect(template).toContainText('日常付款会签')
    await expect(page.getByRole('button', { name: /^2\.财务部/ })).toContainText('韩梅')

    await choose(page, /^审批流程/, '日常付款直接审批')
    await expect(page.getByRole('button', { name: /^2\.总经办/ })).toContainText('请选择')
  })
})

interface Search {
  /** The callback that gets the hit. */
  callback: string
  path: string
  text: string
  hit: string
  none: string
  /** What a search without text is told. */
  blank?: string
  params?: object
}

const searches: Record<string, Search> = {
  SearchContract: {
    callback: 'selectContract',
    path: '/v1/contract/search',
    params: { contractType: 'PAY' },
    text: '钢材',
    hit: '海宁物流中心地坪工程钢材采购合同',
    none: '没有搜索到相关合同',
  },
  SearchProject: {
    callback: 'selectProject',
    path: '/v1/project/search',
    blank: '请输入项目名称',
    text: '小学',
    hit: '余杭第四小学扩建工程',
    none: '没有搜索到相关项目',
  },
  SearchContact: {
    callback: 'selectContact',
    path: '/v1/contact/list',
    blank: '请输入联系人名称',
    text: '钢材',
    hit: '杭州宏泰钢材有限公司',
    none: '没有搜索到相关联系人',
  },
}
for (const [route, { callback, path, text, hit, none, blank, params }] of Object.entries(searches)) {
  test(`${route} finds, misses, fails and recovers, and asks once for each search`, async ({ page, service }) => {
    await openPicker(page, route, callback, params)
    const field = page.getByRole('textbox')
    const asked = async () => (await service.requests()).filter((request) => request.path === path).length
    const search = async (text: string) => {
      const before = await asked()
      await field.fill(text)
      await page.getByRole('button', { name: '搜索' }).click()
      await expect.poll(asked).toBe(before + 1)
    }
    await field.click()
    await page.getByRole('button', { name: '搜索' }).click()
    if (blank) await toast(page, blank)
    expect(await asked()).toBe(0)

    await search(text)
    await expect(page.getByText(hit)).toBeVisible()
    await search('没有这个')
    await toast(page, none)
    await service.next(path, { reply: { code: 500, msg: '服务繁忙' } })
    await search(text)
    await toast(page, '服务繁忙')
    await search(text)
    // The field still has the focus: picking is no search.
    await field.click()
    await page.getByText(hit).click()
    await closed(page)
    expect(await handedBack(page)).toMatchObject([{ name: hit }])
    expect(await asked()).toBe(4)
  })
}

test('a list that the form brought is searched by name and pinyin while typing', async ({ page }) => {
  const listData = [
    { id: 1, name: '良渚文化村景观提升工程', shortName: '良渚景观' },
    { id: 2, name: '余杭第四小学扩建工程', shortName: '余杭四小绿地' },
  ]
  await openPicker(page, 'ProjectSearchView', 'selectProject', { listData })
  const row = (name: string) => page.getByRole('button', { name })
  const field = page.getByPlaceholder('请输入搜索关键字')
  await field.fill('SiXiaoLv')
  await expect(row('良渚景观')).toHaveCount(0)
  await expect(row('余杭四小绿地')).toBeVisible()
  await field.fill('kuojian')
  await expect(page.getByText('无搜索结果')).toBeVisible()
  await field.fill(' ')
  await expect(row('余杭四小绿地')).toBeVisible()
  await field.fill('文化')
  await row('良渚景观').tap()
  await closed(page)
  expect(await handedBack(page)).toMatchObject([listData[0]])
})

test('a branch is picked, or typed when the list does not have it', async ({ page }) => {
  await openRoute(page, 'TestComponent')
  const branch = page.getByRole('button', { name: /^开户支行/ })
  await choose(page, /^开户行/, '中国银行')
  const field = page.getByPlaceholder('请输入分行名称')
  await branch.tap()
  await field.fill(' ')
  await tap(page, '保存')
  await toast(page, '请输入分行名称')
  await field.fill('城西')
  await tap(page, '中国银行杭州城西支行')
  await expect(branch).toContainText('中国银行杭州城西支行')
  await branch.tap()
  await field.fill('西溪支行')
  await tap(page, '保存')
  await expect(branch).toHaveText('开户支行西溪支行')
})

test('every colleague who is ticked receives a copy, in sight or not; a roster that fails changes nothing', async ({
  page,
  service,
}) => {
  const before = [{ id: -1, name: '安可' }]
  const person = (name: string) => page.getByRole('checkbox', { name })
  await service.next('/v1/employee/roster/v2', { status: 500 })
  await openPicker(page, 'SelectCopyPerson', 'selectCopy', { hasSelectedCopy: before })
  await expect(page.getByRole('button', { name: '重新加载' })).toBeVisible()
  await tap(page, '确定')
  expect(await handedBack(page)).toEqual([before])

  await service.next('/v1/employee/roster/v2', { status: 500 })
  await openPicker(page, 'SelectCopyPerson', 'selectCopy')
  await tap(page, '重新加载')
  await person('安可').tap()
  const field = page.getByRole('textbox')
  await field.fill('ZENG')
  await person('曾雅琪').tap()
  await expect(person('安可')).toHaveCount(0)
  await field.fill('zengzeng')
  await expect(page.getByText('没有相关数据')).toBeVisible()
  await tap(page, '确定')
  expect(await handedBack(page)).toMatchObject([[{ name: '安可' }, { name: '曾雅琪' }]])
})

test('the row of a form leads from the template to its approvers', async ({ page }) => {
  await openRoute(page, 'TestComponent')
  const row = page.getByRole('button', { name: /^必填.*审批流程/ })
  await choose(page, /^必填.*审批流程/, '报销直接审批')
  await choose(page, /^2\.总经办/, '陈志远')
  await tap(page, '确认')
  await expect(row).toContainText('报销直接审批')
})
