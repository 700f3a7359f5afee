import type { UploadedFiles } from '@/attachment/useUploadList'
import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { BusinessGain } from '@/service/endpoints/businessApi'
import { StoreUtils } from '@/service/StoreUtils'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import type { PaymentRoutes } from '../routes'
import { collectedByHand, collectOnce, showPaymentCode } from './collecting'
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

export type GainFormScreen = Screen<GainForm, PaymentRoutes['NewBusinessGain']> & {
  files: UploadedFiles
  paymentCode: PaymentCodeHandle
}

function created({ state, params }: GainFormScreen) {
  const choices: GainFormCache = { cause: state.cause, client: state.receiverName }
  StoreUtils.saveNewBusinessGainData(choices)
  params?.refreshList?.()
}

/** Files a receipt that the payer pays by scanning its code. */
export const createBusinessGainOnlie =
  (screen: GainFormScreen): Thunk =>
  () => {
    const { state, files } = screen
    const body = { ...gainBody(state, files.getFiles()), saveToContact: state.saveToContact }
    const codeOf = (id: number) => Api.getBusinessGainUrl(undefined, id)
    return ask(() => collectOnce(screen, Api.businessGainList, body, Api.createBusinessGainOnline, codeOf), {
      done(code) {
        created(screen)
        showPaymentCode(code, screen)
      },
    })
  }

/** Files a receipt in cash, by cheque or by bill. */
export const createBusinessGainManual =
  (screen: GainFormScreen): Thunk =>
  () => {
    const { state, files, navigation } = screen
    const body = { ...gainBody(state, files.getFiles()), saveContact: state.saveToContact }
    return ask(() => collectOnce(screen, Api.businessGainList, body, Api.createBusinessGainManual), {
      done() {
        created(screen)
        collectedByHand(navigation.goBack)
      },
    })
  }

/** Shows the code of a receipt once more. */
export const getBusinessGainUrl =
  (id: number, screen: { paymentCode: PaymentCodeHandle }): Thunk =>
  () =>
    ask(() => Api.getBusinessGainUrl(undefined, id), { done: (code) => showPaymentCode(code, screen) })
