import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { RowFrame } from './RowFrame'

export interface ExclusiveOption<Value> {
  name: string
  value: Value
  check?: boolean
}

interface ExclusiveChoiceProps<Value> {
  name?: string
  nameColor?: string
  isRequest?: boolean
  options: readonly ExclusiveOption<Value>[]
  choose: (option: ExclusiveOption<Value>) => void
  /** Free space between the options. */
  gap?: number
  /** The options that are not chosen are grey. */
  fades?: boolean
  line?: 'whole' | 'inset'
  style?: StyleProp<ViewStyle>
}

/** A row with a few options side by side, of which one is chosen. */
export function ExclusiveChoice<Value>({
  name,
  nameColor = Color.grayText,
  isRequest,
  options,
  choose,
  gap = 20,
  fades,
  line,
  style,
}: ExclusiveChoiceProps<Value>) {
  return (
    <RowFrame name={name} nameStyle={{ color: nameColor }} isRequest={isRequest} line={line} style={style}>
      <View style={[styles.options, { columnGap: gap }]} role="radiogroup" aria-label={name}>
        {options.map((option, index) => (
          <PressArea
            key={index}
            role="radio"
            aria-checked={!!option.check}
            style={styles.option}
            hitSlop={{ top: 13, bottom: 13 }}
            onPress={() => choose(option)}
          >
            <Picture name={option.check ? 'ticked' : 'unticked'} width={15} />
            <Text style={[styles.name, fades && !option.check && styles.faded]}>{option.name}</Text>
          </PressArea>
        ))}
      </View>
    </RowFrame>
  )
}

/**
 * A choice of the row's own, which a tap or a method changes. Whenever the holder draws the row again with a value,
 * that value holds. `props` tells such a drawing from one that the row began itself.
 */
export function useFollowedChoice<Value>(props: object, given: Value | undefined, start: Value) {
  const [choice, choose] = useState(given ?? start)
  const [seen, setSeen] = useState(props)
  if (props !== seen) {
    setSeen(props)
    if (given !== undefined) choose(given)
  }
  return [choice, choose] as const
}

const styles = StyleSheet.create({
  options: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    rowGap: 8,
    // In two lines they would touch those of the next row.
    paddingVertical: 6,
  },
  option: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { ...bold, fontSize: 15, lineHeight: 22, color: Color.rowText },
  faded: { color: Color.paleText },
})
