/*
 * Loads the list of contract receipts and files new ones, paid either by code or by hand. The
 * exported creators differ in the service operation and in what follows success; one create thunk
 * builds the body from the form, sends it through collectOnce, reports success and refreshes the
 * caller's list. The code of an existing receipt is fetched and shown by the same means as that of
 * a new one.
 */
import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { ContractMoney, PaymentCodeInfo } from '@/service/endpoints/businessApi'
import type { Contract, ContractPlan } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import type { PaymentRoutes } from '../routes'
import { collectedByHand, collectOnce, showPaymentCode } from './collecting'
import type { Receipts } from './collecting'
import type { PaymentCodeHandle } from './PaymentCodePopup'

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
  /**
   * Null until one is chosen; the body then carries an undefined contrId. The same holds for the
   * condition and planId.
   */
  contract: Contract | null
  condition: ContractPlan | null
  payAmount: string
  payAbstract: string
}
/**
 * Only the state and the parameters are needed for filing. Each creator adds the part it uses to
 * finish: the code popup or the navigation.
 */
type ContractGainPage = Pick<Screen<ContractGainForm, PaymentRoutes['NewContractGain']>, 'state' | 'params'>
type WithCode = { paymentCode: PaymentCodeHandle }

const contractReceipts: Receipts = {
  name: '合同收款',
  list: Api.contractGainList,
  // The id becomes part of a path: 7 is read as "7/auditv3", and its code is asked for as
  // "7/gain". What counts as the receipt here is the balance of the answer.
  read: async (id) => (await Api.contractPayDetail(undefined, `${id}/auditv3`)).data?.balance,
  codeOf: (id) => Api.getContractGainUrl(undefined, `${id}/gain`),
}

/**
 * All operations share the signature of newContractGain, so one body serves them all.
 */
const create =
  (
    screen: ContractGainPage,
    usePay: boolean,
    operation: typeof Api.newContractGain,
    done: (code: PaymentCodeInfo | null) => void,
  ): Thunk =>
  (_dispatch, getState) => {
    // The form's names are turned into those of the request: the receiver's name is sent as emp
    // and the abstract as title.
    const { payAmount: amount, contract, receiverName: emp, condition, phone: tel, payAbstract: title } = screen.state
    const body = { amount, contrId: contract?.id, emp, planId: condition?.id, tel, title }
    // The receiver's name serves as the client here, and the creator is the user who is logged in.
    const receipt = { creator: getState().userReducer.userData?.name, client: emp, amount, usePay }
    const refresh = () => screen.params?.refreshList?.()
    return ask(() => collectOnce(screen, { ...contractReceipts, refresh }, receipt, operation, body), {
      done(code) {
        // Runs for both ways of paying, before the code is shown or the page is left.
        Tool.showToast('新增收款单成功')
        refresh()
        done(code)
      },
    })
  }

/**
 * Binds an operation to the ending with a code, so the two creators made from it differ in their
 * operation alone.
 */
const withCode = (operation: typeof Api.newContractGain) => (screen: ContractGainPage & WithCode) =>
  create(screen, true, operation, (code) => showPaymentCode(code, screen))

/** The payer pays by scanning a code. */
export const createContractGainOnline = withCode(Api.newContractGainOnline)
export const createContractGain = withCode(Api.newContractGain)

/** The payer pays by hand, and the money goes to the finance staff. */
export const createContractGainManual = (screen: ContractGainPage & Pick<Screen, 'navigation'>) =>
  create(screen, false, Api.newContractGainManual, () => collectedByHand(screen.navigation.goBack))

/** Shows the code of a receipt once more. */
export const getContractGainUrl =
  (id: Id, screen: WithCode): Thunk =>
  () =>
    ask(() => contractReceipts.codeOf(id), { done: (code) => showPaymentCode(code, screen) })
