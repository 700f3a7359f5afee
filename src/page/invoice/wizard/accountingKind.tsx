import { ProjectRows } from '@/page/payment/form/ProjectRows'
import { Constants } from '@/service/Constants/Constants'
import { newAccountingEntry } from './accounting'
import type { AccountingEntry } from './accounting'
import { invoiceHead } from './InvoiceDetailsCard'
import type { SavedFiles } from './InvoiceDetailsCard'
import type { InvoiceWizardKind } from './InvoiceWizard'

interface Differences {
  /** Says which invoice a message means. */
  place(index: number): string
  /** The files of an invoice that was booked before. */
  saved?: SavedFiles
}

/** What a new booking of invoices on account and the change of an old one have in common. */
export const accounting = ({ place, saved }: Differences) =>
  ({
    newEntry: newAccountingEntry,
    details: {
      label: '挂账明细',
      approval: Constants.Progress_Receipt,
      head: invoiceHead,
      rows: (screen) => <ProjectRows screen={screen} required asSwitch forgets={!!saved} />,
      files: () => saved,
      copy: {
        note: '除附件外，当前发票的所有报销明细会被复制给选中的发票。',
        button: '复制这张发票明细到其他发票',
        taken: ({ progress, auditors, copy, withProject, project, remark }) => ({
          progress,
          auditors,
          copy,
          withProject,
          project,
          remark,
        }),
      },
    },
    checks: ({ withProject, project, progress }, index) => [
      [withProject && !project, `${place(index)}请选择所属项目`],
      [!progress, `${place(index)}请选择审批流程`],
    ],
  }) satisfies Partial<InvoiceWizardKind<AccountingEntry, never>>
