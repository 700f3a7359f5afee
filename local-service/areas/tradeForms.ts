/*
 * Files, changes and lists the documents whose forms a company has set up, and keeps the
 * counterparties they pay. Creating and changing both go through check, which builds the document
 * to be kept, and then through file, which holds the imported records, submits the document for
 * approval and takes its invoices, in that order. Amounts come from the entries, except that a
 * transfer carries its own. The lists work out status, amount and open rest at the time of reading
 * and filter afterwards.
 */
import type { Call } from '../caller'
import { withChanges } from '../changes'
import type { Company } from '../companies'
import type { Statement } from '../data/bills'
import { completed, detailTypes, statementPlaces } from '../data/bills'
import { contacts, keepContact } from '../data/contacts'
import { linksOf } from '../data/entryLinks'
import { namedEntry } from '../data/entryLinks'
import { importsOf } from '../data/holders'
import { instances } from '../data/instances'
import { numberOf } from '../data/invoiceFaces'
import { invoices, invoiceUses } from '../data/invoices'
import { sumOf } from '../data/ledger'
import { checkNoted, holdNoted } from '../data/noted'
import { payeeAccounts } from '../data/payeeAccounts'
import { projects } from '../data/projects'
import { checkFolder } from '../data/sentReceipts'
import { configOf } from '../data/tradeConfigs'
import { tradeTypes } from '../data/tradeTypes'
import { pickFields } from '../forms'
import { newId, now } from '../memory'
import { orderOf, stateWithOrder } from '../orders'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, details, newestFirst, reads } from '../routes'
import { isReturned, runOf, standOf, submit } from '../runs'
import type { Entry, Sheet } from '../sheets'
import { takenOf } from '../taken'
import { needsReading } from '../userData'

/**
 * An entry as clients send it: the amount is text, ids may be empty, and deleted entries are still
 * in the list, which is why check and file both filter them out.
 */
interface SentEntry
  extends Omit<Entry, 'id' | 'amount' | 'empMallOrderId' | 'empTripOrderId'>, Record<string, unknown> {
  id?: number | ''
  amount: string
  invoiceIds?: number[]
  empFeeDiaryIds?: number[]
  empMallOrderId?: number | ''
  empTripOrderId?: number | ''
  deleted?: boolean
}

interface Sent extends Omit<Sheet, 'items' | 'id' | 'title' | 'amount'> {
  id?: number
  templateId: number
  items: SentEntry[]
  amount?: string
  dataSetIdOut?: number
  accountIdOut?: number
  dataSetIdIn?: number
  accountIdIn?: number
  auditors: { auditorId: number }[]
  refers: { cc: string; ccId: number }[]
}

const cents = (value: unknown) => Math.round(Number(value) * 100) / 100

/** The statements of an entry, with what clients leave out. */
const statementsOf = (sent: SentEntry, stored?: Entry) =>
  Object.fromEntries(
    detailTypes.flatMap((type) => {
      // Types of detail without a place for a statement, and statements that were not sent, add no
      // field at all.
      const place = statementPlaces[type]
      const statement = place && (sent[place.sentAs] as Statement | null)
      if (!statement) return []
      // For an entry that was filed before, completed also gets the client and the statement as
      // they were stored.
      const before = { client: stored?.client, statement: stored?.[place.sentAs] as Statement | undefined }
      return [[place.sentAs, completed(statement, type, sent.client, before)]]
    }),
  )

/** The entry as it is kept. What its type of detail does not need goes with it all the same. */
function entryOf(sent: SentEntry, sheet?: Sheet): Entry {
  // The underscored fields are left out of the kept entry. The invoices sent with it are recorded
  // as uses by takeInvoices instead.
  const { invoiceIds: _, invoices: __, deleted: ___, verifiedAmount: ____, receiptIds: _____, ...more } = sent
  const { id, amount, empMallOrderId, empTripOrderId, ...entry } = more
  const value = cents(amount)
  // Written as a negation so that text that isn't a number is refused too. An amount such as 0.004
  // rounds to 0 and is refused as well.
  if (!(value > 0)) refuse('请输入金额')
  const needsRecords = ['EXPENSE', 'TRIP_ORDER', 'MALL_ORDER'].includes(entry.detailType ?? '')
  if (needsRecords && !importsOf([sent]).length) refuse('请选择明细')
  // A sent id counts only if the stored document has an entry with it; otherwise the entry gets a
  // new one. Entries that stay thus keep their id through a change.
  const stored = sheet?.items.find((each) => each.id === id)
  const known = {
    ...entry,
    ...statementsOf(sent, stored),
    id: stored?.id ?? newId(),
    amount: value,
    empMallOrderId: empMallOrderId || undefined,
    empTripOrderId: empTripOrderId || undefined,
  }
  return entry.hasFixedClient ? { ...known, tradeType: 'FIXED' } : known
}

