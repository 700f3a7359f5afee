import { useState } from 'react'

export interface Ticks<Row> {
  isTicked(row: Row): boolean
  tick(row: Row): void
  /** Ticks these rows and no others. */
  set(rows: readonly Row[]): void
}

/**
 * Which rows of a list are ticked, each by its key. The ticks lie beside the rows: a page that arrives would wipe those
 * in them. `first`: the keys of those that are ticked at the start.
 */
export function useTicks<Row>(keyOf: (row: Row) => unknown, first: readonly unknown[] = []): Ticks<Row> {
  const [ticked, setTicked] = useState(first)
  return {
    isTicked: (row) => ticked.includes(keyOf(row)),
    tick(row) {
      const key = keyOf(row)
      setTicked((now) => (now.includes(key) ? now.filter((each) => each !== key) : [...now, key]))
    },
    set: (rows) => setTicked(rows.map(keyOf)),
  }
}
