import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'

interface SegmentSwitchProps {
  titles: readonly [string, string]
  /** Also told of a press on the segment that is selected already. */
  selected: (index: number) => void
  /** The frame around both segments. */
  style?: StyleProp<ViewStyle>
  barStyle?: StyleProp<ViewStyle>
  selBarStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  selTitleStyle?: StyleProp<TextStyle>
}

/** Two halves of one bar, of which one is selected: the first to begin with. */
export function SegmentSwitch({ titles, selected, style, ...look }: SegmentSwitchProps) {
  const [chosen, choose] = useState(0)
  const press = (index: number) => {
    choose(index)
    selected(index)
  }
  return (
    <View role="tablist" style={[styles.frame, style]}>
      {titles.map((title, index) => {
        const isChosen = index === chosen
        return (
          <PressArea
            key={title}
            role="tab"
            aria-selected={isChosen}
            style={[styles.segment, isChosen ? look.selBarStyle : look.barStyle]}
            hitSlop={{ top: 6, bottom: 6 }}
            onPress={() => press(index)}
          >
            <Text style={isChosen ? look.selTitleStyle : look.titleStyle}>{title}</Text>
          </PressArea>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row' },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
