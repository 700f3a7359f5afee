import { getDate } from './tool/dates'

type Time = number | null | undefined

const minute = 60_000
const hour = 60 * minute
const day = 24 * hour

/** The local instant at which a day begins; months and days outside their range roll over. */
const startOf = (year: number, month: number, date = 1) => new Date(year, month, date).getTime()
const endOf = (year: number, month: number, date: number) => new Date(year, month, date, 23, 59, 59).getTime()

/** The bounds of the period of whole months that ends with the current one. */
function months(count: number) {
  const now = new Date()
  return {
    start: startOf(now.getFullYear(), now.getMonth() - count + 1),
    end: endOf(now.getFullYear(), now.getMonth() + 1, 0),
  }
}

/** The bounds of the period of whole years that ends with the current one. */
function years(count: number) {
  const year = new Date().getFullYear()
  return { start: startOf(year - count + 1, 0), end: endOf(year, 11, 31) }
}

function dayStart(time: number) {
  const date = new Date(time)
  return startOf(date.getFullYear(), date.getMonth(), date.getDate())
}

function dayEnd(time: number) {
  const date = new Date(time)
  return endOf(date.getFullYear(), date.getMonth(), date.getDate())
}

function week() {
  const now = new Date()
  const monday = now.getDate() - ((now.getDay() + 6) % 7)
  return {
    start: startOf(now.getFullYear(), now.getMonth(), monday),
    end: startOf(now.getFullYear(), now.getMonth(), monday + 7) - 100,
  }
}

function AddDays(time: number | Date, count: number): Date {
  const date = new Date(time)
  date.setDate(date.getDate() + count)
  return date
}

/** "今天 09:30", "昨天 09:30", else month, day and time. */
function fnTime(time: Time): string {
  if (!time) return ''
  if (time >= dayStart(Date.now())) return `今天 ${getDate(time, 'hh:mm')}`
  if (time >= dayStart(Date.now() - day)) return `昨天 ${getDate(time, 'hh:mm')}`
  return getDate(time, 'MM-dd hh:mm')
}

/** The part of the day of a clock text such as "06:00". */
function getTimeSolt(text: string | null | undefined): string {
  return ['凌晨', '上午', '下午', '晚上'][Math.floor(parseInt(text ?? '', 10) / 6)] ?? ''
}

/** How long ago it was, up to 15 days; then the date. */
function getBeforeTime(time: Time): string {
  if (!time) return ''
  const age = Date.now() - time
  if (age <= minute) return '刚刚'
  if (age <= hour) return `${Math.round(age / minute)}分钟前`
  if (age <= day) return `${Math.round(age / hour)}小时前`
  if (age <= 15 * day) return `${Math.round(age / day)}天前`
  return getDate(time, time >= years(1).start ? 'M-d h:m' : 'yyyy-M-d h:m')
}

/** Bounds of the usual periods in milliseconds of local time, and short texts of times. */
export const DateTool = {
  getWeekStartTime: () => week().start,
  getWeekEndTime: () => week().end,
  getMonthStartTime: () => months(1).start,
  getMonthEndTime: () => months(1).end,
  getLastThreeMonthStartTime: () => months(3).start,
  getLastThreeMonthEndTime: () => months(3).end,
  getLastSixMonthStartTime: () => months(6).start,
  getLastSixMonthEndTime: () => months(6).end,
  getYearStartTime: () => years(1).start,
  getYearEndTime: () => years(1).end,
  getThreeYearStartTime: () => years(3).start,
  getThreeYearEndTime: () => years(3).end,
  getFiveYearStartTime: () => years(5).start,
  getFiveYearEndTime: () => years(5).end,

  getDayStart: (time: Time) => (time ? dayStart(time) : null),
  getDayEnd: (time: Time) => (time ? dayEnd(time) : null),
  getBeforeDayStartDate: (count: number) => dayStart(Date.now() - count * day),
  getBeforeDayEndDate: (count: number) => dayEnd(Date.now() - count * day),
  AddDays,
  fnTime,
  getTimeSolt,
  getBeforeTime,
}
