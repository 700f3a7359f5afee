/*
 * Collects a new contract over three steps, the facts, an optional project and the approval, which
 * write into one screen state. Opening the page also looks up stored approval choices and merges
 * them into the form. The last step calls save, which checks facts before approval and dispatches
 * newContract with the documents and the project link.
 */
import type { SwipeTabsHandle } from '@/component/page/SwipeTabs'
import { WizardPage } from '@/component/page/WizardPage'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { FiledPopup } from '@/page/approval/form/FiledPopup'
import { noProcess } from '@/page/approval/form/ProcessRows'
import type { ProcessForm } from '@/page/approval/form/ProcessRows'
import { useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { Project } from '@/service/endpoints/projectApi'
import { savedChoices } from '@/service/StoreUtils'
import { newContract } from './ContractActions'
import { contractApproval, ContractApprovalStep } from './ContractApprovalStep'
import { ContractBasicStep } from './ContractBasicStep'
import { contractFacts, documentsOf, newContractForm } from './contractForm'
import type { ContractForm } from './contractForm'
import { ProjectSearchStep } from './ProjectSearchStep'
import type { ContractRoutes } from './routes'

interface Parts {
  steps: SwipeTabsHandle
  submitSucMenu: TextPopupHandle
}
type Form = ContractForm & ProcessForm & { project: Project | null }
/**
 * The form begins as a blank contract with no process and no project. The steps fill in their own
 * fields by name, so the three groups lie flat in one object.
 */
const start: Form = { ...newContractForm, ...noProcess, project: null }

/** Files a new contract for approval. It starts with the approvers of the user's last one. */
export function NewContract() {
  const [, screen] = useScreen<Form, ContractRoutes['NewContract'], Parts>(start, async ({ setState, state }) => {
    // The choices come asynchronously, so the page is already shown with the blank form when they
    // arrive.
    const held = await savedChoices<ProcessForm>(Constants.New_Contract_Data)
    // The spread of noProcess comes first, so a field that the stored choices lack gets its blank
    // value and does not stay undefined.
    if (held && !state.progressItem) setState({ ...noProcess, ...held })
  })
  const { navigation } = screen
  const save = useOnce(() => {
    const { state } = screen
    const facts = contractFacts(state)
    const audit = facts && contractApproval(state)
    // The type is part of a new contract's request, unlike in EditContract, so it must be set
    // before anything is sent.
    if (!facts || !audit || !state.type) return
    const { type, files, project } = state
    // Without a project, link is null and spreading it adds no keys, so the request carries
    // neither proj nor projId. With one, the short name is sent beside the id, although
    // ProjectSearchStep puts the full name in its field.
    const link = project && { proj: project.shortName, projId: project.id }
    return screen.dispatch(newContract({ ...facts, type, documents: documentsOf(files), ...link, audit }, screen))
  })
  // Step 0 is the facts, 1 the project and 2 the approval. Inserting a step means changing the
  // numbers passed to the steps below.
  const to = (step: number) => () => screen.steps.goTo(step)
  return (
    <WizardPage
      ref={screen.part('steps')}
      title="新建合同"
      free
      leave={navigation.goBack}
      steps={[
        ['基本信息', <ContractBasicStep key="basic" screen={screen} isNew nextStep={to(1)} />],
        ['所属项目', <ProjectSearchStep key="project" screen={screen} preStep={to(0)} nextStep={to(2)} />],
        ['审批流程', <ContractApprovalStep key="approval" screen={screen} preStep={to(1)} save={save} />],
      ]}
    >
      <FiledPopup screen={screen} />
    </WizardPage>
  )
}
