/*
 * Lets people follow projects and contracts, and lists what the caller follows with its progress.
 * Both kinds share the follows collection, in which a row ties an employee to an object id.
 */
import type { Call } from '../caller'
import type { Collection, Row } from '../collections'
import { contracts } from '../data/contracts'
import { follows } from '../data/follows'
import { followOf, progressOfContract, progressOfProject } from '../data/progress'
import { projects } from '../data/projects'
import { mayRead } from '../data/readers'
import type { Area, Route } from '../routes'
import { acts, reads } from '../routes'

const followed = <Kept extends Row>(from: Collection<Kept>, call: Call) =>
  from.rows(call.company).filter(({ id }) => followOf(call, id))

/**
 * Builds the pair of routes for one kind. The row stores no kind, so followed tells projects from
 * contracts just by which collection holds the id.
 */
const follow = <Kept extends Row>(path: string, of: Collection<Kept>): Route[] => [
  acts('POST', `${path}/:id/follow`, of, ({ id: objectId }, call) => {
    // Following twice keeps a single row.
    if (!followOf(call, objectId)) follows.add(call.company, { empId: call.user.id, objectId })
  }),
  acts('DELETE', `${path}/:id/follow`, of, ({ id }, call) => {
    const found = followOf(call, id)
    // Stopping what was never followed changes nothing and isn't refused.
    if (found) follows.remove(call.company, found.id)
  }),
]

/** The projects and contracts that people keep an eye on. */
export const following: Area = {
  name: 'following',
  routes: [
    reads('/v1/personal/follow', (call) => ({
      projects: followed(projects, call).map((project) => progressOfProject(project, call)),
      contracts: followed(contracts, call)
        .filter((contract) => mayRead(contract, call))
        .map((contract) => progressOfContract(contract, call)),
    })),
    ...follow('/v1/project', projects),
    ...follow('/v1/contract', contracts),
  ],
}
