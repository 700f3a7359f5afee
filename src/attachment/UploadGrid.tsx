import { useRef } from 'react'
import type { ComponentType, ReactNode, Ref } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/attachment'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import type { PopupHandle } from '@/component/popup/Popup'
import { PressGuard } from '@/platform/pressGuard'
import { Color } from '@/service/Color'
import type { Attachment, PickedImage } from '@/service/endpoints/fileApi'
import { Tool } from '@/service/Tool'
import { edge } from './FileFace'
import { fileKind, nameOf, picturesAt, storageKey } from './files'
import type { FileRecord, UploadItem } from './files'
import { PhotoPickerSheet } from './PhotoPickerSheet'
import { PickedPicture } from './PickedPicture'
import type { ImageViewerHandle } from './PictureViewer'
import { cover, remove } from './uploadList'
import type { UploadList } from './uploadList'

/** What a form may tell either uploader. */
export interface UploaderProps {
  /** No names under the files. */
  nameless?: boolean
  /** The files of the record that is edited. */
  documents?: readonly Attachment[] | null
  maxCount?: number
  /** The album gives one picture at a time. */
  noMultiple?: boolean
  /** Takes the place of the uploader's own photo picker; the form then hands the pictures to `selectFile`. */
  showSelectFileMenu?: () => void
  /** Takes the place of the uploader's own image viewer. */
  fileDetail?: (pictures: UploadItem[], index: number) => void
  onExpanded?: () => void
}

interface UploadGridProps extends UploaderProps {
  files: readonly UploadItem[]
  change: (make: (list: UploadList) => UploadList) => void
  selectFile: (pictures: PickedImage[]) => void
  Viewer: ComponentType<{ ref?: Ref<ImageViewerHandle> }>
  /** Shows a file that is no picture. */
  open: (file: FileRecord) => void
  /** Draws a file of which only the stored record is at hand. */
  face: (file: FileRecord) => ReactNode
  pictureSize: number
  /** Free under the last row. */
  space: number
  /** The width that the grid has; all that there is when left out. */
  width?: number
}

export const tellFileLimit = (maxCount: number) => Tool.showToast(`最多上传${maxCount}张图片`)

/**
 * Four files in a row, and a tile that adds more. A tap on a picture shows it, a tap beside it makes it the main one.
 */
export function UploadGrid({
  files,
  change,
  selectFile,
  open,
  face,
  pictureSize,
  space,
  width,
  ...form
}: UploadGridProps) {
  const picker = useRef<PopupHandle>(null)
  const viewer = useRef<ImageViewerHandle>(null)
  const { Viewer, nameless = false, maxCount, showSelectFileMenu = () => picker.current?.show(), fileDetail } = form
  const screenWidth = useWindowDimensions().width
  const usual = (screenWidth - 54) / 4
  const side = width ? (width - 30) / 4 : usual
  const tile = [styles.tile, { width: side, height: side }]
  const picture = { width: pictureSize, height: pictureSize }
  const height = Math.ceil((files.length + 1) / 4) * (usual + 10) + space

  const add = () => {
    if (maxCount !== undefined && files.length >= maxCount) tellFileLimit(maxCount)
    else showSelectFileMenu()
  }
  const choose = (index: number) => change((list) => cover(list, index))
  const preview = (file: FileRecord, index: number) => {
    if (fileKind(file) !== 'picture') return open(file)
    const [pictures, at] = picturesAt(files, index)
    if (fileDetail) fileDetail(pictures, at)
    else viewer.current?.showViewer(pictures, at)
  }
  return (
    <View style={[styles.grid, { width: width && width - 30, height }]}>
      {files.map(({ base64, response, noDeleted }, index) => (
        // Each lies over the next one: a finger on its badge may reach beyond its own place.
        <View key={response.id ?? storageKey(response)} style={[styles.cell, { zIndex: files.length - index }]}>
          {/* Not a button itself: it holds some. */}
          <PressArea role="none" accessible={false} tabIndex={-1} style={tile} onPress={() => choose(index)}>
            <PressArea aria-label={`查看${nameOf(response)}`} onPress={() => preview(response, index)}>
              {base64 ? <PickedPicture picture={base64} style={[edge, picture]} /> : face(response)}
            </PressArea>
            {!nameless && (
              <PressArea
                style={styles.caption}
                aria-label={`设${nameOf(response)}为封面`}
                onPress={() => choose(index)}
              >
                <Text style={styles.name} numberOfLines={1}>
                  {nameOf(response)}
                </Text>
              </PressArea>
            )}
            {!noDeleted && (
              <PressArea
                style={styles.badge}
                aria-label={`删除${nameOf(response)}`}
                hitSlop={10}
                onPress={() => change((list) => remove(list, index))}
              >
                <Picture name="delete_file" width={21} />
              </PressArea>
            )}
          </PressArea>
        </View>
      ))}
      <View style={styles.cell}>
        <PressArea style={tile} aria-label="添加附件" onPress={add}>
          <View style={[styles.add, !nameless && styles.overName]}>
            <Picture name="add_file" width={18} color="#b4b8c2" />
          </View>
        </PressArea>
      </View>
      {/* Where a file was removed the next one has moved under the finger. */}
      <PressGuard key={files.length} />
      <PhotoPickerSheet
        ref={picker}
        noMultiple={form.noMultiple ?? false}
        selectFile={(picked: PickedImage | PickedImage[]) => selectFile([picked].flat())}
      />
      <Viewer ref={viewer} />
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', marginHorizontal: 15, paddingTop: 10 },
  cell: { width: '25%', alignItems: 'center', marginBottom: 5 },
  tile: { alignItems: 'center', justifyContent: 'center' },
  caption: { maxWidth: '100%' },
  name: { marginTop: 5, fontSize: 12, color: Color.slateText },
  badge: { position: 'absolute', top: 0, right: 0 },
  add: {
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#c9cdd8',
  },
  // Where the names of the files beside it stand.
  overName: { marginBottom: 20 },
})
