import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { Picture } from '@/assets/attachment'
import { CollapsibleCard } from '@/component/CollapsibleCard'
import { Tool } from '@/service/Tool'
import type { AttachmentUploaderHandle } from './AttachmentUploader'
import { BillPrivateImage } from './BillPrivateImage'
import { fileKind, picturesAt, storageKey } from './files'
import type { UploadItem } from './files'
import { tellLimit, UploadGrid } from './UploadGrid'
import { cover, place, remove, setStored } from './uploadList'
import { uploadTogether } from './uploads'
import { useHeldHud } from './useHeldHud'
import { useUploadList } from './useUploadList'

interface BillAttachmentUploaderProps {
  ref?: Ref<AttachmentUploaderHandle>
  title: string
  /** Stands at the right end of the head, which then does not fold. */
  subTitle?: string
  subColor?: string
  isHeaderClick?: boolean
  onHeaderClick?: () => void
  onExpanded?: () => void
  showSelectFileMenu: () => void
  fileDetail: (pictures: UploadItem[], index: number) => void
  /** Hears the number of files after each upload and each removal. */
  getFileCount?: (count: number) => void
  maxCount?: number
}

const pictureSize = 55

/** The files of the company's own documents: a pick is uploaded as a whole, and an edit sends every file shown. */
export function BillAttachmentUploader({
  ref,
  showSelectFileMenu,
  fileDetail,
  getFileCount,
  maxCount,
  subTitle,
  subColor = '#999999',
  ...head
}: BillAttachmentUploaderProps) {
  const { list, change, reads } = useUploadList()
  const underHud = useHeldHud()
  const tellCount = () => getFileCount?.(reads.getFiles().length)
  useImperativeHandle(ref, () => ({
    ...reads,
    setFile(given) {
      const stored = [given].flat()
      change((now) => ({ ...setStored(now, stored), added: [...stored, ...now.added] }))
    },
    selectFile(pictures) {
      if (maxCount !== undefined && reads.getFiles().length + pictures.length > maxCount) return tellLimit(maxCount)
      void underHud(() =>
        uploadTogether(pictures, (arrived) => {
          const items = arrived.map(({ picture, file }) => ({
            base64: picture,
            response: { ...file, fileType: 'png' },
          }))
          change((now) => items.reduce(place, now))
          tellCount()
        }),
      )
    },
  }))

  const preview = (index: number) => {
    if (fileKind(list.files[index].response.fileType) === 'picture') fileDetail(...picturesAt(list.files, index))
    else Tool.showToast('不支持该类型文件预览')
  }
  const face = ({ response }: UploadItem) =>
    fileKind(response.fileType) === 'picture' ? (
      <BillPrivateImage resource={storageKey(response)} style={{ width: pictureSize, height: pictureSize }} />
    ) : (
      <Picture name="file_other" width={pictureSize} />
    )
  return (
    <CollapsibleCard {...head} expanded fixed={!!subTitle} subTitle={subTitle} subTitleStyle={{ color: subColor }}>
      <UploadGrid
        files={list.files}
        maxCount={maxCount}
        pictureSize={pictureSize}
        space={10}
        face={face}
        add={showSelectFileMenu}
        preview={preview}
        cover={(index) => change((now) => cover(now, index))}
        remove={(index) => {
          change((now) => remove(now, index))
          tellCount()
        }}
      />
    </CollapsibleCard>
  )
}
