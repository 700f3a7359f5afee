/*
 * Thunks that load the lists of invoices, titles and applications, decide on waiting invoices, and
 * send, correct or withdraw applications. The loaders hand `loadRows` the page, the rows held so
 * far and the screen's own list, and differ in the request and the key of that list. The writing
 * thunks run inside `ask`, through `submitOnce` or `endWaiting`, and a `done` callback tells the
 * user or leaves the page after a success.
 */
import { loadRows } from '@/page/receipt/FolderListActions'
import { ask } from '@/screen/ask'
import { ownPage } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import { grows, newest, submitOnce } from '@/screen/submitOnce'
import { unseen } from '@/screen/unseen'
import type { Screen } from '@/screen/useScreen'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import type { ApiReply, Id } from '@/service/ApiReply'
import type {
  CorpInvoiceFilters,
  InvoiceApplication,
  InvoiceFilters,
  InvoiceTitle,
  ReceiptApplyData,
  ReceiptData,
  WaitingInvoice,
} from '@/service/endpoints/invoiceApi'
import { leftOf } from '@/service/invoiceTemplates'
import { add } from '@/service/money'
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
      // The keyword comes after the filters, so it is empty whatever they hold; a search has its
      // own request below.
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
      // A search sends no filters, only the side and the keyword.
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
      // The order of the spreads matters: the empty defaults come first, so the service gets all
      // three keys even without a filter. Filters of `{ minAmount: '100' }` send that amount
      // together with an empty `status` and `maxAmount`.
      ask: (paging) =>
        Api.getInvoiceRecordCorpList({ status: '', minAmount: '', maxAmount: '', ...paging, ...filters, keyword }),
    })

/**
 * The little that a sending thunk needs of a screen, so that any screen with such a pop-up will
 * do.
 */
type Sender = { submitSucMenu: { show(text: string): void } }
/**
 * `refreshList` is optional because a route may be opened without a list behind it.
 */
type Refresher = Pick<Screen<object, { refreshList?: () => void }>, 'params'>

const sent = ({ params, submitSucMenu }: Sender & Refresher) => ({
  done() {
    submitSucMenu.show('提交成功')
    params.refreshList?.()
  },
})

/**
 * Builds the thunk of one decision from its request and from `covered`, the figure that grows when
 * this decision has taken effect. That figure is how a decision whose answer was lost is
 * recognised later: for an acceptance, 20 before and 100 after means that it went through. Each
 * decision therefore needs a figure that the opposite decision does not raise.
 */
const decides =
  (decide: (id: Id, entryId: Id) => Promise<ApiReply>, covered: (invoice: ReceiptData) => number) =>
  (id: Id, entryId: Id, screen: Sender & Refresher): Thunk =>
  async () => {
    const refresh = () => screen.params.refreshList?.()
    // Acceptance and refusal share this name and record, so one of them with an unknown outcome
    // holds back the other for the same invoice.
    const place = {
      name: '待确认的发票',
      records: [id],
      watch: grows(async () => {
        const { data } = await Api.getInvoiceDetail(undefined, id)
        // A reply without an invoice must count as unreadable; taken as a figure, it would pass
        // for an invoice with nothing covered.
        if (!data?.invoice) throw new TransportFailure('unreadable')
        return covered(data.invoice)
      }),
      refresh,
    }
    const outcome = await ask(() => submitOnce(screen, place, decide, id, entryId), sent(screen))
    // A colleague may have decided: the list still shows it as waiting.
    if (outcome === 'refused') unseen(refresh)
    return outcome
  }

// A colleague may have decided the other way: what an invoice covers grows with an acceptance alone, and what it has
// left with a refusal.

/** Accepts an invoice for the entry of a document. */
export const getInvoiceUnconfirmAgree = decides(
  (id, entryId) => Api.getInvoiceUnconfirmAgree(undefined, `${id}?sheetId=${entryId}`),
  ({ usedAmount }) => add(usedAmount, 0),
)
/** Refuses it. */
export const getInvoiceUnconfirmReject = decides(
  (id, entryId) => Api.getInvoiceUnconfirmReject(undefined, `${id}?sheetItemId=${entryId}`),
  leftOf,
)

export const addInvoiceInfoApply =
  (application: ReceiptApplyData, screen: Sender): Thunk =>
  () => {
    // A new application has no id to be found by, so the user's own records are compared with it
    // by amount and buyer.
    const watch = newest(Api.getInvoiceRecordList, (row) => isLike(row, application, 'amount', 'buyer'))
    const place = { name: '申请记录', watch, refresh: applicationsChanged }
    return ask(() => submitOnce(screen, place, Api.addInvoiceInfoApply, application), {
      done: () => screen.submitSucMenu.show('提交成功'),
    })
  }

/** Sends an application again that was rejected or withdrawn. */
export const editInvoiceInfoApply =
  (application: ReceiptApplyData & { id: Id }, screen: Sender & Refresher): Thunk =>
  () =>
    ask(
      () => submitOnce(screen, applicationAs('WAITING', application.id), Api.editInvoiceInfoApply, application),
      sent(screen),
    )

/**
 * Withdraws a waiting application, with the id in the query: 7 gives `?id=7`. After a success the
 * page is left first and then the list behind it is refreshed, if the route brought a
 * `refreshList`.
 */
export const withdrawInvoiceInfoApply =
  (
    id: Id,
    { navigation, params }: Pick<Screen<object, { refreshList?: () => void }>, 'navigation' | 'params'>,
  ): Thunk =>
  () =>
    ask(() => endWaiting(id, 'WITHDRAW', navigation, Api.withdrawInvoiceInfoApply, undefined, `?id=${id}`), {
      done() {
        navigation.goBack()
        params.refreshList?.()
      },
    })
