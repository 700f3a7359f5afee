/*
 * Opens the purchase form on a stored purchase. It supplies what differs from a new one: the
 * title, the state made from the detail, what happens on opening, and the action that sends the
 * change. The shared form does the rest.
 */
import { useRoute } from '@react-navigation/native'
import { MineAccountActions } from '@/page/payment/account/AccountActions'
import { Constants } from '@/service/Constants/Constants'
import { session } from '@/service/session'
import { savedPurchase } from './purchase'
import { modifyPurchasePay } from './PurchasePayActions'
import { PurchasePayForm } from './PurchasePayForm'
import type { PurchaseFormKind } from './PurchasePayForm'
import type { PurchaseRoutes } from './routes'

type Params = PurchaseRoutes['EditPurchasePay']

const kind: PurchaseFormKind<Params> = {
  title: '编辑采购付款单',
  // The user's id goes along with the detail, since the form keeps whether the payee is the user.
  start: ({ detailData }) => savedPurchase(detailData, session.userId),
  opened(screen) {
    // The default account is asked for only if the user is the payee and is paid in cash. In other
    // cases nothing is fetched.
    const { selectSelf, payType } = screen.state
    // Ready for another way of paying.
    if (selectSelf && payType === Constants.CASH) screen.dispatch(MineAccountActions.getMineDefaultAccount(screen))
  },
  send: modifyPurchasePay,
}

/** Changes a purchase that came back, and files it again. */
export function EditPurchasePay() {
  // The attachments are no part of the form's state, so they are read from the route here and
  // passed on as a prop.
  const { detailData } = useRoute().params as Params
  return <PurchasePayForm kind={kind} documents={detailData.documents} />
}
