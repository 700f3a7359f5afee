import { accountingSets } from '../data/accountingSets'
import { purchasePlans } from '../data/purchasePlans'
import { purchases } from '../data/purchases'
import type { Area } from '../routes'
import { details } from '../routes'
import { approvalOf, audited } from '../runs'

export const purchasing: Area = {
  name: 'purchases',
  routes: [
    details('/v1/purchase/:id/audit', purchases, (record, { company }) => {
      const { documents: _, items, ...purchase } = record
      return {
        ...{ purchase: { ...purchase, status: approvalOf(company, record) }, items },
        ...{ dataSet: accountingSets.find(company, record.dataSetId)?.name, ...audited(company, record) },
      }
    }),
    details('/v1/purchase/plan/:id', purchasePlans, (record, { company }) => {
      const { documents, items, ...plan } = record
      return { plan: { ...plan, status: approvalOf(company, record) }, items, documents }
    }),
  ],
}
