import { getBusinessApproval } from '@/page/approval/ApprovalDetailActions'
import { getBillingDetail } from '@/page/chargeup/BillingActions'
import { getContractGainDetail, getContractPayApprovalDetail } from '@/page/contract/ContractDetailActions'
import { getExpenseApprovalDetail, getExpenseDetail } from '@/page/expense/ExpenseActions'
import { getBusinessPayDetail } from '@/page/payment/pay/BusinessPayActions'
import { getPurchasePayDetail } from '@/page/purchase/PurchaseDetailActions'
import { ask } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { Order, OrderSource } from '@/service/endpoints/orderApi'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

type Opener = Pick<Screen, 'navigation' | 'dispatch'>

/** By the kind of document, where needed with the direction of the money. */
const ways: Record<string, ((id: Id, title: string, screen: Opener) => unknown) | undefined> = {
  'CONTRACT INCOME': (id, title, screen) =>
    screen.dispatch(getContractGainDetail(id, Constants.Approval_Mine_Apply, title, true, screen)),
  'CONTRACT EXPENSE': (id, _title, { navigation }) => navigation.push('ContractPayDetail', { contractPayId: id }),
  'SCATTERED INCOME': (id, _title, { navigation }) => navigation.push('BusinessGainDetail', { businessGainId: id }),
  'SCATTERED EXPENSE': (id, title, screen) =>
    screen.dispatch(getBusinessPayDetail(id, Constants.Approval_Mine_Apply, title, screen)),
  PRUCHASE: (id, title, screen) =>
    screen.dispatch(getPurchasePayDetail(id, Constants.Approval_Mine_Apply, title, screen)),
  CHARGE_UP: (id, _title, screen) => screen.dispatch(getBillingDetail(id, false, screen)),
  EXPENSE: (id, _title, screen) => screen.dispatch(getExpenseDetail(id, screen)),
  // A document of a type that the company has configured itself.
  SHEET: (id, _title, { navigation }) => navigation.push('BillDetailPage', { id }),
  RAW: () => Tool.showToast('旧数据导入，暂无订单来源'),
}

function open(by: typeof ways, { type = '', action, objectId, title = '' }: OrderSource, screen: Opener) {
  const way = by[`${type} ${action}`] ?? by[type]
  way?.(objectId, title, screen)
}

/** Opens the document that an order was made for. */
export const openOrderSource = (source: OrderSource, screen: Opener) => open(ways, source, screen)

/** Where the detail of an order leads instead: to the approval of the document, and to what was repaid. */
const auditedWays: typeof ways = {
  'CONTRACT EXPENSE': (id, title, screen) =>
    screen.dispatch(getContractPayApprovalDetail(id, Constants.Approval_Mine_Apply, title, true, screen)),
  'SCATTERED EXPENSE': (id, title, screen) =>
    screen.dispatch(getBusinessApproval(id, Constants.Approval_Mine_Apply, title, screen)),
  EXPENSE: (id, _title, screen) => screen.dispatch(getExpenseApprovalDetail(id, Constants.Approval_Mine_Apply, screen)),
  REPAYMENT: (id, _title, screen) => screen.dispatch(openRepaid(id, screen)),
}

const openRepaid =
  (repaymentId: Id, screen: Opener): Thunk =>
  () =>
    ask(() => Api.repaymentDetail(undefined, repaymentId), {
      failed: '请求出错，稍后重试',
      fault: Constants.Net_Err,
      done(data, msg) {
        const id = data?.repayment.objectId
        // Money is lent by documents of several kinds.
        if (id) screen.navigation.push('BillDetailPage', { id })
        else Tool.showToast(msg || '未查询到相关数据')
      },
    })

export const openAuditedSource = (order: Order, screen: Opener) => {
  if (order.objectId !== undefined) open({ ...ways, ...auditedWays }, { ...order, objectId: order.objectId }, screen)
}

/** Where a report leads: to the document itself, as somebody else's. */
const reportedWays: typeof ways = {
  ...ways,
  'CONTRACT INCOME': (id, _title, screen) =>
    screen.dispatch(getContractGainDetail(id, Constants.Approval_Other, '', false, screen)),
  'SCATTERED EXPENSE': (id, _title, screen) =>
    screen.dispatch(getBusinessPayDetail(id, Constants.Approval_Other, '', screen)),
  PRUCHASE: (id, _title, screen) => screen.dispatch(getPurchasePayDetail(id, Constants.Approval_Other, '', screen)),
  REPAYMENT: auditedWays.REPAYMENT,
  RAW: () => Tool.showToast(Constants.Raw_Source_Tip),
}

const sides: Record<string, string | undefined> = {
  [Constants.Action_Pay]: Constants.Action_Expense,
  [Constants.Action_Gain]: Constants.Action_Income,
}

/** Opens a document behind a figure of a report, by its kind and the direction of the report. */
export const openReported = (type: string | undefined, id: Id, direction: string, screen: Opener) =>
  open(reportedWays, { type, objectId: id, action: sides[direction] }, screen)
