import { noApproval } from '@/page/approval/form/approvalChoice'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import { keyed } from '@/page/invoice/wizard/invoiceEntry'
import { newPayee, savedPayee } from '@/page/payment/form/payee'
import type { PayeePick } from '@/page/payment/form/payee'
import type { ProjectPick } from '@/page/payment/form/relation'
import { noDetails, payFees, payTrips } from '@/page/payment/pay/payDetails'
import type { DetailPick } from '@/page/payment/pay/payDetails'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { FeeLabel } from '@/service/endpoints/businessApi'
import type { AccountingSet } from '@/service/endpoints/datasetApi'
import type { StoredFile } from '@/service/endpoints/fileApi'
import type { ExpenseClaim, ExpenseDetailData } from '@/service/endpoints/reimburseApi'
import { add } from '@/service/money'
import type { Amount } from '@/service/money'
import { availableOf } from '@/service/receiptItem'
import type { Receipt, ReceiptItem } from '@/service/receiptItem'

/** What claims start with, whatever their invoices. */
export interface ClaimStart extends PayeePick {
  /** The accounting set that pays. */
  fromCompany: AccountingSet | null
}

export const claimStart: ClaimStart = { ...newPayee, fromCompany: null }

/** A claim as its form holds it. */
export interface ClaimEntry extends ClaimStart, ApprovalPick, ProjectPick, DetailPick {
  readonly key: number
  receipts: readonly Receipt[]
  /** The pictures from which they were read. */
  pictures: readonly StoredFile[]
  /** Made of invoices that were ticked to go together, even if it is only one. */
  isMerged: boolean
  /** The fee label. */
  cause: FeeLabel | null
  amount: Amount
  date: number | null
  remark: string
}

const emptyClaim = {
  ...claimStart,
  ...noDetails,
  ...noApproval,
  withProject: false,
  project: null,
  pictures: [],
  isMerged: false,
  cause: null,
  remark: '',
}

/** What invoices offer a claim. */
export const offerOf = (receipts: readonly Receipt[]) =>
  receipts.reduce((sum, receipt) => add(sum, availableOf(receipt)), 0)

/** One claim for the ticked invoices, and one for each of the others. They go along without their goods lines. */
export function newClaims(items: readonly ReceiptItem[], start: ClaimStart & ApprovalPick): ClaimEntry[] {
  const claim = (group: readonly ReceiptItem[], isMerged: boolean): ClaimEntry => {
    const receipts = group.map(({ receipt }) => ({ ...receipt, items: [] }))
    const pictures = group.flatMap(({ resource }) => resource ?? [])
    const own = { receipts, pictures, isMerged, amount: offerOf(receipts), date: Date.now() }
    return keyed({ ...emptyClaim, ...start, ...own })
  }
  const ticked = items.filter(({ receipt }) => receipt.check)
  const others = items.filter(({ receipt }) => !receipt.check).map((item) => claim([item], false))
  return ticked.length ? [claim(ticked, true), ...others] : others
}

/** What other claims can take over: each has its own invoices, and an expense or a trip is paid once. */
export function copiedClaim(claim: ClaimEntry): Partial<ClaimEntry> {
  const own = ['key', 'receipts', 'pictures', 'isMerged', 'amount', ...Object.keys(noDetails)]
  return Object.fromEntries(Object.entries(claim).filter(([field]) => !own.includes(field)))
}

/** Whoever looks at the invoices once more finds filled in what has been: a claim for the same invoices stays. */
export function keepFilled(claims: readonly ClaimEntry[], before: readonly ClaimEntry[]) {
  const invoices = ({ isMerged, receipts }: ClaimEntry) => JSON.stringify([isMerged, receipts])
  const left = [...before]
  return claims.map((claim) => {
    const same = left.findIndex((held) => invoices(held) === invoices(claim))
    return left.splice(same, same < 0 ? 0 : 1)[0] ?? claim
  })
}

const { Pay_Detail_Type_Trip, Pay_Detail_Type_Feed } = Constants

/** A record of the notebook or a journey. */
export interface ClaimedRecord {
  id: Id
  amount?: number
}

export function paidRecords(type: string | undefined, records: readonly ClaimedRecord[] | null | undefined) {
  if (type === Pay_Detail_Type_Trip) return payTrips(records ?? [])
  if (type === Pay_Detail_Type_Feed) return payFees((records ?? []).map(({ id, amount = 0 }) => ({ id, amount })))
  return undefined
}

/** No claim asks for more than its invoices offer. */
export const atMost = (amount: Amount, offer: number) => (Number(amount) > offer ? Math.max(offer, 0) : amount)

/** The form of a claim that came back. Its approval is chosen anew. */
export function savedClaim(detail: ExpenseDetailData, userId: Id): ClaimEntry {
  const { dataSet = '', feeDetails, tripDetails } = detail
  const claim: Partial<ExpenseClaim> = detail.reimbursableExpense ?? {}
  const { feeId, title = '', dataSetId, projId, proj, detailType, day = null } = claim
  const receipts = detail.receipts ?? []
  const project = proj && projId ? { projId, proj } : null
  return keyed({
    ...emptyClaim,
    ...savedPayee(claim, userId),
    receipts,
    date: day,
    remark: claim.remark ?? '',
    cause: feeId ? { id: feeId, name: title } : null,
    fromCompany: dataSetId ? { id: dataSetId, name: dataSet } : null,
    project,
    withProject: !!project,
    ...paidRecords(detailType, detailType === Pay_Detail_Type_Trip ? tripDetails : feeDetails),
    amount: atMost(claim.amount ?? 0, offerOf(receipts)),
  })
}

interface ClaimTexts {
  /** Says which claim is meant. */
  place: string
  payee: string
  day: string
}

/** What a claim still lacks. The forms ask in another order, and in other words. */
export function claimChecks(claim: ClaimEntry, { place, payee, day }: ClaimTexts, amountFirst: boolean) {
  const { cause, fromCompany, selectSelf, contactItem, payType } = claim
  const amount = [!(Number(claim.amount) > 0), '金额必须大于0'] as const
  const checks: (readonly [wrong: boolean, text: string])[] = [
    [!cause, '请选择事由'],
    [!fromCompany, '请选择付款单位'],
    ...(amountFirst ? [amount] : []),
    [!selectSelf && !contactItem, payee],
    [payType === Constants.ALIPAY && !claim.alipayAccount, '请选择支付宝账号'],
    [payType === Constants.BANK && !claim.bankAccount, '请选择银行卡'],
    [!claim.date, day],
    ...(amountFirst ? [] : [amount]),
    [claim.withProject && !claim.project, '请选择所属项目'],
    [!claim.progress, '请选择审批流程'],
  ]
  return checks.map(([wrong, text]) => [wrong, place + text] as const)
}
