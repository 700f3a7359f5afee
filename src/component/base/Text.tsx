import { Platform, StyleSheet, Text as NativeText, TextInput as NativeTextInput } from 'react-native'
import type { Ref } from 'react'
import type { TextInputProps, TextProps } from 'react-native'

// Text follows the system font size on Android only, whatever a screen sets.
const scaling = Platform.OS !== 'ios'

export type TextInputHandle = NativeTextInput

export function Text(props: TextProps & { ref?: Ref<NativeText> }) {
  return <NativeText {...props} allowFontScaling={scaling} />
}

export function TextInput(props: TextInputProps & { ref?: Ref<NativeTextInput> }) {
  return <NativeTextInput {...props} style={[styles.input, props.style]} allowFontScaling={scaling} />
}

const styles = StyleSheet.create({
  // The browser frames the input that has the focus.
  input: { outlineStyle: 'solid', outlineWidth: 0 },
})
