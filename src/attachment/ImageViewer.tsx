import type { Ref } from 'react'
import { previewSize } from './files'
import { fileStore } from './fileStore'
import { PictureViewer } from './PictureViewer'
import type { ImageViewerHandle } from './PictureViewer'

export type { ImageViewerHandle }

const addressOf = (key: string, size?: string) => fileStore.company.address(key, size).then(({ data }) => data)
const previews = (keys: string[]) => Promise.all(keys.map((key) => addressOf(key, previewSize)))

/** Shows the pictures of a record, first in the size of the screen. */
export const ImageViewer = ({ ref }: { ref?: Ref<ImageViewerHandle> }) => (
  <PictureViewer ref={ref} load={previews} loadFull={(key) => addressOf(key)} />
)
