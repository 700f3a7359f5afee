import { inside } from './wheelRows'

/** The row on which each wheel stands, from left to right. */
export type Positions = readonly number[]

export interface WheelRules {
  /** The texts on every wheel while the wheels stand so. */
  texts(at: Positions): readonly (readonly string[])[]
  /** Where the wheels stand once one of them was turned. By default those right of it return to their first row. */
  turned?(at: Positions, wheel: number): Positions
}

const firstRowsAfter = (at: Positions, wheel: number): Positions => at.map((row, index) => (index > wheel ? 0 : row))

/** Keeps every wheel on a row that it has: a list can be shorter than the last one was. */
export function within({ texts }: WheelRules, at: Positions): Positions {
  const count = texts(at).length
  const kept = Array.from({ length: count }, (_, wheel) => at[wheel] ?? 0)
  // From left to right, since a wheel's list depends on those before it.
  for (let wheel = 0; wheel < count; wheel++) kept[wheel] = inside(kept[wheel] ?? 0, texts(kept)[wheel]?.length ?? 0)
  return kept
}

export function turnWheel(rules: WheelRules, at: Positions, wheel: number, row: number): Positions {
  const moved = within(rules, at).map((old, index) => (index === wheel ? row : old))
  return within(rules, (rules.turned ?? firstRowsAfter)(moved, wheel))
}
