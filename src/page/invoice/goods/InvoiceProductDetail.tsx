/*
 * Shows one goods line, handed over in the route parameters, as rows that can't be edited. It
 * holds no state and loads nothing; a tax rate that is empty or 0 leaves its row blank.
 */
import { Page } from '@/component/page/Page'
import { NothingToShow } from '@/component/page/PageTrouble'
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import { moneyOrNothing } from '@/service/money'
import type { InvoiceRoutes } from '../routes'

/** One goods line of an invoice. */
export function InvoiceProductDetail() {
  const [, screen] = useScreen<object, InvoiceRoutes['InvoiceProductDetail']>({})
  const { productData: line } = screen.params
  // The route can arrive without a line, and `line.name` in the title would then throw.
  if (!line) return <NothingToShow />
  return (
    <Page title={line.name} scrolls>
      <FormRow name="商品名称" value={line.name} />
      <FormRow name="规格型号" value={line.spec} />
      <FormRow name="单位" value={line.unit} />
      <FormRow name="数量" value={line.quantity} />
      <FormRow name="单价" value={moneyOrNothing(line.price)} />
      <FormRow name="金额（元）" value={moneyOrNothing(line.totalPrice)} />
      <FormRow name="税率（%）" value={line.taxRate || ''} />
      <FormRow name="税额（元）" value={moneyOrNothing(line.taxPrice)} />
    </Page>
  )
}
