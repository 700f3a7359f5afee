/*
 * Shows the company's invoices of one side, incoming or outgoing, with a single component that
 * takes the differences from a `Side`. Choices in either menu are merged into the filters in the
 * screen state, from where the reload reads them. New invoices come in through the bottom button:
 * recognised ones are checked as a batch, while one entered by hand gets a page of its own. A
 * refresh event for invoices reloads the list too.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { WideButton } from '@/component/base/WideButton'
import type { DropMenu } from '@/component/filter/dropMenu'
import { FilterHeader } from '@/component/filter/FilterHeader'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { InvoiceClassifyMenu } from '@/page/receipt/InvoiceClassifyMenu'
import { checkInvoiceBatch } from '@/page/receipt/InvoiceFolderActions'
import { InvoiceWays } from '@/page/receipt/InvoiceWays'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { CorpInvoiceFilters, ReceiptData } from '@/service/endpoints/invoiceApi'
import { newList } from '@/store/pagedSlice'
import { getInvoiceCorpPage } from './CorpInvoiceActions'
import { CorpInvoiceRow } from './CorpInvoiceRow'
import { CorpInvoiceFilterMenu } from './filterMenus'

/** Where the two sides of the company's books differ. */
interface Side {
  /**
   * Also passed to the search, the check and the entry by hand, so that they know which list they
   * serve.
   */
  routeName: 'InvoiceInList' | 'InvoiceOutList'
  /**
   * Sent with each request for the list, stamped on recognised invoices and given to the detail
   * page as `Type`.
   */
  property: string
  title: string
  add: string
  /** What the first load is narrowed by. */
  first: CorpInvoiceFilters
}

/**
 * Names each filter with an empty value on the first load, while the other side sends none.
 */
const incoming: Side = {
  routeName: 'InvoiceInList',
  property: Constants.Invoice_Property_IN,
  title: '进项发票',
  add: '录入进项票',
  first: { status: '', isUsed: '', type: '', minAmount: '', maxAmount: '' },
}
const outgoing: Side = {
  routeName: 'InvoiceOutList',
  property: Constants.Invoice_Property_OUT,
  title: '销项发票',
  add: '录入销项票',
  first: {},
}

/** The invoices that the company got. */
export const InvoiceInList = () => <CorpInvoiceList side={incoming} />
/** The invoices that the company issued. */
export const InvoiceOutList = () => <CorpInvoiceList side={outgoing} />

/**
 * Shared by both sides as a starting point, so it must not be changed in place; `narrow` builds a
 * new filter object instead.
 */
const start = { ...newList, dataList: [] as ReceiptData[], filters: {} as CorpInvoiceFilters }

function CorpInvoiceList({ side: { routeName, property, title, add, first } }: { side: Side }) {
  const [, screen] = useScreen(start)
  const { navigation, dispatch } = screen
  // The menus and the pop-up are opened through these refs, which are null until the first render
  // is done. The header therefore gets functions that read them on demand.
  const filter = useRef<DropMenu>(null)
  const types = useRef<DropMenu>(null)
  const ways = useRef<PopupHandle>(null)

  const { list, reload } = useOwnList<ReceiptData, 'dataList'>(screen, 'dataList', {
    // The first load takes the fixed filters of the side, as the user has not chosen any yet.
    first: () => getInvoiceCorpPage(1, [], property, first, screen),
    // Reads the filters when it is called, so a reload after `narrow` already uses the new ones.
    load: (page, held) => getInvoiceCorpPage(page, held, property, screen.state.filters, screen),
    reloadOn: ['Notify_Refresh_Invoice_List'],
  })
  // Merges, so that the two menus do not undo each other: a `minAmount` from the one stays when
  // the other sets a `type`. The state has to be set before the reload, which reads it.
  const narrow = (patch: CorpInvoiceFilters) => {
    screen.setState({ filters: { ...screen.state.filters, ...patch } })
    reload()
  }
  // Works on copies that carry this list's side, replacing any `property` that the recognition may
  // have given.
  const check = (invoices: ReceiptData[]) =>
    checkInvoiceBatch(
      invoices.map((invoice) => ({ ...invoice, property })),
      routeName,
      false,
      Constants.Invoice_Source_DISTINGUISH,
      { navigation },
    )
  return (
    <Page white title={title} bottom={<WideButton title={add} onPress={() => ways.current?.show()} />}>
      <FilterHeader
        menus={[
          ['筛选', () => filter.current!],
          ['分类', () => types.current!],
        ]}
        search={() => navigation.push('SearchResultList', { routeName })}
      />
      <View style={styles.list}>
        <RefreshListView
          {...list}
          renderItem={(invoice) => (
            <CorpInvoiceRow
              itemData={invoice}
              onPress={() => navigation.push('InvoiceDetailPage', { id: invoice.id, Type: property })}
            />
          )}
        />
        <CorpInvoiceFilterMenu ref={filter} searchResult={narrow} />
        <InvoiceClassifyMenu ref={types} searchClassify={(type) => narrow({ type })} />
      </View>
      <InvoiceWays
        ref={ways}
        recognised={(invoices) => dispatch(check(invoices))}
        byHand={() => navigation.push('NewMineReceipt', { isContinueAdd: false, routeName })}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
})
