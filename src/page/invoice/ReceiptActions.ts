/*
 * Holds the actions around invoices on account: opening one, loading the two lists, and handing
 * the use of one to colleagues. The loading and sending actions return thunks, so no request goes
 * out before the dispatch. Results either go into the store through slicePage or straight to the
 * screen that was passed in, by navigation or by its authDetail pop-up. Handing over ends by
 * loading the first list again.
 */
import { ask, askRows, readErrors } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { grows, submitOnce } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { Person } from '@/service/endpoints/approvalApi'
import type { AuthedPerson, ReceiptDetail } from '@/service/endpoints/receiptApi'
import type { Receipt, ReceiptItem } from '@/service/receiptItem'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { newList } from '@/store/pagedSlice'
import type { ClaimForm } from './wizard/ClaimEntrySheet'

/**
 * Builds an action creator from a function that opens a page. Both creators made with it send the
 * same request and differ only in the page that receives the result.
 */
const opens =
  (open: (navigation: Screen['navigation'], params: Opened) => void) =>
  (id: Id, type: string, navTitle: string, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.invoiceApprovalDetail(undefined, `${id}/audit`), {
      ...readErrors,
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

/** Opens a form with an invoice that is on account; nobody can change it there. */
export const openWithInvoice =
  (id: Id, form: ClaimForm, screen: Pick<Screen, 'navigation'>, more: object = {}): Thunk =>
  () =>
    ask(() => Api.invoiceApprovalDetail(undefined, `${id}/audit`), {
      ...readErrors,
      done({ receipt, documents }, msg) {
        // A reply can come without a receipt. Its message is shown then, and no form opens.
        if (!receipt) return Tool.showToast(msg)
        // Brings the reply into the shape of a newly entered item: the documents move into the
        // receipt, as an empty list if there are none, and readonly marks it as fixed.
        const entry: ReceiptItem = {
          receipt: { ...receipt, documents: documents ?? [] },
          resource: null,
          readonly: true,
        }
        // The form expects a list, even for one invoice. As more is spread last, a hasSelectBill
        // in it would replace this entry.
        screen.navigation.push(form, { hasSelectBill: [entry], ...more })
      },
    })

/** Loads the invoices that the user has filed or was handed. */
export const getInvoiceList =
  (page: number, held: Receipt[]): Thunk =>
  () =>
    loadPage({ page, held, into: slicePage('GetInvoiceList'), ask: (paging) => Api.getInvoiceList(paging) })

export const setInvoiceListFooter = (showFoot: FootState) => ({ type: ActionTypes.SetInvoiceListFooter, showFoot })

/** Loads the invoices that can still be used; a claim takes only those that the company has to pay. */
export const getHasInvoiceList =
  (page: number, held: Receipt[], form: string): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetHasInvoiceList'),
      // Only the form NewMultipleExpense narrows the request by property; every other value of
      // form leaves it empty.
      ask: (paging) =>
        Api.getHasInvoiceList({
          ...paging,
          property: form === 'NewMultipleExpense' ? Constants.Invoice_Property_IN : '',
        }),
    })

export const setHasInvoiceListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetHasInvoiceListFooter,
  showFoot,
})

/**
 * Uses the action type GetHasInvoiceListError to empty the list. Type and invoiceList stand after
 * the spread, so nothing in newList can override them.
 */
export const reSetHasInvoiceList = () => ({
  ...newList,
  type: ActionTypes.GetHasInvoiceListError,
  invoiceList: [],
})

/** Hands the use of an invoice to colleagues. */
export const invoiceAuthed =
  (receiptId: Id, people: readonly Person[], screen: Pick<Screen, 'dispatch' | 'navigation'>): Thunk =>
  () => {
    // One record per colleague: receipt 3 and a person with id 7 give receiptId 3 and empId 7,
    // with the name under emp.
    const authes = people.map(({ id, name }) => ({ receiptId, emp: name, empId: id }))
    // Page 1 with no held rows starts the list afresh instead of adding to it.
    const refresh = () => void screen.dispatch(getInvoiceList(1, []))
    // Tells submitOnce which invoice is concerned and how to look for the effect of the request:
    // watch counts the people it is handed to, and missing data counts as 0.
    const place = {
      name: '发票列表',
      records: [receiptId],
      watch: grows(async () => (await Api.getAuthedObject(undefined, `${receiptId}/auth`)).data?.length ?? 0),
      refresh,
    }
    return ask(() => submitOnce(screen, place, Api.invoiceAuthed, { authes }), {
      failed: '转交失败',
      // The list is asked for again before the picker closes, as the hand-over changes what its
      // row offers.
      done() {
        refresh()
        screen.navigation.goBack()
      },
    })
  }

/** Shows to whom the use of an invoice was handed. */
export const getAuthedObject =
  (id: Id, screen: { authDetail: { show(people: AuthedPerson[]): void } }): Thunk =>
  () =>
    askRows(
      () => Api.getAuthedObject(undefined, `${id}/auth`),
      '未获取相关信息',
      (people) => screen.authDetail.show(people),
      { failed: '获取转交对象失败' },
    )
