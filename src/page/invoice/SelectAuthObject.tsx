/*
 * Lets the user pick colleagues and hands them the use of the invoice in the route's params.
 */
import { RosterPicker } from '@/page/pickers/RosterPicker'
import { useScreen } from '@/screen/useScreen'
import { Tool } from '@/service/Tool'
import { invoiceAuthed } from './ReceiptActions'
import type { InvoiceRoutes } from './routes'

/** Hands the use of an invoice to colleagues. */
export function SelectAuthObject() {
  const [, screen] = useScreen<object, InvoiceRoutes['SelectAuthObject']>({})
  return (
    <RosterPicker
      title="选择转交人"
      save={(people) => {
        // Covers both no list and an empty one. The page stays open, as only invoiceAuthed goes
        // back.
        if (!people?.length) return Tool.showToast('请选择转交人')
        screen.dispatch(invoiceAuthed(screen.params.recepit.id!, people, screen))
      }}
    />
  )
}
