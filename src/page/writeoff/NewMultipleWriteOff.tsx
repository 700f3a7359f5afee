/*
 * Configures the invoice wizard for writing orders off against several invoices. Each invoice
 * becomes an entry that carries its own orders and approval. Leaving the list first sends the
 * invoices to the server; if that succeeds, the entries are given the remembered approval and go
 * on to the details, where orders, amounts and approval are filled in and checked before
 * multipleCreateWriteOff sends them.
 */
import { NavListButton } from '@/component/page/NavListButton'
import { ListMovedTip } from '@/component/popup/ListMovedTip'
import { rememberedApproval } from '@/page/approval/form/rememberedApproval'
import { invoiceHead } from '@/page/invoice/wizard/InvoiceDetailsCard'
import { keyed } from '@/page/invoice/wizard/invoiceEntry'
import type { InvoiceEntry } from '@/page/invoice/wizard/invoiceEntry'
import { collecting } from '@/page/invoice/wizard/InvoiceListPage'
import { InvoiceWizard } from '@/page/invoice/wizard/InvoiceWizard'
import type { InvoiceWizardKind } from '@/page/invoice/wizard/InvoiceWizard'
import { ask } from '@/screen/ask'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import type { Receipt, ReceiptItem } from '@/service/receiptItem'
import type { WriteOffRoutes } from './routes'
import { lacksAmount, newPick, ordersOfItsSide } from './writeOff'
import type { WriteOffPick } from './writeOff'
import { multipleCreateWriteOff } from './WriteOffActions'
import { WriteOffItemCard } from './WriteOffItemCard'

type Entry = InvoiceEntry & WriteOffPick

/**
 * The item is spread last, so its own fields win over the defaults made from its receipt.
 */
const newEntry = (item: ReceiptItem): Entry => keyed({ ...newPick(item.receipt), ...item })

/** A write-off takes no notice of what an invoice is for. */
const withoutGoods = (receipt: Receipt): Receipt => ({ ...receipt, items: [] })

const kind: InvoiceWizardKind<Entry, WriteOffRoutes['NewMultipleWriteOff']> = {
  title: '新增核销单',
  right: ({ push }) => (
    <>
      <NavListButton rightFunc={() => push('WriteOffList')} />
      <ListMovedTip listKey={Constants.Key_WriteOff_List_Change} />
    </>
  ),
  list: collecting,
  // Opened without params or without chosen invoices, the wizard starts with an empty list.
  start: (params) => (params?.hasSelectBill ?? []).map(newEntry),
  newEntry,
  // Returns a function that prepares one entry for the details, or undefined when the server call
  // didn't end as 'done'. The remembered approval is read once and shared by the entries; being
  // spread after the entry, it replaces what the entry held.
  async moveOn(entries) {
    const receipts = entries.map(({ receipt }) => withoutGoods(receipt))
    const outcome = await ask(() => Api.writeOffCheckInvoice(receipts), { done() {} })
    if (outcome !== 'done') return undefined
    const approval = await rememberedApproval(Constants.New_WriteOff_Data)
    return (entry) => ({
      ...entry,
      ...approval,
      receipt: withoutGoods(entry.receipt),
      orderList: ordersOfItsSide(entry),
    })
  },
  details: {
    label: '核销明细',
    approval: Constants.Progress_VERIFY,
    head: (entry) => ({ ...invoiceHead(entry), authenticity: entry.receipt.authenticity }),
    rows: (screen) => <WriteOffItemCard screen={screen} />,
    // Stored files are kept and one more may be added: two stored give a limit of three, and
    // missing documents count as none.
    files({ receipt: { documents } }) {
      const stored = documents ?? []
      return { documents: stored, keepsDocuments: true, maxCount: stored.length + 1, noMultiple: true }
    },
    copy: {
      note: '当前发票的审批流程将会被复制给选中的发票。',
      button: '复制审批流程到其他发票',
      // Without a progress the entry has no approval to copy, and the result is undefined.
      taken: ({ progress, auditors, copy }) => (progress ? { progress, auditors, copy } : undefined),
    },
  },
  // The index counts from 0, so the messages for the first entry begin with 第1张核销单中. An approval
  // needs both a progress and at least one auditor.
  checks({ orderList, progress, auditors }, index) {
    const place = `第${index + 1}张核销单中，`
    return [
      [!orderList.length, `${place}请选择核销订单`],
      [lacksAmount(orderList), `${place}请输入单据核销金额，且大于0`],
      [!progress || !auditors.length, `${place}请选择审批流程`],
    ]
  },
  send: multipleCreateWriteOff,
}

/** Writes orders off against several invoices at once. */
export const NewMultipleWriteOff = () => <InvoiceWizard kind={kind} />
