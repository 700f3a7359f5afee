import { collection } from '../collections'
import type { Company } from '../companies'
import type { Contract, ContractPlan } from './contracts'
import { contracts } from './contracts'
import type { Filing } from './filings'
import { withoutRun } from './filings'

/** Money that is paid or collected for one condition of a contract. */
export interface ContractBalance extends Filing {
  type: Contract['type']
  contrId: number
  planId?: number
  verifiedAmount?: number
  /** Collected online, through the app. */
  usePay: boolean
}

export const balanceOf = (filing: Filing, { id, type }: Contract, plan?: ContractPlan): ContractBalance => ({
  ...{ ...filing, type, contrId: id, planId: plan?.id, usePay: false },
})

function demo(company: Company) {
  return (['PAY', 'GAIN'] as const).map((type, index) => {
    const contract = contracts.rows(company).find((each) => each.type === type && each.plans.length) as Contract
    const [plan] = contract.plans
    return balanceOf(withoutRun(company, `${contract.shortName}${plan?.title}`, index), contract, plan)
  })
}

/** What contracts pay and what they bring in. */
export const contractBalances = collection<ContractBalance>('contractBalance', demo)
