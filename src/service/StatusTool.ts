import { checkReceiptInfo } from './receiptCheck'
import { approvalTexts } from './status/approval'
import { billingTexts } from './status/billing'
import { invoiceTexts } from './status/invoice'
import { paymentTexts } from './status/payment'

/** The codes of the service as the texts and colours that people see, and the check of an invoice's face. */
export const StatusTool = { ...approvalTexts, ...billingTexts, ...invoiceTexts, ...paymentTexts, checkReceiptInfo }
