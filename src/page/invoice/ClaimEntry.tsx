import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { InvoiceEntrySelector } from '@/component/popup/InvoiceEntrySelector'
import type { InvoiceEntrySelectorHandle } from '@/component/popup/InvoiceEntrySelector'
import { InvoiceTypeMenu } from '@/component/wheel/InvoiceTypeMenu'
import type { PopupHandle } from '@/component/popup/Popup'
import { useScreen } from '@/screen/useScreen'
import { newReceiptItem } from '@/service/receiptItem'
import type { ReceiptItem } from '@/service/receiptItem'
import { InvoicePhoto } from './InvoicePhoto'
import { readReceipts } from './recognition'

/** The forms that start from invoices. */
export type ClaimForm = 'NewMultipleExpense' | 'NewMultipleWriteOff'

export interface ClaimEntryHandle {
  /** Asks how the invoices are entered, and opens the form with them. */
  show(form: ClaimForm): void
}

/** Time for a pop-up to close before the next one opens. */
const closing = 500

/** The ways from an invoice to a claim or a write-off: by photo, by hand, or one that is there already. */
export function ClaimEntry({ ref }: { ref: Ref<ClaimEntryHandle> }) {
  const [, screen] = useScreen({})
  const form = useRef<ClaimForm>('NewMultipleWriteOff')
  const ways = useRef<InvoiceEntrySelectorHandle>(null)
  const photo = useRef<PopupHandle>(null)
  const types = useRef<PopupHandle>(null)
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
  const open = (hasSelectBill: ReceiptItem[]) => navigation.navigate(form.current, { hasSelectBill })
  const chooseType = () => screen.later(closing, () => types.current?.show())
  return (
    <>
      <InvoiceEntrySelector
        ref={ways}
        navigation={navigation}
        identifyInvoice={() => screen.later(closing, () => photo.current?.show())}
        manual={chooseType}
        selectHasInvoice={() => navigation.navigate('AlreadyHasInvoice', { page: form.current })}
      />
      <InvoicePhoto ref={photo} read={readReceipts} recognised={open} byHand={chooseType} imageQuality={0.7} />
      <InvoiceTypeMenu ref={types} manualAddBillItem={(type) => open([newReceiptItem(type)])} />
    </>
  )
}
