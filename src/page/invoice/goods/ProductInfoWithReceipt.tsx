/*
 * Shows one goods line for reading and, on leaving, hands it back through `getProduct` if the
 * caller gave one. The route must bring an `item`, as its fields are taken out at once.
 */
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import { moneyOrNothing, toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { InvoiceRoutes } from '../routes'

/**
 * Applied only on the way back: the rows show an empty tax rate or tax as it came.
 */
const orZero = <Value,>(value: Value) => (Tool.isEmptyString(value) ? '0' : value)

/** A goods line of an invoice that may not be changed. */
export function ProductInfoWithReceipt() {
  const [, screen] = useScreen<object, InvoiceRoutes['ProductInfoWithReceipt']>({})
  const { item, getProduct } = screen.params
  const { name, spec, unit, quantity, price, totalPrice, taxRate, taxPrice } = item
  const leave = () => {
    screen.navigation.goBack()
    // A nameless line whose amount is 0, empty or not a number goes back as `undefined`. A name or
    // an amount such as 12.5 is enough to keep it.
    const isNothing = Tool.isEmptyString(name) && !Number(totalPrice)
    getProduct?.(isNothing ? undefined : { ...item, taxRate: orZero(taxRate), taxPrice: orZero(taxPrice) })
  }
  return (
    <Page title="商品明细" scrolls back={leave}>
      <FormRow name="商品服务或名称" value={name} />
      <FormRow name="规格型号" value={spec} />
      <FormRow name="单位" value={unit} marginTop={5} />
      <FormRow name="数量" value={quantity} />
      <FormRow name="单价" value={moneyOrNothing(price)} />
      <FormRow name="金额（元）" value={toDecimal2(totalPrice)} />
      <FormRow name="税率（%）" value={taxRate} />
      <FormRow name="税额" value={taxPrice} />
    </Page>
  )
}
