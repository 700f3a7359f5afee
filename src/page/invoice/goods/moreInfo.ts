import { add, toDecimal2 } from '@/service/money'
import type { Amount } from '@/service/money'
import type { InvoiceProduct, Receipt } from '@/service/receiptItem'

/** The parts of an invoice that don't fit on its card. */
export interface InvoiceMoreInfo {
  buyer: string
  buyerTin: string
  seller: string
  sellerTin: string
  /** Stored lines that were removed stand at the end, marked `deleted`. */
  items: InvoiceProduct[]
  amount: Amount
  taxAmount: Amount
  total: Amount
}

export const moreInfoOf = (receipt: Partial<Receipt> = {}): InvoiceMoreInfo => ({
  buyer: receipt.buyer || '',
  buyerTin: receipt.buyerTin || '',
  seller: receipt.seller || '',
  sellerTin: receipt.sellerTin || '',
  items: receipt.items ?? [],
  amount: receipt.amount || 0,
  taxAmount: receipt.taxAmount || 0,
  total: receipt.total || 0,
})

export const orZero = (amount: Amount) => toDecimal2(amount) || '0'

/** A line as it was read from a photo, with amounts as the forms write them. */
export const recognisedLine = (line: InvoiceProduct): InvoiceProduct => ({
  ...line,
  price: toDecimal2(line.price),
  totalPrice: toDecimal2(line.totalPrice),
  taxPrice: orZero(line.taxPrice),
  taxRate: orZero(line.taxRate),
})

/** What the lines of an invoice come to. */
export function sumsOf(items: readonly InvoiceProduct[]): Pick<InvoiceMoreInfo, 'amount' | 'taxAmount' | 'total'> {
  const amount = items.reduce((sum, { totalPrice }) => add(sum, totalPrice), 0)
  const taxAmount = items.reduce((sum, { taxPrice }) => add(sum, taxPrice), 0)
  return { amount, taxAmount, total: add(amount, taxAmount) }
}
