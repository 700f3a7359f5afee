/*
 * Opens a two-item grid menu for a batch of invoices and passes that batch to the callback of the
 * item pressed. The batch arrives through show on the handle and waits in a ref until the press.
 */
import type { Ref } from 'react'
import { useRef } from 'react'
import { Picture } from '@/assets/common'
import { IconGridMenu } from '@/component/popup/IconGridMenu'
import { usePopup } from '@/component/popup/usePopup'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'

export interface InvoiceUseMenuHandle {
  show(invoices: ReceiptData[]): void
}

interface InvoiceUseMenuProps {
  ref?: Ref<InvoiceUseMenuHandle>
  toBill: (invoices: ReceiptData[]) => void
  toWriteOff: (invoices: ReceiptData[]) => void
}

/** Asks what chosen invoices are for: a new document, or the write-off of one that exists. */
export function InvoiceUseMenu({ ref, toBill, toWriteOff }: InvoiceUseMenuProps) {
  const invoices = useRef<ReceiptData[]>([])
  const { popup } = usePopup(ref, (chosen) => {
    invoices.current = chosen
  })
  const uses = [
    { name: '导入单据', icon: <Picture name="invoice_to_bill" width={54} />, use: toBill },
    { name: '核销已有单据', icon: <Picture name="invoice_to_write_off" width={54} />, use: toWriteOff },
  ]
  // The index is a position in uses, so 0 calls toBill and 1 calls toWriteOff; an index outside
  // the array does nothing.
  return <IconGridMenu ref={popup} numColumns={2} data={uses} onClick={(index) => uses[index]?.use(invoices.current)} />
}
