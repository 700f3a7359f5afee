import type { Paging } from '@/page/report/useFigureList'
import { useOwnList } from '@/screen/lists'
import { loadPage, overtake, ownPage } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import type { ApiReply, Paged } from '@/service/ApiReply'
import { newList } from '@/store/pagedSlice'
import type { PagedFields } from '@/store/pagedSlice'

/** A list of figures, and what they come to. */
export interface SummedList<Sum, Row> extends PagedFields {
  /** None as long as nobody has told it. */
  sum: Sum | null
  dataList: Row[]
}

export const newSummedList = { ...newList, loadingVisible: false, sum: null, dataList: [] }

interface Asking<Sum, Row> {
  askSum(): Promise<ApiReply<Sum | null>>
  askPage(paging: Paging): Promise<ApiReply<Paged<Row> | null>>
}

/** Loads the sum with each first page. One that fails leaves what is on show: a new choice has emptied it before. */
export function useSummedList<Sum, Row>(screen: Screen<SummedList<Sum, Row>>, { askSum, askPage }: Asking<Sum, Row>) {
  const loadSum = () => {
    const isNewest = overtake(screen, 'sum')
    askSum().then(
      ({ data }) => {
        if (isNewest()) screen.setState({ sum: data ?? null })
      },
      () => {},
    )
  }
  return useOwnList<Row, 'dataList'>(screen as ListScreen<Row, 'dataList'>, 'dataList', {
    load: (page, held) => () => {
      if (page === 1) loadSum()
      return loadPage({
        page,
        held,
        failure: 'covers',
        empty: { covers: true },
        into: ownPage(screen as ListScreen<Row, 'dataList'>, 'dataList'),
        ask: askPage,
      })
    },
  })
}
