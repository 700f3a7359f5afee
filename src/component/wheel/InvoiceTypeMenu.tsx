import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { InvoiceTypes } from '@/service/invoiceTemplates'
import type { ManualInvoiceType } from '@/service/invoiceTemplates'
import { WheelSheet } from './WheelSheet'
import type { WheelSheetHandle } from './WheelSheet'

interface InvoiceTypeMenuProps {
  ref?: Ref<PopupHandle>
  manualAddBillItem?: (type: ManualInvoiceType) => void
  /** Offers only the two kinds of VAT invoice that a company can ask for. */
  forBillingInfo?: boolean
}

/** Picks the kind of an invoice that is entered by hand. It opens where it was left. */
export function InvoiceTypeMenu({ ref, manualAddBillItem, forBillingInfo }: InvoiceTypeMenuProps) {
  const sheet = useRef<WheelSheetHandle>(null)
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show(), hide: () => sheet.current?.hide() }), [])
  const types = forBillingInfo ? InvoiceTypes.slice(0, 2) : InvoiceTypes
  return (
    <WheelSheet
      ref={sheet}
      buttonSize={16}
      texts={() => [types.map(({ name }) => name)]}
      choose={([row = 0]) => {
        const type = types[row]
        if (type) manualAddBillItem?.(type.value)
      }}
    />
  )
}
