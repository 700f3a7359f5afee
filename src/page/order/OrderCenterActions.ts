import { decisionErrors } from '@/page/approval/ApprovalActions'
import { narrowedPages } from '@/page/document/list/BillListActions'
import { ask } from '@/screen/ask'
import { openPages } from '@/screen/navigation'
import type { Place } from '@/screen/questions'
import { grows, submitOnce } from '@/screen/submitOnce'
import { unseen } from '@/screen/unseen'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import type { PayMapper, TradeOrder, TradeOrderItem } from '@/service/endpoints/orderApi'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { isClosed, isPaid, isPayable } from './payRows'

/** Loads the orders of the company's configured documents. */
export const getOrderCenterList = narrowedPages<TradeOrder>((query) => Api.getOrderCenterList(query), { drops: true })

/** Brings an order onto its page. */
export const getOrderCenterDetail =
  (id: Id, screen: Pick<Screen<{ orderData: TradeOrder | null }>, 'setState'>): Thunk =>
  () =>
    ask(() => Api.getOrderCenterDetail(undefined, id), {
      ...decisionErrors,
      done(orderData) {
        if (orderData) screen.setState({ orderData })
      },
    })

const readDocumentAnew = () => unseen(() => deviceEvents.emit('Notify_Refresh_Billing_Detail'))

/** An order, of which it shows to how many entries something has happened: colleagues may have settled some before. */
const orderWhose = (id: Id, count: (items: TradeOrderItem[]) => number): Place => ({
  name: '订单中心',
  records: [id],
  watch: grows(async () => count((await Api.getOrderCenterDetail(undefined, id)).data?.items ?? [])),
  refresh() {
    readDocumentAnew()
    deviceEvents.emit('Notify_Refresh_OrderList')
  },
})

type Payer = Pick<Screen, 'navigation'>

/** Settles an order once and leads to the order centre. The page that paid is closed then: it would offer it again. */
async function settle<Sent extends { id: Id; mappers: PayMapper[] }>(
  success: string,
  { navigation }: Payer,
  operation: (sent: Sent) => Promise<ApiReply>,
  sent: Sent,
) {
  const ids = sent.mappers.map(({ itemId }) => itemId)
  const place = orderWhose(sent.id, (items) => items.filter((item) => ids.includes(item.id) && isPaid(item)).length)
  await ask(() => submitOnce(navigation, place, operation, sent), {
    ...decisionErrors,
    done() {
      Tool.showToast(success)
      const isBelow = openPages().some(({ name }) => name === 'OrderCenterList')
      if (isBelow) navigation.navigate('OrderCenterList')
      else navigation.replace('OrderCenterList')
      deviceEvents.emit('Notify_Refresh_OrderList')
    },
  })
  // Without an answer the money may have moved all the same.
  readDocumentAnew()
}

/** Pays through the app's own channel. */
export const getOrderFVRPay =
  (request: { id: Id; tradePassword: string; mappers: PayMapper[] }, screen: Payer): Thunk =>
  () =>
    settle('支付成功', screen, Api.getOrderFVRPay, request)

/** Settles what was paid or collected through other channels. */
export const getOrderPayment =
  (request: { id: Id; mappers: PayMapper[] }, screen: Payer): Thunk =>
  () =>
    settle('操作成功', screen, Api.getOrderPayment, request)

/** Closes entries of an order that will not be paid or collected, then the page that shows it. */
export const getOrderRefusePay =
  (
    id: Id,
    itemIds: Id[],
    reason: string,
    { params, navigation }: Pick<Screen<object, { refreshList?: () => void }>, 'params' | 'navigation'>,
  ): Thunk =>
  async () => {
    const place = orderWhose(id, (items) => (items.some(isPayable) ? 0 : items.filter(isClosed).length))
    const outcome = await ask(() => submitOnce(navigation, place, Api.refusePay, { id, itemIds, reason }), {
      ...decisionErrors,
      toast: Tool.showErrorToast,
      done() {
        Tool.showSucToast('操作成功')
        params.refreshList?.()
        navigation.goBack()
      },
    })
    // It may be closed all the same: what the page offers must fit the order.
    if (outcome === 'lost') readDocumentAnew()
  }
