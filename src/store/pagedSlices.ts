import type { ListNames, PagedFields } from './pagedSlice'
import type { CountersOf, RowOf } from './rowTypes'

/**
 * The paged lists of the store, in its order. For each slice: the field of its rows, the stem of its load
 * actions, the footer action, the update action, and where it differs from the others.
 */
export const pagedSlices = {
  noticeReducer: ['noticeList', 'GetNotice', 'SetNoticeFooter', null, { emptiedByError: true }],
  businessPayReducer: ['businessPayList', 'GetBusinessPayList', 'SetBusinessPayFooter', 'UpdateBusinessPay'],
  purchasePayReducer: ['purchasePayList', 'GetPurchasePayList', 'SetPurchasePayFooter', 'UpdatePurchasePay'],
  contractPayReducer: ['contractPayList', 'GetContractPayList', 'SetContractPayFooter'],
  businessGainReducer: ['businessGainList', 'GetBusinessGainList', 'SetBusinessGainFooter'],
  contractGainReducer: ['contractGainList', 'GetContractGainList', 'SetContractGainFooter'],
  mineApplyReducer: ['mineApplyList', 'GetMineApplyList', 'SetMineApplyListFooter', null, { filtered: true }],
  mineApprovalReducer: [
    'mineApprovalList',
    'GetMineApprovalList',
    'SetMineApprovalListFooter',
    null,
    { filtered: true, counters: { SetMineApprovalCount: { mineApprovalCount: 0 } } },
  ],
  mineCopyReducer: ['mineCopyList', 'GetMineCopyList', 'SetMineCopyListFooter', null, { filtered: true }],
  mineHistoryReducer: ['mineHistoryList', 'GetMineHistoryList', 'SetMineHistoryListFooter', null, { filtered: true }],
  messageReducer: [
    'messageList',
    'GetMessageList',
    'SetMessageListFooter',
    'UpdateMessageList',
    {
      emptiedByError: true,
      counters: { SetMessageUnReadCount: { unreadCount: 0 }, SetMessageCount: { messageCounts: null } },
    },
  ],
  companyOrderReducer: ['allOrderList', 'GetCompanyAllOrderList', 'SetCompanyAllOrderFooter', null, { error: 'Err' }],
  persoanlOrderReducer: ['allOrderList', 'GetPersonalOrderList', 'SetPersonalOrderFooter', null, { error: 'Err' }],
  financeAllOrderReducer: ['allOrderList', 'GetFinaceAllOrder', 'SetFinaceAllOrderFooter'],
  financeDealingOrderReducer: ['orderList', 'GetFinaceDealingOrder', 'SetFinaceDealingOrderFooter'],
  financeHasPayOrderReducer: ['orderList', 'GetFinaceHasPayOrder', 'SetFinaceHasPayOrderFooter'],
  financeHasGainOrderReducer: ['orderList', 'GetFinaceHasGainOrder', 'SetFinaceHasGainOrderFooter'],
  financeExceptionOrderReducer: ['orderList', 'GetFinaceExceptionOrder', 'SetFinaceExceptionOrderFooter'],
  dayOrderReducer: ['dayOrderList', 'GetDayOrder', 'SetDayOrderFooter'],
  monthOrderReducer: ['monthOrderList', 'GetMonthOrder', 'SetMonthOrderFooter'],
  contractReducer: [
    'contractList',
    'GetContractList',
    'SetContractListFooter',
    'UpdateContractList',
    { filtered: true },
  ],
  projectReducer: ['projectList', 'GetProjectList', 'SetProjectListFooter', 'UpdateProjectList'],
  invoiceReducer: ['invoiceList', 'GetInvoiceList', 'SetInvoiceListFooter'],
  invoiceHasReducer: ['invoiceList', 'GetHasInvoiceList', 'SetHasInvoiceListFooter'],
  stampReducer: ['stampApplyList', 'GetStampApplyList', 'SetStampApplyFooter', 'UpdateStampApply'],
  stampAllReducer: ['stampAllApplyList', 'GetAllStampApplyList', 'SetAllStampApplyFooter'],
  borrowReducer: ['borrowList', 'GetBorrowList', 'SetBorrowListFooter', 'UpdateBorrowList'],
  receiveReducer: ['receiveList', 'GetReceiveList', 'SetReceiveListFooter', 'UpdateReceiveList'],
  writeOffReducer: ['writeOffList', 'GetWriteOffList', 'SetWriteOffFooter', 'UpdateWriteOff'],
  noWriteOffOrderReducer: ['orderList', 'GetNoWriteOffOrder', 'SetNoWriteOffOrderFooter', 'UpdateNoWriteOrderList'],
  billingReducer: ['billingList', 'GetBillingList', 'SetBillingFooter', 'UpdateBilling', { notedOnReset: true }],
  expenseReducer: ['expenseList', 'GetExpenseList', 'SetExpenseListFooter'],
  contractChangeLogReducer: ['logList', 'GetContractChangeLog', 'SetContractChangeLogFooter'],
  shopProductListReducer: [
    'productList',
    'GetProductList',
    'SetProductListFooter',
    null,
    { counters: { CartProductCount: { cartProductCount: 0 } } },
  ],
  shopProductBillListReducer: ['productBillList', 'GetProductBillList', 'SetProductBillListFooter'],
  mineFeedReducer: ['feedList', 'GetMineFeedList', 'SetMineFeedListFooter', 'UpdateFeedList'],
  shopOrderReducer: ['orderList', 'GetShopOrderList', 'SetShopOrderListFooter', 'UpdateShopOrderList'],
  travelOrderReducer: ['orderList', 'GetTravelOrderList', 'SetTravelOrderListFooter', 'UpdateTravelOrderList'],
  companyApplyReducer: ['applyList', 'GetCompanyApplyList', 'SetCompanyApplyListFooter'],
  employeeListReducer: [
    'employeeList',
    'GetEmployeeList',
    'SetEmployeeListFooter',
    null,
    { counters: { EmpApplyNum: { empApplyNum: 0 } } },
  ],
  employeeAppliedListReducer: [
    'employeeAppliedList',
    'GetEmployeeAppliedList',
    'SetEmployeeAppliedListFooter',
    null,
    { counters: { EmpApplyNum: { empApplyNum: undefined } } },
  ],
  varloReducer: ['varloList', 'GetVarloList', 'SetVarloListFooter', 'UpdateVarloList'],
} as const satisfies Record<string, ListNames>

/** The two lists that share the cash-flow slice, and nothing in it. */
export const cashFlowLists = {
  cashFlowDaily: ['cashDailyList', 'GetCashFlowDailyList', 'SetCashFlowDailyListFooter', 'UpdateCashFlowDailyList'],
  cashFlowWeekly: [
    'cashWeeklyList',
    'GetCashFlowWeeklyList',
    'SetCashFlowWeeklyListFooter',
    'UpdateCashFlowWeeklyList',
  ],
} as const satisfies Record<string, ListNames>

export const lists = { ...pagedSlices, ...cashFlowLists }

export type PagedSliceKey = keyof typeof pagedSlices
/** Every paged list of the store: a slice, or one half of the cash-flow slice. */
export type ListKey = keyof typeof lists
export type NamesOf<Key extends ListKey> = (typeof lists)[Key]
export type RowsOf<Key extends ListKey> = Record<NamesOf<Key>[0], RowOf<Key>[]>
export type ListSlice<Key extends ListKey> = PagedFields & RowsOf<Key> & CountersOf<Key>
