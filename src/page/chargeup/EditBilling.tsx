/*
 * Supplies the billing form with what a saved bill needs: its state is built from the detail in
 * the route params, and sending modifies that bill.
 */
import { useRoute } from '@react-navigation/native'
import { MineAccountActions } from '@/page/payment/account/AccountActions'
import { Constants } from '@/service/Constants/Constants'
import { session } from '@/service/session'
import { savedBilling } from './bill'
import { modifyBilling } from './BillingActions'
import { BillingForm } from './BillingForm'
import type { BillingKind } from './BillingForm'
import type { ChargeUpRoutes } from './routes'

type Params = ChargeUpRoutes['EditBilling']

const kind: BillingKind<Params> = {
  title: '编辑挂账单',
  isNew: false,
  // The user's id goes along with the saved detail.
  start: ({ detailData }) => savedBilling(detailData, session.userId),
  opened(screen) {
    const { selectSelf, payType } = screen.state
    // Ready for another way of paying.
    if (selectSelf && payType === Constants.CASH) screen.dispatch(MineAccountActions.getMineDefaultAccount(screen))
  },
  // The id comes from the params and not from the form, so input cannot change which bill is
  // modified.
  send: (screen) => modifyBilling(screen.params.detailData.chargeUpDetail!.chargeUp.id, screen),
}

/** Changes a bill that came back, and files it again. */
export function EditBilling() {
  // Read here as well, because the documents are a prop of the form and not part of its state.
  const { detailData } = useRoute().params as Params
  return <BillingForm kind={kind} documents={detailData.documents} />
}
