import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { EmptyView } from '@/component/page/EmptyView'

/** The cards of a tab, or a word in their place. */
export const CardTab = ({ none, children }: { none: string; children?: ReactNode }) =>
  children ? (
    <ScrollView style={styles.tab} contentContainerStyle={styles.cards}>
      {children}
    </ScrollView>
  ) : (
    <EmptyView text={none} style={styles.tab} />
  )

const styles = StyleSheet.create({
  tab: { flex: 1 },
  cards: { gap: 10, paddingBottom: 10 },
})
