import type { Call } from '../caller'
import type { Company } from '../companies'
import type { Entry } from '../sheets'
import { contracts } from './contracts'
import { projects } from './projects'
import { readable } from './readers'

interface Named {
  id: number
  shortName?: string
  title?: string
}
/** Forms send whole names beside the id, demo documents the short name alone. */
const chosen = <Row extends Named>(rows: readonly Row[], id: unknown, name?: string | null) =>
  rows.find((row) => (id ? row.id === Number(id) : !!name && name === (row.shortName ?? row.title)))

/** The contract, its condition and the project to which the money of an entry belongs. */
export function linksOf(company: Company, entry: Partial<Entry>) {
  const { attachType, contractId, contractPlanId, projectId } = entry
  const contract = attachType === 'CONTRACT' ? chosen(contracts.rows(company), contractId, entry.contract) : undefined
  return {
    contrId: contract?.id,
    planId: contract && chosen(contract.plans, contractPlanId, entry.contractPlan)?.id,
    projId:
      contract?.projId ??
      (attachType === 'NONE' ? undefined : chosen(projects.rows(company), projectId, entry.project)?.id),
  }
}

interface Chosen {
  proj?: string | null
  projId?: unknown
  contr?: string | null
  contrId?: unknown
  contrPlanId?: unknown
}

/** The chosen contract. One that was closed since stays in a document that is corrected: its form knows the name. */
function contractFor(call: Call, id: unknown, known?: string | null) {
  const contract = contracts.find(call.company, id)
  return !contract || contract.shortName === known ? contract : readable(contract, call)
}

/**
 * The names under which approvers read what a form's money counts for: those of the records, whatever was sent beside
 * the ids.
 */
export function namedLinks(call: Call, { proj, projId, contr, contrId, contrPlanId }: Chosen) {
  const contract = contractFor(call, contrId, contr)
  const plan = contract?.plans.find(({ id }) => id === Number(contrPlanId))
  return {
    proj: projects.find(call.company, projId)?.shortName ?? (proj || ''),
    contr: contract?.shortName ?? '',
    contrPlan: plan?.title ?? '',
  }
}

type Related = Pick<Entry, 'project' | 'projectId' | 'contract' | 'contractId'>

/** The same for an entry. Its form sends whole names, a corrected one the short ones. */
export function namedEntry(call: Call, { project, projectId, contract, contractId }: Related) {
  const named = (record: { name: string; shortName: string } | undefined, sent = '') =>
    !record || [record.name, record.shortName].includes(sent) ? sent : record.shortName
  return {
    project: named(projects.find(call.company, projectId), project),
    contract: named(contractFor(call, contractId, contract), contract),
  }
}
