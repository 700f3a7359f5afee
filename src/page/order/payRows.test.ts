/*
 * Checks how payable entries are grouped by channel, and how a chosen account spreads through a
 * group before the entries are sent.
 */
import type { TradeOrder, TradeOrderItem } from '@/service/endpoints/orderApi'
import { chooseAccount, payGroups, payMappers } from './payRows'

const order = (...items: [tradeType: string, status?: string][]): TradeOrder => ({
  id: 1,
  sheetId: 2,
  status: 'DEALING',
  dealType: 'PAY',
  items: items.map(([tradeType, status = 'DEALING'], index): TradeOrderItem => ({ id: index + 1, tradeType, status })),
})
const titles = (...items: Parameters<typeof order>) =>
  payGroups(order(...items)).map((group) => group.map(({ itemTitle }) => itemTitle))
const bank = { id: 7, name: '基本户' }

test('entries that can be paid stand by channel, under a row for all of them', () => {
  // Numbers follow the position in the order, so the paid fourth entry leaves a gap between 3 and
  // 5. WECHAT has no channel row and comes last.
  expect(titles(['WECHAT'], ['CASH', 'FAIL'], ['BANK'], ['BANK', 'SUCCESS'], ['BANK'])).toEqual([
    ['银行卡全部对应', '条目3对应账户', '条目5对应账户'],
    ['现金全部对应', '条目2对应账户'],
    ['条目1对应账户'],
  ])
  expect(titles(['BANK', 'PAYING'], ['CASH', 'CLOSED'])).toEqual([])
  expect(payGroups({ ...order(), items: null })).toEqual([])
})

test('an account goes to the whole group or to one entry; only entries are sent', () => {
  // Rows are matched by identity and `chooseAccount` returns copies of those it changes, so each
  // tap takes its row from the latest groups.
  const start = payGroups(order(['WECHAT'], ['BANK'], ['BANK'], ['WECHAT']))
  const all = chooseAccount(start, start[0]![0]!, bank)
  const one = chooseAccount(all, all[0]![2]!, { id: 8, name: '一般户' })
  const sent = payMappers(chooseAccount(one, one[1]![0]!, bank))
  expect(sent.map(({ itemId, accountId, account }) => [itemId, accountId, account])).toEqual([
    [2, 7, '基本户'],
    [3, 8, '一般户'],
    [1, 7, '基本户'],
    [4, '', ''],
    ,
  ])
})
