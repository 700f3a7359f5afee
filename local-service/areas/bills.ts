/*
 * Serves the requests about bills: listing the caller's own, showing one with its approval,
 * filing, changing and settling early. A sent form goes through check, which refuses it or returns
 * the fields to keep; after that create adds a row or change overwrites one, and both pass the row
 * to fileBill with the sent audit choice. Approval status, overlimit flag, deal status and
 * verified amount are worked out per answer from runs, orders and taken amounts. Code after a
 * refuse call counts on it not returning.
 */
import type { Call } from '../caller'
import { withChanges } from '../changes'
import type { Company } from '../companies'
import { accountingSets } from '../data/accountingSets'
import type { Bill, Statement } from '../data/bills'
import { bills, completed, fileBill, statementPlaces } from '../data/bills'
import { contracts } from '../data/contracts'
import { namedLinks } from '../data/entryLinks'
import { checkStandard, feeLabels } from '../data/feeLabels'
import { projects } from '../data/projects'
import { mayRead, opened, plansOf, privateDetails } from '../data/readers'
import { now } from '../memory'
import { dealStatusOf, openOrder, orderOf } from '../orders'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, details, lists, newestFirst, reads } from '../routes'
import type { Choice } from '../runs'
import { approvalOf, audited, isReturned, runOf } from '../runs'
import { takenOf } from '../taken'

/**
 * The id of a team is its position plus one, so inserting or reordering names gives other teams
 * new ids. Ids are given before the search filters: 瓦工 finds ids 7 and 8. An empty search finds
 * nothing.
 */
const workTeams = [
  '木工班组',
  '钢筋班组',
  '混凝土班组',
  '架子工班组',
  '水电安装班组',
  '防水班组',
  '瓦工一班',
  '瓦工二班',
]

/** The bill with the state of its approval and of its order. */
function withState(company: Company, { statement: _, documents: __, ...bill }: Bill) {
  // The statement and documents are left out, so callers add what they show of the statement
  // themselves. The computed fields stand after the spread and so replace a stored verifiedAmount.
  return {
    ...bill,
    status: approvalOf(company, bill),
    overlimit: runOf(company, bill.id)?.overlimit ?? false,
    dealStatus: dealStatusOf(orderOf(company, bill.id)) ?? '',
    verifiedAmount: takenOf(company, bill, bill.verifiedAmount).used,
  }
}

function ownBills({ company, user, query }: Call) {
  const own = bills.rows(company).filter(({ creatorId }) => creatorId === user.id)
  // The institution has to come from the bill itself, because withState drops the statement. Bills
  // without one get undefined.
  return newestFirst(own, query, (bill) => ({
    ...withState(company, bill),
    institution: bill.statement?.institution,
  }))
}

/**
 * The amount arrives as text and the day as dayTime; check converts both. The open record type
 * lets check read the statement under a key that depends on the bill's type.
 */
interface Sent extends Omit<Bill, 'id' | 'amount' | 'day' | 'statement'>, Record<string, unknown> {
  id?: number
  amount: string
  dayTime: number
  audit?: Partial<Choice>
}

