import { orderOf } from '../orders'
import type { Employee } from '../people'
import { someone } from '../people'
import type { Decision, Run } from '../runs'
import { companyOf, decide } from '../runs'

/** How far a demo document has come. DEALING, SUCCESS and CLOSED are states of the order that an approved one gets. */
export type State = 'AUDIT' | 'WITHDRAW' | 'NO_NEED_AUDIT' | Decision | 'DEALING' | 'SUCCESS' | 'CLOSED'

export const hour = 3_600_000

/** How many days ago a demo document was filed: what still waits came in lately, the others when they would have. */
export const daysSince = (state: State, index: number, usual: number) => (state === 'AUDIT' ? 4 + index : usual)

const answers = { ACCEPT: '同意，请尽快安排', REJECT: '金额与合同不符，请核对后重新提交', TERMINATE: '项目已暂停' }

/** The next approver answers some hours after the document has reached that node. */
export function answer(run: Run, by: Employee, audit: Decision) {
  const place = run.historyAudits.length
  const at = (run.futureAudits[0]?.startTime ?? 0) + hour * (1.2 + place * 5)
  const auditResult = audit === 'ACCEPT' && place % 2 === 0 ? '' : answers[audit]
  decide(run, by, { audit, auditResult, signUri: by.signUri }, at)
}

/** Lets the approvers bring a document to this state. */
export function bringTo(state: State, run: Run, approvers: Employee[]) {
  if (state === 'AUDIT') return
  const ending = state === 'REJECT' || state === 'TERMINATE' ? state : 'ACCEPT'
  approvers.forEach((by, index) => answer(run, by, index === approvers.length - 1 ? ending : 'ACCEPT'))
  const order = orderOf(companyOf(run), run.objectId)
  if (!order || (state !== 'SUCCESS' && state !== 'CLOSED')) return
  const done = state === 'SUCCESS' ? { cashAccount: '工商银行基本户' } : { closeReason: '收款账户信息有误' }
  const { name: operator } = someone(companyOf(run), 'FINANCE')
  Object.assign(order, { status: state, updateTime: order.createTime + 20 * hour, operator, ...done })
}
