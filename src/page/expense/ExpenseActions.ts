/*
 * Makes the thunks that load the user's claims page by page and read a single claim. The list goes
 * into a store slice by way of loadPage. A single claim is handed to a callback instead, which
 * pushes a page with it or puts it into the state of the page that is open, so a detail page opens
 * only once its data is there.
 */
import { ask, readErrors } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { ExpenseDetailData, ExpenseRow } from '@/service/endpoints/reimburseApi'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'

/** Loads the user's claims. */
export const getExpenseList =
  (page: number, held: ExpenseRow[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetExpenseList'),
      ask: (paging) => Api.getExpenseList(paging),
      noList: { text: '未获取到相关数据', icon: 'no_net' },
    })

export const setExpenseListFooter = (showFoot: FootState) => ({ type: ActionTypes.SetExpenseListFooter, showFoot })

/**
 * What the three readers of a claim share. The id is part of the path, which is why the first
 * argument stays undefined. failed stands after the spread, so it wins over one that readErrors
 * may bring.
 */
const reads =
  (path: string, take: (approvalDetail: ExpenseDetailData) => void): Thunk =>
  () =>
    ask(() => Api.getExpenseDetail(undefined, path), { ...readErrors, failed: Constants.Net_Err, done: take })

type Opener = Pick<Screen, 'navigation'>

/** The claim itself. */
export const getExpenseDetail = (id: Id, { navigation }: Opener) =>
  reads(`${id}/audit/v2`, (approvalDetail) => navigation.push('ExpenseDetail', { progressId: id, approvalDetail }))

/** The claim as it is to be approved. */
export const getExpenseApprovalDetail = (id: Id, type: string, { navigation }: Opener) =>
  reads(`${id}/audit/v2`, (approvalDetail) => navigation.push('ExpenseApprovalDetail', { type, approvalDetail }))

/** Reads the claim anew that a page shows. */
export const refreshExpenseDetail = (id: Id, screen: Pick<Screen<{ approvalDetail: ExpenseDetailData }>, 'setState'>) =>
  reads(`${id}/audit`, (approvalDetail) => screen.setState({ approvalDetail }))
