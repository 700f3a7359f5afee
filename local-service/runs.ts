import type { Call } from './caller'
import { collection } from './collections'
import type { Row } from './collections'
import type { Company } from './companies'
import { companies } from './companies'
import { processSettings } from './data/processes'
import { now } from './memory'
import { openOrder, orderOf, stateWithOrder } from './orders'
import type { Employee } from './people'
import { colleague } from './people'
import { refuse } from './refusal'
import type { Stand } from './taken'

export type Decision = 'ACCEPT' | 'REJECT' | 'TERMINATE'

interface Step {
  audit: 'AUDIT' | 'WITHDRAW' | Decision
  /** The run stands here. */
  active: boolean
  auditor: string
  auditorId: number
  startTime?: number
  endTime?: number
  result?: string
  signUri?: string
}

/** What an area says about a document that it files for approval. */
interface Filed {
  /** The record that is approved. */
  objectId: number
  /** The kind of document, one of the codes with which the clients ask for templates. */
  type: string
  /** The form's name, "-" and the subject. */
  title: string
  amount?: number
  /** The fee standard; above it the run is marked. */
  limitAmount?: number
  proj?: string
  /** What the run itself tells about the document: a payment's label, a contract's names. */
  object?: unknown
  /** Once approved, the document gets an order. */
  pays?: boolean
}

/** The approvers as clients send them: in `audit`, or at the top of the body with configurable documents. */
export interface Choice {
  auditors: { auditorId: number }[]
  refers: { cc: string; ccId: number }[]
  settingId: number | ''
}

export interface Run extends Filed {
  id: number
  name: string
  status: 'AUDIT' | 'NO_NEED_AUDIT' | 'WITHDRAW' | Decision
  starter: string
  starterId: number
  startTime: number
  historyAudits: Step[]
  futureAudits: Step[]
  refers: Choice['refers']
  overlimit: boolean
  remindTime?: number
  companyId: number
}

export const runs = collection<Run>('run')

/** The latest run of a document: an edited one is filed anew. */
export const runOf = (company: Company, documentId: unknown) =>
  runs.rows(company).find(({ objectId }) => objectId === Number(documentId))

/** Forgets the runs of a document that is deleted. */
export function removeRuns(company: Company, documentId: number) {
  for (let run = runOf(company, documentId); run; run = runOf(company, documentId)) runs.remove(company, run.id)
}

const isOpen = ({ status, futureAudits }: Run) => status === 'AUDIT' && futureAudits.length > 0
export const presentApprover = (run: Run) => (isOpen(run) ? run.futureAudits[0] : undefined)

/** The document came back to its creator, who may change it and file it again. */
export const isReturned = (run: Run | undefined) => run?.status === 'REJECT' || run?.status === 'WITHDRAW'

export const companyOf = ({ companyId }: Run) => companies.get(companyId) as Company

const isAgreed = ({ status }: Run) => status === 'ACCEPT' || status === 'NO_NEED_AUDIT'

/** What the run has led to: the state of its order once there is one. What was refused before has none. */
export const stateOf = (run: Run) =>
  isAgreed(run) ? stateWithOrder(orderOf(companyOf(run), run.objectId), run.status) : run.status

/** How far the approval of a record has come. One that nobody had to approve has no run. */
export const approvalOf = (company: Company, { id }: Row) => runOf(company, id)?.status ?? 'NO_NEED_AUDIT'

/** The run as it stands in a document. */
export const processOf = ({ companyId: _company, pays: _pays, ...run }: Run) => run

/** How an amount stands that a document takes of other records, or one of its entries: that can be closed alone. */
export function standOf(company: Company, documentId: number, entryId?: number): Stand {
  const run = runOf(company, documentId)
  if (run?.status === 'AUDIT') return 'held'
  const order = orderOf(company, documentId)
  const isClosed = [order?.status, entryId && order?.items[entryId]?.status].includes('CLOSED')
  return (!run || isAgreed(run)) && !isClosed ? 'used' : 'free'
}

/** What every record with an approval answers beside its own fields. */
export function audited(company: Company, { id, documents }: Row & { documents: object[] }) {
  const run = runOf(company, id)
  return { documents, process: run && processOf(run) }
}

/** Files a document, or files it again after an edit. Without approvers it needs no approval. */
export function submit(
  { company, user }: Pick<Call, 'company' | 'user'>,
  filed: Filed,
  { auditors = [], refers = [], settingId }: Partial<Choice> = {},
  at = now(),
): Run {
  const { amount = 0, limitAmount = Infinity } = filed
  if (!Array.isArray(auditors) || !Array.isArray(refers)) refuse('审批信息有误')
  for (const { ccId } of refers) colleague(company, ccId)
  const run = runs.add(company, {
    ...filed,
    name: processSettings.find(company, settingId)?.name ?? '',
    status: 'AUDIT',
    starter: user.name,
    starterId: user.id,
    startTime: at,
    historyAudits: [],
    futureAudits: auditors.map(({ auditorId }) => {
      const { id, name } = colleague(company, auditorId)
      return { audit: 'AUDIT', active: false, auditor: name, auditorId: id }
    }),
    refers,
    overlimit: amount > limitAmount,
    companyId: company.id,
  })
  goOn(run, auditors.length ? 'AUDIT' : 'NO_NEED_AUDIT', at)
  return run
}

/** Brings the run to its next node, or to its end when there is none. */
function goOn(run: Run, ending: Run['status'], at: number) {
  const [next] = run.futureAudits
  if (next) {
    next.active = true
    next.startTime = at
    return
  }
  run.status = ending
  if (run.pays) openOrder(companyOf(run), run.objectId, at)
}

export interface Answer {
  audit: Decision
  auditResult?: string
  signUri?: string
}

/** Refuses an answer that this person may not give, or not like this. */
export function checkAnswer(run: Run, by: Employee, { audit, auditResult }: Answer) {
  if (!isOpen(run)) refuse('该审批已结束')
  if (presentApprover(run)?.auditorId !== by.id) refuse('当前节点不是由您审批')
  if (!['ACCEPT', 'REJECT', 'TERMINATE'].includes(audit)) refuse('请求有误')
  if (audit !== 'ACCEPT' && !auditResult?.trim()) refuse('请填写原因')
}

export function decide(run: Run, by: Employee, answer: Answer, at = now()) {
  checkAnswer(run, by, answer)
  const { audit, auditResult: result, signUri } = answer
  const step = run.futureAudits.shift() as Step
  run.historyAudits.push({ ...step, audit, active: false, endTime: at, result, signUri: signUri || undefined })
  if (audit === 'ACCEPT') goOn(run, audit, at)
  else run.status = audit
  runs.changed(companyOf(run), run)
}

export function withdraw(run: Run, by: Employee, at = now()) {
  if (run.starterId !== by.id) refuse('只有申请人可以撤回')
  const [step] = run.futureAudits
  if (!isOpen(run) || !step) return refuse('该审批已结束')
  run.historyAudits.push({ ...step, audit: 'WITHDRAW', auditor: by.name, auditorId: by.id, endTime: at, active: false })
  step.active = false
  run.status = 'WITHDRAW'
  runs.changed(companyOf(run), run)
}
