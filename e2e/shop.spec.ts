/*
 * Follows goods from the cart to a paid order, and an order page while its address and invoice
 * details change. The browser acts as the employee or the finance clerk, while the payment in the
 * first test goes straight to the service. Answers are held back to check that one arriving late
 * doesn't override a newer choice. Order requests are counted, since a refused or doubled tap must
 * not place an extra order.
 */
import type { Page } from '@playwright/test'
import { recordsOf } from './approving'
import { expect, holdAnswer, openApp, openPages, openRoute, settled, shown, test } from './fixtures'
import type { Service } from './fixtures'

test.use({ strict: true })

const [employee, finance] = ['周子昂', '林晓雯'] as const
const placing = '/v1/mall/order'

const tap = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().tap()
const toast = (page: Page) => page.getByRole('status').last()
/**
 * Only a POST to exactly this path counts as placing an order.
 */
const ordered = async (service: Service) =>
  (await service.requests()).filter(({ path, method }) => path === placing && method === 'POST')

/** Pays the newest order that waits for it, as the finance clerk does on her pages. */
async function payNewest(service: Service) {
  // Logs in apart from the browser, so the employee's page stays signed in as it is. The order is
  // the first of a page of size one, and it is paid from the first account in the list.
  const { token } = JSON.parse(await service.login(finance)) as { token: { accessToken: string } }
  const { read } = await recordsOf(service, finance)
  const { list } = await read<{ list: { id: number }[] }>(
    '/v1/order/page/corp?status=DEALING&action=EXPENSE&pageNum=1&pageSize=1',
  )
  const [account] = await read<{ id: number }[]>('/v1/cashaccount/v2')
  await fetch(`${service.address}/mapi/v1/order/v2`, {
    method: 'PUT',
    headers: { authorization: `Bearer ${token.accessToken}`, 'content-type': 'application/json' },
    body: JSON.stringify({ id: list[0]?.id, accountId: account?.id }),
  })
}

test('goods go through the cart into an order, which is paid and sent', async ({ page, service }) => {
  // Triples the time limit, as the whole way from shop to delivery is one test.
  test.slow()
  const { id } = JSON.parse(await service.login(employee)) as { id: number }
  const choices = {
    title: '办公用品',
    feeId: 1,
    isSelf: false,
    client: '',
    contactId: '',
    auditors: [],
    copy: [],
    progress: { id: 1, name: '备案', auditors: [] },
  }
  // The key contains the user's id, so the login above has to come first.
  const stored = { [`New_BusinessPay_Data${id}`]: JSON.stringify(choices), Key_Business_List_Changedrawmoney: '1' }
  await openApp(page, service, { signedInAs: employee, route: 'BusinessBuyList', stored })
  await shown(page, '书写工具').tap()
  await shown(page, '签字笔').tap()
  await shown(page, /^得力签字笔/)
    .first()
    .tap()
  await tap(page, '增加')
  await tap(page, '加入购物车')
  await expect(toast(page)).toHaveText('已加入购物车')
  await tap(page, /^\d+\s*购物车$/)
  const choose = (name: RegExp) => page.getByRole('checkbox', { name }).first().tap()
  // The total of an earlier choice comes last, and counts no more.
  const earlier = await holdAnswer(page, '/v1/mall/shoppingcart/price/sum')
  await choose(/^得力复印纸/)
  await choose(/^得力签字笔/)
  // Released after the second choice, so the sum for one item arrives when two are ticked. The
  // order must still show 67.30.
  await earlier()
  await tap(page, '去下单')
  await expect(shown(page, '填写订单')).toBeVisible()
  await expect(shown(page, '文一西路 998 号 3 幢 12 楼')).toBeVisible()
  await expect(shown(page, '增值税专票')).toBeVisible()
  await expect(shown(page, '67.30')).toBeVisible()

  await service.next(placing, { reply: { code: 'E1', msg: '商品已下架' } })
  await tap(page, '预定')
  await expect(toast(page)).toHaveText('商品已下架')
  // Two quick clicks must place one order. With the refused attempt before, that makes the two
  // requests expected below.
  await page.getByRole('button', { name: '预定' }).dblclick()
  await expect.poll(() => openPages(page)).toEqual(['MainTab', 'AccountBook'])
  expect(await ordered(service)).toHaveLength(2)

  await page.getByRole('tab', { name: '商城订单' }).tap()
  await page.getByRole('checkbox', { name: /等2种商品$/ }).tap()
  await tap(page, '去申请')
  await expect(page.getByRole('textbox', { name: '金额' })).toHaveValue('67.30')
  await tap(page, '提交审批')
  await tap(page, /返回\(/)
  await payNewest(service)
  // The payment was made outside the browser, so the page is opened anew to load the order's
  // present state. An earlier copy may remain beneath, hence the last match.
  await openRoute(page, 'AccountBook')
  await page.getByRole('tab', { name: '商城订单' }).last().tap()
  await shown(page, /等2种商品$/)
    .last()
    .tap()
  await expect(shown(page, '已发货').last()).toBeVisible()
  await tap(page, '查看物流信息')
  await expect(page.getByRole('dialog')).toContainText('顺丰速运')
})

test('an order keeps the address that was chosen, and follows what becomes of it', async ({ page, service }) => {
  const goods = { productArray: [{ skuId: 1, name: '复印纸', price: 24.9, quantity: 1, unit: '包' }], totalPrice: 24.9 }
  // Held before the app opens, because the default may be asked for as soon as the order page
  // loads.
  const late = await holdAnswer(page, '/v1/mall/invoice/default')
  await openApp(page, service, { signedInAs: finance, route: 'CheckOrderPage', params: goods })
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().tap()
  await press('新增开票信息')
  await press(/^发票类型.*第1分公司/)
  await expect(shown(page, '增值税普票')).toBeVisible()
  // The late default fills an empty place only.
  await late()
  await expect(shown(page, /第1分公司/)).toBeVisible()

  await press(/文一西路/)
  await page
    .getByRole('group', { name: /世纪大道/ })
    .first()
    .tap()
  await press(/世纪大道/)
  // Edits the second address in the list, the one chosen for the order. The order page must then
  // show the new text without another choice.
  await page.getByRole('button', { name: '编辑', exact: true }).nth(1).tap()
  await page.getByRole('textbox', { name: '详细地址' }).fill('世纪大道1700号')
  await press('保存')
  await expect(toast(page)).toHaveText('修改成功')
  await press('返回')
  await expect(shown(page, '世纪大道1700号')).toBeVisible()

  await press(/世纪大道/)
  const row = (await shown(page, /世纪大道1700号/)
    .last()
    .boundingBox())!
  await settled(page)
  await page.mouse.move(row.x + 200, row.y)
  await page.mouse.down()
  // The row is dragged 180 pixels to the left to bring out its delete button. Several steps make
  // it a movement instead of a single jump.
  await page.mouse.move(row.x + 20, row.y, { steps: 8 })
  await page.mouse.up()
  await page.getByRole('button', { name: /^删除.*世纪大道/ }).click()
  await expect(toast(page)).toHaveText('删除成功')
  await press('返回')
  await expect(shown(page, '新增收货地址')).toBeVisible()
  // The chosen address has been deleted, so the order must be refused and not sent with the old
  // one.
  await press('预定')
  await expect(toast(page)).toHaveText('请选择收货地址')
})
