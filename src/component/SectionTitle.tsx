import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Color } from '@/service/Color'
import { bold } from './fonts'
import { Text } from './Text'

/** The title over a part of a page, behind a short blue bar; what belongs to it stands at the right end. */
export const SectionTitle = ({ text, children }: { text: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <Text style={styles.title} numberOfLines={1}>
      {text}
    </Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 46 },
  bar: { width: 3, height: 15, borderRadius: 1.5, backgroundColor: Color.themeColor },
  title: { ...bold, flex: 1, fontSize: 16, color: Color.textBlack },
})
