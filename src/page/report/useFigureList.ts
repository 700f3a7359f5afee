import { useOwnList } from '@/screen/lists'
import { loadPage, ownPage } from '@/screen/loadPage'
import type { ListNotice } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
import type { ApiReply, Paged } from '@/service/ApiReply'
import { newList } from '@/store/pagedSlice'
import type { PagedFields } from '@/store/pagedSlice'

export interface Paging {
  pageNum: number
  pageSize: number
}

type AskPage<Row> = (paging: Paging) => Promise<ApiReply<Paged<Row> | null>>

interface FigureList<Row> extends PagedFields {
  dataList: Row[]
}

const nothing = { isRefresh: false, loadingVisible: false }

/**
 * A page with nothing but a list of figures. What it asks follows from what it was opened with; with nothing to ask it
 * is empty at once.
 */
export function useFigureList<Row, Given>(asksFor: (given: Given) => AskPage<Row> | undefined, empty?: ListNotice) {
  const [, screen] = useScreen<FigureList<Row>, Given>((given) => ({
    ...newList,
    dataList: [],
    ...(!asksFor(given) && nothing),
  }))
  const { list } = useOwnList<Row, 'dataList'>(screen, 'dataList', {
    load: (page, held) => () => {
      const ask = asksFor(screen.params)
      if (ask) return loadPage({ page, held, ask, empty, failure: 'covers', into: ownPage(screen, 'dataList') })
    },
  })
  return { list, screen }
}
