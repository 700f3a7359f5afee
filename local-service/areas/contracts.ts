import { contracts } from '../data/contracts'
import { projects } from '../data/projects'
import { attachments } from '../files'
import type { Area } from '../routes'
import { details } from '../routes'

export const contractPages: Area = {
  name: 'contracts',
  routes: [
    details('/v1/contract/:id/audit', contracts, ({ plans, ...contract }, { company }) => ({
      contract: { ...contract, proj: projects.find(company, contract.projId)?.name },
      plans,
      documents: attachments(company, '施工合同.pdf'),
    })),
  ],
}
