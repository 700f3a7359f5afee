/*
 * Asks what a document relates to and shows the matching rows: a project row, or a contract with
 * its condition. The wheels for contract and condition are opened by thunks that receive their
 * handles. Choosing a contract clears the old condition and starts `presetPlan`, which asks for a
 * default one; the user can then replace it. The result is kept in the state of the screen passed
 * in.
 */
import { useRef } from 'react'
import { ContractPlanPicker } from '@/component/wheel/ContractPlanPicker'
import { noPlan, planName } from '@/component/wheel/contractPlans'
import { ContractWheelPicker } from '@/component/wheel/ContractWheelPicker'
import { FormRow } from '@/component/row/FormRow'
import { getDefaultContractPlan } from './PayDefaultsActions'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import { RelationPicker } from '@/component/row/RelationPicker'
import type { Screen } from '@/screen/useScreen'
import type { ContractPlan } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import { getBusinessContract, getBusinessContractPlan } from './BusinessPayActions'
import { ProjectRow } from './ProjectRows'
import type { RelationPick } from './relation'

type RelatedForm = Pick<Screen<RelationPick>, 'state' | 'setState' | 'navigation' | 'dispatch'>
type PlanChosen = (contractId: number, planId: number | null) => void

/** Fills in the first condition of the form's contract, as long as the contract is still the same. */
export const presetPlan = (form: RelatedForm, _getContractPlanUserInfo?: PlanChosen) => {
  // Remembered before the request starts, so that the answer can be matched to it. If contract A
  // is chosen and then B, the late answer for A finds B in the form and is dropped.
  const { contract } = form.state
  if (!contract) return
  // Compares the object itself, not its id, and reads `form.state` when the answer arrives rather
  // than when it was asked for.
  const setState = (patch: Pick<RelationPick, 'contractPlan'>) => {
    if (form.state.contract === contract) form.setState(patch)
  }
  form.dispatch(getDefaultContractPlan(contract.id, { setState, _getContractPlanUserInfo }))
}

interface RelationRowsProps {
  screen: RelatedForm
  /** Whether money goes out or comes in. */
  type: 'PAY' | 'GAIN'
  /**
   * Told of a condition picked by hand, and also handed to `getDefaultContractPlan` for the preset
   * one.
   */
  planChosen?: PlanChosen
}

/** Asks whether the document belongs to a project or to a contract, and then to which. */
export function RelationRows({ screen, type, planChosen }: RelationRowsProps) {
  const contractMenu = useRef<RecordWheelHandle<NonNullable<RelationPick['contract']>>>(null)
  const contractPlanMenu = useRef<RecordWheelHandle<ContractPlan>>(null)
  // The condition row stays without a value until there is a contract; from then on a missing
  // condition is shown through `noPlan`.
  const { relatedProject, relatedContract, noRelated, contract, contractPlan } = screen.state
  const row = { isRequest: true, isArrow: true }

  // The handle can be asserted as present because both wheels are mounted outside the conditional
  // rows. Conditions are looked up by contract id, so without a contract the user gets a hint
  // instead.
  const choosePlan = () => {
    const menu = { contractPlanMenu: contractPlanMenu.current! }
    if (contract) screen.dispatch(getBusinessContractPlan(contract.id, type, menu))
    else Tool.showToast('请选择合同')
  }
  return (
    <>
      <RelationPicker
        relation={[relatedProject, relatedContract, noRelated]}
        relatedProjectOrContract={(relatedProject, relatedContract, noRelated) =>
          screen.setState({ relatedProject, relatedContract, noRelated })
        }
      />
      {relatedProject && <ProjectRow screen={screen} required />}
      {relatedContract && (
        <>
          <FormRow
            name="所属合同"
            value={contract?.shortName}
            edit={() => screen.dispatch(getBusinessContract(type, { contractMenu: contractMenu.current! }))}
            {...row}
          />
          <FormRow name="合同条件" value={contract && planName(contractPlan ?? noPlan)} edit={choosePlan} {...row} />
        </>
      )}
      <ContractWheelPicker
        ref={contractMenu}
        selectContract={(contract) => {
          // Both fields change in one patch, so a condition of the former contract is not left
          // beside the new one. This has to come before `presetPlan`, which takes the contract
          // from the form's state.
          screen.setState({ contract, contractPlan: null })
          presetPlan(screen, planChosen)
        }}
      />
      <ContractPlanPicker
        ref={contractPlanMenu}
        selectContractPlan={(contractPlan) => {
          screen.setState({ contractPlan })
          // A choice without an id is stored in the form like the others, but is not reported.
          if (contract && contractPlan.id) planChosen?.(contract.id, contractPlan.id)
        }}
      />
    </>
  )
}
