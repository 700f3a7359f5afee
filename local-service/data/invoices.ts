import { collection } from '../collections'
import type { Company } from '../companies'
import { orderOf } from '../orders'
import { takenOf, takes } from '../taken'

/** An invoice of somebody's folder or of the company. */
export interface Invoice {
  id: number
  type: string
  property: 'IN' | 'OUT'
  source: string
  invoiceStatus: 'NORMAL'
  code: string
  number: string
  seller: string
  buyer: string
  total: number
  billDate: number
  creator: string
  creatorId: number
  createTime: number
  documents: object[]
}

export const invoices = collection<Invoice>('invoice')

/** An invoice that was written off against an entry: finance staff confirm or reject it. */
interface InvoiceUse {
  id: number
  invoiceId: number
  sheetId: number
  sheetItemId: number
  amount: number
  status: 'DEALING' | 'DONE' | 'REJECT'
}

export const invoiceUses = collection<InvoiceUse>('invoiceUse')

const stands = { DEALING: 'held', DONE: 'used', REJECT: 'free' } as const
takes((company) =>
  invoiceUses.rows(company).flatMap(({ invoiceId, sheetId, sheetItemId, amount, status }) => {
    const stand = orderOf(company, sheetId)?.status === 'CLOSED' ? 'free' : stands[status]
    return [invoiceId, sheetItemId].map((from) => ({ from, amount, stand }))
  }),
)

/** The invoice as clients read it, with what documents have taken of it. */
export function invoiceData(company: Company, invoice: Invoice) {
  const { held, used, left } = takenOf(company, { id: invoice.id, amount: invoice.total })
  return { ...invoice, usedAmount: used, usingAmount: held, used: left === 0 && held === 0 }
}

export const invoicesOf = (company: Company, sheetItemId: number) =>
  invoiceUses
    .rows(company)
    .filter((use) => use.sheetItemId === sheetItemId && use.status !== 'REJECT')
    .map(({ invoiceId }) => invoiceData(company, invoices.get(company, invoiceId)))
