import type { Option } from '@/component/filter/OptionGrid'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalFilters } from '@/service/endpoints/approvalApi'
import { documentKinds } from '../documentKinds'

const { Approval_Search_Status, Approval_Search_Type, Approval_Search_Hight } = Constants

/** The labels over an approval list, each with the content that it opens. */
export const searchLabels = [
  ['状态', Approval_Search_Status],
  ['类型', Approval_Search_Type],
  ['高级搜索', Approval_Search_Hight],
] as const
export type SearchKind = (typeof searchLabels)[number][1]

export const statusOptions: readonly Option<string>[] = [
  { name: '审批中', value: Constants.AUDIT },
  { name: '审批通过', value: Constants.ACCEPT },
  { name: '已驳回', value: Constants.REJECT },
  { name: '已撤回', value: Constants.WITHDRAW },
  { name: '已终止', value: Constants.TERMINATE },
  { name: '待支付', value: Constants.DEALING },
  { name: '已支付', value: Constants.SUCCESS },
  { name: '已关闭', value: Constants.CLOSED },
]

export const typeOptions = Object.entries(documentKinds).flatMap(([value, kind]): Option<string>[] =>
  kind?.filterName ? [{ name: kind.filterName, value }] : [],
)

/** What narrows a list, and under which label it was chosen: a choice under one drops those under the others. */
export interface ApprovalSearch {
  by: SearchKind
  filters: ApprovalFilters
}

export const noSearch: ApprovalSearch = { by: Approval_Search_Status, filters: {} }

export const optionOf = (options: readonly Option<string>[], value: string | undefined) =>
  options.find((option) => option.value === value) ?? null

/** What the three labels show; an empty text leaves them their titles. */
export const labelTexts = ({ by, filters }: ApprovalSearch) => [
  (by === Approval_Search_Status && optionOf(statusOptions, filters.status)?.name) || '',
  (by === Approval_Search_Type && optionOf(typeOptions, filters.type)?.name) || '',
  by === Approval_Search_Hight && Object.values(filters).some(Boolean) ? '更多' : '',
]

/** Whether both let the same rows through. An empty filter is none. */
export const sameRows = (one: ApprovalFilters, other: ApprovalFilters) =>
  (['status', 'type', 'startTime', 'endTime'] as const).every((key) => (one[key] || null) === (other[key] || null))
