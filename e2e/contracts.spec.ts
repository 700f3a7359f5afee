/*
 * Follows one contract through its life: finance files it, the boss agrees, files a payment under
 * it and changes its budget. The steps form a single long test because each builds on the records
 * left by the one before. Page helpers fill the forms, while contractNamed and sent look at the
 * service directly, to check who can read the contract and what was sent.
 */
import type { Page } from '@playwright/test'
import { decide, popup, press, recordsOf, sent } from './approving'
import { expect, hold, openApp, openPages, openRoute, shown, test } from './fixtures'
import type { Service } from './fixtures'

const [finance, boss, employee] = ['林晓雯', '陈志远', '周子昂'] as const
const stored = { Key_Contract_List_Change: '1', Key_Project_List_Change: '1' }

const input = (page: Page, name: string) => page.getByRole('textbox', { name }).filter({ visible: true })
/**
 * The name goes into a pattern as it is, so callers may pass pattern syntax, and a dot fits any
 * character. The optional beginning allows for required fields, whose name starts with 必填.
 */
const row = (page: Page, name: string) =>
  page
    .getByRole('button', { name: new RegExp(`^(必填)? ?${name}`) })
    .filter({ visible: true })
    .last()
/** As long as a menu slides out it takes the focus back: what is typed by then could miss its field. */
async function choose(page: Page, name: string) {
  await popup(page).getByText(name, { exact: true }).tap()
  await expect(popup(page)).toHaveCount(0)
}
const card = (page: Page, name: string) => page.getByRole('group', { name })

async function addPlan(page: Page, title: string, amount: string) {
  await press(page, '新增')
  await input(page, '收付款条件').first().fill(title)
  await input(page, '收付款金额（元）').fill(amount)
  await press(page, '保存')
  // Waits until the plan is listed, so that the next one isn't begun while the form is still open.
  await expect(shown(page, title)).toBeVisible()
}

/**
 * Chooses the approval flow and the boss as approver, but submits nothing; the caller does that.
 */
async function file(page: Page, form: string) {
  await row(page, '审批流程').tap()
  await choose(page, `${form}直接审批`)
  await row(page, '2.总经办').tap()
  await choose(page, boss)
}

/** What is sent there arrives, its answer does not. */
const loseAnswer = (page: Page, address: string) =>
  page.route(address, async (call) => {
    // Reads of the same address go through untouched.
    if (call.request().method() !== 'POST') return call.continue()
    // Waits for the service's response before the abort, so the record exists by the time the page
    // sees a failure. The route has no limit: later posts from this page lose their answers too.
    await call.fetch()
    await call.abort()
  })

async function agree(page: Page) {
  await press(page, '同意')
  await popup(page).getByRole('button', { name: '确定' }).tap()
}

/**
 * Reads as the given person, so undefined can mean that this person isn't allowed to see the
 * contract.
 */
const contractNamed = async (service: Service, who: string, name: string) => {
  const { read } = await recordsOf(service, who)
  const { list } = await read<{ list: { id: number; name: string }[] }>('/v1/contract/page/common?pageSize=99')
  return list.find((contract) => contract.name === name)
}

// Without this limit, an action that finds nothing would use up the whole time of the test.
test.use({ actionTimeout: 15_000, strict: true })

