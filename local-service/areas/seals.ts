import { seals } from '../data/seals'
import type { Area } from '../routes'
import { details } from '../routes'
import { audited } from '../runs'

export const sealRequests: Area = {
  name: 'seals',
  routes: [
    details('/v1/stamp/:id/audit', seals, (seal, { company }) => {
      const { documents: _, ...stamp } = seal
      return { stamp, ...audited(company, seal) }
    }),
  ],
}
