import type { Ref } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { checkFolderReceiptBatch } from './InvoiceFolderActions'
import { InvoiceWays } from './InvoiceWays'
import type { Beginning } from './routes'

interface EntryInvoiceWaysProps {
  ref?: Ref<PopupHandle>
  /** The entry of a document for which they are entered, at the time of the choice. */
  entry: () => Beginning & { routeName: string }
}

/** The ways in which the entry of a document gets invoices. */
export function EntryInvoiceWays({ ref, entry }: EntryInvoiceWaysProps) {
  const [, { navigation, dispatch }] = useScreen({})
  const { Invoice_Source_DISTINGUISH } = Constants
  return (
    <InvoiceWays
      ref={ref}
      recognised={(invoices) => {
        const params = entry()
        const { routeName } = params
        dispatch(
          checkFolderReceiptBatch(invoices, routeName, false, Invoice_Source_DISTINGUISH, { navigation, params }),
        )
      }}
      byHand={() => navigation.push('NewMineReceipt', { isContinueAdd: false, ...entry() })}
      unread={() => navigation.push('NewMineReceipt', { isContinueAdd: false })}
      fromFolder={() => navigation.push('MineReceipt', { isWriteOff: true, ...entry() })}
    />
  )
}
