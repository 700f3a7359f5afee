/*
 * Gathers in one table what daily and weekly cash flow reports do differently: how they load,
 * which days they cover, their texts, colours and chart. Components take one entry as `kind` and
 * read its keys without asking which of the two it is, so both entries need the same keys, if need
 * be with null as in `note`.
 */
import { DateTool } from '@/service/DateTool'
import type { CashFlowReport } from '@/service/endpoints/cashFlowApi'
import { getCashFlowDailySingle, getCashFlowWeeklySingle } from './CashFlowActions'
import { CashFlowBarChart } from './CashFlowBarChart'
import { CashFlowLineChart } from './CashFlowLineChart'

/** The bounds of days in milliseconds; nothing as long as there is no report. */
export type Period = { startTime: number; endTime: number } | null

/**
 * Takes the bounds as the report gives them; if either is missing or 0 there is no period.
 */
const daysFrom = (first: number | undefined, last: number | undefined): Period =>
  first && last ? { startTime: first, endTime: last } : null

const wholeDay = (day: number | undefined): Period =>
  day ? { startTime: DateTool.getDayStart(day)!, endTime: DateTool.getDayEnd(day)! } : null

/** The day behind the figures of "昨日". */
export const lastDayOf = ({ day, endDay }: CashFlowReport) => wholeDay(day ?? endDay)

/** In what daily and weekly reports differ. */
export const cashFlowKinds = {
  daily: {
    load: getCashFlowDailySingle,
    // Has no fallback to `endDay`, unlike `lastDayOf`: a daily report without `day` has no period.
    periodOf: ({ day }: CashFlowReport) => wholeDay(day),
    title: '现金流日报',
    picture: 'cash_day_top',
    barColour: '#3071FF',
    accent: '#3071FF',
    last: '昨日',
    segments: ['前七日', '未来七日'],
    ahead: '七日内',
    note: '七日内总支出预测值包含七日内到期应付账款。七日内总收入预测值包含七日内 到期应收账款。',
    Chart: CashFlowBarChart,
  },
  weekly: {
    load: getCashFlowWeeklySingle,
    periodOf: ({ startDay, endDay }: CashFlowReport) => daysFrom(startDay, endDay),
    title: '现金流周报',
    picture: 'cash_week_top',
    barColour: '#ff9143',
    accent: '#FE6255',
    last: '上周',
    segments: ['前30日', '未来30日'],
    ahead: '30日内',
    note: null,
    Chart: CashFlowLineChart,
  },
} as const

/**
 * Derived from the table, so a changed entry changes the type with it.
 */
export type CashFlowKind = (typeof cashFlowKinds)[keyof typeof cashFlowKinds]
