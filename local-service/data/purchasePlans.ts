/*
 * Turns a filing into a plan of what a project is to buy and hands `collection` one demo plan for
 * a company.
 */
import { collection } from '../collections'
import type { Filing } from './filings'
import { withoutRun } from './filings'
import type { Purchase } from './purchases'
import { purchaseOf } from './purchases'

/** What a project is to buy. */
interface PurchasePlan {
  id: number
  title: string
  proj: string
  /** The project's group. */
  org: string
  totalPrice: number
  items: Purchase['items']
  documents: object[]
  creator: string
  creatorId: number
  createTime: number
}

export function purchasePlanOf(filing: Filing): PurchasePlan {
  const { id, title, proj, documents, creator, creatorId, createTime, amount: totalPrice } = filing
  // Only the lines of the purchase are kept: two, as no count is given, which add up to the plan's
  // `totalPrice`.
  const { items } = purchaseOf(filing)
  return { id, title, proj, org: '工程部', totalPrice, items, documents, creator, creatorId, createTime }
}

export const purchasePlans = collection<PurchasePlan>('purchasePlan', (company) => [
  purchasePlanOf(withoutRun(company, '二季度材料', 3)),
])
