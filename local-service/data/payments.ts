/*
 * Keeps the payments that people ask of a company, sends them to their approvers and seeds demo
 * ones in many states. demo() takes the defaults of form(), lets a row's own function override
 * some of them, files the result with fileForApproval() and moves the run to the wanted state.
 * Some of these functions also write to repayments, shop orders or the notebook, which then point
 * back at the payment by its id. At the end the collection is registered together with sheet(),
 * which turns a payment into a document with one entry.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { amount, daysAgo, many, pick } from '../demo'
import { attachments } from '../files'
import { newId } from '../memory'
import { openOrder } from '../orders'
import type { Employee } from '../people'
import { someone } from '../people'
import type { Choice, Run } from '../runs'
import { submit, withdraw } from '../runs'
import type { Entry, Sheet } from '../sheets'
import { opensAsDocument } from '../sheets'
import { accountingSets } from './accountingSets'
import { contacts } from './contacts'
import { contracts } from './contracts'
import type { State } from './course'
import { bringTo, hour } from './course'
import { feeDiaries } from './feeDiaries'
import { feeLabels } from './feeLabels'
import { filingOf, singleEntrySheet } from './filings'
import { demoAccount } from './payeeAccounts'
import { projects } from './projects'
import type { Repayment } from './repayments'
import { repayments } from './repayments'
import { shopOrders } from './shopOrders'

/**
 * The keys are stored as a payment's label and become the object of its run. The texts start the
 * title that the run and the sheet share, such as 借支单-差旅费.
 */
export const labels = { borrow: '借支单', expense: '报销单', drawmoney: '付款单' } as const
export type Label = keyof typeof labels

/** A record's id, or an empty text without one. */
type Link = number | '' | null

/** What a client sends to ask the company for money. */
export interface PaymentForm {
  label: Label
  title: string
  feeId: Link
  amount: number
  dataSetId: Link
  client: string
  /** The user or a contact; nothing for somebody of whom only the name is known. */
  clientId: Link
  day: number
  tradeType: Entry['tradeType']
  payeeAccount: string
  payeeBank: string
  payeeBranch: string
  province: string
  city: string
  proj: string
  projId: Link
  contr: string
  contrId: Link
  contrPlan: string
  contrPlanId: Link
  verifiable: boolean
  remark: string
  /** What a payment to others is made of. */
  detailType?: 'NONE' | 'DIARY' | 'MALL'
  documents: object[]
}

export interface Payment extends PaymentForm {
  id: number
  creator: string
  creatorId: number
  createTime: number
  /** Written off before anything that is kept here; the rest is worked out. */
  verifiedAmount?: number
  /** The notebook's records and the shop orders that it pays. */
  feeDetails?: { id: number; amount: number }[]
  /**
   * Though this is a list, sheet() passes on only the id of its first order.
   */
  mallDetails?: { id: number; total: number }[]
}

const titleOf = ({ label, title }: Payment) => `${labels[label]}-${title}`

/**
 * Translates a payment's detailType into the one its sheet entry carries. A payment without a
 * detailType leaves that of the entry undefined.
 */
const detailTypes = { NONE: 'NONE', DIARY: 'EXPENSE', MALL: 'MALL_ORDER' }

/** The payment as a document with one entry. */
const sheet = (company: Company, payment: Payment): Sheet => ({
  ...singleEntrySheet(company, payment, {
    title: titleOf(payment),
    detailType: payment.detailType && detailTypes[payment.detailType],
    empFeeDiaryIds: payment.feeDetails?.map(({ id }) => id),
    empMallOrderId: payment.mallDetails?.[0]?.id,
  }),
  needRepayment: payment.label === 'borrow' && payment.verifiable,
})

