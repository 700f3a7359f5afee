import type { Call } from '../caller'
import { withChanges } from '../changes'
import type { Company } from '../companies'
import type { Receipt } from '../data/receipts'
import { fileReceipt, receipts, receiptTypes } from '../data/receipts'
import { now } from '../memory'
import { employees } from '../people'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, details, page, reads } from '../routes'
import type { Choice } from '../runs'
import { approvalOf, audited, isReturned, runOf } from '../runs'
import { takenOf } from '../taken'

/** The invoice with the state of its approval and what others have taken of it. */
function withState(company: Company, { authedTo, ...receipt }: Receipt) {
  const { held, used } = takenOf(company, { id: receipt.id, amount: receipt.total }, receipt.verifiedAmount)
  return {
    ...{ ...receipt, status: approvalOf(company, receipt), verifiedAmount: used, verifyingAmount: held },
    authed: !!authedTo?.length,
  }
}

const isHandedTo = ({ authedTo = [] }: Receipt, employeeId: number) =>
  authedTo.some(({ empId }) => empId === employeeId)

function newest(company: Company, query: Call['query'], rows: Receipt[]) {
  const { total, list } = page(
    rows.sort((one, other) => other.createTime - one.createTime),
    query,
  )
  return { total, list: list.map((receipt) => withState(company, receipt)) }
}

const ownReceipts = ({ company, user, query }: Call) =>
  newest(
    company,
    query,
    receipts.rows(company).filter((receipt) => receipt.creatorId === user.id || isHandedTo(receipt, user.id)),
  )

const isAgreed = (company: Company, receipt: Receipt) =>
  ['ACCEPT', 'NO_NEED_AUDIT'].includes(approvalOf(company, receipt))
const leftOf = (company: Company, { id, total, verifiedAmount }: Receipt) =>
  takenOf(company, { id, amount: total }, verifiedAmount).left

/** What the user may still use for a claim or a write-off. */
const usableReceipts = ({ company, user, query }: Call) =>
  newest(
    company,
    query,
    receipts.rows(company).filter((receipt) => {
      const isTheirs = receipt.authedTo?.length ? isHandedTo(receipt, user.id) : receipt.creatorId === user.id
      const isWanted = !query.property || receipt.property === query.property
      return isTheirs && isWanted && isAgreed(company, receipt) && leftOf(company, receipt) > 0
    }),
  )

type Sent = Omit<Receipt, 'total' | 'amount' | 'taxAmount'> & {
  total?: number | string
  amount?: number | string | null
  taxAmount?: number | string
  audit?: Partial<Choice>
}

const texts = ['code', 'number', 'checkCode', 'buyer', 'buyerTin', 'seller', 'sellerTin', 'person'] as const
const more = ['shiftNo', 'seatRank', 'fromAddr', 'toAddr', 'invoiceStatus', 'source', 'remark'] as const

/** An invoice as it is kept, if it may be booked. */
function check(sent: Sent, place = '', stored?: Receipt) {
  const { type, property, billingDate, useDate, proj, projId, archived } = sent
  const total = Number(sent.total)
  if (!(type in receiptTypes)) refuse(`${place}发票类型有误`)
  if (!(total > 0)) refuse(`${place}发票金额必须大于0`)
  return {
    ...Object.fromEntries([...texts, ...more].map((field) => [field, sent[field] ?? stored?.[field] ?? ''])),
    ...{ type, property, billingDate, useDate, proj, projId, archived, total, remark: sent.remark },
    ...{ amount: Number(sent.amount) || 0, taxAmount: Number(sent.taxAmount) || 0 },
    items: withChanges(stored?.items ?? [], sent.items),
    documents: withChanges(stored?.documents ?? [], sent.documents),
  }
}

/** Books all invoices of a batch, or none. */
function create(call: Call<Sent[]>) {
  const { company, user, body } = call
  if (!Array.isArray(body) || !body.length) refuse('请添加发票')
  const checked = body.map((sent, index) => check(sent, `第${index + 1}张发票中，`))
  const filed = { creator: user.name, creatorId: user.id, createTime: now() }
  checked.forEach((receipt, index) => {
    fileReceipt(call, receipts.add(company, { ...receipt, ...filed }), body[index]?.audit)
  })
}

function change(call: Call<Sent>) {
  const { company, user, body } = call
  const receipt = receipts.get(company, body.id)
  if (receipt.creatorId !== user.id) refuse('只有申请人可以修改')
  if (!isReturned(runOf(company, receipt.id))) refuse('只有已驳回或已撤回的发票可以修改')
  fileReceipt(call, Object.assign(receipt, check(body, '', receipt)), body.audit)
}

/** Hands the use of an invoice to colleagues, once and for good. */
function handOn({ company, user, body }: Call<{ authes?: { receiptId: number; empId: number }[] }>) {
  const { authes = [] } = body
  const receipt = receipts.get(company, authes[0]?.receiptId)
  if (receipt.creatorId !== user.id) refuse('只有录入人可以转交发票')
  if (receipt.authedTo?.length) refuse('该发票使用权已转交')
  if (!isAgreed(company, receipt)) refuse('该发票尚未审批通过')
  if (!(leftOf(company, receipt) > 0)) refuse('该发票已无可用金额')
  if (authes.some(({ empId }) => empId === user.id)) refuse('不能转交给自己')
  receipt.authedTo = authes.map(({ empId }) => {
    const { org, name: emp } = employees.get(company, empId)
    return { org, emp, empId }
  })
}

/** Invoices that employees book on account. */
export const bookedInvoices: Area = {
  name: 'receipts',
  routes: [
    reads('/v1/receipt/page/emp', ownReceipts),
    reads('/v1/receipt/exists', usableReceipts),
    details('/v1/receipt/:id/audit', receipts, (receipt, { company }) => {
      const { process, documents } = audited(company, receipt)
      const { proj, projId } = receipt
      return { receipt: withState(company, receipt), documents, process: process && { ...process, proj, projId } }
    }),
    details('/v1/receipt/corp/:id', receipts, (receipt, { company }) => withState(company, receipt)),
    details('/v1/receipt/:id/auth', receipts, ({ authedTo = [] }) => authedTo.map(({ org, emp }) => ({ org, emp }))),
    answers('POST', '/v1/receipt/batch/v2', create),
    answers('PUT', '/v1/receipt/v3', change),
    answers('POST', '/v1/receipt/auth', handOn),
  ],
}
