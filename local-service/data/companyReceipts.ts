import type { Company } from '../companies'
import { isSameInvoice } from './invoiceFaces'
import type { Invoice } from './invoices'
import { invoices, isInCompanyLists } from './invoices'
import type { Receipt } from './receipts'
import { receipts } from './receipts'
import { isAgreed } from './sentReceipts'

/** An invoice of the company's own lists as reports read it. */
const listed = ({ billDate, items = [], remark = '', ...invoice }: Invoice): Receipt => ({
  ...invoice,
  items,
  remark,
  billingDate: billDate,
  proj: '',
  projId: '',
  archived: false,
})

/** What the company was sent and what it has issued, each invoice once however often it came in. */
export function companyReceipts(company: Company): Receipt[] {
  const all = [
    ...receipts.rows(company).filter((receipt) => isAgreed(company, receipt)),
    ...invoices.rows(company).filter(isInCompanyLists).map(listed),
  ]
  return all.filter((receipt, index) => all.findIndex((other) => isSameInvoice(other, receipt)) === index)
}

export const receiptBy = (company: Company, id: unknown) =>
  receipts.find(company, id) ??
  companyReceipts(company).find((receipt) => receipt.id === Number(id)) ??
  receipts.get(company, id)
