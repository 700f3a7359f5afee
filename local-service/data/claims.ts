/*
 * Keeps expense claims, fills them with demo data and ties them to their invoices and approval
 * runs. A claim records how much it takes of which invoice; the registration at the end reports
 * these amounts together with the run's standing. The demo path builds a plain claim, applies its
 * special changes, adds invoices where the changes didn't decide on them, then files it and drives
 * the run to the wanted state. Invoices carry the claim's id, so that id has to be drawn before
 * they are made.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { amount as demoAmount, daysAgo, many, pick, turnOf } from '../demo'
import { attachments } from '../files'
import { newId } from '../memory'
import type { Employee } from '../people'
import { someone } from '../people'
import type { Choice, Run } from '../runs'
import { standOf, submit, withdraw } from '../runs'
import { opensAsDocument } from '../sheets'
import { takes } from '../taken'
import { accountingSets } from './accountingSets'
import { contacts } from './contacts'
import type { State } from './course'
import { bringTo, hour } from './course'
import { feeLabels } from './feeLabels'
import type { Filing } from './filings'
import { singleEntrySheet, withoutRun } from './filings'
import { payeeAccounts } from './payeeAccounts'
import { receipts, receiptWith } from './receipts'
import { travelOrders } from './travelOrders'

/** A record of the notebook or a travel order of which the amount is made. */
interface Detail {
  id: number
  amount: number
}

/** An employee claims money back for invoices. */
export interface Claim extends Omit<Filing, 'dataSetId' | 'projId'> {
  dataSetId: number | ''
  projId: number | ''
  feeId: number | ''
  /** The day of the expense. */
  day: number
  detailType: 'NONE' | 'DIARY' | 'TRIP'
  feeDetails?: Detail[]
  tripDetails?: Detail[]
  /** Its invoices with what it takes of each. Very old claims have none. */
  uses?: { receiptId: number; amount: number }[]
}

const titleOf = ({ title }: Claim) => `费用报销-${title}`

/** Sends a claim to its approvers, a changed one once more. */
export function fileClaim(
  by: { company: Company; user: Employee },
  claim: Claim,
  audit?: Partial<Choice>,
  { pays = true, at }: { pays?: boolean; at?: number } = {},
): Run {
  // The claim's id becomes the run's objectId, and the claim's standing is later looked up by that
  // same id. The limit comes from the fee label; without a matching label it stays undefined.
  const { id: objectId, amount, proj, feeId } = claim
  const limitAmount = feeLabels.find(by.company, feeId)?.limit
  return submit(
    by,
    { objectId, type: 'AUDIT_EXPENSE', title: titleOf(claim), amount, limitAmount, proj, pays },
    audit,
    at,
  )
}

const cents = (value: number) => Math.round(value * 100) / 100

/** Takes the amount from the invoices in their order. What they don't offer is left over. */
export function spread(amount: number, offers: readonly { receiptId: number; left: number }[]) {
  // Offers of 300, 300 and 50 for 610 give 300, 300 and 10 with a rest of 0; for 700 the rest is
  // 50. Rounding after every step keeps floating-point errors from adding up. Offers that come
  // after the amount is used up still get an entry, with 0.
  let rest = amount
  const uses = offers.map(({ receiptId, left }) => {
    const taken = Math.min(left, rest)
    rest = cents(rest - taken)
    return { receiptId, amount: taken }
  })
  return { uses, rest }
}

/** A ride or a ticket costs some hundred yuan at most. */
const typeOf = (total: number, index: number) =>
  total > 800 ? 'GENERAL' : pick(['GENERAL', 'TAXI', 'TRAIN', 'QUOTA'], index)

