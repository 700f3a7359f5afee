/*
 * Books invoices and tickets on account, sends them to approval, fills the demo list, finds an
 * invoice that is already kept and shows a receipt as a document. `receiptWith` lays the face that
 * `faceOf` makes for a type over some defaults and adds who booked it; both `receiptOf` and `demo`
 * build on it. `demo` then merges in the changes of a `Filed` row, files the receipt and moves its
 * run to the wanted state. `twinOf` searches the same collection and passes over entries whose
 * document stands as `free`.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { taxNumberOf } from '../companies'
import { amount as demoAmount, daysAgo, many, pick, turnOf } from '../demo'
import { attachments } from '../files'
import { newId } from '../memory'
import type { Employee } from '../people'
import { someone } from '../people'
import type { Choice, Run } from '../runs'
import { standOf, submit, withdraw } from '../runs'
import { opensAsDocument } from '../sheets'
import type { State } from './course'
import { bringTo, daysSince, hour } from './course'
import type { Filing } from './filings'
import type { GoodsLine } from './invoiceFaces'
import { isSameInvoice } from './invoiceFaces'
import { projects } from './projects'

/** An invoice that an employee books on account, to be used by claims and write-offs once it is approved. */
export interface Receipt {
  id: number
  type: string
  property?: string
  code?: string
  number?: string
  checkCode?: string
  billingDate?: number | null
  /** Of a journey, in place of `billingDate`. */
  useDate?: number | null
  total?: number
  /**
   * Net of tax, while `total` includes it. The `amount` of the approval run is this record's
   * `total`.
   */
  amount?: number
  taxAmount?: number
  buyer?: string
  buyerTin?: string
  seller?: string
  sellerTin?: string
  items: (GoodsLine & { id?: number })[]
  person?: string
  shiftNo?: string
  seatRank?: string
  fromAddr?: string
  toAddr?: string
  proj: string
  projId: number | ''
  remark: string
  documents: object[]
  archived: boolean
  invoiceStatus?: string
  source?: string
  /** What was used before anything that is kept here; the rest is worked out. */
  verifiedAmount?: number
  /** The claim or write-off with which it came in: it is not on account. */
  documentId?: number
  /** The colleagues to whom its use was handed. */
  authedTo?: { org: string; emp: string; empId: number }[]
  creator: string
  creatorId: number
  createTime: number
}

export const receiptTypes: Record<string, string> = {
  DEDICATED: '增值税专用发票',
  GENERAL: '增值税普通发票',
  ROLL: '增值税卷票',
  TRAIN: '火车票',
  TAXI: '出租车票',
  AIR: '行程单',
  QUOTA: '定额发票',
  PRINTED: '机打发票',
  PASSENGERCAR: '客运发票',
  ROADFEE: '过路费',
  OTHER: '其他票据',
}
const titleOf = ({ type }: Receipt) => `发票登记-${receiptTypes[type] ?? '发票'}`

/** Sends an invoice to its approvers, a changed one once more. It gets no order. */
export function fileReceipt(
  by: { company: Company; user: Employee },
  receipt: Receipt,
  audit?: Partial<Choice>,
  at?: number,
): Run {
  const { id: objectId, total: amount, proj } = receipt
  return submit(by, { objectId, type: 'AUDIT_RECEIPT', title: titleOf(receipt), amount, proj }, audit, at)
}

const cents = (value: number) => Math.round(value * 100) / 100
const sellers = ['杭州正元建材有限公司', '浙江恒通机械租赁有限公司', '杭州城北物资贸易有限公司']

/** Goods lines that come to the total. */
function linesOf(total: number, count: number): Receipt['items'] {
  const net = cents(total / 1.13)
  const names = ['*水泥*P.O42.5水泥', '*黑色金属冶炼*螺纹钢', '*石材*机制砂', '*木制品*覆膜模板']
  return many(count, (index) => {
    // The first line takes what the others leave, so nothing is lost by rounding: a net of 100
    // over three lines gives 33.34, 33.33 and 33.33. The tax is split in the same way, so net and
    // tax of the lines together come to the total.
    const part = (whole: number) => (index ? cents(whole / count) : cents(whole - cents(whole / count) * (count - 1)))
    const totalPrice = part(net)
    return {
      id: newId(),
      name: pick(names, index),
      spec: index % 2 ? 'HRB400E' : '散装',
      unit: '吨',
      quantity: 1,
      price: totalPrice,
      totalPrice,
      taxRate: 13,
      taxPrice: part(cents(total - net)),
    }
  })
}

/**
 * Splits a total that includes 13% tax: 1,130 gives 1,000 net and 130 tax. The tax is taken as the
 * difference, so that rounding cannot make the two miss the total.
 */
