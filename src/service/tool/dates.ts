declare global {
  interface Date {
    /** The local date in a pattern such as "yyyy-MM-dd hh:mm:ss"; hours run from 00 to 23. */
    Format(pattern: string): string
  }
}

function format(this: Date, pattern: string): string {
  const year = String(this.getFullYear()).padStart(4, '0')
  const numbers: [RegExp, number][] = [
    [/M+/, this.getMonth() + 1],
    [/d+/, this.getDate()],
    [/h+/, this.getHours()],
    [/m+/, this.getMinutes()],
    [/s+/, this.getSeconds()],
    [/q+/, Math.floor(this.getMonth() / 3) + 1],
    [/S/, this.getMilliseconds()],
  ]
  return numbers.reduce(
    (text, [letters, number]) => text.replace(letters, (run) => String(number).padStart(Math.min(run.length, 2), '0')),
    pattern.replace(/y+/, (run) => year.slice(-run.length)),
  )
}

Object.defineProperty(Date.prototype, 'Format', { value: format, configurable: true, writable: true })

/** Milliseconds since the epoch as a local date text; empty when there is no time. */
export function getDate(time: number | string | null | undefined, pattern: string): string {
  const date = new Date(parseInt(String(time), 10))
  return Number.isNaN(date.getTime()) ? '' : date.Format(pattern)
}

/** How long something took, from days down to minutes. Empty for a negative duration. */
export function getDateStr(duration: number): string {
  const seconds = duration / 1000
  // The remainder keeps the sign: below zero every part is negative, and none is written.
  const days = Math.floor(seconds / 86400)
  const hours = Math.floor((seconds % 86400) / 3600)
  const minutes = Math.floor((seconds % 3600) / 60)
  if (days === 0 && hours === 0 && minutes <= 1) return '刚刚'
  return (
    (days > 0 ? `${days}天` : '') +
    (days > 0 || hours > 0 ? `${hours}小时` : '') +
    (minutes > 1 ? `${minutes}分钟` : '')
  )
}
