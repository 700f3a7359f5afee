import type { Ref } from 'react'
import { fileStore } from './fileStore'
import { previewSize } from './files'
import { PictureViewer } from './PictureViewer'
import type { ImageViewerHandle } from './PictureViewer'

const addressesOf = (keys: string[], size?: string) => fileStore.company.addresses(keys, size).then(({ data }) => data)

/** The viewer of the company's own documents asks for all addresses at once. */
export const BillImageViewer = ({ ref }: { ref?: Ref<ImageViewerHandle> }) => (
  <PictureViewer
    ref={ref}
    load={(keys) => addressesOf(keys, previewSize)}
    loadFull={(key) => addressesOf([key]).then(([address]) => address)}
  />
)