test('a contract is filed, agreed, paid by and changed', async ({ browser, page: clerk, service }) => {
  test.slow()
  // Holds the page of whoever is at work: finance at first, later the boss in a context of their
  // own.
  let page = clerk
  await openApp(page, service, { signedInAs: finance, route: 'ContractList', stored })
  await press(page, '+新增合同')
  await input(page, '合同名称').fill('食堂改造工程合同')
  await input(page, '合同简称').fill('食堂改造')
  await input(page, '合同金额（元）').fill('120,000')
  await row(page, '收付款类型').tap()
  await choose(page, '付款')
  await row(page, '合同分类').tap()
  await press(page, '新增子分类')
  await popup(page).getByRole('textbox').fill('厨房设备')
  await loseAnswer(page, '**/v1/contract/label/label')
  await popup(page).getByRole('button', { name: '确定' }).dblclick()
  // The new category can be chosen although its answer was lost and the button was clicked twice.
  await press(page, '厨房设备')
  await row(page, '合同预算').tap()
  // The two plans add up to the contract's amount: 50000 + 70000 = 120000.
  await addPlan(page, '首付款', '50000')
  await addPlan(page, '尾款', '70000')
  await page.goBack()
  await expect(row(page, '合同预算')).toContainText('2个合同预算')
  await row(page, '查阅权限').tap()
  await page.getByRole('checkbox', { name: '财务部' }).tap()
  await press(page, '确定')
  await page.getByRole('tab', { name: '所属项目' }).tap()
  await page.getByPlaceholder('请输入项目名称').fill('小学')
  await page.getByPlaceholder('请输入项目名称').press('Enter')
  await shown(page, '余杭四小').tap()
  await page.getByRole('tab', { name: '审批流程' }).tap()
  await file(page, '合同')
  await press(page, '提交审批')
  await expect(popup(page)).toContainText('提交成功')

  // Only its department, its approvers and the owner may read it.
  expect(await contractNamed(service, employee, '食堂改造工程合同')).toBeUndefined()

  page = await browser.newPage({ viewport: { width: 375, height: 812 }, hasTouch: true })
  await openApp(page, service, { signedInAs: boss, route: 'ContractList', stored })
  await shown(page, '全部合同').tap()
  await page.getByRole('radio', { name: '厨房设备' }).tap()
  // Waits until the filter has taken effect, before a card is tapped in the list.
  await expect(card(page, '钱塘江大桥北引桥加固工程施工总承包合同')).toHaveCount(0)
  await card(page, '食堂改造工程合同').tap()
  await row(page, '合同预算').tap()
  await row(page, '首付款').tap()
  await agree(page)
  await expect.poll(() => openPages(page)).not.toContain('ContractPlanDetail')
  await expect(page.getByRole('button', { name: '编辑' })).toBeVisible()

  await openRoute(page, 'NewContractPay', {})
  await row(page, '所属合同').tap()
  await input(page, '').last().fill('食堂')
  await input(page, '').last().press('Enter')
  await row(page, '食堂改造').tap()
  await row(page, '对应条件').tap()
  await choose(page, '首付款：50000')
  // 20,000 of the plan's 50,000 is the 40 percent that the summary speaks of.
  await input(page, '付款金额').fill('20,000')
  await input(page, '收款方全称').fill('杭州安厨设备有限公司')
  await input(page, '收款方账号').fill('6222020200112233445')
  await press(page, '保存')
  // Saving without a bank is refused, and the fields filled so far stay for the next attempt.
  await expect(shown(page, '请选择开户银行')).toBeVisible()
  await row(page, '开户行所在地').tap()
  await press(page, '确定')
  // The lookahead keeps out 开户行所在地, which begins with the same characters.
  await row(page, '开户行(?!所)').tap()
  await choose(page, '招商银行')
  await row(page, '开户支行').tap()
  await press(page, '招商银行北京分行营业部')
  await input(page, '付款摘要').fill('首付款四成')
  await row(page, '审批流程').tap()
  await file(page, '合同付款')
  await press(page, '确认')
  // It isn't filed again.
  await loseAnswer(page, '**/v1/contract/pay')
  await press(page, '保存')
  await expect.poll(() => openPages(page)).not.toContain('NewContractPay')
  expect((await sent(service, '/v1/contract/pay')).filter(({ method }) => method === 'POST')).toHaveLength(1)
  await decide(browser, service, boss, /首付款四成/, '同意')
  await row(page, '首付款').tap()
  await expect(shown(page, '首付款四成')).toBeVisible()
  await page.goBack()

  await press(page, '编辑')
  await row(page, '合同预算').tap()
  const agreed = popup(page).getByText('确定', { exact: true })
  // The plan is held down until the question appears, as deleting has no button of its own here.
  await hold(page, page.getByRole('button', { name: /尾款/ }).filter({ visible: true }).last(), agreed)
  await agreed.tap()
  await expect(page.getByRole('button', { name: /尾款/ }).filter({ visible: true })).toHaveCount(0)
  await expect(popup(page)).toHaveCount(0)
  await page.goBack()
  // What went stays gone when the list is opened once more.
  await row(page, '合同预算').tap()
  await page.goBack()
  await page.getByRole('tab', { name: '审批流程' }).last().tap()
  await file(page, '合同')
  await press(page, '提交审批')
  await expect(popup(page)).toContainText('提交成功')
  const [edit] = (await sent(service, '/v1/contract')).filter(({ method }) => method === 'PUT')
  // The deleted plan is still sent, marked as deleted instead of left out. Arrays must match in
  // length, so there are exactly these two.
  expect(edit!.body).toMatchObject({ plans: [{ title: '首付款' }, { title: '尾款', deleted: true }] })

  const { id } = (await contractNamed(service, boss, '食堂改造工程合同'))!
  await openRoute(page, 'ChangeLogDetail', { contractId: id })
  await page
    .getByRole('button', { name: /合同预算/ })
    .filter({ visible: true })
    .last()
    .tap()
  // The log lists both plans of the old budget, with two decimals.
  await expect(popup(page)).toContainText('首付款50000.00元、尾款70000.00元')
})
