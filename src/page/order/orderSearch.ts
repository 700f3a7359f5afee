import type { Option } from '@/component/filter/OptionGrid'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { DateTool } from '@/service/DateTool'
import type { OrderQuery } from '@/service/endpoints/orderApi'

const { Order_Search_Status, Order_Search_Source, Order_Search_Height } = Constants

/** The labels over an order list, each with the content that it opens. */
export const orderLabels = [
  ['状态', Order_Search_Status],
  ['方向', Order_Search_Source],
  ['高级搜索', Order_Search_Height],
] as const
export type OrderSearchKind = (typeof orderLabels)[number][1]

export const orderStates: readonly Option<string>[] = [
  { name: '全部状态', value: '' },
  { name: '待处理', value: Constants.Order_DEALING },
  { name: '成功', value: Constants.Order_SUCCESS },
  { name: '失败', value: Constants.Order_FAIL },
  { name: '超时/关闭', value: Constants.Order_CLOSED },
]
export const orderDirections: readonly Option<string>[] = [
  { name: '全部方向', value: '' },
  { name: '付款', value: Constants.Order_EXPENSE },
  { name: '收款', value: Constants.Order_INCOME },
]

export interface OrderFilters {
  /** An empty text is the choice of "all", which also nothing stands for at first; `null` is no choice. */
  status?: string | null
  action?: string | null
  accountId?: Id | null
  /** Any moment of the first and of the last day. */
  startTime: number | null
  endTime: number | null
  isCreateTime: boolean
}

/** What narrows a list, and whether it was chosen in one of the quick grids or in the advanced search. */
export interface OrderSearch {
  by: 'opening' | 'quick' | 'advanced'
  filters: OrderFilters
}

export const allOrders: OrderFilters = {
  status: undefined,
  action: undefined,
  accountId: undefined,
  startTime: null,
  endTime: null,
  isCreateTime: false,
}
const noChoice: OrderFilters = { ...allOrders, status: null, action: null, accountId: null }

/** A quick choice keeps that of the other grid and drops what the advanced search has beside them. */
export const quickSearch = (
  { filters: { status, action } }: OrderSearch,
  choice: Partial<Pick<OrderFilters, 'status' | 'action'>>,
): OrderSearch => ({ by: 'quick', filters: { ...noChoice, status, action, ...choice, isCreateTime: true } })

/** What each content of the menu marks: the two ways to search don't show each other's choices. */
export const marked = ({ by, filters }: OrderSearch) => ({
  quick: by === 'quick' ? filters : by === 'opening' ? allOrders : noChoice,
  advanced: by === 'quick' ? noChoice : filters,
})

const nameOf = (options: readonly Option<string>[], value?: string | null) =>
  options.find((option) => option.value === value)?.name ?? ''

/** What the three labels show; an empty text leaves them their titles. */
export function labelNames({ by, filters: { status, action } }: OrderSearch) {
  if (by === 'opening') return ['', '', '']
  return by === 'quick' ? [nameOf(orderStates, status), nameOf(orderDirections, action), ''] : ['', '', '高级搜索']
}

/** Whole days. What is not asked for stays away. */
export function orderQuery({ filters }: OrderSearch): OrderQuery {
  const { status, action, accountId, startTime, endTime, isCreateTime } = filters
  const asked = {
    status,
    action,
    cashAccountId: accountId,
    startTime: DateTool.getDayStart(startTime),
    endTime: DateTool.getDayEnd(endTime),
  }
  return { ...Object.fromEntries(Object.entries(asked).filter(([, value]) => value)), isCreateTime }
}
