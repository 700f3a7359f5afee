/*
 * Takes requests for money from an employee's form to a stored payment and on to approval. A sent
 * form passes through `check`, which turns it into the shape that is kept; then the payment is
 * stored, the diary and shop records it is made of are held under its id, and it is filed for
 * approval. The older routes fill in or add to that path and end in the same `create` and
 * `change`. Approval and order state is not kept on the payment: reads look up the run and the
 * order by the payment's id and merge them in.
 */
import type { Call } from '../caller'
import type { Company } from '../companies'
import { accountingSets } from '../data/accountingSets'
import { keepContact } from '../data/contacts'
import { contracts } from '../data/contracts'
import { namedLinks } from '../data/entryLinks'
import { feeDiaries } from '../data/feeDiaries'
import { checkStandard, feeLabels } from '../data/feeLabels'
import { checkNoted, holdNoted } from '../data/noted'
import type { Payment, PaymentForm } from '../data/payments'
import { fileForApproval, labels, payments } from '../data/payments'
import { mayRead, plansOf, privateDetails } from '../data/readers'
import { repayments } from '../data/repayments'
import { shopOrders } from '../data/shopOrders'
import { pickFields, relationFields } from '../forms'
import { now } from '../memory'
import { dealStatusOf, orderOf, singleOrder, tradeOrder } from '../orders'
import { employees } from '../people'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { acts, answers, details, lists, newestFirst, reads } from '../routes'
import type { Choice } from '../runs'
import { isReturned, processOf, removeRuns, runOf } from '../runs'
import { takenOf } from '../taken'

type Sent = Omit<PaymentForm, 'amount'> & {
  /**
   * Names the payment to change; `create` does not read it.
   */
  id?: number
  /** A text with two decimals. */
  amount: string
  /** What the payment is made of: records of the notebook or shop orders. */
  detailIds?: number[]
  /**
   * The approvers and copied readers, handed on to `fileForApproval`. `changeOlder` replaces it
   * with those of the existing run.
   */
  audit?: Partial<Choice>
  saveContact?: boolean
}

/** The payment with the state of its approval and of its order. */
function withState(company: Company, payment: Payment) {
  // The parts and documents stay out of `dealing`, so list rows are without them; `detail` returns
  // them beside it.
  const { feeDetails, mallDetails, documents, ...dealing } = payment
  const [run, order] = [runOf(company, payment.id), orderOf(company, payment.id)]
  // The amount in use and the amount on hold are worked out at each read, so `used` replaces the
  // stored `verifiedAmount` in the answer.
  const { used, held } = takenOf(company, payment, payment.verifiedAmount)
  return {
    ...dealing,
    status: run?.status ?? 'NO_NEED_AUDIT',
    overlimit: run?.overlimit ?? false,
    dealStatus: dealStatusOf(order),
    verifiedAmount: used,
    verifyingAmount: held,
  }
}

function ownPayments({ company, user, query }: Call) {
  // The label must match exactly, so each list shows one kind of payment and a query without a
  // label finds none of the labelled ones.
  const own = payments.rows(company).filter(({ creatorId, label }) => creatorId === user.id && label === query.label)
  return newestFirst(own, query, (payment) => withState(company, payment))
}

const detail = privateDetails('/v1/scattered/:id/audit', payments, (payment, { company }) => {
  // Either may be absent: a payment without a run has no `process`, and one without an order has
  // neither `order` nor `payer`. The payer is named once the order has succeeded, after the
  // operator of its first item.
  const [run, order] = [runOf(company, payment.id), orderOf(company, payment.id)]
  const { id, documents, feeDetails, mallDetails, dataSetId } = payment
  const repaid = repayments.rows(company).filter(({ objectId }) => objectId === id)
  return {
    dealing: withState(company, payment),
    ...(run && { process: processOf(run) }),
    ...(order && {
      order: singleOrder(company, order),
      payer: order.status === 'SUCCESS' ? tradeOrder(company, order).items[0]?.operator : undefined,
    }),
    documents,
    dataSet: accountingSets.find(company, dataSetId)?.name,
    feeDetails,
    mallDetails,
    repayments: repaid,
  }
})

