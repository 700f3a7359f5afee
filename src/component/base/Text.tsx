import { createContext, use } from 'react'
import type { Ref } from 'react'
import {
  Platform,
  StyleSheet,
  Text as NativeText,
  TextInput as NativeTextInput,
  useWindowDimensions,
} from 'react-native'
import type { HostInstance, TextInputProps, TextProps } from 'react-native'

// Text follows the system font size on Android only, whatever a screen sets.
const scaling = Platform.OS !== 'ios'

export type TextInputHandle = NativeTextInput

/** How many times as large as asked for texts are drawn. Who works out a size from the room that a text has divides by it. */
export function useTextScale() {
  const { fontScale } = useWindowDimensions()
  return scaling ? fontScale : 1
}

export function Text(props: TextProps & { ref?: Ref<NativeText> }) {
  return <NativeText {...props} allowFontScaling={scaling} />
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
      style={[styles.input, props.style]}
      allowFontScaling={scaling}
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
