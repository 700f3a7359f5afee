/*
 * Gives a document page the actions on its entries, together with the pop-ups they need. The page
 * must render the returned pop-ups, since the actions reach the question and the invoice choice
 * through refs that are null until then. Pressing an entry's invoices stores the ids of document
 * and entry in the screen's state. The later steps, which are the write-off and the way of adding
 * an invoice, read the ids from there, so they work on the entry that was pressed last.
 */
import { useRef } from 'react'
import type { ReactNode } from 'react'
import { AlertView } from '@/component/popup/AlertView'
import type { PopupHandle } from '@/component/popup/Popup'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { getRepaymentDetail } from '@/page/payment/repay/RepaymentActions'
import { EntryInvoiceWays } from '@/page/receipt/EntryInvoiceWays'
import { endWriteOff } from '@/page/receipt/InvoiceSaveActions'
import type { InvoicedEntry } from '@/page/receipt/routes'
import type { Binds, Screen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import type { Id } from '@/service/ApiReply'
import type { TradeInstanceItem } from '@/service/endpoints/tradeApi'
import { isRepayable, restOf, takesInvoices } from './entry'
import { openEntryDetail } from './openEntryDetail'
import type { DocumentRoutes } from './routes'
import { writeoffMineBill } from './TradeInstanceActions'
import type { BillState } from './TradeInstanceActions'

/** What the user can do with the entries of a document. */
export interface EntryWork {
  openDetail(item: TradeInstanceItem): void
  openInvoices(item: TradeInstanceItem): void
  openRepayment(id: Id, index: number): void
  mayRepay(item: TradeInstanceItem): boolean
  repay(item: TradeInstanceItem): void
}

/**
 * Goes along with the entry to ReceiptAddList and to the choice of ways, so both are told the same
 * page name.
 */
const routeName = 'BillDetailPage'

export interface EntryParts {
  submitSucMenu: TextPopupHandle
}

/**
 * The screen must carry the submitSucMenu part as well as the state, because the success pop-up
 * below is bound to it and the write-off action receives the whole screen.
 */
type BillScreen = Screen<BillState & InvoicedEntry, DocumentRoutes['BillDetailPage']> & EntryParts & Binds<EntryParts>

/**
 * The work with a document's entries. Its pop-ups belong to the page: a reload draws the cards anew, at any moment, and
 * what is under way goes on.
 */
export function useEntryWork(screen: BillScreen): { work: EntryWork; popups: ReactNode } {
  const question = useRef<TextPopupHandle>(null)
  const ways = useRef<PopupHandle>(null)
  const userId = useUser().id
  const { navigation, params, dispatch } = screen

  const work: EntryWork = {
    openDetail: (item) => openEntryDetail(item, navigation),
    // The order of the cases matters. A write-off comes first, so it asks its question whatever
    // the entry already holds. Next, an entry that takes no invoices only has its present ones
    // listed. Of the rest, one with two receipts opens ReceiptAddList with both, and one with none
    // gets the choice of ways. Without a loaded bill nothing happens.
    openInvoices(item) {
      const { billData } = screen.state
      if (!billData) return
      const receiptList = item.invoices ?? []
      const entry = { sheetId: billData.id, sheetItemId: item.id }
      // Stored before a pop-up opens, because writeOff and chosenEntry take the ids from the state
      // and not from an argument.
      screen.setState(entry)
      if (params.isWriteOff) question.current?.show()
      else if (!takesInvoices(billData, item)) navigation.push('InvoiceTempList', { receiptList })
      else if (receiptList.length) navigation.push('ReceiptAddList', { receiptList, routeName, ...entry })
      else ways.current?.show()
    },
    openRepayment: (id, index) => void dispatch(getRepaymentDetail(id, index, screen)),
    // False until the bill is there, and also when the page was opened with the route name
    // Approval, whatever the entry itself would permit.
    mayRepay(item) {
      const { billData } = screen.state
      return params.routeName !== 'Approval' && !!billData && isRepayable(billData, item, userId)
    },
    repay: (item) =>
      navigation.push('NewRepayment', {
        sheetId: screen.state.billData?.id,
        detailData: item,
        noVerifiedAmount: restOf(item),
      }),
  }

  // A function and not a value: it reads the state when it is called, so the pop-up gets the entry
  // pressed last and not the one of an earlier render.
  const chosenEntry = () => {
    const { sheetId, sheetItemId } = screen.state
    return { sheetId, sheetItemId, routeName }
  }
  const writeOff = () => {
    question.current?.hide()
    const { sheetId, sheetItemId } = screen.state
    // Invoices without an id drop out, as flatMap flattens the empty array away: ids 4, undefined
    // and 7 become [4, 7].
    const invoiceIds = (params.invoices ?? []).flatMap(({ id }) => id ?? [])
    // Nothing is sent unless openInvoices has stored both ids.
    if (sheetId && sheetItemId) void dispatch(writeoffMineBill(sheetId, sheetItemId, invoiceIds, screen))
  }

  const popups = (
    <>
      <AlertView ref={question} message="是否用选择的发票核销该单据条目？" save={writeOff} />
      <SubmitSuccessPopup ref={screen.part('submitSucMenu')} backWithSuc={() => endWriteOff(screen)} />
      <EntryInvoiceWays ref={ways} entry={chosenEntry} />
    </>
  )
  return { work, popups }
}
