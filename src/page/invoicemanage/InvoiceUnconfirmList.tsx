/*
 * Pages through the waiting invoices and opens each in InvoiceDetailPage, where the decision is
 * taken. The Type keeps the application out of view there, and item supplies both the ids to send
 * and the amount to compare.
 */
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { WaitingInvoice } from '@/service/endpoints/invoiceApi'
import { newList } from '@/store/pagedSlice'
import { getInvoiceUnconfirmList } from './CorpInvoiceActions'
import { UnconfirmInvoiceRow } from './CorpInvoiceRow'

/** Invoices that were handed in for documents: the company accepts or refuses each. */
export function InvoiceUnconfirmList() {
  const [, screen] = useScreen({ ...newList, invoiceList: [] as WaitingInvoice[] })
  const { list, reload: refreshList } = useOwnList<WaitingInvoice, 'invoiceList'>(screen, 'invoiceList', {
    load: (page, held) => getInvoiceUnconfirmList(page, held, screen),
  })
  // The detail page compares routeName with exactly this text; under another name it would show no
  // buttons. It calls refreshList when the amount has changed.
  const open = (item: WaitingInvoice) =>
    screen.navigation.push('InvoiceDetailPage', {
      id: item.id,
      Type: Constants.Invoice_Property_IN,
      item,
      routeName: 'InvoiceUnconfirmList',
      refreshList,
    })
  return (
    <Page white title="待确认的发票">
      <RefreshListView
        {...list}
        renderItem={(item) => <UnconfirmInvoiceRow itemData={item} onClick={() => open(item)} />}
      />
    </Page>
  )
}
