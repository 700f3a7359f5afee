import { collection } from '../collections'
import type { Company } from '../companies'
import { standOf } from '../runs'
import { takenOf, takes } from '../taken'
import { demoCompanyInvoices } from './demoCompanyInvoices'
import { demoInvoices, demoUses } from './demoInvoices'
import type { InvoiceFace } from './invoiceFaces'
import { twinOf } from './receipts'

/** An invoice of somebody's folder, or of the company. */
export interface Invoice extends InvoiceFace {
  id: number
  source: string
  invoiceStatus: 'NORMAL' | 'INCONTROLLABLE' | 'RED' | 'ABANDONED' | 'ABNORMAL'
  creator: string
  creatorId: number
  createTime: number
  documents: object[]
  remark?: string
  /** Stands in the company's lists, in nobody's folder. */
  isCompanys?: boolean
  /** Stands in its owner's folder, and since it was accepted for a document in the company's lists too. */
  isConfirmed?: boolean
  /** Above the fee standard. */
  overlimit?: boolean
  /** What documents from before the demo data have used of it. */
  usedBefore?: number
  /** The same of one that is booked on account. */
  verifiedAmount?: number
}

export const invoices = collection<Invoice>('invoice', (company) => [
  ...demoInvoices(company),
  ...demoCompanyInvoices(company),
])

export const isInCompanyLists = ({ isCompanys, isConfirmed }: Invoice) => !!(isCompanys || isConfirmed)

/** An invoice that was written off against an entry: finance staff confirm or reject it. */
export interface InvoiceUse {
  id: number
  invoiceId: number
  /** The same invoice where finance staff had recorded it themselves before they accepted it. */
  recordedId?: number
  sheetId: number
  sheetItemId: number
  amount: number
  status: 'DEALING' | 'DONE' | 'REJECT'
}

export const invoiceUses = collection<InvoiceUse>('invoiceUse', (company) => demoUses(company, invoices.rows(company)))

const stands = { DEALING: 'held', DONE: 'used', REJECT: 'free' } as const
takes((company) =>
  invoiceUses.rows(company).flatMap(({ invoiceId, recordedId, sheetId, sheetItemId, amount, status }) => {
    const stand = standOf(company, sheetId, sheetItemId) === 'free' ? 'free' : stands[status]
    return [invoiceId, sheetItemId, recordedId ?? []].flat().map((from) => ({ from, amount, stand }))
  }),
)
takes((company) =>
  invoices.rows(company).flatMap(({ id: from, usedBefore: amount = 0 }) => ({ from, amount, stand: 'used' as const })),
)

const types: Record<string, string> = {
  DEDICATED: '增值税专票',
  GENERAL: '增值税普票',
  ROLL: '增值税卷票',
  TAXI: '出租车票',
  TRAIN: '火车票',
  QUOTA: '定额发票',
  AIR: '行程单',
  PRINTED: '机打发票',
  PASSENGERCAR: '客运发票',
  ROADFEE: '过路费发票',
  OTHER: '其他发票',
  VEHICLE: '机动车销售发票',
  SECONDHANDCAR: '二手车交易',
}
const sources: Record<string, string> = {
  DISTINGUISH: '智能录入',
  MANUAL: '手动录入',
  WECHAT_CARD: '微信导入',
  ALIPAY_CARD: '支付宝导入',
  FINANCE: '开票申请',
  OTHER: '其他途径导入',
}
const states = { NORMAL: '正常', INCONTROLLABLE: '失控', RED: '红冲', ABANDONED: '作废', ABNORMAL: '异常' }

export const invoiceTypeText = ({ type }: { type: string }) => types[type] ?? ''

/** What documents have taken of an invoice. Nothing is left in a folder of one that has come in another way. */
export function takenOfInvoice(company: Company, invoice: Invoice, before?: number) {
  const taken = takenOf(company, { id: invoice.id, amount: invoice.total }, before)
  if (invoice.isCompanys || !twinOf({ company, user: { id: invoice.creatorId } }, invoice)) return taken
  return { ...taken, used: Math.round((invoice.total - taken.held) * 100) / 100, left: 0 }
}

/** The invoice as clients read it, with what documents have taken of it. */
export function invoiceData(company: Company, known: Invoice) {
  const { usedBefore: _, isCompanys: __, isConfirmed: ___, verifiedAmount, ...invoice } = known
  const { held, used, left } = takenOfInvoice(company, known, verifiedAmount)
  return {
    ...invoice,
    usedAmount: used,
    usingAmount: held,
    used: left === 0 && held === 0,
    invoiceTypeText: invoiceTypeText(invoice),
    invoiceSourceText: sources[invoice.source],
    invoiceStatusText: states[invoice.invoiceStatus],
  }
}

export const invoicesOf = (company: Company, sheetItemId: number) =>
  invoiceUses
    .rows(company)
    .filter((use) => use.sheetItemId === sheetItemId && use.status !== 'REJECT')
    .map(({ invoiceId }) => invoiceData(company, invoices.get(company, invoiceId)))
