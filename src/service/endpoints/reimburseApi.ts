import { get, post, put } from '../endpoint'
import type { AuditedDetail } from './approvalApi'

/** Expense claims. */
export const reimburseApi = {
  multipleCreateExpense: post('/v1/reimburse/batch/v4'),
  getExpenseList: get('/v1/reimburse/page'),
  getExpenseDetail: get<AuditedDetail>('/v1/reimburse/'), // id + /audit or /audit/v2
  modifyExpense: put('/v1/reimburse/v4'),
  checkExpenseFee: get('/v1/reimburse/fee/standard/check'),
  checkExpenseInvoice: post('/v1/reimburse/validate/receipt/batch/v2'),
  checkModifyExpenseInvoice: post('/v1/reimburse/validate/receipt/v2'),
}
