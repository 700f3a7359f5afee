/*
 * Shows every row of a ranking. The query in the screen's params gives the title, the name and
 * amount of each row, and goes along with the row's name when a tap opens the documents behind it.
 */
import { Constants } from '@/service/Constants/Constants'
import type { ReportItem } from '@/service/endpoints/companyReportApi'
import { RankingPage } from './RankingPage'
import { amountIn, rankTitle, rowName } from './reportKinds'
import type { ReportQuery } from './reportKinds'
import { askRanking, kindOf, openDocuments } from './reportPages'
import { useFigureList } from './useFigureList'

const empty = { text: Constants.Net_Now_NoData }

/** The whole ranking behind a report. */
export function RankingList() {
  const { list, screen } = useFigureList<ReportItem, ReportQuery>(askRanking, empty)
  const query = screen.params
  const kind = kindOf(query)
  // Without a kind there is no telling which field names the row, so the name is empty and the
  // amount below stays undefined.
  const nameOf = (row: ReportItem) => (kind ? rowName(kind, query.action, row) : '')
  return (
    <RankingPage
      title={`${rankTitle(kind, query.action)}榜`}
      // The mark of a pull-down is enough here.
      list={{ ...list, loadingVisible: false }}
      placeOf={(row) => ({ name: nameOf(row), amount: kind && amountIn('ranking', kind, row) })}
      open={(row) => openDocuments(query, nameOf(row), row, screen.navigation)}
    />
  )
}
