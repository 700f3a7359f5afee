/*
 * Wraps a one-line title in a `PressArea` and chooses the text component by how the box gets its
 * width. What it doesn't use itself, such as `disabled` or `hitSlop`, goes on to the `PressArea`.
 */
import { StyleSheet } from 'react-native'
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { FitText } from './FitText'
import { PressArea } from './PressArea'
import { Text } from './Text'

interface TextButtonProps extends Pick<PressableProps, 'hitSlop' | 'aria-label' | 'onFocus' | 'onBlur'> {
  title: string
  onPress: () => void
  textStyle?: StyleProp<TextStyle>
  bgStyle?: StyleProp<ViewStyle>
  /**
   * Missing or 0, it becomes 0.9.
   */
  activeOpacity?: number
  disabled?: boolean
}

/** A button that holds one line of text. Where the title doesn't make the width, it gets smaller to fit. */
export function TextButton({ title, onPress, textStyle, bgStyle, activeOpacity, ...area }: TextButtonProps) {
  // Flattened first, since the style may be a nested list. `WideButton` passes `flexGrow: 1` and
  // gets the `FitText`; a style with only a height lets the title set the width.
  const { width, flex, flexGrow } = StyleSheet.flatten(bgStyle) ?? {}
  return (
    <PressArea style={[styles.box, bgStyle]} dimmed={activeOpacity || 0.9} onPress={onPress} {...area}>
      {width || flex || flexGrow ? (
        <FitText style={[styles.fitting, textStyle]}>{title}</FitText>
      ) : (
        <Text style={textStyle} numberOfLines={1} selectable={false}>
          {title}
        </Text>
      )}
    </PressArea>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  fitting: { alignSelf: 'stretch', marginHorizontal: 4, textAlign: 'center', userSelect: 'none' },
})
