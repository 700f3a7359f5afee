/*
 * Lists files as rows of names, without thumbnails. A tap goes through `useFileTap`, as it does
 * for tiles: pictures open in the viewer, other files go to `preview`. The viewer is drawn among
 * the rows, as a tap on a picture would otherwise find an empty ref.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { EmptyView } from '@/component/page/EmptyView'
import { RowFrame } from '@/component/row/RowFrame'
import type { Attachment } from '@/service/endpoints/fileApi'
import { preview } from './AttachmentGrid'
import { nameOf } from './files'
import { useFileTap } from './FileTiles'

/** The files of a saved record by their names alone. */
export function FileNameList({ fileArray }: { fileArray?: readonly Attachment[] | null }) {
  const documents = fileArray ?? []
  const { tap, viewer } = useFileTap({ documents, open: preview })
  // Stands below the hook, since React needs the same hooks on each render, with files or without.
  if (!documents.length) return <EmptyView style={styles.empty} />
  return (
    <ScrollView>
      {documents.map((file, index) => (
        <RowFrame
          key={file.id ?? file.filePath}
          name={nameOf(file)}
          nameStyle={styles.name}
          isArrow
          onPress={() => tap(file, index)}
        />
      ))}
      {viewer}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  empty: { flex: 1 },
  name: { flex: 1, maxWidth: '100%', marginVertical: 6 },
})
