import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Color } from '@/service/Color'
import { bold } from './fonts'
import { Text } from './Text'

interface SectionTitleProps {
  text: string
  size?: number
  style?: StyleProp<ViewStyle>
  /** What belongs to the title, at its right end. */
  children?: ReactNode
}

/** The title over a part of a page, behind a short blue bar. */
export const SectionTitle = ({ text, size = 16, style, children }: SectionTitleProps) => (
  <View style={[styles.row, style]}>
    <View style={[styles.bar, { height: size - 1 }]} />
    <Text role="heading" aria-level={2} style={[styles.title, { fontSize: size }]} numberOfLines={1}>
      {text}
    </Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { width: 3, borderRadius: 1.5, backgroundColor: Color.themeColor },
  title: { ...bold, flex: 1, color: Color.blackText },
})
