/*
 * Demonstrates form rows whose values are picked from looked-up lists, with one screen state
 * behind them. Pressing a row dispatches an action, and the choice comes back either through a
 * callback passed to that action or through one of the two bottom menus. The branch lookup depends
 * on a bank being chosen first. The organisation tree works from local data and keeps its marks in
 * the same state.
 */
import { OrgTree } from '@/component/fold/OrgTree'
import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { FormRow } from '@/component/row/FormRow'
import { noApproval } from '@/page/approval/form/approvalChoice'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import { ApprovalRow } from '@/page/approval/form/ApprovalRow'
import { getBankList, getSubBankList } from '@/page/payment/account/DictionaryActions'
import { getDatasetList } from '@/page/payment/form/DatasetActions'
import { getAllProject } from '@/page/project/ProjectActions'
import { useScreen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { Bank, OrgNode, SubBank } from '@/service/endpoints/commonApi'
import type { AccountingSet } from '@/service/endpoints/datasetApi'
import type { Project, ProjectLink } from '@/service/endpoints/projectApi'
import { Tool } from '@/service/Tool'
import { organization } from './pickerData'
import { Sample } from './Sample'

/**
 * The approval fields come from ApprovalPick because ApprovalRow is handed this whole screen and
 * works on its state.
 */
interface Form extends ApprovalPick {
  project: ProjectLink | null
  fromCompany: AccountingSet | null
  bank: Bank | null
  /**
   * Belongs to the chosen bank, so the bank menu resets it to null whenever a bank is picked.
   */
  subBank: SubBank | null
  units: Id[]
}
/**
 * The keys must match the names given to screen.part below. Nothing here calls show on these
 * menus: the lookup actions receive the whole screen and can reach them through it.
 */
interface Menus {
  companyFormMenu: BottomListMenuHandle<AccountingSet>
  bankMenu: BottomListMenuHandle<Bank>
}

/**
 * Passed with every branch lookup, whichever bank is chosen.
 */
const hangzhou = 330100
const empty: Form = {
  ...noApproval,
  project: null,
  fromCompany: null,
  bank: null,
  subBank: null,
  units: [],
}

/** Form rows whose choices come from the service. */
export function LookupSamples() {
  const [{ project, fromCompany, bank, subBank, units }, screen] = useScreen<Form, object, Menus>(empty)
  // Keeps only the id and short name, renamed to the projId and proj that ProjectLink uses.
  const _selectProject = ({ id, shortName }: Project) => screen.setState({ project: { projId: id, proj: shortName } })
  const chooseProject = () => screen.dispatch(getAllProject({ navigation: screen.navigation, _selectProject }))
  // The lookup needs bank.id, so without a bank a toast asks for one and nothing is dispatched.
  const chooseBranch = () => {
    if (bank) screen.dispatch(getSubBankList(bank.id, hangzhou, screen))
    else Tool.showToast('请先选择开户行')
  }
  // Toggles one id and builds a new array each time: with units [2, 3], pressing 3 gives [2] and
  // pressing 4 gives [2, 3, 4].
  const mark = ({ id }: OrgNode) =>
    screen.setState({ units: units.includes(id) ? units.filter((each) => each !== id) : [...units, id] })
  return (
    <Sample title="查询">
      <ApprovalRow screen={screen} type={Constants.Progress_EXPENSE} menu />
      <FormRow name="所属项目" isArrow value={project?.proj} edit={chooseProject} />
      <FormRow name="付款单位" isArrow value={fromCompany?.name} edit={() => screen.dispatch(getDatasetList(screen))} />
      <FormRow name="开户行" isArrow value={bank?.bank} edit={() => screen.dispatch(getBankList(screen))} />
      <FormRow name="开户支行" isArrow value={subBank?.bankBranch} edit={chooseBranch} />
      <OrgTree nodes={organization} isMarked={({ id }) => units.includes(id)} checkBoxPress={mark} />
      <BottomListMenu
        ref={screen.part('companyFormMenu')}
        selectProgress={(fromCompany) => screen.setState({ fromCompany })}
      />
      <BottomListMenu
        ref={screen.part('bankMenu')}
        selectProgress={(bank) => screen.setState({ bank, subBank: null })}
      />
    </Sample>
  )
}
