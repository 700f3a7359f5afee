import { useRef } from 'react'
import type { ReactNode } from 'react'
import { Picture } from '@/assets/common'
import { AlertView } from '@/component/popup/AlertView'
import { IconGridMenu } from '@/component/popup/IconGridMenu'
import type { PopupHandle } from '@/component/popup/Popup'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { InvoicePhoto } from '@/page/invoice/InvoicePhoto'
import { readInvoices } from '@/page/invoice/recognition'
import { getRepaymentDetail } from '@/page/payment/RepaymentActions'
import { checkFolderReceiptBatch } from '@/page/receipt/InvoiceFolderActions'
import type { InvoicedEntry } from '@/page/receipt/routes'
import type { Binds, Screen } from '@/screen/useScreen'
import { useUser, useUserAuthes } from '@/screen/useUser'
import { AuthTool } from '@/service/AuthTool'
import { Constants } from '@/service/Constants/Constants'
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
  openRepayment(id: number, index: number): void
  mayRepay(item: TradeInstanceItem): boolean
  repay(item: TradeInstanceItem): void
}

const routeName = 'BillDetailPage'

export interface EntryParts {
  submitSucMenu: TextPopupHandle
}

type BillScreen = Screen<BillState & InvoicedEntry, DocumentRoutes['BillDetailPage']> & EntryParts & Binds<EntryParts>

/**
 * The work with a document's entries. Its pop-ups belong to the page: a reload draws the cards anew, at any moment, and
 * what is under way goes on.
 */
export function useEntryWork(screen: BillScreen): { work: EntryWork; popups: ReactNode } {
  const question = useRef<TextPopupHandle>(null)
  const ways = useRef<PopupHandle>(null)
  const photo = useRef<PopupHandle>(null)
  const userId = useUser().id
  const mayRead = AuthTool.getReadAuth(useUserAuthes(), 'corpDoc')
  const { navigation, params, later, dispatch } = screen

  const work: EntryWork = {
    openDetail: (item) => openEntryDetail(item, navigation),
    openInvoices(item) {
      const { billData } = screen.state
      if (!billData) return
      const receiptList = item.invoices ?? []
      const entry = { sheetId: billData.id, sheetItemId: item.id }
      screen.setState(entry)
      if (params.isWriteOff) question.current?.show()
      else if (!takesInvoices(billData, item)) navigation.push('InvoiceTempList', { receiptList })
      else if (receiptList.length) navigation.push('ReceiptAddList', { receiptList, routeName, ...entry })
      else ways.current?.show()
    },
    openRepayment: (id, index) => void dispatch(getRepaymentDetail(id, index, screen)),
    mayRepay(item) {
      const { billData } = screen.state
      return mayRead && params.routeName !== 'Approval' && !!billData && isRepayable(billData, item, userId)
    },
    repay: (item) =>
      navigation.push('NewRepayment', {
        ...{ sheetId: screen.state.billData?.id, detailData: item, noVerifiedAmount: restOf(item) },
      }),
  }

  const chosenEntry = () => {
    const { sheetId, sheetItemId } = screen.state
    return { sheetId, sheetItemId, routeName }
  }
  const entries = [
    ['智能录入', 'invoice_scan', () => later(500, () => photo.current?.show())],
    [
      '手动录入',
      'invoice_manual',
      () => later(300, () => navigation.push('NewMineReceipt', { isContinueAdd: false, ...chosenEntry() })),
    ],
    ['发票夹录入', 'invoice_held', () => navigation.push('MineReceipt', { isWriteOff: true, ...chosenEntry() })],
  ] as const
  const writeOff = () => {
    question.current?.hide()
    const { sheetId, sheetItemId } = screen.state
    const invoiceIds = (params.invoices ?? []).flatMap(({ id }) => id ?? [])
    if (sheetId && sheetItemId) void dispatch(writeoffMineBill(sheetId, sheetItemId, invoiceIds, screen))
  }

  const popups = (
    <>
      <AlertView ref={question} message="是否用选择的发票核销该单据条目？" save={writeOff} />
      <SubmitSuccessPopup ref={screen.part('submitSucMenu')} backWithSuc={() => navigation.navigate('MineBillList')} />
      <IconGridMenu
        ref={ways}
        numColumns={3}
        data={entries.map(([name, icon]) => ({ name, icon: <Picture name={icon} width={54} /> }))}
        onClick={(index) => entries[index]?.[2]()}
      />
      <InvoicePhoto
        ref={photo}
        read={readInvoices}
        recognised={(invoices) =>
          dispatch(checkFolderReceiptBatch(invoices, routeName, false, Constants.Invoice_Source_DISTINGUISH, screen))
        }
        byHand={() => later(300, () => navigation.push('NewMineReceipt', { isContinueAdd: false }))}
      />
    </>
  )
  return { work, popups }
}
