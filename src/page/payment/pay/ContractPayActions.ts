/*
 * Holds the thunks behind payments made by a contract: paging through the list of them, turning a
 * filled form into the request for a new one, and opening the conditions of a contract in a menu.
 * Once a payment is sent, its page closes and the lists that may show it are told to reload.
 */
import { approvalChoice } from '@/page/approval/form/approvalChoice'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import { filed } from '@/page/approval/form/filed'
import { ask, askRows } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { submitOnce } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { ContractMoney } from '@/service/endpoints/businessApi'
import { deviceEvents } from '@/service/events'
import { toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import type { ContractPlanMenuHandle } from '../form/ContractPlanMenu'

export const getContractPayList =
  (page: number, held: ContractMoney[]): Thunk =>
  () =>
    loadPage({ page, held, into: slicePage('GetContractPayList'), ask: Api.contractPayList })

export const setContractPayListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetContractPayFooter,
  showFoot,
})

/** A payment by a contract: it always goes to a bank account. */
interface ContractPayment extends ApprovalPick {
  /**
   * These are the form's own names, which createContractPay maps to those the service takes:
   * payeeName becomes emp, accountNo becomes clientAccount and summary becomes title.
   */
  contractId: Id
  planId: Id
  amount: string
  payeeName: string
  accountNo: string
  bank: { bank: string }
  branch: { bankBranch: string }
  summary: string
}

/**
 * The params may be missing altogether, or come without refreshList, hence the optional chaining
 * after a success.
 */
type ContractPayPage = Pick<Screen<object, { refreshList?: () => void } | undefined>, 'params' | 'navigation'>

export const createContractPay =
  (payment: ContractPayment, screen: ContractPayPage): Thunk =>
  () => {
    const { params, navigation } = screen
    const { contractId: contrId, planId, payeeName: emp, accountNo: clientAccount, bank, branch, summary } = payment
    const body = {
      amount: toDecimal2(payment.amount),
      audit: approvalChoice(payment),
      contrId,
      planId,
      emp,
      clientAccount,
      clientBank: bank.bank,
      clientBranch: branch.bankBranch,
      title: summary,
      tradeType: Constants.BANK,
    }
    // Made from the converted body.amount and not from the typed one, so that it carries the same
    // figure as the request.
    const place = filed(Constants.Progress_Contract_Pay, body.amount)
    // What done does is ordered: refreshList runs before goBack closes this page, and the approval
    // list is told a second later, when this page may already be gone. Leaving doesn't cancel that
    // timer.
    return ask(() => submitOnce(screen, place, Api.newContractPay, body), {
      done() {
        Tool.showSucToast('操作成功')
        params?.refreshList?.()
        navigation.goBack()
        setTimeout(() => deviceEvents.emit('Notify_Refresh_Approval_List'), 1000)
      },
    })
  }

/** Opens the conditions of a contract. */
export const getContractCondition =
  (contractId: Id, screen: { conditionMenu: ContractPlanMenuHandle }): Thunk =>
  () =>
    askRows(
      () => Api.contractPayCondition(undefined, `${contractId}/plan`),
      '未查询到相关数据',
      (plans) => screen.conditionMenu.show(plans),
    )
