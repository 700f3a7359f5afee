import type { Page } from '@playwright/test'
import { popup, press } from './approving'
import { expect, openApp, openPages, shown, test } from './fixtures'

const pays = '/v1/trade/order/auto'

const button = (page: Page, name: string) => page.getByRole('button', { name }).filter({ visible: true }).last()
const choose = async (page: Page, row: string, account: string) => {
  await button(page, row).tap()
  await popup(page).getByText(account).tap()
  await expect(popup(page)).toHaveCount(0)
}

test('an order is found by keyword and its entries are paid once, whatever goes wrong before', async ({
  page,
  service,
}) => {
  await openApp(page, service, { signedInAs: '林晓雯', route: 'OrderCenterList' })
  await shown(page, '搜索').tap()
  await page.getByRole('textbox').last().fill('备用金借支')
  await shown(page, '600.00待付款').last().tap()
  await press(page, '处理')
  await press(page, 'Fenvora支付')
  await choose(page, '支付宝全部对应', '工商银行基本户')
  await choose(page, '不定向全部对应', '工商银行基本户')
  await choose(page, '条目5对应账户', '建设银行一般户')

  const pay = async (password: string) => {
    await button(page, '确定').tap()
    await page.getByRole('textbox', { name: '支付密码' }).fill(password)
    await popup(page).getByText('确定').dblclick()
    await expect(popup(page)).toHaveCount(0)
  }
  await pay('000000')
  await expect(shown(page, '支付密码错误')).toBeVisible()
  await service.next(pays, { drop: true })
  await pay('123456')
  await expect(shown(page, '似乎已经断开网络连接')).toBeVisible()
  await pay('123456')
  await expect(shown(page, '800.00已付款')).toBeVisible()
  expect(await openPages(page)).toEqual(['MainTab', 'OrderCenterList'])
  expect((await service.requests()).filter(({ path }) => path === pays)).toHaveLength(3)
})
