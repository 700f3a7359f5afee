/*
 * Sets up the shared report card for the company, handing it loads by type of document and also
 * loads by source, which the personal card does not pass.
 */
import type { Navigation } from '@/screen/navigation'
import { Constants } from '@/service/Constants/Constants'
import { companyReports } from './CompanyReportActions'
import { sourceReport } from './CompanySourceReportActions'
import { ReportShareCard } from './ReportShareCard'

export const CompanyReportCard = ({ navigation }: { navigation: Navigation }) => (
  <ReportShareCard
    navigation={navigation}
    title="企业收支占比"
    caption="总金额(元)"
    detailText="查看详情 >>"
    reportType={Constants.Report_Company_Type}
    byType={companyReports}
    bySource={sourceReport}
  />
)
