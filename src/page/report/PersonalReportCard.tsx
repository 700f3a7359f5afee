import type { Navigation } from '@/screen/navigation'
import { Constants } from '@/service/Constants/Constants'
import {
  getPersonalBusinessReport,
  getPersonalContractReport,
  getPersonalInvoiceReport,
  getPersonalProjectReport,
  getPersonalPurchaseReport,
} from './PersonalReportActions'
import { ReportShareCard } from './ReportShareCard'

const byType = {
  Report_Type_Project: getPersonalProjectReport,
  Report_Type_Contract: getPersonalContractReport,
  Report_Type_Purchase: getPersonalPurchaseReport,
  Report_Type_Business: getPersonalBusinessReport,
  Report_Type_Invoice: getPersonalInvoiceReport,
}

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
    byType={byType}
  />
)
