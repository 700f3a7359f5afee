import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { InvoiceEntrySelector } from '@/component/popup/InvoiceEntrySelector'
import type { InvoiceEntrySelectorHandle } from '@/component/popup/InvoiceEntrySelector'
import { useScreen } from '@/screen/useScreen'
import { InvoiceSource } from '../photo/InvoiceSource'
import type { InvoiceSourceHandle } from '../photo/InvoiceSource'

/** The forms that start from invoices. */
export type ClaimForm = 'NewMultipleExpense' | 'NewMultipleWriteOff'

/** What a claim is made of beside its invoices; `detailFlag` says of which kind it is. */
export interface ClaimedOrders {
  selectedOrder: object[]
  detailFlag: { name: string; value: string }
}

export interface ClaimEntrySheetHandle {
  /** Asks how the invoices are entered, and opens the form with them. */
  show(form: ClaimForm, more?: ClaimedOrders): void
}

/** The ways from an invoice to a claim or a write-off: by photo, by hand, or one that is there already. */
export function ClaimEntrySheet({ ref, noList }: { ref: Ref<ClaimEntrySheetHandle>; noList?: boolean }) {
  const [, screen] = useScreen({})
  const asked = useRef<{ form: ClaimForm; more?: ClaimedOrders }>({ form: 'NewMultipleWriteOff' })
  const ways = useRef<InvoiceEntrySelectorHandle>(null)
  const source = useRef<InvoiceSourceHandle>(null)
  useImperativeHandle(
    ref,
    () => ({
      show(form, more) {
        asked.current = { form, more }
        ways.current?.show(form === 'NewMultipleExpense' ? 0 : 1)
      },
    }),
    [],
  )
  const { navigation } = screen
  return (
    <>
      <InvoiceEntrySelector
        ref={ways}
        noList={noList}
        navigation={navigation}
        identifyInvoice={() => source.current?.byPhoto()}
        manual={() => source.current?.byHand()}
        selectHasInvoice={() =>
          navigation.navigate('AlreadyHasInvoice', { page: asked.current.form, ...asked.current.more })
        }
      />
      <InvoiceSource
        ref={source}
        screen={screen}
        entered={(hasSelectBill) => navigation.navigate(asked.current.form, { hasSelectBill, ...asked.current.more })}
        imageQuality={0.7}
      />
    </>
  )
}
