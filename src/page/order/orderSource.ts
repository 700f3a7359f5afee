import { getBillingDetail } from '@/page/chargeup/BillingActions'
import { getContractGainDetail } from '@/page/contract/ContractActions'
import { getExpenseDetail } from '@/page/expense/ExpenseActions'
import { getBusinessPayDetail } from '@/page/payment/BusinessPayActions'
import { getPurchasePayDetail } from '@/page/purchase/PurchasePayActions'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { OrderSource } from '@/service/endpoints/orderApi'
import { Tool } from '@/service/Tool'

type Opener = Pick<Screen, 'navigation' | 'dispatch'>

/** By the kind of document, where needed with the direction of the money. */
const ways: Record<string, ((id: number, title: string, screen: Opener) => unknown) | undefined> = {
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
  RAW: () => Tool.showToast('旧数据导入，暂无订单来源'),
}

/** Opens the document that an order was made for. */
export function openOrderSource({ type = '', action, objectId, title = '' }: OrderSource, screen: Opener) {
  const open = ways[`${type} ${action}`] ?? ways[type]
  open?.(objectId, title, screen)
}
