import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { useFilterLabel } from './useFilterLabel'
import type { FilterLabelProps } from './useFilterLabel'

interface FilterTabButtonProps extends FilterLabelProps {
  /** Looks the same whether its menu is open or not: only a choice makes it stand out. */
  showsChoice?: boolean
  /** A choice leaves no mark: there is always one. */
  staysGrey?: boolean
}

/** One tab of the filter strip over a list. */
export function FilterTabButton({ showsChoice = false, staysGrey = false, ...props }: FilterTabButtonProps) {
  const { selected, onPress, bgStyle } = props
  const { isOpen, isNamed, text } = useFilterLabel(props)
  const isRaised = showsChoice ? isNamed : isOpen
  const color = selected || isRaised || (isNamed && !staysGrey) ? Color.themeColor : Color.paleText
  return (
    <PressArea aria-expanded={isOpen} style={[styles.tab, bgStyle]} onPress={onPress}>
      <Text style={[styles.text, { color, fontSize: isRaised ? 15 : 14 }]} numberOfLines={1}>
        {text}
      </Text>
      <Picture name={isRaised ? 'up_arrow' : 'down_arrow'} width={9} height={6} color={color} />
    </PressArea>
  )
}

const styles = StyleSheet.create({
  tab: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  text: { ...bold, flexShrink: 1 },
})
