import type { Call } from '../caller'
import { withChanges } from '../changes'
import type { Company } from '../companies'
import { now } from '../memory'
import { refuse } from '../refusal'
import type { Choice } from '../runs'
import { approvalOf, isReturned, runOf } from '../runs'
import { takenOf } from '../taken'
import { isSameInvoice, numberOf, refusalOf } from './invoiceFaces'
import { invoices } from './invoices'
import type { Receipt } from './receipts'
import { receipts, receiptTypes, twinOf } from './receipts'

/** An invoice as forms send it: amounts may be typed texts. */
export type SentReceipt = Omit<Receipt, 'id' | 'total' | 'amount' | 'taxAmount'> & {
  id?: number | ''
  total?: number | string
  amount?: number | string | null
  taxAmount?: number | string
  audit?: Partial<Choice>
}

const texts = ['code', 'number', 'checkCode', 'buyer', 'buyerTin', 'seller', 'sellerTin', 'person'] as const
const more = ['shiftNo', 'seatRank', 'fromAddr', 'toAddr', 'invoiceStatus', 'source', 'remark'] as const

/** An invoice as it is kept, if it may be. */
export function receiptFrom(sent: SentReceipt, place = '', stored?: Receipt) {
  const { type, property, billingDate, useDate, proj = '', projId = '', archived } = sent
  const total = Number(sent.total)
  if (!(type in receiptTypes)) refuse(`${place}发票类型有误`)
  if (!(total > 0)) refuse(`${place}发票金额必须大于0`)
  return {
    ...Object.fromEntries([...texts, ...more].map((field) => [field, sent[field] ?? stored?.[field] ?? ''])),
    type,
    property,
    billingDate,
    useDate,
    proj,
    projId,
    archived,
    total,
    remark: sent.remark ?? '',
    amount: Number(sent.amount) || 0,
    taxAmount: Number(sent.taxAmount) || 0,
    items: withChanges(stored?.items ?? [], sent.items ?? []),
    documents: withChanges(stored?.documents ?? [], sent.documents ?? []),
  }
}

const taken = (company: Company, { id, total, verifiedAmount }: Receipt) =>
  takenOf(company, { id, amount: total }, verifiedAmount)

export const leftOf = (company: Company, receipt: Receipt) => taken(company, receipt).left

/** One that came in with a document stands like that document. */
const stateOf = (company: Company, { id, documentId = id }: Receipt) => approvalOf(company, { id: documentId })

/** The invoice with the state of its approval and what others have taken of it. */
export function withState(company: Company, receipt: Receipt) {
  const { authedTo, documentId: _, ...shown } = receipt
  const { held, used } = taken(company, receipt)
  return {
    ...shown,
    status: stateOf(company, receipt),
    verifiedAmount: used,
    verifyingAmount: held,
    authed: !!authedTo?.length,
  }
}

export const isHandedTo = ({ authedTo = [] }: Receipt, employeeId: number) =>
  authedTo.some(({ empId }) => empId === employeeId)

export const isAgreed = (company: Company, receipt: Receipt) =>
  ['ACCEPT', 'NO_NEED_AUDIT'].includes(stateOf(company, receipt))

type By = Pick<Call, 'company' | 'user'>

/**
 * Whether the person can use the invoice for a claim or a write-off: one on account, or that of a document that came
 * back.
 */
export function mayUse({ company, user }: By, receipt: Receipt) {
  if (receipt.documentId) return receipt.creatorId === user.id && isReturned(runOf(company, receipt.documentId))
  const isTheirs = receipt.authedTo?.length ? isHandedTo(receipt, user.id) : receipt.creatorId === user.id
  return isTheirs && isAgreed(company, receipt)
}

/** Whether a document has used the invoice out of somebody's folder. */
const isUsedFromFolder = ({ company, user }: By, sent: SentReceipt) =>
  invoices.rows(company).some((kept) => {
    if (!isSameInvoice(kept, sent, kept.creatorId === user.id)) return false
    const { held, used } = takenOf(company, { id: kept.id, amount: kept.total })
    return held + used > 0
  })

/** Refuses an invoice that has come in another way. */
export function checkTwins(by: By, sent: SentReceipt) {
  const twin = twinOf(by, sent)
  if (twin) refuse(refusalOf(sent, `发票${numberOf(sent)}已由${twin.creator}录入`))
  if (isUsedFromFolder(by, sent)) refuse(refusalOf(sent, `发票${numberOf(sent)}已用于其他单据`))
}

/** Refuses invoices that aren't in the person's own folder, or have come in with a document another way. */
export function checkFolder({ company, user }: By, ids: readonly number[]) {
  for (const id of ids) {
    const invoice = invoices.get(company, id)
    if (invoice.creatorId !== user.id || invoice.isCompanys) refuse('只能使用自己发票夹中的发票')
    if (twinOf({ company, user }, invoice)) refuse(`发票${numberOf(invoice)}已用于其他单据`)
  }
}

const isRepeated = (one: SentReceipt, other: SentReceipt) =>
  one.id && other.id ? Number(one.id) === Number(other.id) : isSameInvoice(one, other)

/** Refuses invoices that can't be used for a document, or not all of them together. */
export function checkReceipts(by: By, sent: readonly SentReceipt[]) {
  const { company } = by
  if (!Array.isArray(sent) || !sent.length || sent.some((each) => !each)) refuse('请添加发票')
  sent.forEach((each, index) => {
    const place = `第${index + 1}张发票中，`
    const name = numberOf(each)
    if (sent.findIndex((other) => isRepeated(each, other)) < index)
      refuse(refusalOf(each, `${place}发票${name}重复录入`))
    const stored = each.id ? receipts.get(company, each.id) : undefined
    if (!stored || stored.documentId) {
      receiptFrom(each, place, stored)
      checkTwins(by, each)
    }
    if (!stored) return
    if (!mayUse(by, stored)) refuse(`${place}发票${name}不可使用`)
    if (!(leftOf(company, stored) > 0)) refuse(`${place}发票${name}已无可用金额`)
  })
}

/**
 * Stores what came in with a document, and forgets what was taken out of it. An invoice on account is only linked: no
 * document changes it.
 */
export function keepReceipts({ company, user }: By, documentId: number, sent: readonly SentReceipt[]): Receipt[] {
  const kept = sent.map((each) => {
    const stored = each.id ? receipts.get(company, each.id) : undefined
    if (stored) return stored.documentId ? Object.assign(stored, receiptFrom(each, '', stored)) : stored
    const filed = { creator: user.name, creatorId: user.id, createTime: now(), documentId }
    return receipts.add(company, { ...receiptFrom(each), ...filed })
  })
  const gone = receipts.rows(company).filter((receipt) => receipt.documentId === documentId && !kept.includes(receipt))
  for (const { id } of gone) receipts.remove(company, id)
  return kept
}
