/*
 * Shows invoices that came with the route's parameters, without a request of its own. A tap opens
 * InvoiceDetailPage by id; with this Type and no routeName the invoice appears there without an
 * application and without buttons to decide on it.
 */
import { FlatList, StyleSheet } from 'react-native'
import { EmptyView } from '@/component/page/EmptyView'
import { Page } from '@/component/page/Page'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { CorpInvoiceRow } from './CorpInvoiceRow'
import type { InvoiceManageRoutes } from './routes'

/** The invoices of a record, to be seen. */
export function InvoiceTempList() {
  // A missing receiptList becomes an empty one, so its length can be read and the empty page
  // shown.
  const [{ receiptList }, { navigation }] = useScreen(
    ({ receiptList = [] }: NonNullable<InvoiceManageRoutes['InvoiceTempList']>) => ({ receiptList }),
  )
  return (
    <Page white title="发票列表">
      {receiptList.length ? (
        <FlatList
          data={receiptList}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => (
            <CorpInvoiceRow
              itemData={item}
              onPress={() => navigation.push('InvoiceDetailPage', { id: item.id, Type: Constants.Invoice_Property_IN })}
            />
          )}
        />
      ) : (
        <EmptyView text="暂无订单条目信息" style={styles.none} />
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  none: { flex: 1 },
})
