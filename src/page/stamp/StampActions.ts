/*
 * Holds the actions that load, send and delete seal requests. The user's own list and the list of
 * everybody's are loaded page by page into separate slices. New and edited requests differ in
 * their body but share `send`, which submits them, remembers the choices, reloads the lists and
 * then closes with `documentSubmitted`.
 */
import { toAttachment, toDocument } from '@/attachment/files'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import type { ApprovedForm } from '@/page/approval/form/approvedForm'
import { documentSubmitted } from '@/page/approval/form/documentSubmitted'
import { filed } from '@/page/approval/form/filed'
import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Place } from '@/screen/questions'
import { newest, submitOnce } from '@/screen/submitOnce'
import { ActionTypes } from '@/service/ActionTypes'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { AuthTool } from '@/service/AuthTool'
import { Constants } from '@/service/Constants/Constants'
import type { StampRow } from '@/service/endpoints/stampApi'
import { StoreUtils } from '@/service/StoreUtils'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import type { StampRoutes } from './routes'
import { stampBody } from './stamp'
import type { StampFormState } from './stamp'

const nothing = { text: '暂无数据' }

/** Loads the user's own seal requests. */
export const getStampApplyList =
  (page: number, held: StampRow[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetStampApplyList'),
      // `loadPage` supplies the paging; `held` are the rows that the caller has so far.
      ask: (paging) => Api.getStampApplyList(paging),
    })

/** Loads everybody's, for those who manage the seals. */
export const getAllStampApplyList =
  (page: number, held: StampRow[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetAllStampApplyList'),
      empty: nothing,
      ask: (paging) => Api.getAllStampApplyList(paging),
    })

export const setStampApplyFooter = (showFoot: FootState) => ({ type: ActionTypes.SetStampApplyFooter, showFoot })
export const setAllStampApplyFooter = (showFoot: FootState) => ({ type: ActionTypes.SetAllStampApplyFooter, showFoot })

/** What the next new request starts with. */
export type StampFormCache = ApprovalPick & { remark: string }

/** A new request is known by what is to be sealed; only its own list tells that. */
const placeOf = (operation: 'stampApply' | 'modifyStampApply', usage: string): Place => {
  const place = filed(Constants.Progress_STAMP)
  const isIt = (row: StampRow) => isLike(row, { usage }, 'usage')
  // Only a new request gets `watch`, which looks for a row with the same `usage` in the user's own
  // list. An edit uses the place as it is.
  return operation === 'stampApply' ? { ...place, watch: newest(Api.getStampApplyList, isIt) } : place
}

/** Sends the form. What follows needs both lists and "我的申请" with the request in them. */
const send =
  (
    screen: ApprovedForm<StampFormState>,
    operation: 'stampApply' | 'modifyStampApply',
    body: object,
    sent?: () => void,
  ): Thunk =>
  (dispatch, getState) =>
    ask(() => submitOnce(screen, placeOf(operation, screen.state.usage), Api[operation], body), {
      failed: Constants.Net_Err,
      fault: Constants.No_net,
      done() {
        // Saved after an edit too, since both kinds come through here: editing a request also
        // changes what the next new one starts with.
        const { auditors, copy, progress, remark } = screen.state
        StoreUtils.saveNewStampData({ auditors, copy, progress, remark } satisfies StampFormCache)
        sent?.()
        // The list of everybody's requests is reloaded just for users with the 'stampManage'
        // right. Page 1 with no held rows starts a list afresh.
        if (AuthTool.getReadAuth(getState().userReducer.userAuthes, 'stampManage'))
          void dispatch(getAllStampApplyList(1, []))
        void dispatch(getStampApplyList(1, []))
        documentSubmitted(screen)
      },
    })

/**
 * A new request has no earlier files to compare with, so whatever the form holds is sent.
 */
export const createApplyStamp = (screen: ApprovedForm<StampFormState>) =>
  send(screen, 'stampApply', {
    ...stampBody(screen.state, ''),
    documents: screen.files.getFiles().map(({ response }) => toAttachment(response)),
  })

/** Of its files an edit sends the changes alone. */
export const modifyStampApply = (screen: ApprovedForm<StampFormState, StampRoutes['EditStampApply']>) => {
  // `refreshStampDetail` comes from the page that opened the edit. It is passed as `sent`, so it
  // runs once the edit has gone through and not when it fails.
  const { detailData, refreshStampDetail } = screen.params
  // If the request came with files A and B, and the user removes A and adds C, then C goes into
  // `addDocuments`, the id of A into `deleteDocumentIds`, and B isn't mentioned.
  return send(
    screen,
    'modifyStampApply',
    {
      id: detailData.stamp?.id,
      ...stampBody(screen.state, null),
      addDocuments: screen.files.getAddFile().map(({ response }) => toDocument(response)),
      deleteDocumentIds: screen.files.getDeleteFile().map(({ response }) => response.id),
    },
    refreshStampDetail,
  )
}

/** Deletes a request, and takes it out of the rows on show. */
export const deleteStampApplyAtList =
  (id: Id, rows: readonly StampRow[], index: number): Thunk =>
  (dispatch) =>
    ask(() => Api.deleteStampApply(undefined, id), {
      toast: Tool.showErrorToast,
      fault: '删除失败',
      done() {
        // The row is taken out by its place, not its id, so `index` must belong to the very `rows`
        // that were passed: [a, b, c] with index 1 leaves [a, c]. `filter` builds a new array and
        // leaves the caller's untouched. The list isn't loaded again.
        dispatch({ type: ActionTypes.UpdateStampApply, stampApplyList: rows.filter((_, place) => place !== index) })
        Tool.showSucToast('操作成功')
      },
    })
