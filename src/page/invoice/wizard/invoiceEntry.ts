import type { ReceiptItem } from '@/service/receiptItem'

/**
 * An invoice in a wizard. Its key never changes: what is chosen, uploaded or answered late belongs to the invoice, not
 * to its place in the list.
 */
export type InvoiceEntry = ReceiptItem & { readonly key: number }

let last = 0

export const keyed = <Item extends object>(item: Item) => ({ ...item, key: ++last })
