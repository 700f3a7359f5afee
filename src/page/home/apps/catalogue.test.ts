/*
 * Checks which tiles the rights let through, and which page and parameters a tap on a tile leads
 * to.
 */
import { offeredApps, openApp } from './catalogue'

test('apps are offered as far as the rights go', () => {
  // Each route becomes a readable right. The flag picks either the section "更多" or all the others.
  const offered = (routes: string[], inMore: boolean) =>
    offeredApps(Object.fromEntries(routes.map((route) => [route, { route, readable: true }])))
      .filter(({ key }) => (key === 'More_Key') === inMore)
      .map(({ name }) => name)
      .join(' ')
  const may = (...routes: string[]) => offered(routes, false)
  expect(may()).toBe('我的单据 开票信息 用章申请')
  expect(may('project', 'contract')).toBe('我的单据 开票信息 项目管理 合同管理 用章申请')
  expect(may('corpDoc', 'invoice', 'employee')).toBe(
    '我的单据 单据管理 进项发票 销项发票 待确认发票 开票申请管理 开票信息 用章申请 员工管理',
  )
  expect(offered([], true)).toMatch(/^备用金借支 支付申请/)
  expect(offered([], true)).not.toContain('经营概览')
  expect(offered(['corpReport'], true)).toContain('经营概览')
})

// A tile with an id is looked up only among the offered apps, not the requests. So "备用金借支" with id
// 3 begins a document, while "我的单据" with id 5 still opens its list.
test.each([
  [{ name: '我的单据', default: true }, 'MineBillList'],
  [{ name: '经营概览', default: true }, 'BossHomePage'],
  [{ name: '备用金借支' }, 'NewBusinessPay', { label: 'borrow' }],
  [{ name: '备用金借支', id: 3, type: 'PAY' }, 'NewBill', { item: expect.objectContaining({ id: 3 }) }],
  [{ name: '资金调拨', id: 4, type: 'BOTH' }, 'NewTransferBill', { item: expect.objectContaining({ id: 4 }) }],
  [{ name: '我的单据', id: 5, type: 'PAY' }, 'MineBillList'],
] as const)('%j opens %s', (tile, ...page) => {
  const go = jest.fn()
  openApp({ icon: '', ...tile }, { go, refreshFollowData() {} })
  expect(go.mock.calls).toEqual([page])
})
