import { writeoffMineBill } from '@/page/document/TradeInstanceActions'
import { ask } from '@/screen/ask'
import { newest, submitOnce } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { deviceEvents } from '@/service/events'
import type { Thunk } from '@/store/createAppStore'
import { saveBody } from './invoiceBody'
import { checkErrors, entryPages } from './InvoiceFolderActions'
import type { Enterer } from './InvoiceFolderActions'
import { sellersOf } from './PayeeQuestion'
import type { PayeeQuestionHandle } from './PayeeQuestion'

/**
 * What the service has made of the rows that a page holds. A second try goes on with it and sends none of them again.
 */
const kept = new WeakMap<ReceiptData, ReceiptData>()

async function keep(
  invoices: readonly ReceiptData[],
  save: (bodies: object[]) => Promise<ApiReply<ReceiptData[] | null>>,
  done: (stored: ReceiptData[]) => unknown,
) {
  const goOn = () => done(invoices.flatMap((invoice) => kept.get(invoice) ?? []))
  const fresh = invoices.filter((invoice) => !kept.has(invoice))
  if (!fresh.length) {
    goOn()
    return
  }
  await ask(() => save(fresh.map(saveBody)), {
    ...checkErrors,
    done(stored) {
      stored?.forEach((row, index) => kept.set(fresh[index]!, row))
      deviceEvents.emit('Notify_Refresh_Receipt_Folder')
      return goOn()
    },
  })
}

type Leaver = Pick<Screen, 'navigation'>

/** Tells that invoices were written off, and leads on. */
type WriteOffPage = Enterer & { submitSucMenu?: { show(text: string): void } }

/** Writes stored invoices off against the entry of a document from which the user came. */
export const writeOffEntry =
  (invoices: ReceiptData[], screen: WriteOffPage, told: string): Thunk =>
  (dispatch) => {
    const { sheetId, sheetItemId } = screen.params ?? {}
    const invoiceIds = invoices.flatMap(({ id }) => id ?? [])
    if (!sheetId || !sheetItemId) return
    return dispatch(writeoffMineBill(sheetId, sheetItemId, invoiceIds, screen, told))
  }

/** The user has read that the invoices are written off. */
export function endWriteOff({ navigation }: Leaver) {
  deviceEvents.emit('Notify_Refresh_Billing_List')
  // The list may be the one in which the document was chosen for these invoices.
  navigation.backTo('MineBillList', entryPages, { isWriteOff: false, invoices: [] })
}

/** The list from which invoices are saved, with what belongs to some of its ways on. */
type Saver = WriteOffPage & { completionAlert?: PayeeQuestionHandle }

/** Saves invoices into the folder and goes on where the user began. */
export const createMineReceipt =
  (invoices: ReceiptData[], routeName: string, screen: Saver): Thunk =>
  (dispatch) =>
    keep(
      invoices,
      (bodies) => Api.createMineReceipt(bodies),
      (stored) => {
        const { navigation, params } = screen
        const handBack = () => params?.setInvoices?.(stored)
        switch (routeName) {
          case 'NewBill':
          case 'EditBill':
            screen.completionAlert?.returnToForm(sellersOf(stored))
            return handBack()
          case 'SelectInvoiceDetail':
            navigation.goBack()
            return handBack()
          case 'MakeNote':
            navigation.backTo(routeName)
            return handBack()
          case 'BillDetailPage':
            return dispatch(writeOffEntry(stored, screen, '核销成功'))
          default:
            navigation.backTo('MineReceipt', entryPages)
        }
      },
    )

const companyListsChanged = () => deviceEvents.emit('Notify_Refresh_Invoice_List')

/** The list of the company in which these invoices stand once they are saved. */
const listOf = (invoices: readonly ReceiptData[]) => {
  const [first] = invoices
  const property = first?.property ?? ''
  return {
    name: property === Constants.Invoice_Property_IN ? '进项发票' : '销项发票',
    watch: newest(
      async (paging) => {
        const { data } = await Api.getInvoiceCorpPage({ ...paging, property, keyword: '' })
        return { data: data && { list: data.list?.map(({ id = 0, ...row }) => ({ ...row, id })) } }
      },
      (row) => invoices.some((invoice) => isLike(row, invoice, 'type', 'number', 'code', 'total')),
    ),
    refresh: companyListsChanged,
  }
}

/** Saves invoices of the company and shows the list in which the first one stands. */
export const createMineReceiptCorp =
  (invoices: ReceiptData[], { navigation }: Leaver): Thunk =>
  () =>
    ask(() => submitOnce(navigation, listOf(invoices), Api.createMineReceiptCorp, invoices.map(saveBody)), {
      failed: '保存失败',
      done(stored) {
        const [first] = (stored as ReceiptData[] | null) ?? invoices
        companyListsChanged()
        navigation.backTo(
          first?.property === Constants.Invoice_Property_IN ? 'InvoiceInList' : 'InvoiceOutList',
          entryPages,
        )
      },
    })

/** Opens the types of documents that can start with stored invoices. */
export const startBill = (invoices: ReceiptData[], { navigation }: Leaver) =>
  navigation.push('SelectBillType', { invoices })
/** Opens the documents against which stored invoices can be written off. */
export const startWriteOff = (invoices: ReceiptData[], { navigation }: Leaver) =>
  navigation.push('MineBillList', { isWriteOff: true, invoices })

/** Stores checked invoices and starts a document with them. */
export const getInvoiceToBill =
  (invoices: ReceiptData[], screen: Leaver): Thunk =>
  () =>
    keep(
      invoices,
      (bodies) => Api.getInvoiceToBill(bodies),
      (stored) => startBill(stored, screen),
    )

/** Stores checked invoices and writes them off against a document. */
export const getInvoiceToWriteoff =
  (invoices: ReceiptData[], screen: Leaver): Thunk =>
  () =>
    keep(
      invoices,
      (bodies) => Api.getInvoiceToWriteoff(bodies),
      (stored) => startWriteOff(stored, screen),
    )
