/*
 * Builds an application's starting data and keeps its method in line with its type. The title's
 * seller fields are laid over a copy of the template, and withMethod has the last word: a
 * dedicated title starts on paper, a general one keeps the template's method.
 */
import { Constants } from '@/service/Constants/Constants'
import type { InvoiceTitle, ReceiptApplyData } from '@/service/endpoints/invoiceApi'
import { InvoiceTemplates, newProduct } from '@/service/invoiceTemplates'

const { Invoice_Type_DEDICATED, Invoice_Type_GENERAL, Invoice_Mode_PAPER } = Constants

/** Only general invoices can be electronic. */
export const withMethod = (application: ReceiptApplyData): ReceiptApplyData =>
  application.invoiceType === Invoice_Type_GENERAL ? application : { ...application, method: Invoice_Mode_PAPER }

/** An application under that title before anything is typed. */
export const newApplication = (title: InvoiceTitle): ReceiptApplyData =>
  withMethod({
    ...InvoiceTemplates.ReceiptApplyData,
    invoiceBillId: title.id,
    seller: title.name,
    sellerTin: title.tin ?? '',
    sellerExtra: title.extra ?? '',
    sellerAccount: title.bankAccount ?? '',
    invoiceType: title.isDedicated ? Invoice_Type_DEDICATED : Invoice_Type_GENERAL,
    items: [newProduct()],
  })
