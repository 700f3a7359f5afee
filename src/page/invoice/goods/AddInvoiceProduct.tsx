/*
 * Edits one goods line of an invoice and gives it back through getProduct when the user leaves.
 * There is no save button: going back runs leave, which checks the line, closes the page and
 * reports the product. While the user types, all fields are held as text, and quantity and price
 * together set the total.
 */
import { View } from 'react-native'
import { afterEditing } from '@/component/base/editing'
import { Page } from '@/component/page/Page'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { mul, toDecimal2 } from '@/service/money'
import type { InvoiceProduct } from '@/service/receiptItem'
import { Tool } from '@/service/Tool'
import type { InvoiceRoutes } from '../routes'
import { orZero } from './moreInfo'

/**
 * These fields are shown as they come, while the amounts below pass through toDecimal2. Together
 * the two lists make up the fields of the form.
 */
const texts = ['name', 'spec', 'unit', 'quantity', 'taxRate'] as const
const amounts = ['price', 'totalPrice', 'taxPrice'] as const
type Field = (typeof texts)[number] | (typeof amounts)[number]
type Line = Record<Field, string>

/**
 * A missing value or a 0 becomes an empty input, so the placeholder shows instead of a zero.
 */
const start = ({ item = {} }: InvoiceRoutes['AddInvoiceProduct']) =>
  Object.fromEntries([
    ...texts.map((field) => [field, String(item[field] || '')]),
    ...amounts.map((field) => [field, Number(item[field]) ? toDecimal2(item[field]) : '']),
  ]) as Line

/** A goods line of an invoice, new or to be changed. It goes back with the user. */
export function AddInvoiceProduct() {
  const [line, screen] = useScreen<Line, InvoiceRoutes['AddInvoiceProduct']>(start)
  const { navigation, params } = screen

  const leave = () => {
    const { name, spec, unit, quantity, price, totalPrice, taxRate, taxPrice } = screen.state
    // An empty total and a total of 0 both count as no amount.
    const [noName, noAmount] = [Tool.isEmptyString(name), !Number(totalPrice)]
    // Name and amount go together: one without the other keeps the user here with a message. Both
    // missing is allowed.
    const complete = passes([
      [noName && !noAmount, '请输入商品或服务名称'],
      [noAmount && !noName, '请输入金额'],
    ])
    if (!complete) return
    navigation.goBack()
    // With neither name nor amount, getProduct is called without a product, whatever else was
    // filled in.
    if (noName) return params.getProduct()
    // A changed line keeps its id, and a new one gets an empty id.
    const product: InvoiceProduct = {
      id: params.item?.id ?? '',
      name,
      spec,
      unit,
      quantity,
      price: toDecimal2(price),
      totalPrice,
      taxRate: orZero(taxRate),
      taxPrice: orZero(taxPrice),
    }
    params.getProduct(product)
  }
  const change = (field: Field) => (text: string) => {
    // An input that is only left reports its text again: an amount without a unit price stays.
    if (text === screen.state[field]) return
    screen.setState({ [field]: text })
    // Only these two fields touch the total, so a total typed by hand stands until one of them
    // changes.
    if (field !== 'quantity' && field !== 'price') return
    // Read again after setState, so that the text just typed takes part in the product.
    const { quantity, price } = screen.state
    // A quantity of 3 and a price of 2 give 6. If either is still empty, the total becomes 0 and
    // replaces what stood there.
    screen.setState({ totalPrice: toDecimal2(quantity && price ? mul(quantity, price) : 0) })
  }
  const held = (field: Field) => ({ placeHolder: '请输入', defaultValue: line[field], onChangeText: change(field) })
  return (
    <Page title="添加商品" scrolls back={afterEditing(leave)}>
      <TextInputRow name="商品服务或名称" words {...held('name')} />
      <TextInputRow name="规格型号" words {...held('spec')} />
      <View style={{ height: 5 }} />
      <TextInputRow name="单位" words {...held('unit')} />
      <TextInputRow name="数量" keyboardType="decimal-pad" {...held('quantity')} />
      <AmountInputRow name="单价" {...held('price')} />
      <AmountInputRow name="金额（元）" {...held('totalPrice')} />
      <TextInputRow name="税率（%）" keyboardType="numeric" {...held('taxRate')} />
      <AmountInputRow name="税额" {...held('taxPrice')} />
    </Page>
  )
}
