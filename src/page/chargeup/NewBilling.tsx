/*
 * Opens an empty charge-up bill and fills in the user's defaults while the form is already on
 * screen. BillingForm does the work and is steered by the kind object: start yields the first
 * state, opened launches the loading of defaults, and send creates the bill. The header leads to
 * the list of bills.
 */
import { NavListButton } from '@/component/page/NavListButton'
import { ListMovedTip } from '@/component/popup/ListMovedTip'
import type { ApprovedForm } from '@/page/approval/form/approvedForm'
import { MineAccountActions } from '@/page/payment/account/AccountActions'
import { getFirstDataset } from '@/page/payment/form/DatasetActions'
import { getDefaultFeeLabel } from '@/page/payment/pay/PayDefaultsActions'
import { getDefaultProject } from '@/page/project/ProjectActions'
import { preset } from '@/screen/forms'
import { Constants } from '@/service/Constants/Constants'
import { savedChoices } from '@/service/StoreUtils'
import { newBilling } from './bill'
import type { BillingFormState } from './bill'
import { createBilling } from './BillingActions'
import type { BillingFormCache } from './BillingActions'
import { BillingForm } from './BillingForm'
import type { BillingKind } from './BillingForm'

/**
 * Brings back the approval from the saved choices, unless there are none or the form already has a
 * progress, which must not be replaced. Missing auditors or copy become empty lists, and the three
 * fields are set together so that they belong to the same choice.
 */
async function repeatApproval(screen: ApprovedForm<BillingFormState>) {
  const choices = await savedChoices<BillingFormCache>(Constants.New_Billing_Data)
  if (!choices || screen.state.progress) return
  const { progress, auditors = [], copy = [] } = choices
  screen.setState({ progress, auditors, copy })
}

const kind: BillingKind<unknown> = {
  title: '新增挂账单',
  isNew: true,
  start: newBilling,
  send: createBilling,
  // None of these calls is awaited, so the defaults may arrive in any order and each has to fill
  // its own part of the form.
  opened(screen) {
    const { dispatch } = screen
    dispatch(getDefaultFeeLabel(preset(screen, 'cause')))
    dispatch(getFirstDataset(preset(screen, 'fromCompany')))
    dispatch(getDefaultProject(preset(screen, 'project')))
    dispatch(MineAccountActions.getMineDefaultAccount(screen))
    void repeatApproval(screen)
  },
}

/** Books a cost that is paid later. */
export const NewBilling = () => (
  <BillingForm
    kind={kind}
    right={({ navigation }) => (
      <>
        <NavListButton rightFunc={() => navigation.push('BillingList')} />
        <ListMovedTip listKey={Constants.Key_Billing_List_Change} />
      </>
    )}
  />
)
