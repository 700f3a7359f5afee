/*
 * Searches the folder by keyword and sends the chosen results into a new document or a write-off.
 * KeywordSearchPage does the loading and lends its rows to the bar at the bottom, while the ticks
 * are kept here so that rows and bar share them. The bar opens InvoiceUseMenu, whose answer starts
 * the next step with this screen.
 */
import { useRef } from 'react'
import { KeywordSearchPage } from '@/component/list/KeywordSearchPage'
import { TickBar } from '@/component/list/TickBar'
import { useTicks } from '@/component/list/useTicks'
import { useScreen } from '@/screen/useScreen'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { isUsedUp } from '@/service/invoiceTemplates'
import { getMineReceiptSearch } from './FolderListActions'
import { startBill, startWriteOff } from './InvoiceSaveActions'
import { InvoiceUseMenu } from './InvoiceUseMenu'
import type { InvoiceUseMenuHandle } from './InvoiceUseMenu'
import { ReceiptFolderRow } from './ReceiptFolderRow'

/** Finds invoices of the folder by a keyword. */
export function SearchReceipt() {
  const [, screen] = useScreen({})
  const uses = useRef<InvoiceUseMenuHandle>(null)
  // Ticks go by id, so an invoice that is loaded again as a new object is still recognised.
  const ticks = useTicks<ReceiptData>(({ id }) => id)
  return (
    <>
      <KeywordSearchPage<ReceiptData>
        load={(page, held, keyword, list) => (dispatch) => {
          // Page 1 begins a new result, be it for another keyword or after a refresh notification,
          // so the old ticks are cleared. Later pages extend the same result and keep them.
          if (page === 1) ticks.set([])
          return dispatch(getMineReceiptSearch(page, held, keyword, list))
        }}
        reloadOn={['Notify_Refresh_Receipt_Folder']}
        renderItem={(invoice) => (
          <ReceiptFolderRow
            item={invoice}
            ticked={ticks.isTicked(invoice)}
            selectItem={() => ticks.tick(invoice)}
            onClick={() => screen.navigation.push('InvoiceDetailPage', { id: invoice.id, Type: invoice.property })}
          />
        )}
        bottom={(rows) => (
          <TickBar
            none="请选择发票"
            rows={rows}
            all={rows.filter((invoice) => !isUsedUp(invoice))}
            ticks={ticks}
            main={['操作', (chosen) => uses.current?.show(chosen)]}
          />
        )}
      />
      <InvoiceUseMenu
        ref={uses}
        toBill={(invoices) => startBill(invoices, screen)}
        toWriteOff={(invoices) => startWriteOff(invoices, screen)}
      />
    </>
  )
}
