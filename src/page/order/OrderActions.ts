import { decisionErrors } from '@/page/approval/ApprovalActions'
import { ask } from '@/screen/ask'
import { loadPage, ownPage, slicePage } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import { submitOnce, whether } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import type { Order, OrderQuery } from '@/service/endpoints/orderApi'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { isClosed, isPaid } from './payRows'

const nothing = { text: '暂无数据' }

const narrowed =
  (read: typeof Api.getCompanyAllOrderList) =>
  (page: number, held: Order[], query: OrderQuery, screen: ListScreen<Order, 'allOrderList'>): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: ownPage<Order, 'allOrderList'>(screen, 'allOrderList'),
      failure: 'drops',
      empty: nothing,
      noList: nothing,
      ask: (paging) => read({ ...query, ...paging }),
    })

export const getCompanyAllOrderList = narrowed((sent) => Api.getCompanyAllOrderList(sent))
export const getPersonalOrderList = narrowed((sent) => Api.getPersonalOrderList(sent))
export const getFinaceAllOrderList = narrowed((sent) => Api.getFinaceAllOrderList(sent))

const stored =
  (stem: OrderStem, read: typeof Api.getDayOrderList) =>
  (page: number, held: Order[]): Thunk =>
  () =>
    loadPage({ page, held, into: slicePage(stem), ask: read, empty: nothing })

type OrderStem =
  | 'GetFinaceDealingOrder'
  | 'GetFinaceHasPayOrder'
  | 'GetFinaceHasGainOrder'
  | 'GetFinaceExceptionOrder'
  | 'GetDayOrder'
  | 'GetMonthOrder'

export const getFinaceDealingOrderList = stored('GetFinaceDealingOrder', (paging) =>
  Api.getFinaceDealingOrderList(paging),
)
export const getFinaceHasPayOrderList = stored('GetFinaceHasPayOrder', (paging) =>
  Api.getFinanceHasPayOrderList(paging),
)
export const getFinaceHasGainOrderList = stored('GetFinaceHasGainOrder', (paging) => Api.getHasGainOrderList(paging))
export const getFinaceExceptionOrderList = stored('GetFinaceExceptionOrder', (paging) =>
  Api.getExceptionOrderList(paging),
)
export const getDayOrderList = stored('GetDayOrder', (paging) => Api.getDayOrderList(paging))
export const getMonthOrderList = stored('GetMonthOrder', (paging) => Api.getMonthOrderList(paging))

export const setDayOrderFooter = (showFoot: FootState) => ({ type: ActionTypes.SetDayOrderFooter, showFoot })
export const setMonthOrderFooter = (showFoot: FootState) => ({ type: ActionTypes.SetMonthOrderFooter, showFoot })

interface OrderPage extends Pick<Screen<object, { refreshOrderList?: () => void }>, 'params' | 'navigation'> {
  /** Reads the order anew: without an answer the money may have moved all the same. */
  readAnew: () => void
}

/** Ends an order once, then its page. The order itself tells whether that has happened. */
async function end<Sent extends { id: Id }>(
  hasHappened: (order: { status?: string }) => boolean,
  { params, navigation, readAnew }: OrderPage,
  operation: (sent: Sent) => Promise<ApiReply>,
  sent: Sent,
) {
  const { id } = sent
  const place = {
    name: '订单详情',
    records: [id],
    watch: whether(async () => hasHappened((await Api.getOrderDetail(undefined, id)).data ?? {})),
    refresh: readAnew,
  }
  const outcome = await ask(() => submitOnce(navigation, place, operation, sent), {
    ...decisionErrors,
    toast: Tool.showErrorToast,
    done() {
      Tool.showSucToast('操作成功')
      params.refreshOrderList?.()
      navigation.goBack()
    },
  })
  if (outcome !== 'done') readAnew()
}

/** Pays through the app's own channel. */
export const getFenvoraPay =
  (id: Id, accountId: Id, tradePassword: string, screen: OrderPage): Thunk =>
  () =>
    end(isPaid, screen, Api.getFenvoraPay, { id, tradePassword, accountId })

/** Notes what was paid or collected through another channel. */
export const getOtherChannelPay =
  (id: Id, accountId: Id, fee: string, screen: OrderPage): Thunk =>
  () =>
    end(isPaid, screen, Api.getOtherChannelPay, { id, fee: fee.replace(/,/g, ''), accountId })

export const refusePay =
  (id: Id, reason: string, screen: OrderPage): Thunk =>
  () =>
    end(isClosed, screen, Api.refusePay, { id, reason })

interface UrgeParts {
  remindAlert: { show(phone?: string): void }
  compareView: { setLastRemindTime(time: number): void }
}

/** Asks finance staff to pay. */
export const getOtherUrgePayment =
  (id: Id, { remindAlert, compareView }: UrgeParts): Thunk =>
  () =>
    ask(() => Api.getOtherUrgePayment(undefined, `${id}/remind`), {
      ...decisionErrors,
      toast: Tool.showErrorToast,
      done(phone) {
        Tool.showSucToast('操作成功')
        remindAlert.show(phone ?? undefined)
        compareView.setLastRemindTime(Date.now())
      },
    })

/** Finance staff are reminded of the payment on that day: "2024-05-10". */
export const delayPay =
  (id: Id, delayTime: string): Thunk =>
  () =>
    ask(() => Api.delayPay({ id, delayTime }), { ...decisionErrors, done: () => Tool.showToast('操作成功') })
