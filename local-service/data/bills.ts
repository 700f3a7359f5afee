/*
 * Keeps the bills of a company, each with a statement whose shape depends on its type, and
 * connects them to approval and payment. `fileBill` submits a bill as a run under the bill's own
 * id, and by that id its run and its order are found again. Once the run is agreed and the bill's
 * day has come, the callback at the end opens the order. The demo data takes the same path, with
 * statements made to match the amounts. `completed` fills in statements that clients send.
 */
import { withChanges } from '../changes'
import { collection } from '../collections'
import type { Company } from '../companies'
import { amount, daysAgo, many, pick, turnOf } from '../demo'
import { attachments } from '../files'
import { newId, now } from '../memory'
import { openOrder, opensLater, orderOf } from '../orders'
import type { Employee } from '../people'
import { someone } from '../people'
import type { Choice, Run } from '../runs'
import { runOf, submit, withdraw } from '../runs'
import { opensAsDocument } from '../sheets'
import { numberFrom } from '../typed'
import { contracts } from './contracts'
import type { State } from './course'
import { bringTo, daysSince, hour } from './course'
import { feeLabels } from './feeLabels'
import type { Filing } from './filings'
import { singleEntrySheet, withoutRun } from './filings'

/** What the amount of a bill is made of: its rows stand under a name of their own for each kind. */
export type Statement = Record<string, unknown> & { id?: number | null; amount?: unknown; totalPrice?: unknown }

/**
 * The demo bills pick from this list by index, so a new order changes which types they get.
 */
export const detailTypes = [
  'SUB_CONTR',
  'LABOR_FIXED',
  'LABOR_RAND',
  'MATERIAL_FIXED',
  'MATERIAL_RAND',
  'NONE',
] as const
export type DetailType = (typeof detailTypes)[number]

/** What a request and a document's entry call the statement, what the bill's detail calls it, and its list of rows. */
export const statementPlaces = {
  SUB_CONTR: { sentAs: 'subContr', shownAs: 'projectStatement', rows: 'projectStatementItems' },
  LABOR_FIXED: { sentAs: 'laborFixed', shownAs: 'projectStatement', rows: 'projectStatementItems' },
  LABOR_RAND: { sentAs: 'laborRand', shownAs: 'parttimeStatement', rows: 'parttimeStatementDeductions' },
  MATERIAL_FIXED: { sentAs: 'materialFixed', shownAs: 'materialStatement', rows: 'materialStatementItems' },
  MATERIAL_RAND: { sentAs: 'materialRand', shownAs: 'materialStatement', rows: 'materialStatementItems' },
  NONE: null,
} as const

/**
 * The part of the earlier bill that `completed` compares with; for a new bill it is empty.
 */
interface Stated {
  client?: string
  statement?: Statement | null
}

/**
 * A statement with what clients leave out: what labour comes to, and the unit that is paid. They hand back the unit of
 * before, but it follows the payee. Rows that came with a copy of another statement are new ones.
 */
export function completed(sent: Statement, type: DetailType, client = '', before: Stated = {}): Statement {
  // `NONE` has no place and must not be passed in: taking `rows` from its null would throw.
  const { rows } = statementPlaces[type]!
  // The old unit is kept only if it differed from the old payee. With payee A and unit A, a change
  // to payee B gives unit B; with unit C, it stays C.
  const unit = before.statement?.institution
  // Clients name the statement that they change; a new one has `null`, a copy the id of its source.
  const isChanged = sent.id === undefined || sent.id === before.statement?.id
  // For a copy nothing is kept, so no row matches below and each one loses its id. Without that,
  // rows would carry ids that belong to the source statement.
  const kept = ((isChanged && before.statement?.[rows]) || []) as { id: number }[]
  const changes = ((sent[rows] ?? []) as { id: number | '' }[]).map((row) =>
    kept.some(({ id }) => id === row.id) ? row : { ...row, id: '' as const },
  )
  // Turns amounts typed as text into numbers, going by the field's name: `totalPrice`, `amount`
  // and `manageFee` match, `manageFeeRate` does not. What is no number becomes an empty text. Rows
  // are not touched here.
  const numbers = Object.entries(sent).map(([name, value]) => [
    name,
    /Price$|^amount$|Fee$/.test(name) ? (numberFrom(value) ?? '') : value,
  ])
  // The order matters: what follows the spread overrides what the client sent. An edited statement
  // therefore keeps its id even if the client sent that of a copy.
  return {
    ...Object.fromEntries(numbers),
    id: before.statement?.id ?? newId(),
    institution: unit && unit !== before.client ? unit : client,
    ...(type === 'LABOR_RAND' && { totalPrice: Number(sent.amount) }),
    [rows]: withChanges<object>(kept, changes),
  }
}

