import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { NetImage } from '@/component/NetImage'
import { Popup } from '@/component/Popup'
import type { PopupHandle } from '@/component/Popup'
import { PressArea } from '@/component/PressArea'
import { fileStore } from './fileStore'
import { previewSize, storageKey } from './files'
import type { UploadItem } from './files'
import { dataAddress } from './PickedPicture'

export interface ImageViewerHandle {
  /** Opens the viewer on one of the pictures. */
  showViewer(items: UploadItem[], index: number): void
  hideViewer(): void
}

/** Shows a picture over the whole window; a tap closes it. */
export function ImageViewer({ ref }: { ref?: Ref<ImageViewerHandle> }) {
  const popup = useRef<PopupHandle>(null)
  const [address, setAddress] = useState('')
  const hide = () => popup.current?.hide()
  const show = (shown: string) => {
    setAddress(shown)
    popup.current?.show()
  }
  useImperativeHandle(ref, () => ({
    hideViewer: hide,
    showViewer(items, index) {
      const { base64, response } = items[index]
      if (base64) return show(dataAddress(base64))
      fileStore.company.address(storageKey(response), previewSize).then(
        ({ data }) => show(data),
        () => {},
      )
    },
  }))
  return (
    <Popup ref={popup} place="centre" backdrop="black" backKeyCloses>
      <PressArea style={StyleSheet.absoluteFill} aria-label="关闭图片" onPress={hide}>
        <NetImage imageUrl={address} resizeMode="contain" style={StyleSheet.absoluteFill} />
      </PressArea>
    </Popup>
  )
}
