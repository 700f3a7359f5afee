/*
 * Holds the app's operations and the service's routes against each other in both directions, then
 * checks which figures an employee may read. The first test needs no running service: it calls
 * each operation with a mocked sender and compares the recorded address and method with the routes
 * in `areas`.
 */
import { Api } from '@/service/Api'
import { HttpClient } from '@/service/HttpClient'
import { areas } from './areas'
import { Client } from './testClient'

/** The host answers these itself; the first takes a whole address. */
const elsewhere = ['getShopTravelWebData', 'getServiceTel', 'getLastVersion', 'serviceRule']

test('every operation of the app has an answer, and nothing else has', () => {
  const sent = jest.spyOn(HttpClient, 'sendRequest').mockResolvedValue({ code: 200, msg: '', data: null })
  const operations = Object.entries(Api).flatMap(([name, operation]) => {
    // Called without arguments, so an address that ends in an id stops at its slash. The promise
    // is ignored: only the call that reaches the mock counts.
    void (operation as () => Promise<unknown>)()
    const [url, method] = sent.mock.lastCall!
    // Gives every address exactly one slash in front: `v1/corp` and `/v1/corp` both become
    // `/v1/corp`.
    return elsewhere.includes(name) ? [] : [{ name, method, address: url.replace(/^\/?/, '/') }]
  })
  sent.mockRestore()
  const routes = areas.flatMap((area) => area.routes)
  // An address that ends in a slash also fits a route with a parameter there, as `/v1/x/` fits
  // `/v1/x/:id`.
  const isMeant = ({ method, address }: (typeof operations)[number], route: (typeof routes)[number]) =>
    method === route.method &&
    (route.path === address || (address.endsWith('/') && route.path.startsWith(`${address}:`)))
  const unanswered = operations.filter((operation) => !routes.some((route) => isMeant(operation, route)))
  expect(unanswered.map(({ name }) => name)).toEqual([])
  const unasked = routes.filter((route) => !operations.some((operation) => isMeant(operation, route)))
  expect(unasked.map(({ method, path }) => `${method} ${path}`)).toEqual([])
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
    // The path stands in the comparison so that a failure names it.
    expect([path, (await employee.get(`/v1/${path}`)).msg]).toEqual([path, '您没有查看权限'])
    expect([path, (await finance.get(`/v1/${path}`)).code]).toEqual([path, 200])
  }
  expect((await employee.get('/v1/report/fee/list?type=PAY')).code).toBe(200)

  const home = '/v1/personal/home/asset/info'
  // The same address answers both, but an employee gets the notices alone.
  expect(Object.keys((await employee.get<object>(home)).data)).toEqual(['bulletins'])
  expect((await finance.get(home)).data).toMatchObject({ totalAssets: expect.any(Number), receiveAndPay: {} })
})
