/*
 * Ties each write-off page to the parameters it is opened with, and adds that table to the shared
 * `RouteParams` by declaration merging.
 */
import type { Id } from '@/service/ApiReply'
import type { WriteOffRecord } from '@/service/endpoints/writeOffApi'
import type { Receipt, ReceiptItem } from '@/service/receiptItem'
import type { ChosenOrder } from './writeOff'

export interface WriteOffRoutes {
  WriteOffList: undefined
  WriteOffDetail: { progressId: Id; approvalDetail: WriteOffRecord }
  /** `hasSelectBill`: the invoices with which the wizard begins. */
  NewMultipleWriteOff: { hasSelectBill?: ReceiptItem[] } | undefined
  /**
   * With `undefined` in the union the page may open without an invoice; the next route insists on
   * one.
   */
  NewWriteOff: { invoiceData?: Receipt } | undefined
  NewWriteOffWithReceipt: { invoiceData: Receipt }
  EidtWriteOff: { detailData: WriteOffRecord; refreshDetail?: () => void }
  /** `hasSelectOrder`: what the form holds already. */
  NoWriteOffOrderList: {
    receiptProperty: string
    hasSelectOrder: readonly ChosenOrder[]
    selectOrder: (orders: ChosenOrder[]) => void
  }
}

declare module '@/service/routes' {
  interface RouteParams extends WriteOffRoutes {}
}
