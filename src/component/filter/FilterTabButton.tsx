import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { Color } from '@/service/Color'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { useFilterLabel } from './useFilterLabel'
import type { FilterLabelProps } from './useFilterLabel'

/** One tab of the filter strip over a list. */
export function FilterTabButton(props: FilterLabelProps) {
  const { title, selected, onPress, bgStyle } = props
  const { isOpen, text } = useFilterLabel(props)
  const color = selected || isOpen || text !== title ? Color.themeColor : '#999999'
  return (
    <PressArea aria-expanded={isOpen} style={[styles.tab, bgStyle]} onPress={onPress}>
      <Text style={[styles.text, { color, fontSize: isOpen ? 15 : 14 }]} numberOfLines={1}>
        {text}
      </Text>
      <Picture name={isOpen ? 'up_arrow' : 'down_arrow'} width={9} height={6} color={color} />
    </PressArea>
  )
}

const styles = StyleSheet.create({
  tab: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  text: { ...bold, flexShrink: 1 },
})
