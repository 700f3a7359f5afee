import { ButtonPair } from '@/component/base/ButtonPair'
import { WizardStep } from '@/component/page/WizardPage'
import { approvalChoice } from '@/page/approval/form/approvalChoice'
import { completeProcess, ProcessRows } from '@/page/approval/form/ProcessRows'
import type { ProcessForm } from '@/page/approval/form/ProcessRows'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { StoreUtils } from '@/service/StoreUtils'

interface ContractApprovalStepProps {
  screen: Screen<ProcessForm>
  preStep: () => void
  save: () => void
}

/** The last step of both wizards: who approves the contract. */
export const ContractApprovalStep = ({ screen, preStep, save }: ContractApprovalStepProps) => (
  <WizardStep bottom={<ButtonPair other={['上一步', preStep]} main={['提交审批', save]} />}>
    <ProcessRows screen={screen} type={Constants.Progress_Contract_New} isRequest />
  </WizardStep>
)

/** The choice as the service takes it, which the next new contract starts with; nothing as long as it is incomplete. */
export function contractApproval({ progressItem, progressDetail, stepChargeArray, selectedCopy }: ProcessForm) {
  const process = { progressItem, progressDetail, stepChargeArray, selectedCopy }
  const pick = completeProcess(process)
  if (!pick) return null
  void StoreUtils.saveNewContractData(process)
  return approvalChoice(pick)
}
