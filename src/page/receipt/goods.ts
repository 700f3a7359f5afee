import type { InvoiceProduct } from '@/service/receiptItem'
import { Tool } from '@/service/Tool'

/** A line of which neither the name nor the amount was given counts as nothing. */
export const filledLines = (items: readonly InvoiceProduct[] = []) =>
  items.filter(({ name, totalPrice }) => !Tool.isEmptyString(name) || !!Number(totalPrice))

/** What has to be said about lines that are sent. */
export const goodsChecks = (goods: readonly InvoiceProduct[], noAmount: (place: number) => string) =>
  goods.flatMap(({ name, totalPrice }, index) => [
    [Tool.isEmptyString(name), `第${index + 1}个商品，货物或应税劳务名称为空`] as const,
    [!Number(totalPrice), noAmount(index + 1)] as const,
  ])
