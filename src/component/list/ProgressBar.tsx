import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text, useTextScale } from '@/component/base/Text'

interface ProgressBarProps {
  /** Of what. */
  label: string
  /** A whole percentage. */
  value: number
  color: string
  shadowColor?: string
}

const over = '#FF3A2F'

/**
 * How far something has come. A mark on the end of the bar names it; more than all of it turns red. The bar gets
 * shorter when its neighbours need the room.
 */
export function ProgressBar({ label, value, color, shadowColor = color }: ProgressBarProps) {
  const width = (useWindowDimensions().width * 170) / 375
  const textScale = useTextScale()
  const isOver = value > 100
  const backgroundColor = isOver ? over : color
  const end = `${Math.min(value, 100)}%` as const
  return (
    <View style={[styles.track, { width }]} role="progressbar" aria-label={label} aria-valuenow={value}>
      {value > 0 && (
        <>
          <View style={[styles.fill, { width: end, backgroundColor }]} />
          <View
            style={[styles.mark, { left: end, backgroundColor, boxShadow: `0 1px 3px ${isOver ? over : shadowColor}` }]}
          >
            <Text style={[styles.value, { fontSize: (value === 100 ? 7 : 8.5) / textScale }]}>
              {isOver ? '超' : `${value}%`}
            </Text>
          </View>
        </>
      )}
    </View>
  )
}

const size = 20

const styles = StyleSheet.create({
  track: { flexShrink: 1, height: 10, justifyContent: 'center', borderRadius: 5, backgroundColor: '#eef0f5' },
  fill: { height: 10, borderRadius: 5 },
  mark: {
    position: 'absolute',
    width: size,
    height: size,
    marginLeft: -size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
  },
  value: { ...bold, color: 'white' },
})
