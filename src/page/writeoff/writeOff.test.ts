/*
 * Checks the sums, the choice of orders and the three request bodies of the write-off forms. The
 * fixtures are shared, so each test spreads a changed copy instead of altering them.
 */
import type { Receipt } from '@/service/receiptItem'
import { batchBody, changedBody, lacksAmount, newBody, newPick, ordersOfItsSide, remainOf, sumsOf } from './writeOff'
import type { ChosenOrder } from './writeOff'

const picked: ChosenOrder = {
  id: 7,
  objectId: 70,
  title: '差旅费',
  type: 'SCATTERED',
  action: 'EXPENSE',
  amount: 300,
  waitVerifiedAmount: 250.1,
  inputVerifiedAmount: '100.10',
}
/** The line of a stored write-off: its own id is that of another order. */
const stored: ChosenOrder = { ...picked, id: 7, orderId: 9, verificationId: 5, inputVerifiedAmount: 0.2 }
/**
 * `archived` is true here so that the `false` expected of a batch can come only from `batchBody`.
 */
const invoice = {
  type: 'GENERAL',
  code: '3300231130',
  number: '08154627',
  billingDate: 5,
  total: '500',
  verifiedAmount: 100,
  property: 'IN',
  items: [{ name: '纸' }],
  archived: true,
  buyer: '衡屿',
  remark: '票面',
} as unknown as Receipt
const form = { ...newPick(invoice), orderList: [picked, stored], remark: '六月' }
const file = { response: { resource: 'key', filename: 'a.png' } }

test('sums are exact, and the rest follows the invoice as it stands', () => {
  expect(sumsOf(form.orderList)).toEqual({ noWriteOffAmount: 500.2, hasWriteOffAmount: 100.3 })
  // 500 less the 100 already verified leaves 400, and 400 - 100.3 = 299.7. An amount still being
  // verified counts too: 50 more makes it 249.7. An empty total counts as 0, and the result may
  // fall below zero.
  expect(remainOf(form)).toBe(299.7)
  expect(remainOf({ ...form, receipt: { ...invoice, verifyingAmount: 50 } })).toBe(249.7)
  expect(remainOf({ ...form, receipt: { ...invoice, total: '' } })).toBe(-200.3)
})

// One line without a positive amount is enough: the first order always has 100.10.
test.each([
  ['100', false],
  ['0.00', true],
  ['', true],
  ['-5', true],
  [undefined, true],
])('the amount %s is missing: %s', (inputVerifiedAmount, missing) => {
  expect(lacksAmount([picked, { ...picked, inputVerifiedAmount }])).toBe(missing)
})

// The kind of invoice is looked at before its property, so a ticket marked `OUT` still keeps
// expenses.
test.each([
  ['an invoice that the company issued', { property: 'OUT' }, ['INCOME']],
  ['one that says nothing about it', { property: undefined }, ['EXPENSE']],
  ['a ticket', { type: 'TRAIN', property: 'OUT' }, ['EXPENSE']],
])('%s keeps the orders of its own side', (_name, face, kept) => {
  const orderList = [picked, { ...picked, action: 'INCOME' }]
  const orders = ordersOfItsSide({ receipt: { ...invoice, ...face }, orderList })
  expect(orders.map(({ action }) => action)).toEqual(kept)
})

test('each request names orders, invoice and files in its own way', () => {
  const line = { action: 'EXPENSE', amount: 300, objectId: 70, title: '差旅费', type: 'SCATTERED' }
  const [single, batch, changed] = [newBody(form, [file]), batchBody(form, [file]), changedBody(5, form, [file])]
  // The stored line goes out as order 9, its `orderId`, not as 7, which is the line's own id.
  expect(single.orders).toEqual([
    { ...line, orderId: 7, verifiedAmount: '100.10', waitVerifiedAmount: 250.1 },
    { ...line, orderId: 9, verifiedAmount: 0.2, waitVerifiedAmount: 250.1 },
  ])
  // Both lines have id 7 here, so only `orderId` tells the orders apart.
  expect(changed.orders).toMatchObject([
    { id: 7, orderId: 7, verificationId: undefined },
    { id: 7, orderId: 9, verificationId: 5 },
  ])
  // A single request writes the total with two decimals and keeps the goods lines; a batch leaves
  // the total as typed and empties them.
  expect(single.receipt).toMatchObject({ total: '500.00', items: [{ name: '纸' }], billingDate: 5, buyer: '衡屿' })
  expect(batch.receipt).toMatchObject({ total: '500', items: [], archived: false, verifiedAmount: 100 })
  expect(changed).toMatchObject({ id: 5, remark: '六月', receipt: { remark: '票面', documents: [{ id: null }] } })
  // A ticket's day goes out under `useDate`: 8, not the 5 of `billingDate`.
  const ticket = { ...form, receipt: { ...invoice, type: 'TRAIN', useDate: 8 } }
  expect(changedBody(5, ticket, []).receipt).toMatchObject({ useDate: 8, property: 'IN', documents: [] })
})
