/*
 * Builds daily and weekly cash flow reports from the ledger, the open dues and the account
 * balances. Stored rows hold just the covered days; the figures are worked out on each read, so a
 * later change in the ledger shows in old reports too. The short head serves lists, and the whole
 * report adds rankings, past days and a forecast to it. Single days are passed around as local
 * midnights, which the day arithmetic relies on.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { many } from '../demo'
import { cashAccounts } from './cashAccounts'
import type { Direction, Payment } from './ledger'
import { ledger, nameless, sumOf } from './ledger'
import { dueBetween, duesOf } from './openAmounts'

/** A report remembers only which days it covers, from the start of the first to the end of the last. */
interface CashFlowReport {
  id: number
  weekly: boolean
  start: number
  end: number
}

const dayStart = (daysFromToday: number) => {
  const today = new Date()
  return new Date(today.getFullYear(), today.getMonth(), today.getDate() + daysFromToday).getTime()
}
/** The day that lies some days after another one. */
const shift = (day: number, days: number) => {
  // Counting calendar days instead of adding 86,400,000 ms keeps the result at local midnight when
  // clocks change. The time of day is dropped, so a shift by 0 gives the start of the same day.
  const date = new Date(day)
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days).getTime()
}

/** One for each finished day and week, newest first. */
export const cashFlowReports = collection<CashFlowReport>('cashFlowReport', () => {
  // getDay counts from Sunday as 0, so Monday gives 0 here and Sunday 6.
  const sinceMonday = (new Date().getDay() + 6) % 7
  const covering = (weekly: boolean, from: number, days: number) => ({
    weekly,
    start: dayStart(from),
    end: dayStart(from + days) - 1000,
  })
  // On a Wednesday sinceMonday is 2, so the first week starts 9 days ago and ends with last
  // Sunday. Daily reports must stay in front, yesterday first, because newestReport takes the
  // first row.
  return [
    ...many(23, (index) => covering(false, -1 - index, 1)),
    ...many(10, (index) => covering(true, -sinceMonday - 7 * (index + 1), 7)),
  ]
})

const cents = (amount: number) => Math.round(amount * 100) / 100
const between = (company: Company, start: number, end: number) =>
  ledger.rows(company).filter(({ time }) => time >= start && time <= end)
const moved = (payments: Payment[]) => ({
  income: sumOf(payments.filter(({ type }) => type === 'GAIN')),
  expense: sumOf(payments.filter(({ type }) => type === 'PAY')),
})
const onDay = (company: Company, day: number) => moved(between(company, day, shift(day, 1) - 1))

/** What was paid under each name, the largest sum first. */
function ranked(payments: Payment[], name: (payment: Payment) => string) {
  const groups = new Map<string, Payment[]>()
  for (const payment of payments.filter(({ type }) => type === 'PAY'))
    groups.set(name(payment), [...(groups.get(name(payment)) ?? []), payment])
  return [...groups]
    .map(([title, group]) => ({ title, amount: sumOf(group) }))
    .sort((one, other) => other.amount - one.amount)
}

/** The week of the year, as calendars count it. */
function weekOf(day: number) {
  // The Thursday decides which year a week belongs to, so day has to be a Monday. For Monday 30
  // December 2024 it is 2 January 2025; two days of the year have passed by its end, which rounds
  // up to week 1.
  const thursday = new Date(shift(day, 3))
  return Math.ceil((shift(thursday.getTime(), 1) - new Date(thursday.getFullYear(), 0, 1).getTime()) / 604_800_000)
}

/** What lists and the home page show of a report. */
export function reportHead(company: Company, { id, weekly, start, end }: CashFlowReport) {
  const date = new Date(start)
  const name = weekly ? `第${weekOf(start)}周现金流周报` : `${date.getMonth() + 1}月${date.getDate()}日现金流日报`
  // end lies on the last covered day, so a weekly head shows that Sunday's sums here and the
  // week's sums separately.
  const { income, expense } = onDay(company, shift(end, 0))
  const week = moved(between(company, start, end))
  return {
    id,
    title: name,
    createTime: end + 1000 + 6 * 3_600_000,
    income,
    expense,
    ...(weekly ? { startDay: start, endDay: end } : { day: start }),
    ...(weekly && { incomeWeek: week.income, expenseWeek: week.expense }),
  }
}

export function newestReport(company: Company) {
  const [newest] = cashFlowReports.rows(company)
  if (!newest) return null
  const { id, title, createTime } = reportHead(company, newest)
  return { id, weekly: newest.weekly, title, date: createTime }
}

type Dues = Record<Direction, ReturnType<typeof duesOf>>

/** A day ahead is expected to be like the same days of the four weeks before, with all that falls due on it. */
function expected(company: Company, day: number, reportEnd: number, dues: Dues) {
  // Goes back far enough that the sampled days don't lie after the report's end. The first day
  // ahead is compared with 7, 14, 21 and 28 days before it; the eighth starts at 14, since 7 would
  // still be forecast.
  const weeksBack = Math.floor((day - reportEnd) / 604_800_000) + 1
  const alike = many(4, (index) => onDay(company, shift(day, -7 * (weeksBack + index))))
  const sum = (way: 'income' | 'expense', direction: Direction) => {
    const mean = alike.reduce((all, each) => all + each[way], 0) / alike.length
    // A negative mean counts as zero, so it can't eat into what falls due.
    return cents(Math.max(0, mean) + dueBetween(dues[direction], day, shift(day, 1) - 1))
  }
  return { income: sum('income', 'GAIN'), expense: sum('expense', 'PAY') }
}

export function wholeReport(company: Company, report: CashFlowReport) {
  const { weekly, start, end } = report
  const count = weekly ? 30 : 7
  const next = shift(end, 1)
  const payments = between(company, start, end)
  const dues = { PAY: duesOf(company, 'PAY'), GAIN: duesOf(company, 'GAIN') }
  const predicatedData = many(count, (index) => {
    const day = shift(next, index)
    return { day, ...expected(company, day, end, dues) }
  })
  const all = (way: 'income' | 'expense') => cents(predicatedData.reduce((sum, day) => sum + day[way], 0))
  const [expensePredicated, incomePredicated] = [all('expense'), all('income')]
  // This is the balance at the time of reading, not at the report's end, and overdrawn accounts
  // lower it.
  const balance = cents(cashAccounts.rows(company).reduce((sum, account) => sum + account.balance, 0))
  return {
    ...reportHead(company, report),
    expenseRankData: {
      feeRank: ranked(payments, ({ title }) => title),
      contactRank: ranked(payments, ({ contact }) => contact || nameless),
    },
    occurredData: many(count, (index) => {
      const day = shift(next, index - count)
      return { day, ...onDay(company, day) }
    }),
    predicatedData,
    expensePredicated,
    incomePredicated,
    balance,
    payable: dueBetween(dues.PAY, next, shift(next, count) - 1),
    receivable: dueBetween(dues.GAIN, next, shift(next, count) - 1),
    // Nobody counts on money that may come in.
    financingAdvise: Math.max(0, cents(expensePredicated - balance)),
  }
}
