import type { Id } from './ApiReply'
import type { Attachment, StoredFile } from './endpoints/fileApi'
import { add, sub } from './money'
import type { Amount } from './money'

/** A goods line of an invoice. */
export interface InvoiceProduct {
  /** Set for a line that is stored. */
  id?: Id
  name?: string
  spec?: string
  unit?: string
  quantity?: Amount
  price?: Amount
  totalPrice?: Amount
  taxRate?: Amount
  taxPrice?: Amount
  /** A stored line that the user has removed. */
  deleted?: boolean
}

/** An invoice that goes through an approval. Times are milliseconds since the epoch. */
export interface Receipt {
  id?: Id
  type: string
  code: string
  number: string
  checkCode?: string
  billingDate: number | null
  /** Date of travel: taxi, train and flight tickets carry it in place of `billingDate`. */
  useDate?: number
  amount: Amount
  taxAmount: Amount
  total?: Amount
  buyer: string
  buyerTin: string
  seller: string
  sellerTin: string
  items?: InvoiceProduct[] | null
  documents?: Attachment[] | null
  remark: string
  fromAddr?: string
  toAddr?: string
  shiftNo?: string
  person?: string
  seatRank?: string
  property?: string
  invoiceStatus?: string
  source?: string
  archived: boolean
  proj?: string
  projId?: Id

  // What only the service says.
  /** The state of its approval. */
  status?: string
  /** What claims and write-offs have used of `total`. */
  verifiedAmount?: number
  /** What those under approval hold of it. */
  verifyingAmount?: number
  /** Its use was handed to colleagues. */
  authed?: boolean
  creator?: string
  creatorId?: Id
  createTime?: number

  // What only this app says.
  /** Ticked in a list that lets invoices be picked together. */
  check?: boolean
  /** Read from a photo. */
  indetify?: boolean
  /** Its card shows a selection box. */
  combine?: boolean
  /** What the authenticity check said: `flag` 0 marks a failed one. */
  flagData?: { flag?: number; [more: string]: unknown } | null
  authenticity?: boolean
  msg?: string
}

/** An invoice with its stored picture, which a hand-entered one lacks. */
export interface ReceiptItem {
  receipt: Receipt
  resource: StoredFile | null
  readonly?: boolean
}

/** A hand-entered invoice before anything is typed. */
export const emptyReceiptItem = (): ReceiptItem => ({
  receipt: {
    archived: false,
    code: '',
    number: '',
    items: [],
    buyer: '',
    buyerTin: '',
    seller: '',
    sellerTin: '',
    billingDate: null,
    taxAmount: '',
    amount: null,
    invoiceStatus: 'NORMAL',
    remark: '',
    fromAddr: '',
    toAddr: '',
    type: '',
    documents: [],
    source: 'MANUAL',
    check: false,
  },
  resource: null,
})

/** These are dated by the journey, and only ever come in. */
export const isTicket = (type: string | undefined) => ['TAXI', 'AIR', 'TRAIN'].includes(type ?? '')

/** The day that stands for the invoice. */
export const dayOf = ({ type, useDate, billingDate }: Pick<Receipt, 'type' | 'useDate' | 'billingDate'>) =>
  (isTicket(type) && useDate) || billingDate

/** What claims and write-offs can still use: nothing that others under approval hold of it. */
export const availableOf = ({ total, verifiedAmount, verifyingAmount }: Partial<Receipt>) =>
  sub(total, add(verifiedAmount, verifyingAmount))

/** What every hand-entered invoice of that type begins with. */
export const startOf = (type: string) => ({
  type,
  ...(isTicket(type) ? { property: 'IN', useDate: Date.now() } : { billingDate: Date.now() }),
  ...(type === 'AIR' && { seatRank: '经济舱' }),
})

/** Starts a hand-entered invoice of that type (an invoice type of `Constants`). */
export function newReceiptItem(type: string): ReceiptItem {
  const item = emptyReceiptItem()
  Object.assign(item.receipt, startOf(type))
  return item
}