/**
 * The fields a form may set directly. The amount, the details and the approvers are left out
 * because `check` or its callers handle them, and the creator comes from the signed-in user.
 */
const kept = [
  'label',
  'title',
  'feeId',
  'dataSetId',
  'client',
  'clientId',
  'day',
  'tradeType',
  'payeeAccount',
  'payeeBank',
  'payeeBranch',
  'province',
  'city',
  ...relationFields,
  'verifiable',
  'remark',
  'detailType',
  'documents',
] as const

/** A form as it is kept, if the money may be asked for. */
function check(call: Call<Sent>, stored?: Payment) {
  const { company, body } = call
  const { detailIds = [], amount: typed } = body
  // From here on `sent` has only the listed fields, so a creator or a state in the body does not
  // reach the stored payment.
  const sent = pickFields(body, kept)
  // The older forms name the reason alone.
  const feeId = sent.feeId ?? feeLabels.rows(company).find(({ name }) => name === sent.title)?.id ?? ''
  // Later entries win: linked names replace sent ones, then the three defaults apply. A missing
  // `clientId` becomes null, so that on a change it overwrites the stored one instead of leaving
  // it. Without a sent value, `verifiable` is false for 'expense' and true for other labels.
  const form = {
    ...sent,
    ...namedLinks(call, sent),
    feeId,
    clientId: sent.clientId ?? null,
    verifiable: sent.verifiable ?? sent.label !== 'expense',
  }
  // Text that is no number gives NaN. The test below is written as `!(amount > 0)` because NaN
  // fails each comparison, so it is refused together with zero and negative amounts; `amount <= 0`
  // would let it through.
  const amount = Number(typed)
  if (!(form.label in labels)) refuse('单据类型有误')
  if (!(amount > 0)) refuse('金额必须大于0')
  if (form.tradeType !== 'CASH' && !form.payeeAccount) refuse('请填写收款账号')
  // The standard belongs to the fee label and is judged by the amount, so this needs both the
  // resolved `feeId` and the parsed number.
  const { isBlock, msg } = checkStandard(feeLabels.find(company, form.feeId), amount)
  if (isBlock) refuse(msg ?? '金额超出费用标准')
  // The ids count for the one kind that `detailType` names. With 'DIARY' and ids 4 and 7,
  // `feeDetails` gets two records and `mallDetails` none; with a type other than these two, both
  // stay empty.
  const found = (type: string) => (form.detailType === type ? detailIds : [])
  // A changed payment passes its own id along, since the records it is made of may already be held
  // under it. A new one has no id yet.
  checkNoted(call, [...found('DIARY'), ...found('MALL')], stored?.id)
  return {
    ...form,
    amount,
    feeDetails: found('DIARY').map((id) => feeDiaries.get(company, id)),
    mallDetails: found('MALL').map((id) => shopOrders.get(company, id)),
  }
}

/**
 * Diary and shop records share one list of ids, the form in which `holdNoted` takes them.
 */
const notedIn = ({ feeDetails = [], mallDetails = [] }: Partial<Payment>) =>
  [...feeDetails, ...mallDetails].map(({ id }) => id)

function create(call: Call<Sent>) {
  const { company, user, body } = call
  const filed = { creator: user.name, creatorId: user.id, createTime: now() }
  // `check` is evaluated before `add`, so a refused form leaves no payment behind. The hold and
  // the approval need the new id and therefore follow.
  const payment = payments.add(company, { ...check(call), ...filed })
  holdNoted(company, payment.id, notedIn(payment))
  fileForApproval(call, payment, body.audit)
}

