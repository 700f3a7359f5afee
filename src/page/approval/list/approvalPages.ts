import { loadPage, slicePage } from '@/screen/loadPage'
import { Api } from '@/service/Api'
import { DateTool } from '@/service/DateTool'
import type { ApprovalListRow } from '@/service/endpoints/approvalApi'
import type { Thunk } from '@/store/createAppStore'

/** Loads one page of an approval list behind the rows held. The two days are any moment in them. */
export type ApprovalListLoad = (
  page: number,
  held: ApprovalListRow[],
  status?: string,
  type?: string,
  startTime?: number | null,
  endTime?: number | null,
) => Thunk

type Load = Parameters<typeof loadPage<ApprovalListRow>>[0]

/**
 * Makes the loader of one of the approval lists, which differ in their operation, their place in the store and their
 * ways.
 */
export const approvalPages =
  (
    operation: 'mineApply' | 'mineApproval' | 'mineCopy' | 'mineHistory',
    stem: 'GetMineApplyList' | 'GetMineApprovalList' | 'GetMineCopyList' | 'GetMineHistoryList',
    ways: Pick<Load, 'noList' | 'take' | 'then' | 'otherwise'>,
  ): ApprovalListLoad =>
  (page, held, status, type, startTime, endTime) =>
  () =>
    loadPage({
      ...ways,
      page,
      held,
      into: slicePage(stem, { status, type, startTime, endTime }),
      ask: (paging) => {
        const days = { startTime: DateTool.getDayStart(startTime), endTime: DateTool.getDayEnd(endTime) }
        return Api[operation]({ ...paging, status, type, ...days })
      },
    })

export type ApprovalSlice = 'mineApplyReducer' | 'mineApprovalReducer' | 'mineCopyReducer' | 'mineHistoryReducer'

/** Loads under the filters that the list was last asked with: its next page, or all of it from outside its pages. */
export const loadAgain =
  (slice: ApprovalSlice, load: ApprovalListLoad, page = 1, held: ApprovalListRow[] = []): Thunk =>
  (dispatch, getState) => {
    const { status, type, startTime, endTime } = getState()[slice].filters
    return dispatch(load(page, held, status, type, startTime, endTime))
  }
