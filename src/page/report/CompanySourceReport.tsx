import { Constants } from '@/service/Constants/Constants'
import { sourceReport } from './CompanySourceReportActions'
import { sourceTabs } from './KindTabs'
import { ReportPage } from './ReportPage'

/** The company's income and expense by applicant, organization or counterparty. */
export const CompanySourceReport = () => (
  <ReportPage
    title="企业收支来源报表"
    reportType={Constants.Report_Company_Source}
    kinds={sourceTabs}
    reportOf={sourceReport}
  />
)
