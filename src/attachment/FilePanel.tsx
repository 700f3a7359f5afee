/*
 * Puts the files of a record under a folding title and leaves drawing and opening to `FileTiles`.
 * Sizes are fixed here, while the ways to open, hold or view a file pass through from the caller.
 * A record without files gets a plain row instead of an empty panel.
 */
import { StyleSheet, useWindowDimensions } from 'react-native'
import { FoldPanel } from '@/component/fold/FoldPanel'
import type { FoldPanelProps } from '@/component/fold/FoldPanel'
import { FormRow } from '@/component/row/FormRow'
import type { Attachment } from '@/service/endpoints/fileApi'
import { FileTiles } from './FileTiles'
import type { FileTilesProps } from './FileTiles'

export interface AttachmentGridProps
  extends Pick<FoldPanelProps, 'title' | 'expanded' | 'onExpanded'>, Pick<FileTilesProps, 'fileViewer'> {
  documents?: readonly Attachment[] | null
}

/**
 * `documents` comes from `AttachmentGridProps`, where it may be null; the size and tile style are
 * set by the panel itself.
 */
type FilePanelProps = AttachmentGridProps &
  Pick<FoldPanelProps, 'nameColor'> &
  Omit<FileTilesProps, 'documents' | 'size' | 'tileStyle'>

/** The files of a saved record: four in a row under a title that folds them away. */
export function FilePanel({ documents, title = '附件', nameColor, expanded, onExpanded, ...tiles }: FilePanelProps) {
  // The side margins of 15 take 30 from the window: a width of 390 gives 360 / 4 = 90, and so
  // tiles 100 high.
  const width = (useWindowDimensions().width - 30) / 4
  if (!documents?.length) return <FormRow name={title} value="无" nameColor={nameColor} />
  const panel = { title: `${title} (${documents.length}/50)`, nameColor, expanded, onExpanded }
  return (
    <FoldPanel {...panel}>
      <FileTiles
        {...tiles}
        documents={documents}
        size={60}
        tileStyle={{ width: '25%', height: width + 10 }}
        style={[styles.tiles, tiles.style]}
      />
    </FoldPanel>
  )
}

const styles = StyleSheet.create({
  tiles: { marginHorizontal: 15, rowGap: 5 },
})
