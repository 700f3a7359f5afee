import { loadRows } from '@/page/receipt/FolderListActions'
import { ask } from '@/screen/ask'
import { ownPage } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import { newest, submitOnce, whether } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import type {
  CorpInvoiceFilters,
  InvoiceApplication,
  InvoiceFilters,
  InvoiceTitle,
  ReceiptApplyData,
  ReceiptData,
  WaitingInvoice,
} from '@/service/endpoints/invoiceApi'
import type { Thunk } from '@/store/createAppStore'
import { applicationAs, applicationsChanged, endWaiting } from './endWaiting'

/** Loads the company's invoices of one side, "IN" or "OUT". */
export const getInvoiceCorpPage =
  (
    page: number,
    held: ReceiptData[],
    property: string,
    filters: CorpInvoiceFilters,
    screen: ListScreen<ReceiptData, 'dataList'>,
  ): Thunk =>
  () =>
    loadRows({
      page,
      held,
      into: ownPage(screen, 'dataList'),
      ask: (paging) => Api.getInvoiceCorpPage({ ...paging, property, ...filters, keyword: '' }),
    })

/** Finds them by a keyword. */
export const getInvoiceCorpSearch =
  (
    page: number,
    held: ReceiptData[],
    property: string,
    param: string,
    screen: ListScreen<ReceiptData, 'dataList'>,
  ): Thunk =>
  () =>
    loadRows({
      page,
      held,
      into: ownPage(screen, 'dataList'),
      ask: (paging) => Api.getInvoiceCorpSearch({ ...paging, property, param }),
    })

export const getInvoiceUnconfirmList =
  (page: number, held: WaitingInvoice[], screen: ListScreen<WaitingInvoice, 'invoiceList'>): Thunk =>
  () =>
    loadRows({ page, held, into: ownPage(screen, 'invoiceList'), ask: Api.getInvoiceUnconfirmList })

export const getInvoiceInfoList =
  (page: number, held: InvoiceTitle[], invoiceType: string, screen: ListScreen<InvoiceTitle, 'dataList'>): Thunk =>
  () =>
    loadRows({
      page,
      held,
      into: ownPage(screen, 'dataList'),
      ask: (paging) => Api.getInvoiceInfoList({ ...paging, invoiceType }),
    })

/** Loads the user's own applications. */
export const getInvoiceRecordList =
  (page: number, held: InvoiceApplication[], screen: ListScreen<InvoiceApplication, 'recordList'>): Thunk =>
  () =>
    loadRows({ page, held, into: ownPage(screen, 'recordList'), ask: Api.getInvoiceRecordList })

/** Loads the applications of the whole company. */
export const getInvoiceRecordCorpList =
  (
    page: number,
    held: InvoiceApplication[],
    filters: InvoiceFilters,
    keyword: string,
    screen: ListScreen<InvoiceApplication, 'dataList'>,
  ): Thunk =>
  () =>
    loadRows({
      page,
      held,
      into: ownPage(screen, 'dataList'),
      ask: (paging) =>
        Api.getInvoiceRecordCorpList({ status: '', minAmount: '', maxAmount: '', ...paging, ...filters, keyword }),
    })

type Sender = { submitSucMenu: { show(text: string): void } }
type Refresher = Pick<Screen<object, { refreshList?: () => void }>, 'params'>

const sent = ({ params, submitSucMenu }: Sender & Refresher) => ({
  done() {
    submitSucMenu.show('提交成功')
    params.refreshList?.()
  },
})

/** Whether the invoice still waits for a decision on that entry. */
async function isWaiting(invoiceId: number, entryId: number) {
  const pageSize = 100
  for (let pageNum = 1; ; pageNum++) {
    const rows = (await Api.getInvoiceUnconfirmList({ pageNum, pageSize })).data?.list ?? []
    if (rows.some(({ id, sheetItemId }) => id === invoiceId && sheetItemId === entryId)) return true
    if (rows.length < pageSize) return false
  }
}

const decides =
  (decide: (id: number, entryId: number) => Promise<ApiReply>) =>
  (id: number, entryId: number, screen: Sender & Refresher): Thunk =>
  () => {
    const mark = whether(async () => !(await isWaiting(id, entryId)))
    const place = { name: '待确认的发票', records: [id], mark, refresh: () => screen.params.refreshList?.() }
    return ask(() => submitOnce(screen, place, decide, id, entryId), sent(screen))
  }

/** Accepts an invoice for the entry of a document. */
export const getInvoiceUnconfirmAgree = decides((id, entryId) =>
  Api.getInvoiceUnconfirmAgree(undefined, `${id}?sheetId=${entryId}`),
)
/** Refuses it. */
export const getInvoiceUnconfirmReject = decides((id, entryId) =>
  Api.getInvoiceUnconfirmReject(undefined, `${id}?sheetItemId=${entryId}`),
)

const applications = { name: '申请记录', mark: newest(Api.getInvoiceRecordList), refresh: applicationsChanged }

export const addInvoiceInfoApply =
  (application: ReceiptApplyData, screen: Sender): Thunk =>
  () =>
    ask(() => submitOnce(screen, applications, Api.addInvoiceInfoApply, application), {
      done: () => screen.submitSucMenu.show('提交成功'),
    })

/** Sends an application again that was rejected or withdrawn. */
export const editInvoiceInfoApply =
  (application: ReceiptApplyData & { id: number }, screen: Sender & Refresher): Thunk =>
  () =>
    ask(
      () => submitOnce(screen, applicationAs('WAITING', application.id), Api.editInvoiceInfoApply, application),
      sent(screen),
    )

export const withdrawInvoiceInfoApply =
  (
    id: number,
    { navigation, params }: Pick<Screen<object, { refreshList?: () => void }>, 'navigation' | 'params'>,
  ): Thunk =>
  () =>
    ask(() => endWaiting(id, 'WITHDRAW', navigation, Api.withdrawInvoiceInfoApply, undefined, `?id=${id}`), {
      done() {
        navigation.goBack()
        params.refreshList?.()
      },
    })
