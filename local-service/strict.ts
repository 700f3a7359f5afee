/**
 * How a demanding service writes its records: ids as texts that are too long for a number, numbers as texts, `null` for
 * whatever is empty. Whoever relies on our own short ids and whole records breaks there.
 */
let isStrict = false

export function beStrict(strict: boolean) {
  isStrict = strict
}

const ids = /^id$|(Id|Ids|IdIn|IdOut|Did)$/
const sums = /^(amount|price|total|sum|balance|paid|gained|receivable|payable)$|(Amount|Price|Sum|Total)$/

const longId = (id: number | string) => `8070${String(Number(id)).padStart(14, '0')}`
const ownId = (_: string, digits: string) => String(Number(digits))

function written(name: string, value: unknown): unknown {
  // A page of a list is there, even without rows.
  if (value === '' || (Array.isArray(value) && !value.length && name !== 'list')) return null
  if (ids.test(name) && typeof value === 'number') return longId(value)
  if (ids.test(name) && Array.isArray(value)) return value.map(longId)
  if (typeof value === 'number') return sums.test(name) ? value.toFixed(2) : String(value)
  if (!value || typeof value !== 'object' || Array.isArray(value)) return value
  // Messages name what they are about in pairs of texts; statements list their sums by the id of a line.
  const { key, value: text } = value as { key?: string; value?: string }
  if (key && text && ids.test(key)) return { key, value: longId(text) }
  return Object.fromEntries(
    Object.entries(value).map(([name, each]) => [/^\d+$/.test(name) ? longId(name) : name, each]),
  )
}

/** Data as a client gets them. */
export const toClient = <Data>(data: Data): Data =>
  isStrict ? (JSON.parse(JSON.stringify(data, written)) as Data) : data

export const idForClient = (id: number) => (isStrict ? longId(id) : id)

/** What a client has sent, with our own ids; those of an address stay texts. */
export function fromClient<Sent>(sent: Sent, inAddress = false): Sent {
  if (!isStrict || !sent) return sent
  const text = JSON.stringify(sent)
  const read = inAddress ? text : text.replace(/"8070(\d{14})"(?!:)/g, ownId)
  return JSON.parse(read.replace(/8070(\d{14})/g, ownId)) as Sent
}