/** Sends a payment to its approvers, a changed one once more. */
export function fileForApproval(
  by: { company: Company; user: Employee },
  payment: Payment,
  audit?: Partial<Choice>,
  { pays = true, at }: { pays?: boolean; at?: number } = {},
): Run {
  const { id: objectId, label, amount, proj, feeId } = payment
  // The limit comes from the fee label, not from the client. When no label is found it stays
  // undefined and the payment is still submitted.
  const limitAmount = feeLabels.find(by.company, feeId)?.limit
  const filed = {
    objectId,
    type: 'AUDIT_SCATTERED',
    title: titleOf(payment),
    object: label,
    amount,
    limitAmount,
    proj,
  }
  return submit(by, { ...filed, pays }, audit, at)
}

/** A demo payment. Borrowings go to the person who files them. */
function form(company: Company, by: Employee, label: Label, fee: string, index: number): Payment {
  const payee = label === 'borrow' ? by : pick(contacts.rows(company), index)
  // Exactly one owner field is set. demoAccount() compares both, so the undefined one keeps
  // accounts of the other sort of owner out. The trade type below is read off the account that
  // comes back, because demoAccount() may fall back to a different type than the one it picked;
  // without an account it is CASH.
  const account = demoAccount(company, { [label === 'borrow' ? 'employeeId' : 'contactId']: payee.id }, index)
  const project = pick(projects.rows(company), index)
  // A higher index is older: row 0 was created 95 days ago at 8:10, row 23 was created 233 days
  // ago at 11:33. The minutes stay below 60 for lists of up to 50 rows. The payment's day falls 30
  // days after its creation.
  const createTime = daysAgo(95 + index * 6, `${8 + (index % 10)}:${10 + index}`)
  return {
    id: newId(),
    label,
    title: fee,
    feeId: feeLabels.rows(company).find(({ name }) => name === fee)?.id ?? '',
    amount: amount(index),
    dataSetId: pick(accountingSets.rows(company), index).id,
    client: payee.name,
    clientId: payee.id,
    day: daysAgo(65 + index * 6, '00:00'),
    tradeType: account?.accountType ?? 'CASH',
    payeeAccount: account?.accountNo ?? '',
    payeeBank: account?.bank ?? '',
    payeeBranch: account?.subBranch ?? '',
    province: account?.province ?? '',
    city: account?.city ?? '',
    ...(index % 3 ? { proj: '', projId: '' } : { proj: project.shortName, projId: project.id }),
    contr: '',
    contrId: '',
    contrPlan: '',
    contrPlanId: '',
    verifiable: index % 4 !== 3,
    remark: index % 2 ? '' : '现场急用，请尽快安排，票据随后补齐。',
    ...(label === 'drawmoney' && { detailType: 'NONE' }),
    documents: index % 5 ? [] : attachments(company, '送货单.png'),
    creator: by.name,
    creatorId: by.id,
    createTime,
  }
}

/** The payment behind a demo document that holds the same as its only entry. */
export function paymentOf(
  company: Company,
  document: Sheet,
  label: Label,
  run: Parameters<typeof filingOf>[2],
): Payment {
  const [entry] = document.items as [Required<Entry>]
  // Spread first in the result, so the fields set after it win over those of the filing.
  const filing = filingOf(company, document, run)
  const labelled = feeLabels.rows(company)
  // The entry knows its contract and plan only by their texts, so the ids are looked up by short
  // name and by plan title. In the same way the fee is matched by name, with 材料费 in its place when
  // no label has that name.
  const contract = contracts.rows(company).find(({ shortName }) => shortName === entry.contract)
  return {
    ...filing,
    label,
    verifiedAmount: entry.verifiedAmount,
    feeId:
      (labelled.find(({ name }) => name === entry.fee) ?? labelled.find(({ name }) => name === '材料费'))?.id ?? '',
    day: document.settleDate ?? run.startTime,
    contr: entry.contract,
    contrId: contract?.id ?? '',
    contrPlan: entry.contractPlan,
    contrPlanId: contract?.plans.find(({ title }) => title === entry.contractPlan)?.id ?? '',
    verifiable: label !== 'expense',
    ...(label === 'drawmoney' && { detailType: 'NONE' }),
  }
}

