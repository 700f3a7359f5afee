import type { Positions } from './wheelPositions'

export interface YearRange {
  first: number
  last: number
}

const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index)
const daysOf = (year: number, month: number) => new Date(year, month + 1, 0).getDate()

/** The years, months and days on the three wheels. */
export const dateTexts = ({ first, last }: YearRange, [year = 0, month = 0]: Positions) => [
  numbers(first, last).map((number) => `${number}年`),
  numbers(1, 12).map((number) => `${number}月`),
  numbers(1, daysOf(first + year, month)).map((number) => `${number}日`),
]

/** Another month starts on its first day; another year keeps month and day. */
export const dateTurned = (at: Positions, wheel: number): Positions => (wheel === 1 ? [at[0] ?? 0, at[1] ?? 0, 0] : at)

export const positionsOf = ({ first }: YearRange, day: Date): Positions => [
  day.getFullYear() - first,
  day.getMonth(),
  day.getDate() - 1,
]

/** The local midnight at which the day on the wheels begins, in milliseconds. */
export const timeOf = ({ first }: YearRange, [year = 0, month = 0, day = 0]: Positions) =>
  new Date(first + year, month, day + 1).getTime()
