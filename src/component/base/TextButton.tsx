import { StyleSheet } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { PressArea } from './PressArea'
import { Text } from './Text'

interface TextButtonProps {
  title: string
  onPress: () => void
  textStyle?: StyleProp<TextStyle>
  bgStyle?: StyleProp<ViewStyle>
  activeOpacity?: number
  disabled?: boolean
}

export function TextButton({ title, onPress, textStyle, bgStyle, activeOpacity, disabled }: TextButtonProps) {
  return (
    <PressArea style={[styles.box, bgStyle]} dimmed={activeOpacity || 0.9} disabled={disabled} onPress={onPress}>
      <Text style={textStyle} numberOfLines={1} selectable={false}>
        {title}
      </Text>
    </PressArea>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
})
