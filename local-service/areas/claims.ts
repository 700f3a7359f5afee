/*
 * Files expense claims against invoices and noted records, changes returned ones, and lists and
 * shows them. Nothing is filed until checkReceipts has passed the invoices, check the form and
 * checkDetails the records. Then file keeps the invoices, holds the records, links both to the
 * claim and submits it. A change takes the same path as a batch, with a single form and the id of
 * the claim it belongs to.
 */
import type { Call } from '../caller'
import { withChanges } from '../changes'
import type { Company } from '../companies'
import { accountingSets } from '../data/accountingSets'
import type { Claim } from '../data/claims'
import { claims, fileClaim, spread } from '../data/claims'
import { namedLinks } from '../data/entryLinks'
import { feeDiaries } from '../data/feeDiaries'
import { checkStandard, feeLabels } from '../data/feeLabels'
import { checkNoted, holdNoted } from '../data/noted'
import { privateDetails } from '../data/readers'
import { receipts } from '../data/receipts'
import type { SentReceipt } from '../data/sentReceipts'
import { checkReceipts, keepReceipts, leftOf, withState } from '../data/sentReceipts'
import { travelOrders } from '../data/travelOrders'
import { now } from '../memory'
import { dealStatusOf, orderOf } from '../orders'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, newestFirst, reads } from '../routes'
import type { Choice } from '../runs'
import { audited, isReturned, runOf } from '../runs'

function ownClaims({ company, user, query }: Call) {
  const own = claims.rows(company).filter(({ creatorId }) => creatorId === user.id)
  return newestFirst(own, query, ({ id, title, amount, remark, createTime }: Claim) => {
    const run = runOf(company, id)
    // A claim without a run reads as needing no approval and as within its limit.
    return {
      id,
      title,
      amount,
      remark,
      createTime,
      status: run?.status ?? 'NO_NEED_AUDIT',
      dealStatus: dealStatusOf(orderOf(company, id)),
      overlimit: run?.overlimit ?? false,
    }
  })
}

/**
 * A constant because the area lists this route twice, the second time under the v2 path.
 */
const detail = privateDetails('/v1/reimburse/:id/audit', claims, (claim, { company }) => {
  // The stored uses are replaced in the answer by the invoices they point to, with their present
  // state.
  const { documents: _, uses, feeDetails, tripDetails, ...reimbursableExpense } = claim
  return {
    reimbursableExpense,
    feeDetails,
    tripDetails,
    receipts: uses?.map(({ receiptId }) => withState(company, receipts.get(company, receiptId))),
    dataSet: accountingSets.find(company, claim.dataSetId)?.name,
    ...audited(company, claim),
  }
})

/**
 * The uses and both detail lists are not accepted from the client; file derives them from the
 * receipts and detailIds.
 */
type Sent = Omit<Claim, 'amount' | 'uses' | 'feeDetails' | 'tripDetails'> & {
  amount: number | string
  receipts: SentReceipt[]
  detailIds?: number[]
  audit?: Partial<Choice>
}

/** What the amount is made of: records of the notebook, or trips. */
function detailsOf(company: Company, { detailType, detailIds = [] }: Sent) {
  // The type decides in which table the ids are looked up. With NONE or no type there is no table,
  // and the ids yield no records.
  const from = { DIARY: feeDiaries, TRIP: travelOrders, NONE: undefined }[detailType]
  return detailIds.flatMap((detailId): { id: number; amount: number }[] => (from ? [from.get(company, detailId)] : []))
}

/** Refuses records that another document has, or another one of these claims. */
function checkDetails(call: Call<unknown>, claims: Sent[], id?: number) {
  // The records of the whole batch go into one list, so that an id used by two of its claims
  // occurs twice in what checkNoted gets.
  const records = claims.flatMap((sent) => detailsOf(call.company, sent))
  checkNoted(
    call,
    records.map((record) => record.id),
    id,
  )
}

/** A claim as it is kept, if the money may be asked for. */
function check(call: Call<unknown>, sent: Sent, place = '') {
  // place goes in front of the messages to tell which claim of a batch is meant: index 1 gives
  // 第2张报销单中，. A single changed claim leaves it empty.
  const { company } = call
  const { feeId, dataSetId, client, clientId, day, tradeType, payeeAccount = '', remark = '' } = sent
  const { payeeBank = '', payeeBranch = '', province = '', city = '', projId = '' } = sent
  const amount = Number(sent.amount)
  const label = feeLabels.find(company, feeId) ?? refuse(`${place}请选择事由`)
  if (!accountingSets.find(company, dataSetId)) refuse(`${place}请选择付款单位`)
  if (!(amount > 0)) refuse(`${place}金额必须大于0`)
  if (!clientId) refuse(`${place}请选择收款方`)
  if (tradeType !== 'CASH' && !payeeAccount) refuse(`${place}请填写收款账号`)
  const total = sent.receipts.reduce((sum, receipt) => {
    // A stored invoice without a documentId counts with what leftOf finds, whatever total was
    // sent. Otherwise the sent total counts, less what is already verified: 500 sent with 120
    // verified leaves 380, and a new invoice counts in full.
    const stored = receipt.id ? receipts.get(company, receipt.id) : undefined
    const isFixed = stored && !stored.documentId
    return sum + (isFixed ? leftOf(company, stored) : Number(receipt.total) - (stored?.verifiedAmount ?? 0))
  }, 0)
  // Compared in whole cents because decimal sums drift: 0.1 + 0.7 gives 0.7999999999999999, which
  // would refuse a claim of 0.8, while both round to 80.
  if (Math.round(amount * 100) > Math.round(total * 100)) {
    refuse(`${place}报销金额不能超过发票可用金额${total.toFixed(2)}元`)
  }
  return {
    title: label.name,
    feeId,
    dataSetId,
    client,
    clientId,
    day,
    tradeType,
    payeeAccount,
    payeeBank,
    payeeBranch,
    province,
    city,
    proj: namedLinks(call, sent).proj,
    projId,
    remark,
    amount,
    detailType: sent.detailType ?? ('NONE' as const),
  }
}

