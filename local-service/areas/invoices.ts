/*
 * Keeps invoices, private ones and the company's, and tells whether an invoice can still be used.
 * The checks only report trouble in validMsg, while store refuses the whole request. Both look up
 * an already kept invoice with sameAs, and takenOf tells how much of it documents have claimed.
 * The flag isCompanys runs through all of this and decides which invoices are compared and whether
 * the creator may send one again.
 */
import type { Call } from '../caller'
import { openApplication } from '../data/invoiceApplications'
import { isSameInvoice, numberOf, refusalOf } from '../data/invoiceFaces'
import type { Invoice } from '../data/invoices'
import { invoiceData, invoices, invoiceTypeText, isInCompanyLists, takenOfInvoice } from '../data/invoices'
import { twinOf } from '../data/receipts'
import { pickFields } from '../forms'
import { now } from '../memory'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, pages } from '../routes'
import { takenOf } from '../taken'
import { needsWriting } from '../userData'

/** An invoice as clients send it: amounts may be typed texts, and what is empty is an empty text. */
type Sent = Record<string, unknown> & Partial<Record<'type' | 'code' | 'number' | 'shiftNo' | 'person', string>>

/**
 * An empty list is refused as well, so callers have at least one invoice to work on.
 */
const listOf = <Each>(body: unknown): Each[] =>
  Array.isArray(body) && body.length ? (body as Each[]) : refuse('请选择发票')

/**
 * Only later copies count as repeated: for A, B, A the answers are false, false, true.
 */
const isRepeated = (sent: Sent[], index: number) =>
  sent.findIndex((other) => isSameInvoice(other, sent[index]!)) < index

/**
 * Company invoices are compared with what the company's lists hold, private ones with private
 * ones. The last argument of isSameInvoice also depends on whether the caller created the kept
 * one.
 */
const sameAs = ({ company, user }: Call, invoice: Sent, isCompanys: boolean) =>
  invoices
    .rows(company)
    .find(
      (kept) =>
        (isCompanys ? isInCompanyLists(kept) : !kept.isCompanys) &&
        isSameInvoice(kept, invoice, isCompanys || kept.creatorId === user.id),
    )

/** Why an invoice can't be used, or an empty text. */
function trouble(call: Call, invoice: Sent, isCompanys: boolean) {
  if (!isCompanys && twinOf(call, invoice)) return '该发票已使用'
  const kept = sameAs(call, invoice, isCompanys)
  if (!kept) return ''
  // A company invoice is refused once it is recorded, even for its creator. A private one is
  // refused only if somebody else entered it.
  if (isCompanys || kept.creatorId !== call.user.id) return `该发票已由${kept.creator}录入`
  // The caller's own invoice stays usable while some of its total is left.
  return takenOf(call.company, { id: kept.id, amount: kept.total }).left ? '' : '该发票已使用'
}

const checks = (path: string, isCompanys: boolean) => [
  answers('POST', `${path}/valid/batch`, (call: Call<unknown>) => {
    const sent = listOf<Sent>(call.body)
    // A repetition within the list goes before trouble with kept invoices. Each invoice returns
    // with its own fields and in its place. The simple check has no list and can't notice
    // repetitions.
    return sent.map((invoice, index) => ({
      ...invoice,
      validMsg: refusalOf(invoice, isRepeated(sent, index) ? '该发票重复' : trouble(call, invoice, isCompanys)),
    }))
  }),
  answers('POST', `${path}/valid/simple`, (call: Call<Sent>) => ({
    ...call.body,
    validMsg: refusalOf(call.body, trouble(call, call.body, isCompanys)),
  })),
]

/** Looks at nothing but the number: one that ends in 9 is false. */
const verified = (invoice: Sent) => {
  // The number may arrive as a number or a text, hence String: 10239 and "10239" are both false.
  const isReal = !String(invoice.number).endsWith('9')
  return { ...invoice, authenticity: isReal ? 'TRUE' : 'FALSE', authenticTip: isReal ? '' : '查无此票，请核对票面信息' }
}

/**
 * What store copies from a sent invoice. Type, property and total are set there separately, and a
 * creator or isConfirmed sent by a client is dropped.
 */
const face = [
  'code',
  'number',
  'checkCode',
  'billDate',
  'amount',
  'taxRate',
  'taxAmount',
  'buyer',
  'buyerTin',
  'buyerExtra',
  'buyerAccount',
  'seller',
  'sellerTin',
  'sellerExtra',
  'sellerAccount',
  'items',
  'person',
  'shiftNo',
  'seatRank',
  'fromAddr',
  'toAddr',
  'source',
  'invoiceStatus',
  'authenticity',
  'authenticTip',
  'abandoned',
  'deducted',
  'documents',
  'remark',
]

/**
 * Keeps what was sent, and answers it as stored. Forms send the invoices of the folder again and again: each keeps its
 * id. The company's are recorded once.
 */
