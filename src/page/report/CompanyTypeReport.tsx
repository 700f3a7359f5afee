import { Constants } from '@/service/Constants/Constants'
import { companyReports } from './CompanyReportActions'
import { typeTabs } from './KindTabs'
import { ReportPage } from './ReportPage'

/** The company's income and expense by type of document. */
export const CompanyTypeReport = () => (
  <ReportPage
    title="企业收支类型报表"
    reportType={Constants.Report_Company_Type}
    kinds={typeTabs}
    reportOf={(type) => companyReports[type]}
  />
)