/** A cost that is booked now and paid later. */
export interface Bill extends Omit<Filing, 'clientId' | 'dataSetId' | 'projId' | 'tradeType'> {
  /**
   * An empty text stands for no choice, here and in the other ids.
   */
  feeId: number | ''
  dataSetId: number | ''
  clientId: number | '' | null
  projId: number | ''
  tradeType: 'CASH' | 'BANK' | 'ALIPAY' | 'WECHAT' | 'FIXED'
  payeeAccountId: number | ''
  /** When it is to be paid: its order comes then. */
  day: number
  type: DetailType
  /**
   * Null for a bill of type `NONE`; otherwise its shape follows `type`.
   */
  statement: Statement | null
  contr: string
  contrId: number | ''
  contrPlan: string | null
  contrPlanId: number | null
  verifiable: boolean
  verifiedAmount?: number
}

/**
 * Shared by the run and the document view, so that both show a bill under the same title.
 */
const titleOf = ({ title }: Bill) => `挂账单-${title}`

export function fileBill(
  by: { company: Company; user: Employee },
  bill: Bill,
  audit?: Partial<Choice>,
  at?: number,
): Run {
  // The limit of the fee label goes along with the run; without a matching label it is undefined.
  const limitAmount = feeLabels.find(by.company, bill.feeId)?.limit
  const { id: objectId, amount, proj } = bill
  return submit(by, { objectId, type: 'AUDIT_CHARGE_UP', title: titleOf(bill), amount, limitAmount, proj }, audit, at)
}

/**
 * Rounds to whole cents, as divided amounts would otherwise carry long fractions.
 */
const cents = (value: number) => Math.round(value * 100) / 100
const works = ['土方开挖', '模板安装', '钢筋绑扎', '外墙涂料']
const goods = [
  ['螺纹钢', 'HRB400E φ25', '吨'],
  ['散装水泥', 'P.O42.5', '吨'],
  ['防水卷材', 'SBS 4mm', '平方米'],
] as const

