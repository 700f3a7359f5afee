import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useEndInSight } from '@/component/list/useEndInSight'
import type { Attachment } from '@/service/endpoints/fileApi'
import { AttachmentGrid } from './AttachmentGrid'

interface InfoColumnProps {
  documents?: readonly Attachment[] | null
  /** Blocks that unfold near the end come into sight by `bringEnd` too. */
  children: ReactNode | ((bringEnd: () => void) => ReactNode)
  /** Stands under the files. */
  after?: ReactNode
}

/** The rows of a document, its files last. When those unfold, they come into sight. */
export function InfoColumn({ documents, children, after }: InfoColumnProps) {
  const { scroller, bringEnd } = useEndInSight()
  return (
    <ScrollView ref={scroller} style={styles.column}>
      {typeof children === 'function' ? children(bringEnd) : children}
      <AttachmentGrid documents={documents} onExpanded={bringEnd} />
      {after}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1 },
})
