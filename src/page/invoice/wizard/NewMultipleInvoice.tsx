/*
 * Sets up the invoice wizard for booking new invoices on account: the shared accounting parts,
 * plus its own title, list, start and sending.
 */
import { rememberedApproval } from '@/page/approval/form/rememberedApproval'
import { Constants } from '@/service/Constants/Constants'
import type { InvoiceRoutes } from '../routes'
import { newAccountingEntry } from './accounting'
import type { AccountingEntry } from './accounting'
import { accounting } from './accountingKind'
import { multipleCreateinvoice } from './BookingActions'
import { collecting } from './InvoiceListPage'
import { InvoiceWizard } from './InvoiceWizard'
import type { InvoiceWizardKind } from './InvoiceWizard'

const kind: InvoiceWizardKind<AccountingEntry, InvoiceRoutes['NewMultipleInvoice']> = {
  ...accounting({ place: (index) => `第${index + 1}张发票中，` }),
  title: '新增发票挂账',
  list: collecting,
  // Opened without chosen bills, the wizard starts with an empty list.
  start: (params) => (params?.hasSelectBill ?? []).map(newAccountingEntry),
  // Read once per move and laid over every entry, so its fields replace what the entry held under
  // the same names.
  async moveOn() {
    const approval = await rememberedApproval(Constants.New_Invoice_Data)
    return (entry) => ({ ...entry, ...approval })
  },
  send: multipleCreateinvoice,
}

/** Books new invoices on account. */
export const NewMultipleInvoice = () => <InvoiceWizard kind={kind} />
