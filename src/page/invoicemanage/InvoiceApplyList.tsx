/*
 * Lists the company's applications, with a filter menu and a search that opens its own page. The
 * chosen filters live in the screen state, and a reload reads them from there. Pressing a row
 * passes the whole row to the detail page, which needs its id and its status.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { DropMenu } from '@/component/filter/dropMenu'
import { FilterHeader } from '@/component/filter/FilterHeader'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import type { InvoiceApplication, InvoiceFilters } from '@/service/endpoints/invoiceApi'
import { newList } from '@/store/pagedSlice'
import { getInvoiceRecordCorpList } from './CorpInvoiceActions'
import { InvoiceApplyMenu } from './filterMenus'
import { InvoiceApplyRow } from './InvoiceApplyRow'

/**
 * Starts without filters; the request then fills in empty values itself.
 */
const start = { ...newList, dataList: [] as InvoiceApplication[], filters: {} as InvoiceFilters }

/** The applications for invoices of the whole company, for those who issue them. */
export function InvoiceApplyList() {
  const [, screen] = useScreen(start)
  const { push } = screen.navigation
  const filter = useRef<DropMenu>(null)
  const { list, reload } = useOwnList<InvoiceApplication, 'dataList'>(screen, 'dataList', {
    // The keyword stays empty here, since searching happens on another page. The filters are read
    // at each call, so a later page is narrowed like the first.
    load: (page, held) => getInvoiceRecordCorpList(page, held, screen.state.filters, '', screen),
    reloadOn: ['Notify_Refresh_Invoice_Apply'],
  })
  // Replaces the filters as a whole, so the menu must hand over all that should apply. They are
  // set before the reload, which reads them from the state.
  const narrow = (filters: InvoiceFilters) => {
    screen.setState({ filters })
    reload()
  }
  return (
    <Page white title="开票申请管理">
      <FilterHeader
        menus={[['筛选', () => filter.current!]]}
        search={() => push('SearchResultList', { routeName: 'InvoiceApplyList' })}
      />
      <View style={styles.list}>
        <RefreshListView
          {...list}
          renderItem={(row) => (
            // The list hears itself of what becomes of an application.
            <InvoiceApplyRow itemData={row} onClick={() => push('InvoiceApplyManagerDetail', { receiptData: row })} />
          )}
        />
        <InvoiceApplyMenu ref={filter} searchResult={narrow} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
})
