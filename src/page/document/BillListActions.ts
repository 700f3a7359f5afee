import { loadPage, ownPage } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import { Api } from '@/service/Api'
import type { BillListRow, BillQuery } from '@/service/endpoints/tradeApi'
import type { Thunk } from '@/store/createAppStore'

export interface BillFilters {
  status: string
  /** As they were typed. */
  minAmount: string
  maxAmount: string
  /** Any moment of the first and of the last day. */
  startTime: number | null
  endTime: number | null
  templateId: number | ''
}

export const noFilters: BillFilters = {
  ...{ status: '', minAmount: '', maxAmount: '', startTime: null, endTime: null, templateId: '' },
}

/** The first moment of the first day, the last of the last one. What is not asked for stays away. */
export function billQuery({ startTime, endTime, templateId, ...texts }: BillFilters, keyword = ''): BillQuery {
  const typed = Object.fromEntries(Object.entries(texts).filter(([, text]) => text !== ''))
  return {
    ...typed,
    ...(startTime && { startTime: new Date(startTime).setHours(0, 0, 0, 0) }),
    ...(endTime && { endTime: new Date(endTime).setHours(23, 59, 59, 0) }),
    ...{ templateId, keyword },
  }
}

type Rows = ListScreen<BillListRow, 'dataList'>

const loads =
  (read: typeof Api.getCompanyBillPage) =>
  (page: number, held: BillListRow[], query: BillQuery, screen: Rows): Thunk =>
  () =>
    loadPage({
      ...{ page, held, into: ownPage<BillListRow, 'dataList'>(screen, 'dataList'), failure: 'drops' },
      ...{ empty: { text: '暂无数据' }, noList: { text: '暂无数据' } },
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
