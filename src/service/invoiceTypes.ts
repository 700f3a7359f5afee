/*
 * Lists the invoice types for manual entry as pairs of a shown name and the constant that stands
 * for it, and derives the type of those constants from the list.
 */
import { Constants } from './Constants/Constants'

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

/**
 * Read off the rows above, so adding or removing one changes this type without a second edit.
 */
export type ManualInvoiceType = (typeof InvoiceTypes)[number]['value']
