import { device } from './device'
import { log } from './log'

/** Writes in the background: nobody waits for it, and a failure is only logged. */
export function keep(key: string, text: string) {
  device.storage.set(key, text).then(
    () => log('保存成功：', key),
    (failure: unknown) => log('保存失败：', key, failure),
  )
}

export const keepRecord = (key: string, record: object) => keep(key, JSON.stringify(record))

/** The record kept under the key; nothing when there is none, it was emptied, or it can't be read. */
export async function keptRecord<Kept>(key: string, store = device.storage): Promise<Kept | undefined> {
  try {
    const text = await store.get(key)
    return text ? (JSON.parse(text) as Kept) : undefined
  } catch {
    // The failure's own text may quote the record.
    log('读取失败：', key)
    return undefined
  }
}
