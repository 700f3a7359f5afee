/*
 * Checks that `isLike` rules a record out only by a field that both sides fill and that clearly
 * differs.
 */
import { isLike } from './alike'

const sent = { amount: '1200.50', client: '杭州城投', phone: '13800000001', id: '700000000000000001' }

// Against 1200.50, 1200.4 is 0.10 away and fails the limit of 0.05; 1200.499999999 passes.
test.each([
  [{ amount: 1200.5, client: '杭州城投 ', phone: 13800000001, id: '700000000000000001' }, true],
  [{ amount: '1,200.5' }, true],
  [{ amount: 1200.499999999 }, true],
  [{ amount: null, client: null }, true],
  [{ amount: 0, client: '' }, true],
  [{ amount: '面议' }, true],
  [{ amount: 1200.4 }, false],
  [{ amount: 1200.5, client: '宏泰钢材' }, false],
  [{ id: '700000000000000002' }, false],
])('a record that tells %j may be what was sent: %p', (told, may) => {
  expect(isLike(told, sent, 'amount', 'client', 'phone', 'id')).toBe(may)
})
