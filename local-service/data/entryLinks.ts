import type { Company } from '../companies'
import type { Entry } from '../sheets'
import { contracts } from './contracts'
import { projects } from './projects'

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
