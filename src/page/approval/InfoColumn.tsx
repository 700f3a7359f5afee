/*
 * Scrolls a document's rows with its attachments below them, and moves to the end once the
 * attachments unfold.
 */
import { useRef } from 'react'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { AttachmentGrid } from '@/attachment/AttachmentGrid'
import type { Attachment } from '@/service/endpoints/fileApi'

interface InfoColumnProps {
  documents?: readonly Attachment[] | null
  children: ReactNode
}

/** The rows of a document, its files last. When those unfold, they come into sight. */
export function InfoColumn({ documents, children }: InfoColumnProps) {
  // The scroll waits 200 ms so that the unfolded files can be laid out first. If the column is
  // gone by then, the ref is null and nothing happens.
  const scroller = useRef<ScrollView>(null)
  return (
    <ScrollView ref={scroller} style={styles.column}>
      {children}
      <AttachmentGrid documents={documents} onExpanded={() => setTimeout(() => scroller.current?.scrollToEnd(), 200)} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1 },
})
