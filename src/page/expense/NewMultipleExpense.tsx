/*
 * Turns invoices into one or more new claims in two steps and files them together. The entries of
 * the first step are the source: nextStep dispatches their check with makeClaims, which builds the
 * claims, keeps those whose invoices are unchanged and turns the page. The payee and the
 * accounting set lie in the same state beside the two lists and are what new claims start with.
 * submit checks all claims and hands their record screens on in one dispatch.
 */
import { useState } from 'react'
import { NavListButton } from '@/component/page/NavListButton'
import type { SwipeTabsHandle } from '@/component/page/SwipeTabs'
import { WizardPage } from '@/component/page/WizardPage'
import { ListMovedTip } from '@/component/popup/ListMovedTip'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { FiledPopup } from '@/page/approval/form/FiledPopup'
import { rememberedApproval } from '@/page/approval/form/rememberedApproval'
import { InvoiceDetailsPage } from '@/page/invoice/wizard/InvoiceDetailsPage'
import type { InvoiceEntry } from '@/page/invoice/wizard/invoiceEntry'
import { InvoiceListPage } from '@/page/invoice/wizard/InvoiceListPage'
import { MineAccountActions } from '@/page/payment/account/AccountActions'
import { useAccountChanges } from '@/page/payment/account/useAccountChanges'
import { getFirstDataset } from '@/page/payment/form/DatasetActions'
import { once, passes, preset } from '@/screen/forms'
import { useRecordScreens } from '@/screen/recordScreens'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import { claimChecks, claimStart, keepFilled, newClaims, paidRecords } from './claim'
import type { ClaimEntry, ClaimStart } from './claim'
import { multipleCheckExpneseInvoice, multipleCreateExpense } from './ClaimActions'
import type { ClaimParts } from './ClaimActions'
import { claimedInvoice, claiming } from './claimInvoices'
import { newClaimKind } from './newClaimKind'
import type { ExpenseRoutes } from './routes'

/** The claims, and with what the next ones start. */
interface State extends ClaimStart {
  entries: InvoiceEntry[]
  claims: ClaimEntry[]
}

interface Parts {
  steps: SwipeTabsHandle
  submitSucMenu: TextPopupHandle
}

/**
 * newClaims puts ticked invoices into one claim, hence merges here. The page for a claim that came
 * back has a single claim anyway and does without it.
 */
const kind = { ...claiming, merges: true }

/** Claims money back: first the invoices, then one claim for each of them, or for several that were ticked. */
export function NewMultipleExpense() {
  // The page can be opened without parameters; the list of invoices is then empty at first.
  const [{ claims }, screen] = useScreen<State, ExpenseRoutes['NewMultipleExpense'], Parts>(
    (params) => ({ ...claimStart, entries: (params?.hasSelectBill ?? []).map(claimedInvoice), claims: [] }),
    (page) => {
      // Both defaults are asked for on behalf of the page, not of a claim, since there are no
      // claims yet. makeClaims passes on whatever the page holds by then.
      page.dispatch(getFirstDataset(preset(page, 'fromCompany')))
      page.dispatch(MineAccountActions.getMineDefaultAccount(page))
    },
  )
  useAccountChanges(screen)
  const entryAt = useRecordScreens<'entries', InvoiceEntry>(screen, 'entries')
  const claimAt = useRecordScreens<'claims', ClaimEntry, ClaimParts>(screen, 'claims')
  const [{ nextStep, submit }] = useState(() => {
    const makeClaims = async () => {
      const approval = await rememberedApproval(Constants.New_Expense_Data)
      // Read after the await, so that changes made during the wait count. What remains once the
      // two lists are taken out is the start of a claim: the payee and the accounting set.
      const { entries, claims: before, ...start } = screen.state
      // Expects at least one entry, as first is used below without a check.
      const [first, ...others] = keepFilled(newClaims(entries, { ...start, ...approval }), before)
      const { selectedOrder, detailFlag } = screen.params ?? {}
      // keepFilled returns the very object that was held if the invoices are the same, so includes
      // can compare by identity. The chosen orders go only onto a first claim that is new; laid
      // onto a kept one, they would overwrite what the user has changed since.
      const wanted = !before.includes(first!) && selectedOrder
      const details = wanted && wanted.length > 0 ? paidRecords(detailFlag?.value, wanted) : undefined
      // Orders worth 80 fit a claim whose invoices offer 100, and their amount replaces the 100.
      // Orders worth 120 do not: the user is told, and the claim is made without them, because
      // spreading false adds nothing.
      const fits = !details || Number(details.amount) <= Number(first!.amount)
      if (!fits) Tool.showToast('总金额不可超过发票金额')
      screen.setState({ claims: [{ ...first!, ...(fits && details) }, ...others] })
      screen.steps.goTo(1)
    }
    return {
      nextStep: once(() => screen.dispatch(multipleCheckExpneseInvoice(screen, makeClaims))),
      submit: once(async () => {
        // Read when the button is pressed. The outer claims is that of the first render, which is
        // empty.
        const { claims } = screen.state
        // The index counts from 0, so a third claim without an amount yields 第3张报销单中，金额必须大于0.
        const checks = claims.flatMap((claim, index) =>
          claimChecks(
            claim,
            { place: `第${index + 1}张报销单中，`, payee: '请选收款方姓名', day: '请选报销日期' },
            false,
          ),
        )
        const cards = claims.map(({ key }) => claimAt(key))
        if (passes(checks)) await screen.dispatch(multipleCreateExpense(cards, screen))
      }),
    }
  })
  return (
    <WizardPage
      ref={screen.part('steps')}
      title="新增报销单"
      leave={screen.navigation.goBack}
      right={
        <>
          <NavListButton rightFunc={() => screen.navigation.push('ExpenseList')} />
          <ListMovedTip listKey={Constants.Key_Expense_List_Change} />
        </>
      }
      steps={[
        [
          '发票列表',
          <InvoiceListPage
            key="list"
            kind={kind}
            screen={screen}
            at={entryAt}
            start={claimedInvoice}
            nextStep={() => void nextStep()}
          />,
        ],
        [
          newClaimKind.label,
          <InvoiceDetailsPage
            key="claims"
            kind={newClaimKind}
            entries={claims}
            at={claimAt}
            submit={() => void submit()}
            preStep={() => screen.steps.goTo(0)}
          />,
        ],
      ]}
    >
      <FiledPopup screen={screen} />
    </WizardPage>
  )
}
