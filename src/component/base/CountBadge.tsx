/*
 * Draws a count centred on the corner of its holder, at a size that the system's text scale does
 * not change.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from './fonts'
import { Text, useTextScale } from './Text'

/** A red count on the upper right corner of what holds it; nothing for 0. */
export function CountBadge({ number }: { number: number }) {
  const textScale = useTextScale()
  // Written this way round, it also hides negative numbers and NaN, which `number <= 0` would let
  // through.
  if (!(number > 0)) return null
  // 99 shows as it is, and 100 becomes "99+" in the wider badge.
  const width = number > 99 ? 30 : 20
  return (
    <View style={[styles.badge, { width, right: -width / 2 }]}>
      <Text style={[styles.count, { fontSize: 11 / textScale }]}>{number > 99 ? '99+' : number}</Text>
    </View>
  )
}

const height = 20

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -height / 2,
    height,
    borderRadius: height / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ff392f',
    pointerEvents: 'none',
  },
  count: { ...bold, color: 'white' },
})
