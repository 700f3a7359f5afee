const day = 24 * 60 * 60 * 1000

/** A moment some days before today, at a clock time; a negative number lies in the future. */
export function daysAgo(days: number, time = '09:30'): number {
  const [hours = 0, minutes = 0] = time.split(':').map(Number)
  return new Date(Date.now() - days * day).setHours(hours, minutes, 0, 0)
}

/** The same number between 0 and 1 for the same index, spread so that neighbours differ. */
const spread = (index: number) => ((index + 1) * 0.6180339887) % 1

/** An amount with cents that looks filed by hand: the same one for the same index. */
export function amount(index: number, from = 200, to = 60_000): number {
  const exact = from + (to - from) * spread(index) ** 2
  return index % 3 ? Math.round(exact / 10) * 10 : Math.round(exact * 100) / 100
}

/**
 * A number below `count` for a record of that amount. Its id would be another one with every demo record that is added.
 */
export const turnOf = (amount: number, count: number): number => Math.round(amount / 10) % count

/** The entry at an index, starting again after the last one. */
export function pick<Value>(list: readonly Value[], index: number): Value {
  return list[((index % list.length) + list.length) % list.length] as Value
}

export const many = <Made>(count: number, make: (index: number) => Made): Made[] =>
  Array.from({ length: count }, (_, index) => make(index))
