/*
 * Loads, deletes and opens the user's requests to be paid. The list lives in the receiveReducer
 * slice: loadPage fills it page by page, and a deletion takes its row out without reloading.
 */
import { loadPage, slicePage } from '@/screen/loadPage'
import { unseen } from '@/screen/unseen'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { BusinessPayment } from '@/service/endpoints/businessApi'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { deleteRequest, readRequest } from './requestActions'

export const getReceiveList =
  (page: number, held: BusinessPayment[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetReceiveList'),
      // The label restricts the reply to this kind of payment.
      ask: (paging) => Api.getReceiveList({ ...paging, label: Constants.Label_Receive }),
    })

export const setReceiveListFooter = (showFoot: FootState) => ({ type: ActionTypes.SetReceiveListFooter, showFoot })

/** The list may have changed by the time the service answers: the request goes by its id. */
export const deleteReceive =
  (id: Id): Thunk =>
  async (dispatch, getState) => {
    const outcome = await dispatch(
      deleteRequest(id, () => {
        // The list is read here, after the deletion, and not before the request, so rows that were
        // loaded in between are kept.
        const receiveList = getState().receiveReducer.receiveList.filter((row) => row.id !== id)
        dispatch({ type: ActionTypes.UpdateReceiveList, receiveList })
      }),
    )
    // With a lost answer nobody knows whether the row is gone, so the list starts again from page
    // 1 with no rows held.
    if (outcome === 'lost') unseen(() => dispatch(getReceiveList(1, [])))
  }

/** Reads a request, then opens its page. */
export const getReceiveDetail = (id: Id, type: string, navTitle: string, { navigation }: Pick<Screen, 'navigation'>) =>
  readRequest(id, (approvalDetail) =>
    navigation.push('ReceiveDetail', { progressId: id, type, navTitle, approvalDetail }),
  )
