import type { Call } from '../caller'
import type { Collection, Row } from '../collections'
import { contracts } from '../data/contracts'
import type { Contract } from '../data/contracts'
import { follows } from '../data/follows'
import type { Direction, Payment } from '../data/ledger'
import { ledger, sumOf } from '../data/ledger'
import { projects } from '../data/projects'
import type { Project } from '../data/projects'
import type { Area, Route } from '../routes'
import { acts, reads } from '../routes'
import { approvalOf } from '../runs'

const followOf = ({ company, user }: Call, objectId: number) =>
  follows.rows(company).find((each) => each.empId === user.id && each.objectId === objectId)

const followed = <Kept extends Row>(from: Collection<Kept>, call: Call) =>
  from.rows(call.company).filter(({ id }) => followOf(call, id))

/** What was paid or received, and how much of it invoices cover. */
function moved(payments: Payment[], type: Direction) {
  const some = payments.filter((payment) => payment.type === type)
  return [sumOf(some), sumOf(some.filter(({ invoiced }) => invoiced))] as const
}

function progressOfProject({ id, name, cost }: Project, { company }: Call) {
  const payments = ledger.rows(company).filter(({ projId }) => projId === id)
  const [paid, payVerified] = moved(payments, 'PAY')
  const [gained, gainVerified] = moved(payments, 'GAIN')
  return { id, name, cost, paid, payVerified, gained, gainVerified, followed: true }
}

function progressOfContract(contract: Contract, { company }: Call) {
  const { id, name, label, amount, signDate, plans, projId, type } = contract
  const payments = ledger.rows(company).filter(({ contrId }) => contrId === id)
  const [occurred, verified] = moved(payments, type)
  const proj = projects.find(company, projId)?.name
  const row = { id, name, label, amount, signDate, proj, status: approvalOf(company, contract) }
  return { ...row, planned: sumOf(plans), occurred, verified, followed: true }
}

const follow = <Kept extends Row>(path: string, of: Collection<Kept>): Route[] => [
  acts('POST', `${path}/:id/follow`, of, ({ id: objectId }, call) => {
    if (!followOf(call, objectId)) follows.add(call.company, { empId: call.user.id, objectId })
  }),
  acts('DELETE', `${path}/:id/follow`, of, ({ id }, call) => {
    const found = followOf(call, id)
    if (found) follows.remove(call.company, found.id)
  }),
]

/** The projects and contracts that people keep an eye on. */
export const following: Area = {
  name: 'following',
  routes: [
    reads('/v1/personal/follow', (call) => ({
      projects: followed(projects, call).map((project) => progressOfProject(project, call)),
      contracts: followed(contracts, call).map((contract) => progressOfContract(contract, call)),
    })),
    ...follow('/v1/project', projects),
    ...follow('/v1/contract', contracts),
  ],
}
