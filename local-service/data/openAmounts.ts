import type { Company } from '../companies'
import type { Order } from '../orders'
import { isOpen, orderOf, orders, paidItems, tradeOrder } from '../orders'
import { standOf } from '../runs'
import type { Entry, Sheet } from '../sheets'
import { sheetOf } from '../sheets'
import { takings } from '../taken'
import { bills } from './bills'
import { contractBalances } from './contractBalances'
import type { Contract } from './contracts'
import { agreedSum, agreedTerms, contracts } from './contracts'
import { linksOf } from './entryLinks'
import type { Direction } from './ledger'
import { ledger, nameless, sumOf } from './ledger'
import { orderKindOf } from './orderKinds'
import { payments } from './payments'
import { receipts } from './receipts'
import { repayments } from './repayments'

/** What stands open under a document: owed by the company, or to it. */
export interface OpenAmount {
  /** Who gets the money or owes it. */
  name: string
  title: string
  amount: number
  remark: string
  createTime: number
  /** The kind of the document, and its id. */
  source: string
  sourceId: number
  /** The contract that it pays a part of. */
  contrId?: number
  /** The days on which it falls due, part by part. */
  dues: { time: number; amount: number }[]
}

type Taken = ReturnType<typeof takings>

const cents = (amount: number) => Math.round(amount * 100) / 100

/** What is still owed of it: who wants to settle it has not done so yet. */
function owedOf(taken: Taken, record: { id: number; amount?: number }, before?: number) {
  const { left, held } = taken(record, before)
  return cents(left + held)
}
const week = 7 * 86_400_000

const labels = { borrow: 'BORROW', drawmoney: 'DRAWMONEY', expense: 'EXPENSE' }
function sourceOf(company: Company, { id }: Sheet): Pick<OpenAmount, 'source' | 'sourceId'> {
  const payment = payments.find(company, id)
  if (payment) return { source: labels[payment.label], sourceId: id }
  // A payment by contract opens the contract.
  const balance = contractBalances.find(company, id)
  if (balance) return { source: 'CONTRACT', sourceId: balance.contrId }
  return { source: orderKindOf(company, id) ?? 'SHEET', sourceId: id }
}

const open = (company: Company, sheet: Sheet, entry: Partial<Entry>, amount: number): OpenAmount => ({
  name: entry.client || nameless,
  contrId: linksOf(company, entry).contrId,
  title: sheet.title,
  amount,
  remark: sheet.remark,
  createTime: sheet.createTime,
  ...sourceOf(company, sheet),
  dues: [{ time: sheet.settleDate ?? sheet.createTime + week, amount }],
})

/**
 * The entries of an order that wait for their money, to be paid or to come in. What is given back stands under what was
 * lent.
 */
function unsettled(company: Company, order: Order, way: Direction): OpenAmount[] {
  const sheet = sheetOf(company, order.sheetId)
  if (sheet?.type !== way || repayments.find(company, sheet.id)) return []
  return tradeOrder(company, order).items.flatMap((item) => {
    const entry = sheet.items.find(({ id }) => id === item.id)
    return isOpen(item) || item.status === 'PAYING' ? [open(company, sheet, entry ?? {}, item.amount)] : []
  })
}

/** What somebody has borrowed and not given back. */
function lent(company: Company, order: Order, taken: Taken): OpenAmount[] {
  const sheet = sheetOf(company, order.sheetId)
  if (!sheet?.needRepayment) return []
  const paid = paidItems(company, order)
  return sheet.items.flatMap((entry) => {
    if (!paid.has(entry.id)) return []
    const owed = owedOf(taken, entry, entry.verifiedAmount)
    return owed ? [open(company, sheet, entry, owed)] : []
  })
}

/**
 * What a contract still costs or brings in, and when its conditions say so. What waits for its money already stands
 * under its own document.
 */
