/*
 * Lists the company's invoices, decides on those handed in for document entries, and handles
 * applications for new ones. A use that is DEALING waits until it is confirmed, which makes it
 * DONE, or rejected; rejected uses stay stored, so a later attempt can be recognised. An
 * application begins as WAITING, and its applicant can send it again after it was rejected or
 * withdrawn. Company lists and decisions ask for the invoice right, while applications are tied to
 * their creator.
 */
import type { Call } from '../caller'
import { withChanges } from '../changes'
import type { Company } from '../companies'
import { anyInvoice } from '../data/anyInvoice'
import type { InvoiceApplication } from '../data/invoiceApplications'
import { applicationData, invoiceApplications, invoiceTitles, openApplication } from '../data/invoiceApplications'
import { isSameInvoice } from '../data/invoiceFaces'
import type { Invoice, InvoiceUse } from '../data/invoices'
import { invoiceData, invoices, invoiceUses, isInCompanyLists } from '../data/invoices'
import { privateDetails } from '../data/readers'
import { pickFields } from '../forms'
import { now } from '../memory'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { acts, answers, inPeriod, newestFirst, page, pages, reads } from '../routes'
import { standOf } from '../runs'
import { sheetOf } from '../sheets'
import { needsReading, needsWriting } from '../userData'

/**
 * A missing bound lets amounts through, because comparisons with NaN are false. maxAmount is
 * tested first since empty text becomes 0 and would shut out amounts above 0. Both ends are
 * inclusive: with 100 and 500, 500 passes and 500.01 does not.
 */
const between = (amount: number, { minAmount, maxAmount }: Call['query']) =>
  !(Number(minAmount) > amount) && !(maxAmount && Number(maxAmount) < amount)

/** The company's invoices of one side that pass, newest first. */
function listed(call: Call, passes: (invoice: ReturnType<typeof invoiceData>) => boolean) {
  const { company, user, query } = call
  needsReading(user, 'invoice')
  // The side is filtered on stored rows, the rest on what invoiceData makes of them, since the
  // filters read computed values such as used.
  const rows = invoices
    .rows(company)
    .filter((invoice) => isInCompanyLists(invoice) && invoice.property === query.property)
    .map((invoice) => invoiceData(company, invoice))
    .filter(passes)
  return newestFirst(rows, query)
}

const filtered = (call: Call) => {
  // isUsed is text: "false" is not empty and so asks for unused invoices, while leaving it out
  // asks for both.
  const { status, isUsed, type } = call.query
  return listed(
    call,
    (invoice) =>
      (!status || invoice.invoiceStatus === status) &&
      (!isUsed || String(invoice.used) === isUsed) &&
      (!type || invoice.type === type) &&
      between(invoice.total, call.query) &&
      inPeriod(invoice.createTime, call.query),
  )
}

const found = (call: Call) =>
  listed(call, ({ number, code, buyer, seller, creator }) =>
    [number, code, buyer, seller, creator].some((text) => text?.includes(call.query.param ?? '')),
  )

function detail(invoice: Invoice, { company }: Call) {
  // The link is stored on the application, so it is looked up from there. An invoice without one
  // gets neither the apply nor the documents key.
  const application = invoiceApplications.rows(company).find(({ invoiceId }) => invoiceId === invoice.id)
  const shown = invoiceData(company, invoice)
  return {
    title: ['DEDICATED', 'GENERAL', 'ROLL'].includes(invoice.type) ? shown.invoiceTypeText : undefined,
    invoice: shown,
    ...(application && { apply: applicationData(application), documents: application.documents }),
  }
}

/** Handed in for an entry of a document that is agreed, and not decided yet. */
const waits = (company: Company, { status, sheetId, sheetItemId }: InvoiceUse) =>
  status === 'DEALING' && standOf(company, sheetId, sheetItemId) === 'used'

