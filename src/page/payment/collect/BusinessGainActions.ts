/*
 * Loads the list of business receipts and files new ones, either to be paid by code or collected
 * by hand. Both ways build their body from the form and its uploaded files and share one create
 * thunk, which sends it through collectOnce, remembers some choices, refreshes the caller's list
 * and then finishes in its own way. Showing the code of an existing receipt uses the same receipt
 * description as filing does.
 */
import type { UploadedFiles } from '@/attachment/useUploadList'
import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import type { BusinessGain, PaymentCodeInfo } from '@/service/endpoints/businessApi'
import { StoreUtils } from '@/service/StoreUtils'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import type { PaymentRoutes } from '../routes'
import { collectedByHand, collectOnce, showPaymentCode } from './collecting'
import type { Receipts } from './collecting'
import { gainBody } from './gainForm'
import type { GainForm, GainFormCache } from './gainForm'
import type { PaymentCodeHandle } from './PaymentCodePopup'

export const getBusinessGainList =
  (page: number, held: BusinessGain[]): Thunk =>
  () =>
    loadPage({ page, held, into: slicePage('GetBusinessGainList'), ask: Api.businessGainList })

export const setBusinessGainListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetBusinessGainFooter,
  showFoot,
})

/**
 * The form's screen together with two of its parts: the uploaded files, which go into the body,
 * and the popup that shows the code.
 */
export type GainFormScreen = Screen<GainForm, PaymentRoutes['NewBusinessGain']> & {
  files: UploadedFiles
  paymentCode: PaymentCodeHandle
}

/**
 * Tells collectOnce how to list and read receipts of this kind and how to get their code; create
 * adds refresh to it.
 */
const businessReceipts: Receipts = {
  name: '收款单',
  list: Api.businessGainList,
  read: async (id) => (await Api.businessPayDetail(undefined, id)).data?.dealing,
  codeOf: (id) => Api.getBusinessGainUrl(undefined, id),
}

/**
 * Body is generic because the two operations take different fields; create itself needs only the
 * client and the amount.
 */
const create =
  <Body extends { client: string; amount: string }>(
    screen: GainFormScreen,
    usePay: boolean,
    operation: (body: Body) => Promise<ApiReply<PaymentCodeInfo | null>>,
    body: Body,
    done: (code: PaymentCodeInfo | null) => void,
  ): Thunk =>
  (_dispatch, getState) => {
    const { state, params } = screen
    // Client and amount come from the body that is sent, not from the raw form, so the receipt
    // describes just what is filed.
    const receipt = { creator: getState().userReducer.userData?.name, client: body.client, amount: body.amount, usePay }
    // The page may have been opened without parameters or without a refresh callback; then this
    // does nothing.
    const refresh = () => params?.refreshList?.()
    return ask(() => collectOnce(screen, { ...businessReceipts, refresh }, receipt, operation, body), {
      done(code) {
        // Remembered only once filing has succeeded. The state was taken before the request
        // started.
        const choices: GainFormCache = { cause: state.cause, client: state.receiverName }
        StoreUtils.saveNewBusinessGainData(choices)
        refresh()
        done(code)
      },
    })
  }

/** Files a receipt that the payer pays by scanning its code. */
export function createBusinessGainOnlie(screen: GainFormScreen): Thunk {
  const { state, files } = screen
  // The wish to save the payer as a contact travels as saveToContact here, but as saveContact in
  // the manual body.
  const body = { ...gainBody(state, files.getFiles()), saveToContact: state.saveToContact }
  return create(screen, true, Api.createBusinessGainOnline, body, (code) => showPaymentCode(code, screen))
}

/** Files a receipt in cash, by cheque or by bill. */
export function createBusinessGainManual(screen: GainFormScreen): Thunk {
  const { state, files, navigation } = screen
  const body = { ...gainBody(state, files.getFiles()), saveContact: state.saveToContact }
  return create(screen, false, Api.createBusinessGainManual, body, () => collectedByHand(navigation.goBack))
}

/** Shows the code of a receipt once more. */
export const getBusinessGainUrl =
  (id: Id, screen: { paymentCode: PaymentCodeHandle }): Thunk =>
  () =>
    ask(() => businessReceipts.codeOf(id), { done: (code) => showPaymentCode(code, screen) })