/** The statement of a demo bill: its rows come to the amount. */
export function statementFor(type: DetailType, total: number, head: object, rows = 2): Statement | null {
  // The first row takes what rounding leaves over, so the sum is exact: 100 in three rows gives
  // 33.34, 33.33 and 33.33.
  const parts = many(rows, (index) => (index ? cents(total / rows) : cents(total - cents(total / rows) * (rows - 1))))
  // `head` comes after the new id and may replace it. The rejected demo bill passes its present
  // statement as `head` and so keeps the id while its rows are made anew.
  const common = { id: newId(), ...head }
  if (type === 'NONE') return null
  if (type === 'LABOR_RAND') {
    // One row fewer than asked for, so the usual two rows give a single deduction. Deductions do
    // not lower the total here.
    const parttimeStatementDeductions = [
      { id: newId(), target: '钢筋班组', targetId: '', amount: 320, remark: '借用两名小工' },
      { id: newId(), target: '木工班组', targetId: '', amount: 150.5, remark: '' },
    ].slice(0, rows - 1)
    const labour = {
      skilledMd: 1,
      skilledPrice: total,
      unskilledMd: '',
      unskilledPrice: '',
      manageFeeRate: '',
      manageFee: 0,
    }
    return { ...common, ...labour, amount: total, totalPrice: total, parttimeStatementDeductions }
  }
  if (type === 'SUB_CONTR' || type === 'LABOR_FIXED') {
    // With a quantity of 1 the price of a row is also its total, so the rows add up without
    // further rounding.
    const projectStatementItems = parts.map((price, index) => ({
      id: newId(),
      parts: pick(works, index),
      unit: '项',
      quantity: 1,
      price,
      totalPrice: price,
      remark: index ? '' : '以现场签证单为准',
    }))
    return {
      ...common,
      business: '主体施工',
      segment: '一标段',
      amount: total,
      totalPrice: total,
      projectStatementItems,
    }
  }
  // Delivery lies ahead: two days for the first row, three for the second.
  const materialStatementItems = parts.map((price, index) => {
    const [name, specification, unit] = pick(goods, index)
    return {
      id: newId(),
      name,
      specification,
      unit,
      quantity: 1,
      price,
      totalPrice: price,
      remark: '',
      deliveryDay: daysAgo(-index - 2, '00:00'),
      ...(type === 'MATERIAL_FIXED' && { infoPrice: price, interest: 0 }),
    }
  })
  // Unlike the other kinds, a material statement has no `amount`; whoever needs its sum must read
  // `totalPrice`.
  return { ...common, business: '建筑材料', segment: '二标段', totalPrice: total, materialStatementItems }
}

/**
 * Gives a filing what a bill has beyond it. The day is set twenty days ahead, so no order falls
 * due unless the caller changes it. The fee label is found by the filing's title, and stays empty
 * if none has that name.
 */
export function billOf(company: Company, filing: Filing, type: DetailType = 'NONE', rows = 2): Bill {
  const { client: institution, proj, projId, amount } = filing
  return {
    ...filing,
    type,
    payeeAccountId: '',
    verifiable: turnOf(filing.amount, 2) === 0,
    day: daysAgo(-20, '00:00'),
    feeId: feeLabels.rows(company).find(({ name }) => name === filing.title)?.id ?? '',
    statement: statementFor(type, amount, { institution, proj, projId }, rows),
    contr: '',
    contrId: '',
    contrPlan: null,
    contrPlanId: null,
  }
}

/**
 * Ties a bill to the first payable contract that has instalments, and to the first of these. The
 * demo contracts must include one, or the destructuring fails. The project is cleared, as the
 * contract takes its place.
 */
function forContract(company: Company): Partial<Bill> {
  const { id, shortName, plans } = contracts.rows(company).find(({ type, plans }) => type === 'PAY' && plans.length)!
  const [plan] = plans
  return {
    contr: shortName,
    contrId: id,
    contrPlan: plan?.title ?? null,
    contrPlanId: plan?.id ?? null,
    proj: '',
    projId: '',
  }
}

/**
 * The last member gets the finished bill and returns the fields to override.
 */
type Filed = [fee: string, State, DetailType, ((company: Company, bill: Bill) => Partial<Bill>)?]

/** The order of an agreed bill comes on its day: `SUCCESS` and the like need one that is over. */
const over = (): Partial<Bill> => ({ day: daysAgo(30, '00:00') })
/**
 * The position in this list also determines amount and dates, so inserting an entry in the middle
 * shifts those of all later ones.
 */
