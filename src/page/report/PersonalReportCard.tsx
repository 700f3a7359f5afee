/*
 * Sets up the shared report card with the user's own loads by type of document. No loads by source
 * are passed, and folding is handed through from the owner.
 */
import type { Navigation } from '@/screen/navigation'
import { Constants } from '@/service/Constants/Constants'
import { personalReports } from './PersonalReportActions'
import { ReportShareCard } from './ReportShareCard'

interface PersonalReportCardProps {
  navigation: Navigation
  /** Starts unfolded. */
  expand: boolean
  /** The user has unfolded the card. */
  expandReport: () => void
}

export const PersonalReportCard = (props: PersonalReportCardProps) => (
  <ReportShareCard
    {...props}
    title="个人收支占比"
    caption="总金额（元）"
    detailText="查看详情 》"
    reportType={Constants.Report_Personal_Type}
    byType={personalReports}
  />
)
