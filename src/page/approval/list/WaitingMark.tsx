import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'

/** How many approvals wait, at the corner of the second of the four labels. */
export function WaitingMark({ count }: { count: number }) {
  const { width } = useWindowDimensions()
  if (!(count > 0)) return null
  return (
    <View style={[styles.mark, { left: width / 2 - 20 }]}>
      <Text style={styles.count}>{count > 99 ? '99+' : count}</Text>
    </View>
  )
}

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
  count: { ...bold, fontSize: 11, lineHeight: 16, color: 'white' },
})