/**
 * One row of demo data. The fee also serves as the title, 'no run' means that the payment is never
 * submitted, and the fields that the function returns replace those of form().
 */
type Filed = [fee: string, state: State | 'no run', more?: (company: Company, by: Employee) => Partial<Payment>]

function repaid(company: Company, by: Employee): Partial<Payment> {
  // The repayments need the payment's id before the payment exists, so it is made here and
  // returned to replace the one from form().
  const id = newId()
  const back = (amount: number, status: Repayment['status'], createTime: number) =>
    repayments.add(company, {
      objectId: id,
      sheetItemId: id,
      amount,
      status,
      creator: by.name,
      creatorId: by.id,
      createTime,
      remark: '',
      documents: [],
    })
  // Of the 1000 borrowed, 300 came back, 150 was closed and 200 is still in progress. Only the
  // finished repayment gets an order here, opened at 10:24 and completed two hours later at 12:24.
  const received = back(300, 'DONE', daysAgo(60, '10:24'))
  const order = openOrder(company, received.id, received.createTime)
  const { name: operator } = someone(company, 'FINANCE')
  const updateTime = received.createTime + 2 * hour
  Object.assign(order, { status: 'SUCCESS', updateTime, operator, cashAccount: '工商银行基本户' })
  back(150, 'CLOSED', daysAgo(20, '09:12'))
  back(200, 'DEALING', daysAgo(2, '16:40'))
  return { id, amount: 1000, verifiable: true }
}

function forContract(company: Company): Partial<Payment> {
  // Needs a PAY contract with at least one plan among the rows; otherwise the destructuring
  // throws. The project fields are overridden too, because this row stands at index 0 of its list,
  // where form() fills in a project.
  const { id, shortName, plans } = contracts.rows(company).find(({ type, plans }) => type === 'PAY' && plans.length)!
  const [plan] = plans
  return {
    contr: shortName,
    contrId: id,
    contrPlan: plan?.title,
    contrPlanId: plan?.id,
    proj: '',
    projId: '',
    amount: 1_286_400.5,
  }
}

function forShop(company: Company, by: Employee, place = 0): Partial<Payment> {
  // `place` counts only the orders of this person that have an account. Places 0 and 2 are used,
  // so there have to be three such orders.
  const order = shopOrders.rows(company).filter((each) => each.creatorId === by.id && each.account)[place]!
  const { accountName, accountType, accountNo, bank, subBranch, province, city } = order.account!
  return {
    amount: order.total,
    detailType: 'MALL',
    mallDetails: [{ id: order.id, total: order.total }],
    client: accountName,
    clientId: '',
    tradeType: accountType,
    payeeAccount: accountNo,
    payeeBank: bank,
    payeeBranch: subBranch,
    province,
    city,
  }
}

/** An order that was paid is on its way to its buyer. */
function forShipped(company: Company, by: Employee): Partial<Payment> {
  const id = newId()
  const payment = { id, ...forShop(company, by, 2) }
  // Links the order back to the payment, which is why the id is made before the payment.
  shopOrders.get(company, payment.mallDetails?.[0]?.id).dealingId = id
  return payment
}

/** The notebook's records that it pays. */
function forNoted(company: Company, by: Employee): Partial<Payment> {
  const id = newId()
  const noted = feeDiaries.rows(company).filter(({ creatorId }) => creatorId === by.id)
  // The fourth and the sixth record of this person; a shorter notebook simply gives fewer.
  const taken = noted.filter((_, index) => index === 3 || index === 5)
  for (const record of taken) record.dealingId = id
  // Added up in whole cents, since sums of decimal fractions drift: 0.1 and 0.2 become 10 + 20 =
  // 30 and then 0.3.
  const sum = taken.reduce((cents, { amount }) => cents + Math.round(amount * 100), 0)
  return { id, amount: sum / 100, detailType: 'DIARY', feeDetails: taken.map(({ id, amount }) => ({ id, amount })) }
}

