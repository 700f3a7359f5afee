/*
 * Opens the purchase form for a new purchase and fills it with likely choices. On opening, three
 * things start side by side: the first paying company, the default project, and the approvers and
 * payee of the last purchase. They may finish in any order and while the user is already typing,
 * so the saved choices are checked against the present state before they are applied.
 */
import { NavListButton } from '@/component/page/NavListButton'
import { ListMovedTip } from '@/component/popup/ListMovedTip'
import type { ApprovedForm } from '@/page/approval/form/approvedForm'
import { MineAccountActions } from '@/page/payment/account/AccountActions'
import { dropGoneAccounts } from '@/page/payment/account/heldAccounts'
import { getFirstDataset } from '@/page/payment/form/DatasetActions'
import { awaitsDefaults } from '@/page/payment/form/payee'
import { getDefaultProject } from '@/page/project/ProjectActions'
import { preset } from '@/screen/forms'
import { Constants } from '@/service/Constants/Constants'
import { session } from '@/service/session'
import { savedChoices } from '@/service/StoreUtils'
import { lastPayee, newPurchase } from './purchase'
import type { PurchaseForm, PurchasePayFormCache } from './purchase'
import { createPurchasePay } from './PurchasePayActions'
import { PurchasePayForm } from './PurchasePayForm'
import type { PurchaseFormKind } from './PurchasePayForm'

/** What the user has set meanwhile stays. */
async function repeatChoices(screen: ApprovedForm<PurchaseForm>) {
  // The state before the wait, kept to tell afterwards what the user has changed while the saved
  // choices were read.
  const start = screen.state
  const choices = await savedChoices<PurchasePayFormCache>(Constants.New_PurchasePay_Data)
  const now = screen.state
  // Approvers are filled in only while no `progress` is set. Choices saved without auditors or
  // copy give empty lists.
  if (choices && !now.progress) {
    const { progress, auditors = [], copy = [] } = choices
    screen.setState({ progress, auditors, copy })
  }
  // Approvers are dealt with by now, so this return only skips the payee and the account.
  if (!awaitsDefaults(start, now)) return
  if (!choices) return screen.dispatch(MineAccountActions.getMineDefaultAccount(screen))
  // `payType` is split off since it has a condition of its own: if it differs from the one at the
  // start, the user has picked another, and that one stays.
  const { payType, ...payee } = lastPayee(choices, session.userId)
  screen.setState({ ...payee, ...(now.payType === start.payType && { payType }) })
  // Comes after `setState`, so that the repeated payee is in the state when its accounts are
  // looked at.
  screen.dispatch(dropGoneAccounts(screen))
}

const kind: PurchaseFormKind<unknown> = {
  title: '新增采购单',
  start: newPurchase,
  send: createPurchasePay,
  opened(screen) {
    const { dispatch } = screen
    dispatch(getFirstDataset(preset(screen, 'fromCompany')))
    dispatch(getDefaultProject(preset(screen, 'project')))
    // Not waited for, so the form can be used at once.
    void repeatChoices(screen)
  },
}

/** Asks the company to pay for materials. */
export const NewPurchasePay = () => (
  <PurchasePayForm
    kind={kind}
    right={({ navigation }) => (
      <>
        <NavListButton rightFunc={() => navigation.push('PurchasePayList')} />
        <ListMovedTip listKey={Constants.Key_Purchase_List_Change} />
      </>
    )}
  />
)