function waiting({ company, user, query }: Call) {
  needsReading(user, 'invoice')
  const uses = invoiceUses.rows(company)
  // The total counts the waiting uses, not the rows of the page; invoice data is built for the
  // page alone.
  const { list, total } = page(
    uses.filter((use) => waits(company, use)),
    query,
  )
  // Searches all uses, not just the waiting ones, because a rejected use no longer waits. An
  // invoice handed in again for the same entry is thus shown as REJECT although its new use is
  // undecided.
  const isAgain = (use: InvoiceUse) =>
    uses.some(
      ({ invoiceId, sheetItemId, status }) =>
        status === 'REJECT' && invoiceId === use.invoiceId && sheetItemId === use.sheetItemId,
    )
  return {
    list: list.map((use) => ({
      ...invoiceData(company, invoices.get(company, use.invoiceId)),
      sheetItemId: use.sheetItemId,
      status: isAgain(use) ? 'REJECT' : 'WAITING',
    })),
    total,
  }
}

/** The decision on an invoice that was handed in for an entry; both requests name that entry differently. */
const decides = (
  path: string,
  entryKey: string,
  decide: (use: InvoiceUse, invoice: Invoice, company: Company) => void,
) =>
  acts('POST', path, invoices, (invoice, { company, user, query }) => {
    needsWriting(user, 'invoice')
    // An invoice can be handed in for several entries, so the entry has to match too. The query
    // value is compared with sheetItemId even where its key reads sheetId.
    const use = invoiceUses
      .rows(company)
      .find(
        (each) => each.invoiceId === invoice.id && String(each.sheetItemId) === query[entryKey] && waits(company, each),
      )
    // A decided use no longer waits, so a repeated request ends here and cannot overturn the
    // decision.
    if (!use) return refuse('该发票已处理')
    decide(use, invoice, company)
    return null
  })

/**
 * The form fields that are copied as sent. The amount, status and reason are set by check, and the
 * creator by apply.
 */
const sent = [
  'invoiceBillId',
  'invoiceType',
  'isTax',
  'method',
  'buyer',
  'buyerTin',
  'buyerExtra',
  'buyerAccount',
  'buyerType',
  'seller',
  'sellerTin',
  'sellerExtra',
  'sellerAccount',
  'addr',
  'extra',
  'email',
  'items',
  'remark',
] as const

/** What the form marks red. Goods may be missing, but a line needs its name and its amount. */
function check({ company, body }: Call<InvoiceApplication>) {
  const { invoiceType, amount, buyerType, method, buyer, buyerTin, buyerExtra, buyerAccount, items = [] } = body
  if (!invoiceTitles.find(company, body.invoiceBillId)) refuse('开票信息不存在')
  const isBlank = (value: unknown) => !String(value ?? '').trim()
  // A GENERAL invoice for a buyer other than CORP needs no tax number, address or bank account.
  // Other types need them whatever buyerType says.
  const isPerson = invoiceType === 'GENERAL' && buyerType !== 'CORP'
  // The first missing entry is the one reported, so the order here decides what the user is told
  // first. A second line without a name gives 请填写第2个商品名称. A line total of 0 counts as missing; a
  // negative one does not.
  const needed: [isMissing: boolean, name: string][] = [
    [isBlank(invoiceType), '发票类型'],
    [!(Number(amount) > 0), '申请金额'],
    [invoiceType === 'GENERAL' && isBlank(buyerType), '购买方类型'],
    [isBlank(method), '开票方式'],
    [isBlank(buyer), '购买方名称'],
    [!isPerson && isBlank(buyerTin), '购买方税号'],
    [!isPerson && isBlank(buyerExtra), '购买方地址、电话'],
    [!isPerson && isBlank(buyerAccount), '购买方开户行及账号'],
    ...items.flatMap(({ name, totalPrice }, index): typeof needed => [
      [isBlank(name), `第${index + 1}个商品名称`],
      [!Number(totalPrice), `第${index + 1}个商品金额`],
    ]),
  ]
  const missing = needed.find(([isMissing]) => isMissing)
  if (missing) refuse(`请填写${missing[1]}`)
  // When an application is sent again, these values replace the old ones: it waits once more, and
  // the undefined clears the earlier reason for refusal.
  return { ...pickFields(body, sent), amount: Number(amount), status: 'WAITING' as const, reason: undefined }
}

