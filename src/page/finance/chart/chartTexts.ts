import { toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'

interface Unit {
  unit: '元' | '万元'
  /** An amount in yuan as the chart draws it. */
  plotted(amount: unknown): number
}

const number = (amount: unknown) => Number(amount) || 0

const unitFor = (isLarge: boolean): Unit =>
  isLarge
    ? { unit: '万元', plotted: (amount) => number(amount) / 10_000 }
    : { unit: '元', plotted: (amount) => number(amount) }

/** Curves of assets change their unit at 10,000 yuan. */
export const trendUnit = (amounts: readonly unknown[]) =>
  unitFor(amounts.some((amount) => Math.abs(number(amount)) >= 10_000))

/** Charts of the cash flow change it only above 100,000. */
export const cashFlowUnit = (amounts: readonly unknown[]) =>
  unitFor(amounts.some((amount) => Math.abs(number(amount)) > 100_000))

/** Periods of several years and those of one's own, from the sixth on, name months; the others days. */
export const pointLabel = (time: number, type: number) => Tool.getDate(time, type >= 5 && type <= 7 ? 'yy-MM' : 'MM-dd')

/** "1,500", "0.25": a mark of the axis has no empty decimals. */
export const markText = (value: number) =>
  Math.abs(value) < 1 ? String(value) : toThousands(value).replace(/\.?0+$/, '')
