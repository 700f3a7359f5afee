import type { Navigation } from '@/screen/navigation'
import { Constants } from '@/service/Constants/Constants'
import type { ReportItem } from '@/service/endpoints/companyReportApi'
import { directionQuery, kinds } from './reportKinds'
import type { DetailQuery, ReportQuery } from './reportKinds'
import type { Paging } from './useFigureList'

type Split = Pick<DetailQuery, 'reportType' | 'type' | 'source'>

/** What the money of a report is split by; nothing when it wasn't opened with a report that exists. */
export const kindOf = ({ reportType, type, source }: Split) =>
  (reportType === Constants.Report_Company_Source ? source : type) ?? undefined

const whose = (reportType: DetailQuery['reportType']) =>
  reportType === Constants.Report_Personal_Type ? 'own' : 'company'

/** Asks for the places of a ranking. */
export function askRanking({ action, startTime, endTime, ...split }: ReportQuery) {
  const kind = kindOf(split)
  const ask = kind && kinds[kind].ranking[whose(split.reportType)]
  return ask && ((paging: Paging) => ask({ ...directionQuery(kind, action), startTime, endTime, ...paging }))
}

/** Asks for the documents that make up one row of a report. */
export function askDocuments({ action, startTime, endTime, reportItemData: row, ...split }: DetailQuery) {
  const kind = kindOf(split)
  const ask = kind && kinds[kind].documents[whose(split.reportType)]
  if (!ask || !row) return undefined
  const asked = { ...directionQuery(kind, action), ...kinds[kind].selects(row, action), startTime, endTime }
  return (paging: Paging) => ask({ ...asked, ...paging })
}

/** Opens the documents behind a row. */
export const openDocuments = (query: ReportQuery, navTitle: string, row: ReportItem, { push }: Navigation) =>
  push(query.reportType === Constants.Report_Personal_Type ? 'PersonalReportDetail' : 'CompanyReportDetail', {
    ...query,
    navTitle,
    reportItemData: row,
  })
