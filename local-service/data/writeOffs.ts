import { collection } from '../collections'
import type { Company } from '../companies'
import { newId } from '../memory'
import { claims } from './claims'
import { contractBalances } from './contractBalances'
import type { Filing } from './filings'
import { withoutRun } from './filings'
import { payments } from './payments'
import { purchases } from './purchases'
import { receipts } from './receipts'

interface OrderLine {
  id: number
  title: string
  /** The kind of document that the order was made for; it's called so everywhere. */
  type: 'CONTRACT' | 'SCATTERED' | 'PRUCHASE' | 'CHARGE_UP' | 'EXPENSE' | 'RAW'
  action: 'INCOME' | 'EXPENSE'
  /** That document. */
  objectId: number
  amount: number
  waitVerifiedAmount: number
  /** What this write-off takes. */
  verifiedAmount: number
}

/** Orders that are covered by an invoice. */
export interface WriteOff {
  id: number
  title: string
  amount: number
  remark: string
  receiptId: number
  orders: OrderLine[]
  documents: object[]
  creator: string
  creatorId: number
  createTime: number
}

/** One order of each kind that the company has, for half of what it was. */
function linesFor(company: Company): OrderLine[] {
  const last = <Kept>(rows: Kept[]) => rows[rows.length - 1] as Kept
  const [gained, paid] = (['GAIN', 'PAY'] as const).map((type) =>
    last(contractBalances.rows(company).filter((balance) => balance.type === type)),
  )
  const sources = [
    ['SCATTERED', last(payments.rows(company))],
    ['CONTRACT', paid],
    ['CONTRACT', gained],
    ['PRUCHASE', last(purchases.rows(company))],
    ['EXPENSE', last(claims.rows(company))],
    ['RAW', { id: 0, title: '期初导入订单', amount: 1200 }],
  ] as const
  return sources.flatMap(([type, source]) =>
    source
      ? {
          ...{ id: newId(), title: source.title ?? '', type, action: source === gained ? 'INCOME' : 'EXPENSE' },
          ...{ objectId: source.id, amount: source.amount, waitVerifiedAmount: source.amount },
          verifiedAmount: Math.round(source.amount * 50) / 100,
        }
      : [],
  )
}

export function writeOffOf(company: Company, filing: Filing): WriteOff {
  const { id, title, remark, documents, creator, creatorId, createTime } = filing
  const orders = linesFor(company)
  const amount = orders.reduce((sum, line) => sum + Math.round(line.verifiedAmount * 100), 0) / 100
  const receiptId = receipts.rows(company)[0]?.id ?? 0
  return { id, title, amount, remark, receiptId, orders, documents, creator, creatorId, createTime }
}

export const writeOffs = collection<WriteOff>('writeOff', (company) => [
  { ...writeOffOf(company, withoutRun(company, '办公用品核销', 1)), orders: [] },
])
