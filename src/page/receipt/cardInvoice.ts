/*
 * Converts an invoice card from WeChat into the app's own invoice record. The template in
 * InvoiceTemplates decides which fields exist; each is looked up in user_info, converted to the
 * app's unit where one is listed and filled from the template when it has no value. Type, seller,
 * source and state are set last.
 */
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { InvoiceTemplates } from '@/service/invoiceTemplates'
import { mul } from '@/service/money'
import type { CardInvoice } from '@/service/weChat'

/** The words by which WeChat's kinds of invoices are told apart. The last line that fits counts. */
const types = [
  [['增值税', '专用'], Constants.Invoice_Type_DEDICATED],
  [['增值税', '普通'], Constants.Invoice_Type_GENERAL],
  [['增值税', '卷票'], Constants.Invoice_Type_ROLL],
  [['机打'], Constants.Invoice_Type_PRINTED],
  [['定额'], Constants.Invoice_Type_QUOTA],
  [['火车'], Constants.Invoice_Type_TRAIN],
  [['出租车'], Constants.Invoice_Type_TAXI],
  [['行程单'], Constants.Invoice_Type_AIR],
  [['机动车'], Constants.Invoice_Type_OTHER],
  [['客运'], Constants.Invoice_Type_VANSCAR],
  [['过路费'], Constants.Invoice_Type_ROAD],
] as const

/**
 * A text with 增值税, 普通 and 卷票 fits two lines, and findLast picks the roll invoice because it stands
 * later. The order of the table therefore matters. A text that fits no line counts as OTHER.
 */
const typeOf = (text: string) =>
  types.findLast(([words]) => words.every((word) => text.includes(word)))?.[1] ?? Constants.Invoice_Type_OTHER

/** The fields that WeChat calls otherwise. */
const names: Partial<Record<keyof ReceiptData, string>> = {
  number: 'billing_no',
  code: 'billing_code',
  checkCode: 'check_code',
  amount: 'fee_without_tax',
  taxAmount: 'tax',
  total: 'fee',
  buyer: 'title',
  buyerTin: 'buyer_number',
  buyerExtra: 'buyer_address_and_phone',
  buyerAccount: 'buyer_bank_account',
  sellerTin: 'seller_number',
  sellerExtra: 'seller_address_and_phone',
  sellerAccount: 'seller_bank_account',
  billDate: 'billing_time',
  items: 'info',
  remark: 'remarks',
}

/** WeChat counts in fen and in seconds. */
const units: Partial<Record<string, number>> = { amount: 0.01, taxAmount: 0.01, total: 0.01, billDate: 1000 }

/** An invoice of WeChat's card bag as one of the folder. */
export function fromCard({ type, payee, user_info }: CardInvoice): ReceiptData {
  const fields = Object.entries(InvoiceTemplates.ReceiptData).map(([field, empty]) => {
    // A field without an entry in names is looked up under its own name.
    const value = user_info[names[field as keyof ReceiptData] ?? field]
    const unit = units[field]
    // A fee of 12345 becomes a total of 123.45. The || replaces 0 and empty text as well as
    // missing values with the template's value.
    return [field, (unit ? mul(value as number, unit) : value) || empty]
  })
  // The spread has to come first, so that the fields named after it override what the template or
  // user_info gave.
  return {
    ...(Object.fromEntries(fields) as ReceiptData),
    type: typeOf(type),
    seller: payee || '',
    source: Constants.Invoice_Source_WECHAT,
    invoiceStatus: Constants.Invoice_State_NORMAL,
  }
}
