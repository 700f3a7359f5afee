/*
 * Shows the attachment uploaders and grids side by side, fed from one list of five made-up
 * documents; the last grid gets an empty list.
 */
import { AttachmentGrid } from '@/attachment/AttachmentGrid'
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import { BillAttachmentGrid } from '@/attachment/BillAttachmentGrid'
import { BillAttachmentUploader } from '@/attachment/BillAttachmentUploader'
import { Sample } from './Sample'

/**
 * Ids count from 1 and the type is whatever follows the dot: 'site.png' becomes id 1 with type
 * 'png'.
 */
const documents = ['site.png', 'contract.pdf', 'minutes.docx', 'materials.xlsx', 'drawings.zip'].map((name, index) => ({
  id: index + 1,
  fileName: name,
  filePath: `hengyu/${name}`,
  fileType: name.split('.')[1],
}))

export const AttachmentSamples = () => (
  <Sample title="附件">
    <AttachmentUploader documents={documents} maxCount={8} />
    <BillAttachmentUploader title="附件 (5/50)" documents={documents} maxCount={8} />
    <AttachmentGrid expanded documents={documents} />
    <BillAttachmentGrid expanded title="企业附件" documents={documents} />
    <AttachmentGrid documents={[]} />
  </Sample>
)
