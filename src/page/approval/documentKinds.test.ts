/*
 * Checks which page `documentKinds` opens for a run, and under which parameter the document's id
 * travels.
 */
import type { ApprovalProcess } from '@/service/endpoints/approvalApi'
import { documentKinds } from './documentKinds'

// The last two rows expect no page at all, be it for want of an opener or because the opener picks
// none.
test.each([
  ['AUDIT_SCATTERED', 'drawmoney', 'ReceiveDetail', 'businessPayId'],
  ['AUDIT_SCATTERED', 'borrow', 'BorrowDetail', 'businessPayId'],
  ['AUDIT_SCATTERED', undefined, 'BusinessPayDetail', 'businessPayId'],
  ['AUDIT_CONTR_PAY', undefined, 'ContractPayDetail', 'contractPayId'],
  ['AUDIT_CONTR_PLAN', undefined, 'ContractBudgetDetail', 'contractBudgetId'],
  ['AUDIT_PURCHASE_PLAN', undefined, 'PurchaseBudgetDetail', 'purchaseBudgetId'],
  ['AUDIT_RECEIPT', undefined, 'InvoiceBudgetDetail', 'invoiceBudgetId'],
  ['AUDIT_COMMON', undefined, 'CommonAuditDetail', 'commonAuditId'],
  ['AUDIT_SCATTERED', 'expense', undefined, undefined],
  ['AUDIT_EXPENSE', undefined, undefined, undefined],
])('a run of %s about %p opens %p', (type, object, route, id) => {
  const push = jest.fn()
  const screen = { navigation: { push }, dispatch: jest.fn(), state: {} } as never
  documentKinds[type]?.openDocument?.(7, screen, { id: 1, objectId: 7, type, object } as ApprovalProcess)
  // Comparing the full list of calls also rules out a second push; `objectContaining` lets further
  // parameters such as `noProgress` pass.
  expect(push.mock.calls).toEqual(route ? [[route, expect.objectContaining({ [id!]: 7 })]] : [])
})
