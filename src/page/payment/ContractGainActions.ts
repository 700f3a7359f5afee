/*
 * Loads the pages of contract receipts and creates new receipts in three ways. All three go
 * through `create`, which builds the request body from the form and handles success; they differ
 * in the call they pass and in what follows. Two of them use `collectOnce` and end by showing a
 * payment code, while the manual one uses `addOnce` and ends in `collectedByHand`.
 */
import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { addOnce } from '@/screen/sendOnce'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import type { ContractMoney } from '@/service/endpoints/businessApi'
import type { Contract, ContractPlan } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { collectedByHand, collectOnce, showPaymentCode } from './collecting'
import type { PaymentCodeHandle } from './PaymentCodePopup'
import type { PaymentRoutes } from './routes'

export const getContractGainList =
  (page: number, held: ContractMoney[]): Thunk =>
  () =>
    loadPage({ page, held, into: slicePage('GetContractGainList'), ask: Api.contractGainList })

export const setContractGainListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetContractGainFooter,
  showFoot,
})

/** All that the form of a contract receipt holds. */
export interface ContractGainForm {
  receiverName: string
  phone: string
  contract: Contract | null
  condition: ContractPlan | null
  payAmount: string
  payAbstract: string
}
type ContractGainPage = Pick<Screen<ContractGainForm, PaymentRoutes['NewContractGain']>, 'state' | 'params'>
type WithCode = { paymentCode: PaymentCodeHandle }

/**
 * The order in `done` matters to the user: first the toast, then the refresh of the list that
 * opened the form, then the caller's own ending. Both optional steps in `params?.refreshList?.()`
 * let the form work when it was opened without a list to refresh.
 */
const create = <Data>(
  call: (body: object) => Promise<ApiReply<Data>>,
  { state, params }: ContractGainPage,
  then: (data: Data) => void,
) => {
  // Renames the form's fields to those of the request. `contrId` and `planId` are undefined as
  // long as no contract or condition is chosen.
  const { payAmount: amount, contract, receiverName: emp, condition, phone: tel, payAbstract: title } = state
  return ask(() => call({ amount, contrId: contract?.id, emp, planId: condition?.id, tel, title }), {
    done(data) {
      Tool.showToast('新增收款单成功')
      params?.refreshList?.()
      then(data)
    },
  })
}

/**
 * The id becomes part of the path: receipt 12 is asked for as `12/gain`. New receipts and the
 * repeated showing of a code share this.
 */
const codeOf = (id: number) => Api.getContractGainUrl(undefined, `${id}/gain`)
/**
 * Takes the service call and returns an action creator, so the two variants with a code differ in
 * nothing but that call.
 */
const withCode =
  (call: typeof Api.newContractGain) =>
  (screen: ContractGainPage & WithCode): Thunk =>
  () =>
    create(
      (body) => collectOnce(screen, Api.contractGainList, () => call(body), codeOf),
      screen,
      (code) => showPaymentCode(code, screen),
    )

/** The payer pays by scanning a code. */
export const createContractGainOnline = withCode((body) => Api.newContractGainOnline(body))
export const createContractGain = withCode((body) => Api.newContractGain(body))

/** The payer pays by hand, and the money goes to the finance staff. */
export const createContractGainManual =
  (screen: ContractGainPage & Pick<Screen, 'navigation'>): Thunk =>
  () =>
    create(
      (body) => addOnce(screen, Api.contractGainList, () => Api.newContractGainManual(body)),
      screen,
      () => collectedByHand(screen.navigation.goBack),
    )

/** Shows the code of a receipt once more. */
export const getContractGainUrl =
  (id: number, screen: WithCode): Thunk =>
  () =>
    ask(() => codeOf(id), { done: (code) => showPaymentCode(code, screen) })
