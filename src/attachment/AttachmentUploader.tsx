import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { FoldPanel } from '@/component/FoldPanel'
import type { Navigation } from '@/screen/navigation'
import { device } from '@/service/device'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { Tool } from '@/service/Tool'
import { FileFace } from './FileFace'
import { fileKind, picturesAt } from './files'
import type { UploadItem } from './files'
import { UploadGrid } from './UploadGrid'
import { cover, place, remove, setStored } from './uploadList'
import { uploadEach } from './uploads'
import { useHeldHud } from './useHeldHud'
import { useUploadList } from './useUploadList'
import type { UploadedFiles } from './useUploadList'

export interface AttachmentUploaderHandle extends UploadedFiles {
  /** Uploads the pictures and shows each as soon as it is stored. */
  selectFile(pictures: PickedImage[]): void
  /** Puts files of a saved record in front of the others: see `storedItems`. */
  setFile(stored: UploadItem | readonly UploadItem[]): void
}

interface AttachmentUploaderProps {
  ref?: Ref<AttachmentUploaderHandle>
  /** The form shows its photo picker, whose pictures go to `selectFile`. */
  showSelectFileMenu: () => void
  /** The form shows its image viewer. */
  fileDetail: (pictures: UploadItem[], index: number) => void
  navigation: Pick<Navigation, 'navigate'>
  maxCount?: number
  width?: number
  nameColor?: string
  onExpanded?: () => void
}

/** The files of a form: pictures are uploaded as soon as they are picked; the form asks for them when it submits. */
export function AttachmentUploader({
  ref,
  showSelectFileMenu,
  fileDetail,
  navigation,
  ...look
}: AttachmentUploaderProps) {
  const { list, change, reads } = useUploadList()
  const underHud = useHeldHud()
  useImperativeHandle(ref, () => ({
    ...reads,
    setFile: (stored) => change((now) => setStored(now, [stored].flat())),
    selectFile: (pictures) =>
      void underHud(() =>
        uploadEach(pictures, (base64, file) => {
          const item = { isInvoice: base64.isInvoice, base64, response: { ...file, fileType: 'png' } }
          change((now) => place(now, item))
        }),
      ),
  }))

  const preview = (index: number) => {
    const { response } = list.files[index]
    const kind = fileKind(response.fileType)
    if (kind === 'picture') fileDetail(...picturesAt(list.files, index))
    else if (kind === 'other') Tool.showToast('不支持该类型文件预览')
    // Android shows no office file from a form.
    else if (device.os === 'ios' || response.fileType === 'pdf') {
      navigation.navigate('DocumentFileViewer', { fileData: response })
    }
  }
  const { maxCount, width, ...panel } = look
  return (
    <FoldPanel title="附件" expanded width={width} {...panel}>
      <UploadGrid
        files={list.files}
        maxCount={maxCount}
        width={width}
        pictureSize={45}
        space={20}
        face={({ response }) => <FileFace file={response} size={45} />}
        add={showSelectFileMenu}
        preview={preview}
        cover={(index) => change((now) => cover(now, index))}
        remove={(index) => change((now) => remove(now, index))}
      />
    </FoldPanel>
  )
}
