import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { ask } from '@/screen/ask'
import { fileStore } from './fileStore'
import { PictureViewer } from './PictureViewer'
import type { ImageViewerHandle } from './PictureViewer'

export interface PublicImageViewerHandle {
  /** Shows the first of these files of the public store. */
  showViewer(keys: readonly string[], index?: number): void
  hideViewer(): void
}

async function load([key]: string[]) {
  const addresses: string[] = []
  await ask(() => fileStore.public.address(key), {
    needsData: true,
    done(address) {
      addresses.push(address)
    },
  })
  return addresses
}

/** Shows a picture that everybody may see, a signature for example. */
export function PublicImageViewer({ ref }: { ref?: Ref<PublicImageViewerHandle> }) {
  const viewer = useRef<ImageViewerHandle>(null)
  useImperativeHandle(ref, () => ({
    showViewer([resource]) {
      if (resource) viewer.current?.showViewer([{ response: { resource } }], 0)
    },
    hideViewer: () => viewer.current?.hideViewer(),
  }))
  return <PictureViewer ref={viewer} load={load} />
}
