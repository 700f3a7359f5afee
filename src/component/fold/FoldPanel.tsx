/*
 * Gives `Collapsible` a head with an optional mark, a title and the arrow, and draws the same thin
 * line under the head, the body and the folded panel. Folding itself, with `ref`, `expanded` and
 * `fixed`, passes through to `Collapsible`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Collapsible } from './Collapsible'
import type { CollapsibleProps } from './Collapsible'

export interface FoldPanelProps extends CollapsibleProps {
  title?: string
  nameColor?: string
  /** The width of the head. */
  width?: DimensionValue
}

/**
 * Kept apart from the exported props. `headStyle` is applied last, so it wins over the head's own
 * values: `FoldSection` turns the left padding of 20 into 15 this way.
 */
interface Look {
  style?: StyleProp<ViewStyle>
  headStyle?: StyleProp<ViewStyle>
  /** Stands before the title. */
  mark?: ReactNode
}

/** A titled block that folds away. */
export const FoldPanel = ({
  title,
  nameColor = Color.grayText,
  width,
  mark,
  headStyle,
  style,
  ...panel
}: FoldPanelProps & Look) => (
  <Collapsible
    {...panel}
    style={style}
    foldedStyle={styles.line}
    bodyStyle={styles.line}
    head={(arrow) => (
      <View style={[styles.head, styles.line, { width }, headStyle]}>
        {mark}
        <Text style={[styles.title, { color: nameColor }]}>{title}</Text>
        {arrow}
      </View>
    )}
  />
)

const styles = StyleSheet.create({
  head: { height: 50, flexDirection: 'row', alignItems: 'center', paddingLeft: 20, paddingRight: 15 },
  title: { flex: 1, fontSize: 15 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Color.line },
})
