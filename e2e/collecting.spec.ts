/*
 * Collects money in the browser by payment code, by hand, as repayments of a loan and against a
 * contract, and changes and deletes a payment request. The payer is played by the test itself: it
 * takes the code's text from the reply that the page received and posts to it as an address. The
 * page then has to show the payment in list and detail. Other tests count requests, to show that
 * double presses and lost replies don't make a second entry.
 */
import type { Page } from '@playwright/test'
import { cutLine, emit, expect, hold, openApp, shown, test, lostForGood } from './fixtures'
import type { Service } from './fixtures'

const [employee, finance] = ['周子昂', '林晓雯'] as const

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last()
const tap = (page: Page, name: string | RegExp) => button(page, name).tap()
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^必填 ?${name}`) }).last()
const fill = (page: Page, name: string, text: string) => page.getByRole('textbox', { name }).last().fill(text)
const toast = (page: Page) => page.getByRole('status').last()
const fromMenu = async (page: Page, name: string | RegExp) => {
  await page.getByRole('dialog').getByText(name, { exact: true }).first().tap()
  // Waits for the menu to go, so that the next tap doesn't land on it.
  await expect(page.getByRole('dialog')).toHaveCount(0)
}
/**
 * The method is compared too, since one path can serve both reading and writing.
 */
const sent = async (service: Service, path: string, method: string) =>
  (await service.requests()).filter((call) => call.path === path && call.method === method)

test('a payer pays by the code of a receipt, and list and detail say so', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, route: 'BusinessGainList' })
  await tap(page, '+新增业务收款单')
  await tap(page, '我已了解')
  await row(page, '事由').tap()
  await tap(page, '确定')
  await fill(page, '收款金额', '1234.5')
  await fill(page, '付款方', '杭州城投')
  // Listening starts before the tap, because the reply could otherwise be over before anyone waits
  // for it.
  const reply = page.waitForResponse(/verifi\/online/)
  await tap(page, /^Fenvora收款/)
  const { data } = (await (await reply).json()) as { data: { qrText: string } }
  await expect(shown(page, '扫描二维码进行支付')).toBeVisible()
  // A push message that comes in meanwhile must not open a dialog over the code.
  await emit(page, 'KAliCloudPushOpen', { extras: { scene: 'AUDIT_REFER' } })
  await expect(page.getByRole('dialog')).toHaveCount(0)
  // 返回 leaves the code in sight. It takes 关闭, and a yes to the question that follows, to get away.
  await tap(page, '返回')
  await expect(shown(page, '扫描二维码进行支付')).toBeVisible()
  // This is the payment. It happens behind the page's back, which learns of it through the
  // service.
  await fetch(data.qrText, { method: 'POST' })
  await tap(page, '关闭')
  await expect(shown(page, '收款单已提交，确定离开吗？')).toBeVisible()
  await tap(page, '确定')
  await page.getByRole('button', { name: /^差旅费 ?已结算 ?1,234\.50/ }).tap()
  await expect(shown(page, '支付完成')).toBeVisible()
})

test('a payment that comes while the code of a receipt is in sight shows at once', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: finance, route: 'BusinessGainList' })
  // The state is part of the name, so the same receipt is looked up as 待支付 before the payment and
  // as 已结算 after it.
  const receipt = (state: string) => page.getByRole('button', { name: new RegExp(`^工程进度款 ?${state} ?34,685`) })
  await receipt('待支付').tap()
  const reply = page.waitForResponse(/scattered\/gain\/\d+/)
  await tap(page, /^支付状态/)
  const { data } = (await (await reply).json()) as { data: { qrText: string } }
  await expect(shown(page, '扫描二维码进行支付')).toBeVisible()
  await fetch(data.qrText, { method: 'POST' })
  await tap(page, '关闭')
  await expect(shown(page, '支付完成')).toBeVisible()
  await tap(page, '返回')
  await expect(receipt('已结算')).toBeVisible()
})

// Makes two tests. In one the request for the code reached the service and just its reply was
// lost, in the other nothing arrived.
for (const has of [true, false]) {
  test(`money is not taken by hand unseen while a code that got lost is ${has ? 'there' : 'not there'}`, async ({
    page,
    service,
  }) => {
    await page.clock.install()
    await openApp(page, service, { signedInAs: employee, route: 'NewBusinessGain' })
    await tap(page, '我已了解')
    await row(page, '事由').tap()
    await tap(page, '确定')
    await fill(page, '收款金额', '500')
    await fill(page, '付款方', '杭州城投')
    const mend = await cutLine(page, '/verifi/online', has)
    await tap(page, /^Fenvora收款/)
    await lostForGood(page)
    await mend()
    await tap(page, /^人工收款/)
    // If a code exists, the first press warns and sends nothing, and the second one goes through.
    // Without a code the first press already does. Either way one receipt by hand is sent.
    if (has) {
      await expect(toast(page)).toHaveText('上次提交未收到回复，本次未提交，请先在“收款单”中核对')
      await tap(page, /^人工收款/)
    }
    await expect(shown(page, '收款订单已生成')).toBeVisible()
    expect(await sent(service, '/v1/scattered/gain/verifi/manual', 'POST')).toHaveLength(1)
  })
}

test('of two repayments finance staff confirm one and close the other, and the rest is right', async ({
  page,
  service,
}) => {
  test.slow()
  await openApp(page, service, { signedInAs: finance, route: 'BorrowList' })
  // The time picks one loan among those of the same kind. `state` goes into a regular expression
  // as it is, so callers escape the dots of an amount.
  const debt = (state: string) => page.getByRole('button', { name: new RegExp(`^材料费 ?${state}.*09:11`) })
  await debt('待还款 3,530\\.00').tap()
  // 3530 is owed, so 3531 is too much. Once 530 is handed in, 3000 remains and 3001 is refused: a
  // repayment counts against the limit before it is confirmed.
  for (const [amount, refused] of [
    ['530', '3531'],
    ['1000', '3001'],
  ] as const) {
    await tap(page, '去还款')
    await fill(page, '还款金额（元）', refused)
    await expect(toast(page)).toContainText('最大金额为')
    await fill(page, '还款金额（元）', amount)
    await button(page, '提交').dblclick()
    await tap(page, '我已经了解')
  }
  const decide = async (amount: string, decision: string) => {
    await page.getByRole('button', { name: new RegExp(`^${amount} ?待确认`) }).tap()
    await tap(page, decision)
  }
  await decide('1,000\\.00', '确认还款')
  await page.getByRole('dialog').getByRole('button', { name: '归属账户' }).tap()
  await tap(page, '确定')
  // The first 确定 belongs to the account picker, which lies over the confirmation. Waiting for a
  // single dialog makes sure that the second 确定 meets the confirmation.
  await expect(page.getByRole('dialog')).toHaveCount(1)
  await tap(page, '确定')
  await expect(toast(page)).toHaveText('还款已确认')
  await tap(page, '返回')
  await decide('530\\.00', '关闭')
  await tap(page, '确定')
  await expect(toast(page)).toHaveText('还款已关闭')
  await tap(page, '返回')
  await expect(page.getByRole('button', { name: /^1,000\.00 ?已确认/ })).toBeInViewport()
  await tap(page, '返回')
  // 3530 − 1000 = 2530: the confirmed repayment is taken off and the closed one of 530 is owed
  // again.
  await expect(debt('待还款 2,530\\.00')).toBeVisible()
  await expect(shown(page, '还款中 530.00')).toHaveCount(0)
})

test('a contract collects for one of its conditions', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, route: 'ContractGainList' })
  await tap(page, '新增')
  await tap(page, '人工收款')
  await expect(toast(page)).toHaveText('请输入付款方全称')
  await fill(page, '付款方全称', '杭州城投')
  const choose = async (contract: RegExp) => {
    await row(page, '所属合同').tap()
    await page.getByRole('textbox').last().fill('总承包')
    await page.keyboard.press('Enter')
    await page.getByRole('button', { name: contract }).last().tap()
  }
  await choose(/北引桥加固工程施工总承包/)
  await row(page, '对应条件').tap()
  await fromMenu(page, /^进度款：/)
  // Choosing the same contract again keeps its condition.
  await choose(/北引桥加固工程施工总承包/)
  await expect(row(page, '对应条件')).toContainText('进度款')
  await fill(page, '收款金额', '500000')
  await fill(page, '收款摘要', '五月进度款')
  // Another contract has other conditions, so the chosen one is dropped and has to be asked for
  // below. Returning to the first contract doesn't bring it back either.
  await choose(/良渚/)
  await tap(page, '人工收款')
  await expect(toast(page)).toHaveText('请选择对应条件')
  await choose(/北引桥加固工程施工总承包/)
  await row(page, '对应条件').tap()
  await fromMenu(page, /^预付款：/)
  await tap(page, '人工收款')
  await tap(page, '我已了解')
  await page.getByRole('button', { name: /杭州城投 ?500,000\.00/ }).tap()
  await expect(shown(page, '人工收款')).toBeVisible()
})

test('a request that came back is changed for its approvers, and deleted', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: employee, route: 'ReceiveList' })
  await page.getByRole('button', { name: /^人工费 ?已驳回/ }).tap()
  await tap(page, '编辑')
  await fill(page, '金额', '0')
  await tap(page, '保存')
  await expect(toast(page)).toHaveText('金额必须大于0')
  await fill(page, '金额', '66.6')
  // Two presses, one change: `more` has to be empty. The typed 66.6 is sent as "66.60".
  await button(page, '保存').dblclick()
  await expect(shown(page, '66.60')).toBeVisible()
  const [call, ...more] = await sent(service, '/v1/scattered/pay', 'PUT')
  expect(more).toEqual([])
  expect(call?.body).toMatchObject({ label: 'drawmoney', labelText: '领款', amount: '66.60' })
  // The change leaves the approvers out of the request altogether, yet the card is in approval
  // again afterwards.
  expect(call?.body).not.toHaveProperty('audit')
  await page.goBack()
  const card = page.getByRole('button', { name: /^人工费 ?审批中 ?66\.60/ })
  await expect(card).toBeVisible()
  // Holds the card until the question about deleting it is there.
  await hold(page, card, page.getByText('确定删除该条数据吗'))
  await tap(page, '确定')
  await expect(card).toHaveCount(0)
})
