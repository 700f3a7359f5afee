import { changeOf, toAttachment } from '@/attachment/files'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import type { ApprovedForm } from '@/page/approval/form/approvedForm'
import { documentSubmitted } from '@/page/approval/form/documentSubmitted'
import { filed } from '@/page/approval/form/filed'
import type { PlanChoice } from '@/page/payment/form/ContractChoiceRows'
import { checkFee } from '@/page/payment/pay/feeCheck'
import { ask, askRows, readErrors } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { submitOnce } from '@/screen/submitOnce'
import { unseen } from '@/screen/unseen'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { ChargeUp, ChargeUpAuditDetail, ChargeUpContract } from '@/service/endpoints/chargeUpApi'
import { StoreUtils } from '@/service/StoreUtils'
import { Tool } from '@/service/Tool'
import type { UserData } from '@/service/UserData'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { billingBody } from './bill'
import type { BillingFormState } from './bill'

type Opener = Pick<Screen, 'navigation'>

/** Loads the user's own bills. */
export const getBillingList =
  (page: number, held: ChargeUp[]): Thunk =>
  () =>
    loadPage({ page, held, into: slicePage('GetBillingList'), ask: (paging) => Api.getBillingList(paging) })

export const setBillingFooter = (showFoot: FootState) => ({ type: ActionTypes.SetBillingFooter, showFoot })

const read = (id: Id, done: (detail: ChargeUpAuditDetail, msg?: string) => void) =>
  ask(() => Api.getBillingDetail(undefined, `${id}/audit`), { ...readErrors, done })

/** A bill without its record can't be shown. */
const readWhole = (id: Id, done: (detail: ChargeUpAuditDetail) => void) =>
  read(id, (detail, msg) => (detail.chargeUpDetail ? done(detail) : Tool.showToast(msg)))

/** Reads a charge-up bill, then opens its page. `isHideBtn` keeps it from offering to make the order at once. */
export const getBillingDetail =
  (id: Id, isHideBtn: boolean, { navigation }: Opener): Thunk =>
  () =>
    readWhole(id, (billingDetail) => navigation.push('BillingDetail', { billingDetail, isHideBtn }))

type DetailScreen = Pick<Screen<{ approvalDetail: ChargeUpAuditDetail }>, 'setState'>

/** Reads the bill anew that a page shows. */
export const refreshBillingDetail =
  (id: Id, screen: DetailScreen): Thunk =>
  () =>
    readWhole(id, (approvalDetail) => screen.setState({ approvalDetail }))

export const getBillingApprovalDetail =
  (id: Id, type: string, { navigation }: Opener): Thunk =>
  () =>
    read(id, (approvalDetail) => navigation.push('BillingApprovalDetail', { progressId: id, type, approvalDetail }))

const noContract = '没有查询到相关合同'
const noPlans = '没有查询到相关合同预算'

/** Opens the contracts that a bill may belong to. */
export const getBillingContract =
  ({ navigation, _selectContract }: Opener & { _selectContract(contract: ChargeUpContract): void }): Thunk =>
  () =>
    askRows(
      () => Api.getBillingContract(),
      noContract,
      (listData) =>
        navigation.navigate('ContractSearchView', {
          listData,
          selectContract: (contract) => _selectContract(contract),
        }),
      { fault: noContract },
    )

/** Opens the conditions of such a contract. */
export const getContractPlan =
  (contractId: Id, screen: PlanChoice): Thunk =>
  () =>
    ask(() => Api.getBillingContractPlan(undefined, `${contractId}/plan`), {
      fault: noPlans,
      done(plans) {
        if (plans?.length) return screen.contractPlanMenu.show(plans)
        screen.hasNone()
        Tool.showToast(noPlans)
      },
    })

/** Holds the amount against the fee standard, and lets the page submit if it may. */
export const checkBillingFee = (
  amount: string,
  feeType: string,
  labelId: Id,
  screen: { _submitBilling(): unknown },
): Thunk =>
  checkFee(
    () => Api.checkBilling({ amount, docs: feeType.toUpperCase(), labelId }),
    () => screen._submitBilling(),
  )

/** What the next new bill starts with. */
export type BillingFormCache = ApprovalPick & { remark?: string }

/** Where sending a new bill and a saved one differ. */
interface Sending {
  operation: 'createBilling' | 'modifyBilling'
  /** What is sent beside the form, or in place of its fields. */
  about?: object
  errors: object
  sent(): void
}

/** Sends the form. What follows needs the list of bills and "我的申请" with the bill in them. */
const send =
  (screen: ApprovedForm<BillingFormState>, { operation, about, errors, sent }: Sending): Thunk =>
  (dispatch, getState) => {
    const user = getState().userReducer.userData as UserData
    const body = billingBody(screen.state, user, screen.files.getFiles())
    const place = filed(Constants.Progress_BILLING, body.amount)
    return ask(() => submitOnce(screen, place, Api[operation], { ...body, ...about }), {
      ...errors,
      done() {
        sent()
        void dispatch(getBillingList(1, []))
        documentSubmitted(screen)
      },
    })
  }

const approvalOf = ({ auditors, copy, progress }: BillingFormState): BillingFormCache => ({ auditors, copy, progress })

export const createBilling = (screen: ApprovedForm<BillingFormState>) =>
  send(screen, {
    operation: 'createBilling',
    errors: { fault: '网络异常' },
    sent() {
      Tool.showSucToast('操作成功')
      StoreUtils.saveNewBillingData({ ...approvalOf(screen.state), remark: screen.state.remark })
    },
  })

/** Of its files an edit sends the changes alone. */
export const modifyBilling = (id: Id, screen: ApprovedForm<BillingFormState>) =>
  send(screen, {
    operation: 'modifyBilling',
    about: {
      id,
      documents: screen.files
        .getModifyFile()
        .map(({ response }) => ({ ...changeOf(response), ...toAttachment(response) })),
    },
    errors: { timedOut: readErrors.timedOut, fault: Constants.Net_Err },
    sent: () => StoreUtils.saveNewBillingData(approvalOf(screen.state)),
  })

/** Has the order made at once that would come on the day of payment. Without an answer it may have been made. */
export const getProduceBillingOrder =
  (id: Id, screen: Opener & DetailScreen): Thunk =>
  async (dispatch) => {
    const outcome = await ask(() => Api.getProduceBillingOrder(undefined, `?id=${id}`), {
      timedOut: readErrors.timedOut,
      fault: Constants.Net_Err,
      done(order, msg) {
        if (!order) return Tool.showToast(msg)
        void dispatch(getBillingList(1, []))
        screen.navigation.goBack()
      },
    })
    if (outcome !== 'done') unseen(() => dispatch(refreshBillingDetail(id, screen)))
  }
