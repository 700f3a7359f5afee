import { Constants } from '@/service/Constants/Constants'

/** One slice of a pie. */
export interface PieSlice {
  /** The place of its row, from 0. */
  key: number
  /** Its size, never negative. */
  amount: number
  svg: { fill: string }
}

/** Behind the ten colours of the reports stand ten darker ones, for whatever has more entries. */
const colors = [
  ...Constants.Report_ColorArray,
  '#35529b',
  '#3f8f6c',
  '#8752d6',
  '#2c7f9b',
  '#c96a36',
  '#7350cf',
  '#b84840',
  '#1f5363',
  '#b89b00',
  '#cf7383',
]

/** One slice for each amount, in the same order. */
export const pieSlices = (amounts: readonly (number | null | undefined)[]): PieSlice[] =>
  amounts.map((amount, key) => ({
    key,
    amount: Math.abs(Number(amount ?? 0)),
    svg: { fill: colors[key % colors.length]! },
  }))

/** The whole ring that stands for a total of 0. */
export const emptyPie = (fill: string): PieSlice[] => [{ key: 0, amount: 1, svg: { fill } }]