/** A form as it is kept, if the money may be asked for. */
function check(call: Call<Sent>, stored?: Bill) {
  const { company, body } = call
  const amount = Number(body.amount)
  // Negated so that NaN is refused too: "abc" becomes NaN, and NaN > 0 is false.
  if (!(amount > 0)) refuse('挂账金额必须大于0')
  if (!(body.type in statementPlaces)) refuse('明细类型有误')
  if (body.tradeType !== 'CASH' && !body.payeeAccount) refuse('请填写收款账号')
  const { isBlock, msg } = checkStandard(feeLabels.find(company, body.feeId), amount)
  if (isBlock) refuse(msg ?? '金额超出费用标准')
  const place = statementPlaces[body.type]
  // A type whose place is empty needs no statement, so the refusal below applies just where a
  // place exists.
  const statement = place && (body[place.sentAs] as Statement | null)
  if (place && !statement) refuse('请填写明细')
  // The contract's own project wins over the sent one: a contract of project 7 sent with projId 3
  // is booked under 7. The sent id counts when there is no contract or it has no project.
  const projId = contracts.find(company, body.contrId)?.projId ?? body.projId
  const { title, feeId, dataSetId, client, clientId, tradeType, payeeAccount, payeeAccountId, remark, verifiable } =
    body
  // Fields are picked by name because change copies this result over the stored bill; spreading
  // the body would let a sent creatorId replace the real one.
  return {
    title,
    feeId,
    dataSetId,
    client,
    clientId,
    tradeType,
    payeeAccount,
    payeeAccountId,
    remark,
    verifiable,
    amount,
    payeeBank: body.payeeBank,
    payeeBranch: body.payeeBranch,
    province: '',
    city: '',
    day: body.dayTime,
    type: body.type,
    ...namedLinks(call, { ...body, projId }),
    contrId: body.contrId,
    contrPlanId: body.contrPlanId,
    projId,
    documents: withChanges(stored?.documents ?? [], body.documents),
    statement: statement && completed(statement, body.type, client, stored),
  }
}

function create(call: Call<Sent>) {
  const { company, user, body } = call
  const filed = { creator: user.name, creatorId: user.id, createTime: now() }
  // The form is checked while the argument is built, so a refused one adds no row.
  fileBill(call, bills.add(company, { ...check(call), ...filed }), body.audit)
}

function change(call: Call<Sent>) {
  const { company, user, body } = call
  const bill = bills.get(company, body.id)
  if (bill.creatorId !== user.id) refuse('只有申请人可以修改')
  if (!isReturned(runOf(company, bill.id))) refuse('只有已驳回或已撤回的单据可以修改')
  // check runs before Object.assign writes, so a refusal there leaves the bill as it was. The row
  // keeps its id, creator and creation time.
  fileBill(call, Object.assign(bill, check(call, bill)), body.audit)
}

function settleEarly(call: Call) {
  const { company, query } = call
  const bill = opened(bills.get(company, query.id), call)
  // A bill that needed no approval counts as agreed here.
  if (!['ACCEPT', 'NO_NEED_AUDIT'].includes(approvalOf(company, bill))) refuse('单据尚未审批通过')
  // Keeps it to one order per bill: a repeated request ends here instead of opening a second.
  if (orderOf(company, bill.id)) refuse('该单据已生成订单')
  return openOrder(company, bill.id).id
}

/** Costs that are booked now and paid later. */
export const chargeUpBills: Area = {
  name: 'bills',
  routes: [
    reads('/v1/charge/up/page', ownBills),
    privateDetails('/v1/charge/up/:id/audit', bills, (bill, { company }) => {
      const place = statementPlaces[bill.type]
      return {
        chargeUpDetail: { chargeUp: withState(company, bill), ...(place && { [place.shownAs]: bill.statement }) },
        dataSet: accountingSets.find(company, bill.dataSetId)?.name,
        ...audited(company, bill),
      }
    }),
    lists('/v1/charge/up/contract', contracts, {
      where: mayRead,
      show: ({ id, name, shortName, projId }, { company }) => ({
        id,
        name,
        shortName,
        projId,
        proj: projects.find(company, projId)?.shortName,
      }),
    }),
    details('/v1/charge/up/contract/:id/plan', contracts, plansOf),
    reads('/v1/charge/up/fee/standard/check', ({ company, query: { amount, labelId } }) =>
      checkStandard(feeLabels.find(company, labelId), Number(amount)),
    ),
    reads('/v1/charge/up/workteams', ({ query: { name = '' } }) =>
      workTeams
        .map((team, index) => ({ id: index + 1, name: team }))
        .filter((team) => name && team.name.includes(name)),
    ),
    answers('POST', '/v1/charge/up/veri', create),
    answers('PUT', '/v1/charge/up/v2', change),
    answers('POST', '/v1/charge/up/order', settleEarly),
  ],
}
