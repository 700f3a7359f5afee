/*
 * Lets staff file, change, list and delete requests for stamping documents. POST and PUT pass the
 * body through the same check, and the request then goes to fileSeal together with the chosen
 * audit. Answers that show a request have its status worked out by approvalOf at the time of
 * reading. Changing and deleting are left to the person who filed it, and a change is accepted
 * only after the run was returned.
 */
import type { Call } from '../caller'
import { withChanges } from '../changes'
import type { Company } from '../companies'
import { privateDetails } from '../data/readers'
import type { Seal } from '../data/seals'
import { fileSeal, seals } from '../data/seals'
import { now } from '../memory'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { acts, answers, newestFirst, reads } from '../routes'
import type { Choice } from '../runs'
import { approvalOf, audited, isReturned, removeRuns, runOf } from '../runs'
import { needsReading } from '../userData'

const listed = (rows: Seal[], { company, query }: Call) => newestFirst(rows, query, (seal) => withState(company, seal))

/**
 * The attached documents are taken out here, so neither the lists nor the detail routes carry
 * them.
 */
const withState = (company: Company, { documents: _, ...seal }: Seal) => ({
  ...seal,
  status: approvalOf(company, seal),
})

interface Sent extends Omit<Seal, 'stampTypeList' | 'documents'> {
  stampType: string[]
  documents?: object[]
  addDocuments?: object[]
  deleteDocumentIds?: number[]
  audit?: Partial<Choice>
}

/** A form as it is kept, if it says what is to be sealed. */
function check({ body }: Call<Sent>) {
  const { stampType, usage, useTime, association, proj, projId, remark } = body
  if (!stampType?.length) refuse('请选择印章类型')
  if (!usage?.trim()) refuse('请输入盖章用途')
  // A missing project becomes an empty text. As change assigns this whole object over the stored
  // request, leaving the project out clears the old one.
  return {
    stampTypeList: stampType,
    usage,
    useTime,
    association,
    proj: proj || '',
    projId: projId || '',
    remark,
  } as const
}

function create(call: Call<Sent>) {
  const { company, user, body } = call
  const filed = { creator: user.name, creatorId: user.id, createTime: now() }
  const documents = withChanges<object>([], body.documents)
  // The form is checked while the arguments are built, so a refused one adds no row.
  fileSeal(call, seals.add(company, { ...check(call), ...filed, documents }), body.audit)
}

function change(call: Call<Sent>) {
  const { company, user, body } = call
  const seal = seals.get(company, body.id)
  if (seal.creatorId !== user.id) refuse('只有申请人可以修改')
  if (!isReturned(runOf(company, seal.id))) refuse('只有已驳回或已撤回的单据可以修改')
  // Ids to delete become entries marked as deleted, so that withChanges gets removals and
  // additions in one list, removals first.
  const removed = (body.deleteDocumentIds ?? []).map((id) => ({ id, deleted: true }))
  const documents = withChanges(seal.documents, [...removed, ...(body.addDocuments ?? [])])
  fileSeal(call, Object.assign(seal, check(call), { documents }), body.audit)
}

/** Requests for the company's seals. */
export const sealRequests: Area = {
  name: 'seals',
  routes: [
    reads('/v1/stamp/page', (call) =>
      listed(
        seals.rows(call.company).filter(({ creatorId }) => creatorId === call.user.id),
        call,
      ),
    ),
    reads('/v1/stamp/corp/page', (call) => {
      needsReading(call.user, 'stampManage')
      return listed([...seals.rows(call.company)], call)
    }),
    privateDetails('/v1/stamp/:id', seals, (seal, { company }) => withState(company, seal)),
    privateDetails('/v1/stamp/:id/audit', seals, (seal, { company }) => ({
      stamp: { ...withState(company, seal), stampType: seal.stampTypeList.join('、') },
      ...audited(company, seal),
    })),
    answers('POST', '/v1/stamp', create),
    answers('PUT', '/v1/stamp/v2', change),
    acts('DELETE', '/v1/stamp/:id', seals, (seal, { company, user }) => {
      if (seal.creatorId !== user.id) refuse('只有申请人可以删除')
      seals.remove(company, seal.id)
      removeRuns(company, seal.id)
    }),
  ],
}
