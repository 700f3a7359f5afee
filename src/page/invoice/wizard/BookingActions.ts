import { documentSubmitted } from '@/page/approval/form/documentSubmitted'
import { filed } from '@/page/approval/form/filed'
import { toRemember } from '@/page/approval/form/rememberedApproval'
import { ask } from '@/screen/ask'
import { submitOnce } from '@/screen/submitOnce'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { Amount } from '@/service/money'
import { StoreUtils } from '@/service/StoreUtils'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { bookingBody, correctionBody } from './accounting'
import type { AccountingEntry } from './accounting'
import type { EntryHandle } from './InvoiceDetailsCard'
import type { FormScreen } from './InvoiceWizard'

type AccountingHandle = EntryHandle<AccountingEntry>

/** Sends invoices to their approvers. The approval of the last one is remembered for the next booking. */
const file =
  <Sent extends object>(
    operation: (body: Sent) => Promise<ApiReply>,
    body: Sent,
    amounts: Amount[],
    card: AccountingHandle,
    screen: FormScreen,
  ): Thunk =>
  () =>
    ask(() => submitOnce(screen, filed(Constants.Progress_Receipt, ...amounts), operation, body), {
      toast: Tool.showErrorToast,
      failed: '网络出错',
      fault: '网络出错',
      done() {
        StoreUtils.saveNewInvoiceData(toRemember(card.state))
        documentSubmitted(screen)
      },
    })

/** With and without its tax. */
const amountsOf = ({ total, amount }: { total?: Amount; amount: Amount }) => [total, amount]

/** Books invoices on account: all of them or none. */
export function multipleCreateinvoice(cards: readonly AccountingHandle[], screen: FormScreen): Thunk {
  const receipts = cards.map(({ state, files }) => {
    // The picture from which an invoice was read comes behind the files that were added to it.
    const picture = state.resource ? [{ response: state.resource }] : []
    return bookingBody(state, [...files.getFiles(), ...picture])
  })
  return file(Api.multipleCreateinvoice, receipts, receipts.flatMap(amountsOf), cards.at(-1)!, screen)
}

/** Files an invoice again that came back. */
export function editReceiptInvoice(card: AccountingHandle, screen: FormScreen): Thunk {
  const body = correctionBody(card.state, card.files.getModifyFile())
  return file(Api.editReceiptInvoice, body, amountsOf(body), card, screen)
}
