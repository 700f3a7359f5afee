/*
 * Loads one order, draws its rows and joins the action bar to the popups that close, postpone, pay
 * or collect it. Both money ways begin by asking for the accounts. Paying then leads through
 * PayMethodPopup either to a fee or to the pay password, and the answer is dispatched with the
 * order's id. Popups needed just here hang on local refs; the bar and the others are registered
 * with the screen, where dispatched actions can reach them.
 */
import { useRef } from 'react'
import { ScrollView } from 'react-native'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import type { PopupHandle } from '@/component/popup/Popup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { UrgeSuccessPopup } from '@/page/approval/UrgeSuccessPopup'
import { getPayAccountList, setPayPassword } from '@/page/payment/account/PayPasswordActions'
import { unseen } from '@/screen/unseen'
import { useScreen } from '@/screen/useScreen'
import { useLacksPayPassword } from '@/screen/useUser'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { CashAccount } from '@/service/endpoints/userApi'
import type { AccountPopupHandle } from './AccountPopups'
import { OrderPayPopup, OtherChannelGainPopup, OtherChannelPayPopup } from './AccountPopups'
import { CloseOrderPopup } from './CloseOrderPopup'
import { DelayRemindPopup } from './DelayRemindPopup'
import { OrderActionBar } from './OrderActionBar'
import type { OrderActionBarHandle } from './OrderActionBar'
import { delayPay, getFenvoraPay, getOtherChannelPay, getOtherUrgePayment, refusePay } from './OrderActions'
import { OrderDetailRows } from './OrderDetailRows'
import { openAuditedSource } from './orderSource'
import { PayMethodPopup } from './PayMethodPopup'
import type { OrderRoutes } from './routes'
import { SetPayPasswordPopup } from './SetPayPasswordPopup'

/**
 * The names under which `screen.part` registers the bar and some popups. Whoever holds the screen
 * can call them by these names, as `fenvoraPay` does below with `paymentPasswordPopView`; a ref
 * registered under another name would not be found.
 */
interface Parts {
  compareView: OrderActionBarHandle
  remindAlert: TextPopupHandle
  /** How an order is paid: the first question of a payment. */
  paymentAlter: AccountPopupHandle
  /** Collects through another channel. */
  poundageAlter: AccountPopupHandle
  /** Pays through the app's own channel. */
  paymentPasswordPopView: AccountPopupHandle
}

/**
 * Handed to useLoaded as the notice for a load that brings no order. It stands outside the
 * component, so each render passes the same object.
 */
const noOrder = { text: Constants.No_net, icon: 'no_net', reload: true } as const

/** An order of the older kinds, with all that can be done with it. */
export function FinanceOrderDetail() {
  const [, screen] = useScreen<{ companyData: CashAccount[] }, OrderRoutes['FinanceOrderDetail'], Parts>({
    companyData: [],
  })
  const { params, dispatch } = screen
  // `noCompare` is set by whoever opens the page. It takes the finance buttons away in the bar,
  // even from users who may write orders.
  const { orderId, noCompare } = params
  // There is no order until a load has brought one, so bar and rows are guarded by `order &&`.
  // `covers` is drawn in any case, and so are the popups, whose refs therefore exist before the
  // order does.
  const { data: order, load, covers } = useLoaded(() => Api.getOrderDetail(undefined, orderId), { noData: noOrder })
  // What the actions that close or settle the order get in place of the whole screen. `readAnew`
  // runs the same `load` again through `unseen`, so that the page can show the order's new state.
  // Postponing gets no such object.
  const page = { params, navigation: screen.navigation, readAnew: () => unseen(load) }
  // Splits the app's own channel in two: a user who lacks a pay password is sent to the popup that
  // sets one, and the popup that asks for it isn't opened in that round.
  const lacksPassword = useLacksPayPassword()
  // This ref and the three below are used in this component alone, so they need no name on the
  // screen.
  const closing = useRef<PopupHandle>(null)
  const delay = useRef<PopupHandle>(null)
  const otherChannel = useRef<AccountPopupHandle>(null)
  const newPassword = useRef<PopupHandle>(null)
  // Serves both directions, since paying and collecting through another channel send the same
  // order id, account and fee. `void` drops what dispatch returns, as the popups expect no result.
  const settle = (accountId: Id, fee: string) => void dispatch(getOtherChannelPay(orderId, accountId, fee, page))

  return (
    <Page
      title="订单详情"
      bottom={
        order && (
          <OrderActionBar
            ref={screen.part('compareView')}
            detailData={order}
            isNoCompare={noCompare}
            refuseAlert={() => closing.current?.show()}
            delayAlert={() => delay.current?.show()}
            nowPayment={() => void dispatch(getPayAccountList(Constants.Order_EXPENSE, screen))}
            poundageAlter={() => void dispatch(getPayAccountList(Constants.Order_INCOME, screen))}
            urgePayment={() => void dispatch(getOtherUrgePayment(orderId, screen))}
          />
        )
      }
    >
      {order && (
        <ScrollView>
          <OrderDetailRows order={order} openSource={() => openAuditedSource(order, screen)} />
        </ScrollView>
      )}
      {covers}
      <CloseOrderPopup ref={closing} refusePay={(reason) => void dispatch(refusePay(orderId, reason, page))} />
      <DelayRemindPopup ref={delay} delayPay={(day) => void dispatch(delayPay(orderId, day))} />
      <UrgeSuccessPopup
        ref={screen.part('remindAlert')}
        title="催付成功"
        message="已通知财务人员尽快处理您的订单， 请耐心等待"
      />
      <PayMethodPopup
        ref={screen.part('paymentAlter')}
        otherPay={(accounts) => otherChannel.current?.show(accounts)}
        fenvoraPay={(accounts) =>
          lacksPassword ? newPassword.current?.show() : screen.paymentPasswordPopView.show(accounts)
        }
      />
      <OtherChannelPayPopup ref={otherChannel} otherChannelPay={settle} />
      <OtherChannelGainPopup ref={screen.part('poundageAlter')} otherChannelPay={settle} />
      <SetPayPasswordPopup
        ref={newPassword}
        setPassword={(password) => void dispatch(setPayPassword(password, screen))}
      />
      <OrderPayPopup
        ref={screen.part('paymentPasswordPopView')}
        toFVRChannelPay={(accountId, password) => void dispatch(getFenvoraPay(orderId, accountId, password, page))}
      />
    </Page>
  )
}
