import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Color } from '@/service/Color'
import { FitText } from './FitText'
import { bold } from './fonts'
import { Text } from './Text'

interface SectionTitleProps {
  text: string
  size?: number
  style?: StyleProp<ViewStyle>
  /** Stands small at the right, and leaves the title the room that it needs. */
  hint?: string
  /** What belongs to the title, at its right end. */
  children?: ReactNode
}

/** The title over a part of a page, behind a short blue bar. */
export const SectionTitle = ({ text, size = 16, style, hint, children }: SectionTitleProps) => (
  <View style={[styles.row, style]}>
    <View style={[styles.bar, { height: size - 1 }]} />
    {hint ? (
      <>
        <Text role="heading" aria-level={2} style={[styles.title, { fontSize: size }]} numberOfLines={1}>
          {text}
        </Text>
        <FitText style={styles.hint}>{hint}</FitText>
      </>
    ) : (
      <FitText role="heading" aria-level={2} style={[styles.title, styles.alone, { fontSize: size }]}>
        {text}
      </FitText>
    )}
    {children}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { width: 3, borderRadius: 1.5, backgroundColor: Color.themeColor },
  title: { ...bold, flexShrink: 0, color: Color.blackText },
  alone: { flex: 1 },
  hint: { flex: 1, fontSize: 11, textAlign: 'right', color: Color.quietGray },
})
