import { Constants } from './Constants/Constants'
import type { ReceiptApplyData, ReceiptData } from './endpoints/invoiceApi'
import { add, sub } from './money'
import type { Amount } from './money'
import type { InvoiceProduct } from './receiptItem'
import { Tool } from './Tool'

/** The invoices that can be entered by hand, in the order in which they are offered. */
export const InvoiceTypes = [
  { name: '增值税专用发票', value: Constants.Invoice_Type_DEDICATED },
  { name: '增值税普通发票', value: Constants.Invoice_Type_GENERAL },
  { name: '增值税卷票', value: Constants.Invoice_Type_ROLL },
  { name: '出租车票', value: Constants.Invoice_Type_TAXI },
  { name: '火车票', value: Constants.Invoice_Type_TRAIN },
  { name: '定额发票', value: Constants.Invoice_Type_QUOTA },
  { name: '行程单', value: Constants.Invoice_Type_AIR },
  { name: '机打发票', value: Constants.Invoice_Type_PRINTED },
  { name: '客运发票', value: Constants.Invoice_Type_VANSCAR },
  { name: '过路费', value: Constants.Invoice_Type_ROAD },
  { name: '其他票据', value: Constants.Invoice_Type_OTHER },
] as const

export type ManualInvoiceType = (typeof InvoiceTypes)[number]['value']

/**
 * What forms start new records from. Every field that is sent has its place here, with what stands for an empty one.
 */
export const InvoiceTemplates = {
  ReceiptData: {
    source: '',
    number: '',
    code: '',
    checkCode: '',
    type: '',
    invoiceStatus: Constants.Invoice_State_NORMAL,
    property: '',
    abandoned: false,
    amount: '',
    authenticTip: '',
    authenticity: '',
    buyer: '',
    buyerAccount: '',
    buyerExtra: '',
    buyerTin: '',
    seller: '',
    sellerAccount: '',
    sellerExtra: '',
    sellerTin: '',
    deducted: '',
    documents: [],
    items: [],
    person: '',
    shiftNo: '',
    seatRank: '',
    fromAddr: '',
    toAddr: '',
    total: '',
    taxRate: '',
    taxAmount: '',
    billDate: '',
    remark: '',
  } satisfies ReceiptData as ReceiptData,
  ReceiptApplyData: {
    id: '',
    invoiceBillId: '',
    invoiceType: '',
    isTax: false,
    method: '',
    amount: '',
    buyer: '',
    buyerAccount: '',
    buyerExtra: '',
    buyerTin: '',
    buyerType: '',
    seller: '',
    sellerAccount: '',
    sellerExtra: '',
    sellerTin: '',
    addr: '',
    extra: '',
    email: '',
    items: [],
    documents: [],
    remark: '',
  } satisfies ReceiptApplyData as ReceiptApplyData,
  InvoiceTypes,
}

const vatTypes: readonly unknown[] = InvoiceTypes.slice(0, 3).map(({ value }) => value)
/** Only these name both parties in full, with goods lines and a check code. */
export const isVat = (type: string | undefined) => vatTypes.includes(type)

/** A line of goods before anything is typed. */
export const newProduct = (): InvoiceProduct => ({
  id: '',
  name: '',
  spec: '',
  unit: '',
  quantity: '',
  price: '',
  totalPrice: '',
  taxRate: '',
  taxPrice: '',
})

const orZero = (amount?: Amount) => (Tool.isEmptyString(amount) ? 0 : amount)

/** A line as the service takes it: amounts that were left open go as 0. */
export const withZeros = (line: InvoiceProduct): InvoiceProduct => ({
  ...line,
  taxRate: orZero(line.taxRate),
  taxPrice: orZero(line.taxPrice),
  totalPrice: orZero(line.totalPrice),
})

/** An invoice of that type before anything is typed. */
export const newInvoice = (type: string): ReceiptData => ({
  ...InvoiceTemplates.ReceiptData,
  type,
  items: [newProduct()],
})

/** What documents have left of an invoice. */
export const leftOf = ({ total, usedAmount, usingAmount }: ReceiptData) => sub(total, add(usedAmount, usingAmount))

/** It has nothing left that a document could use. */
export const isUsedUp = (invoice: ReceiptData) => !!invoice.used || leftOf(invoice) === 0
