/*
 * Sets up the shared form for a new payment and fills in likely answers once it opens. Requests
 * for a data set and a project are started at once, while the choices of the last payment are read
 * from storage and laid over the form when they arrive. The last payee is repeated only if the
 * form still waits for one.
 */
import { NavListButton } from '@/component/page/NavListButton'
import { ListMovedTip } from '@/component/popup/ListMovedTip'
import type { ApprovedForm } from '@/page/approval/form/approvedForm'
import { getDefaultProject } from '@/page/project/ProjectActions'
import { preset } from '@/screen/forms'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { toDecimal2 } from '@/service/money'
import { savedChoices } from '@/service/StoreUtils'
import { MineAccountActions } from '../account/AccountActions'
import { followMineAccounts } from '../account/heldAccounts'
import { presetPlan } from '../form/ContractChoiceRows'
import { getFirstDataset } from '../form/DatasetActions'
import { awaitsDefaults } from '../form/payee'
import type { PaymentRoutes } from '../routes'
import { createBusinessPay } from './BusinessPayActions'
import { BusinessPayForm } from './BusinessPayForm'
import type { PayFormKind } from './BusinessPayForm'
import { lastChoices, lastPayee } from './payChoices'
import type { BusinessPayFormCache } from './payChoices'
import { newPayForm } from './payForm'
import type { PayForm } from './payForm'

type Params = PaymentRoutes['NewBusinessPay']

/** The service looks up who used the condition last. */
const planChosen = (contrId: Id, planId: Id | null) =>
  void Api.getContractPlanUserInfo({ contrId, planId, type: 'PAY' }).catch(() => {})

/**
 * None of these steps waits for another, so they may finish in any order while the form is already
 * open.
 */
function opened(screen: ApprovedForm<PayForm, Params>) {
  const { dispatch, state } = screen
  dispatch(getFirstDataset(preset(screen, 'fromCompany')))
  dispatch(getDefaultProject(preset(screen, 'project')))
  if (state.relatedContract) presetPlan(screen, planChosen)
  void repeatChoices(screen)
}

async function repeatChoices(screen: ApprovedForm<PayForm, Params>) {
  // Taken before the wait, so that awaitsDefaults can compare it with the form as it stands
  // afterwards.
  const start = screen.state
  const choices = await savedChoices<BusinessPayFormCache>(Constants.New_BusinessPay_Data)
  if (choices) screen.setState(lastChoices(choices))
  // Comes after lastChoices, so those choices are repeated even where the payee is already
  // settled; only the payee and the account are held back.
  if (start.detailDefaultPerson || !awaitsDefaults(start, screen.state)) return
  if (choices) screen.setState(lastPayee(choices))
  // Without saved choices isSelf is undefined, which leads to the default account.
  screen.dispatch(choices?.isSelf ? followMineAccounts(screen) : MineAccountActions.getMineDefaultAccount(screen))
}

/**
 * Unlike the form for edits, this one puts each typed amount through toDecimal2, limits the remark
 * to 50 and turns down a payee known by name alone.
 */
const kind: PayFormKind<Params> = {
  title: '新增',
  start: newPayForm,
  opened,
  planChosen,
  send: createBusinessPay,
  keepAmount: toDecimal2,
  processMenu: true,
  paysNames: false,
  remark: { placeHolder: Constants.Remark_Placeholder, maxNum: 50 },
}

/** Asks the company for money. */
export const NewBusinessPay = () => (
  <BusinessPayForm
    kind={kind}
    right={({ navigation, state: { label } }) => (
      <>
        <NavListButton rightFunc={() => navigation.push('BusinessPayList', { label })} />
        <ListMovedTip listKey={Constants.Key_Business_List_Change + label} />
      </>
    )}
  />
)
