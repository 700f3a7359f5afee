/*
 * Asks for a document's relation and shows the rows that fit it: a project row, the contract rows
 * or neither. The three flags are written in one patch, which leaves an earlier project or
 * contract in the state. Contracts are fetched by a dispatched action that gets the wheel's
 * handle, and the contract picked there goes through takeContract into the form.
 */
import { useRef } from 'react'
import { RelationPicker } from '@/component/row/RelationPicker'
import { ContractWheelPicker } from '@/component/wheel/ContractWheelPicker'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import type { Screen } from '@/screen/useScreen'
import { getBusinessContract, getBusinessContractPlan } from '../pay/BusinessPayActions'
import { ContractChoiceRows, takeContract } from './ContractChoiceRows'
import type { PlanChosen } from './ContractChoiceRows'
import { ProjectRow } from './ProjectRows'
import type { RelationPick } from './relation'

type RelatedForm = Pick<Screen<RelationPick>, 'state' | 'setState' | 'navigation' | 'dispatch'>

interface RelationRowsProps {
  screen: RelatedForm
  /** Whether money goes out or comes in. */
  type: 'PAY' | 'GAIN'
  /**
   * Passed on by both ways of choosing, the contract rows and the wheel's takeContract.
   */
  planChosen?: PlanChosen
}

/** Asks whether the document belongs to a project or to a contract, and then to which. */
export function RelationRows({ screen, type, planChosen }: RelationRowsProps) {
  // The wheel is rendered whatever the relation is, so this handle is already set when the
  // contract rows appear and one of them is tapped.
  const contractMenu = useRef<RecordWheelHandle<NonNullable<RelationPick['contract']>>>(null)
  const { relatedProject, relatedContract, noRelated } = screen.state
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
        <ContractChoiceRows
          screen={screen}
          chooseContract={() => screen.dispatch(getBusinessContract(type, { contractMenu: contractMenu.current! }))}
          openPlans={(contractId, menu) => getBusinessContractPlan(contractId, type, menu)}
          planChosen={planChosen}
        />
      )}
      <ContractWheelPicker
        ref={contractMenu}
        selectContract={(contract) => takeContract(screen, contract, planChosen)}
      />
    </>
  )
}
