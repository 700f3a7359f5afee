import { endWaiting } from '@/page/invoicemanage/endWaiting'
import { ask } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { checkBody, saveBody } from './invoiceBody'
import type { Entering, ReceiptRoutes } from './routes'

const noData = '返回数据异常'
export const checkErrors = { needsData: noData, failed: '接口异常' }

/** Nothing leads back into them once their invoices are saved. */
export const entryPages = ['NewMineReceipt', 'ReceiptAddList', 'MineReceipt', 'InvoiceApplyManagerDetail'] as const

/** Invoices of the company's lists belong to one side of its books. */
const properties: Partial<Record<string, string>> = {
  InvoiceInList: Constants.Invoice_Property_IN,
  InvoiceOutList: Constants.Invoice_Property_OUT,
}
export const listProperty = (routeName = '') => properties[routeName]
export const isCompanyList = (routeName?: string) => !!listProperty(routeName)

/** Whoever enters invoices: a page, or a part of one that takes them. */
export type Enterer = Pick<Screen, 'navigation'> & { readonly params?: Entering }

/** Invoices that join those of a list go there; a form in which they were typed closes. */
function join(rows: ReceiptData[], source: string, { navigation, params }: Enterer) {
  if (source === Constants.Invoice_Source_MANUAL) navigation.goBack()
  params?.refreshList?.(rows)
}

/**
 * Has the service check invoices that are not saved yet, and opens the list of them. `routeName` is the page that began
 * to enter them; `isContinueAdd` says that it is such a list itself.
 */
export const checkFolderReceiptBatch =
  (invoices: ReceiptData[], routeName: string, isContinueAdd: boolean, source: string, enterer: Enterer): Thunk =>
  (dispatch) =>
    ask(() => Api.checkFolderReceiptBatch(invoices.map((invoice) => checkBody({ ...invoice, source }))), {
      ...checkErrors,
      done(receiptList) {
        const [first] = receiptList ?? []
        if (!receiptList || !first) return Tool.showToast(noData)
        if (isContinueAdd) return join(receiptList, source, enterer)
        const { navigation, params: { id, refreshList, ...beginning } = {} } = enterer
        if (routeName === 'InvoiceApplyManagerDetail') return dispatch(getInvoiceApplyAgree(id, first, enterer))
        if (routeName === 'Home') navigation.push('ReceiptCheckList', { receiptList })
        else navigation.push('ReceiptAddList', { ...beginning, receiptList, routeName })
        refreshList?.(receiptList)
      },
    })

/** The same for invoices of the company. */
export const checkInvoiceBatch =
  (invoices: ReceiptData[], routeName: string, isContinueAdd: boolean, source: string, enterer: Enterer): Thunk =>
  () =>
    ask(() => Api.checkInvoiceBatch(invoices.map(checkBody)), {
      ...checkErrors,
      done(receiptList) {
        if (!receiptList?.length) Tool.showToast(noData)
        else if (isContinueAdd) join(receiptList, source, enterer)
        else enterer.navigation.push('ReceiptAddList', { receiptList, routeName })
      },
    })

/** The check by the rules of the list that the invoices are for. */
export const checkNewInvoices = (...how: Parameters<typeof checkFolderReceiptBatch>) => {
  const [, routeName] = how
  return (isCompanyList(routeName) ? checkInvoiceBatch : checkFolderReceiptBatch)(...how)
}

/** Asks whether the invoices are real before they are checked. */
export const checkReallyInvoiceBatch =
  (...[invoices, ...how]: Parameters<typeof checkFolderReceiptBatch>): Thunk =>
  (dispatch) =>
    ask(() => Api.checkReallyInvoiceBatch(invoices.map(checkBody)), {
      ...checkErrors,
      done: (rows) => (rows?.length ? dispatch(checkNewInvoices(rows, ...how)) : Tool.showToast(noData)),
    })

type Correcting = Pick<Screen<object, ReceiptRoutes['EditMineReceipt']>, 'navigation' | 'params'>

const checksOne =
  (check: (body: object) => Promise<ApiReply<ReceiptData | null>>) =>
  (invoice: ReceiptData, { navigation, params }: Correcting): Thunk =>
  () =>
    ask(() => check(checkBody(invoice)), {
      ...checkErrors,
      done(row) {
        navigation.goBack()
        params.refreshItem(row!)
      },
    })

/** Checks an invoice that was corrected, and hands it back to its list. */
export const checkFolderReceipt = checksOne((body) => Api.checkFolderReceipt(body))
/** The same for an invoice of the company. */
export const checkInvoiceSimple = checksOne((body) => Api.checkInvoiceSimple(body))

/** Asks whether the corrected invoice is real before it is checked. */
export const checkReallyInvoiceSimple =
  (invoice: ReceiptData, routeName: string | undefined, screen: Correcting): Thunk =>
  (dispatch) =>
    ask(() => Api.checkReallyInvoiceSimple(checkBody(invoice)), {
      ...checkErrors,
      done: (row) => dispatch((isCompanyList(routeName) ? checkInvoiceSimple : checkFolderReceipt)(row!, screen)),
    })

/** Issues an invoice for the application of a colleague. */
export const getInvoiceApplyAgree =
  (id: Id | undefined, invoice: ReceiptData, { navigation }: Enterer): Thunk =>
  () =>
    ask(() => endWaiting(id, 'DONE', navigation, Api.getInvoiceApplyAgree, saveBody(invoice), id), {
      done() {
        navigation.backTo('InvoiceApplyList', entryPages)
        deviceEvents.emit('Notify_Refresh_Invoice_Apply')
      },
    })

/** Refuses to issue the invoice that a colleague asked for. */
export const getInvoiceApplyReject =
  (
    id: Id,
    reason: string,
    { navigation, params }: Pick<Screen<object, { refreshList?: () => void }>, 'navigation' | 'params'>,
  ): Thunk =>
  () =>
    ask(() => endWaiting(id, 'REJECT', navigation, Api.getInvoiceApplyReject, { id, reason }), {
      done() {
        navigation.goBack()
        deviceEvents.emit('Notify_Refresh_Invoice_Apply')
        params.refreshList?.()
      },
    })
