/*
 * Lets employees book invoices, correct returned ones and pass their use to colleagues. New and
 * changed invoices are tested against the booked ones, stored, and filed for approval. Once agreed
 * to, an invoice may be handed on while some of its amount is left. The lists draw on the same
 * rows without a document and differ in whom and what they let through.
 */
import type { Call } from '../caller'
import type { Company } from '../companies'
import { receiptBy } from '../data/companyReceipts'
import { opened, privateDetails } from '../data/readers'
import type { Receipt } from '../data/receipts'
import { fileReceipt, receipts } from '../data/receipts'
import type { SentReceipt } from '../data/sentReceipts'
import {
  checkReceipts,
  checkTwins,
  isAgreed,
  isHandedTo,
  leftOf,
  mayUse,
  receiptFrom,
  withState,
} from '../data/sentReceipts'
import { sideOf } from '../data/writeOffs'
import { now } from '../memory'
import { colleague } from '../people'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, newestFirst, reads } from '../routes'
import { audited, isReturned, runOf } from '../runs'

function newest(company: Company, query: Call['query'], rows: Receipt[]) {
  return newestFirst(rows, query, (receipt) => withState(company, receipt))
}

/**
 * An invoice with a `documentId` came in with a document, so it appears in neither list.
 */
const onAccount = (company: Company) => receipts.rows(company).filter(({ documentId }) => !documentId)

const ownReceipts = ({ company, user, query }: Call) =>
  newest(
    company,
    query,
    onAccount(company).filter((receipt) => receipt.creatorId === user.id || isHandedTo(receipt, user.id)),
  )

/** What the user may still use for a claim or a write-off. */
const usableReceipts = ({ company, user, query }: Call) =>
  newest(
    company,
    query,
    onAccount(company).filter((receipt) => {
      // `sideOf` is applied to the query as if it were a receipt, so both are judged by one rule.
      // Without a property, both sides are wanted.
      const isWanted = !query.property || sideOf(receipt) === sideOf(query)
      // A receipt that is used up is left out even if the user may use it.
      return isWanted && mayUse({ company, user }, receipt) && leftOf(company, receipt) > 0
    }),
  )

/** Books all invoices of a batch, or none. */
function create(call: Call<SentReceipt[]>) {
  const { company, user, body } = call
  if (!Array.isArray(body) || !body.length) refuse('请添加发票')
  // Looks at the whole batch before the loop stores the first one; checking inside the loop would
  // leave part of a refused batch booked.
  checkReceipts(call, body)
  const filed = { creator: user.name, creatorId: user.id, createTime: now() }
  // The invoices of a batch share creator and time, but each is filed with its own approvers.
  for (const sent of body) fileReceipt(call, receipts.add(company, { ...receiptFrom(sent), ...filed }), sent.audit)
}

function change(call: Call<SentReceipt>) {
  const { company, user, body } = call
  const receipt = receipts.get(company, body.id)
  if (receipt.creatorId !== user.id) refuse('只有申请人可以修改')
  if (!isReturned(runOf(company, receipt.id))) refuse('只有已驳回或已撤回的发票可以修改')
  // Must come before `Object.assign`, which alters the stored receipt in place; a refusal here
  // leaves it as it was.
  checkTwins(call, body)
  // The stored receipt is passed in as well, so the new values are built with the old ones at
  // hand.
  fileReceipt(call, Object.assign(receipt, receiptFrom(body, '', receipt)), body.audit)
}

/** Hands the use of an invoice to colleagues, once and for good. */
function handOn({ company, user, body }: Call<{ authes?: { receiptId: number; empId: number }[] }>) {
  const { authes = [] } = body
  // The first entry names the receipt; the others add only their `empId`.
  const receipt = receipts.get(company, authes[0]?.receiptId)
  if (receipt.creatorId !== user.id) refuse('只有录入人可以转交发票')
  // An empty list counts as not handed on. Once it has a name in it, a second call is refused.
  if (receipt.authedTo?.length) refuse('该发票使用权已转交')
  if (!isAgreed(company, receipt)) refuse('该发票尚未审批通过')
  if (!(leftOf(company, receipt) > 0)) refuse('该发票已无可用金额')
  if (authes.some(({ empId }) => empId === user.id)) refuse('不能转交给自己')
  // The department and name are copied as they are now, so later changes to the colleague don't
  // show here. `isHandedTo` gets the receipt with this list.
  receipt.authedTo = authes.map(({ empId }) => {
    const { org, name: emp } = colleague(company, empId)
    return { org, emp, empId }
  })
}

/** Invoices that employees book on account. */
export const bookedInvoices: Area = {
  name: 'receipts',
  routes: [
    reads('/v1/receipt/page/emp', ownReceipts),
    reads('/v1/receipt/exists', usableReceipts),
    reads('/v1/receipt/:id/audit', (call) => {
      const { company, params } = call
      const receipt = opened(receiptBy(company, params.id), call)
      const { process, documents } = audited(company, receipt)
      const { proj, projId } = receipt
      // Without a run, `process` stays undefined; otherwise it gets the receipt's project added.
      return { receipt: withState(company, receipt), documents, process: process && { ...process, proj, projId } }
    }),
    privateDetails('/v1/receipt/corp/:id', receipts, (receipt, { company }) => withState(company, receipt)),
    privateDetails('/v1/receipt/:id/auth', receipts, ({ authedTo = [] }) =>
      authedTo.map(({ org, emp }) => ({ org, emp })),
    ),
    answers('POST', '/v1/receipt/batch/v2', create),
    answers('PUT', '/v1/receipt/v3', change),
    answers('POST', '/v1/receipt/auth', handOn),
  ],
}
