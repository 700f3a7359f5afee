/*
 * Shows the files of a record in a folding panel and fits the thumbnail, the viewer and the way of
 * opening to one storage area. Pictures go to the viewer; other files go to `openDocument`, whose
 * callback asks for the address in the same area and hands it to the office page.
 */
import type { ComponentProps } from 'react'
import { openRoute } from '@/screen/navigation'
import { BillImageViewer, LoanImageViewer } from './BillImageViewer'
import { BillPrivateImage } from './BillPrivateImage'
import { FilePanel } from './FilePanel'
import type { AttachmentGridProps } from './FilePanel'
import type { PrivateArea } from './fileStore'
import { askAddress, downloadErrors, openDocument } from './openFile'

type Thumbnail = Omit<ComponentProps<typeof BillPrivateImage>, 'area'>

/**
 * Made once at module level: a component created during a render would be a new type each time,
 * and its thumbnails would mount again.
 */
const LoanPrivateImage = (picture: Thumbnail) => <BillPrivateImage {...picture} area="loan" />

/** The files of the company's own documents, or the papers of a loan, to be seen. */
export function BillAttachmentGrid({ area = 'company', ...panel }: AttachmentGridProps & { area?: PrivateArea }) {
  const isLoan = area === 'loan'
  return (
    <FilePanel
      {...panel}
      open={(file) =>
        openDocument(
          file,
          (office) =>
            void askAddress(
              office,
              { ...downloadErrors, done: (fileUrl) => openRoute('OfficeWebView', { fileUrl }) },
              area,
            ),
          area,
        )
      }
      Thumbnail={isLoan ? LoanPrivateImage : BillPrivateImage}
      Viewer={isLoan ? LoanImageViewer : BillImageViewer}
      gap={6}
      style={{ paddingTop: 5 }}
    />
  )
}
