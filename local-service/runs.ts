import type { Call } from './caller'
import { collection } from './collections'
import type { Row } from './collections'
import type { Company } from './companies'
import { processSettings } from './data/processes'
import { newId, now } from './memory'
import type { Employee } from './people'
import { employees } from './people'
import { refuse } from './refusal'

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

/** A document as the page shows it that opens documents of every kind. The record stays the area's own. */
export interface Sheet {
  id: number
  /** Money goes out, comes in, or is moved between the company's own accounts. */
  type: 'PAY' | 'GAIN' | 'BOTH'
  settleDate?: number
  remark: string
  documents: object[]
  items: object[]
}

/** What an area says about a document that it files for approval. */
interface Filed {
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
  sheet: Sheet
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
  order?: Order
}

/** What becomes of an approved document in which money moves. */
interface Order {
  id: number
  status: 'DEALING' | 'SUCCESS' | 'CLOSED'
  dealType: Sheet['type']
  createTime: number
  /** When it was paid or closed. */
  updateTime?: number
  closeReason?: string
}

export const runs = collection<Run>('run')

/** The latest run of a document: an edited one is filed anew. */
export const runOf = (company: Company, documentId: unknown) =>
  runs.rows(company).find(({ sheet }) => sheet.id === Number(documentId))

const isOpen = ({ status, futureAudits }: Run) => status === 'AUDIT' && futureAudits.length > 0
export const presentApprover = (run: Run) => (isOpen(run) ? run.futureAudits[0] : undefined)

/** The document came back to its creator, who may change it and file it again. */
export const isReturned = (run: Run | undefined) => run?.status === 'REJECT' || run?.status === 'WITHDRAW'

/** The state of the document: that of its order once there is one. */
export const stateOf = ({ status, order }: Run) => order?.status ?? status

/** How far the approval of a record has come. One that nobody had to approve has no run. */
export const approvalOf = (company: Company, { id }: Row) => runOf(company, id)?.status ?? 'NO_NEED_AUDIT'

/** The run as it stands in a document. */
export const processOf = ({ sheet, order: _order, pays: _pays, ...run }: Run) => ({ ...run, objectId: sheet.id })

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
  const run = runs.add(company, {
    ...filed,
    name: processSettings.find(company, settingId)?.name ?? '',
    status: 'AUDIT',
    ...{ starter: user.name, starterId: user.id, startTime: at },
    historyAudits: [],
    futureAudits: auditors.map(({ auditorId }) => {
      const { id, name } = employees.get(company, auditorId)
      return { audit: 'AUDIT', active: false, auditor: name, auditorId: id }
    }),
    refers,
    overlimit: amount > limitAmount,
  })
  goOn(run, auditors.length ? 'AUDIT' : 'NO_NEED_AUDIT', at)
  return run
}

/** Brings the run to its next node, or to its end when there is none. */
function goOn(run: Run, ending: Run['status'], at: number) {
  const [next] = run.futureAudits
  if (next) return void Object.assign(next, { active: true, startTime: at })
  run.status = ending
  if (run.pays) run.order = { id: newId(), status: 'DEALING', dealType: run.sheet.type, createTime: at }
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
}

export function withdraw(run: Run, by: Employee, at = now()) {
  if (run.starterId !== by.id) refuse('只有申请人可以撤回')
  const [step] = run.futureAudits
  if (!isOpen(run) || !step) return refuse('该审批已结束')
  run.historyAudits.push({ ...step, audit: 'WITHDRAW', auditor: by.name, auditorId: by.id, endTime: at, active: false })
  step.active = false
  run.status = 'WITHDRAW'
}
