/*
 * Draws a count as a red badge at a given corner position, sized by its caller.
 */
import { StyleSheet, View } from 'react-native'
import { Text, useTextScale } from '@/component/base/Text'

interface CornerMarkProps {
  count: number | string
  top: number
  right: number
  height: number
  fontSize: number
}

/** The red count in the corner of a tile; nothing shows for 0. */
export function CornerMark({ count, top, right, height, fontSize }: CornerMarkProps) {
  const textScale = useTextScale()
  // Counts may come as text; "abc" becomes NaN, which fails `> 0` just as 0 and negatives do.
  const number = Number(count)
  if (!(number > 0)) return null
  // With a height of 24, "5" gets a circle of 24, "42" a width of 27 and "+99" one of 37.
  const width = height * (number < 10 ? 1 : number < 100 ? 1.125 : 37 / 24)
  return (
    <View style={[styles.mark, { top, right, width, height, borderRadius: height / 2 }]}>
      <Text style={[styles.count, { fontSize: fontSize / textScale }]}>{number < 100 ? number : '+99'}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  mark: { position: 'absolute', alignItems: 'center', justifyContent: 'center', backgroundColor: '#ff3b30' },
  count: { color: 'white' },
})
