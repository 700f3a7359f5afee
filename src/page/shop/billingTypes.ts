import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'

/** The kinds of invoice that a company can ask for, as its own pages name them. */
export const billingType = (code: string) =>
  code === Constants.Invoice_Type_DEDICATED || code === Constants.Invoice_Type_GENERAL
    ? Tool.getInvoiceType(code)
    : '其他'
