/*
 * Shows options as radio buttons and keeps the choice in the `check` marks of the option objects,
 * not in state. A press rewrites the marks, forces a new drawing and then tells the holder the
 * value. The holder must therefore pass the same objects again: options built anew on each render
 * would lose the choice.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from './fonts'
import { PressArea } from './PressArea'
import { RowFrame } from './RowFrame'
import { Text } from './Text'

export interface RadioOption<Value> {
  /** What the option is called, and what tells it from the others. */
  name: string
  /**
   * Only handed to `onClick`; it is never compared, so it may be an object.
   */
  value: Value
  check?: boolean
}

interface RadioChoiceRowProps<Value> {
  name?: string
  nameColor?: string
  isRequest?: boolean
  content?: RadioOption<Value>[]
  onClick: (value: Value) => void
  style?: StyleProp<ViewStyle>
}

/** A row of options of which one is chosen. The choice is marked in the holder's own options. */
export function RadioChoiceRow<Value>({
  name,
  nameColor = '#666666',
  isRequest,
  content = [],
  onClick,
  style,
}: RadioChoiceRowProps<Value>) {
  // React sees no change in a mutated option. A fresh object differs from the one before, so
  // setting it always draws again.
  const [, drawAgain] = useState({})
  const choose = (chosen: RadioOption<Value>) => {
    // Names must differ within a row: with two options called '其他', pressing one marks both.
    for (const option of content) option.check = option.name === chosen.name
    drawAgain({})
    // Runs after the marks are set, so the holder can read them from its options already. Pressing
    // the chosen option reports it again.
    onClick(chosen.value)
  }
  return (
    <RowFrame
      name={name}
      nameStyle={{ color: nameColor }}
      isRequest={isRequest}
      line="inset"
      style={[styles.row, style]}
    >
      <View style={styles.options} role="radiogroup" aria-label={name}>
        {content.map((option, index) => {
          // A lone option looks chosen even without its mark, but the holder hears of it only when
          // it is pressed.
          const chosen = option.check || content.length === 1
          return (
            <PressArea
              key={index}
              role="radio"
              aria-checked={chosen}
              style={styles.option}
              hitSlop={{ top: 13, bottom: 13 }}
              onPress={() => choose(option)}
            >
              <Picture name={chosen ? 'ticked' : 'unticked'} width={15} />
              <Text style={styles.name}>{option.name}</Text>
            </PressArea>
          )
        })}
      </View>
    </RowFrame>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 0, padding: 13 },
  options: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', rowGap: 8 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 5, marginLeft: 15 },
  name: { ...bold, fontSize: 15, lineHeight: 22, color: '#48454E' },
})
