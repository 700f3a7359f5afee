import type { Ref } from 'react'
import { previewSize } from './files'
import { fileStore } from './fileStore'
import type { PrivateArea } from './fileStore'
import { PictureViewer } from './PictureViewer'
import type { ImageViewerHandle } from './PictureViewer'

/** Asks for all addresses at once. */
const viewerOf = (area: PrivateArea) => {
  const addressesOf = (keys: string[], size?: string) => fileStore[area].addresses(keys, size).then(({ data }) => data)
  return function Viewer({ ref }: { ref?: Ref<ImageViewerHandle> }) {
    return (
      <PictureViewer
        ref={ref}
        load={(keys) => addressesOf(keys, previewSize)}
        loadFull={(key) => addressesOf([key]).then(([address]) => address)}
      />
    )
  }
}

/** The viewer of the company's own documents. */
export const BillImageViewer = viewerOf('company')
/** The viewer of the papers of loan applications. */
export const LoanImageViewer = viewerOf('loan')