function taxed(total: number, lines = 1) {
  const amount = cents(total / 1.13)
  return { total, amount, taxAmount: cents(total - amount), items: linesOf(total, lines) }
}

/** What stands on a demo invoice of that type, which was issued some days before it was booked. */
function faceOf(company: Company, type: string, index: number, total: number, booked: number): Partial<Receipt> {
  // Midnight in local time, one to six days before the booking: index 8 gives 1 + 2 = 3 days.
  const day = new Date(booked).setHours(0, 0, 0, 0) - (1 + (index % 6)) * 24 * hour
  // Both follow from the index, so demo invoices need different indexes to differ. Index 1 gives
  // 8,157,369, padded to `08157369`; the number is text so that the leading zero stays.
  const numbers = { code: `33002311${30 + index}`, number: String(8_155_998 + index * 1371).padStart(8, '0') }
  // Train and air tickets get a traveller and a route but no invoice number, which is why
  // `receiptOf` checks for one.
  if (type === 'TRAIN' || type === 'AIR') {
    const [shiftNo, seatRank] = type === 'TRAIN' ? [`G73${28 + index}`, '二等座'] : [`CA17${10 + index}`, '经济舱']
    return { useDate: day, total, person: '周子昂', shiftNo, seatRank, fromAddr: '杭州', toAddr: '北京' }
  }
  if (type === 'TAXI') return { ...numbers, useDate: day, total }
  const common = { ...numbers, billingDate: day, total, seller: pick(sellers, index) }
  // Types other than these three stop here with number, date, total and seller, and keep the empty
  // `items` of `receiptWith`.
  if (!['DEDICATED', 'GENERAL', 'ROLL'].includes(type)) return common
  return {
    ...common,
    ...taxed(total),
    checkCode: '68254117903526481075',
    buyer: company.fullName,
    buyerTin: taxNumberOf(company),
    sellerTin: '91330104MA27X1P57U',
  }
}

type Booked = Pick<Filing, 'id' | 'proj' | 'projId' | 'remark' | 'documents' | 'creator' | 'creatorId' | 'createTime'>

/**
 * The order of the spread matters: defaults come first so that the face can replace the empty
 * `items`, and the booking's fields come last so that nothing on the face can displace the id or
 * the creator.
 */
export function receiptWith(company: Company, type: string, index: number, total: number, booked: Booked): Receipt {
  const { id, proj, projId, remark, documents, creator, creatorId, createTime } = booked
  return {
    type,
    property: 'IN',
    items: [],
    archived: false,
    invoiceStatus: 'NORMAL',
    source: 'MANUAL',
    ...faceOf(company, type, index, total, createTime),
    id,
    proj,
    projId,
    remark,
    documents,
    creator,
    creatorId,
    createTime,
  }
}

/** The invoice behind a demo document, which names its type. */
export function receiptOf(company: Company, filing: Filing): Receipt {
  // Searches the labels backwards, from title to code: `火车票` gives `TRAIN`. A title that matches
  // no label counts as `DEDICATED`.
  const type = Object.keys(receiptTypes).find((code) => receiptTypes[code] === filing.title) ?? 'DEDICATED'
  const receipt = receiptWith(company, type, turnOf(filing.amount, 20), filing.amount, filing)
  // No other invoice has this number.
  return receipt.number ? { ...receipt, number: `0${8_300_000 + filing.id}` } : receipt
}

type Filed = [type: string, State, ((company: Company, receipt: Receipt) => Partial<Receipt>)?]

/**
 * Looks colleagues up by role or by name, as `demo` uses both. The fields are read straight from
 * the person found, so that person must exist; `demo` makes sure of finance and boss before it
 * runs the rows.
 */
const to = (company: Company, ...names: string[]) => ({
  authedTo: names.map((name) => {
    const { org, name: emp, id: empId } = someone(company, name)
    return { org, emp, empId }
  }),
})
const half = (_: Company, { total = 0 }: Receipt) => ({ verifiedAmount: cents(total / 2) })
const whole = (_: Company, { total = 0 }: Receipt) => ({ verifiedAmount: total })

