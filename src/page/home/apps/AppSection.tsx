import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/fonts'
import { Text } from '@/component/Text'
import { Color } from '@/service/Color'

/** A white block of apps under its title. */
export const AppSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <View style={styles.bar} />
      <Text style={styles.title}>{title}</Text>
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: { marginBottom: 10, paddingTop: 14, paddingBottom: 4, backgroundColor: 'white' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15, marginBottom: 4 },
  bar: { width: 4, height: 16, borderRadius: 2, backgroundColor: Color.themeColor },
  title: { ...bold, fontSize: 18, color: '#333' },
})
