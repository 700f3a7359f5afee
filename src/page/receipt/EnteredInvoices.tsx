/*
 * Wraps the page of checked invoices with a button that adds more and another that takes chosen
 * ones out. Recognised invoices pass through a check first, those entered by hand through their
 * own page, and both are given `refreshList` to put the results into this list. The list itself is
 * the `receiptList` in the state of the screen that the caller passes in.
 */
import { useRef } from 'react'
import type { ReactNode } from 'react'
import { NavBarButton } from '@/component/page/NavBarButton'
import type { PopupHandle } from '@/component/popup/Popup'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { Tool } from '@/service/Tool'
import { CheckedInvoices } from './CheckedInvoices'
import { checkNewInvoices, listProperty } from './InvoiceFolderActions'
import { InvoiceWays } from './InvoiceWays'

interface EnteredInvoicesProps {
  screen: Screen<{ receiptList: ReceiptData[] }, unknown>
  routeName: string
  /** The button that adds more. */
  addTitle: string
  save: (chosen: ReceiptData[]) => void
  /** Hears which invoices the user has taken out. */
  removed?: (invoices: ReceiptData[]) => void
  back?: () => void
  children?: ReactNode
}

/** Another photo brings the same invoice again; tickets without a number can't be told apart. */
const isSame = (one: ReceiptData, other: ReceiptData) =>
  !!one.number && one.number === other.number && one.type === other.type && (one.code || '') === (other.code || '')

/** A list of checked invoices that more can join, before the chosen ones are saved. */
export function EnteredInvoices({ screen, routeName, addTitle, save, removed, ...frame }: EnteredInvoicesProps) {
  const ways = useRef<PopupHandle>(null)
  const { navigation, dispatch } = screen
  // Reads the list when invoices arrive, not when the page rendered. Those already listed are
  // dropped and the rest still join: of three with one known, two are appended and the message
  // appears.
  const refreshList = (more: ReceiptData[]) => {
    const { receiptList } = screen.state
    const fresh = more.filter((invoice) => !receiptList.some((listed) => isSame(listed, invoice)))
    if (fresh.length < more.length) Tool.showToast('该发票已在列表中')
    screen.setState({ receiptList: [...receiptList, ...fresh] })
  }
  // Compares by object, not by number, so `chosen` must hold the very objects of the list. The
  // caller hears of them before they leave it.
  const remove = (chosen: ReceiptData[]) => {
    removed?.(chosen)
    screen.setState({ receiptList: screen.state.receiptList.filter((invoice) => !chosen.includes(invoice)) })
  }
  const property = listProperty(routeName)
  // Where the route has a property, each invoice gets it on a copy before the check. The `true`
  // says that adding continues, and `params` carries the way back into this list.
  const check = (invoices: ReceiptData[]) =>
    checkNewInvoices(
      property ? invoices.map((invoice) => ({ ...invoice, property })) : invoices,
      routeName,
      true,
      Constants.Invoice_Source_DISTINGUISH,
      {
        navigation,
        params: { refreshList },
      },
    )
  // `frame` holds `children` too, but the nested elements override a spread `children`, so they
  // are rendered again by hand inside.
  return (
    <CheckedInvoices
      {...frame}
      screen={screen}
      routeName={routeName}
      main={['保存', save]}
      other={['移除', remove]}
      right={
        <NavBarButton white rightFunc={() => ways.current?.show()}>
          {addTitle}
        </NavBarButton>
      }
    >
      {frame.children}
      <InvoiceWays
        ref={ways}
        recognised={(invoices) => dispatch(check(invoices))}
        byHand={() => navigation.push('NewMineReceipt', { isContinueAdd: true, routeName, refreshList })}
      />
    </CheckedInvoices>
  )
}
