/*
 * Holds the requests behind the pages for expense claims: checking invoices, checking an amount
 * against its fee, filing new claims and filing a changed one. Invoices are first marked as real
 * or false and then validated, and only a good answer to the second request lets the page go on.
 * Filing builds the bodies from the claims' state and files and sends them through submitOnce.
 * After a good answer the last claim is remembered and documentSubmitted takes over.
 */
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import { documentSubmitted } from '@/page/approval/form/documentSubmitted'
import { filed } from '@/page/approval/form/filed'
import { toRemember } from '@/page/approval/form/rememberedApproval'
import type { InvoiceEntry } from '@/page/invoice/wizard/invoiceEntry'
import type { FormScreen } from '@/page/invoice/wizard/InvoiceWizard'
import { checkFee } from '@/page/payment/pay/feeCheck'
import { ask, noErrors } from '@/screen/ask'
import { holdHud } from '@/screen/holdHud'
import type { RecordScreen } from '@/screen/recordScreens'
import { submitOnce } from '@/screen/submitOnce'
import { unseen } from '@/screen/unseen'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import type { Amount } from '@/service/money'
import type { Receipt, ReceiptItem } from '@/service/receiptItem'
import { StoreUtils } from '@/service/StoreUtils'
import { Tool } from '@/service/Tool'
import type { UserData } from '@/service/UserData'
import type { Thunk } from '@/store/createAppStore'
import type { ClaimEntry } from './claim'
import { changedClaimBody, newClaimBody } from './claimBody'
import type { ExpenseRoutes } from './routes'

export interface ClaimParts {
  files: AttachmentUploaderHandle
}
/** The handle on one claim, with the files that are added to it. */
export type ClaimHandle = RecordScreen<ClaimEntry, ClaimParts>

/**
 * Only the entries are needed, so any page that keeps its invoices under that name can be checked.
 */
type InvoiceScreen = Pick<Screen<{ entries: InvoiceEntry[] }>, 'state' | 'setState'>

/** Marks the invoices as real or false. Without an answer they stay as they are: nothing depends on it. */
function checkAuthenticity(screen: InvoiceScreen) {
  // Kept because the results are matched by position in this list, while the entries on the screen
  // may change before the answer comes.
  const asked = screen.state.entries
  return ask(() => Api.checkInvoice(asked.map(({ receipt }) => receipt)), {
    ...noErrors,
    hud: false,
    done(results) {
      if (!results?.length) return
      const marked = screen.state.entries.map((entry) => {
        // The position is looked up by key in the list that was asked. If a and b were asked and a
        // has since been removed, b still gets the result at index 1. An entry added since then
        // gives -1, finds no result and stays as it is.
        const result = results[asked.findIndex(({ key }) => key === entry.key)]
        if (!result) return entry
        const { authenticity, msg } = result
        return { ...entry, receipt: { ...entry.receipt, authenticity, msg, combine: true } }
      })
      screen.setState({ entries: marked })
    },
  })
}

/** Has the service look at the invoices; those that it lets pass make the claims. The page is covered until then. */
async function checkInvoices(
  screen: InvoiceScreen,
  validate: (receipts: Receipt[]) => Promise<ApiReply>,
  passed: () => unknown,
) {
  // One cover spans both requests, which is why each of them turns its own off.
  const answered = holdHud()
  await checkAuthenticity(screen)
  // The state is read again here, so the receipts go out with the marks that the first request has
  // set.
  await ask(() => validate(screen.state.entries.map(({ receipt }) => receipt)), {
    hud: false,
    failed: Constants.Net_Err,
    done: async () => void (await passed()),
  })
  answered()
}

/**
 * The receipts are sent as copies without their items. Those on the screen keep theirs, since only
 * the copies are emptied.
 */
export const multipleCheckExpneseInvoice =
  (screen: InvoiceScreen, passed: () => unknown): Thunk =>
  () =>
    checkInvoices(
      screen,
      (receipts) => Api.checkExpenseInvoice(receipts.map((receipt) => ({ ...receipt, items: [] }))),
      passed,
    )

/**
 * For a claim that is changed. Here the receipts go out whole, items included.
 */
export const multipleCheckModifyExpneseInvoice =
  (screen: InvoiceScreen, passed: () => unknown): Thunk =>
  () =>
    checkInvoices(screen, (receipts) => Api.checkModifyExpenseInvoice(receipts), passed)

/** Files new claims: all of them or none. */
export const multipleCreateExpense =
  (claims: readonly ClaimHandle[], screen: FormScreen): Thunk =>
  (_dispatch, getState) => {
    const user = getState().userReducer.userData as UserData
    // Each claim brings its own state and files, and the bodies keep the order of the claims. They
    // travel in a single request.
    const bodies = claims.map(({ state, files }) => newClaimBody(state, user, files))
    const place = filed(Constants.Progress_EXPENSE, ...bodies.map(({ amount }) => amount))
    return ask(() => submitOnce(screen, place, Api.multipleCreateExpense, bodies), {
      toast: Tool.showErrorToast,
      failed: '网络出错',
      fault: '网络出错',
      done(_data, msg) {
        // The last claim is the one remembered. The list must therefore hold at least one claim.
        StoreUtils.saveNewExpenseData(toRemember(claims.at(-1)!.state))
        documentSubmitted(screen, msg)
      },
    })
  }

/** Holds the amount against the fee standard, and lets the page submit if it may. */
export const checkExpenseFee = (amount: Amount, feeId: Id, screen: { _submitExpense(): unknown }): Thunk =>
  checkFee(
    () => Api.checkExpenseFee({ amount, feeId }),
    () => screen._submitExpense(),
  )

/**
 * The removed items belong to the page and not to the claim, so they are read from the screen when
 * the body is built.
 */
interface ChangedClaim extends FormScreen {
  readonly state: { removed: readonly ReceiptItem[] }
  readonly params: ExpenseRoutes['EditExpense']
}

/** Files a claim again that came back. */
export const modifyExpense =
  ({ state: claim, files }: ClaimHandle, screen: ChangedClaim): Thunk =>
  (_dispatch, getState) => {
    const { detailData, refreshDetail } = screen.params
    const id = detailData.reimbursableExpense?.id
    const user = getState().userReducer.userData as UserData
    // The body and what is remembered later both come from the same claim object, the one taken
    // when the action was made.
    const body = changedClaimBody(id, claim, { user, files, removed: screen.state.removed })
    const place = filed(Constants.Progress_EXPENSE, body.amount)
    return ask(() => submitOnce(screen, place, Api.modifyExpense, body), {
      failed: '网络异常',
      fault: '网络异常',
      done(_data, msg) {
        deviceEvents.emit('Notify_Refresh_Expense_List')
        // Not every way to this page hands over a refresh, hence the optional call.
        unseen(() => refreshDetail?.())
        StoreUtils.saveNewExpenseData(toRemember(claim))
        documentSubmitted(screen, msg)
      },
    })
  }
