import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { ExclusiveChoice } from './ExclusiveChoice'
import type { ExclusiveOption } from './ExclusiveChoice'

/** Its name tells an option from the others. */
type RadioOption<Value> = ExclusiveOption<Value>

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
  nameColor,
  isRequest,
  content = [],
  onClick,
  style,
}: RadioChoiceRowProps<Value>) {
  const [, drawAgain] = useState({})
  const choose = (chosen: RadioOption<Value>) => {
    for (const option of content) option.check = option.name === chosen.name
    drawAgain({})
    onClick(chosen.value)
  }
  return (
    <ExclusiveChoice
      name={name}
      nameColor={nameColor}
      isRequest={isRequest}
      gap={15}
      line="inset"
      style={[styles.row, style]}
      options={content.map((option) => ({ ...option, check: option.check || content.length === 1 }))}
      choose={choose}
    />
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 0, paddingVertical: 7 },
})
