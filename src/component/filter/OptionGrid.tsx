import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Picture } from '@/assets/common'
import { PressArea } from '@/component/base/PressArea'
import { FitText } from '@/component/base/FitText'

export interface Option<Value = string | undefined> {
  name: string
  value: Value
}

interface OptionGridProps<Value> {
  options: readonly Option<Value>[]
  /** The option with the same value is marked. */
  chosen: Option<Value> | null
  /** Gets the tapped option, and nothing when it was the chosen one. */
  choose(option: Option<Value> | null): void
  height?: number
  style?: StyleProp<ViewStyle>
}

/** The choices of a filter, three to a row, of which at most one is marked. */
export function OptionGrid<Value>({ options, chosen, choose, height = 33, style }: OptionGridProps<Value>) {
  // A whole number: the rounding of phones would push the third of some fractions into the next row.
  const width = Math.floor((useWindowDimensions().width - 75) / 3)
  return (
    <View role="radiogroup" style={[styles.grid, style]}>
      {options.map((option) => {
        const marked = !!chosen && option.value === chosen.value
        return (
          <PressArea
            key={option.name}
            role="radio"
            aria-checked={marked}
            hitSlop={reach}
            style={[styles.option, { width, height }, marked && styles.marked]}
            onPress={() => choose(marked ? null : option)}
          >
            <FitText style={[styles.name, marked && styles.markedName]} room={width - 12} smallest={10}>
              {option.name}
            </FitText>
            {marked && <Picture name="corner_tick" width={18} height={15} style={styles.tick} />}
          </PressArea>
        )
      })}
    </View>
  )
}

// Half of the gap between two rows.
const reach = { top: 6, bottom: 6 }

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 17.5, rowGap: 12, marginHorizontal: 20 },
  option: {
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: '#f4f4f4',
  },
  marked: { backgroundColor: 'rgba(61, 94, 255, 0.55)' },
  name: { fontSize: 12, lineHeight: 18, color: '#48454e' },
  markedName: { color: 'white' },
  tick: { position: 'absolute', right: 0, bottom: 0, borderBottomRightRadius: 4, overflow: 'hidden' },
})
