/*
 * Pins the clock to a chosen local instant and checks the period bounds, day bounds and short
 * texts that `DateTool` derives from it, as well as the report periods of `ReportTool`. Pinned
 * instants and expected values come from the same helper in local time, so the cases do not assume
 * a time zone.
 */
import { DateTool } from './DateTool'
import { ReportTool } from './ReportTool'

/**
 * Takes months from 1 to 12 and shifts them to the 0-based months of `Date`. Parts left out fall
 * to midnight, so `at(2026, 3, 9)` is 9 March, 00:00.
 */
const at = (...parts: [number, number, number, number?, number?, number?, number?]) => {
  const [year, month, ...rest] = parts
  return new Date(year, month - 1, ...rest).getTime()
}
/**
 * Works only under the fake timers that `beforeEach` switches on.
 */
const now = (...parts: Parameters<typeof at>) => jest.setSystemTime(at(...parts))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The `as` clause drops each name it maps to `never`, so a row that names `getDayStart` or a
 * mistyped bound does not compile.
 */
type Bound = keyof { [Name in keyof typeof DateTool as Name extends `get${string}Time` ? Name : never]: true }

// Each row gives a title, the pinned day and just the bounds worth checking there. Weeks end 100
// ms before the next Monday, hence 23:59:59.900, while months and years end on 23:59:59.000.
// Sunday 15 March 2026 lies 6 days after its Monday, so its week starts on the 9th.
test.each<[string, Parameters<typeof at>, Partial<Record<Bound, number>>]>([
  [
    'a Sunday ends its week',
    [2026, 3, 15, 12],
    { getWeekStartTime: at(2026, 3, 9), getWeekEndTime: at(2026, 3, 15, 23, 59, 59, 900) },
  ],
  [
    'a Monday begins its week, also across the end of a year',
    [2025, 12, 29],
    { getWeekStartTime: at(2025, 12, 29), getWeekEndTime: at(2026, 1, 4, 23, 59, 59, 900) },
  ],
  [
    'periods of months reach into the year before',
    [2026, 1, 20],
    {
      getMonthStartTime: at(2026, 1, 1),
      getLastThreeMonthStartTime: at(2025, 11, 1),
      getLastSixMonthStartTime: at(2025, 8, 1),
      getMonthEndTime: at(2026, 1, 31, 23, 59, 59),
      getLastThreeMonthEndTime: at(2026, 1, 31, 23, 59, 59),
      getLastSixMonthEndTime: at(2026, 1, 31, 23, 59, 59),
    },
  ],
  [
    'the 31st of a month before shorter ones',
    [2026, 12, 31],
    { getLastThreeMonthStartTime: at(2026, 10, 1), getLastSixMonthStartTime: at(2026, 7, 1) },
  ],
  ['leap year', [2024, 2, 10], { getMonthEndTime: at(2024, 2, 29, 23, 59, 59) }],
  ['no leap year', [2100, 2, 10], { getMonthEndTime: at(2100, 2, 28, 23, 59, 59) }],
  [
    'periods of years',
    [2026, 3, 10],
    {
      getYearStartTime: at(2026, 1, 1),
      getThreeYearStartTime: at(2024, 1, 1),
      getFiveYearStartTime: at(2022, 1, 1),
      getYearEndTime: at(2026, 12, 31, 23, 59, 59),
      getThreeYearEndTime: at(2026, 12, 31, 23, 59, 59),
      getFiveYearEndTime: at(2026, 12, 31, 23, 59, 59),
    },
  ],
])('%s', (_, today, bounds) => {
  // Comes before the lookups because the bounds are worked out from the clock at each call.
  now(...today)
  const names = Object.keys(bounds) as (keyof typeof bounds & keyof typeof DateTool)[]
  const found = names.map((name) => [name, (DateTool[name] as () => number)()])
  expect(Object.fromEntries(found)).toEqual(bounds)
})

// A time of 0 counts as no time and gives null, just as undefined does. `AddDays` moves the date
// and keeps the clock: 30 December 08:00 plus 3 days is 2 January 08:00.
test('bounds of days', () => {
  now(2026, 3, 1, 9)
  expect(DateTool.getDayStart(at(2026, 2, 3, 4))).toBe(at(2026, 2, 3))
  expect(DateTool.getDayEnd(at(2026, 2, 3, 4))).toBe(at(2026, 2, 3, 23, 59, 59))
  expect([DateTool.getDayStart(0), DateTool.getDayEnd(undefined)]).toEqual([null, null])
  expect(DateTool.getBeforeDayStartDate(1)).toBe(at(2026, 2, 28))
  expect(DateTool.getBeforeDayEndDate(0)).toBe(at(2026, 3, 1, 23, 59, 59))
  expect(DateTool.AddDays(at(2025, 12, 30, 8), 3)).toEqual(new Date(2026, 0, 2, 8))
})

test('the periods of a report', () => {
  now(2026, 3, 15)
  expect(ReportTool.getStartTime('Report_Date_Month_Three')).toBe(at(2026, 1, 1))
  expect(ReportTool.getEndTime('Report_Date_Week')).toBe(at(2026, 3, 15, 23, 59, 59, 900))
  expect(ReportTool.getStartTime('Report_Date_Custom')).toBeNull()
  expect(ReportTool.getEndTime(undefined)).toBeNull()
})

// Only the start of the day is compared, so 23:07 is "today" even though the clock stands at
// 10:00.
test('today, yesterday and before', () => {
  now(2026, 3, 5, 10)
  const times = [at(2026, 3, 5, 23, 7), at(2026, 3, 5), at(2026, 3, 4, 23, 59, 59), at(2026, 3, 3, 9, 7), 0]
  expect(times.map(DateTool.fnTime)).toEqual(['今天 23:07', '今天 00:00', '昨天 23:59', '03-03 09:07', ''])
})

// Upper limits are inclusive and the figures are rounded: 90 seconds are 1.5 minutes and show as
// 2, a full hour still shows as 60 minutes, and one millisecond more switches to hours. A time in
// the future reads as "just now".
test('the age of a time', () => {
  now(2026, 3, 25, 9, 7)
  const second = 1000
  const hour = 3600 * second
  const ages = [-hour, 60 * second, 61 * second, 90 * second, hour, hour + 1, 25 * hour, 15 * 24 * hour]
  expect(ages.map((age) => DateTool.getBeforeTime(Date.now() - age))).toEqual([
    '刚刚',
    '刚刚',
    '1分钟前',
    '2分钟前',
    '60分钟前',
    '1小时前',
    '1天前',
    '15天前',
  ])
  // Past 15 days the date appears without leading zeros, and the year is added only for times
  // before the current year.
  expect(DateTool.getBeforeTime(at(2026, 3, 5, 9, 7))).toBe('3-5 9:7')
  expect(DateTool.getBeforeTime(at(2025, 12, 31, 23, 0))).toBe('2025-12-31 23:0')
  expect(DateTool.getBeforeTime(null)).toBe('')
})

// The hour divided by 6 picks the text: 18 gives index 3, while 24 gives 4, which lies past the
// list and yields an empty text, as does a text without a number.
test('the part of the day', () => {
  const clocks = ['00:00', '05:59', '06:00', '12:00', '18:00', '23:59', '24:00', '']
  expect(clocks.map(DateTool.getTimeSolt)).toEqual(['凌晨', '凌晨', '上午', '下午', '晚上', '晚上', '', ''])
})
