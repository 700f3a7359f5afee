/*
 * Wraps the general list menu so that callers deal in contract plans while the list shows names.
 * Plans go in through the handle's show or setData and are paired with their names on the way. A
 * tap unpacks the pair and hands the plan to selectProgress.
 */
import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { planName } from '@/component/wheel/contractPlans'
import type { ContractPlan } from '@/service/endpoints/contractApi'

export interface ContractPlanMenuHandle {
  show(plans: readonly ContractPlan[]): void
  hide(): void
  setData(plans: readonly ContractPlan[]): void
}

interface ContractPlanMenuProps {
  ref?: Ref<ContractPlanMenuHandle>
  selectProgress: (plan: ContractPlan) => void
}

/**
 * The plan travels beside its name, so two plans of the same name still give back the right one.
 */
const named = (plans: readonly ContractPlan[]) => plans.map((plan) => ({ plan, name: planName(plan) }))

/** Offers the conditions of a contract. */
export function ContractPlanMenu({ ref, selectProgress }: ContractPlanMenuProps) {
  const menu = useRef<BottomListMenuHandle<{ plan: ContractPlan; name: string }>>(null)
  // The methods read menu.current when they are called, so a handle built once does not go stale.
  useImperativeHandle(
    ref,
    () => ({
      show: (plans) => menu.current?.show(named(plans), 'name'),
      hide: () => menu.current?.hide(),
      setData: (plans) => menu.current?.setData(named(plans)),
    }),
    [],
  )
  return <BottomListMenu ref={menu} selectProgress={({ plan }) => selectProgress(plan)} />
}
