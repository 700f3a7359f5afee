/*
 * Checks how a turn settles the other wheels, with date wheels that have no last day and with a
 * small tree of lists. Dates go in as rows through positionsOf and come back as local midnights
 * through timeOf.
 */
import { dateTexts, dateTurned, positionsOf, timeOf } from './wheelDates'
import { turnWheel, within } from './wheelPositions'

const years = { first: 1949, last: 2998 }
const dates = { texts: (at: readonly number[]) => dateTexts(years, at), turned: dateTurned }
const on = (date: string) => positionsOf(years, new Date(`${date}T12:00`))

// For 29 February the kept day row 28 meets a list of 28 in 2025 and is pulled back to row 27, the
// 28th.
test.each([
  ['another month starts on its first day', '2026-03-15', 1, 3, '2026-04-01'],
  ['another day', '2026-03-15', 2, 30, '2026-03-31'],
  ['another year keeps the day', '2026-03-15', 0, 2030 - 1949, '2030-03-15'],
  ['29 February stays in February', '2024-02-29', 0, 2025 - 1949, '2025-02-28'],
  ['29 February stays in a leap year', '2024-02-29', 0, 2028 - 1949, '2028-02-29'],
])('%s', (_, start, wheel, row, date) => {
  expect(timeOf(years, turnWheel(dates, on(start), wheel, row))).toBe(new Date(`${date}T00:00`).getTime())
})

test.each([
  ['2024-02', 29],
  ['2026-02', 28],
  ['2000-02', 29],
  ['2100-02', 28],
  ['2026-04', 30],
  ['2026-12', 31],
])('%s has %i days', (month, days) => {
  expect(dateTexts(years, on(`${month}-01`))[2]).toHaveLength(days)
})

// These rules have no turned, so rows to the right return to 0. Group 7 becomes 2, whose list is
// empty, and an empty list gives row 0.
test('a wheel decides about those right of it, and a shorter list keeps a row in sight', () => {
  const tree = [['a1', 'a2', 'a3'], ['b1'], []]
  const rules = { texts: ([group = 0]: readonly number[]) => [['a', 'b', 'c'], tree[group] ?? []] }
  expect(turnWheel(rules, [0, 2], 0, 1)).toEqual([1, 0])
  expect(turnWheel(rules, [1, 0], 0, 2)).toEqual([2, 0])
  expect(within(rules, [0, 9])).toEqual([0, 2])
  expect(within(rules, [7, 2])).toEqual([2, 0])
  expect(within(rules, [])).toEqual([0, 0])
})
