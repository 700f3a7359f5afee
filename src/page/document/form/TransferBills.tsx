/*
 * Two pages, for a new transfer and for a stored one, share one form and differ in the
 * `TransferKind` they hand it. The kind tells how the form starts, which template configures it
 * and which call sends it. Both kinds are module constants, so they keep their identity across
 * renders.
 */
import { useRoute } from '@react-navigation/native'
import type { DocumentRoutes } from '../routes'
import { addTradeInstance, editTradeInstance } from './tradeForm'
import { transferForm, TransferFormPage } from './TransferFormPage'
import type { TransferKind } from './TransferFormPage'

type NewParams = DocumentRoutes['NewTransferBill']
type EditParams = DocumentRoutes['EditTransferBill']

const newKind: TransferKind<NewParams> = {
  isEdit: false,
  start: () => transferForm(),
  templateId: ({ item }) => item?.id,
  send: addTradeInstance,
}
const editKind: TransferKind<EditParams> = {
  isEdit: true,
  // The stored transfer fills the form, while a new one starts with no unit or account chosen.
  start: ({ billData }) => transferForm(billData),
  templateId: ({ billData }) => billData.templateId,
  // The form's body knows no id, so the edit adds that of the stored transfer.
  send: (body, screen) => editTradeInstance({ ...body, id: screen.params.billData.id }, screen),
}

/** Moves money between two of the company's own accounts. */
export function NewTransferBill() {
  // Route params may be absent; then there is no title, and the form falls back to its own.
  const { item } = (useRoute().params ?? {}) as Partial<NewParams>
  return <TransferFormPage kind={newKind} title={item?.title || item?.name} />
}

/** Changes a transfer that came back, and files it again. */
export function EditTransferBill() {
  const { billData } = useRoute().params as EditParams
  return <TransferFormPage kind={editKind} title={billData.title} documents={billData.documents} />
}