function change(call: Call<Sent>) {
  const { company, user, body } = call
  const payment = payments.get(company, body.id)
  if (payment.creatorId !== user.id) refuse('只有申请人可以修改')
  // Only a rejected or withdrawn payment is open to change, so approvers never see the figures
  // move while they decide.
  if (!isReturned(runOf(company, payment.id))) refuse('只有已驳回或已撤回的单据可以修改')
  // The stored row is altered in place. Creator and creation time survive because `check` does not
  // return them.
  Object.assign(payment, check(call, payment))
  // Takes the full new list, not the difference from the old one.
  holdNoted(company, payment.id, notedIn(payment))
  fileForApproval(call, payment, body.audit)
}

function remove(payment: Payment, call: Call) {
  const { company, user } = call
  if (payment.creatorId !== user.id) refuse('只有申请人可以删除')
  // Once an order exists the payment must stay, because the order is found by the payment's id.
  if (orderOf(company, payment.id)) refuse('单据已生成订单，不能删除')
  payments.remove(company, payment.id)
  // An empty list leaves nothing held for the deleted payment, so its records can go into another
  // one.
  holdNoted(company, payment.id, [])
  removeRuns(company, payment.id)
}

/** Only the older forms ask whether to keep the payee. */
function createOlder(call: Call<Sent>) {
  // A refusal in here throws, so the contact is kept only for a payment that was filed.
  create(call)
  if (call.body.saveContact) keepContact(call.company, call.body.client)
}

/**
 * The older forms leave the approvers of a changed payment as they were, and what it is made of. Where that can't be,
 * another way leads to a form that asks for them.
 */
function changeOlder(call: Call<Sent>) {
  const { company, body } = call
  const { feeDetails = [], mallDetails = [], detailType, verifiable } = payments.get(company, body.id)
  const run = runOf(company, body.id)
  // Past and coming steps together give the whole chain again. A withdrawal is an entry of the
  // history but no approver's step: a history of A and a withdrawal with B to come yields A, B.
  const steps = [...(run?.historyAudits ?? []), ...(run?.futureAudits ?? [])].filter(
    ({ audit }) => audit !== 'WITHDRAW',
  )
  const refers = run?.refers ?? []
  // Approvers and copied readers are looked at alike; the first who is no longer active stops the
  // change before anything is written.
  const gone = [...steps.map(({ auditorId }) => auditorId), ...refers.map(({ ccId }) => ccId)]
    .map((id) => employees.get(company, id))
    .find(({ status }) => status !== 'OK')
  if (gone) refuse(`${gone.name}已离开公司，请从“我的申请”打开该单据，编辑时重新选择审批流程`)
  const detailIds = [...feeDetails, ...mallDetails].map(({ id }) => id)
  const audit = { auditors: steps, refers }
  // The stored values stand after `...body` and so override whatever the form sent. `detailType`
  // must come along with the ids, or `check` would sort them into neither list.
  change({ ...call, company, user: call.user, body: { ...body, detailIds, detailType, verifiable, audit } })
}

/** Money that people ask the company for. */
export const businessPayments: Area = {
  name: 'payments',
  routes: [
    reads('/v1/scattered/pay', ownPayments),
    detail,
    { ...detail, path: '/v1/scattered/:id/audit/v2' },
    answers('POST', '/v1/scattered/pay/v2', create),
    answers('PUT', '/v1/scattered/pay/v2', change),
    answers('POST', '/v1/scattered/pay', createOlder),
    answers('PUT', '/v1/scattered/pay', changeOlder),
    acts('DELETE', '/v1/scattered/:id', payments, remove),

    reads('/v1/scattered/label/deal', ({ company }) => feeLabels.rows(company).map(({ name }) => name)),
    reads('/v1/scattered/fee/standard/check', ({ company, query: { amount, labelId } }) =>
      checkStandard(feeLabels.find(company, labelId), Number(amount)),
    ),
    lists('/v1/scattered/contract', contracts, {
      equal: ['type'],
      where: mayRead,
      show: ({ id, name, shortName }) => ({ id, name, shortName }),
    }),
    details('/v1/scattered/contract/:id/plan', contracts, plansOf),
    // Who used a condition last: nobody so far.
    reads('/v1/scattered/contr', () => null),
  ],
}