function restOf(company: Company, contract: Contract, waiting: OpenAmount[]): OpenAmount[] {
  const { id, type, shortName, remark, signDate, partya, partyb } = contract
  const terms = agreedTerms(company, contract)
  if (!terms) return []
  let moved = sumOf([
    ...ledger.rows(company).filter((payment) => payment.contrId === id && payment.type === type),
    ...waiting.filter((document) => document.contrId === id),
  ])
  const amount = cents(agreedSum(terms) - moved)
  if (amount <= 0) return []
  const dues = [...terms.plans]
    .sort((one, other) => (one.planDate ?? 0) - (other.planDate ?? 0))
    .flatMap((plan) => {
      const covered = Math.min(moved, plan.amount)
      moved -= covered
      return plan.planDate && plan.amount > covered
        ? [{ time: plan.planDate, amount: cents(plan.amount - covered) }]
        : []
    })
  const name = (type === 'PAY' ? partyb : partya) || nameless
  return [{ name, title: shortName, amount, remark, createTime: signDate ?? 0, source: 'CONTRACT', sourceId: id, dues }]
}

const restOfAll = (company: Company, way: Direction, waiting: OpenAmount[]) =>
  contracts
    .rows(company)
    .filter(({ type }) => type === way)
    .flatMap((contract) => restOf(company, contract, waiting))

/** Approved bills whose order comes on the day on which they are to be paid. */
const billed = (company: Company) =>
  bills
    .rows(company)
    .filter(({ id }) => !orderOf(company, id) && standOf(company, id) === 'used')
    .map(({ id, amount }) => {
      const sheet = sheetOf(company, id)!
      return open(company, sheet, sheet.items[0]!, amount)
    })

/** Approved invoices that nothing has used yet. */
const onAccount = (company: Company, taken: Taken) =>
  receipts
    .rows(company)
    .filter(({ id, documentId, property }) => !documentId && property !== 'OUT' && standOf(company, id) === 'used')
    .flatMap((receipt) => {
      const amount = owedOf(taken, { id: receipt.id, amount: receipt.total }, receipt.verifiedAmount)
      const { remark, createTime, id: sourceId } = receipt
      const dues = [{ time: createTime + week, amount }]
      const owed = { name: receipt.seller || nameless, title: '发票挂账', amount, remark, createTime }
      return amount ? [{ ...owed, source: 'RECEIPT', sourceId, dues }] : []
    })

/** All that the company owes, newest first. What is paid is none of it. */
function payables(company: Company) {
  const waiting = [...orders.rows(company).flatMap((order) => unsettled(company, order, 'PAY')), ...billed(company)]
  return [...waiting, ...onAccount(company, takings(company)), ...restOfAll(company, 'PAY', waiting)]
}

/** All that is owed to the company. What comes in by a contract stands under the contract until it is there. */
function receivables(company: Company) {
  const taken = takings(company)
  const isPartOfContract = ({ contrId }: OpenAmount) => contracts.find(company, contrId)?.type === 'GAIN'
  const documents = orders
    .rows(company)
    .flatMap((order) => [
      ...unsettled(company, order, 'GAIN').filter((document) => !isPartOfContract(document)),
      ...lent(company, order, taken),
    ])
  return [...documents, ...restOfAll(company, 'GAIN', [])]
}

export const openAmounts = (company: Company, way: Direction) =>
  (way === 'PAY' ? payables : receivables)(company).sort((one, other) => other.createTime - one.createTime)

const total = (amounts: { amount: number }[]) => cents(amounts.reduce((sum, { amount }) => sum + amount, 0))

export const openTotals = (company: Company) => ({
  receivable: total(openAmounts(company, 'GAIN')),
  payable: total(openAmounts(company, 'PAY')),
})

/** All that falls due, day by day. */
export const duesOf = (company: Company, way: Direction) => openAmounts(company, way).flatMap(({ dues }) => dues)

/** What of it falls due between two moments. */
export const dueBetween = (dues: OpenAmount['dues'], start: number, end: number) =>
  total(dues.filter(({ time }) => time >= start && time <= end))
