import { useRef } from 'react'
import type { Ref } from 'react'
import { firstPicture, PhotoPickerSheet } from '@/attachment/PhotoPickerSheet'
import { IdentifyErrorMenu } from '@/component/popup/IdentifyErrorMenu'
import type { PopupHandle } from '@/component/popup/Popup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { Tool } from '@/service/Tool'
import type { Reader, ReadingTexts } from './recognition'

interface InvoicePhotoProps<Invoice> {
  ref: Ref<PopupHandle>
  read: Reader<Invoice>
  recognised: (invoices: Invoice[]) => void
  /** The way on when nothing was read. Without it the user is only told. */
  byHand?: () => void
  texts?: ReadingTexts
  imageQuality?: number
}

/** Takes one picture and reads the invoices on it. Shown and hidden like a pop-up. */
export function InvoicePhoto<Invoice>({
  ref,
  read,
  recognised,
  byHand,
  texts,
  imageQuality,
}: InvoicePhotoProps<Invoice>) {
  const trouble = useRef<TextPopupHandle>(null)
  const failed = (text: string) => (byHand ? trouble.current?.show(text) : Tool.showToast(text))
  return (
    <>
      <PhotoPickerSheet
        ref={ref}
        noMultiple
        imageQuality={imageQuality}
        selectFile={(picked) => void read(firstPicture(picked), { recognised, failed, texts })}
      />
      {byHand && <IdentifyErrorMenu ref={trouble} indetifyError={byHand} />}
    </>
  )
}
