/*
 * Turns the chosen filters into a query and loads pages of documents with it, either the user's
 * own or the company's. Both loaders come from loads and differ in the request they send; the rows
 * end up in the dataList of the screen that asked.
 */
import { noRanges } from '@/component/filter/FilterMenu'
import type { Ranges } from '@/component/filter/FilterMenu'
import { loadPage, ownPage } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import { Api } from '@/service/Api'
import type { BillListRow, BillQuery } from '@/service/endpoints/tradeApi'
import type { Thunk } from '@/store/createAppStore'

export interface BillFilters extends Ranges {
  status: string
  templateId: number | ''
}

export const noFilters: BillFilters = { ...noRanges, status: '', templateId: '' }

/** What is not asked for stays away. */
export function billQuery({ templateId, ...narrowing }: BillFilters, keyword = ''): BillQuery {
  // Drops every falsy value: a status of '' leaves no key, while 'X' would be sent as it is.
  // templateId and keyword are added afterwards and go along even when empty.
  const asked = Object.fromEntries(Object.entries(narrowing).filter(([, value]) => value))
  return { ...asked, templateId, keyword }
}

type Rows = ListScreen<BillListRow, 'dataList'>

/**
 * Takes the request first and the page, held rows, query and screen later.
 */
const loads =
  (read: typeof Api.getCompanyBillPage) =>
  (page: number, held: BillListRow[], query: BillQuery, screen: Rows): Thunk =>
  () =>
    loadPage({
      ...{ page, held, into: ownPage<BillListRow, 'dataList'>(screen, 'dataList'), failure: 'drops' },
      ...{ empty: { text: '暂无数据' }, noList: { text: '暂无数据' } },
      // The paging comes last so that it wins over keys of the same name in the query.
      ask: (paging) => read({ ...query, ...paging }),
    })

/** Loads the documents that the user filed; for a write-off those alone that have something left. */
export const getMineBillPage = (
  page: number,
  held: BillListRow[],
  query: BillQuery,
  screen: Rows,
  isWriteOff = false,
) => loads((sent) => Api.getMineBillPage({ ...sent!, verified: isWriteOff ? false : '' }))(page, held, query, screen)

/** Loads the documents of the whole company. */
export const getCompanyBillPage = loads((sent) => Api.getCompanyBillPage(sent!))
