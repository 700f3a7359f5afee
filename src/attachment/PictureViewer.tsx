import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { storageKey } from './files'
import type { UploadItem } from './files'
import { dataAddress } from './PickedPicture'
import { PicturePages } from './PicturePages'
import type { PicturePage } from './PicturePages'

export interface ImageViewerHandle {
  /** Opens the viewer on one of the pictures. */
  showViewer(items: readonly UploadItem[], index: number): void
  hideViewer(): void
}

interface PictureViewerProps {
  ref?: Ref<ImageViewerHandle>
  /** Asks for the addresses of the pictures, in their order. */
  load: (keys: string[]) => Promise<string[]>
  /** Asks for the address of a picture in its full size, where `load` gives smaller ones. */
  loadFull?: (key: string) => Promise<string>
}

/** Shows pictures over the whole window. The same list is shown again without asking for its addresses. */
export function PictureViewer({ ref, load, loadFull }: PictureViewerProps) {
  const popup = useRef<PopupHandle>(null)
  const loaded = useRef<string | null>(null)
  const newest = useRef(0)
  const [pictures, setPictures] = useState<PicturePage[]>([])
  const [start, setStart] = useState(0)

  const hideViewer = () => {
    newest.current++
    popup.current?.hide()
  }
  const open = async (items: readonly UploadItem[], index: number) => {
    if (!items[index]) return
    const turn = ++newest.current
    const keys = items.map(({ response }) => storageKey(response))
    const list = keys.join()
    if (loaded.current !== list) {
      const addresses = await load(keys)
      // Another list was asked for meanwhile, or the viewer was closed.
      if (turn !== newest.current || addresses.length < keys.length) return
      loaded.current = list
      setPictures(
        items.map(({ base64 }, at) => ({
          key: keys[at],
          address: base64 ? dataAddress(base64) : addresses[at],
          isFull: !!base64 || !loadFull,
        })),
      )
    }
    setStart(index)
    popup.current?.show()
  }
  useImperativeHandle(ref, () => ({
    // A list that could not be loaded stays closed, and the next tap asks for it again.
    showViewer: (items, index) => void open(items, index).catch(() => {}),
    hideViewer,
  }))

  const showFull = async ({ key }: PicturePage) => {
    const address = await loadFull?.(key).catch(() => '')
    if (!address) return
    setPictures((now) => now.map((each) => (each.key === key ? { key, address, isFull: true } : each)))
  }
  const forget = () => {
    loaded.current = null
  }
  return (
    <Popup ref={popup} {...popupRules.PictureViewer}>
      <PicturePages pictures={pictures} start={start} showFull={showFull} close={hideViewer} failed={forget} />
    </Popup>
  )
}
