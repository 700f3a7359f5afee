import type { Ref } from 'react'
import { useImperativeHandle, useRef } from 'react'
import { Picture } from '@/assets/common'
import { IconGridMenu } from '@/component/popup/IconGridMenu'
import type { PopupHandle } from '@/component/popup/Popup'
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
  const menu = useRef<PopupHandle>(null)
  const invoices = useRef<ReceiptData[]>([])
  useImperativeHandle(ref, () => ({
    show(chosen) {
      invoices.current = chosen
      menu.current?.show()
    },
  }))
  const uses = [
    { name: '导入单据', icon: <Picture name="invoice_to_bill" width={54} />, use: toBill },
    { name: '核销已有单据', icon: <Picture name="invoice_to_write_off" width={54} />, use: toWriteOff },
  ]
  return <IconGridMenu ref={menu} numColumns={2} data={uses} onClick={(index) => uses[index]?.use(invoices.current)} />
}
