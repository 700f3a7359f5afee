import type { ApprovedForm, ApprovedFormParts } from '@/page/approval/form/approvedForm'
import type { Binds, Screen } from '@/screen/useScreen'
import type { BillEntry } from './billEntry'
import { newEntry, unchecked } from './billEntry'
import type { TradeForm } from './tradeForm'

/** The form of a document with entries. It alone holds them: editors and pickers hand back what changes. */
export interface BillForm extends TradeForm {
  entries: readonly BillEntry[]
  /** Taken out during an edit. */
  removed: readonly BillEntry[]
}

export type BillPage<Params = unknown> = ApprovedForm<BillForm, Params> & Binds<ApprovedFormParts>

/** One entry as the rows of a form use a page: whatever they hand back, and however late, reaches this entry alone. */
export type EntryScreen = Pick<Screen<BillEntry>, 'state' | 'setState' | 'navigation' | 'dispatch' | 'later'> & {
  /** The other entries of the document. */
  readonly others: readonly BillEntry[]
}

export function entryScreen(form: Screen<BillForm>, key: number): EntryScreen {
  let last = newEntry()
  return {
    get state() {
      last = form.state.entries.find((entry) => entry.key === key) ?? last
      return last
    },
    get others() {
      return form.state.entries.filter((entry) => entry.key !== key)
    },
    setState: (patch) =>
      form.setState({
        entries: form.state.entries.map((entry) => (entry.key === key ? { ...entry, ...unchecked, ...patch } : entry)),
      }),
    navigation: form.navigation,
    dispatch: form.dispatch,
    later: form.later,
  }
}
