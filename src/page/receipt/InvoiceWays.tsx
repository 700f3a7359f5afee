import { useRef } from 'react'
import type { Ref } from 'react'
import { Picture } from '@/assets/common'
import { IconGridMenu } from '@/component/popup/IconGridMenu'
import type { PopupHandle } from '@/component/popup/Popup'
import { InvoicePhoto } from '@/page/invoice/photo/InvoicePhoto'
import { readInvoices } from '@/page/invoice/photo/recognition'
import { useScreen } from '@/screen/useScreen'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'

interface InvoiceWaysProps {
  ref?: Ref<PopupHandle>
  /** Takes what was read from a photo. */
  recognised: (invoices: ReceiptData[]) => void
  byHand: () => void
  /** The same after a photo from which nothing was read, where that differs. */
  unread?: () => void
  /** Offers the invoices of the folder too. */
  fromFolder?: () => void
}

/** Asks how invoices are to be entered. */
export function InvoiceWays({ ref, recognised, byHand, unread = byHand, fromFolder }: InvoiceWaysProps) {
  const [, { later }] = useScreen({})
  const photo = useRef<PopupHandle>(null)
  // A pop-up needs time to close before something else opens.
  const ways = [
    { name: '智能录入', picture: 'invoice_scan', go: () => later(500, () => photo.current?.show()) },
    { name: '手动录入', picture: 'invoice_manual', go: () => later(300, byHand) },
    ...(fromFolder ? [{ name: '发票夹录入', picture: 'invoice_held', go: fromFolder } as const] : []),
  ] as const
  return (
    <>
      <IconGridMenu
        ref={ref}
        numColumns={ways.length}
        data={ways.map(({ name, picture }) => ({ name, icon: <Picture name={picture} width={54} /> }))}
        onClick={(index) => ways[index]?.go()}
      />
      <InvoicePhoto ref={photo} read={readInvoices} recognised={recognised} byHand={() => later(300, unread)} />
    </>
  )
}
