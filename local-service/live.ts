import { toClient } from './strict'

export type LiveEvent =
  'asset.update' | 'audit.update' | 'notify.update' | 'order.new' | 'order.update' | 'user.login' | 'user.refresh'

type Carry = (personId: number, text: string) => void

const nowhere: Carry = () => {}
let carry = nowhere

/** Where events go from now on. Without a place nobody hears them. */
export function carryEvents(by = nowhere) {
  carry = by
}

/** Tells people of a change the moment it happens. Somebody who is named twice hears it once. */
export function tell(personIds: Iterable<number>, event: LiveEvent, eventData: unknown = null) {
  const content = JSON.stringify({ event, eventData: toClient(eventData) })
  for (const id of new Set(personIds)) carry(id, JSON.stringify({ content }))
}
