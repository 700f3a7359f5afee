/*
 * Shows a total as a pie of its parts, with a line for each part giving its colour, name, share
 * and amount. Shares are measured against the sum of the absolute amounts, while the figure handed
 * to the pie as its total comes from the caller.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { card } from '@/component/base/card'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { shareText } from '@/component/base/share'
import { Text } from '@/component/base/Text'
import { PieCard } from '@/component/chart/PieCard'
import { emptyPie } from '@/component/chart/pieSlices'
import { Color } from '@/service/Color'
import { add, toThousands } from '@/service/money'

/**
 * One colour per part, found by its index: slice, mark and share text of a part match through it.
 * A third part would have no colour.
 */
const colors = ['#fa9d67', '#b589ff'] as const

interface LedgerPieProps {
  total: number
  /** What is done, and what is not: with the names of both. */
  parts: readonly (readonly [title: string, amount: number])[]
}

/** How far a ledger is settled. Both parts are named also when there is nothing to settle. */
export function LedgerPie({ total, parts }: LedgerPieProps) {
  // The pie grows with the window up to a width of 480: a width of 390 gives a height of 330, and
  // 800 gives 420.
  const { width } = useWindowDimensions()
  // Absolute amounts keep the shares between 0 and the whole. Parts of 80 and -20 make a whole of
  // 100, though they come to 60.
  const whole = parts.reduce((sum, [, amount]) => add(sum, Math.abs(amount)), 0)
  const slices = parts.map(([, amount], key) => ({ key, amount: Math.abs(amount), svg: { fill: colors[key]! } }))
  return (
    <View style={styles.card}>
      <PieCard
        slices={total ? slices : emptyPie(colors[0])}
        total={toThousands(total)}
        height={Math.min(width, 480) - 60}
        outerRadius={0.95}
        entries={[]}
      >
        {parts.map(([title, amount], index) => (
          <View key={title} style={styles.line}>
            <View style={[styles.mark, { backgroundColor: colors[index] }]} />
            <Text style={styles.name}>{title}</Text>
            <Text style={[styles.share, { color: colors[index] }]}>{shareText(Math.abs(amount), whole)}</Text>
            <FitText style={styles.amount}>{toThousands(amount)}</FitText>
          </View>
        ))}
      </PieCard>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { ...card, marginHorizontal: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 30, paddingHorizontal: 15 },
  mark: { width: 8, height: 8 },
  name: { fontSize: 14, color: Color.slateText },
  share: { fontSize: 13 },
  amount: { ...bold, flex: 1, fontSize: 15, textAlign: 'right', color: Color.blackText },
})
