import type { Company } from '../companies'
import type { Contract } from '../data/contracts'
import { contracts, contractStatus } from '../data/contracts'
import { ledger, sumOf } from '../data/ledger'
import { projects } from '../data/projects'
import type { Area } from '../routes'
import { details } from '../routes'
import { processOf, runOf } from '../runs'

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

export const contractPages: Area = {
  name: 'contracts',
  routes: [
    details('/v1/contract/:id/audit', contracts, (contract, { company }) => {
      const { plans, documents, projId, ...facts } = contract
      const run = runOf(company, contract.id)
      const proj = projects.find(company, projId)?.shortName
      return {
        contract: { ...facts, projId, proj, status: contractStatus(company, contract) },
        ...{ plans, settle: settlementOf(company, contract), documents, process: run && processOf(run) },
      }
    }),
  ],
}
