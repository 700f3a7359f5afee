import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text, useTextScale } from '@/component/base/Text'

/** How many approvals wait, at the corner of the second of the four labels. */
export function WaitingMark({ count }: { count: number }) {
  const { width } = useWindowDimensions()
  const textScale = useTextScale()
  if (!(count > 0)) return null
  // Where labels fill their places it must not reach the next one.
  const end = Math.min((width * 3) / 8 + (labelWidth * textScale) / 2, width / 2 - 17)
  return (
    <View style={[styles.mark, { left: end - 1 }]}>
      <Text style={[styles.count, { fontSize: 11 / textScale, lineHeight: 16 / textScale }]}>
        {count > 99 ? '99+' : count}
      </Text>
    </View>
  )
}

/** Four signs. */
const labelWidth = 56

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    top: 5,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 20,
    height: 20,
    paddingHorizontal: 2,
    borderRadius: 10,
    backgroundColor: '#ff3a2f',
    pointerEvents: 'none',
  },
  count: { ...bold, color: 'white' },
})
