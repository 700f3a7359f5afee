/*
 * Ranks the parts of one project's money, using the same paged request as the list on the
 * project's detail page.
 */
import { RankingPage } from '@/page/report/RankingPage'
import { useFigureList } from '@/page/report/useFigureList'
import { Api } from '@/service/Api'
import type { LedgerDetailRow } from '@/service/endpoints/ledgerApi'
import type { LedgerRoutes } from './routes'

/** All parts of a project's money by their amount. */
export function ProjectLedgerRankList() {
  // The project and the direction come from the route and stay fixed; just the paging changes
  // between requests.
  const { list, screen } = useFigureList<LedgerDetailRow, LedgerRoutes['ProjectLedgerRankList']>(
    ({ item, type }) =>
      (paging) =>
        Api.getProjectLederDetailPageList({ type, projId: item.id, ...paging }),
  )
  const { type, item } = screen.params
  // `id` is the project's, not the part's: the document list asks with it and with the title of
  // `part`.
  const open = (part: LedgerDetailRow) =>
    screen.navigation.push('ProjectLedgerRankDetailList', { id: item.id, type, item: part })
  return (
    <RankingPage title="结算排行榜" list={list} placeOf={({ title: name, amount }) => ({ name, amount })} open={open} />
  )
}
