/*
 * Holds the frame of the purchase form, for new and stored purchases alike. A `kind` supplies the
 * first state, the work on opening and the action that sends. The two tabs, items and payment,
 * share one screen, so the submit button on the second also checks and sends what was entered on
 * the first.
 */
import type { ReactNode } from 'react'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import type { ApprovedForm, ApprovedFormParts } from '@/page/approval/form/approvedForm'
import { confirmLeave, useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Attachment } from '@/service/endpoints/fileApi'
import type { Thunk } from '@/store/createAppStore'
import { purchaseChecks } from './purchase'
import type { PurchaseForm } from './purchase'
import { PurchaseItemList } from './PurchaseItemList'
import { PurchasePayInfoForm } from './PurchasePayInfoForm'

/** Where a new purchase and a saved one differ. */
export interface PurchaseFormKind<Params> {
  title: string
  /**
   * Makes the first state from the route params.
   */
  start(params: Params): PurchaseForm
  /** Fills in what the user will most likely choose. */
  opened(screen: ApprovedForm<PurchaseForm, Params>): void
  /**
   * Only makes the thunk: the form dispatches it, after its checks have passed.
   */
  send(screen: ApprovedForm<PurchaseForm, Params>): Thunk
}

interface PurchasePayFormProps<Params> {
  kind: PurchaseFormKind<Params>
  documents?: readonly Attachment[] | null
  /**
   * A function, because what stands at the right of the title may need the screen, which exists
   * only inside the form.
   */
  right?: (screen: ApprovedForm<PurchaseForm, Params>) => ReactNode
}

/** The form that asks for materials: what is bought, and how it is paid. */
export function PurchasePayForm<Params>({ kind, documents, right }: PurchasePayFormProps<Params>) {
  // `start` and `opened` are passed on without their object, so a kind must not use `this` in
  // them.
  const [, screen] = useScreen<PurchaseForm, Params, ApprovedFormParts>(kind.start, kind.opened)
  // The dispatch is awaited, so the promise given to `useOnce` lasts until the sending ends. A
  // refused form sends nothing and ends at once.
  const submit = useOnce(async () => {
    if (passes(purchaseChecks(screen.state))) await screen.dispatch(kind.send(screen))
  })
  return (
    <Page title={kind.title} back={() => confirmLeave(screen.navigation.goBack)} right={right?.(screen)}>
      <SwipeTabs
        labelSize={17}
        tabs={[
          ['物资条目', <PurchaseItemList key="items" screen={screen} />],
          ['付款信息', <PurchasePayInfoForm key="payment" screen={screen} documents={documents} submit={submit} />],
        ]}
      />
    </Page>
  )
}
