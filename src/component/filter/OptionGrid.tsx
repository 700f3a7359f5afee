import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Picture } from '@/assets/common'
import { FitText, fittingFontSize } from '@/component/base/FitText'
import { PressArea } from '@/component/base/PressArea'
import { useTextScale } from '@/component/base/Text'
import { Color } from '@/service/Color'

export interface Option<Value = string | undefined> {
  name: string
  value: Value
}

interface GridLook<Value> {
  options: readonly Option<Value>[]
  /** How many stand in a row. */
  columns?: number
  height?: number
  style?: StyleProp<ViewStyle>
}

interface OptionGridProps<Value> extends GridLook<Value> {
  /** The option with the same value is marked. */
  chosen: Option<Value> | null
  /** Gets the tapped option, and nothing when it was the chosen one. */
  choose(option: Option<Value> | null): void
}

/** The choices of a filter, of which at most one is marked. */
export const OptionGrid = <Value,>({ chosen, choose, ...look }: OptionGridProps<Value>) => (
  <Grid
    {...look}
    role="radio"
    isMarked={({ value }) => !!chosen && value === chosen.value}
    press={(option, marked) => choose(marked ? null : option)}
  />
)

interface TickGridProps<Value> extends GridLook<Value> {
  ticked: readonly Value[]
  change: (ticked: Value[]) => void
}

/** The same for choices of which any number may be marked. */
export const TickGrid = <Value,>({ ticked, change, ...look }: TickGridProps<Value>) => (
  <Grid
    {...look}
    role="checkbox"
    isMarked={({ value }) => ticked.includes(value)}
    press={({ value }, marked) => change(marked ? ticked.filter((each) => each !== value) : [...ticked, value])}
  />
)

interface GridProps<Value> extends GridLook<Value> {
  role: 'radio' | 'checkbox'
  isMarked(option: Option<Value>): boolean
  press(option: Option<Value>, marked: boolean): void
}

function Grid<Value>({ options, role, isMarked, press, columns = 3, height = 33, style }: GridProps<Value>) {
  // A whole number: the rounding of phones would push the last of some fractions into the next row.
  const columnGap = columns > 3 ? 10 : 17.5
  const column = Math.floor((useWindowDimensions().width - 40 - columnGap * (columns - 1)) / columns)
  const scale = useTextScale()
  /** A name that would be cut off takes the place of several. */
  const widthFor = (name: string) => {
    let width = column
    for (let taken = 1; taken < columns && fittingFontSize(name, width - 12, 12, scale) < smallest; taken++)
      width += column + columnGap
    return width
  }
  return (
    <View role={role === 'radio' ? 'radiogroup' : 'group'} style={[styles.grid, { columnGap }, style]}>
      {options.map((option) => {
        const marked = isMarked(option)
        const width = widthFor(option.name)
        return (
          <PressArea
            key={option.name}
            role={role}
            aria-checked={marked}
            hitSlop={reach}
            style={[styles.option, { width, height }, marked && styles.marked]}
            onPress={() => press(option, marked)}
          >
            <FitText style={[styles.name, marked && styles.markedName]} room={width - 12} smallest={smallest}>
              {option.name}
            </FitText>
            {marked && <Picture name="corner_tick" width={18} height={15} style={styles.tick} />}
          </PressArea>
        )
      })}
    </View>
  )
}

const smallest = 10
// Half of the gap between two rows.
const reach = { top: 6, bottom: 6 }

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginHorizontal: 20 },
  option: {
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: Color.paleGray,
  },
  marked: { backgroundColor: 'rgba(61, 94, 255, 0.55)' },
  name: { fontSize: 12, lineHeight: 18, color: Color.rowText },
  markedName: { color: 'white' },
  tick: { position: 'absolute', right: 0, bottom: 0, borderBottomRightRadius: 4, overflow: 'hidden' },
})
