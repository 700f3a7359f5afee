import { noRanges } from '@/component/filter/FilterMenu'
import type { Ranges } from '@/component/filter/FilterMenu'
import { loadPage, ownPage } from '@/screen/loadPage'
import type { ListScreen, ListNotice } from '@/screen/loadPage'
import { Api } from '@/service/Api'
import type { ApiReply, Id, Paged } from '@/service/ApiReply'
import type { BillListRow, BillQuery, Paging } from '@/service/endpoints/tradeApi'
import type { Thunk } from '@/store/createAppStore'

export interface BillFilters extends Ranges {
  status: string
  templateId: Id
  /** Of orders: whether money goes out or comes in. */
  dealType?: string
}

export const noFilters: BillFilters = { ...noRanges, status: '', templateId: '' }

/** What is not asked for stays away. The filters may be part of a page's state, of which nothing else is sent. */
export const billQuery = (filters: BillFilters, keyword = ''): BillQuery => ({
  status: filters.status || undefined,
  dealType: filters.dealType || undefined,
  minAmount: filters.minAmount || undefined,
  maxAmount: filters.maxAmount || undefined,
  startTime: filters.startTime || undefined,
  endTime: filters.endTime || undefined,
  templateId: filters.templateId,
  keyword,
})

type Rows<Row> = ListScreen<Row, 'dataList'>

/** The loader of a list of documents or of their orders. */
export const narrowedPages =
  <Row>(read: (query: BillQuery & Paging) => Promise<ApiReply<Paged<Row> | null>>, noList: ListNotice = {}) =>
  (page: number, held: Row[], query: BillQuery, screen: Rows<Row>): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: ownPage<Row, 'dataList'>(screen, 'dataList'),
      failure: 'drops',
      empty: { text: '暂无数据' },
      noList: { text: '暂无数据', ...noList },
      ask: (paging) => read({ ...query, ...paging }),
    })

/** Loads the documents that the user filed; for a write-off those alone that have something left. */
export const getMineBillPage = (
  page: number,
  held: BillListRow[],
  query: BillQuery,
  screen: Rows<BillListRow>,
  isWriteOff = false,
) =>
  narrowedPages<BillListRow>((sent) => Api.getMineBillPage({ ...sent, verified: isWriteOff ? false : '' }))(
    page,
    held,
    query,
    screen,
  )

/** Loads the documents of the whole company. */
export const getCompanyBillPage = narrowedPages<BillListRow>((sent) => Api.getCompanyBillPage(sent))
