/*
 * Runs the accounting wizard for new invoices, which arrive as hasSelectBill in the route's
 * params. Each becomes an entry.
 */
import { rememberedApproval } from '@/page/approval/rememberedApproval'
import { Constants } from '@/service/Constants/Constants'
import { newAccountingEntry } from './accounting'
import { AccountingWizard } from './AccountingWizard'
import type { AccountingKind } from './AccountingWizard'
import { collecting } from './InvoiceListPage'
import { multipleCreateinvoice } from './BookingActions'
import type { InvoiceRoutes } from './routes'

const kind: AccountingKind<InvoiceRoutes['NewMultipleInvoice']> = {
  title: '新增发票挂账',
  list: collecting,
  // Opened without params, the wizard starts with no entries.
  start: (params) => (params?.hasSelectBill ?? []).map(newAccountingEntry),
  async moveOn(entries) {
    const approval = await rememberedApproval(Constants.New_Invoice_Data)
    // The remembered approval is spread last, so it replaces fields of the same name in every
    // entry.
    return entries.map((entry) => ({ ...entry, ...approval }))
  },
  // The position is counted from 1 for the user: index 1 gives 第2张发票中，.
  place: (index) => `第${index + 1}张发票中，`,
  send: multipleCreateinvoice,
}

/** Books new invoices on account. */
export const NewMultipleInvoice = () => <AccountingWizard kind={kind} />
