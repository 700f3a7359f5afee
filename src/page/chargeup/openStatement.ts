import type { Navigation } from '@/screen/navigation'
import { deepCopy } from '@/service/deepCopy'
import type { ProjectLink } from '@/service/endpoints/projectApi'
import { statementField } from '@/service/statements'
import type { MaterialStatement, ParttimeStatement, ProjectStatement, Statements } from '@/service/statements'
import type { DetailFlag } from '@/service/status/billing'

interface StatementHolder {
  /** The kind of detail, as the menu names it. */
  flag: DetailFlag
  held: Statements
  project: ProjectLink | null
  /** What the editor begins with as long as there is no statement of that kind. */
  amount?: string
  /** Gets the statement under its field once it is saved. */
  take(patch: Partial<Statements>): void
}

/** Opens the editor of a kind of detail. Answers `false` for one without a statement. */
export function openStatement({ navigation }: { navigation: Navigation }, how: StatementHolder): boolean {
  const { flag, held, project, amount, take } = how
  const field = statementField(flag.value)
  if (!field) return false
  const given = {
    project,
    // The editors work on a copy: who leaves them without saving changes nothing.
    detail: held[field] ? deepCopy(held[field]) : amount === undefined ? null : { amount },
    getBillingDetail: (statement: ParttimeStatement | ProjectStatement | MaterialStatement) =>
      take({ [field]: statement }),
  }
  if (field === 'laborRand') navigation.push('AddSporadicDetail', given)
  else if (field === 'materialFixed') navigation.push('AddProfessionMaterialDetail', given)
  else if (field === 'materialRand') navigation.push('AddSporadicMaterialDetail', given)
  else navigation.push('AddProfessionDetail', { ...given, navTitle: flag.name })
  return true
}
