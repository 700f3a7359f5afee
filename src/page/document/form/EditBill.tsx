/*
 * Opens a saved document in the shared entry form, by giving that form the starting state,
 * template and send thunk for editing.
 */
import { useRoute } from '@react-navigation/native'
import type { DocumentRoutes } from '../routes'
import { storedEntry } from './billEntry'
import { BillFormPage } from './BillFormPage'
import type { BillKind } from './BillFormPage'
import { editTradeInstance, newTradeForm } from './tradeForm'

type Params = DocumentRoutes['EditBill']

const kind: BillKind<Params> = {
  isEdit: true,
  // A document without items starts with an empty list. Nothing counts as removed until the user
  // takes an entry out here.
  start: ({ billData }) => ({
    ...newTradeForm(billData),
    entries: (billData.items ?? []).map(storedEntry),
    removed: [],
  }),
  templateId: ({ billData }) => billData.templateId,
  send: (body, screen) => editTradeInstance({ id: screen.params.billData.id, ...body }, screen),
}

/** Changes a document that came back, and files it again. */
export function EditBill() {
  const { billData } = useRoute().params as Params
  return <BillFormPage kind={kind} title={billData.title ?? ''} documents={billData.documents} />
}