const filed: Filed[] = [
  [
    'DEDICATED',
    'ACCEPT',
    (company, { total = 0 }) => ({
      items: linesOf(total, 8),
      documents: attachments(company, '发票.png', '施工合同.pdf', '送货单.png'),
      seller: '浙江省建筑材料与装饰工程集团杭州钱塘新区物资供应链管理有限公司',
    }),
  ],
  ['TRAIN', 'ACCEPT', half],
  [
    'GENERAL',
    'REJECT',
    (company) => {
      const { id: projId, shortName: proj } = pick(projects.rows(company), 1)
      return { proj, projId, documents: attachments(company, '发票.png', '送货单.png'), remark: '六月材料，分两车送达' }
    },
  ],
  ['DEDICATED', 'ACCEPT', (company) => to(company, 'FINANCE', 'BOSS')],
  ['GENERAL', 'ACCEPT', (company, receipt) => ({ ...to(company, 'FINANCE'), ...whole(company, receipt) })],
  ['ROLL', 'ACCEPT', whole],
  ['QUOTA', 'ACCEPT', () => ({ total: undefined })],
  ['DEDICATED', 'ACCEPT', (_, { total = 0 }) => ({ verifiedAmount: cents(total + 120.5) })],
  [
    'DEDICATED',
    'ACCEPT',
    ({ fullName }) => ({
      property: 'OUT',
      buyer: '杭州城投建设发展有限公司',
      seller: fullName,
      ...taxed(12_860_400.5),
    }),
  ],
  ['AIR', 'WITHDRAW'],
  ['TAXI', 'AUDIT'],
  ['PRINTED', 'TERMINATE'],
  ['PASSENGERCAR', 'NO_NEED_AUDIT'],
  ['ROADFEE', 'AUDIT'],
  ['OTHER', 'ACCEPT'],
  ...many(7, (index): Filed => [pick(Object.keys(receiptTypes), index * 2), index % 3 ? 'ACCEPT' : 'AUDIT']),
]

function demo(company: Company): Receipt[] {
  const [by, finance, boss] = (['EMPLOYEE', 'FINANCE', 'BOSS'] as const).map((role) => someone(company, role))
  if (!by || !finance || !boss) return []
  const book = ([type, state, more]: Filed, index: number, user = by): Receipt => {
    // The hour cycles from 9 to 16 and the minutes are 10 plus the index, so an index must stay
    // below 50 to give a valid time. Index 22 gives 15:32.
    const createTime = daysAgo(daysSince(state, index, 420 + index * 4), `${9 + (index % 8)}:${10 + index}`)
    const booked = { id: newId(), proj: '', projId: '' as const, remark: '', documents: [], createTime }
    // Only these two types take a demo amount; the others stay small, index 1 giving 55.5. A row
    // can still replace the total below.
    const total = type === 'DEDICATED' || type === 'GENERAL' ? demoAmount(index) : 38 + index * 17.5
    const first = receiptWith(company, type, index, total, { ...booked, creator: user.name, creatorId: user.id })
    // A key that a row returns as `undefined` replaces the built value too, which is how the
    // `QUOTA` row ends up without a total.
    const receipt = { ...first, ...more?.(company, first) }
    const approvers = state === 'NO_NEED_AUDIT' ? [] : [finance, boss]
    const auditors = approvers.map(({ id }) => ({ auditorId: id }))
    const run = fileReceipt({ company, user }, receipt, { auditors }, createTime)
    if (state === 'WITHDRAW') withdraw(run, user, run.startTime + hour)
    else bringTo(state, run, approvers)
    return receipt
  }
  // Booked by finance and handed to the employee, the reverse of the other rows, which the
  // employee books. `filed.length` continues the index, so its invoice number differs from theirs.
  const received = book(['DEDICATED', 'ACCEPT', () => to(company, by.name)], filed.length, finance)
  // The arrow function keeps `map` from passing the whole array as a third argument, which `book`
  // would take for the user.
  return [...filed.map((each, index) => book(each, index)), received]
}

export const receipts = collection<Receipt>('receipt', demo)

/** What tells an invoice from the others, out of a form, a folder or a booking. */
type Told = Parameters<typeof isSameInvoice>[0] & { id?: unknown }

/**
 * The same invoice as it came in with another document, or on account. One that came back is checked when it is filed
 * again.
 */
export const twinOf = ({ company, user }: { company: Company; user: { id: number } }, sent: Told) =>
  receipts
    .rows(company)
    .find(
      (kept) =>
        kept.id !== Number(sent.id) &&
        isSameInvoice(kept, sent, kept.creatorId === user.id) &&
        standOf(company, kept.documentId ?? kept.id) !== 'free',
    )

opensAsDocument(receipts, (_company, receipt) => {
  const { id, type, property, total = 0, proj, projId, seller, buyer, remark, documents } = receipt
  // Anything but `OUT` counts as money paid, with the seller as the other side; for `OUT` the
  // money comes in from the buyer.
  const isPaid = property !== 'OUT'
  return {
    id,
    title: titleOf(receipt),
    type: isPaid ? 'PAY' : 'GAIN',
    remark,
    documents,
    creator: receipt.creator,
    creatorId: receipt.creatorId,
    createTime: receipt.createTime,
    items: [
      {
        id,
        fee: receiptTypes[type] ?? '发票',
        amount: total,
        client: isPaid ? seller : buyer,
        attachType: projId ? 'PROJECT' : 'NONE',
        project: proj,
        detailType: 'NONE',
        receiptIds: [id],
      },
    ],
  }
})
