/*
 * Names the paged lists once, for both running code and types. `pagedSlice` builds a reducer from
 * each entry, while the types at the end derive the actions, rows and state from the same
 * literals, which `as const` preserves. Every reducer receives every action, so stems and footers
 * must differ between lists; field names such as `orderList` may repeat, because each list has its
 * own slice. The root reducer cuts this table into ranges by their first and last keys: an entry
 * placed between two ranges, such as after `contractReducer` and before `projectReducer`, would
 * get no slice.
 */
import type { ListNames, PagedFields } from './pagedSlice'
import type { CountersOf, RowOf } from './rowTypes'

/** The paged lists of the store, in its order. */
export const pagedSlices = {
  noticeReducer: { list: 'noticeList', stem: 'GetNotice', footer: 'SetNoticeFooter', emptiedByError: true },
  businessPayReducer: {
    list: 'businessPayList',
    stem: 'GetBusinessPayList',
    footer: 'SetBusinessPayFooter',
    update: 'UpdateBusinessPay',
  },
  purchasePayReducer: {
    list: 'purchasePayList',
    stem: 'GetPurchasePayList',
    footer: 'SetPurchasePayFooter',
    update: 'UpdatePurchasePay',
  },
  contractPayReducer: { list: 'contractPayList', stem: 'GetContractPayList', footer: 'SetContractPayFooter' },
  businessGainReducer: { list: 'businessGainList', stem: 'GetBusinessGainList', footer: 'SetBusinessGainFooter' },
  contractGainReducer: { list: 'contractGainList', stem: 'GetContractGainList', footer: 'SetContractGainFooter' },
  mineApplyReducer: {
    list: 'mineApplyList',
    stem: 'GetMineApplyList',
    footer: 'SetMineApplyListFooter',
    filtered: true,
  },
  mineApprovalReducer: {
    list: 'mineApprovalList',
    stem: 'GetMineApprovalList',
    footer: 'SetMineApprovalListFooter',
    filtered: true,
    counters: { SetMineApprovalCount: { mineApprovalCount: 0 } },
  },
  mineCopyReducer: { list: 'mineCopyList', stem: 'GetMineCopyList', footer: 'SetMineCopyListFooter', filtered: true },
  mineHistoryReducer: {
    list: 'mineHistoryList',
    stem: 'GetMineHistoryList',
    footer: 'SetMineHistoryListFooter',
    filtered: true,
  },
  messageReducer: {
    list: 'messageList',
    stem: 'GetMessageList',
    footer: 'SetMessageListFooter',
    update: 'UpdateMessageList',
    emptiedByError: true,
    counters: { SetMessageUnReadCount: { unreadCount: 0 }, SetMessageCount: { messageCounts: null } },
  },
  companyOrderReducer: {
    list: 'allOrderList',
    stem: 'GetCompanyAllOrderList',
    footer: 'SetCompanyAllOrderFooter',
    error: 'Err',
  },
  persoanlOrderReducer: {
    list: 'allOrderList',
    stem: 'GetPersonalOrderList',
    footer: 'SetPersonalOrderFooter',
    error: 'Err',
  },
  financeAllOrderReducer: { list: 'allOrderList', stem: 'GetFinaceAllOrder', footer: 'SetFinaceAllOrderFooter' },
  financeDealingOrderReducer: {
    list: 'orderList',
    stem: 'GetFinaceDealingOrder',
    footer: 'SetFinaceDealingOrderFooter',
  },
  financeHasPayOrderReducer: { list: 'orderList', stem: 'GetFinaceHasPayOrder', footer: 'SetFinaceHasPayOrderFooter' },
  financeHasGainOrderReducer: {
    list: 'orderList',
    stem: 'GetFinaceHasGainOrder',
    footer: 'SetFinaceHasGainOrderFooter',
  },
  financeExceptionOrderReducer: {
    list: 'orderList',
    stem: 'GetFinaceExceptionOrder',
    footer: 'SetFinaceExceptionOrderFooter',
  },
  dayOrderReducer: { list: 'dayOrderList', stem: 'GetDayOrder', footer: 'SetDayOrderFooter' },
  monthOrderReducer: { list: 'monthOrderList', stem: 'GetMonthOrder', footer: 'SetMonthOrderFooter' },
  contractReducer: {
    list: 'contractList',
    stem: 'GetContractList',
    footer: 'SetContractListFooter',
    update: 'UpdateContractList',
    filtered: true,
  },
  projectReducer: {
    list: 'projectList',
    stem: 'GetProjectList',
    footer: 'SetProjectListFooter',
    update: 'UpdateProjectList',
  },
  invoiceReducer: { list: 'invoiceList', stem: 'GetInvoiceList', footer: 'SetInvoiceListFooter' },
  invoiceHasReducer: { list: 'invoiceList', stem: 'GetHasInvoiceList', footer: 'SetHasInvoiceListFooter' },
  stampReducer: {
    list: 'stampApplyList',
    stem: 'GetStampApplyList',
    footer: 'SetStampApplyFooter',
    update: 'UpdateStampApply',
  },
  stampAllReducer: { list: 'stampAllApplyList', stem: 'GetAllStampApplyList', footer: 'SetAllStampApplyFooter' },
  borrowReducer: {
    list: 'borrowList',
    stem: 'GetBorrowList',
    footer: 'SetBorrowListFooter',
    update: 'UpdateBorrowList',
  },
  receiveReducer: {
    list: 'receiveList',
    stem: 'GetReceiveList',
    footer: 'SetReceiveListFooter',
    update: 'UpdateReceiveList',
  },
  writeOffReducer: {
    list: 'writeOffList',
    stem: 'GetWriteOffList',
    footer: 'SetWriteOffFooter',
    update: 'UpdateWriteOff',
  },
  noWriteOffOrderReducer: {
    list: 'orderList',
    stem: 'GetNoWriteOffOrder',
    footer: 'SetNoWriteOffOrderFooter',
    update: 'UpdateNoWriteOrderList',
  },
  billingReducer: {
    list: 'billingList',
    stem: 'GetBillingList',
    footer: 'SetBillingFooter',
    update: 'UpdateBilling',
    notedOnReset: true,
  },
  expenseReducer: { list: 'expenseList', stem: 'GetExpenseList', footer: 'SetExpenseListFooter' },
  contractChangeLogReducer: { list: 'logList', stem: 'GetContractChangeLog', footer: 'SetContractChangeLogFooter' },
  shopProductListReducer: {
    list: 'productList',
    stem: 'GetProductList',
    footer: 'SetProductListFooter',
    counters: { CartProductCount: { cartProductCount: 0 } },
  },
  shopProductBillListReducer: {
    list: 'productBillList',
    stem: 'GetProductBillList',
    footer: 'SetProductBillListFooter',
  },
  mineFeedReducer: {
    list: 'feedList',
    stem: 'GetMineFeedList',
    footer: 'SetMineFeedListFooter',
    update: 'UpdateFeedList',
  },
  shopOrderReducer: {
    list: 'orderList',
    stem: 'GetShopOrderList',
    footer: 'SetShopOrderListFooter',
    update: 'UpdateShopOrderList',
  },
  travelOrderReducer: {
    list: 'orderList',
    stem: 'GetTravelOrderList',
    footer: 'SetTravelOrderListFooter',
    update: 'UpdateTravelOrderList',
  },
  companyApplyReducer: { list: 'applyList', stem: 'GetCompanyApplyList', footer: 'SetCompanyApplyListFooter' },
  employeeListReducer: {
    list: 'employeeList',
    stem: 'GetEmployeeList',
    footer: 'SetEmployeeListFooter',
    counters: { EmpApplyNum: { empApplyNum: 0 } },
  },
  employeeAppliedListReducer: {
    list: 'employeeAppliedList',
    stem: 'GetEmployeeAppliedList',
    footer: 'SetEmployeeAppliedListFooter',
    counters: { EmpApplyNum: { empApplyNum: undefined } },
  },
  varloReducer: { list: 'varloList', stem: 'GetVarloList', footer: 'SetVarloListFooter', update: 'UpdateVarloList' },
} as const satisfies Record<string, ListNames>

