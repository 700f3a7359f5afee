import { createContext, use } from 'react'
import type { Ref } from 'react'
import {
  Dimensions,
  Platform,
  StyleSheet,
  Text as NativeText,
  TextInput as NativeTextInput,
  useWindowDimensions,
} from 'react-native'
import type { HostInstance, StyleProp, TextInputProps, TextProps, TextStyle } from 'react-native'

// Text follows the system font size on Android only, whatever a screen sets.
const scaling = Platform.OS !== 'ios'

export type TextInputHandle = NativeTextInput

/** Phones offer twice the size, for which sums, tabs and buttons have no room. */
const largest = 1.5
const isTooLarge = () => scaling && Dimensions.get('window').fontScale > largest

/**
 * How many times as large as asked for texts are drawn. Who works out a size from the room that a text has divides by
 * it.
 */
export function useTextScale() {
  const { fontScale } = useWindowDimensions()
  return scaling ? Math.min(fontScale, largest) : 1
}

/** Asked for a limit, Android keeps it for letters alone, not for the height of lines. So these sizes are our own. */
function atLargest(style: StyleProp<TextStyle>, usual?: number) {
  const { fontSize = usual, lineHeight } = StyleSheet.flatten(style) ?? {}
  return [
    style,
    fontSize !== undefined && { fontSize: fontSize * largest },
    lineHeight !== undefined && { lineHeight: lineHeight * largest },
  ]
}

/** A text within another one has the other's size, unless it says its own. */
const Within = createContext(false)

export function Text(props: TextProps & { ref?: Ref<NativeText> }) {
  const isWithin = use(Within)
  if (!isTooLarge()) return <NativeText {...props} allowFontScaling={scaling} />
  return (
    <Within value>
      <NativeText {...props} style={atLargest(props.style, isWithin ? undefined : 14)} allowFontScaling={false} />
    </Within>
  )
}

/**
 * Draws anew what an input stands in, when that is drawn apart from the holder of its text. An input that is given the
 * text from before the last letter puts it back, and what is being composed is lost.
 */
export const RedrawAround = createContext(() => {})

export function TextInput({ onChangeText, ...props }: TextInputProps & { ref?: Ref<NativeTextInput> }) {
  const redraw = use(RedrawAround)
  const change = (text: string) => {
    redraw()
    onChangeText?.(text)
  }
  return (
    <NativeTextInput
      // The number pads of iPhones have no key that closes them: this puts one over them.
      inputAccessoryViewButtonLabel="完成"
      {...props}
      onChangeText={change}
      style={[styles.input, isTooLarge() ? atLargest(props.style, 14) : props.style]}
      allowFontScaling={scaling && !isTooLarge()}
    />
  )
}

/** The native view of the input that has the focus. */
export const focusedInput = () => NativeTextInput.State.currentlyFocusedInput() as HostInstance | null

const styles = StyleSheet.create({
  // The browser frames the input that has the focus, and makes none narrower than twenty letters.
  // Phones end a text that is too long with dots by themselves.
  input: { minWidth: 0, outlineStyle: 'solid', outlineWidth: 0, textOverflow: 'ellipsis' } as object,
})
