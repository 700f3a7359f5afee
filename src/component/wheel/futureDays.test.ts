/*
 * Checks the wheels that offer days from today on: with which rows each list begins and ends, and
 * where the rows land once another year is turned to.
 */
import { futureDay, futureWheels } from './futureDays'
import { turnWheel } from './wheelPositions'

const onWheels = (today: Date, at: readonly number[]) =>
  futureWheels(today)
    .texts(at)
    .map((rows) => [rows[0], rows.at(-1), rows.length])

test.each([
  ['the month of today begins today', new Date(2025, 3, 10), [0, 0, 0], ['4月', 9], ['10日', '30日']],
  ['the last day stands alone', new Date(2025, 9, 31), [0, 0, 0], ['10月', 3], ['31日', '31日']],
  ['February of a leap year', new Date(2024, 0, 31), [0, 1, 0], ['1月', 12], ['1日', '29日']],
  ['a later year is whole', new Date(2025, 3, 10), [1, 2, 0], ['1月', 12], ['1日', '31日']],
])('%s', (_, today, at, [month, months], [first, last]) => {
  const [years, ofYear, ofMonth] = onWheels(today, at)
  expect(years).toEqual([`${today.getFullYear()}年`, `${today.getFullYear() + 10}年`, 11])
  expect(ofYear).toEqual([month, '12月', months])
  expect(ofMonth!.slice(0, 2)).toEqual([first, last])
})

test('another year keeps the place of the month, never a day that is over', () => {
  const today = new Date(2025, 3, 10)
  // The months begin with April, so row 2 is June; in the whole next year row 2 is March, and the
  // day returns to row 0.
  const june = [0, 2, 5]
  const march = turnWheel(futureWheels(today), june, 0, 1)
  expect(march).toEqual([1, 2, 0])
  expect(futureDay(today, march)).toBe(new Date(2026, 2, 1).getTime())
  // This year has only April to December, rows 0 to 8, so row 11 is pulled back to 8, still
  // December.
  const december = turnWheel(futureWheels(today), [1, 11, 3], 0, 0)
  expect(futureDay(today, december)).toBe(new Date(2025, 11, 1).getTime())
  expect(futureDay(today, [0, 0, 0])).toBe(new Date(2025, 3, 10).getTime())
})
