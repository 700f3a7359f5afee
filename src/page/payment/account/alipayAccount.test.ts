/*
 * Pins down which typed accounts are accepted and in what form they are kept.
 */
import { alipayAccount } from './alipayAccount'

test.each([
  ['+86 138-0000 0001', '13800000001'],
  ['li.wei@mail.example.com', 'li.wei@mail.example.com'],
  ['li wei@qq.com', undefined],
  ['李伟', undefined],
])('of "%s" money reaches %s', (typed, account) => {
  expect(alipayAccount(typed)).toBe(account)
})
