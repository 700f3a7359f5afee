/*
 * Puts a contract's plans on one wheel and adds `noPlan` as a last row. It stands between the
 * caller's ref and RecordWheel for this, so that callers pass the plans alone.
 */
import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import type { ContractPlan } from '@/service/endpoints/contractApi'
import { noPlan, planName } from './contractPlans'
import { RecordWheel } from './RecordWheel'
import type { RecordWheelHandle } from './RecordWheel'

interface ContractPlanPickerProps {
  ref?: Ref<RecordWheelHandle<ContractPlan>>
  selectContractPlan?: (plan: ContractPlan) => void
}

/** Picks one of a contract's conditions, or none of them. */
export function ContractPlanPicker({ ref, selectContractPlan }: ContractPlanPickerProps) {
  const wheel = useRef<RecordWheelHandle<ContractPlan>>(null)
  // The spread leaves the caller's array as it was; an empty one still gives a wheel with the row
  // of `noPlan`. Choosing that row calls `selectContractPlan` with `noPlan` itself, so the caller
  // has to tell it from a real plan.
  useImperativeHandle(
    ref,
    () => ({ show: (plans) => wheel.current?.show([...plans, noPlan]), hide: () => wheel.current?.hide() }),
    [],
  )
  return <RecordWheel ref={wheel} text={planName} choose={selectContractPlan} />
}
