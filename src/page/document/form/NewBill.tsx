/*
 * Starts the shared entry form for a new document, with one entry that may already hold invoices
 * or expense records from the route's params.
 */
import { useRoute } from '@react-navigation/native'
import { Constants } from '@/service/Constants/Constants'
import { add, toDecimal2 } from '@/service/money'
import type { DocumentRoutes } from '../routes'
import { invoicesOf, newEntry } from './billEntry'
import { BillFormPage } from './BillFormPage'
import type { BillKind } from './BillFormPage'
import { addTradeInstance, newTradeForm } from './tradeForm'

type Params = DocumentRoutes['NewBill']

const kind: BillKind<Params> = {
  isEdit: false,
  /** The first entry takes the invoices of the folder, or the records of the notebook. */
  start({ invoices, empFeeDiary }) {
    // The invoices found in the records fill the entry, and their ids are kept apart in
    // recordInvoiceIds. Records of 30 and 12.5 give an amount of 42.5 before formatting.
    const recordInvoices = invoicesOf(empFeeDiary ?? [])
    const records = empFeeDiary?.length && {
      detailType: Constants.Billing_Detail_Type_EXPENSE,
      empFeeDiaryIds: empFeeDiary.map(({ id }) => id),
      amount: toDecimal2(empFeeDiary.reduce((sum, record) => add(sum, record.amount), 0)),
      invoices: recordInvoices,
      recordInvoiceIds: recordInvoices.map(({ id }) => id),
    }
    // The order of the spreads matters: if both folder invoices and records arrive, those of the
    // records win. An empty list of either adds nothing to the blank entry.
    return {
      ...newTradeForm(),
      entries: [{ ...newEntry(), ...(invoices?.length && { invoices }), ...records }],
      removed: [],
    }
  },
  templateId: ({ item }) => item?.id,
  send: addTradeInstance,
}

/** Files a document of a type that the company has configured. */
export function NewBill() {
  const { item } = (useRoute().params ?? {}) as Partial<Params>
  return <BillFormPage kind={kind} title={item?.name ?? ''} />
}