/** Keeps the invoices and the records of a claim that passed its check, and sends it to its approvers. */
function file(call: Call<unknown>, claim: Claim, sent: Sent) {
  const { company } = call
  // The invoices are kept first, because the uses refer to them by id and a newly sent one may not
  // have an id before.
  const offers = keepReceipts(call, claim.id, sent.receipts).map((receipt) => ({
    receiptId: receipt.id,
    left: leftOf(company, receipt),
  }))
  // Copies of id and amount, so the claim holds the amounts as they were when it was filed.
  const rows = detailsOf(company, sent).map(({ id, amount }) => ({ id, amount }))
  holdNoted(
    company,
    claim.id,
    rows.map(({ id }) => id),
  )
  // Both lists are assigned, one of them at least as undefined. Without that, a claim changed from
  // DIARY to TRIP would keep its old feeDetails.
  Object.assign(claim, {
    uses: spread(claim.amount, offers).uses,
    feeDetails: sent.detailType === 'DIARY' ? rows : undefined,
    tripDetails: sent.detailType === 'TRIP' ? rows : undefined,
  })
  fileClaim(call, claim, sent.audit)
}

/** Files all claims of a batch, or none. */
function create(call: Call<Sent[]>) {
  const { company, user, body } = call
  if (!Array.isArray(body) || !body.length) refuse('请添加报销单')
  checkReceipts(
    call,
    body.flatMap(({ receipts = [] }) => receipts),
  )
  // All forms are checked before the first claim is added, so a fault in the third also keeps the
  // first two from being filed.
  const checked = body.map((sent, index) => check(call, sent, `第${index + 1}张报销单中，`))
  checkDetails(call, body)
  const filed = { creator: user.name, creatorId: user.id }
  checked.forEach((form, index) => {
    // checked was mapped from body, so the same index gives the matching form.
    const sent = body[index]!
    const documents = withChanges<object>([], sent.documents)
    file(call, claims.add(company, { ...form, ...filed, documents, createTime: now() }), sent)
  })
}

interface Change extends Sent {
  addDocuments?: object[]
  deleteDocumentIds?: unknown[]
}

function change(call: Call<Change>) {
  const { company, user, body } = call
  const claim = claims.get(company, body.id)
  if (claim.creatorId !== user.id) refuse('只有申请人可以修改')
  if (!isReturned(runOf(company, claim.id))) refuse('只有已驳回或已撤回的报销单可以修改')
  checkReceipts(call, body.receipts)
  const form = check(call, body)
  checkDetails(call, [body], claim.id)
  const { addDocuments = [], deleteDocumentIds = [] } = body
  // Deletions become rows marked deleted, so that withChanges can take them in one list with the
  // additions.
  const gone = deleteDocumentIds.map((id) => ({ id: Number(id), deleted: true }))
  const documents = withChanges<object>(claim.documents, [...gone, ...addDocuments])
  // The form has passed all checks by now; assigning earlier would leave a refused change in the
  // stored claim.
  file(call, Object.assign(claim, form, { documents }), body)
}

/**
 * Runs the check that create and change begin with, on the receipts alone and without filing a
 * claim.
 */
const validate = (path: string) =>
  answers('POST', path, (call: Call<SentReceipt[]>) => {
    checkReceipts(call, call.body)
  })

/** What employees claim back for invoices. */
export const expenseClaims: Area = {
  name: 'claims',
  routes: [
    reads('/v1/reimburse/page', ownClaims),
    detail,
    { ...detail, path: '/v1/reimburse/:id/audit/v2' },
    answers('POST', '/v1/reimburse/batch/v4', create),
    answers('PUT', '/v1/reimburse/v4', change),
    validate('/v1/reimburse/validate/receipt/batch/v2'),
    validate('/v1/reimburse/validate/receipt/v2'),
    reads('/v1/reimburse/fee/standard/check', ({ company, query: { amount, feeId } }) =>
      checkStandard(feeLabels.find(company, feeId), Number(amount)),
    ),
  ],
}
