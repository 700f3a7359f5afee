/*
 * Lists the documents that make up one part of a project's money, and opens the one that is
 * tapped.
 */
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { openReported } from '@/page/order/orderSource'
import { ReportCard } from '@/page/report/ReportCard'
import { useFigureList } from '@/page/report/useFigureList'
import { Api } from '@/service/Api'
import type { LedgerDocumentRow } from '@/service/endpoints/ledgerApi'
import type { LedgerRoutes } from './routes'

/** The documents behind one part of a project's money. */
export function ProjectLedgerRankDetailList() {
  // The outer function takes the route parameters and returns the loader for a page. A part is
  // asked for by its title together with project and direction, not by an id of its own.
  const { list, screen } = useFigureList<LedgerDocumentRow, LedgerRoutes['ProjectLedgerRankDetailList']>(
    ({ id: projId, type, item: { title = '' } }) =>
      (paging) =>
        Api.getProjectLederRankDetailPage({ type, title, projId, ...paging }),
  )
  // Renamed because each row has a `type` too, which would hide this one in `renderItem`.
  // `openReported` needs both.
  const { item, type: direction } = screen.params
  return (
    <Page title={item.title || '详情'}>
      <RefreshListView
        {...list}
        renderItem={({ id, type, creator, ...document }) => (
          <ReportCard {...document} aside={creator} open={() => openReported(type, id, direction, screen)} />
        )}
      />
    </Page>
  )
}
