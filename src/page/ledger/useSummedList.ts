import { useOwnList } from '@/screen/lists'
import { loadPage, overtake, ownPage } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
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

interface Paging {
  pageNum: number
  pageSize: number
}

interface Asking<Sum, Row> {
  askSum(): Promise<ApiReply<Sum | null>>
  askPage(paging: Paging): Promise<ApiReply<Paged<Row> | null>>
}

/** Loads the sum with each first page. One that fails leaves what is on show: a new choice has emptied it before. */
export function useSummedList<Sum, Row>(screen: Screen<SummedList<Sum, Row>>, { askSum, askPage }: Asking<Sum, Row>) {
  const loadSum = () => {
    const isNewest = overtake(screen, 'sum')
    askSum().then(
      ({ data }) => isNewest() && screen.setState({ sum: data ?? null }),
      () => {},
    )
  }
  return useOwnList<Row, 'dataList'>(screen as ListScreen<Row, 'dataList'>, 'dataList', {
    load: (page, held) => () => {
      if (page === 1) loadSum()
      return loadPage({
        ...{ page, held, failure: 'covers', into: ownPage(screen as ListScreen<Row, 'dataList'>, 'dataList') },
        ask: askPage,
      })
    },
  })
}

/** A page with nothing but such a list. `Given` is what it was opened with. */
export function useFigureList<Row, Given>(
  askPage: (given: Given, paging: Paging) => Promise<ApiReply<Paged<Row> | null>>,
) {
  const [, screen] = useScreen<PagedFields & { dataList: Row[] }, Given>({ ...newList, dataList: [] })
  const { list } = useOwnList<Row, 'dataList'>(screen, 'dataList', {
    load: (page, held) => () =>
      loadPage({
        ...{ page, held, failure: 'covers', into: ownPage(screen, 'dataList') },
        ask: (paging) => askPage(screen.params, paging),
      }),
  })
  return { list, screen }
}
