/*
 * Shows the lines of `screen.params.productList` in their given order and hands a chosen one as a
 * whole object to `InvoiceProductDetail`, so that page needs no lookup by id or place.
 */
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import { toDecimal2 } from '@/service/money'
import type { InvoiceRoutes } from '../routes'

/** The goods lines of an invoice. */
export function InvoiceProductList() {
  const [, screen] = useScreen<object, InvoiceRoutes['InvoiceProductList']>({})
  // The list must be present, while an empty one leaves just the title.
  return (
    <Page title="发票明细" scrolls>
      {screen.params.productList.map((line, index) => (
        <FormRow
          key={index}
          name={line.name}
          value={`￥${toDecimal2(line.totalPrice)}`}
          isArrow
          edit={() => screen.navigation.push('InvoiceProductDetail', { productData: line })}
        />
      ))}
    </Page>
  )
}
