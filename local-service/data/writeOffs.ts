import { collection } from '../collections'
import type { Company } from '../companies'
import { newId } from '../memory'
import type { Employee } from '../people'
import type { Choice, Run } from '../runs'
import { standOf, submit } from '../runs'
import { opensAsDocument, sheetOf } from '../sheets'
import type { Entry } from '../sheets'
import { takes } from '../taken'
import type { Filing } from './filings'
import { withoutRun } from './filings'
import { ledger } from './ledger'
import type { Listed } from './listedOrders'
import { orderRecordOf } from './orderKinds'
import { receipts } from './receipts'

interface OrderLine {
  id: number
  orderId: number
  /** The write-off that it belongs to. */
  verificationId: number
  title: string
  /** The kind of document that the order was made for; it's called so everywhere. */
  type: string
  action: string
  /** That document. */
  objectId: number
  amount: number
  /** What the order had left when it was filed. */
  waitVerifiedAmount: number
  /** What this write-off takes. */
  verifiedAmount: number
  /** The order, its document and the document's only entry: they have the same left. */
  covers: number[]
}

/** Orders that are covered by an invoice. */
export interface WriteOff {
  id: number
  title: string
  amount: number
  remark: string
  receiptId: number
  orders: OrderLine[]
  /** Files that came with it. Those of an invoice that it brought lie with the invoice. */
  documents: object[]
  creator: string
  creatorId: number
  createTime: number
}

export const sumOf = (lines: readonly Pick<OrderLine, 'verifiedAmount'>[]) =>
  lines.reduce((cents, { verifiedAmount }) => cents + Math.round(verifiedAmount * 100), 0) / 100

/** Part of an order, as a write-off keeps it. */
export function lineOf(company: Company, verificationId: number, order: Listed, verifiedAmount: number): OrderLine {
  const { id: orderId, title = '', type = '', action, objectId, amount, waitVerifiedAmount } = order
  const entryId = sheetOf(company, objectId)?.items[0]?.id ?? objectId
  return {
    id: newId(),
    verificationId,
    orderId,
    title,
    type,
    action,
    objectId,
    amount,
    waitVerifiedAmount,
    verifiedAmount,
    covers: [...new Set([orderId, objectId, entryId])],
  }
}

/** Invoices that the company gets cover what it has paid, those that it issues what it has collected. */
export const sideOf = ({ property }: { property?: string }) => (property === 'OUT' ? 'INCOME' : 'EXPENSE')

/**
 * Whether invoices are still to cover it. An old payment always wants one; documents of configured types are written
 * off themselves.
 */
export function isOpenToWriteOff(company: Company, { type, status, objectId, waitVerifiedAmount }: Listed) {
  if (status !== 'SUCCESS' || !(waitVerifiedAmount > 0)) return false
  return type === 'RAW' || !!orderRecordOf(company, objectId)?.needsInvoice
}

const titleOf = ({ title }: Pick<WriteOff, 'title'>) => `核销单-${title}`

/** Sends a write-off to its approvers, a changed one once more. It gets no order. */
export function fileWriteOff(
  by: { company: Company; user: Employee },
  writeOff: WriteOff,
  audit?: Partial<Choice>,
  at?: number,
): Run {
  const { id: objectId, amount } = writeOff
  return submit(by, { objectId, type: 'AUDIT_VERIFY', title: titleOf(writeOff), amount }, audit, at)
}

/** A demo write-off whose orders are still to be found: they come into being after it. */
export const writeOffOf = ({ id, title, remark, documents, creator, creatorId, createTime }: Filing): WriteOff => ({
  id,
  title,
  remark,
  documents,
  creator,
  creatorId,
  createTime,
  amount: 0,
  receiptId: 0,
  orders: [],
})

export const writeOffs = collection<WriteOff>('writeOff', (company) => [
  writeOffOf(withoutRun(company, '办公用品核销', 1)),
])

takes((company) =>
  writeOffs.rows(company).flatMap(({ id, amount, receiptId, orders }) => {
    const stand = standOf(company, id)
    const ofOrders = orders.flatMap(({ covers, verifiedAmount }) =>
      covers.map((from) => ({ from, amount: verifiedAmount })),
    )
    return [{ from: receiptId, amount }, ...ofOrders].map((each) => ({ ...each, stand }))
  }),
)

/** Its own files behind those of the invoice. */
export const filesOf = (company: Company, { receiptId, documents }: Pick<WriteOff, 'receiptId' | 'documents'>) => [
  ...(receipts.find(company, receiptId)?.documents ?? []),
  ...documents,
]

/** What an order was for, and who was paid. An older payment has no document that tells it. */
function entryOf(company: Company, { objectId, title: fee }: OrderLine): Partial<Entry> & Pick<Entry, 'fee'> {
  const client = ledger.find(company, objectId)?.contact
  const imported = { fee, dataSet: company.fullName, client, attachType: 'NONE', detailType: 'NONE' } as const
  return sheetOf(company, objectId)?.items[0] ?? imported
}

opensAsDocument(writeOffs, (company, { orders, receiptId, amount: _, documents, ...writeOff }) => ({
  ...writeOff,
  title: titleOf(writeOff),
  type: orders[0]?.action === 'INCOME' ? 'GAIN' : 'PAY',
  documents: filesOf(company, { receiptId, documents }),
  items: orders.map((line) => {
    const { id, verifiedAmount: amount } = line
    return { ...entryOf(company, line), id, amount, verifiedAmount: amount, receiptIds: [receiptId] }
  }),
}))