/** Invoices that came in with a demo claim and are worth what it claims. */
function invoicesFor(company: Company, claim: Claim, count: number) {
  // The first invoice absorbs the rounding: 100 over three gives 33.34, 33.33 and 33.33, so the
  // sum matches the claim to the cent.
  const part = cents(claim.amount / count)
  // The claim's other fields are handed on to its invoices, but not its attachments and project;
  // the remark is emptied below.
  const booked = { ...claim, documents: [], proj: '', projId: '' as const }
  return many(count, (index) => {
    const total = index ? part : cents(claim.amount - part * (count - 1))
    const turn = turnOf(claim.amount, 60) + index
    const receipt = receiptWith(company, typeOf(total, turn), turn, total, { ...booked, id: newId(), remark: '' })
    const day = receipt.useDate ? { useDate: claim.day } : { billingDate: claim.day }
    // No two invoices have the same number.
    const number = receipt.number && String(60_000_000 + receipt.id)
    return { receiptId: receipts.add(company, { ...receipt, ...day, number, documentId: claim.id }).id, amount: total }
  })
}

const inCash = {
  tradeType: 'CASH',
  payeeAccount: '',
  payeeBank: '',
  payeeBranch: '',
  province: '',
  city: '',
} as const

export function claimOf(company: Company, filing: Filing): Claim {
  const claim: Claim = {
    ...filing,
    ...inCash,
    client: filing.creator,
    clientId: filing.creatorId,
    feeId: feeLabels.rows(company).find(({ name }) => name === filing.title)?.id ?? '',
    day: filing.createTime - 2 * 86_400_000,
    detailType: 'NONE',
  }
  return { ...claim, uses: invoicesFor(company, claim, turnOf(filing.amount, 3)) }
}

type Filed = [fee: string, State, ((company: Company, claim: Claim) => Partial<Claim>)?]

/** One invoice on account and two of its own: others have used a part of each. */
function partlyUsed(company: Company, claim: Claim): Partial<Claim> {
  // Two invoices of 400 with 100 of each already used offer 300 apiece. A claim of 610 therefore
  // leaves 10 for the third offer.
  const own = invoicesFor(company, { ...claim, amount: 800 }, 2)
  for (const { receiptId } of own) receipts.get(company, receiptId).verifiedAmount = 100
  // Looks for a partly used receipt of the same employee that has neither documentId nor authedTo.
  // The demo receipts must contain one, because the result is used without a check.
  const booked = receipts.rows(company).find(({ creatorId, documentId, authedTo, total = 0, verifiedAmount = 0 }) => {
    return creatorId === claim.creatorId && !documentId && !authedTo && verifiedAmount > 0 && verifiedAmount < total
  })!
  const offers = [
    ...own.map(({ receiptId, amount }) => ({ receiptId, left: amount - 100 })),
    { receiptId: booked.id, left: cents((booked.total ?? 0) - (booked.verifiedAmount ?? 0)) },
  ]
  return { amount: 610, uses: spread(610, offers).uses, documents: attachments(company, '送货单.png', '施工合同.pdf') }
}

function travelled(company: Company, claim: Claim): Partial<Claim> {
  const free = travelOrders.rows(company).filter((each) => each.creatorId === claim.creatorId && !each.expenseId)
  // Takes the last two orders that are on no claim yet. Setting their expenseId below makes the
  // next claim of this kind choose among the others.
  const tripDetails = free.slice(-2).map(({ id, amount }) => ({ id, amount }))
  const amount = cents(tripDetails.reduce((sum, trip) => sum + trip.amount, 0))
  for (const trip of free.slice(-2)) trip.expenseId = claim.id
  return { amount, detailType: 'TRIP', tripDetails, uses: invoicesFor(company, { ...claim, amount }, 2) }
}

function toContact(company: Company): Partial<Claim> {
  // The result replaces all the fields that inCash sets, so no cash value is left beside the bank
  // details. The demo data needs at least one contact with a bank account.
  const card = payeeAccounts.rows(company).find(({ contactId, accountType }) => contactId && accountType === 'BANK')!
  const { id: clientId, name: client } = contacts.get(company, card.contactId)
  return {
    client,
    clientId,
    tradeType: 'BANK',
    payeeAccount: card.accountNo,
    payeeBank: card.bank,
    payeeBranch: card.subBranch,
    province: card.province,
    city: card.city,
  }
}

