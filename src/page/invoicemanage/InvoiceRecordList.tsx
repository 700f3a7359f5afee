/*
 * Pages through the user's applications and chooses the next page by status: a rejected or
 * withdrawn one opens in EditInvoiceApply, any other in InvoiceApplyDetail. Both receive the row
 * and this list's reload function.
 */
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { InvoiceApplication } from '@/service/endpoints/invoiceApi'
import { newList } from '@/store/pagedSlice'
import { getInvoiceRecordList } from './CorpInvoiceActions'
import { InvoiceApplyRow } from './InvoiceApplyRow'

/**
 * Typed as string[] so that includes accepts any status, not just these two.
 */
const returned = [Constants.Invoice_Record_REJECT, Constants.Invoice_Record_WITHDRAW] as string[]

/** The user's own applications for invoices. What came back is corrected, the others are looked at. */
export function InvoiceRecordList() {
  const [, screen] = useScreen({ ...newList, recordList: [] as InvoiceApplication[] })
  // Besides the reload handed to the next page, the list listens for the event that
  // applicationsChanged emits, so it also follows changes made elsewhere.
  const { list, reload: refreshList } = useOwnList<InvoiceApplication, 'recordList'>(screen, 'recordList', {
    load: (page, held) => getInvoiceRecordList(page, held, screen),
    reloadOn: ['Notify_Refresh_Invoice_Apply'],
  })
  const open = (receiptData: InvoiceApplication) =>
    screen.navigation.push(returned.includes(receiptData.status ?? '') ? 'EditInvoiceApply' : 'InvoiceApplyDetail', {
      receiptData,
      refreshList,
    })
  return (
    <Page white title="申请记录">
      <RefreshListView {...list} renderItem={(row) => <InvoiceApplyRow itemData={row} onClick={() => open(row)} />} />
    </Page>
  )
}
