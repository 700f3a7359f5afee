import { collection } from '../collections'
import type { Company } from '../companies'
import { pick } from '../demo'
import type { Filing } from './filings'
import { withoutRun } from './filings'
import type { GoodsLine } from './invoiceFaces'
import { invoiceFaces } from './invoiceFaces'

/** An invoice that an employee books on account, to be used by claims and write-offs once it is approved. */
export interface Receipt {
  id: number
  type: string
  property?: string
  code?: string
  number?: string
  checkCode?: string
  billingDate?: number | null
  /** Of a journey, in place of `billingDate`. */
  useDate?: number
  total?: number
  amount?: number
  taxAmount?: number
  /** A percentage. */
  taxRate?: number
  buyer?: string
  buyerTin?: string
  seller?: string
  sellerTin?: string
  /** With percentages too. */
  items: GoodsLine[]
  person?: string
  shiftNo?: string
  seatRank?: string
  fromAddr?: string
  toAddr?: string
  proj: string
  projId: number | ''
  remark: string
  documents: object[]
  archived: boolean
  invoiceStatus: string
  source: string
  /** Its use was handed to colleagues. */
  authed?: boolean
  creator: string
  creatorId: number
  createTime: number
}

const percent = (rate?: number) => rate && Math.round(rate * 10_000) / 100

export function receiptOf(company: Company, filing: Filing, index = filing.id): Receipt {
  const { id, proj, projId, remark, documents, creator, creatorId, createTime } = filing
  const {
    billDate,
    taxRate,
    items = [],
    sellerExtra: _address,
    sellerAccount: _account,
    ...face
  } = pick(invoiceFaces(company), index)
  const isJourney = face.type === 'TRAIN' || face.type === 'TAXI'
  return {
    ...{ ...face, id, proj, projId, remark, documents, creator, creatorId, createTime },
    ...(isJourney ? { useDate: billDate } : { billingDate: billDate }),
    taxRate: percent(taxRate),
    items: items.map((line) => ({ ...line, taxRate: percent(line.taxRate) })),
    ...{ archived: false, invoiceStatus: 'NORMAL', source: 'MANUAL' },
  }
}

export const receipts = collection<Receipt>('receipt', (company) =>
  invoiceFaces(company).map((_, index) => receiptOf(company, withoutRun(company, '', index), index)),
)
