/*
 * Draws one form row for a contract and one for a condition of it, both kept in the state of the
 * screen passed in. The search page hands the contract back through a callback, while the
 * conditions are asked for by a dispatched action that receives the menu's handle. The contract
 * has to come first: without one, a tap on the second row ends in a toast.
 */
import { useRef } from 'react'
import { FormRow } from '@/component/row/FormRow'
import { planName } from '@/component/wheel/contractPlans'
import type { Screen } from '@/screen/useScreen'
import type { Contract, ContractPlan, ContractType } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import { getContractCondition } from '../pay/ContractPayActions'
import { ContractPlanMenu } from './ContractPlanMenu'
import type { ContractPlanMenuHandle } from './ContractPlanMenu'

interface ConditionPick {
  contract: Contract | null
  condition: ContractPlan | null
}

interface ContractConditionRowsProps {
  screen: Pick<Screen<ConditionPick>, 'state' | 'setState' | 'navigation' | 'dispatch'>
  contractType: ContractType
}

/** The contract and its condition under which money moves. */
export function ContractConditionRows({ screen, contractType }: ContractConditionRowsProps) {
  const { contract, condition } = screen.state
  const conditionMenu = useRef<ContractPlanMenuHandle>(null)
  // The conditions belong to their contract.
  const selectContract = (chosen: Contract | null) => {
    if (!chosen) return
    const isSame = chosen.id === screen.state.contract?.id
    // Picking contract 5 again over 5 keeps the condition. Picking 6 over 5 clears it in the same
    // patch, so no condition of the old contract stands beside the new one.
    screen.setState({ contract: chosen, ...(!isSame && { condition: null }) })
  }
  const chooseCondition = () => {
    if (contract) screen.dispatch(getContractCondition(contract.id, { conditionMenu: conditionMenu.current! }))
    else Tool.showToast('请先选择合同')
  }
  const row = { isRequest: true, isArrow: true }
  return (
    <>
      <FormRow
        name="所属合同"
        value={contract?.name}
        edit={() => screen.navigation.navigate('SearchContract', { contractType, selectContract })}
        {...row}
      />
      <FormRow name="对应条件" value={condition && planName(condition)} edit={chooseCondition} {...row} />
      <ContractPlanMenu ref={conditionMenu} selectProgress={(condition) => screen.setState({ condition })} />
    </>
  )
}
