import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { PieChart } from './PieChart'
import type { PieSlice } from './pieSlices'

interface PieCardProps {
  slices: readonly PieSlice[]
  /** In the middle of the ring, over the caption. */
  total?: string
  caption?: string
  height: number
  outerRadius?: number
  /** The legend, two entries a line; each takes the colour of the slice at its place. */
  entries: readonly { name: string; share: string }[]
  /** Between the ring and the legend. */
  children?: ReactNode
}

/** Shares of a total: a ring with the total in its middle, and who has which part. */
export const PieCard = ({
  slices,
  total,
  caption = '总金额（元）',
  height,
  outerRadius,
  entries,
  children,
}: PieCardProps) => (
  <>
    <View style={styles.pie}>
      <PieChart data={slices} height={height} outerRadius={outerRadius} />
      {total !== undefined && (
        <View style={styles.middle}>
          <FitText style={styles.total}>{total}</FitText>
          <Text style={styles.caption}>{caption}</Text>
        </View>
      )}
    </View>
    {children}
    <View style={styles.legend}>
      {entries.map(({ name, share }, index) => {
        const color = slices[index]?.svg.fill
        return (
          <View key={index} style={styles.entry}>
            <View style={[styles.mark, { backgroundColor: color }]} />
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <Text style={[styles.share, { color }]}>{share}</Text>
          </View>
        )
      })}
    </View>
  </>
)

const styles = StyleSheet.create({
  pie: { alignItems: 'center' },
  middle: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '25%',
    right: '25%',
    justifyContent: 'center',
    marginHorizontal: 20,
  },
  total: { ...bold, fontSize: 20, lineHeight: 28, textAlign: 'center', color: '#3f7bfc' },
  caption: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: Color.quietGray },
  legend: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 14 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6, width: '50%', height: 26, paddingHorizontal: 12 },
  mark: { width: 8, height: 8 },
  name: { flex: 1, fontSize: 12, lineHeight: 18, color: Color.quietGray },
  share: { fontSize: 12, lineHeight: 18 },
})
