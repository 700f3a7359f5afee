import { documentSubmitted } from '@/page/approval/form/documentSubmitted'
import { toRemember } from '@/page/approval/form/rememberedApproval'
import { isReturned } from '@/page/approval/standing'
import { ask } from '@/screen/ask'
import { sendOnce } from '@/screen/sendOnce'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import type { Receipt } from '@/service/receiptItem'
import { StoreUtils } from '@/service/StoreUtils'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { bookingBody, correctionBody } from './accounting'
import type { AccountingEntry } from './accounting'
import type { EntryHandle } from './InvoiceDetailsCard'
import type { FormScreen } from './InvoiceWizard'

type AccountingHandle = EntryHandle<AccountingEntry>

interface Filing {
  send(): Promise<ApiReply>
  /** Whether an earlier try came through, the answer to which got lost. */
  hasArrived(): Promise<boolean>
  /** Its approval is remembered for the next booking. */
  card: AccountingHandle
}

const file =
  ({ send, hasArrived, card }: Filing, screen: FormScreen): Thunk =>
  () =>
    ask(() => sendOnce(screen, send, hasArrived), {
      toast: Tool.showErrorToast,
      failed: '网络出错',
      fault: '网络出错',
      done() {
        StoreUtils.saveNewInvoiceData(toRemember(card.state))
        documentSubmitted(screen)
      },
    })

const identity = ({ type, code, number, shiftNo, total }: Receipt) =>
  [type, code, number, shiftNo, Number(total)].join()

/** Books invoices on account: all of them or none. */
export function multipleCreateinvoice(cards: readonly AccountingHandle[], screen: FormScreen): Thunk {
  const receipts = cards.map(({ state, files }) => {
    // The picture from which an invoice was read comes behind the files that were added to it.
    const picture = state.resource ? [{ response: state.resource }] : []
    return bookingBody(state, [...files.getFiles(), ...picture])
  })
  const filing = {
    card: cards.at(-1)!,
    send: () => Api.multipleCreateinvoice(receipts),
    async hasArrived() {
      const { data } = await Api.getInvoiceList({ pageNum: 1, pageSize: receipts.length })
      const newest = data?.list?.map(identity) ?? []
      return receipts.every((receipt) => newest.includes(identity(receipt)))
    },
  }
  return file(filing, screen)
}

/** Files an invoice again that came back. */
export function editReceiptInvoice(card: AccountingHandle, screen: FormScreen): Thunk {
  const body = correctionBody(card.state, card.files.getModifyFile())
  const filing = {
    card,
    send: () => Api.editReceiptInvoice(body),
    async hasArrived() {
      const { data } = await Api.invoiceApprovalDetail(undefined, `${body.id}/audit`)
      return !isReturned(data.process)
    },
  }
  return file(filing, screen)
}
