/*
 * Builds the store actions behind the list of borrowings: a thunk that loads one page under a
 * filter, and plain actions for the list's footer and for emptying it.
 */
import { loadPage, slicePage } from '@/screen/loadPage'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { BorrowFilter, BorrowRecord } from '@/service/endpoints/borrowApi'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'

/** Loads borrowings with what has come back of them. */
export const getBorrowList =
  (page: number, held: BorrowRecord[], filter: BorrowFilter): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetBorrowList'),
      // Every page is asked for with the filter, which is spread last and so wins over a paging
      // field of the same name.
      ask: (paging) => Api.getBorrowList({ ...paging, ...filter }),
    })

export const setBorrowListFooter = (showFoot: FootState) => ({ type: ActionTypes.SetBorrowListFooter, showFoot })

export const resetBorrowList = () => ({ type: ActionTypes.UpdateBorrowList, borrowList: [] })
