import { accountingSets } from '../data/accountingSets'
import { claims } from '../data/claims'
import { receipts } from '../data/receipts'
import type { Area } from '../routes'
import { details } from '../routes'
import { audited } from '../runs'

const detail = details('/v1/reimburse/:id/audit', claims, (claim, { company }) => {
  const { documents: _, receiptIds, ...reimbursableExpense } = claim
  return {
    reimbursableExpense,
    receipts: receiptIds.map((id) => receipts.get(company, id)),
    dataSet: accountingSets.find(company, claim.dataSetId)?.name,
    ...audited(company, claim),
  }
})

/** What employees claim back for invoices. */
export const expenseClaims: Area = {
  name: 'claims',
  routes: [detail, { ...detail, path: '/v1/reimburse/:id/audit/v2' }],
}
