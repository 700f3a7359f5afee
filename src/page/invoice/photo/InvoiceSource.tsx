import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { InvoiceTypeMenu } from '@/component/wheel/InvoiceTypeMenu'
import type { Screen } from '@/screen/useScreen'
import { newReceiptItem } from '@/service/receiptItem'
import type { ReceiptItem } from '@/service/receiptItem'
import { InvoicePhoto } from './InvoicePhoto'
import { readReceipts } from './recognition'

export interface InvoiceSourceHandle {
  byPhoto(): void
  byHand(): void
}

interface InvoiceSourceProps {
  ref: Ref<InvoiceSourceHandle>
  screen: Pick<Screen, 'later'>
  /** Takes the invoices of a photo, or the one that is to be filled in by hand. */
  entered: (items: ReceiptItem[]) => void
  imageQuality?: number
}

/** Time for a pop-up to close before the next one opens. */
const closing = 500

/**
 * From a sheet that asks how an invoice is entered to the invoice itself. A photo that can't be read leads on by hand.
 */
export function InvoiceSource({ ref, screen, entered, imageQuality }: InvoiceSourceProps) {
  const photo = useRef<PopupHandle>(null)
  const types = useRef<PopupHandle>(null)
  const byHand = () => screen.later(closing, () => types.current?.show())
  useImperativeHandle(ref, () => ({
    byPhoto: () => screen.later(closing, () => photo.current?.show()),
    byHand,
  }))
  return (
    <>
      <InvoicePhoto ref={photo} read={readReceipts} recognised={entered} byHand={byHand} imageQuality={imageQuality} />
      <InvoiceTypeMenu ref={types} manualAddBillItem={(type) => entered([newReceiptItem(type)])} />
    </>
  )
}
