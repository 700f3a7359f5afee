/*
 * Fills the shared payment form from a saved payment and files it again under the same id. What
 * differs from a new payment sits in the kind; the page adds just the attachments.
 */
import { useRoute } from '@react-navigation/native'
import { Constants } from '@/service/Constants/Constants'
import { session } from '@/service/session'
import { MineAccountActions } from '../account/AccountActions'
import type { PaymentRoutes } from '../routes'
import { modifyBusinessPay } from './BusinessPayActions'
import { BusinessPayForm } from './BusinessPayForm'
import type { PayFormKind } from './BusinessPayForm'
import { savedPayForm } from './payForm'

type Params = PaymentRoutes['EditBusinessPay']

const kind: PayFormKind<Params> = {
  title: '编辑',
  start: ({ label, detailData }) => savedPayForm(label, detailData, session.userId),
  opened(screen) {
    const { selectSelf, payType } = screen.state
    // Ready for another way of paying.
    if (selectSelf && payType === Constants.CASH) screen.dispatch(MineAccountActions.getMineDefaultAccount(screen))
  },
  // Keeps the text untouched, where the form for a new payment runs it through toDecimal2.
  keepAmount: (typed) => typed,
  processMenu: false,
  paysNames: true,
  remark: { placeHolder: '请输入你要备注的内容' },
  send: (screen) => modifyBusinessPay(screen.params.detailData.dealing.id, screen),
}

/** Changes a payment that came back, and files it again. */
export function EditBusinessPay() {
  // The attachments are a prop of the form and not part of its kind, so the route is read here as
  // well.
  const { detailData } = useRoute().params as Params
  return <BusinessPayForm kind={kind} documents={detailData.documents} />
}
