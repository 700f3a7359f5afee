import { ask, reading } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ReceiptDetail } from '@/service/endpoints/receiptApi'
import type { Thunk } from '@/store/createAppStore'

const opens =
  (open: (navigation: Screen['navigation'], params: Opened) => void) =>
  (id: number, type: string, navTitle: string, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.invoiceApprovalDetail(undefined, `${id}/audit`), {
      ...reading,
      done: (approvalDetail) => open(navigation, { type, navTitle, approvalDetail }),
    })

interface Opened {
  type: string
  navTitle: string
  approvalDetail: ReceiptDetail
}

/** The invoice itself. */
export const getInvoiceDetail = opens((navigation, params) => navigation.push('InvoiceDetail', { ...params }))
/** The invoice as it is to be approved. */
export const getInvoiceApproval = opens((navigation, params) => navigation.push('InvoiceApprovalDetail', params))
