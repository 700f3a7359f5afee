/*
 * Checks date wheels that end with a last day, here 5 March 2026, by turning one wheel and
 * comparing the rows reached and the number of months and days then offered.
 */
import { dateTexts, pastDateTurned } from './wheelDates'
import { turnWheel } from './wheelPositions'

// Positions count from 0: year 77 is 2026, month 2 is March.
const range = { first: 1949, last: 2026, lastDay: new Date('2026-03-05T10:00') }
const rules = {
  texts: (at: readonly number[]) => dateTexts(range, at),
  turned: (at: readonly number[], wheel: number) => pastDateTurned(range, at, wheel),
}

// Each case gives the rows before, the wheel, its new row, the rows after and the two list
// lengths. Year 70 is 2019: its February has 28 days, so day row 28 falls back to 0.
test.each([
  ['the last month ends today', [77, 2, 4], 2, 4, [77, 2, 4], [3, 5]],
  ['the last year starts over on its first month', [76, 11, 30], 0, 77, [77, 0, 30], [3, 31]],
  ['the last month starts over on its first day', [77, 0, 3], 1, 2, [77, 2, 0], [3, 5]],
  ['another month keeps the day', [71, 0, 28], 1, 1, [71, 1, 28], [12, 29]],
  ['29 February becomes the 1st in a common year', [71, 1, 28], 0, 70, [70, 1, 0], [12, 28]],
  ['October has 31 days', [71, 8, 29], 1, 9, [71, 9, 29], [12, 31]],
])('days up to today: %s', (_case, from, wheel, row, to, offered) => {
  const at = turnWheel(rules, from, wheel, row)
  expect(at).toEqual(to)
  expect(
    rules
      .texts(at)
      .slice(1)
      .map(({ length }) => length),
  ).toEqual(offered)
})
