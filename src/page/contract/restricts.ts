import type { Id } from '@/service/ApiReply'
import type { OrgNode } from '@/service/endpoints/commonApi'
import type { RestrictEntry } from '@/service/endpoints/contractApi'

type Target = RestrictEntry['target']
interface Named {
  id: Id
  name: string
}

const isLive = ({ deleted }: RestrictEntry) => !deleted

export const liveEntries = (entries: readonly RestrictEntry[]) => entries.filter(isLive)

/** Whether the entries name a department or a person. */
export const names = (entries: readonly RestrictEntry[], { id }: Named) =>
  entries.some((entry) => isLive(entry) && entry.orgId === id)

export const entryFor = ({ id: orgId, name: org }: Named, target: Target): RestrictEntry => ({ org, orgId, target })

/**
 * Names somebody, or no longer does. A stored entry stays on the list, marked as deleted: the service has to hear of
 * it.
 */
export function toggle(entries: readonly RestrictEntry[], who: Named, target: Target): RestrictEntry[] {
  const found = entries.find((entry) => isLive(entry) && entry.orgId === who.id)
  if (!found) return [...entries, entryFor(who, target)]
  if (!found.id) return entries.filter((entry) => entry !== found)
  return entries.map((entry) => (entry === found ? { ...entry, deleted: true } : entry))
}

/** Every unit of the organization, each before those below it. */
export const allUnits = (nodes: readonly OrgNode[]): OrgNode[] =>
  nodes.flatMap((node) => [node, ...allUnits(node.children ?? [])])
