import type { Call } from '../caller'
import type { Company } from '../companies'
import { accountingSets } from '../data/accountingSets'
import type { ContractBalance } from '../data/contractBalances'
import { contractBalances } from '../data/contractBalances'
import type { Contract } from '../data/contracts'
import { contracts } from '../data/contracts'
import { ledger, sumOf } from '../data/ledger'
import { projects } from '../data/projects'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { details, reads } from '../routes'
import { approvalOf, audited } from '../runs'

const projectOf = (company: Company, projId: number) => ({ projId, proj: projects.find(company, projId)?.shortName })

const percentOf = (part: number, whole: number) => (whole ? Math.round((part / whole) * 10_000) / 100 : 0)

/** What was to be paid or collected by the contract, what was, and what invoices cover. */
function settlementOf(company: Company, { id, type, plans }: Contract) {
  const moved = ledger.rows(company).filter((payment) => payment.contrId === id && payment.type === type)
  if (!plans.length && !moved.length) return null
  const [budgetAmount, settleAmount] = [sumOf(plans), sumOf(moved)]
  const invoiceAmount = sumOf(moved.filter(({ invoiced }) => invoiced))
  const diffAmount = sumOf([{ amount: budgetAmount }, { amount: -settleAmount }])
  return {
    ...{ budgetAmount, settleAmount, diffAmount, rates: percentOf(settleAmount - budgetAmount, budgetAmount) },
    ...{ invoiceAmount, noRequiredInvoiceAmount: 0 },
    invoiceRemain: sumOf([{ amount: settleAmount }, { amount: -invoiceAmount }]),
    settleProgressList: plans.map(({ id: planId, title, amount }) => {
      const settled = sumOf(moved.filter((payment) => payment.planId === planId))
      const rest = sumOf([{ amount }, { amount: -settled }])
      return {
        title,
        budgetAmount: amount,
        settleAmount: settled,
        notSettleAmount: rest,
        progress: percentOf(settled, amount),
      }
    }),
  }
}

function contractDetail(contract: Contract, { company }: Call) {
  const { plans, documents: _, projId, ...facts } = contract
  return {
    contract: { ...facts, ...projectOf(company, projId), status: approvalOf(company, contract) },
    ...{ plans, settle: settlementOf(company, contract), ...audited(company, contract) },
  }
}

/** A payment of a contract, or a receipt. */
function balanceDetail(record: ContractBalance, { company }: Call) {
  const { documents: _, dataSetId, ...balance } = record
  const contract = contracts.get(company, balance.contrId)
  const plan = contract.plans.find(({ id }) => id === balance.planId)
  return {
    ...{ balance, contract: contract.name, terms: plan?.title, termsAmount: plan?.amount },
    ...{ dataSet: accountingSets.find(company, dataSetId)?.name, ...audited(company, record) },
  }
}

function planDetail({ company, params }: Call) {
  for (const { name, plans } of contracts.rows(company)) {
    const plan = plans.find(({ id }) => id === Number(params.id))
    if (plan) return { contract: name, plan }
  }
  return refuse('合同预算不存在或已删除')
}

export const contractPages: Area = {
  name: 'contracts',
  routes: [
    details('/v1/contract/:id/audit', contracts, contractDetail),
    details('/v1/contract/balance/:id/auditv3', contractBalances, balanceDetail),
    reads('/v1/contract/plan/:id', planDetail),
  ],
}
