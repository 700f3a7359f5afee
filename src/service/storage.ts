import { deployment } from './deployment'
import { device } from './device'
import { log } from './log'

/** Writes in the background: nobody waits for it, and a failure is only logged. */
export function keep(key: string, text: string) {
  device.storage.set(key, text).then(
    () => log('保存成功：', key),
    (failure: unknown) => log('保存失败：', key, failure),
  )
}

export const keepRecord = (key: string, record: object) => keep(key, recordText(record))

/**
 * A record as it is kept: with the service that it came from. Tokens, passwords, ids and addresses are no other's
 * business, and the next version of the app may be built for another one.
 */
export const recordText = (record: object) =>
  JSON.stringify(Array.isArray(record) ? record : { ...record, keptFor: deployment.apiHost || undefined })

/** Nothing when there is none, it was emptied, or it came from another service. */
export function recordIn<Kept>(text: string | null): Kept | undefined {
  if (!text) return undefined
  const kept = JSON.parse(text) as Kept & { keptFor?: string }
  if (Array.isArray(kept)) return kept
  const { keptFor = deployment.apiHost, ...record } = kept
  return keptFor === deployment.apiHost ? (record as Kept) : undefined
}

/** The record kept under the key, if it can be read. */
export async function keptRecord<Kept>(key: string, store = device.storage): Promise<Kept | undefined> {
  try {
    return recordIn<Kept>(await store.get(key))
  } catch {
    // The failure's own text may quote the record.
    log('读取失败：', key)
    return undefined
  }
}