/**
 * A row's place in this list sets the age, amount, accounting set and default number of invoices
 * of its claim, so inserting a row changes these for the rows after it.
 */
const filed: Filed[] = [
  ['差旅费', 'WITHDRAW', travelled],
  ['办公用品', 'REJECT', partlyUsed],
  ['车辆费用', 'REJECT', toContact],
  ['检测费', 'REJECT', () => ({ uses: undefined })],
  ['业务招待费', 'SUCCESS', () => ({ amount: 3680 })],
  ['材料费', 'DEALING', () => ({ remark: '现场急用五金配件与劳保用品，超市小票随后补齐，月底前一并核对' })],
  ['临时设施费', 'CLOSED'],
  ['人工费', 'ACCEPT'],
  ['办公用品', 'NO_NEED_AUDIT'],
  ...many(10, (index): Filed => [
    pick(['差旅费', '车辆费用', '办公用品'], index),
    index % 4 ? 'SUCCESS' : 'TERMINATE',
    index === 3 ? travelled : undefined,
  ]),
]

function demo(company: Company): Claim[] {
  const [by, finance, boss] = (['EMPLOYEE', 'FINANCE', 'BOSS'] as const).map((role) => someone(company, role))
  // A company that lacks one of the three roles starts without claims.
  if (!by || !finance || !boss) return []
  const own = filed.map(([fee, state, more], index) => {
    const createTime = daysAgo(620 + index * 5, `${9 + (index % 8)}:${10 + index}`)
    const plain: Claim = {
      id: newId(),
      title: fee,
      amount: demoAmount(index, 40, 1800),
      remark: index % 3 ? '' : '票据齐全',
      documents: index % 4 ? [] : attachments(company, '发票.png'),
      proj: '',
      projId: '',
      feeId: feeLabels.rows(company).find(({ name }) => name === fee)?.id ?? '',
      dataSetId: pick(accountingSets.rows(company), index).id,
      client: by.name,
      clientId: by.id,
      ...inCash,
      creator: by.name,
      creatorId: by.id,
      createTime,
      day: createTime - 48 * hour,
      detailType: 'NONE',
    }
    const special = { ...plain, ...more?.(company, plain) }
    // This tests for the key, not its value: the row with uses set to undefined stays without
    // invoices, as very old claims do, while a row that doesn't mention uses gets one or two.
    const claim = 'uses' in special ? special : { ...special, uses: invoicesFor(company, special, 1 + (index % 2)) }
    const approvers = state === 'NO_NEED_AUDIT' ? [] : [finance, boss]
    const auditors = approvers.map(({ id }) => ({ auditorId: id }))
    const run = fileClaim({ company, user: by }, claim, { auditors }, { pays: state !== 'ACCEPT', at: createTime })
    if (state === 'WITHDRAW') withdraw(run, by, run.startTime + hour)
    else bringTo(state, run, approvers)
    return claim
  })
  return [...own, claimOf(company, withoutRun(company, '通讯费', 1))]
}

export const claims = collection<Claim>('claim', demo)
const detailTypes = { NONE: 'NONE', DIARY: 'EXPENSE', TRIP: 'TRIP_ORDER' }
opensAsDocument(claims, (company, claim) =>
  singleEntrySheet(company, claim, {
    title: titleOf(claim),
    detailType: detailTypes[claim.detailType],
    empFeeDiaryIds: claim.feeDetails?.map(({ id }) => id),
    empTripOrderId: claim.tripDetails?.[0]?.id,
    receiptIds: claim.uses?.map(({ receiptId }) => receiptId),
  }),
)

takes((company) =>
  claims.rows(company).flatMap(({ id, uses = [] }) => {
    // Each use is reported twice: claim 7 taking 300 of receipt 5 yields 300 from 5 and 300 from
    // 7, both with the claim's standing. A claim without uses reports nothing.
    const stand = standOf(company, id)
    // What it takes of its invoices covers the claim itself.
    return uses.flatMap(({ receiptId, amount }) => [receiptId, id].map((from) => ({ from, amount, stand })))
  }),
)
