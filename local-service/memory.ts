const forgetting: (() => void)[] = []
let lastId = 1000
let lastMoment = 0

/** Keeps a map for the running service; a reset empties it. */
export function kept<Key, Value>(): Map<Key, Value> {
  const map = new Map<Key, Value>()
  forgetting.push(() => map.clear())
  return map
}

export function forgetAll() {
  lastId = 1000
  for (const forget of forgetting) forget()
}

/** Unique across all kinds of records: a page may open any document by its id alone. */
export const newId = () => ++lastId

/** The present moment; two calls never answer the same one, so that "newest first" is always clear. */
export function now() {
  lastMoment = Math.max(Date.now(), lastMoment + 1)
  return lastMoment
}