function store(call: Call, isCompanys = false) {
  const { company, user } = call
  const sent = listOf<Sent>(call.body).map((invoice) => {
    const { invoiceType: type, invoiceProperty: property } = invoice
    const total = Number(invoice.total)
    if (!type || !(total > 0)) refuse('发票信息不完整')
    return { ...pickFields(invoice, face), type, property, total } as unknown as Invoice & Sent
  })
  // Looked up before anything is added. Otherwise an invoice could be matched with one stored a
  // moment earlier from the same list. Positions match those in sent.
  const known = sent.map((invoice) => sameAs(call, invoice, isCompanys))
  // The whole list is checked before the first write, so one bad invoice keeps all of them from
  // being stored.
  sent.forEach((invoice, index) => {
    const kept = known[index]
    const number = numberOf(invoice)
    if (isRepeated(sent, index)) refuse(`发票${number}重复录入`)
    if (!kept) return
    if (isCompanys || kept.creatorId !== user.id) refuse(`发票${number}已由${kept.creator}录入`)
    const { held, used } = takenOf(company, { id: kept.id, amount: kept.total })
    // With 100 kept and 30 of it held or used, a new remark is accepted but a total of 120 is
    // refused, since documents rely on the old amount.
    if (held + used > 0 && invoice.total !== kept.total) refuse(`发票${number}已有单据使用，金额不能修改`)
  })
  // Goes into new invoices only: sending one again changes neither its creator nor its createTime.
  const filed = { creator: user.name, creatorId: user.id, createTime: now(), isCompanys }
  return sent.map((invoice, index) => {
    const kept = known[index]
    // Finance staff have accepted it as it was.
    if (kept?.isConfirmed) return invoiceData(company, kept)
    // Object.assign writes into the stored row, which keeps the id that documents refer to. Fields
    // that weren't sent may keep their old values.
    const stored = kept ? Object.assign(kept, invoice) : invoices.add(company, { ...invoice, ...filed })
    return invoiceData(company, stored)
  })
}

/** The invoice that finance staff have issued for an application joins those of the company. */
function issue(call: Call<Sent & { invoiceType?: string }>) {
  const { company, user, body, params } = call
  needsWriting(user, 'invoice')
  const application = openApplication(company, params.id)
  // store expects a list, so the single invoice is wrapped in one. Property and source come after
  // the body and override what was sent. If store refuses, the application isn't marked as done.
  const [invoice] = store({ ...call, body: [{ ...body, invoiceProperty: 'OUT', source: 'FINANCE' }] }, true)
  Object.assign(application, { status: 'DONE', invoiceId: invoice?.id })
}

const isOwn = ({ creatorId, isCompanys }: Invoice, { user }: Call) => creatorId === user.id && !isCompanys
const show = (invoice: Invoice, { company }: Call) => invoiceData(company, invoice)

/**
 * An absent queryStatus lets both kinds through, ABLE asks for invoices with something left, and
 * any other text for those used up.
 */
function passes(invoice: Invoice, { company, query }: Call) {
  const { queryStatus, startAmount, endAmount } = query
  const isAble = takenOfInvoice(company, invoice).left > 0
  if (queryStatus && (queryStatus === 'ABLE') !== isAble) return false
  // Both bounds are inclusive: 100 to 200 finds 100 and 200. A missing startAmount gives NaN, and
  // the comparison is false. An empty endAmount would become 0 and hide everything, hence its
  // extra test.
  return !(Number(startAmount) > invoice.total) && !(endAmount && Number(endAmount) < invoice.total)
}

/** The folder in which everybody keeps their own invoices, and the checks that all invoices go through. */
export const invoiceFolder: Area = {
  name: 'invoiceFolder',
  routes: [
    pages('/v1/invoice/page', invoices, {
      equal: ['source', 'type'],
      time: 'createTime',
      show,
      // Ownership is tested first, so the amounts taken are worked out just for the caller's own
      // invoices.
      where: (invoice, call) => isOwn(invoice, call) && passes(invoice, call),
    }),
    pages('/v1/invoice/page/param', invoices, {
      show,
      // One matching text is enough. Fields an invoice lacks are skipped, and without a param any
      // text that is present matches.
      where: (invoice, call) =>
        isOwn(invoice, call) &&
        [invoice.number, invoice.code, invoice.seller, invoice.person, invoiceTypeText(invoice)].some((text) =>
          text?.includes(call.query.param ?? ''),
        ),
    }),
    ...checks('/v1/invoice', false),
    ...checks('/v1/invoice/corp', true),
    answers('POST', '/ocr/ver/invoice/batch', ({ body }: Call<unknown>) =>
      listOf<Sent>(body)
        .map(verified)
        .map(({ authenticity, authenticTip: msg }) => ({ authenticity: authenticity === 'TRUE', msg })),
    ),
    answers('POST', '/ocr/ver/invoice/batch/v2', ({ body }: Call<unknown>) => listOf<Sent>(body).map(verified)),
    answers('POST', '/ocr/ver/invoice/v2', ({ body }: Call<Sent>) => verified(body)),
    ...['', '/sheet', '/verification'].map((use) =>
      answers('POST', `/v1/invoice${use}`, (call: Call<unknown>) => store(call)),
    ),
    answers('POST', '/v1/invoice/corp', (call: Call<unknown>) => {
      // Everybody may fill their own folder, but the company's invoices need the right to write.
      needsWriting(call.user, 'invoice')
      return store(call, true)
    }),
    answers('POST', '/v1/invoice/apply/confirm/:id', issue),
  ],
}
