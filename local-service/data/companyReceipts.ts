import type { Company } from '../companies'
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

const nameOf = ({ id, code = '', number }: { id: number; code?: string; number?: string }) =>
  number ? [code, number].join() : id

/** What the company was sent and what it has issued, each invoice once however often it came in. */
export function companyReceipts(company: Company): Receipt[] {
  const all = [
    ...receipts.rows(company).filter((receipt) => isAgreed(company, receipt)),
    ...invoices.rows(company).filter(isInCompanyLists).map(listed),
  ]
  const known = new Set<unknown>()
  return all.filter((receipt) => !known.has(nameOf(receipt)) && known.add(nameOf(receipt)))
}

export const receiptBy = (company: Company, id: unknown) =>
  receipts.find(company, id) ??
  companyReceipts(company).find((receipt) => receipt.id === Number(id)) ??
  receipts.get(company, id)