const filed: Filed[] = [
  ['机械租赁费', 'AUDIT', 'SUB_CONTR'],
  [
    '材料费',
    'REJECT',
    'MATERIAL_FIXED',
    (company, { statement }) => ({
      statement: statement && statementFor('MATERIAL_FIXED', Number(statement.totalPrice), statement, 3),
      documents: attachments(company, '施工合同.pdf', '现场照片.png', '送货单.png'),
    }),
  ],
  ['人工费', 'ACCEPT', 'LABOR_RAND'],
  ['业务招待费', 'AUDIT', 'NONE', () => ({ amount: 3600 })],
  [
    '人工费',
    'ACCEPT',
    'LABOR_FIXED',
    (_, { amount, statement }) => ({
      amount: cents(amount * 0.8),
      statement: { ...statement, amount: cents(amount * 0.8) },
    }),
  ],
  ['材料费', 'ACCEPT', 'MATERIAL_RAND', forContract],
  ['检测费', 'DEALING', 'NONE', over],
  ['临时设施费', 'SUCCESS', 'SUB_CONTR', over],
  ['材料费', 'CLOSED', 'MATERIAL_FIXED', over],
  ['人工费', 'WITHDRAW', 'LABOR_RAND'],
  ['检测费', 'TERMINATE', 'NONE'],
  ...many(11, (index): Filed => {
    // Indexes 0, 3, 6 and 9 stay agreed with a day still to come; the others are paid, so their
    // day has to be over.
    const type = pick(detailTypes, index)
    return [
      pick(['材料费', '人工费', '机械租赁费'], index),
      index % 3 ? 'SUCCESS' : 'ACCEPT',
      type,
      index % 3 ? over : undefined,
    ]
  }),
]

function demo(company: Company): Bill[] {
  // Without somebody in each of the three roles there is nobody to file or to approve, and the
  // company gets no demo bills.
  const [by, finance, boss] = (['EMPLOYEE', 'FINANCE', 'BOSS'] as const).map((role) => someone(company, role))
  if (!by || !finance || !boss) return []
  return filed.map(([fee, state, type, more], index) => {
    const filing = {
      ...withoutRun(company, fee, index),
      amount: amount(index),
      createTime: daysAgo(daysSince(state, index, 300 + index * 3), '11:40'),
    }
    // The overrides need a complete bill to start from, and they must be in place before filing,
    // since the run copies the amount and the project.
    const first = billOf(company, filing, type)
    const bill = { ...first, ...more?.(company, first) }
    const auditors = [finance, boss].map(({ id }) => ({ auditorId: id }))
    const run = fileBill({ company, user: by }, bill, { auditors }, bill.createTime)
    // `DEALING`, `SUCCESS` and `CLOSED` are states of the order, not of the run: for these the run
    // is merely brought to `ACCEPT`.
    if (state === 'WITHDRAW') withdraw(run, by, run.startTime + hour)
    else
      bringTo(state === 'DEALING' || state === 'SUCCESS' || state === 'CLOSED' ? 'ACCEPT' : state, run, [finance, boss])
    // A finished order is opened here, dated on the bill's day, and then given its outcome. A
    // `DEALING` bill gets none here: its day is over, so the callback below opens it.
    if (state === 'SUCCESS' || state === 'CLOSED') {
      const order = openOrder(company, bill.id, bill.day)
      const done = state === 'SUCCESS' ? { cashAccount: '工商银行基本户' } : { closeReason: '收款账户信息有误' }
      Object.assign(order, { status: state, updateTime: order.createTime + 20 * hour, operator: finance.name, ...done })
    }
    return bill
  })
}

/**
 * The demo bills are made when a company's rows are first read, not when this module loads.
 */
export const bills = collection<Bill>('bill', demo)

// The statement is shown under the name that requests use for its type, such as `laborRand`; a
// bill of type `NONE` adds no such field.
opensAsDocument(bills, (company, bill) => {
  const place = statementPlaces[bill.type]
  const held = place ? { [place.sentAs]: bill.statement } : {}
  return singleEntrySheet(company, bill, { title: titleOf(bill), detailType: bill.type, ...held })
})

opensLater((company) => {
  // Can run any number of times: a bill that has an order is skipped, so it never gets a second
  // one.
  for (const { id, day } of bills.rows(company)) {
    if (day > now() || orderOf(company, id)) continue
    // A bill that needed no approval is as good as an agreed one. With any other status, or
    // without a run, it waits even though its day has come.
    const status = runOf(company, id)?.status
    if (status === 'ACCEPT' || status === 'NO_NEED_AUDIT') openOrder(company, id)
  }
})
