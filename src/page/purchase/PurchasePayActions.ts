/*
 * Holds the requests around purchases: loading the list, sending a new or changed one, and
 * deleting. New and changed purchases run through the same `send`, which builds the body, submits
 * it and, after success, reloads the list; a `Sending` says where they differ. Success also
 * updates the choices kept on the device, from which the next new purchase is filled in.
 */
import type { ApprovedForm } from '@/page/approval/form/approvedForm'
import { documentSubmitted } from '@/page/approval/form/documentSubmitted'
import { filed } from '@/page/approval/form/filed'
import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { submitOnce } from '@/screen/submitOnce'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { PurchaseRow } from '@/service/endpoints/businessApi'
import { savedChoices, StoreUtils } from '@/service/StoreUtils'
import { Tool } from '@/service/Tool'
import type { UserData } from '@/service/UserData'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { choicesOf, costOf, purchaseBody } from './purchase'
import type { PurchaseForm, PurchasePayFormCache } from './purchase'
import type { PurchaseRoutes } from './routes'

/** Loads the user's own purchases. */
export const getPurchasePayList =
  (page: number, held: PurchaseRow[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetPurchasePayList'),
      ask: (paging) => Api.purchasePayList(paging),
    })

/**
 * A plain action, not a thunk: it only sets the state of the list's footer.
 */
export const setPurchasePayListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetPurchasePayFooter,
  showFoot,
})

/** Where sending a new purchase and a saved one differ. */
interface Sending {
  /**
   * Used as a key of `Api`, so it must be the name of a method there.
   */
  operation: 'newPurchasePay' | 'modifyPurchasePay'
  /** What stands for no project. */
  noProject: '' | null
  /** What is sent beside the form. */
  about?: object
  /**
   * Runs after success only, before the list is loaded anew.
   */
  sent(): void
}

/** Sends the form. What follows needs the list of purchases and "我的申请" with the purchase in them. */
const send =
  (screen: ApprovedForm<PurchaseForm>, { operation, noProject, about, sent }: Sending): Thunk =>
  (dispatch, getState) => {
    // User, state and files are read when the thunk runs. The body is thus fixed before the
    // request starts, and later typing doesn't change it.
    const user = getState().userReducer.userData as UserData
    const body = purchaseBody(screen.state, user, screen.files.getFiles(), noProject)
    // `about` is spread before the body, so a key that both have takes its value from the body.
    return ask(
      () =>
        submitOnce(screen, filed(Constants.Progress_Purchase_Pay, costOf(screen.state.items)), Api[operation], {
          ...about,
          ...body,
        }),
      {
        failed: Constants.Net_Err,
        fault: '网络异常',
        // First the choices are kept, then the first page of the list is loaded with no held rows.
        // That load is not waited for, so a slow list doesn't hold up `documentSubmitted`.
        done() {
          sent()
          void dispatch(getPurchasePayList(1, []))
          documentSubmitted(screen, undefined, 1000)
        },
      },
    )
  }

export const createPurchasePay = (screen: ApprovedForm<PurchaseForm>) =>
  send(screen, {
    operation: 'newPurchasePay',
    noProject: null,
    // What is kept is the state at the time of success, as the function runs only then.
    sent: () => StoreUtils.saveNewPurchasePayData(choicesOf(screen.state)),
  })

export const modifyPurchasePay = (screen: ApprovedForm<PurchaseForm, PurchaseRoutes['EditPurchasePay']>) => {
  // Taken from the params when the action is made; `refreshDetail` is used later, after the reply.
  const { detailData, refreshDetail } = screen.params
  return send(screen, {
    operation: 'modifyPurchasePay',
    noProject: '',
    about: { id: detailData.purchase?.id, saveContact: true },
    // Remembering the approval is left to run by itself, and the detail page under the form is
    // read anew at once.
    sent() {
      void rememberApproval(screen.state)
      refreshDetail()
    },
  })
}

/** An edit says nothing new about the next purchase but who approves it. */
async function rememberApproval({ auditors, copy, progress }: PurchaseForm) {
  // With nothing saved yet, nothing is written. Otherwise the payee and the other choices stay,
  // and just the three approval fields are replaced.
  const choices = await savedChoices<PurchasePayFormCache>(Constants.New_PurchasePay_Data)
  if (choices) StoreUtils.saveNewPurchasePayData({ ...choices, auditors, copy, progress })
}

/** Deletes a purchase, and takes it out of the rows on show. */
export const deletePurchasePay =
  (id: Id, rows: PurchaseRow[], index: number): Thunk =>
  (dispatch) =>
    ask(() => Api.deletePurchasePay(undefined, id), {
      toast: Tool.showErrorToast,
      fault: '删除失败',
      // The row goes only after the server has agreed. It is found by its place: with rows [a, b,
      // c] and index 1, [a, c] remains. `rows` and `index` therefore have to come from the same
      // list.
      done() {
        dispatch({
          type: ActionTypes.UpdatePurchasePay,
          purchasePayList: rows.filter((_, place) => place !== index),
        })
        Tool.showSucToast('操作成功')
      },
    })
