import { TransportFailure } from './ApiReply'

/** Fields that no log line may show: secrets, phone numbers, and the device's whole record. */
const hidden = /token|passw|pwd|secret|appid|captcha|ticket|phone|mobile|^tel$|code$|^device(info|extra|id)$/i

/**
 * Writes a line for whoever looks for a fault. What it must not show is left out. In a delivered app that is all but
 * words: records and numbers may be somebody's cards and balances.
 */
export function log(...parts: unknown[]) {
  const isDelivered = process.env.NODE_ENV === 'production'
  const told = isDelivered ? parts.filter((part) => typeof part === 'string' || part instanceof Error) : parts
  const words = told.map((part) => plain(readable(part)))
  // The terminal of `npm start` tells errors alone, and where they were thrown.
  const fault = !isDelivered && parts.find(isFault)
  if (fault) console.error(...words, fault)
  else console.log(...words)
}

/** Our own code failed, not the service or the way to it. */
const isFault = (part: unknown) => part instanceof Error && !(part instanceof TransportFailure)

function readable(part: unknown): string {
  if (part instanceof Error) return `${part.name}: ${part.message}`
  if (typeof part !== 'object') return String(part)
  return JSON.stringify(part, (field, value: unknown) => (hidden.test(field) ? undefined : value))
}

/** An address may carry secrets in its query, and that of the token refresh carries one as its last part. */
const plain = (text: string) => text.replace(/(\/[^\s?"]*)\?[^\s"]*/g, '$1').replace(/(\/pub\/token\/)[^\s"]+/g, '$1')
