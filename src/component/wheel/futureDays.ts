import type { Positions, WheelRules } from './wheelPositions'

const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index)

/** The years, months and days that the wheels hold: nothing before today. */
function daysFrom(today: Date, [year = 0, month = 0]: Positions) {
  const years = numbers(today.getFullYear(), today.getFullYear() + 10)
  const months = numbers(year === 0 ? today.getMonth() + 1 : 1, 12)
  const shown = months[month] ?? months[months.length - 1]!
  const last = new Date(years[year]!, shown, 0).getDate()
  const isThisMonth = year === 0 && shown === today.getMonth() + 1
  return { years, months, days: numbers(isThisMonth ? today.getDate() : 1, last) }
}

/** Another year leaves the month wheel on its place; another year or month puts the day on its first row. */
export const futureWheels = (today: Date): WheelRules => ({
  texts(at) {
    const { years, months, days } = daysFrom(today, at)
    return [years.map((year) => `${year}年`), months.map((month) => `${month}月`), days.map((day) => `${day}日`)]
  },
  turned: (at, wheel) => (wheel < 2 ? [at[0] ?? 0, at[1] ?? 0, 0] : at),
})

/** The local midnight that begins the day on the wheels, in milliseconds. */
export function futureDay(today: Date, at: Positions): number {
  const { years, months, days } = daysFrom(today, at)
  return new Date(years[at[0] ?? 0]!, months[at[1] ?? 0]! - 1, days[at[2] ?? 0]).getTime()
}
