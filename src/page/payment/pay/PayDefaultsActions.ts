import { noPlan, planName } from '@/component/wheel/contractPlans'
import { ask, noErrors } from '@/screen/ask'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { FeeLabel } from '@/service/endpoints/businessApi'
import type { ContractPlan } from '@/service/endpoints/contractApi'
import type { Thunk } from '@/store/createAppStore'

/** Fills in the first fee label of a new form. */
export const getDefaultFeeLabel =
  (screen: { setState(patch: { cause: FeeLabel }): void }): Thunk =>
  () =>
    ask(() => Api.businessFeeLabel(), {
      ...noErrors,
      done(groups) {
        const cause = groups?.[0]?.data?.[0]
        if (cause) screen.setState({ cause })
      },
    })

interface PlanScreen {
  setState(patch: { contractPlan: ContractPlan | null }): void
  relationCondition?: (plan: ContractPlan) => void
  _getContractPlanUserInfo?: (contractId: Id, planId: Id | null) => void
}

/**
 * Fills in the first condition of the contract that was just chosen. Where it has none, there is nothing left to
 * choose.
 */
export const getDefaultContractPlan =
  (contractId: Id, screen: PlanScreen): Thunk =>
  async () => {
    let plans: ContractPlan[] | undefined
    await ask(() => Api.getContractPlan(undefined, `${contractId}/plan`), {
      ...noErrors,
      done(found) {
        plans = found ?? []
      },
    })
    const [first] = plans ?? []
    if (!first) return screen.setState({ contractPlan: plans ? noPlan : null })
    const contractPlan = { ...first, name: planName(first) }
    screen.setState({ contractPlan })
    screen.relationCondition?.(contractPlan)
    screen._getContractPlanUserInfo?.(contractId, contractPlan.id)
  }
