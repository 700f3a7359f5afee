import type { Id } from '@/service/ApiReply'
import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import type { ShopOrder, TravelOrder } from '@/service/endpoints/shopApi'

/** What the pickers of records take that a document can import. */
export interface ImportParams<Row> {
  /** Also a row that has been used may be ticked. */
  inform?: boolean
  /** Ticked at first. */
  detailIdList?: Id[]
  /** The form has these elsewhere: they are used. */
  heldIds?: Id[]
  selectDetail(rows: Row[]): void
}

export interface NotebookRoutes {
  /** Without `notFromCreateOrder` it opens on the trips. */
  AccountBook: { notFromCreateOrder?: boolean } | undefined
  FeedList: ImportParams<FeeDiary>
  ShopOrderList: ImportParams<ShopOrder>
  /** With `isEdit` it changes the record; `saved` hears of every record that was filed or changed. */
  MakeNote: { item?: FeeDiary; isEdit?: boolean; saved?: () => void } | undefined
  TravelOrderList: ImportParams<TravelOrder>
  FeedDetail: { item: FeeDiary }
  TravelOrderDetail: { orderDetail?: TravelOrder }
  TravelOrderDetailWeb: { url?: string } | undefined
}

declare module '@/service/routes' {
  interface RouteParams extends NotebookRoutes {}
}
