import type { Positions } from './wheelPositions'

export interface YearRange {
  first: number
  last: number
  /** No later day can be chosen; it lies in the last year. */
  lastDay?: Date
}

const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index)
const isLastYear = ({ first, lastDay }: YearRange, year: number) => first + year === lastDay?.getFullYear()
const isLastMonth = (range: YearRange, year: number, month: number) =>
  isLastYear(range, year) && month === range.lastDay?.getMonth()

const monthsOf = (range: YearRange, year: number) => (isLastYear(range, year) ? range.lastDay!.getMonth() + 1 : 12)
const daysOf = (range: YearRange, year: number, month: number) =>
  isLastMonth(range, year, month) ? range.lastDay!.getDate() : new Date(range.first + year, month + 1, 0).getDate()

/** The years, months and days on the three wheels. */
export const dateTexts = (range: YearRange, [year = 0, month = 0]: Positions) => [
  numbers(range.first, range.last).map((number) => `${number}年`),
  numbers(1, monthsOf(range, year)).map((number) => `${number}月`),
  numbers(1, daysOf(range, year, month)).map((number) => `${number}日`),
]

/** Another month starts on its first day; another year keeps month and day. */
export const dateTurned = (at: Positions, wheel: number): Positions => (wheel === 1 ? [at[0] ?? 0, at[1] ?? 0, 0] : at)

/**
 * With a last day the chosen one stays in any month that has it. The last year starts on its first month, the last
 * month on its first day.
 */
export function pastDateTurned(range: YearRange, [year = 0, chosen = 0, day = 0]: Positions, wheel: number): Positions {
  const month = wheel === 0 && isLastYear(range, year) ? 0 : chosen
  const startsOver = wheel === 1 && isLastMonth(range, year, month)
  return [year, month, startsOver || day >= daysOf(range, year, month) ? 0 : day]
}

export const positionsOf = ({ first }: YearRange, day: Date): Positions => [
  day.getFullYear() - first,
  day.getMonth(),
  day.getDate() - 1,
]

/** The local midnight at which the day on the wheels begins, in milliseconds. */
export const timeOf = ({ first }: YearRange, [year = 0, month = 0, day = 0]: Positions) =>
  new Date(first + year, month, day + 1).getTime()
