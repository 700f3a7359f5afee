import type { Ref } from 'react'
import { useRef } from 'react'
import { useImperativeHandle } from 'react'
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
    ['导入单据', 'invoice_to_bill', toBill],
    ['核销已有单据', 'invoice_to_write_off', toWriteOff],
  ] as const
  return (
    <IconGridMenu
      ref={menu}
      numColumns={2}
      data={uses.map(([name, icon]) => ({ name, icon: <Picture name={icon} width={54} /> }))}
      onClick={(index) => uses[index]?.[2](invoices.current)}
    />
  )
}
