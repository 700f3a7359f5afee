import type { Contract, ContractPlan } from '@/service/endpoints/contractApi'
import type { ProjectLink } from '@/service/endpoints/projectApi'

/** The project of a form that may do without. */
export interface ProjectPick {
  withProject: boolean
  project: ProjectLink | null
}

/** What a form belongs to: exactly one of the three flags is set. */
export interface RelationPick extends Pick<ProjectPick, 'project'> {
  relatedProject: boolean
  relatedContract: boolean
  noRelated: boolean
  contract: Pick<Contract, 'id' | 'shortName'> | null
  /** Nothing as long as the contract has no condition; the choice of none has no id. */
  contractPlan: ContractPlan | null
}

export const noRelation: RelationPick = {
  relatedProject: false,
  relatedContract: false,
  noRelated: true,
  project: null,
  contract: null,
  contractPlan: null,
}

/** The project as documents carry it. */
export const projectFields = (project: ProjectLink | null) => ({
  proj: project?.proj ?? '',
  projId: project?.projId ?? '',
})

/** The links as documents carry them. What was chosen before for another relation stays behind. */
export function linksOf({ relatedContract, contract, contractPlan, project }: RelationPick, withProject: boolean) {
  const linked = relatedContract ? contract : null
  const plan = linked && contractPlan?.id ? contractPlan : null
  return {
    ...projectFields(withProject ? project : null),
    contr: linked?.shortName ?? '',
    contrId: linked?.id ?? '',
    contrPlan: plan?.title ?? '',
    contrPlanId: plan?.id ?? '',
  }
}
