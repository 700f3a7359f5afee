/*
 * Turns the state of a loaded report into what the pie card draws: the slices as they are, the
 * total as text, and a name and share for each row.
 */
import type { ReactNode } from 'react'
import { shareText } from '@/component/base/share'
import { PieCard } from '@/component/chart/PieCard'
import { toDecimal2 } from '@/service/money'
import type { ReportState } from './reportActions'
import { rowName } from './reportKinds'

interface ReportPieProps {
  report: ReportState
  caption: string
  height: number
  outerRadius?: number
  children?: ReactNode
}

/** A loaded report: the ring with its total, and each row with its share. */
export const ReportPie = ({ report, ...look }: ReportPieProps) => {
  // Names go by the kind and direction that the rows were loaded for. After a failed switch the
  // old rows remain, and the newly chosen kind would not fit them.
  const { pieChartData, totalAmount, reportList, reportOf } = report
  const entries = reportList.map((row) => ({
    name: rowName(reportOf.kind, reportOf.action, row),
    share: shareText(row.sumAmount, totalAmount),
  }))
  return <PieCard {...look} slices={pieChartData} total={toDecimal2(totalAmount)} entries={entries} />
}
