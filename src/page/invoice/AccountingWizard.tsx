/*
 * Leads through two steps, the list of invoices and the details of each, over one shared array of
 * entries in the screen state. `kind` supplies what differs between the uses: the first entries,
 * the move to the second step, the wording of messages and the sending. Submitting checks the
 * entries first and dispatches `kind.send` only if they pass.
 */
import { useState } from 'react'
import type { SwipeTabsHandle } from '@/component/page/SwipeTabs'
import { WizardPage } from '@/component/page/WizardPage'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { once, passes } from '@/screen/forms'
import { useRecordScreens } from '@/screen/recordScreens'
import { useScreen } from '@/screen/useScreen'
import type { Thunk } from '@/store/createAppStore'
import { newAccountingEntry } from './accounting'
import type { AccountingEntry } from './accounting'
import type { AccountingHandle, SavedFiles } from './InvoiceAccountingCard'
import { InvoiceAccountingPage } from './InvoiceAccountingPage'
import { InvoiceListPage } from './InvoiceListPage'
import type { InvoiceListKind } from './InvoiceListPage'
import type { FormScreen } from './BookingActions'

/** Where a new booking and the change of an old one differ. */
export interface AccountingKind<Params> {
  title: string
  list: InvoiceListKind
  /**
   * Makes the first entries from the parameters of the route.
   */
  start(params: Params): AccountingEntry[]
  /** Each move to the second step gives the invoices a new start there. */
  moveOn(entries: AccountingEntry[]): AccountingEntry[] | Promise<AccountingEntry[]>
  /** Says which invoice a message means. */
  place(index: number): string
  /**
   * Gets the cards in the order of the entries, one for each.
   */
  send(cards: AccountingHandle[], screen: FormScreen): Thunk
}

interface Parts {
  steps: SwipeTabsHandle
  submitSucMenu: TextPopupHandle
}

/** Books invoices on account: first the invoices themselves, then what each of them needs for its approval. */
export function AccountingWizard<Params>({ kind, saved }: { kind: AccountingKind<Params>; saved?: SavedFiles }) {
  const [, screen] = useScreen<{ entries: AccountingEntry[] }, Params, Parts>((params) => ({
    entries: kind.start(params),
  }))
  // Finds the handle of an entry by its key and not by its position, which may shift when the list
  // changes.
  const at: (key: number) => AccountingHandle = useRecordScreens(screen, 'entries')
  // Waits for `moveOn` before it turns the page, so the second step opens with the new entries. If
  // `moveOn` rejects, neither the entries nor the step change.
  const nextStep = async () => {
    screen.setState({ entries: await kind.moveOn(screen.state.entries) })
    screen.steps.goTo(1)
  }
  // The state initializer runs once, so all renders share one wrapped function and whatever `once`
  // remembers between presses. The price is that it keeps the `kind` of the first render.
  const [submit] = useState(() =>
    once(async () => {
      // Read at the time of the press, since the closure dates from the first render.
      const { entries } = screen.state
      // True marks a failure. An entry with `withProject` but no project gives [true, message];
      // with `withProject` false the first check is false even without a project. The checks
      // follow the order of the entries, with the project before the approval flow.
      const checks = entries.flatMap(({ withProject, project, progress }, index) => [
        [withProject && !project, `${kind.place(index)}请选择所属项目`] as const,
        [!progress, `${kind.place(index)}请选择审批流程`] as const,
      ])
      const cards = entries.map(({ key }) => at(key))
      if (passes(checks)) await screen.dispatch(kind.send(cards, screen))
    }),
  )
  // Both steps work on the same screen and the same lookup, so what one changes in the entries
  // reaches the other.
  const common = { screen, at }
  return (
    <WizardPage
      ref={screen.part('steps')}
      title={kind.title}
      leave={screen.navigation.goBack}
      steps={[
        [
          '发票列表',
          <InvoiceListPage key="list" {...common} kind={kind.list} start={newAccountingEntry} nextStep={nextStep} />,
        ],
        [
          '挂账明细',
          <InvoiceAccountingPage
            key="accounting"
            {...common}
            saved={saved}
            preStep={() => screen.steps.goTo(0)}
            submit={submit}
          />,
        ],
      ]}
    >
      <SubmitSuccessPopup
        ref={screen.part('submitSucMenu')}
        backWithSuc={() => screen.navigation.navigate('Approval', { mineApply: true })}
      />
    </WizardPage>
  )
}
