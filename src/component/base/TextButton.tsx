import { StyleSheet } from 'react-native'
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { PressArea } from './PressArea'
import { Text } from './Text'

interface TextButtonProps {
  title: string
  onPress: () => void
  textStyle?: StyleProp<TextStyle>
  bgStyle?: StyleProp<ViewStyle>
  activeOpacity?: number
  disabled?: boolean
  hitSlop?: PressableProps['hitSlop']
}

export function TextButton({ title, onPress, textStyle, bgStyle, activeOpacity, ...area }: TextButtonProps) {
  return (
    <PressArea style={[styles.box, bgStyle]} dimmed={activeOpacity || 0.9} onPress={onPress} {...area}>
      <Text style={textStyle} numberOfLines={1} selectable={false}>
        {title}
      </Text>
    </PressArea>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
})
