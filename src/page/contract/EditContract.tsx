/*
 * Edits a stored contract in a wizard of two steps that share one screen state. The form is filled
 * from the detail in the route, the steps change it, and save checks it, builds the request and
 * dispatches modifyContract. Files travel as differences, not as the whole list.
 */
import { toDocument } from '@/attachment/files'
import { NavSaveButton } from '@/component/page/NavSaveButton'
import type { SwipeTabsHandle } from '@/component/page/SwipeTabs'
import { WizardPage } from '@/component/page/WizardPage'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { FiledPopup } from '@/page/approval/form/FiledPopup'
import { noProcess } from '@/page/approval/form/ProcessRows'
import { useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { modifyContract } from './ContractActions'
import { contractApproval, ContractApprovalStep } from './ContractApprovalStep'
import { ContractBasicStep } from './ContractBasicStep'
import { contractFacts, contractFormOf } from './contractForm'
import type { ContractRoutes } from './routes'

interface Parts {
  steps: SwipeTabsHandle
  submitSucMenu: TextPopupHandle
}

/**
 * Starts from the stored contract but with an empty process choice, so the approvers have to be
 * chosen for this filing.
 */
const start = ({ detailData }: ContractRoutes['EditContract']) => ({ ...contractFormOf(detailData), ...noProcess })

/** Changes a contract and files it for approval again. Its direction and its project stay. */
export function EditContract() {
  const [, screen] = useScreen<ReturnType<typeof start>, ContractRoutes['EditContract'], Parts>(start)
  const { navigation, params } = screen
  const { contract } = params.detailData
  const save = useOnce(() => {
    const { state } = screen
    const facts = contractFacts(state)
    // The approval is looked at once the facts hold, so an incomplete contract is dealt with
    // first. Either one failing stops the save.
    const audit = facts && contractApproval(state)
    if (!facts || !audit || !contract) return
    // Added files are sent as documents, deleted ones by id alone. Untouched files appear in
    // neither list.
    const addDocuments = state.addFile.map(toDocument)
    const delDocuments = state.deleteFile.map(({ id }) => id)
    return screen.dispatch(modifyContract({ ...facts, id: contract.id, addDocuments, delDocuments, audit }, screen))
  })
  // For an accepted or terminated contract the button in the header is left out. The approval step
  // still receives save.
  const isSettled = contract?.status === Constants.ACCEPT || contract?.status === Constants.TERMINATE
  // Steps count from zero in the order of the steps array: to(1) makes the handler that leads from
  // the basic facts to the approval. It relies on the ref that screen.part('steps') attaches
  // below.
  const to = (step: number) => () => screen.steps.goTo(step)
  return (
    <WizardPage
      ref={screen.part('steps')}
      title="编辑合同"
      free
      leave={navigation.goBack}
      right={!isSettled && <NavSaveButton rightFunc={save} />}
      steps={[
        ['基本信息', <ContractBasicStep key="basic" screen={screen} nextStep={to(1)} />],
        ['审批流程', <ContractApprovalStep key="approval" screen={screen} preStep={to(0)} save={save} />],
      ]}
    >
      <FiledPopup screen={screen} />
    </WizardPage>
  )
}
