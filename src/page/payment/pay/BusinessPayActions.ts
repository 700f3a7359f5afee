import type { FeeLabelPickerHandle } from '@/component/wheel/FeeLabelPicker'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import type { ApprovedForm } from '@/page/approval/form/approvedForm'
import { documentSubmitted } from '@/page/approval/form/documentSubmitted'
import { filed } from '@/page/approval/form/filed'
import { ask, askRows, readErrors } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { submitOnce } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { BusinessPayDetailData, BusinessPayment } from '@/service/endpoints/businessApi'
import type { Contract, ContractPlan } from '@/service/endpoints/contractApi'
import { savedChoices, StoreUtils } from '@/service/StoreUtils'
import { Tool } from '@/service/Tool'
import type { UserData } from '@/service/UserData'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { checkFee } from './feeCheck'
import { choicesOf } from './payChoices'
import type { BusinessPayFormCache } from './payChoices'
import type { PayForm } from './payForm'
import { paymentBody } from './paymentBody'

const { Net_Err } = Constants

/** Loads the user's payments of one label. */
export const getBusinessPayList =
  (page: number, held: BusinessPayment[], label: string): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetBusinessPayList'),
      ask: (paging) => Api.businessPayList({ ...paging, label }),
      noList: { text: '未获取到相关数据', icon: 'no_net' },
    })

export const setBusinessPayListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetBusinessPayFooter,
  showFoot,
})

export const reSetBusinessPayData = () => ({ type: ActionTypes.UpdateBusinessPay, businessPayList: [] })

/** Reads a payment, then opens its page. */
export const getBusinessPayDetail =
  (id: Id, type: string, navTitle: string, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.businessApproval(undefined, `${id}/audit/v2`), {
      ...readErrors,
      failed: Net_Err,
      done: (approvalDetail) =>
        navigation.push('BusinessPayDetail', { label: '', progressId: id, type, navTitle, approvalDetail }),
    })

/** Reads the payment anew that a page shows. */
export const refreshBusinessDetail =
  (id: Id, screen: Pick<Screen<{ approvalDetail: BusinessPayDetailData }>, 'setState'>): Thunk =>
  () =>
    ask(() => Api.businessApproval(undefined, `${id}/audit`), {
      ...readErrors,
      failed: Net_Err,
      done: (approvalDetail) => screen.setState({ approvalDetail }),
    })

/** Whether money goes out or comes in. */
type Direction = 'PAY' | 'GAIN'

const noContract = '没有查询到相关合同'
const noPlans = '没有查询到相关合同预算'

/** Opens the contracts by which money goes that way. */
export const getBusinessContract =
  (type: Direction, screen: { contractMenu: RecordWheelHandle<Pick<Contract, 'id' | 'shortName'>> }): Thunk =>
  () =>
    askRows(
      () => Api.getBusinessContract({ type }),
      noContract,
      (contracts) => screen.contractMenu.show(contracts),
      { failed: Net_Err, fault: noContract },
    )

/** Opens the conditions of a contract. A payment may do without; money that comes in always belongs to one. */
export const getBusinessContractPlan =
  (contractId: Id, type: Direction, screen: { contractPlanMenu: RecordWheelHandle<ContractPlan> }): Thunk =>
  () =>
    ask(() => Api.getBusinessContractPlan(undefined, `${contractId}/plan`), {
      failed: Net_Err,
      fault: noPlans,
      done(plans) {
        if (plans?.length || type === 'PAY') screen.contractPlanMenu.show(plans ?? [])
        else Tool.showToast(noPlans)
      },
    })

/** Opens the labels that say what money is for. */
export const getBusinessFeeLabel =
  (screen: { businessReason: FeeLabelPickerHandle }): Thunk =>
  () =>
    ask(() => Api.businessFeeLabel(), {
      toast: Tool.showErrorToast,
      fault: '网络错误',
      done(groups) {
        if (groups?.length) screen.businessReason.show(groups)
      },
    })

/** Holds the amount against the fee standard, and lets the page submit if it may. */
export const checkBusinessFee = (
  amount: string,
  label: string,
  labelId: Id,
  screen: { _submitBusinessPay(): unknown },
): Thunk =>
  checkFee(
    () => Api.checkFee({ amount, docs: label.toUpperCase(), labelId }),
    () => screen._submitBusinessPay(),
  )

/** Sends the form. What follows needs the list of its label and "我的申请" with the payment in them. */
const send =
  (
    screen: ApprovedForm<PayForm>,
    operation: 'newBusinessWithFee' | 'modifyBusinessWithFee',
    about: object,
    remember: () => void,
  ): Thunk =>
  (dispatch, getState) => {
    const user = getState().userReducer.userData as UserData
    const body = paymentBody(screen.state, user, screen.files.getFiles())
    const place = filed(Constants.Progress_Business_Pay, body.amount)
    return ask(() => submitOnce(screen, place, Api[operation], { ...about, ...body }), {
      failed: Net_Err,
      fault: '网络异常',
      done() {
        remember()
        void dispatch(getBusinessPayList(1, [], screen.state.label))
        documentSubmitted(screen)
      },
    })
  }

export const createBusinessPay = (screen: ApprovedForm<PayForm>) =>
  send(screen, 'newBusinessWithFee', { isSelf: screen.state.selectSelf }, () =>
    StoreUtils.saveNewBusinessPayData(choicesOf(screen.state)),
  )

export const modifyBusinessPay = (id: Id, screen: ApprovedForm<PayForm>) =>
  send(screen, 'modifyBusinessWithFee', { id }, () => void rememberApproval(screen.state))

/** An edit says nothing new about the next payment but who approves it. */
async function rememberApproval({ auditors, copy, progress }: PayForm) {
  const choices = await savedChoices<BusinessPayFormCache>(Constants.New_BusinessPay_Data)
  if (choices) StoreUtils.saveNewBusinessPayData({ ...choices, auditors, copy, progress })
}

/** Deletes a payment, and takes it out of the rows on show. */
export const deleteBusinessPay =
  (id: Id, rows: BusinessPayment[], index: number): Thunk =>
  (dispatch) =>
    ask(() => Api.deleteBusinessPay(undefined, id), {
      toast: Tool.showErrorToast,
      fault: '删除失败',
      done() {
        dispatch({
          type: ActionTypes.UpdateBusinessPay,
          businessPayList: rows.filter((_, place) => place !== index),
        })
        Tool.showSucToast('操作成功')
      },
    })
