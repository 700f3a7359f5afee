import { collection } from '../collections'
import type { Company } from '../companies'
import { many, pick } from '../demo'
import { feeLabels } from './feeLabels'
import type { Filing } from './filings'
import { withoutRun } from './filings'
import { receipts } from './receipts'

/** An employee claims money back for invoices. */
export interface Claim extends Filing {
  feeId: number | ''
  /** The day of the expense. */
  day: number
  detailType: 'NONE' | 'DIARY' | 'TRIP'
  receiptIds: number[]
}

export function claimOf(company: Company, filing: Filing): Claim {
  const invoices = receipts.rows(company)
  return {
    ...{ ...filing, client: filing.creator, clientId: filing.creatorId },
    feeId: feeLabels.rows(company).find(({ name }) => name === filing.title)?.id ?? '',
    ...{ day: filing.createTime - 2 * 86_400_000, detailType: 'NONE' },
    receiptIds: many(filing.id % 3, (index) => pick(invoices, invoices.length - 1 - index).id),
  }
}

export const claims = collection<Claim>('claim', (company) => [claimOf(company, withoutRun(company, '通讯费', 1))])
