/*
 * Shows two halves of a pill, keeps the chosen one in its own state and tells the parent of each
 * press. There is no prop to set the choice from outside.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

interface FollowTypeSwitchProps {
  /**
   * Exactly one of the two is true: index 0 gives (true, false), index 1 gives (false, true).
   */
  selected: (projects: boolean, contracts: boolean) => void
  style?: StyleProp<ViewStyle>
}

/**
 * The order is tied to `choose`, which takes 0 for projects and 1 for contracts.
 */
const kinds = ['关注的项目', '关注的合同']

/** Chooses between the followed projects and the followed contracts. */
export function FollowTypeSwitch({ selected, style }: FollowTypeSwitchProps) {
  // The parent is not told of this first choice, so it must itself begin with the projects, as
  // `WorkPage` does.
  const [chosen, setChosen] = useState(0)
  const choose = (index: number) => {
    setChosen(index)
    selected(index === 0, index === 1)
  }
  return (
    <View style={[styles.pill, style]} role="tablist">
      {kinds.map((kind, index) => (
        <PressArea
          key={kind}
          role="tab"
          aria-selected={index === chosen}
          style={[styles.half, index > 0 && styles.split]}
          onPress={() => choose(index)}
        >
          <Text style={[styles.kind, index === chosen && styles.chosen]}>{kind}</Text>
        </PressArea>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginHorizontal: 60,
    borderRadius: 20,
    backgroundColor: 'white',
    boxShadow: '0 2px 10px rgba(40, 56, 120, 0.08)',
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 20 },
  split: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: '#d5d9e3' },
  kind: { fontSize: 14, color: Color.quietGray },
  chosen: { ...bold, color: Color.themeColor },
})
