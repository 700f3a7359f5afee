import type { Id } from '@/service/ApiReply'
import type { ApprovalFilters, ApprovalListRow } from '@/service/endpoints/approvalApi'
import type { BorrowRecord } from '@/service/endpoints/borrowApi'
import type { BusinessGain, BusinessPayment, ContractMoney, PurchaseRow } from '@/service/endpoints/businessApi'
import type { CashFlowReport } from '@/service/endpoints/cashFlowApi'
import type { ChargeUp } from '@/service/endpoints/chargeUpApi'
import type { ContractChangeLogEntry, ContractType } from '@/service/endpoints/contractApi'
import type { JoinApplication } from '@/service/endpoints/corpApi'
import type { Employee, Applicant } from '@/service/endpoints/employeeApi'
import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import type { LoanApplication } from '@/service/endpoints/loanApi'
import type { NotifyMessage } from '@/service/endpoints/messageApi'
import type { Bulletin } from '@/service/endpoints/noticeApi'
import type { OpenOrder, Order } from '@/service/endpoints/orderApi'
import type { ExpenseRow } from '@/service/endpoints/reimburseApi'
import type { BillingInfo, ShopOrder, TravelOrder } from '@/service/endpoints/shopApi'
import type { StampRow } from '@/service/endpoints/stampApi'
import type { FollowedContract, FollowedProject } from '@/service/endpoints/userApi'
import type { WriteOffRow } from '@/service/endpoints/writeOffApi'
import type { Receipt } from '@/service/receiptItem'

/**
 * The row record of each list in the store. An area names its own here, and from then on every reader and
 * writer of that list is checked against it:
 *
 *   varloReducer: LoanRow
 */
interface RowTypes {
  writeOffReducer: WriteOffRow
  noWriteOffOrderReducer: OpenOrder
  cashFlowDaily: CashFlowReport
  cashFlowWeekly: CashFlowReport
  invoiceReducer: Receipt
  invoiceHasReducer: Receipt
  expenseReducer: ExpenseRow
  billingReducer: ChargeUp
  businessPayReducer: BusinessPayment
  borrowReducer: BorrowRecord
  receiveReducer: BusinessPayment
  businessGainReducer: BusinessGain
  contractPayReducer: ContractMoney
  contractGainReducer: ContractMoney
  purchasePayReducer: PurchaseRow
  stampReducer: StampRow
  stampAllReducer: StampRow
  mineApplyReducer: ApprovalListRow
  mineApprovalReducer: ApprovalListRow
  mineCopyReducer: ApprovalListRow
  mineHistoryReducer: ApprovalListRow
  companyApplyReducer: JoinApplication
  employeeListReducer: Employee
  employeeAppliedListReducer: Applicant
  contractReducer: FollowedContract
  projectReducer: FollowedProject
  contractChangeLogReducer: ContractChangeLogEntry
  messageReducer: NotifyMessage
  noticeReducer: Bulletin
  financeDealingOrderReducer: Order
  financeHasPayOrderReducer: Order
  financeHasGainOrderReducer: Order
  financeExceptionOrderReducer: Order
  dayOrderReducer: Order
  monthOrderReducer: Order
  shopProductBillListReducer: BillingInfo
  shopOrderReducer: ShopOrder
  travelOrderReducer: TravelOrder
  mineFeedReducer: FeeDiary
  varloReducer: LoanApplication
}

/** A row whose area has not described it yet: it can be held and handed on, not read. */
export type RowOf<Key extends string> = Key extends keyof RowTypes ? RowTypes[Key] : object

/** The counts of unread reminders, as the latest live event gave them. */
export interface MessageCounts {
  count: number
  sub: { title: string; count: number }[]
}

interface Filtered {
  /** What the list was last asked with. Its next page and what reloads it from outside use them too. */
  filters: ApprovalFilters
}

/** A contract list is narrowed by a category or by a direction, and by days of signing: any moment of them. */
export interface ContractFilters {
  labelId?: Id
  type?: ContractType
  beginDate?: number | null
  endDate?: number | null
}

/** What a few lists carry beside their rows. */
interface Counters {
  contractReducer: { filters: ContractFilters }
  mineApplyReducer: Filtered
  mineApprovalReducer: Filtered & { mineApprovalCount: number }
  mineCopyReducer: Filtered
  mineHistoryReducer: Filtered
  messageReducer: { unreadCount: number; messageCounts: MessageCounts | null }
  shopProductListReducer: { cartProductCount: number }
  employeeListReducer: { empApplyNum: number }
  employeeAppliedListReducer: { empApplyNum?: number }
}
export type CountersOf<Key extends string> = Key extends keyof Counters ? Counters[Key] : unknown
