import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { ContractMoney, PaymentCodeInfo } from '@/service/endpoints/businessApi'
import type { Contract, ContractPlan } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import type { PaymentRoutes } from '../routes'
import { collectedByHand, collectOnce, showPaymentCode } from './collecting'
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
  contract: Contract | null
  condition: ContractPlan | null
  payAmount: string
  payAbstract: string
}
type ContractGainPage = Pick<Screen<ContractGainForm, PaymentRoutes['NewContractGain']>, 'state' | 'params'>
type WithCode = { paymentCode: PaymentCodeHandle }

const codeOf = (id: number) => Api.getContractGainUrl(undefined, `${id}/gain`)

const create = (
  screen: ContractGainPage,
  call: typeof Api.newContractGain,
  then: (code: PaymentCodeInfo | null) => void,
  readCode?: typeof codeOf,
) => {
  const { payAmount: amount, contract, receiverName: emp, condition, phone: tel, payAbstract: title } = screen.state
  const body = { amount, contrId: contract?.id, emp, planId: condition?.id, tel, title }
  return ask(() => collectOnce(screen, Api.contractGainList, body, call, readCode), {
    done(code) {
      Tool.showToast('新增收款单成功')
      screen.params?.refreshList?.()
      then(code)
    },
  })
}

const withCode =
  (call: typeof Api.newContractGain) =>
  (screen: ContractGainPage & WithCode): Thunk =>
  () =>
    create(screen, call, (code) => showPaymentCode(code, screen), codeOf)

/** The payer pays by scanning a code. */
export const createContractGainOnline = withCode((body) => Api.newContractGainOnline(body))
export const createContractGain = withCode((body) => Api.newContractGain(body))

/** The payer pays by hand, and the money goes to the finance staff. */
export const createContractGainManual =
  (screen: ContractGainPage & Pick<Screen, 'navigation'>): Thunk =>
  () =>
    create(screen, Api.newContractGainManual, () => collectedByHand(screen.navigation.goBack))

/** Shows the code of a receipt once more. */
export const getContractGainUrl =
  (id: number, screen: WithCode): Thunk =>
  () =>
    ask(() => codeOf(id), { done: (code) => showPaymentCode(code, screen) })
