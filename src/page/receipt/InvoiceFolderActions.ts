import { ask } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { checkBody } from './invoiceBody'
import type { InvoicedEntry, InvoiceTaker } from './routes'

/**
 * Has the service check invoices that are not saved yet, and opens the list of them. `routeName` is the page that began
 * to enter them; `isContinueAdd` says that it is such a list itself. A page that adds them to an entry of a document has
 * that entry in its state.
 */
export const checkFolderReceiptBatch =
  (
    invoices: ReceiptData[],
    routeName: string,
    isContinueAdd: boolean,
    source: string,
    { navigation, state, params }: Pick<Screen, 'navigation'> & { readonly state?: InvoicedEntry; params?: unknown },
  ): Thunk =>
  () =>
    ask(() => Api.checkFolderReceiptBatch(invoices.map((invoice) => checkBody({ ...invoice, source }))), {
      failed: '接口异常',
      done(receiptList) {
        if (!receiptList?.length) return Tool.showToast('返回数据异常')
        if (isContinueAdd) return
        const { sheetId, sheetItemId } = state ?? {}
        navigation.navigate(routeName === 'Home' ? 'ReceiptCheckList' : 'ReceiptAddList', {
          ...{ ...(params as InvoiceTaker | undefined), receiptList, routeName, sheetId, sheetItemId },
        })
      },
    })
