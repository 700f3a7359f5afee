import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { InvoiceEntrySelector } from '@/component/popup/InvoiceEntrySelector'
import type { InvoiceEntrySelectorHandle } from '@/component/popup/InvoiceEntrySelector'
import { useScreen } from '@/screen/useScreen'
import { InvoiceSource } from './InvoiceSource'
import type { InvoiceSourceHandle } from './InvoiceSource'

/** The forms that start from invoices. */
export type ClaimForm = 'NewMultipleExpense' | 'NewMultipleWriteOff'

export interface ClaimEntrySheetHandle {
  /** Asks how the invoices are entered, and opens the form with them. */
  show(form: ClaimForm): void
}

/** The ways from an invoice to a claim or a write-off: by photo, by hand, or one that is there already. */
export function ClaimEntrySheet({ ref }: { ref: Ref<ClaimEntrySheetHandle> }) {
  const [, screen] = useScreen({})
  const form = useRef<ClaimForm>('NewMultipleWriteOff')
  const ways = useRef<InvoiceEntrySelectorHandle>(null)
  const source = useRef<InvoiceSourceHandle>(null)
  useImperativeHandle(
    ref,
    () => ({
      show(chosen) {
        form.current = chosen
        ways.current?.show(chosen === 'NewMultipleExpense' ? 0 : 1)
      },
    }),
    [],
  )
  const { navigation } = screen
  return (
    <>
      <InvoiceEntrySelector
        ref={ways}
        navigation={navigation}
        identifyInvoice={() => source.current?.byPhoto()}
        manual={() => source.current?.byHand()}
        selectHasInvoice={() => navigation.navigate('AlreadyHasInvoice', { page: form.current })}
      />
      <InvoiceSource
        ref={source}
        screen={screen}
        entered={(hasSelectBill) => navigation.navigate(form.current, { hasSelectBill })}
        imageQuality={0.7}
      />
    </>
  )
}
