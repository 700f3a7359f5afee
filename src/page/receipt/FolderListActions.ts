import { loadPage, ownPage } from '@/screen/loadPage'
import type { ListScreen, PageLoad } from '@/screen/loadPage'
import { Api } from '@/service/Api'
import type { FolderQuery, ReceiptData } from '@/service/endpoints/invoiceApi'
import type { Thunk } from '@/store/createAppStore'

type Folder = ListScreen<ReceiptData, 'dataList'>

/** Loads one page of a list of invoices, titles or applications. A failure empties the list. */
export const loadRows = <Row>(load: Pick<PageLoad<Row>, 'page' | 'held' | 'into' | 'ask'>) =>
  loadPage({ ...load, failure: 'drops', noList: { text: '暂无数据' } })

/** Loads the invoices of the user's folder. */
export const getMineReceiptList =
  (page: number, held: ReceiptData[], query: FolderQuery, screen: Folder): Thunk =>
  () =>
    loadRows({
      page,
      held,
      into: ownPage(screen, 'dataList'),
      ask: (paging) => Api.getMineReceiptList({ ...paging, ...query }),
    })

/** Finds them by a keyword. */
export const getMineReceiptSearch =
  (page: number, held: ReceiptData[], param: string, screen: Folder): Thunk =>
  () =>
    loadRows({
      page,
      held,
      into: ownPage(screen, 'dataList'),
      ask: (paging) => Api.getMineReceiptSearch({ ...paging, param }),
    })
