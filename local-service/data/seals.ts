/*
 * Builds requests to have documents sealed, sends them to approval, fills the demo list and shows
 * a request as a document. `sealOf` turns a filing into a request, and `fileSeal` submits a run
 * that points to it by `objectId`. `demo` uses both, then moves the run to the wanted state by a
 * withdrawal or through the approvers. `titleOf` names the run and the document alike.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { daysAgo, many, pick } from '../demo'
import { attachments } from '../files'
import type { Employee } from '../people'
import { presentPeople, someone } from '../people'
import type { Choice, Run } from '../runs'
import { submit, withdraw } from '../runs'
import { opensAsDocument } from '../sheets'
import type { State } from './course'
import { bringTo, daysSince, hour } from './course'
import type { Filing } from './filings'
import { withoutRun } from './filings'

/** Somebody asks for a document to be sealed. */
export interface Seal {
  id: number
  stampTypeList: string[]
  usage: string
  useTime?: number | null
  /** The office or firm for which it is done. */
  association: string
  proj: string | null
  projId: number | '' | null
  remark: string
  documents: object[]
  creator: string
  creatorId: number
  createTime: number
}

/**
 * One entry serves one request, which may ask for several seals at once; `sealOf` picks the entry
 * by id.
 */
const types = [['公章'], ['法人章', '合同章'], ['财务章'], ['公章', '法人章', '合同章', '财务章']]

/**
 * The filing's title becomes the usage and its client the association. The seal is wanted three
 * days after creation.
 */
export function sealOf({ title, client, ...filing }: Filing): Seal {
  const { id, proj, projId, remark, documents, creator, creatorId, createTime } = filing
  return {
    id,
    stampTypeList: pick(types, id),
    usage: title,
    association: client,
    useTime: createTime + 3 * 86_400_000,
    proj,
    projId,
    remark,
    documents,
    creator,
    creatorId,
    createTime,
  }
}

const titleOf = (usage: string) => `用章申请-${usage}`

/** Sends a request to its approvers, a changed one once more. */
export const fileSeal = (
  by: { company: Company; user: Employee },
  { id: objectId, usage, proj }: Seal,
  audit?: Partial<Choice>,
  at?: number,
): Run => submit(by, { objectId, type: 'AUDIT_STAMP', title: titleOf(usage), proj: proj ?? '' }, audit, at)

const usages = ['投标文件盖章', '分包合同签订', '银行开户资料', '营业执照复印件盖章']

const filed: [usage: string, State, ((company: Company) => Partial<Seal>)?][] = [
  [
    '安全生产许可证延期申报材料盖章',
    'REJECT',
    (company) => ({ documents: attachments(company, '施工合同.pdf', '现场照片.png') }),
  ],
  ['资质增项申请', 'AUDIT', () => ({ useTime: undefined })],
  ['农民工工资专户开立', 'ACCEPT'],
  ['履约保函', 'WITHDRAW'],
  ['竣工验收备案', 'TERMINATE'],
  ['介绍信', 'NO_NEED_AUDIT'],
  ...many(3, (index): [string, State] => [pick(usages, index), 'ACCEPT']),
]

function demo(company: Company): Seal[] {
  const [employee, finance, boss] = (['EMPLOYEE', 'FINANCE', 'BOSS'] as const).map((role) => someone(company, role))
  if (!employee || !finance || !boss) return []
  const colleagues = presentPeople(company).filter(({ type }) => type === 'EMPLOYEE')
  const file = (user: Employee, index: number, usage: string, state: State, more: Partial<Seal> = {}) => {
    const createTime = daysAgo(daysSince(state, index, 280 + index * 4), '14:10')
    const about = { creator: user.name, creatorId: user.id, createTime }
    // `more` goes last so that a row can replace built fields; `useTime: undefined` blanks the
    // date that `sealOf` has set. The merge comes before filing because `fileSeal` reads the usage
    // and the project.
    const seal = { ...sealOf({ ...withoutRun(company, usage, index), ...about }), ...more }
    const approvers = state === 'NO_NEED_AUDIT' ? [] : [finance, boss]
    const auditors = approvers.map(({ id }) => ({ auditorId: id }))
    const run = fileSeal({ company, user }, seal, { auditors }, createTime)
    // The requester withdraws one hour after the start. With an empty list of approvers the run is
    // left as submitted, since there is nobody through whom to bring it further.
    if (state === 'WITHDRAW') withdraw(run, user, run.startTime + hour)
    else if (approvers.length) bringTo(state, run, approvers)
    return seal
  }
  // The second group counts from 0 again and spreads its requests over the colleagues, starting at
  // index 1. The last request is built without filing a run here.
  return [
    ...filed.map(([usage, state, more], index) => file(employee, index, usage, state, more?.(company))),
    ...many(8, (index) =>
      file(pick(colleagues, index + 1), index, pick(usages, index), pick(['AUDIT', 'ACCEPT', 'REJECT'], index)),
    ),
    sealOf(withoutRun(company, '资质年审材料盖章', 0)),
  ]
}

export const seals = collection<Seal>('seal', demo)

opensAsDocument(seals, (_company, { id, usage, creator, creatorId, createTime, remark, documents }) => ({
  id,
  title: titleOf(usage),
  type: 'PAY',
  creator,
  creatorId,
  createTime,
  remark,
  documents,
  items: [],
}))
