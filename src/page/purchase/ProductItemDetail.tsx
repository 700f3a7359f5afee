/*
 * Shows one item of a purchase for reading, a row for each value. The item comes whole with the
 * route params, so nothing is loaded, and only the two amounts are formatted.
 */
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import { toThousands } from '@/service/money'
import type { PurchaseRoutes } from './routes'

/** One thing that is bought. */
export function ProductItemDetail() {
  // The state stays empty: `useScreen` is used for the params alone.
  const [, { params }] = useScreen<object, PurchaseRoutes['ProductItemDetail']>({})
  const { specification, unit, quantity, brand, price, totalPrice, supplier, remark } = params.productItemData
  return (
    <Page title="物资详情" scrolls>
      <FormRow name="物资及规格" value={specification} />
      <FormRow name="单位" value={unit} />
      <FormRow name="数量" value={quantity} />
      <FormRow name="品牌" value={brand} />
      <FormRow name="单价（元）" value={toThousands(price)} />
      <FormRow name="金额（元）" value={toThousands(totalPrice)} />
      <FormRow name="供应商" value={supplier} />
      <FormRow name="备注" value={remark} />
    </Page>
  )
}
