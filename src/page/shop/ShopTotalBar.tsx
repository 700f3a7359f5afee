/*
 * Lays out a bottom bar with optional content, a total and one button. The caller works out the
 * total and decides what a press does; the bar only formats and places them. A total of 0 is a
 * known sum and is formatted, while undefined shows "--".
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { afterEditing } from '@/component/base/editing'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'

interface ShopTotalBarProps {
  /** Not known yet when left out. */
  total?: number
  button: string
  /**
   * Wrapped in `afterEditing` before it reaches the button, so callers pass the plain function.
   */
  press: () => void
  /** Stands before the total. */
  children?: ReactNode
}

/** What the goods cost together, and the way on: the `bottom` of a page. */
export const ShopTotalBar = ({ total, button, press, children }: ShopTotalBarProps) => (
  <View style={styles.bar}>
    {children}
    <Text style={styles.label}>合计：</Text>
    <Text style={styles.sign}>￥</Text>
    <View style={styles.room}>
      <FitText style={styles.total}>{total === undefined ? '--' : toThousands(total)}</FitText>
    </View>
    <TextButton title={button} onPress={afterEditing(press)} bgStyle={styles.button} textStyle={styles.title} />
  </View>
)

/**
 * `room` takes the width that is left over, which pushes the button to the right end and bounds
 * the space of the total.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15, paddingVertical: 8 },
  label: { fontSize: 14, color: Color.text },
  sign: { fontSize: 12, color: Color.red },
  room: { flex: 1, marginRight: 10 },
  total: { ...bold, fontSize: 18, lineHeight: 24, color: Color.red },
  button: { width: 110, height: 42, borderRadius: 21, backgroundColor: Color.themeColor },
  title: { ...bold, fontSize: 16, color: 'white' },
})
