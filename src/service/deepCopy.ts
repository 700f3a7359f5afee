/** Copies every nested list and plain record. Anything else, for example a function or a date, is shared. */
export function deepCopy<Value>(value: Value): Value
export function deepCopy(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(deepCopy)
  if (!isPlainRecord(value)) return value
  return Object.fromEntries(Object.entries(value).map(([key, held]) => [key, deepCopy(held)]))
}

function isPlainRecord(value: unknown): value is object {
  if (typeof value !== 'object' || value === null) return false
  const parent: unknown = Object.getPrototypeOf(value)
  return parent === Object.prototype || parent === null
}
