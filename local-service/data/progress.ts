/*
 * Works out the rows in which lists show projects and contracts, joining stored fields with sums
 * from the ledger. Both functions first narrow the ledger to the payments of one id; moved() then
 * keeps a single direction and returns its total beside the part that invoices cover.
 */
import type { Call } from '../caller'
import type { Company } from '../companies'
import { approvalOf } from '../runs'
import type { Contract } from './contracts'
import { follows } from './follows'
import { invoicedSum } from './invoiced'
import type { Direction, Payment } from './ledger'
import { ledger, sumOf } from './ledger'
import type { Project } from './projects'
import { projects } from './projects'

/**
 * Follows belong to a user, so the same project can be followed for one caller and not for
 * another.
 */
export const followOf = ({ company, user }: Call, objectId: number) =>
  follows.rows(company).find((each) => each.empId === user.id && each.objectId === objectId)

/** What was paid or received, and how much of it invoices cover. */
function moved(company: Company, payments: Payment[], type: Direction) {
  const some = payments.filter((payment) => payment.type === type)
  return [sumOf(some), invoicedSum(company, some)] as const
}

/** A project as lists show it. */
export function progressOfProject({ id, name, cost }: Project, call: Call) {
  const payments = ledger.rows(call.company).filter(({ projId }) => projId === id)
  const [paid, payVerified] = moved(call.company, payments, 'PAY')
  const [gained, gainVerified] = moved(call.company, payments, 'GAIN')
  return { id, name, cost, paid, payVerified, gained, gainVerified, followed: !!followOf(call, id) }
}

/** A contract as lists show it. */
export function progressOfContract(contract: Contract, call: Call) {
  const { company } = call
  const { id, name, label, amount, signDate, plans, projId, type } = contract
  const payments = ledger.rows(company).filter(({ contrId }) => contrId === id)
  // A contract counts only payments in its own direction. Money that went the other way under it
  // is in neither sum, whereas a project reports both directions.
  const [occurred, verified] = moved(company, payments, type)
  const proj = projects.find(company, projId)?.shortName
  const row = { id, name, label, amount, signDate, proj, status: approvalOf(company, contract) }
  return { ...row, planned: sumOf(plans), occurred, verified, followed: !!followOf(call, id) }
}