/** Beside its entries; a transfer has the sides in their place. */
const kept = [
  'templateId',
  'settleDate',
  'remark',
  'dataSetIdOut',
  'dataSetOut',
  'accountIdOut',
  'accountOut',
  'dataSetIdIn',
  'dataSetIn',
  'accountIdIn',
  'accountIn',
] as const

/** A document as it is kept, if it may be filed. */
function check(call: Call<Sent>, stored?: Sheet): Omit<Sheet, 'id' | 'creator' | 'creatorId' | 'createTime'> {
  const { company, body } = call
  const config = configOf(company, body.templateId) ?? refuse('暂无单据配置')
  const { auditors, amount, items, documents } = body
  // Only the fields named in kept are copied from the body, so a sent creator or time of creation
  // doesn't get into the document.
  const form = pickFields(body, kept)
  if (config.format.process.enabled && !auditors.length) refuse('请选择审批信息')
  const isTransfer = config.type === 'BOTH'
  const sent = items.filter(({ deleted }) => !deleted)
  if (!isTransfer && !sent.length) refuse('请添加单据条目')
  if (isTransfer && !(cents(amount) > 0)) refuse('请输入金额')
  if (isTransfer && form.accountOut && form.accountOut === form.accountIn) refuse('转出账户与转入账户不能相同')
  checkNoted(call, importsOf(sent), stored?.id)
  checkFolder(
    call,
    sent.flatMap(({ invoiceIds = [] }) => invoiceIds),
  )
  const [first] = sent
  // Only a transfer gets an amount of its own. For the others it stays unset, and file and listed
  // add up the entries.
  return {
    ...form,
    type: config.type,
    needRepayment: config.repayment,
    documents: withChanges(stored?.documents ?? [], documents),
    title: `${tradeTypes.get(company, body.templateId).name}-${isTransfer ? (form.dataSetIn ?? '') : (first?.fee ?? '')}`,
    items: sent.map((entry) => ({ ...entryOf(entry, stored), ...namedEntry(call, entry) })),
    ...(isTransfer && { amount: cents(amount) }),
  }
}

/** The document holds what its invoices have left, up to what each entry comes to. */
function takeInvoices(company: Company, sheet: Sheet, sent: SentEntry[]) {
  // When a document is filed again, its earlier uses have to go first, or they would lessen what
  // the same invoices have left for it.
  for (const use of invoiceUses.rows(company).filter(({ sheetId }) => sheetId === sheet.id)) {
    invoiceUses.remove(company, use.id)
  }
  // Entries and sent entries are matched by position. This holds because check maps the same
  // undeleted entries in the same order; filtering or sorting in one place alone would give
  // invoices to the wrong entry.
  sheet.items.forEach((entry, index) => {
    let rest = entry.amount
    for (const id of new Set(sent[index]?.invoiceIds ?? [])) {
      const invoice = invoices.get(company, id)
      const { left } = takenOf(company, { id, amount: invoice.total })
      if (!left) refuse(`发票${numberOf(invoice)}已无可核销金额`)
      // For an entry of 80 and two invoices with 50 left each, the first gives 50 and the second
      // 30. A further invoice with something left is still linked, with an amount of 0.
      const amount = Math.min(rest, left)
      rest = cents(rest - amount)
      invoiceUses.add(company, { invoiceId: id, sheetId: sheet.id, sheetItemId: entry.id, amount, status: 'DEALING' })
    }
  })
}

function file(call: Call<Sent>, sheet: Sheet) {
  const { company, body } = call
  const sent = body.items.filter(({ deleted }) => !deleted)
  holdNoted(company, sheet.id, importsOf(sent))
  const amount = sheet.amount ?? sumOf(sheet.items)
  const filed = { objectId: sheet.id, type: 'AUDIT_SHEET', title: sheet.title, amount, pays: true }
  // The project of the first entry stands for the whole document; a transfer may have no entries,
  // hence the empty object.
  const { projId } = linksOf(company, sheet.items[0] ?? {})
  submit(call, { ...filed, proj: projects.find(company, projId)?.shortName }, body)
  // What its first entry takes is gone for the next one only since the document is on its way.
  takeInvoices(company, sheet, sent)
}

function create(call: Call<Sent>) {
  const { company, user } = call
  const filed = { creator: user.name, creatorId: user.id, createTime: now() }
  // check runs before the document is added, so a refused form leaves nothing behind.
  file(call, instances.add(company, { ...check(call), ...filed }))
}

function change(call: Call<Sent>) {
  const { company, user, body } = call
  const sheet = instances.get(company, body.id)
  if (sheet.creatorId !== user.id) refuse('只有申请人可以修改')
  if (!isReturned(runOf(company, sheet.id))) refuse('只有已驳回或已撤回的单据可以修改')
  // check reads the stored documents and entries before they are overwritten. It returns no
  // creator and no time of creation, so those stay as they were.
  file(call, Object.assign(sheet, check(call, sheet)))
}

