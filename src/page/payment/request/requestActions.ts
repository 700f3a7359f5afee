/*
 * Talks to the service about requests: files or changes, reads and deletes them. The functions
 * return thunks that run their call through `ask`, which takes the messages for failures and a
 * `done` for success. What the pages must do afterwards, such as leaving the form or dropping a
 * row, therefore belongs in `done`.
 */
import { filed } from '@/page/approval/form/filed'
import { geMineApplyList } from '@/page/approval/list/MineApplyActions'
import { ask, readErrors } from '@/screen/ask'
import { submitOnce } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { BusinessPayDetailData } from '@/service/endpoints/businessApi'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { requestBody } from './request'
import type { RequestFormState } from './request'
import type { RequestKind } from './requestKinds'

type FormPage = Pick<Screen<RequestFormState>, 'state' | 'navigation'>

/** Files a request, or changes the one with that id; `refreshDetail` shows it anew where it was opened. */
export const submitRequest =
  (kind: RequestKind, screen: FormPage, id?: Id, refreshDetail?: () => void): Thunk =>
  (dispatch) => {
    // Built once, so `place` and the call use the same amount, already in its two-decimal form.
    const body = requestBody(screen.state, kind, id)
    const place = filed(Constants.Progress_Business_Pay, body.amount)
    // Must test the id as `requestBody` does: a body with `audit` goes to `newBorrow`, one with an
    // id to `modifyBorrow`. Receive requests take these same two calls and differ by their label.
    return ask(() => submitOnce(screen, place, id === undefined ? Api.newBorrow : Api.modifyBorrow, body), {
      failed: Constants.Net_Err,
      fault: '网络异常',
      done() {
        refreshDetail?.()
        screen.navigation.goBack()
        // The lists are told, and the user's own applications loaded again from page 1, half a
        // second after the step back is asked for.
        setTimeout(() => {
          deviceEvents.emit(kind.changed)
          void dispatch(geMineApplyList(1, []))
        }, 500)
      },
    })
  }

/**
 * The id goes into the path, so 12 is read from "12/audit".
 */
export const readRequest =
  (id: Id, done: (detail: BusinessPayDetailData) => void): Thunk =>
  () =>
    ask(() => Api.businessApproval(undefined, `${id}/audit`), { ...readErrors, done })

/** Deletes a request; `take` then takes it out of the rows on show. */
export const deleteRequest =
  (id: Id, take: () => void): Thunk =>
  () =>
    ask(() => Api.deleteBusinessPay(undefined, id), {
      toast: Tool.showErrorToast,
      failed: Constants.Net_Err,
      fault: '删除失败',
      // `take` runs on success alone, so a row stays on show when the deletion fails.
      done() {
        Tool.showSucToast('操作成功')
        take()
      },
    })
