/*
 * Picks a keyword search by the route name that the page was opened with, and shows
 * `NothingToShow` when there is none for it. Each entry of `sources` builds a `KeywordSearchPage`
 * from two parts: a loader that turns page, held rows and keyword into a request, and a renderer
 * that draws a row and opens its detail. Bills of both lists share `billRow`, and both sides of
 * the invoices share `invoicesOf`.
 */
import type { ReactElement } from 'react'
import { KeywordSearchPage } from '@/component/list/KeywordSearchPage'
import type { SearchScreen } from '@/component/list/KeywordSearchPage'
import { NothingToShow } from '@/component/page/PageTrouble'
import { billQuery, getCompanyBillPage, getMineBillPage, noFilters } from '@/page/document/list/BillListActions'
import { BillRow } from '@/page/document/list/BillRow'
import { getInvoiceCorpSearch, getInvoiceRecordCorpList } from '@/page/invoicemanage/CorpInvoiceActions'
import { CorpInvoiceRow } from '@/page/invoicemanage/CorpInvoiceRow'
import { InvoiceApplyRow } from '@/page/invoicemanage/InvoiceApplyRow'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { InvoiceApplication, ReceiptData } from '@/service/endpoints/invoiceApi'
import type { TradeOrder } from '@/service/endpoints/orderApi'
import type { BillListRow } from '@/service/endpoints/tradeApi'
import { getOrderCenterList } from './OrderCenterActions'
import { documentOpener, OrderCenterRow } from './OrderCenterRow'
import type { OrderRoutes } from './routes'

/**
 * Hands `refreshList` on to the detail page as a route parameter, so that the list can be
 * refreshed from there.
 */
const billRow = (row: BillListRow, { navigation }: SearchScreen<BillListRow>, refreshList: () => void) => (
  <BillRow itemData={row} onPress={() => navigation.push('BillDetailPage', { id: row.id, refreshList })} />
)

/** The company's invoices of one side. */
const invoicesOf = (property: string) => () => (
  <KeywordSearchPage<ReceiptData>
    load={(page, held, keyword, screen) => getInvoiceCorpSearch(page, held, property, keyword, screen)}
    renderItem={(invoice, { navigation }) => (
      <CorpInvoiceRow
        itemData={invoice}
        onPress={() => navigation.push('InvoiceDetailPage', { id: invoice.id, Type: property })}
      />
    )}
  />
)

/** By the list that the user came from: what is searched, and how its rows look. */
const sources: Record<string, (() => ReactElement) | undefined> = {
  // The keyword is joined with `noFilters`, so filters set in the list that the user came from
  // don't narrow the search.
  MineBillList: () => (
    <KeywordSearchPage<BillListRow>
      load={(page, held, keyword, screen) => getMineBillPage(page, held, billQuery(noFilters, keyword), screen)}
      renderItem={billRow}
    />
  ),
  CompanyBillList: () => (
    <KeywordSearchPage<BillListRow>
      load={(page, held, keyword, screen) => getCompanyBillPage(page, held, billQuery(noFilters, keyword), screen)}
      renderItem={billRow}
    />
  ),
  // Opening a row is left to `documentOpener`, which needs both the navigation and `refreshList`.
  OrderCenterList: () => (
    <KeywordSearchPage<TradeOrder>
      load={(page, held, keyword, screen) => getOrderCenterList(page, held, billQuery(noFilters, keyword), screen)}
      renderItem={(order, { navigation }, refreshList) => (
        <OrderCenterRow itemData={order} orderDetail={documentOpener(navigation, refreshList)} />
      )}
    />
  ),
  InvoiceInList: invoicesOf(Constants.Invoice_Property_IN),
  InvoiceOutList: invoicesOf(Constants.Invoice_Property_OUT),
  // Here the keyword is an argument of its own beside an empty filter object, where the bill
  // searches fold it into the query. The detail page receives the whole application, not just its
  // id.
  InvoiceApplyList: () => (
    <KeywordSearchPage<InvoiceApplication>
      load={(page, held, keyword, screen) => getInvoiceRecordCorpList(page, held, {}, keyword, screen)}
      renderItem={(receiptData, { navigation }, refreshList) => (
        <InvoiceApplyRow
          itemData={receiptData}
          onClick={() => navigation.push('InvoiceApplyManagerDetail', { receiptData, refreshList })}
        />
      )}
    />
  ),
}

/** Finds the rows of several lists by a keyword. */
export function SearchResultList() {
  // `Partial` because the page may be opened without a route name; the empty key then finds no
  // entry.
  const [, { params }] = useScreen<object, Partial<OrderRoutes['SearchResultList']>>({})
  // The entry is called as a plain function, so only the chosen search is built. A further list
  // needs its key in `sources` to be equal to the `routeName` that its opener passes.
  return sources[params.routeName ?? '']?.() ?? <NothingToShow />
}
