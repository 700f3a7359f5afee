/*
 * Checks how an `OrderSearch` becomes a query, label texts and menu marks, depending on whether it
 * came from the opener, a quick grid or the advanced search.
 */
import { allOrders, labelNames, marked, orderQuery, quickSearch } from './orderSearch'
import type { OrderSearch } from './orderSearch'

const opened = (filters: Partial<OrderSearch['filters']> = {}): OrderSearch => ({
  by: 'opening',
  filters: { ...allOrders, ...filters },
})

test('a list opens with what its opener passed, under plain labels', () => {
  // One noon serves as both ends, so the query must widen it to the whole local day, from 0:00:00
  // to 23:59:59.
  const noon = new Date(2024, 4, 10, 12).getTime()
  const search = opened({ status: 'SUCCESS', startTime: noon, endTime: noon })
  expect(orderQuery(search)).toEqual({
    status: 'SUCCESS',
    isCreateTime: false,
    startTime: new Date(2024, 4, 10).getTime(),
    endTime: new Date(2024, 4, 10, 23, 59, 59).getTime(),
  })
  expect(labelNames(search)).toEqual(['', '', ''])
  expect(marked(search).advanced.status).toBe('SUCCESS')
})

test('a quick choice keeps the other one in force, names it, and drops the rest of the advanced search', () => {
  const advanced: OrderSearch = {
    by: 'advanced',
    filters: { ...allOrders, action: 'INCOME', accountId: 7, startTime: 1 },
  }
  expect(labelNames(advanced)).toEqual(['', '', '高级搜索'])
  const quick = quickSearch(advanced, { status: 'FAIL' })
  // `accountId` 7 and `startTime` 1 are gone, while INCOME stays from the advanced search.
  expect(orderQuery(quick)).toEqual({ status: 'FAIL', action: 'INCOME', isCreateTime: true })
  expect(labelNames(quick)).toEqual(['失败', '收款', ''])
  // A `null` status matches no option, so its label falls back to an empty text.
  expect(labelNames(quickSearch(quick, { status: null }))).toEqual(['', '收款', ''])
  expect(labelNames(quickSearch(opened(), { status: 'FAIL' }))).toEqual(['失败', '', ''])
  expect(marked(quick).advanced).toMatchObject({ status: null, action: null, accountId: null })
})
