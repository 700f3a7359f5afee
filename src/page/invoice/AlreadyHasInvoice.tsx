import { useEffect } from 'react'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { InvoiceCard } from './InvoiceCard'
import { getHasInvoiceList, openWithInvoice, reSetHasInvoiceList, setHasInvoiceListFooter } from './ReceiptActions'
import type { InvoiceRoutes } from './routes'

/** The invoices on account with which a claim or a write-off can begin. */
export function AlreadyHasInvoice() {
  const [, screen] = useScreen<object, InvoiceRoutes['AlreadyHasInvoice']>({})
  const { dispatch, params } = screen
  const { page, selectedOrder = [], detailFlag = null } = params ?? {}
  const form = page || 'NewMultipleWriteOff'
  useEffect(() => {
    // Claims and write-offs may use other invoices: what one of them left there must not be offered to the other.
    const empty = () => void dispatch(reSetHasInvoiceList())
    empty()
    return empty
  }, [dispatch])
  const { list } = useSliceList('invoiceHasReducer', {
    load: (page, held) => getHasInvoiceList(page, held, form),
    footer: setHasInvoiceListFooter,
  })
  return (
    <Page title="已有发票列表">
      <RefreshListView
        {...list}
        renderItem={(row) => (
          <InvoiceCard
            row={row}
            colors={['white', '#f2f5ff']}
            onPress={() => dispatch(openWithInvoice(row.id!, form, screen, { selectedOrder, detailFlag }))}
          />
        )}
      />
    </Page>
  )
}
