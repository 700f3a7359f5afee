/*
 * Renders a card of files that a form can add to, remove from and read through its ref. A pick is
 * counted first; then `uploadInOrder` sends it under a held HUD and hands back the stored files in
 * portions, which `place` adds to the list. Stored files enter by `setSent`, at the start and
 * through `setFile`. Changes by the user pass through `changeByUser`, which also reports the new
 * count.
 */
import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { Picture } from '@/assets/attachment'
import { CollapsibleCard } from '@/component/fold/CollapsibleCard'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { Tool } from '@/service/Tool'
import type { AttachmentUploaderHandle } from './AttachmentUploader'
import { BillImageViewer, LoanImageViewer } from './BillImageViewer'
import { BillPrivateImage } from './BillPrivateImage'
import { fileKind, storageKey, storedItems } from './files'
import type { FileRecord, UploadItem } from './files'
import type { PrivateArea } from './fileStore'
import { tellFileLimit, UploadGrid } from './UploadGrid'
import type { UploaderProps } from './UploadGrid'
import { emptyList, place, setStored } from './uploadList'
import type { UploadList } from './uploadList'
import { uploadInOrder } from './uploads'
import { useHeldHud } from './useHeldHud'
import { useUploadList } from './useUploadList'

interface BillAttachmentUploaderProps extends UploaderProps {
  ref?: Ref<AttachmentUploaderHandle>
  title: string
  /** Where the files are kept. */
  area?: PrivateArea
  /** Stands at the right end of the head, which then does not fold. */
  subTitle?: string
  subColor?: string
  isHeaderClick?: boolean
  onHeaderClick?: () => void
  /** Hears the number of files whenever the user has changed them. */
  getFileCount?: (count: number) => void
}

/**
 * Shared by the grid and `BillFace`, so that a tile and its face have one size.
 */
const pictureSize = 55

/** Edits of these documents send every file shown, not only the new ones. */
const setSent = (list: UploadList, stored: readonly UploadItem[]): UploadList => ({
  ...setStored(list, stored),
  added: [...stored, ...list.added],
})

/** The files of the company's own documents and of loan applications: a pick is taken or refused as a whole. */
export function BillAttachmentUploader({
  ref,
  area = 'company',
  getFileCount,
  subTitle,
  subColor,
  ...props
}: BillAttachmentUploaderProps) {
  const { title, isHeaderClick, onHeaderClick, onExpanded, ...form } = props
  const { list, change, reads } = useUploadList(() => setSent(emptyList, storedItems(form.documents)))
  const underHud = useHeldHud()
  const changeByUser: typeof change = (make) => {
    // The change has to come first, and `reads` has to see it without waiting for a render, for
    // the count reported is the one after it.
    change(make)
    getFileCount?.(reads.getFiles().length)
  }
  const selectFile = (pictures: PickedImage[]) => {
    const { maxCount } = form
    // With 3 files shown and a `maxCount` of 4, a pick of 2 makes 5 and is refused before any
    // upload. Without `maxCount` there is no limit, while 0 still counts as one.
    if (maxCount !== undefined && reads.getFiles().length + pictures.length > maxCount) return tellFileLimit(maxCount)
    void underHud(() =>
      uploadInOrder(pictures, area, (arrived) => {
        const items = arrived.map(({ picture, file }) => ({ base64: picture, response: { ...file, fileType: 'png' } }))
        // One change places the whole portion, so `getFileCount` hears one number for it and not
        // one for each file.
        changeByUser((now) => items.reduce(place, now))
      }),
    )
  }
  useImperativeHandle(ref, () => ({
    ...reads,
    selectFile,
    // Goes through `change` alone, so files set by the form are not reported to `getFileCount`.
    // `flat` lets a single file and a list take the same path.
    setFile: (stored) => change((now) => setSent(now, [stored].flat())),
  }))
  return (
    <CollapsibleCard
      title={title}
      subTitle={subTitle}
      subTitleStyle={!!subColor && { color: subColor }}
      isHeaderClick={isHeaderClick}
      onHeaderClick={onHeaderClick}
      onExpanded={onExpanded}
      expanded
      fixed={!!subTitle}
    >
      <UploadGrid
        {...form}
        Viewer={area === 'loan' ? LoanImageViewer : BillImageViewer}
        files={list.files}
        change={changeByUser}
        selectFile={selectFile}
        open={() => Tool.showToast('不支持该类型文件预览')}
        face={(file) => <BillFace file={file} area={area} />}
        pictureSize={pictureSize}
        space={10}
      />
    </CollapsibleCard>
  )
}

const BillFace = ({ file, area }: { file: FileRecord; area: PrivateArea }) =>
  fileKind(file) === 'picture' ? (
    <BillPrivateImage resource={storageKey(file)} area={area} style={{ width: pictureSize, height: pictureSize }} />
  ) : (
    <Picture name="file_other" width={pictureSize} />
  )
