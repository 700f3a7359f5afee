/*
 * Keeps the payments and collections made under contracts and opens them as single-entry
 * documents. A row holds the ids of its contract and condition; the project's name is copied in
 * when the row is made, while the names of contract and condition are looked up when the document
 * is opened.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { many, pick } from '../demo'
import { opensAsDocument } from '../sheets'
import type { Contract, ContractPlan } from './contracts'
import { contracts } from './contracts'
import type { Filing } from './filings'
import { singleEntrySheet, withoutRun } from './filings'
import { projects } from './projects'

/** Money that is paid or collected for one condition of a contract. */
export interface ContractBalance extends Filing {
  type: Contract['type']
  contrId: number
  planId?: number
  verifiedAmount?: number
  /** Collected online, through the app. */
  usePay: boolean
  /** When the payer's code ends. */
  closeTime?: number
}

export function balanceOf(
  company: Company,
  filing: Filing,
  { id, type, projId }: Contract,
  plan?: ContractPlan,
): ContractBalance {
  // Without a known project, name and id both become empty strings.
  const project = projects.find(company, projId)
  return {
    ...filing,
    type,
    contrId: id,
    planId: plan?.id,
    proj: project?.shortName ?? '',
    projId: project?.id ?? '',
    usePay: false,
  }
}

function demo(company: Company) {
  const of = (type: Contract['type'], index: number, at = 0) => {
    // Contracts without conditions are left out, because a remainder by 0 is NaN and would find no
    // plan.
    const all = contracts.rows(company).filter((each) => each.type === type && each.plans.length)
    const contract = pick(all, at)
    // The same number picks contract and condition: with four conditions, 5 means the second one.
    const plan = contract.plans[at % contract.plans.length]
    const filing = withoutRun(company, `${contract.shortName}${plan?.title}`, index)
    return balanceOf(company, filing, contract, plan)
  }
  return [...many(11, (at) => of('GAIN', at - 290, at + 1)), of('PAY', 0), of('GAIN', 1)]
}

/** What contracts pay and what they bring in. */
export const contractBalances = collection<ContractBalance>('contractBalance', demo)

opensAsDocument(contractBalances, (company, balance) => {
  const { type, contrId, planId, title } = balance
  const contract = contracts.find(company, contrId)
  // Without a planId, or with one that the contract doesn't hold, this stays undefined.
  const contrPlan = contract?.plans.find(({ id }) => id === planId)?.title
  const record = { ...balance, contr: contract?.shortName, contrPlan, contrPlanId: planId }
  return { ...singleEntrySheet(company, record, { title: `合同${type === 'PAY' ? '付款' : '收款'}-${title}` }), type }
})
