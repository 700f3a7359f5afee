import { useRef } from 'react'
import { FormRow } from '@/component/row/FormRow'
import { ContractPlanPicker } from '@/component/wheel/ContractPlanPicker'
import { noPlan, planName } from '@/component/wheel/contractPlans'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import type { Screen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import type { ContractPlan } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { getDefaultContractPlan } from '../pay/PayDefaultsActions'
import type { RelationPick } from './relation'

type ContractPick = Pick<RelationPick, 'contract' | 'contractPlan'>
type ContractForm = Pick<Screen<ContractPick>, 'state' | 'setState' | 'dispatch'>
export type PlanChosen = (contractId: Id, planId: Id | null) => void

/** Fills in the first condition of the form's contract, as long as the contract is still the same. */
export const presetPlan = (form: ContractForm, _getContractPlanUserInfo?: PlanChosen) => {
  const { contract } = form.state
  if (!contract) return
  const setState = (patch: Pick<ContractPick, 'contractPlan'>) => {
    if (form.state.contract === contract) form.setState(patch)
  }
  form.dispatch(getDefaultContractPlan(contract.id, { setState, _getContractPlanUserInfo }))
}

/** Another contract has other conditions. */
export function takeContract(form: ContractForm, contract: ContractPick['contract'], planChosen?: PlanChosen) {
  form.setState({ contract, contractPlan: null })
  presetPlan(form, planChosen)
}

export interface PlanChoice {
  contractPlanMenu: RecordWheelHandle<ContractPlan>
  hasNone(): void
}

interface ContractChoiceRowsProps {
  screen: ContractForm
  /** Offers the contracts; the chosen one goes through `takeContract`. */
  chooseContract: () => void
  /** Opens the conditions of a contract, or tells that it has none. */
  openPlans: (contractId: Id, screen: PlanChoice) => Thunk
  planChosen?: PlanChosen
  /** Going without a condition has to be known, too: the row stays empty until it is. */
  needsPlan?: boolean
  /** In what the conditions are offered, where that is no wheel. */
  PlanPicker?: typeof ContractPlanPicker
}

/** The contract of a form, and which of its conditions applies. */
export function ContractChoiceRows({
  screen,
  chooseContract,
  openPlans,
  planChosen,
  needsPlan,
  PlanPicker = ContractPlanPicker,
}: ContractChoiceRowsProps) {
  const contractPlanMenu = useRef<RecordWheelHandle<ContractPlan>>(null)
  const { contract, contractPlan } = screen.state
  const row = { isRequest: true, isArrow: true }
  const choosePlan = () => {
    // A stored document can tell the contract's name alone.
    if (!contract?.id) return Tool.showToast('请选择合同')
    const hasNone = () => screen.setState({ contractPlan: noPlan })
    screen.dispatch(openPlans(contract.id, { contractPlanMenu: contractPlanMenu.current!, hasNone }))
  }
  const plan = contractPlan ?? (needsPlan ? null : noPlan)
  return (
    <>
      <FormRow name="所属合同" value={contract?.shortName} edit={chooseContract} {...row} />
      <FormRow name="合同条件" value={contract && plan && planName(plan)} edit={choosePlan} {...row} />
      <PlanPicker
        ref={contractPlanMenu}
        selectContractPlan={(contractPlan) => {
          screen.setState({ contractPlan })
          if (contract && contractPlan.id) planChosen?.(contract.id, contractPlan.id)
        }}
      />
    </>
  )
}
