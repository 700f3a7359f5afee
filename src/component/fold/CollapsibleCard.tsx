/*
 * Draws a folding block whose head comes in three layouts, and leaves folding, measuring and the
 * arrow's turn to `Collapsible`. A plain head ends in the arrow, a head with a subtitle ends in
 * that text, and a head with a link gets the subtitle as a button laid over it. The props not used
 * for the look, such as `ref`, `expanded` and `children`, pass through untouched.
 */
import { StyleSheet, View } from 'react-native'
import type { DimensionValue, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Collapsible } from './Collapsible'
import type { CollapsibleProps } from './Collapsible'

interface CollapsibleCardProps extends CollapsibleProps {
  title?: string
  titleStyle?: StyleProp<TextStyle>
  /** A text at the right end of the head, in place of the arrow. */
  subTitle?: string
  subTitleStyle?: StyleProp<TextStyle>
  /** Makes the subtitle a button of its own. */
  isHeaderClick?: boolean
  /**
   * Runs only with `isHeaderClick`. The link lies beside the folding press, not inside it, so a
   * tap on it does not fold the block.
   */
  onHeaderClick?: () => void
  /** Shows the coloured mark before the title also without a subtitle. */
  isMark?: boolean
  isHideArrow?: boolean
  width?: DimensionValue
  style?: StyleProp<ViewStyle>
}

/** A block that folds away under a head with a mark, a subtitle or an arrow. */
export function CollapsibleCard({
  title,
  titleStyle,
  subTitle,
  subTitleStyle,
  isHeaderClick,
  onHeaderClick,
  isMark,
  isHideArrow,
  width,
  style,
  ...panel
}: CollapsibleCardProps) {
  // An empty `subTitle` counts as none and leaves the arrow. With `isHeaderClick` the head is not
  // plain even without a subtitle: the mark shows and the arrow goes.
  const plain = !isHeaderClick && !subTitle
  const subtitle = <Text style={[styles.subtitle, subTitleStyle]}>{subTitle}</Text>
  return (
    <Collapsible
      {...panel}
      style={[styles.panel, style]}
      foldedStyle={styles.folded}
      over={
        isHeaderClick && (
          <PressArea role="link" style={styles.link} onPress={() => onHeaderClick?.()}>
            {subtitle}
          </PressArea>
        )
      }
      head={(arrow) => (
        <View style={[styles.head, { width }]}>
          <View style={[styles.name, plain && styles.alone, isHeaderClick && styles.besideLink]}>
            {!plain || isMark ? <View style={styles.mark} /> : <View style={styles.space} />}
            <Text style={[styles.title, plain && styles.plainTitle, titleStyle]}>{title}</Text>
          </View>
          {plain && !isHideArrow && <View style={styles.arrow}>{arrow}</View>}
          {!plain && !isHeaderClick && <View style={styles.end}>{subtitle}</View>}
        </View>
      )}
    />
  )
}

const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Color.line }

/**
 * `folded` changes the colour alone and relies on the width from `line`. `link` repeats the head's
 * height of 50 to stay centred on it, and its 38% complements the 62% of `besideLink`: change them
 * together.
 */
const styles = StyleSheet.create({
  panel: line,
  folded: { borderBottomColor: '#dfe2e9' },
  head: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 5,
    ...line,
  },
  name: { flexDirection: 'row', alignItems: 'center' },
  alone: { flexShrink: 1 },
  besideLink: { maxWidth: '62%' },
  mark: { width: 4, height: 15, marginLeft: 5, marginRight: 5, borderRadius: 2, backgroundColor: Color.themeColor },
  space: { width: 10 },
  title: { flexShrink: 1, fontSize: 14, color: Color.rowText },
  plainTitle: { fontSize: 15 },
  arrow: { padding: 10 },
  end: { flexShrink: 1, padding: 10 },
  link: {
    position: 'absolute',
    top: 0,
    right: 5,
    height: 50,
    maxWidth: '38%',
    justifyContent: 'center',
    paddingHorizontal: 10,
  },
  subtitle: { fontSize: 12, textAlign: 'right', color: Color.quietGray },
})
