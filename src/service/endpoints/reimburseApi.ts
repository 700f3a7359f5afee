import type { Id, Paged } from '../ApiReply'
import { get, post, put } from '../endpoint'
import type { Amount } from '../money'
import type { Receipt } from '../receiptItem'
import type { AuditedDetail } from './approvalApi'
import type { FeeCheckResult } from './businessApi'

/** A claim in the list of those who filed it. */
export interface ExpenseRow {
  id: Id
  title?: string
  amount?: number
  remark?: string
  createTime?: number
  /** The state of the approval, and then that of the payment: none, `DEALING`, `DONE` or `CLOSED`. */
  status?: string
  dealStatus?: string | null
  /** Above the fee standard. */
  overlimit?: boolean
}

/** Money that an employee claims back. */
export interface ExpenseClaim {
  id: Id
  /** The name of the fee label. */
  title?: string
  feeId?: Id
  proj?: string
  projId?: Id | null
  amount?: number
  /** The accounting set that pays. */
  dataSetId?: Id
  /** Who gets the money. */
  client?: string
  clientId?: Id | null
  /** The day of the expense. */
  day?: number | null
  creator?: string
  creatorId?: Id
  createTime?: number | null
  tradeType?: string
  payeeAccount?: string
  payeeBank?: string
  payeeBranch?: string
  province?: string
  city?: string
  /** What it is made of: one of the `Pay_Detail_Type_` values of `Constants`. */
  detailType?: string
  remark?: string
}

/** A record of the notebook or a travel order of which the amount is made. */
interface ClaimedRecord {
  id: Id
  amount: number
}

export interface ExpenseDetailData extends AuditedDetail {
  reimbursableExpense?: ExpenseClaim | null
  /** Very old claims have none. */
  receipts?: Receipt[] | null
  feeDetails?: ClaimedRecord[] | null
  tripDetails?: ClaimedRecord[] | null
}

/** Expense claims. */
export const reimburseApi = {
  multipleCreateExpense: post<null, object[]>('/v1/reimburse/batch/v4'),
  getExpenseList: get<Paged<ExpenseRow> | null, { pageNum: number; pageSize: number }>('/v1/reimburse/page'),
  getExpenseDetail: get<ExpenseDetailData>('/v1/reimburse/'), // id + /audit or /audit/v2
  modifyExpense: put<null, object>('/v1/reimburse/v4'),
  checkExpenseFee: get<FeeCheckResult | null, { amount: Amount; feeId: Id }>('/v1/reimburse/fee/standard/check'),
  checkExpenseInvoice: post<null, Receipt[]>('/v1/reimburse/validate/receipt/batch/v2'),
  checkModifyExpenseInvoice: post<null, Receipt[]>('/v1/reimburse/validate/receipt/v2'),
}
