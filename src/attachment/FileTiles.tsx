/*
 * Draws files as tiles with their names and decides what a press does. `useFileTap` holds that
 * decision, so that other layouts can use it too: it returns a handler and a viewer element tied
 * together by one ref. A tile passes its file and index to `tap`, which sends pictures to
 * `fileViewer` or the viewer and other files to `open`.
 */
import { useRef } from 'react'
import type { ComponentType, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import type { Attachment } from '@/service/endpoints/fileApi'
import { FileFace } from './FileFace'
import type { FileFaceProps } from './FileFace'
import { fileKind, nameOf, picturesAt, storedItems } from './files'
import type { FileRecord, UploadItem } from './files'
import { ImageViewer } from './ImageViewer'
import type { ImageViewerHandle } from './ImageViewer'

interface Opening {
  documents: readonly Attachment[]
  /** Opens a file that is no picture. */
  open: (file: FileRecord) => void
  /** Takes the place of the viewer that the files have themselves. */
  fileViewer?: (pictures: UploadItem[], index: number) => void
  /**
   * Has to fill its ref with `showViewer`; as long as the ref is empty, a tap on a picture does
   * nothing.
   */
  Viewer?: ComponentType<{ ref: Ref<ImageViewerHandle> }>
}

export interface FileTilesProps extends Opening, Pick<FileFaceProps, 'size' | 'Thumbnail'> {
  /**
   * Without it a long press has no effect.
   */
  hold?: (file: FileRecord) => void
  /** Between a picture and its name. */
  gap: number
  tileStyle: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/** Opens one of the files, pictures all together. `viewer` has to be drawn with them. */
export function useFileTap({ documents, open, fileViewer, Viewer = ImageViewer }: Opening) {
  const viewer = useRef<ImageViewerHandle>(null)
  const tap = (file: FileRecord, index: number) => {
    if (fileKind(file) !== 'picture') return open(file)
    // `index` is a place among all documents, so a caller must not count the pictures alone. The
    // viewer gets the list and the start that `picturesAt` makes from it.
    const [pictures, at] = picturesAt(storedItems(documents), index)
    if (fileViewer) fileViewer(pictures, at)
    else viewer.current?.showViewer(pictures, at)
  }
  return { tap, viewer: <Viewer ref={viewer} /> }
}

/** The files of a saved record with their names. */
export function FileTiles({ documents, open, hold, fileViewer, Viewer, ...look }: FileTilesProps) {
  // `face` keeps what `FileFace` needs: the size and, if given, the thumbnail component.
  const { gap, tileStyle, style, ...face } = look
  // An undefined `Viewer` passed on here still yields `ImageViewer`, as a default in destructuring
  // applies to undefined too.
  const { tap, viewer } = useFileTap({ documents, open, fileViewer, Viewer })
  return (
    <View style={[styles.tiles, style]}>
      {documents.map((file, index) => (
        <PressArea
          key={file.id ?? file.filePath}
          style={[styles.tile, { gap }, tileStyle]}
          onPress={() => tap(file, index)}
          onLongPress={() => hold?.(file)}
        >
          <FileFace {...face} file={file} />
          <Text style={styles.name} numberOfLines={1}>
            {nameOf(file)}
          </Text>
        </PressArea>
      ))}
      {viewer}
    </View>
  )
}

/**
 * The maximum width holds a long name within its tile, where it is cut to one line.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  name: { maxWidth: '100%', paddingHorizontal: 4, fontSize: 12, lineHeight: 16, color: Color.slateText },
})
