import type { Ref } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { usePopup } from '@/component/popup/usePopup'
import { InvoiceTypes } from '@/service/invoiceTemplates'
import type { ManualInvoiceType } from '@/service/invoiceTemplates'
import { WheelSheet } from './WheelSheet'

interface InvoiceTypeMenuProps {
  ref?: Ref<PopupHandle>
  manualAddBillItem?: (type: ManualInvoiceType) => void
  /** Offers only the two kinds of VAT invoice that a company can ask for. */
  forBillingInfo?: boolean
}

/** Picks the kind of an invoice that is entered by hand. It opens where it was left. */
export function InvoiceTypeMenu({ ref, manualAddBillItem, forBillingInfo }: InvoiceTypeMenuProps) {
  const { popup } = usePopup(ref)
  const types = forBillingInfo ? InvoiceTypes.slice(0, 2) : InvoiceTypes
  return (
    <WheelSheet
      ref={popup}
      buttonSize={16}
      texts={() => [types.map(({ name }) => name)]}
      choose={([row = 0]) => {
        const type = types[row]
        if (type) manualAddBillItem?.(type.value)
      }}
    />
  )
}
