import { openRoute } from '@/screen/navigation'
import { BillImageViewer } from './BillImageViewer'
import { BillPrivateImage } from './BillPrivateImage'
import { FilePanel } from './FilePanel'
import type { AttachmentGridProps } from './FilePanel'
import type { FileRecord } from './files'
import { askAddress, downloadFailed, openDocument } from './openFile'

const showOffice = (file: FileRecord) =>
  void askAddress(file, { ...downloadFailed, done: (fileUrl) => openRoute('OfficeWebView', { fileUrl }) })

/** The files of the company's own documents, to be seen. */
export const BillAttachmentGrid = (props: AttachmentGridProps) => (
  <FilePanel
    {...props}
    open={(file) => openDocument(file, showOffice)}
    Thumbnail={BillPrivateImage}
    Viewer={BillImageViewer}
    gap={6}
    style={{ paddingTop: 5 }}
  />
)
