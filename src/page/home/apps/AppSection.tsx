/*
 * Puts a title above whatever blocks it is given, on a white ground that spans the full width,
 * with a gap of 10 to the next section.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SectionTitle } from '@/component/base/SectionTitle'

/** A white block of apps under its title. */
export const AppSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <SectionTitle text={title} size={18} style={styles.head} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: { marginBottom: 10, paddingTop: 14, paddingBottom: 4, backgroundColor: 'white' },
  head: { paddingHorizontal: 15, marginBottom: 4 },
})
