import { useImperativeHandle } from 'react'
import type { ComponentType, Ref } from 'react'
import { FoldPanel } from '@/component/fold/FoldPanel'
import type { FoldPanelProps } from '@/component/fold/FoldPanel'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { FileFace } from './FileFace'
import { storedItems } from './files'
import type { UploadItem } from './files'
import { ImageViewer } from './ImageViewer'
import { openDocument } from './openFile'
import { UploadGrid } from './UploadGrid'
import type { UploaderProps } from './UploadGrid'
import { emptyList, place, setStored } from './uploadList'
import { uploadEach } from './uploads'
import { useHeldHud } from './useHeldHud'
import { useUploadList } from './useUploadList'
import type { UploadedFiles } from './useUploadList'

export interface AttachmentUploaderHandle extends UploadedFiles {
  /** Uploads the pictures and shows them once they are stored. */
  selectFile(pictures: PickedImage[]): void
  /** Puts files in front of the others that were not picked here, for example those of an invoice. */
  setFile(stored: UploadItem | readonly UploadItem[]): void
}

interface AttachmentUploaderProps extends UploaderProps {
  ref?: Ref<AttachmentUploaderHandle>
  title?: string
  /** The block that folds the files away. */
  Panel?: ComponentType<FoldPanelProps>
  width?: number
  nameColor?: string
  /** The files of the record stay: only those that were added here can be removed. */
  keepsDocuments?: boolean
}

/** The files of a form: pictures are uploaded as soon as they are picked; the form asks for them when it submits. */
export function AttachmentUploader({
  ref,
  title = '附件',
  Panel = FoldPanel,
  width,
  nameColor,
  keepsDocuments: noDeleted,
  onExpanded,
  ...form
}: AttachmentUploaderProps) {
  const { list, change, reads } = useUploadList(() =>
    setStored(
      emptyList,
      storedItems(form.documents).map((file) => ({ ...file, noDeleted })),
    ),
  )
  const underHud = useHeldHud()
  const selectFile = (pictures: PickedImage[]) =>
    void underHud(() =>
      uploadEach(pictures, (base64, file) => {
        const item = { isInvoice: base64.isInvoice, base64, response: { ...file, fileType: 'png' } }
        change((now) => place(now, item))
      }),
    )
  useImperativeHandle(ref, () => ({
    ...reads,
    selectFile,
    setFile: (stored) => change((now) => setStored(now, [stored].flat())),
  }))
  return (
    <Panel title={title} expanded width={width} nameColor={nameColor} onExpanded={onExpanded}>
      <UploadGrid
        {...form}
        Viewer={ImageViewer}
        files={list.files}
        change={change}
        selectFile={selectFile}
        open={(file) => openDocument(file)}
        face={(file) => <FileFace file={file} size={45} />}
        pictureSize={45}
        space={20}
        width={width}
      />
    </Panel>
  )
}
