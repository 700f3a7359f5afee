import { useState } from 'react'
import type { ReactNode } from 'react'
import type { SwipeTabsHandle } from '@/component/page/SwipeTabs'
import { WizardPage } from '@/component/page/WizardPage'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { FiledPopup } from '@/page/approval/form/FiledPopup'
import { once, passes } from '@/screen/forms'
import type { Navigation } from '@/screen/navigation'
import { useRecordScreens } from '@/screen/recordScreens'
import { useScreen } from '@/screen/useScreen'
import type { ReceiptItem } from '@/service/receiptItem'
import type { Dispatch, Thunk } from '@/store/createAppStore'
import type { DetailsEntry, EntryHandle } from './InvoiceDetailsCard'
import { InvoiceDetailsPage } from './InvoiceDetailsPage'
import type { DetailsKind } from './InvoiceDetailsPage'
import type { InvoiceEntry } from './invoiceEntry'
import { InvoiceListPage } from './InvoiceListPage'
import type { InvoiceListKind } from './InvoiceListPage'

/** What a submit uses of the wizard. */
export interface FormScreen {
  dispatch: Dispatch
  submitSucMenu: { show(text?: string): void }
}

/** An invoice with what its document needs. */
type FiledInvoice = InvoiceEntry & DetailsEntry

/** Where the wizards differ that file a document for each invoice. */
export interface InvoiceWizardKind<Entry extends FiledInvoice, Params> {
  title: string
  list: InvoiceListKind
  details: DetailsKind<Entry>
  start(params: Params): Entry[]
  /** What the wizard makes of an invoice that comes in. */
  newEntry(item: ReceiptItem): Entry
  /** What each move to the second step makes of every invoice. With nothing the user stays on the first. */
  moveOn(entries: readonly Entry[]): Promise<((entry: Entry) => Entry) | undefined>
  checks(entry: Entry, index: number): readonly (readonly [wrong: boolean, text: string])[]
  send(cards: EntryHandle<Entry>[], screen: FormScreen): Thunk
  /** Over the right end of the bar. */
  right?(navigation: Navigation): ReactNode
}

interface Parts {
  steps: SwipeTabsHandle
  submitSucMenu: TextPopupHandle
}

/** First the invoices themselves, then what each of them needs for its approval. */
export function InvoiceWizard<Entry extends FiledInvoice, Params>({
  kind,
}: {
  kind: InvoiceWizardKind<Entry, Params>
}) {
  const [{ entries }, screen] = useScreen<{ entries: Entry[] }, Params, Parts>((params) => ({
    entries: kind.start(params),
  }))
  const at: (key: number) => EntryHandle<Entry> = useRecordScreens(screen, 'entries')
  const [{ nextStep, submit }] = useState(() => ({
    nextStep: once(async () => {
      const change = await kind.moveOn(screen.state.entries)
      if (!change) return
      screen.setState({ entries: screen.state.entries.map(change) })
      screen.steps.goTo(1)
    }),
    submit: once(async () => {
      const { entries } = screen.state
      const cards = entries.map(({ key }) => at(key))
      if (passes(entries.flatMap(kind.checks))) await screen.dispatch(kind.send(cards, screen))
    }),
  }))
  const { list, details } = kind
  const preStep = () => screen.steps.goTo(0)
  return (
    <WizardPage
      ref={screen.part('steps')}
      title={kind.title}
      right={kind.right?.(screen.navigation)}
      leave={screen.navigation.goBack}
      steps={[
        [
          '发票列表',
          <InvoiceListPage key="list" screen={screen} at={at} kind={list} start={kind.newEntry} nextStep={nextStep} />,
        ],
        [
          details.label,
          <InvoiceDetailsPage
            key="details"
            entries={entries}
            at={at}
            kind={details}
            preStep={preStep}
            submit={submit}
          />,
        ],
      ]}
    >
      <FiledPopup screen={screen} />
    </WizardPage>
  )
}
