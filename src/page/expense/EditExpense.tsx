/*
 * Lets the user change a claim that came back and send it again, in two steps: its invoices, then
 * the claim form. One screen state holds the invoice entries, the ones taken out and a single
 * claim, and the record screens address an entry or the claim within it by key. Going on from the
 * first step dispatches the invoice check with takeInvoices, which copies the invoices into the
 * claim and turns the page. Submitting dispatches the fee check with _submitExpense, which files
 * the changes by modifyExpense.
 */
import { useState } from 'react'
import type { SwipeTabsHandle } from '@/component/page/SwipeTabs'
import { WizardPage } from '@/component/page/WizardPage'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { FiledPopup } from '@/page/approval/form/FiledPopup'
import { keyed } from '@/page/invoice/wizard/invoiceEntry'
import type { InvoiceEntry } from '@/page/invoice/wizard/invoiceEntry'
import { InvoiceListPage } from '@/page/invoice/wizard/InvoiceListPage'
import type { InvoiceListKind } from '@/page/invoice/wizard/InvoiceListPage'
import { MineAccountActions } from '@/page/payment/account/AccountActions'
import { once, passes } from '@/screen/forms'
import { useRecordScreens } from '@/screen/recordScreens'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptItem } from '@/service/receiptItem'
import { session } from '@/service/session'
import { claimChecks, offerOf, savedClaim, atMost } from './claim'
import type { ClaimEntry } from './claim'
import { checkExpenseFee, modifyExpense, multipleCheckModifyExpneseInvoice } from './ClaimActions'
import type { ClaimParts } from './ClaimActions'
import { ClaimEditor } from './ClaimEditor'
import { claimedInvoice, claiming } from './claimInvoices'
import type { ExpenseRoutes } from './routes'

interface State {
  entries: InvoiceEntry[]
  /** Invoices that the user has taken out. */
  removed: InvoiceEntry[]
  /** The one that is changed. */
  claims: [ClaimEntry]
}

interface Parts {
  steps: SwipeTabsHandle
  submitSucMenu: TextPopupHandle
}

/** One that came in with the claim came back with it. Those on account are changed by nobody here. */
const isReturned = ({ receipt }: ReceiptItem) =>
  receipt.status === Constants.REJECT || receipt.status === Constants.WITHDRAW

const kind: InvoiceListKind = {
  ...claiming,
  // Without an id the invoice was added on this page and is not saved yet, so it may be changed
  // whatever its status. A saved one, say with id 4, may be changed only if it was rejected or
  // withdrawn. Completing is narrower: an invoice just added does not qualify by its missing id.
  mayChange: (item) => !item.receipt.id || isReturned(item),
  mayComplete: isReturned,
}

/** Changes a claim that came back, and files it again. */
export function EditExpense() {
  const [{ claims }, screen] = useScreen<State, ExpenseRoutes['EditExpense'], Parts>(
    ({ detailData }) => ({
      entries: (detailData.receipts ?? []).map((receipt) => keyed({ receipt, resource: null })),
      removed: [],
      claims: [savedClaim(detailData, session.userId)],
    }),
    () => {
      // claim is declared further down, so this callback may only run after the render has got
      // past that line. Called during useScreen itself, it would throw.
      const { selectSelf, payType } = claim.state
      // Ready for another way of paying.
      if (selectSelf && payType === Constants.CASH) screen.dispatch(MineAccountActions.getMineDefaultAccount(claim))
    },
  )
  const entryAt = useRecordScreens<'entries', InvoiceEntry>(screen, 'entries')
  const claimAt = useRecordScreens<'claims', ClaimEntry, ClaimParts>(screen, 'claims')
  // The tuple type promises exactly one claim, so claims[0] needs no check for an empty list.
  const claim = claimAt(claims[0].key)
  // Made once, on the first render, so that what once keeps about a call outlasts later renders.
  // The functions therefore hold on to the first screen and claim, and must read screen.state and
  // claim.state when they run, not values taken from a render.
  const [{ nextStep, submit }] = useState(() => {
    const takeInvoices = () => {
      const receipts = screen.state.entries.map(({ receipt }) => receipt)
      // The amount is only ever lowered here: 300 becomes 220 if the invoices offer 220, while 80
      // stays 80 even after invoices were added.
      claim.setState({ receipts, amount: atMost(claim.state.amount, offerOf(receipts)) })
      screen.steps.goTo(1)
    }
    // There is only one claim, so the texts need no place in front. The last argument puts the
    // check of the amount ahead of the payee.
    const isComplete = () =>
      passes(claimChecks(claim.state, { place: '', payee: '请选择报销人姓名', day: '请选择报销日期' }, true))
    /** Runs once the amount may be asked for. Meanwhile the account may have turned out to be deleted. */
    const _submitExpense = once(async () => {
      if (isComplete()) await screen.dispatch(modifyExpense(claim, screen))
    })
    return {
      nextStep: once(() => screen.dispatch(multipleCheckModifyExpneseInvoice(screen, takeInvoices))),
      submit: once(async () => {
        const { amount, cause } = claim.state
        // claimChecks already reports a missing cause; testing it again lets the compiler accept
        // cause.id.
        if (isComplete() && cause) await screen.dispatch(checkExpenseFee(amount, cause.id, { _submitExpense }))
      }),
    }
  })
  return (
    <WizardPage
      ref={screen.part('steps')}
      title="编辑报销单"
      leave={() => screen.navigation.navigate('Home')}
      steps={[
        [
          '发票信息',
          <InvoiceListPage
            key="list"
            kind={kind}
            screen={screen}
            at={entryAt}
            start={claimedInvoice}
            nextStep={() => void nextStep()}
            removed={(entry) => screen.setState({ removed: [...screen.state.removed, entry] })}
          />,
        ],
        [
          '报销明细',
          <ClaimEditor
            key="claim"
            screen={claim}
            documents={screen.params.detailData.documents}
            preStep={() => screen.steps.goTo(0)}
            submit={() => void submit()}
          />,
        ],
      ]}
    >
      <FiledPopup screen={screen} />
    </WizardPage>
  )
}
