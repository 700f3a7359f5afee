/*
 * Lets the user tie an entry to a project, to a contract with a condition, or to nothing.
 * attachType in the entry's state decides which rows are shown. The choices are made on other
 * pages, whose callbacks write the result back to that state.
 */
import { useImperativeHandle, useRef } from 'react'
import type { ComponentProps } from 'react'
import { CheckListPopup } from '@/component/popup/CheckListPopup'
import type { CheckListPopupHandle } from '@/component/popup/CheckListPopup'
import { FormRow } from '@/component/row/FormRow'
import { RelationPicker } from '@/component/row/RelationPicker'
import type { ContractPlanPicker } from '@/component/wheel/ContractPlanPicker'
import { noPlan, planName } from '@/component/wheel/contractPlans'
import { getBillingContract, getContractPlan } from '@/page/chargeup/BillingActions'
import { ContractChoiceRows, takeContract } from '@/page/payment/form/ContractChoiceRows'
import { getAllProject } from '@/page/project/ProjectActions'
import type { ContractPlan } from '@/service/endpoints/contractApi'
import type { EntryScreen } from './billForm'

/** What an entry belongs to: a project, a contract with one of its conditions, or nothing. */
export function EntryRelationPicker({ entry }: { entry: EntryScreen }) {
  // An entry with no attachType yet is shown like one set to NONE.
  const { attachType, project } = entry.state
  const { navigation, setState, dispatch } = entry
  // The project wins if both flags are set. Going from project to contract changes the type alone
  // and leaves the earlier pick in the state; choosing neither clears project, contract and
  // condition together.
  const relate = (withProject: boolean, withContract: boolean) => {
    if (withProject) setState({ attachType: 'PROJECT' })
    else if (withContract) setState({ attachType: 'CONTRACT' })
    else setState({ attachType: 'NONE', project: null, contract: null, contractPlan: null })
  }
  const chooseProject = () =>
    dispatch(getAllProject({ navigation, _selectProject: (project) => setState({ attachType: 'PROJECT', project }) }))
  const chooseContract = () =>
    dispatch(
      getBillingContract({
        navigation,
        // Sets the type here and leaves the contract itself to takeContract, which gets the entry
        // as its screen.
        _selectContract(contract) {
          setState({ attachType: 'CONTRACT' })
          takeContract(entry, contract)
        },
      }),
    )
  return (
    <>
      <RelationPicker
        relation={[attachType === 'PROJECT', attachType === 'CONTRACT', attachType === 'NONE' || !attachType]}
        relatedProjectOrContract={relate}
      />
      {attachType === 'PROJECT' && (
        <FormRow name="所属项目" isRequest isArrow value={project?.shortName} edit={chooseProject} />
      )}
      {attachType === 'CONTRACT' && (
        <ContractChoiceRows
          screen={entry}
          chooseContract={chooseContract}
          openPlans={getContractPlan}
          needsPlan
          PlanPicker={PlanCheckList}
        />
      )}
    </>
  )
}

/** The conditions of a contract in a list, "不关联条件" last. */
function PlanCheckList({ ref, selectContractPlan }: ComponentProps<typeof ContractPlanPicker>) {
  // Each row keeps its plan beside the name, so that the choice can be handed on as a plan and not
  // as text.
  const list = useRef<CheckListPopupHandle<{ name: string; plan: ContractPlan }>>(null)
  // Gives this list the show and hide that ContractChoiceRows expects of its PlanPicker. Two plans
  // make three rows, because noPlan is put after them; a contract without plans still offers that
  // one row.
  useImperativeHandle(ref, () => ({
    show: (plans) =>
      list.current?.show(
        [...plans, noPlan].map((plan) => ({ name: planName(plan), plan })),
        '',
      ),
    hide: () => list.current?.hide(),
  }))
  return <CheckListPopup ref={list} selectProgress={({ plan }) => selectContractPlan?.(plan)} />
}
