/*
 * Tests two rules of the form's logic without rendering it: which account survives a change of the
 * payee's name, and how a typed amount is checked and sent.
 */
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import { newRequest, renamePayee, requestBody, requestChecks } from './request'
import { requestKind } from './requestKinds'

/**
 * The cast is enough because `renamePayee` reads nothing but `accountNo` from a known account.
 */
const card = { accountNo: '6222' } as PayeeAccount

test.each([
  ['picked from those of the payee before', { bankAccount: '6222', bankAccountArray: [card] }, undefined, ''],
  ['saved for the payee before, whose accounts have not come yet', { bankAccount: '6222' }, '6222', ''],
  ['typed by hand', { bankAccount: '7000', bankAccountArray: [card] }, '6222', '7000'],
])('with another name, an account %s', (_, form, saved, bankAccount) => {
  expect(renamePayee('李四', { ...newRequest, ...form }, saved)).toMatchObject({ name: '李四', bankAccount })
})

test('an amount may be typed with separators', () => {
  const kind = requestKind('borrow')
  const wrong = (amount: string) =>
    requestChecks({ ...newRequest, amount }, kind, false).some(([is, text]) => is && text === '金额必须大于0')
  // "0.001" counts as wrong because it is cut to two decimals before it is compared with 0.
  expect(['1,200', '0.00', '0.001', ''].map(wrong)).toEqual([false, true, true, true])
  expect(requestBody({ ...newRequest, amount: '1,200' }, kind).amount).toBe('1200.00')
})
