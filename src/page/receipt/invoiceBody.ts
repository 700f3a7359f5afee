import type { ReceiptData } from '@/service/endpoints/invoiceApi'

/** Every field of an invoice that is sent, in order, with what stands for an empty one. */
const fields = {
  source: '',
  number: '',
  code: '',
  checkCode: '',
  type: '',
  invoiceStatus: 'NORMAL',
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
} satisfies Partial<ReceiptData>

/** An invoice as the service takes it for a check. What else the app keeps with it stays here. */
export const checkBody = (invoice: ReceiptData) =>
  Object.fromEntries(
    Object.entries(fields).map(([field, empty]) => [field, invoice[field as keyof ReceiptData] || empty]),
  )
