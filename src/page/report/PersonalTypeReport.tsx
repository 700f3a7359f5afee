import { Constants } from '@/service/Constants/Constants'
import { typeTabs } from './KindTabs'
import { personalReports } from './PersonalReportActions'
import { ReportPage } from './ReportPage'

/** The user's own income and expense by type of document. */
export const PersonalTypeReport = () => (
  <ReportPage
    title="个人收支报表"
    reportType={Constants.Report_Personal_Type}
    kinds={typeTabs}
    reportOf={(type) => personalReports[type]}
  />
)
