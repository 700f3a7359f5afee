/*
 * Draws a tab whose arrow, text size and colour follow two states that the holder sets through
 * `ref`. A press changes neither of them: it only calls `onPress`, and the holder answers with
 * `setSelected` or `setSelectValue`.
 */
import { useImperativeHandle, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Picture } from '@/assets/common'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { bold } from './fonts'
import { PressArea } from './PressArea'
import { Text } from './Text'

export interface FilterTabButtonHandle {
  /** Says whether the tab's menu is open. */
  setSelected(selected: boolean): void
  /** Shows the chosen value in place of the title; an empty one brings the title back. */
  setSelectValue(value: string): void
}

interface FilterTabButtonProps {
  ref?: Ref<FilterTabButtonHandle>
  title: string
  selected?: boolean
  onPress: () => void
  bgStyle?: StyleProp<ViewStyle>
}

/** One tab of the filter strip over a list. */
export function FilterTabButton({ ref, title, selected = false, onPress, bgStyle }: FilterTabButtonProps) {
  // The prop is only the first value. A later change of `selected` reaches the colour below, but
  // not the arrow, the text size or `aria-expanded`.
  const [open, setOpen] = useState(selected)
  const [value, setValue] = useState('')
  // State setters stay the same between renders, so the handle never has to be made again.
  useImperativeHandle(ref, () => ({ setSelected: setOpen, setSelectValue: setValue }), [])
  const shown = Tool.isEmptyString(value) ? title : value
  // A chosen value keeps the colour after the menu has closed: title '状态' with value '已付' differs,
  // so it is coloured. A value equal to the title is not.
  const color = selected || open || shown !== title ? Color.themeColor : '#999999'
  return (
    <PressArea aria-expanded={open} style={[styles.tab, bgStyle]} onPress={onPress}>
      <Text style={[styles.text, { color, fontSize: open ? 15 : 14 }]} numberOfLines={1}>
        {shown}
      </Text>
      <Picture name={open ? 'up_arrow' : 'down_arrow'} width={9} height={6} color={color} />
    </PressArea>
  )
}

const styles = StyleSheet.create({
  tab: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  text: { ...bold, flexShrink: 1 },
})
