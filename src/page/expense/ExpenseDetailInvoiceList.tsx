/*
 * Lists the invoices that come in the route's parameters, loads none itself, and dispatches
 * getInvoiceDetail for the card that is pressed.
 */
import { FlatList } from 'react-native'
import { EmptyView } from '@/component/page/EmptyView'
import { Page } from '@/component/page/Page'
import { InvoiceCard } from '@/page/invoice/InvoiceCard'
import { getInvoiceDetail } from '@/page/invoice/ReceiptActions'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ExpenseRoutes } from './routes'

/** The invoices of a claim. */
export function ExpenseDetailInvoiceList() {
  const [, screen] = useScreen<object, ExpenseRoutes['ExpenseDetailInvoiceList']>({})
  // Rows are keyed by their position, which suits a list that does not change while it is shown.
  // flexGrow stretches the content to the height of the list, so that the empty view has room to
  // fill.
  return (
    <Page title="发票列表">
      <FlatList
        data={screen.params.invoiceList ?? []}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: 10 }}
        ListEmptyComponent={<EmptyView style={{ flex: 1 }} />}
        renderItem={({ item }) => (
          <InvoiceCard
            row={item}
            colors={['#f2f5ff', '#f6f7f9']}
            onPress={() => screen.dispatch(getInvoiceDetail(item.id!, Constants.Approval_Mine_Apply, '', screen))}
          />
        )}
      />
    </Page>
  )
}