/** The two lists that share the cash-flow slice, and nothing in it. */
export const cashFlowLists = {
  cashFlowDaily: {
    list: 'cashDailyList',
    stem: 'GetCashFlowDailyList',
    footer: 'SetCashFlowDailyListFooter',
    update: 'UpdateCashFlowDailyList',
  },
  cashFlowWeekly: {
    list: 'cashWeeklyList',
    stem: 'GetCashFlowWeeklyList',
    footer: 'SetCashFlowWeeklyListFooter',
    update: 'UpdateCashFlowWeeklyList',
  },
} as const satisfies Record<string, ListNames>

/**
 * Joins both tables so that one key type covers every list. Keys must not occur in both, because
 * the later spread would replace the earlier entry. The cash-flow keys are no keys of the root
 * state: `listState` finds no `cashFlowDaily` there and looks inside `cashFlowReducer` instead.
 */
export const lists = { ...pagedSlices, ...cashFlowLists }

/**
 * Covers just the lists with a slice directly under the root. The root state maps over these keys,
 * so the two cash-flow halves must stay out, or the type would promise slices that do not exist.
 */
export type PagedSliceKey = keyof typeof pagedSlices
/** Every paged list of the store: a slice, or one half of the cash-flow slice. */
export type ListKey = keyof typeof lists
/**
 * Yields the literal names and not plain strings, which lets action types be composed from them.
 * For `noticeReducer` the stem is 'GetNotice', giving 'GetNoticeStart' and 'GetNoticeSuc'.
 * Widening the table's values to `string` would make these checks meaningless.
 */
export type NamesOf<Key extends ListKey> = (typeof lists)[Key]
/**
 * A record with a single field, named by the table and typed by the row types: `invoiceReducer`
 * gives `invoiceList` holding `Receipt` rows. A list without a declared row type, such as
 * `financeAllOrderReducer`, has rows of type `object`, whose fields cannot be read.
 */
export type RowsOf<Key extends ListKey> = Record<NamesOf<Key>['list'], RowOf<Key>[]>
/**
 * The full state of one list. For `mineApprovalReducer` that is the paging fields,
 * `mineApprovalList`, `filters` and `mineApprovalCount`. Lists without extra fields intersect with
 * `unknown`, which adds nothing. The extra fields are declared by hand in the row types, and
 * `pagedSlice` casts its result, so the compiler does not notice when `counters` or `filtered` in
 * the table disagree with them: change both together.
 */
export type ListSlice<Key extends ListKey> = PagedFields & RowsOf<Key> & CountersOf<Key>