function apply(call: Call<InvoiceApplication>) {
  const { company, user } = call
  const filed = { creator: user.name, creatorId: user.id, createTime: now() }
  const documents = withChanges<object>([], call.body.documents)
  invoiceApplications.add(company, { ...check(call), documents, ...filed })
}

function applyAgain(call: Call<InvoiceApplication>) {
  const { company, user, body } = call
  const kept = invoiceApplications.get(company, body.id)
  if (kept.creatorId !== user.id) refuse('只有申请人可以修改')
  if (kept.status !== 'REJECT' && kept.status !== 'WITHDRAW') refuse('只有已拒绝或已撤回的申请可以修改')
  // check runs before anything is assigned, so a refused form leaves the application and its
  // status alone.
  Object.assign(kept, check(call), { documents: withChanges(kept.documents, body.documents) })
}

/** The company's invoices, those that wait for its decision, and the applications for new ones. */
export const companyInvoices: Area = {
  name: 'companyInvoices',
  routes: [
    reads('/v1/invoice/corp/page', filtered),
    reads('/v1/invoice/corp/page/param', found),
    reads('/v1/invoice/corp/page/wait', waiting),
    privateDetails('/v1/invoice/:id', anyInvoice, detail),
    decides('/v1/invoice/corp/confirm/:id', 'sheetId', (use, invoice, company) => {
      use.status = 'DONE'
      // Finance staff may have recorded it themselves by now.
      use.recordedId = invoices.rows(company).find((each) => each.isCompanys && isSameInvoice(each, invoice))?.id
      // With a recorded twin this invoice is not marked as confirmed, as the twin stands for it. A
      // flag that is already set stays set.
      invoice.isConfirmed ||= !use.recordedId
      // Fills in the side only where none is known: OUT for a GAIN sheet, IN for other types and
      // when no sheet is found.
      invoice.property ||= sheetOf(company, use.sheetId)?.type === 'GAIN' ? 'OUT' : 'IN'
    }),
    decides('/v1/invoice/corp/reject/:id', 'sheetItemId', (use) => {
      use.status = 'REJECT'
    }),

    pages('/v1/invoice/bill/page', invoiceTitles),
    pages('/v1/invoice/apply/page', invoiceApplications, {
      where: ({ creatorId }, { user }) => creatorId === user.id,
      show: applicationData,
    }),
    pages('/v1/invoice/apply/page/corp', invoiceApplications, {
      equal: ['status'],
      time: 'createTime',
      search: ['keyword', 'creator', 'buyer'],
      show: applicationData,
      // The amount range is the one filter that goes through between; the fields named above are
      // left to pages.
      where({ amount }, { user, query }) {
        needsReading(user, 'invoice')
        return between(amount, query)
      },
    }),
    privateDetails('/v1/invoice/apply/:id', invoiceApplications, (application, { company }) => {
      const { invoiceId, documents } = application
      // Applications without an invoice yet leave the key out of the answer.
      const invoice = invoiceId && invoiceData(company, invoices.get(company, invoiceId))
      return { apply: applicationData(application), documents, ...(invoice && { invoice }) }
    }),
    answers('POST', '/v1/invoice/apply', apply),
    answers('PUT', '/v1/invoice/apply', applyAgain),
    answers('POST', '/v1/invoice/apply/withdraw', ({ company, user, query }) => {
      const application = openApplication(company, query.id)
      if (application.creatorId !== user.id) refuse('只有申请人可以撤回')
      // One of the two states from which applyAgain accepts a new form.
      application.status = 'WITHDRAW'
    }),
    answers('POST', '/v1/invoice/apply/reject', ({ company, user, body }: Call<{ id: number; reason?: string }>) => {
      needsWriting(user, 'invoice')
      // A reason made of spaces is trimmed to nothing and refused, before the application is
      // touched.
      const reason = body.reason?.trim() || refuse('请填写原因')
      Object.assign(openApplication(company, body.id), { status: 'REJECT', reason })
    }),
  ],
}
