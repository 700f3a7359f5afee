/*
 * Draws a few amounts as a ring with a legend that shares its colours. The values are used twice:
 * without their sign as slice sizes, and formatted as legend texts. The ring is wrapped in
 * Turning, which fades and rotates it in when the card is mounted.
 */
import { useEffect, useState } from 'react'
import type { ReactNode } from 'react'
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native'
import { card } from '@/component/base/card'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { onNativeSide, useReducedMotion } from '@/component/base/motion'
import { Text, useTextScale } from '@/component/base/Text'
import { PieChart } from '@/component/chart/PieChart'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'

/**
 * The three arrays are matched by index, so each value needs a title and a colour at its place.
 * Titles are also React keys and must differ within a card.
 */
interface SummaryDonutCardProps {
  name: string
  /** The amounts with their names and colours, in the same order. */
  titleArray: readonly string[]
  valueArray: readonly (number | null | undefined)[]
  colorArray: readonly string[]
  /** A last line under the legend. */
  presentName?: string
  presentValue?: string
}

/**
 * Amounts as a ring, with their legend beside it, or below where that would make the amounts too small. A loss has a
 * slice of its size.
 */
export function SummaryDonutCard({
  name,
  titleArray,
  valueArray,
  colorArray,
  presentName,
  presentValue,
}: SummaryDonutCardProps) {
  // Dividing by the text scale lets larger type count as a smaller screen: a width of 390 stays
  // wide at scale 1, but at 1.2 it counts as 325 and the legend moves below.
  const isNarrow = useWindowDimensions().width / useTextScale() < 350
  // A slice can't have a negative size, so -300 counts as 300; a missing value counts as 0.
  const sizes = valueArray.map((value) => Math.abs(value ?? 0))
  // Made from the values themselves and not from the sizes; where the formatter returns an empty
  // text, "--" stands instead.
  const amounts = valueArray.map((value) => toThousands(value) || '--')
  const isEmpty = sizes.every((size) => !size)
  // If each size is 0 there would be nothing to draw, so the slices all get 1: two zeros make two
  // equal halves. Otherwise 300 and -100 take three quarters and one quarter.
  const slices = sizes.map((size, key) => ({ key, amount: isEmpty ? 1 : size, svg: { fill: colorArray[key]! } }))
  return (
    <View style={[styles.card, isNarrow && styles.narrow]}>
      <Turning>
        <PieChart data={slices} height={Tool.pxToDp(184)} innerRadius={0.75} />
      </Turning>
      <View style={isNarrow ? styles.below : styles.beside}>
        <Text style={styles.name}>{name}</Text>
        {titleArray.map((title, index) => (
          <View key={title} style={styles.row}>
            <View style={[styles.mark, { backgroundColor: colorArray[index] }]} />
            <FitText style={styles.title} column={titleArray}>
              {title}
            </FitText>
            <FitText style={styles.amount} column={amounts}>
              {amounts[index]}
            </FitText>
          </View>
        ))}
        {!!presentName && (
          <View style={[styles.row, styles.ratio]}>
            <FitText style={styles.title}>{presentName}</FitText>
            <FitText style={styles.amount}>{presentValue ?? '--'}</FitText>
          </View>
        )}
      </View>
    </View>
  )
}

/** The ring turns into its place. */
function Turning({ children }: { children: ReactNode }) {
  // With reduced motion the animated style is left off and the ring stands still at once, although
  // the timing below still runs.
  const still = useReducedMotion()
  // The initializer runs once, so renders share one value and new figures don't start the turn
  // again.
  const [way] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(way, { toValue: 1, duration: 500, easing: Easing.out(Easing.cubic), ...onNativeSide }).start()
  }, [way])
  // One value drives both effects: halfway, at 0.5, the ring is half opaque and stands at -60
  // degrees.
  const rotate = way.interpolate({ inputRange: [0, 1], outputRange: ['-120deg', '0deg'] })
  return <Animated.View style={!still && { opacity: way, transform: [{ rotate }] }}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  card: { ...card, flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14 },
  narrow: { flexDirection: 'column' },
  beside: { flex: 1, gap: 6 },
  below: { alignSelf: 'stretch', gap: 6 },
  name: { ...bold, fontSize: 16, lineHeight: 22, color: Color.textBlack },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: { width: 8, height: 8 },
  title: { flex: 1.1, fontSize: 12, lineHeight: 18, color: Color.quietGray },
  amount: { flex: 1, fontSize: 13, lineHeight: 18, textAlign: 'right', color: Color.blackText },
  ratio: { marginTop: 2, paddingTop: 8, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Color.line },
})
