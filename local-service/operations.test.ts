import { Api } from '@/service/Api'
import { HttpClient } from '@/service/HttpClient'
import { areas } from './areas'
import { Client } from './testClient'

const elsewhere = ['getShopTravelWebData']

test('every operation of the app has an answer', () => {
  const sent = jest.spyOn(HttpClient, 'sendRequest').mockResolvedValue({ code: 200, msg: '', data: null })
  const routes = areas.flatMap((area) => area.routes)
  const unanswered = Object.entries(Api).filter(([name, operation]) => {
    void (operation as () => Promise<unknown>)()
    const [url, method] = sent.mock.lastCall!
    const address = url.replace(/^\/?/, '/')
    const isMeant = (path: string) => path === address || path.startsWith(`${address.replace(/\/$/, '')}/:`)
    return !elsewhere.includes(name) && !routes.some((route) => route.method === method && isMeant(route.path))
  })
  sent.mockRestore()
  expect(unanswered.map(([name]) => name)).toEqual([])
})

test("the company's figures are for those who may read them; everybody has the notices and their own reports", async () => {
  const employee = await Client.start()
  await employee.enter('13800000003')
  const finance = employee.another()
  await finance.enter('13800000002')
  const figures = [
    'accounting/asset',
    'accounting/summary',
    'accounting/sheet/profit/year',
    'personal/home/asset/info/time',
    'arap/summary/list?action=PAY',
    'cashflow/daily/page',
    'report/fee/list/corp?type=PAY',
    'report/receipt/corp/details/page?property=IN',
    'order/page/day',
  ]
  for (const path of figures) {
    expect([path, (await employee.get(`/v1/${path}`)).msg]).toEqual([path, '您没有查看权限'])
    expect([path, (await finance.get(`/v1/${path}`)).code]).toEqual([path, 200])
  }
  expect((await employee.get('/v1/report/fee/list?type=PAY')).code).toBe(200)

  const home = '/v1/personal/home/asset/info'
  expect(Object.keys((await employee.get<object>(home)).data)).toEqual(['bulletins'])
  expect((await finance.get(home)).data).toMatchObject({ totalAssets: expect.any(Number), receiveAndPay: {} })
})
