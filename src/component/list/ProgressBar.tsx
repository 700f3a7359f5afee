import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'

interface ProgressBarProps {
  /** A whole percentage. */
  value: number
  color: string
  shadowColor?: string
}

const over = '#FF3A2F'

/** How far something has come. A mark on the end of the bar names it; more than all of it turns red. */
export function ProgressBar({ value, color, shadowColor = color }: ProgressBarProps) {
  const width = (useWindowDimensions().width * 170) / 375
  const isOver = value > 100
  const backgroundColor = isOver ? over : color
  const end = (width * Math.min(value, 100)) / 100
  return (
    <View style={[styles.track, { width }]} role="progressbar" aria-valuenow={value}>
      {value > 0 && (
        <>
          <View style={[styles.fill, { width: end, backgroundColor }]} />
          <View
            style={[
              styles.mark,
              { left: end - size / 2, backgroundColor, boxShadow: `0 1px 3px ${isOver ? over : shadowColor}` },
            ]}
          >
            <Text style={[styles.value, value === 100 && styles.long]}>{isOver ? '超' : `${value}%`}</Text>
          </View>
        </>
      )}
    </View>
  )
}

const size = 20

const styles = StyleSheet.create({
  track: { height: 10, justifyContent: 'center', borderRadius: 5, backgroundColor: '#eef0f5' },
  fill: { height: 10, borderRadius: 5 },
  mark: {
    position: 'absolute',
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
  },
  value: { ...bold, fontSize: 8.5, color: 'white' },
  long: { fontSize: 7 },
})
