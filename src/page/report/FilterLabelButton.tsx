/*
 * Draws a pressable label with an arrow that tells whether its filter is open. State and text come
 * from useFilterLabel, and the press goes straight to the caller.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { useFilterLabel } from '@/component/filter/useFilterLabel'
import type { FilterLabelProps } from '@/component/filter/useFilterLabel'
import { Color } from '@/service/Color'

/** One half of the strip over a report card. */
export function FilterLabelButton(props: FilterLabelProps) {
  // The hook gets the props whole. bgStyle is applied after the open style, so a background given
  // there also covers the open one.
  const { isOpen, text } = useFilterLabel(props)
  return (
    <PressArea
      aria-expanded={isOpen}
      style={[styles.label, isOpen && styles.open, props.bgStyle]}
      onPress={props.onPress}
    >
      <Text style={[styles.text, isOpen && styles.openText]} numberOfLines={1}>
        {text}
      </Text>
      <Picture
        name={isOpen ? 'up_arrow' : 'down_arrow'}
        width={9}
        height={6}
        color={isOpen ? Color.themeColor : Color.quietGray}
      />
    </PressArea>
  )
}

/**
 * The text may shrink, so a long label is cut to one line and leaves room for the arrow.
 */
const styles = StyleSheet.create({
  label: { flexDirection: 'row', gap: 5, alignItems: 'center', justifyContent: 'center' },
  open: { backgroundColor: '#E5E9FF' },
  text: { flexShrink: 1, fontSize: 15, color: Color.quietGray },
  openText: { ...bold, color: Color.themeColor },
})
