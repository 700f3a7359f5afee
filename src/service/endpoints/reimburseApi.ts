import { get, post, put } from '../endpoint'
import type { Receipt } from '../receiptItem'
import type { AuditedDetail } from './approvalApi'

/** Money that an employee claims back. */
export interface ExpenseClaim {
  id: number
  /** The name of the fee label. */
  title?: string
  proj?: string
  amount?: number
  /** Who gets the money. */
  client?: string
  /** The day of the expense. */
  day?: number | null
  creator?: string
  creatorId?: number
  createTime?: number | null
  tradeType?: string
  payeeAccount?: string
  payeeBank?: string
  payeeBranch?: string
  remark?: string
}

export interface ExpenseDetailData extends AuditedDetail {
  reimbursableExpense?: ExpenseClaim | null
  /** Very old claims have none. */
  receipts?: Receipt[] | null
}

/** Expense claims. */
export const reimburseApi = {
  multipleCreateExpense: post('/v1/reimburse/batch/v4'),
  getExpenseList: get('/v1/reimburse/page'),
  getExpenseDetail: get<ExpenseDetailData>('/v1/reimburse/'), // id + /audit or /audit/v2
  modifyExpense: put('/v1/reimburse/v4'),
  checkExpenseFee: get('/v1/reimburse/fee/standard/check'),
  checkExpenseInvoice: post('/v1/reimburse/validate/receipt/batch/v2'),
  checkModifyExpenseInvoice: post('/v1/reimburse/validate/receipt/v2'),
}
