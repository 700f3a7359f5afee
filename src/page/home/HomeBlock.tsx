/*
 * Draws a white card with an optional title row above whatever the caller puts in. The caller's
 * `style` comes after the card's own and so wins where both set the same property.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Picture } from '@/assets/common'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

interface HomeBlockProps {
  /**
   * Without a title the whole head is left out, and a `more` link with it.
   */
  title?: string
  /** A link at the right end of the title. */
  more?: readonly [text: string, open: () => void]
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The white card that every block of the home pages stands on. */
export const HomeBlock = ({ title, more, style, children }: HomeBlockProps) => (
  <View style={[styles.block, style]}>
    {title && (
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        {more && (
          <PressArea style={styles.more} hitSlop={10} onPress={more[1]}>
            <Text style={styles.moreText}>{more[0]}</Text>
            <Picture name="right_arrow" width={6} height={10} />
          </PressArea>
        )}
      </View>
    )}
    {children}
  </View>
)

/**
 * The head's 14 of padding applies to the title row only; children reach the card's edges unless
 * they bring their own margins, as the callers' rows do where they need them.
 */
const styles = StyleSheet.create({
  block: card,
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 46,
    paddingHorizontal: 14,
  },
  title: { ...bold, fontSize: 16, color: Color.textBlack },
  more: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  moreText: { fontSize: 13, color: Color.quietGray },
})
