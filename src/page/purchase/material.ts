import type { PurchaseItem } from '@/service/endpoints/businessApi'
import { mul, toDecimal2 } from '@/service/money'
import type { Amount } from '@/service/money'
import { Tool } from '@/service/Tool'

/** An item as it is being typed: numbers are what nobody has touched yet. */
export interface TypedItem {
  productName: string
  unit: string
  brand: string
  supplier: string
  remark: string
  quantity: Amount
  price: Amount
}

/** A stored price counts as typed, also when it is 0. */
export const typedItem = (item?: PurchaseItem): TypedItem => ({
  productName: item?.specification ?? '',
  unit: item?.unit ?? '',
  brand: item?.brand ?? '',
  supplier: item?.supplier ?? '',
  remark: item?.remark ?? '',
  quantity: item?.quantity ?? 0,
  price: item ? String(item.price ?? '') : 0,
})

export const itemChecks = ({ productName, unit, price, quantity }: TypedItem) =>
  [
    [Tool.isEmptyString(productName), '请输入名称及规格'],
    [Tool.isEmptyString(unit), '请输入单位'],
    [Tool.isEmptyString(price), '请输入单价'],
    [Tool.isEmptyString(String(quantity)), '请输入数量'],
    [!(Math.ceil(Number(quantity)) >= 1), '数量不能为0'],
  ] as const

export const itemTotal = ({ quantity, price }: TypedItem) => mul(quantity, price)

/** What else a stored item carries stays with it. */
export const itemOf = (typed: TypedItem, stored?: PurchaseItem): PurchaseItem => ({
  ...stored,
  specification: typed.productName,
  unit: typed.unit,
  brand: typed.brand,
  supplier: typed.supplier,
  remark: typed.remark,
  price: typed.price ?? '',
  quantity: toDecimal2(typed.quantity),
  totalPrice: toDecimal2(itemTotal(typed)),
})
