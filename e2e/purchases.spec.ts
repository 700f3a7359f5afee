import type { Page } from '@playwright/test'
import { decide, sent } from './approving'
import { expect, openApp, openPages, shown, test } from './fixtures'

const [employee, finance, boss] = ['周子昂', '林晓雯', '陈志远'] as const

const tap = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().tap()
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^(必填 ?)?${name}`) }).last()
const input = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last()
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last().tap()

async function chooseApproval(page: Page, template: string) {
  await row(page, '审批流程').tap()
  await page.getByRole('dialog').getByText(template, { exact: true }).tap()
  for (const [node, name] of [
    ['2.财务部', finance],
    ['3.总经办', boss],
  ] as const) {
    await row(page, node).tap()
    await page.getByRole('dialog').getByText(name, { exact: true }).tap()
  }
  await tap(page, '确认')
  await expect.poll(() => openPages(page)).not.toContain('SelectProgress')
  await expect(row(page, '审批流程')).toContainText(template)
}

async function addItem(page: Page, name: string, unit: string, quantity: string, price: string) {
  await tap(page, '新增物资条目')
  await input(page, '物资及规格').fill(name)
  await input(page, '单位').fill(unit)
  await input(page, '数量').fill(quantity)
  await tap(page, '确认提交')
  await expect(shown(page, '请输入单价').last()).toBeVisible()
  await input(page, '单价（元）').fill(price)
  await tap(page, '确认提交')
  await expect.poll(() => openPages(page)).not.toContain('AddProduct')
}

test.use({ actionTimeout: 15_000, strict: true })

test('materials are asked for, rejected, corrected and agreed', async ({ browser, page, service }) => {
  test.slow()
  const stored = { Key_Purchase_List_Change: '1' }
  await openApp(page, service, { signedInAs: employee, stored, route: 'NewPurchasePay' })
  await addItem(page, '镀锌钢管', '根', '3', '1.15')
  await addItem(page, '扣件', '套', '20', '6')
  await tab(page, '付款信息')
  await expect(shown(page, '123.45')).toBeVisible()
  await input(page, '付款摘要').fill('零星材料')
  await tap(page, '提交审批')
  await expect(shown(page, '请选择审批流程').last()).toBeVisible()
  await chooseApproval(page, '采购付款两级审批')
  await tap(page, '提交审批')
  await expect.poll(() => openPages(page)).not.toContain('NewPurchasePay')

  await decide(browser, service, finance, /零星材料/, '驳回')
  await openApp(page, service, { signedInAs: employee, route: 'PurchasePayList' })
  await tap(page, /镀锌钢管等2项.*已驳回/)
  await tap(page, '编辑')
  await shown(page, '扣件').last().tap()
  await input(page, '数量').fill('10')
  await tap(page, '确认提交')
  await tab(page, '付款信息')
  await expect(shown(page, '63.45')).toBeVisible()
  await chooseApproval(page, '采购付款两级审批')
  await tap(page, '提交审批')
  await expect.poll(() => openPages(page)).not.toContain('EditPurchasePay')

  await decide(browser, service, finance, /零星材料/, '同意')
  await decide(browser, service, boss, /零星材料/, '同意')
  await openApp(page, service, { signedInAs: employee, route: 'PurchasePayList' })
  await expect(page.getByRole('button', { name: /镀锌钢管等2项.*待支付.*63\.45/ })).toBeVisible()
})

test('the account in the request is that of the payee on the screen', async ({ page, service }) => {
  const { id } = JSON.parse(await service.login(employee)) as { id: number }
  const remembered = {
    isSelf: false,
    client: '杭州宏泰钢材有限公司',
    contactId: 1,
    tradeType: 'BANK',
    alipayAccount: '',
    clientAccount: '6222000011112222',
    clientBank: '工商银行',
    clientBranch: '高新支行',
    province: '',
    city: '',
    progress: { id: 1, name: '两级审批' },
    auditors: [],
    copy: [],
  }
  const stored = { Key_Purchase_List_Change: '1', [`New_PurchasePay_Data${id}`]: JSON.stringify(remembered) }
  await openApp(page, service, { signedInAs: employee, stored, route: 'NewPurchasePay' })
  await addItem(page, '扣件', '套', '1', '6')
  await tab(page, '付款信息')
  await expect(row(page, '姓名')).toContainText('宏泰')
  await expect(row(page, '收款卡号')).toContainText('6222 0000 1111 2222')
  await input(page, '付款摘要').fill('扣件')
  await service.next('/v1/purchase', { reply: { code: 500, msg: '服务繁忙', data: null } })
  await tap(page, '提交审批')
  await expect(shown(page, '服务繁忙').last()).toBeVisible()

  await page.getByRole('radio', { name: '自己' }).last().tap()
  await expect(row(page, '收款卡号')).not.toContainText('6222 0000 1111 2222')
  await page.getByRole('radio', { name: '现金' }).last().tap()
  await page.getByRole('button', { name: '提交审批' }).dblclick()
  await expect
    .poll(async () => (await sent(service, '/v1/purchase')).filter(({ method }) => method === 'POST').length)
    .toBe(2)
  const requests = (await sent(service, '/v1/purchase')).filter(({ method }) => method === 'POST')
  expect(requests.map(({ body }) => body)).toMatchObject([
    { clientId: 1, clientAccount: '6222000011112222' },
    { clientId: id, clientAccount: '' },
  ])
})

test('a seal request is withdrawn, sent again and found by who manages the seals', async ({
  browser,
  page,
  service,
}) => {
  test.slow()
  await openApp(page, service, { signedInAs: employee, route: 'StampApplyList' })
  await expect(shown(page, '全部申请')).toHaveCount(0)
  await tap(page, '请章申请')
  await tap(page, '确认提交')
  await expect(shown(page, '请选择印证类型').last()).toBeVisible()
  await row(page, '印章类型').tap()
  for (const seal of ['合同章', '公章']) await page.getByRole('checkbox', { name: seal }).tap()
  await tap(page, '确定')
  await expect(row(page, '印章类型')).toContainText('公章、合同章')
  await input(page, '盖章用途').fill('框架协议')
  await chooseApproval(page, '用印两级审批')
  await tap(page, '确认提交')
  await expect.poll(() => openPages(page)).not.toContain('NewStampApply')

  await tap(page, /用章申请-框架协议/)
  await tap(page, '撤回')
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).tap()
  await expect.poll(() => openPages(page)).not.toContain('StampApprovalDetail')
  await openApp(page, service, { signedInAs: employee, route: 'StampApplyList' })
  await tap(page, /框架协议.*已撤回/)
  await tap(page, '编辑')
  await input(page, '盖章用途').fill('框架协议续签')
  await chooseApproval(page, '用印两级审批')
  await tap(page, '确认提交')
  await expect.poll(() => openPages(page)).not.toContain('EditStampApply')

  await decide(browser, service, finance, /框架协议续签/, '同意')
  await decide(browser, service, boss, /框架协议续签/, '同意')
  const owner = await browser.newPage()
  await openApp(owner, service, { signedInAs: boss, route: 'StampApplyList' })
  await tab(owner, '全部申请')
  await expect(owner.getByRole('button', { name: /框架协议续签.*审批通过/ })).toBeVisible()
})
