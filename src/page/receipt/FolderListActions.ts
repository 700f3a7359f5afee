import { loadPage, ownPage } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import { Api } from '@/service/Api'
import type { ApiReply, Paged } from '@/service/ApiReply'
import type { FolderQuery, ReceiptData } from '@/service/endpoints/invoiceApi'
import type { Thunk } from '@/store/createAppStore'

type Folder = ListScreen<ReceiptData, 'dataList'>

/** Loads one page of a list of invoices, titles or applications into the page that shows it. A failure empties the list. */
export const loadRows = <Row, Field extends string>(
  field: Field,
  page: number,
  held: Row[],
  screen: ListScreen<Row, Field>,
  ask: (paging: { pageNum: number; pageSize: number }) => Promise<ApiReply<Paged<Row> | null>>,
) =>
  loadPage({
    page,
    held,
    ask,
    into: ownPage<Row, Field>(screen, field),
    failure: 'drops',
    noList: { text: '暂无数据' },
  })

/** Loads the invoices of the user's folder. */
export const getMineReceiptList =
  (page: number, held: ReceiptData[], query: FolderQuery, screen: Folder): Thunk =>
  () =>
    loadRows('dataList', page, held, screen, (paging) => Api.getMineReceiptList({ ...paging, ...query }))

/** Finds them by a keyword. */
export const getMineReceiptSearch =
  (page: number, held: ReceiptData[], param: string, screen: Folder): Thunk =>
  () =>
    loadRows('dataList', page, held, screen, (paging) => Api.getMineReceiptSearch({ ...paging, param }))