/** The documents that the filters let through, newest first. */
function listed({ company, query }: Call, rows: Sheet[]) {
  const { status, minAmount, maxAmount, startTime, endTime, templateId, keyword = '', verified } = query
  const shown = rows.map((sheet) => {
    const run = runOf(company, sheet.id)
    const step = run?.futureAudits[0]
    const amount = sheet.amount ?? sumOf(sheet.items)
    return {
      id: sheet.id,
      title: sheet.title,
      amount,
      creator: sheet.creator,
      createTime: sheet.createTime,
      templateId: sheet.templateId,
      status: stateWithOrder(orderOf(company, sheet.id), run?.status ?? 'NO_NEED_AUDIT'),
      overlimit: run?.overlimit,
      currOperator: run?.status === 'AUDIT' ? step?.auditor : '',
      currResult: run?.historyAudits.at(-1)?.result,
      left: sheet.items.some(
        (entry) =>
          standOf(company, sheet.id, entry.id) === 'used' && takenOf(company, entry, entry.verifiedAmount).left > 0,
      ),
    }
  })
  // A missing lower limit becomes NaN, and a comparison with NaN is false, so the negation lets
  // the row pass. Upper limits are tested for being there first, because an empty text would
  // become 0 and hide every positive amount.
  const found = shown.filter(
    (row) =>
      (!status || row.status === status) &&
      !(Number(minAmount) > row.amount) &&
      !(maxAmount && Number(maxAmount) < row.amount) &&
      !(Number(startTime) > row.createTime) &&
      !(endTime && Number(endTime) < row.createTime) &&
      (!templateId || row.templateId === Number(templateId)) &&
      (row.title.includes(keyword) || row.creator.includes(keyword)) &&
      (verified !== 'false' || row.left),
  )
  return newestFirst(found, query)
}

/** Makes a counterparty of the seller that is printed on an invoice. */
function keepBuyer({ company, body }: Call<{ name?: string; extra?: string; account?: string }>) {
  const { name = '', extra = '', account = '' } = body
  if (!name.trim()) refuse('缺少收款方名称')
  const contact = keepContact(company, name, { corp: name, address: extra })
  // The last word is taken as the account number and what precedes it as the bank: "Example Bank
  // 12345" gives "Example Bank" and "12345". Text without a space between two parts doesn't match,
  // and then no account is kept.
  const [, bank, accountNo] = /^(.*\S)\s+(\S+)$/.exec(account.trim()) ?? []
  const cards = payeeAccounts
    .rows(company)
    .filter(({ contactId, accountType }) => contactId === contact.id && accountType === 'BANK')
  if (accountNo && !cards.some((card) => card.accountNo === accountNo)) {
    // Only the first bank account of a contact becomes the default, so a later invoice doesn't
    // displace the one in use.
    const card = {
      contactId: contact.id,
      accountType: 'BANK',
      accountNo,
      accountName: name,
      bank,
      isDefault: !cards.length,
    } as const
    // cards is a filtered copy that doesn't see the addition, so the new account is put in by hand
    // for the lookup below to find it.
    cards.unshift(payeeAccounts.add(company, card))
  }
  const known = accountNo ? cards.filter((card) => card.accountNo === accountNo) : []
  return { link: { id: contact.id, name }, bankAccounts: known }
}

function forgetContact({ company, params }: Call) {
  // The id is taken from the stored contact, since the one in the path is text and would never
  // equal a contactId in the strict comparison. The contact's accounts go with it, or they would
  // point to nobody.
  const { id } = contacts.get(company, params.id)
  contacts.remove(company, id)
  for (const account of payeeAccounts.rows(company).filter(({ contactId }) => contactId === id)) {
    payeeAccounts.remove(company, account.id)
  }
}

/** The forms and lists of the documents that a company has configured itself. */
export const tradeForms: Area = {
  name: 'tradeForms',
  routes: [
    details('/v1/sheet/trade/:id/instance/pretreatment', tradeTypes, ({ id }, { company }) => configOf(company, id)),
    answers('POST', '/v1/sheet/trade/instance', create),
    answers('PUT', '/v1/sheet/trade/instance', change),
    reads('/v1/sheet/trade/instance/page/emp', (call) =>
      listed(
        call,
        instances.rows(call.company).filter(({ creatorId }) => creatorId === call.user.id),
      ),
    ),
    reads('/v1/sheet/trade/instance/page', (call) => {
      needsReading(call.user, 'corpDoc')
      return listed(call, instances.rows(call.company))
    }),
    answers('POST', '/v1/contact/buyer', keepBuyer),
    answers('DELETE', '/v1/contact/:id', forgetContact),
  ],
}