/**
 * Replaces both the contact and the account that form() chose, so that no bank details of somebody
 * else remain beside the typed name.
 */
const knownByName = (): Partial<Payment> => ({
  client: '王师傅（临时搬运）',
  clientId: null,
  tradeType: 'CASH',
  payeeAccount: '',
  payeeBank: '',
  payeeBranch: '',
  province: '',
  city: '',
})

/**
 * The generated rows at 0, 5 and 10 are withdrawn and the other ten succeed.
 */
const borrowed: Filed[] = [
  ['差旅费', 'SUCCESS', repaid],
  ['业务招待费', 'DEALING', () => ({ amount: 3200 })],
  ['材料费', 'CLOSED'],
  ['人工费', 'REJECT'],
  ['机械租赁费', 'ACCEPT'],
  ['检测费', 'TERMINATE'],
  ['临时设施费', 'no run'],
  ...many(13, (index): Filed => [pick(['差旅费', '办公用品', '车辆费用'], index), index % 5 ? 'SUCCESS' : 'WITHDRAW']),
]
/** What others of the company have borrowed: owed, half repaid, settled. */
const lent: Filed[] = many(24, (index) => [
  pick(['业务招待费', '材料费', '差旅费'], index),
  'SUCCESS',
  () => {
    // The amount is returned along with what is written off, so both rest on the same sum. In
    // every four rows two are owed, one is half repaid, rounded to a whole number, and one is
    // settled. `verifiable` is forced because form() turns it off at index 3, 7 and so on, which
    // are the settled rows.
    const sum = amount(index)
    return { amount: sum, verifiable: true, verifiedAmount: [0, 0, Math.round(sum / 2), sum][index % 4] }
  },
])
const drawn: Filed[] = [
  ['材料费', 'ACCEPT', forContract],
  ['办公用品', 'REJECT', (company, by) => forShop(company, by)],
  ['人工费', 'REJECT', knownByName],
  ['机械租赁费', 'CLOSED'],
  ['办公用品', 'SUCCESS', forShipped],
  ['临时设施费', 'NO_NEED_AUDIT', forNoted],
  ['车辆费用', 'TERMINATE'],
]

function demo(company: Company): Payment[] {
  const [employee, finance, boss] = (['EMPLOYEE', 'FINANCE', 'BOSS'] as const).map((role) => someone(company, role))
  // Without somebody in each of the three roles there are no demo payments at all.
  if (!employee || !finance || !boss) return []
  const filed: [Employee, Label, Filed[]][] = [
    [employee, 'borrow', borrowed],
    [finance, 'borrow', lent],
    [employee, 'drawmoney', drawn],
  ]
  return filed.flatMap(([by, label, rows]) =>
    rows.map(([fee, state, more], index) => {
      // The row's function has side effects, so it is called once for each payment, and its fields
      // have to be spread last.
      const payment = { ...form(company, by, label, fee, index), ...more?.(company, by) }
      if (state === 'no run') return payment
      // NO_NEED_AUDIT is reached by submitting with an empty list of approvers.
      const approvers = state === 'NO_NEED_AUDIT' ? [] : [finance, boss]
      const auditors = approvers.map(({ id }) => ({ auditorId: id }))
      const how = { pays: state !== 'ACCEPT', at: payment.createTime }
      const run = fileForApproval({ company, user: by }, payment, { auditors }, how)
      if (state === 'WITHDRAW') withdraw(run, by, run.startTime + hour)
      else bringTo(state, run, approvers)
      return payment
    }),
  )
}

/** Money that people ask the company for. */
export const payments = collection<Payment>('businessPayment', demo)
opensAsDocument(payments, sheet)
