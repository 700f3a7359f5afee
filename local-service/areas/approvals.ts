import type { Call } from '../caller'
import { opened } from '../data/readers'
import { now } from '../memory'
import { employees } from '../people'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { acts, answers, details, inPeriod, page, reads } from '../routes'
import type { Answer, Run } from '../runs'
import { checkAnswer, companyOf, decide, presentApprover, processOf, runOf, runs, stateOf, withdraw } from '../runs'

/** A run as the approval lists show it. */
function row(run: Run) {
  const { id, objectId, type, title, proj, amount, starter, startTime, overlimit, historyAudits } = run
  const last = historyAudits.at(-1)
  const refused = last?.audit === 'REJECT' || last?.audit === 'TERMINATE'
  return {
    id,
    objectId,
    type,
    title,
    proj,
    amount,
    status: stateOf(run),
    starter,
    startTime,
    overlimit,
    currOperator: presentApprover(run)?.auditor ?? (refused ? last.auditor : ''),
    currResult: refused ? last.result : '',
  }
}

/** One of the approval lists: the runs that concern this person in that way. */
const list = (path: string, concerns: (run: Run, personId: number) => boolean) =>
  reads(path, ({ company, user, query }) => {
    const { status, type } = query
    const found = runs
      .rows(company)
      .filter((run) => concerns(run, user.id) && (!status || stateOf(run) === status) && (!type || run.type === type))
      .filter(({ startTime }) => inPeriod(startTime, query))
      .sort((one, other) => other.startTime - one.startTime)
    const { total, list } = page(found, query)
    return { total, list: list.map(row) }
  })

/** A document that was corrected stands where it is now, not also where it was. */
const isLatest = (run: Run) => runOf(companyOf(run), run.objectId) === run

const waits = (run: Run, personId: number) => presentApprover(run)?.auditorId === personId

/** Of several answers all count, or none. */
function decideAll({ company, user, body }: Call<Answer & { processIds: number[] }>) {
  const chosen = new Set((body.processIds ?? []).map((id) => runs.get(company, id)))
  if (!chosen.size) refuse('请选择需要操作的审批')
  for (const run of chosen) checkAnswer(run, user, body)
  for (const run of chosen) decide(run, user, body)
}

function urge(run: Run, { company, user }: Call) {
  const approver = presentApprover(run)
  if (run.starterId !== user.id || !approver) return refuse('该审批已结束')
  if (run.remindTime && now() - run.remindTime < 3_600_000) return refuse('一小时内只能催办一次')
  run.remindTime = now()
  const { phone, hidePhone } = employees.get(company, approver.auditorId)
  return hidePhone ? null : phone
}

export const approvals: Area = {
  name: 'approvals',
  routes: [
    list('/v1/process/page/starterv2', (run, personId) => run.starterId === personId && isLatest(run)),
    list('/v1/process/page/auditing', (run, personId) => run.starterId === personId && stateOf(run) === 'AUDIT'),
    list('/v1/process/page/auditor', waits),
    list('/v1/process/page/referv2', ({ refers }, personId) => refers.some(({ ccId }) => ccId === personId)),
    list('/v1/process/page/auditor/historyv2', ({ historyAudits }, personId) =>
      historyAudits.some(({ auditorId, audit }) => auditorId === personId && audit !== 'WITHDRAW'),
    ),
    reads('/v1/process/count', ({ company, user }) => ({
      audit: runs.rows(company).filter((run) => waits(run, user.id)).length,
    })),
    details('/v1/process/:id', runs, (run, call) => {
      opened({ id: run.objectId, creatorId: run.starterId }, call)
      return processOf(run)
    }),
    answers('POST', '/v1/process/audit', ({ company, user, body }: Call<Answer & { processId: number }>) =>
      decide(runs.get(company, body.processId), user, body),
    ),
    answers('POST', '/v1/process/audit/batch', decideAll),
    acts('POST', '/v1/process/:id/withdraw', runs, (run, { user }) => withdraw(run, user)),
    acts('POST', '/v1/process/:id/remind', runs, urge),
  ],
}
