import type { Navigation } from '@/screen/navigation'
import { Constants } from '@/service/Constants/Constants'
import {
  getCompanyBusinessReport,
  getCompanyContractReport,
  getCompanyInvoiceReport,
  getCompanyProjectReport,
  getCompanyPurchaseReport,
} from './CompanyReportActions'
import { getCompanyReportWithSource, getCompanySourceContactList } from './CompanySourceReportActions'
import type { PieQuery } from './reportActions'
import type { ReportSource } from './reportKinds'
import { ReportShareCard } from './ReportShareCard'

const byType = {
  Report_Type_Project: getCompanyProjectReport,
  Report_Type_Contract: getCompanyContractReport,
  Report_Type_Purchase: getCompanyPurchaseReport,
  Report_Type_Business: getCompanyBusinessReport,
  Report_Type_Invoice: getCompanyInvoiceReport,
}

const bySource = (source: ReportSource) =>
  source === Constants.Report_Source_CONTACTS
    ? getCompanySourceContactList
    : (...query: PieQuery) => getCompanyReportWithSource(source, ...query)

export const CompanyReportCard = ({ navigation }: { navigation: Navigation }) => (
  <ReportShareCard
    navigation={navigation}
    title="企业收支占比"
    caption="总金额(元)"
    detailText="查看详情 >>"
    reportType={Constants.Report_Company_Type}
    byType={byType}
    bySource={bySource}
  />
)
