/*
 * Draws a label line with a tall input beneath it and keeps the text while it is edited.
 * `RowFrame` sets label and content side by side, so this row places the required mark and the
 * `RequiredRow` context itself. Without that context the input could not tell screen readers that
 * it must be filled in.
 */
import { StyleSheet, View } from 'react-native'
import type { KeyboardTypeOptions, StyleProp, TextStyle } from 'react-native'
import { bold, medium } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { CommitInput } from './CommitInput'
import { RequiredMark, RequiredRow } from './RowFrame'
import { useHeldText } from './useHeldText'
import type { GivenText } from './useHeldText'

interface TextAreaRowProps {
  name?: string
  nameColor?: string
  placeHolder?: string
  defaultValue?: GivenText
  onChangeText: (text: string) => void
  maxNum?: number
  isRequest?: boolean
  keyboardType?: KeyboardTypeOptions
  isSecret?: boolean
  textStyle?: StyleProp<TextStyle>
}

/** The input of remarks and reasons: several lines under their label. */
export function TextAreaRow({
  name = '',
  nameColor = Color.grayText,
  placeHolder,
  defaultValue,
  onChangeText,
  maxNum,
  isRequest = false,
  keyboardType,
  isSecret = false,
  textStyle,
}: TextAreaRowProps) {
  const [text, setText] = useHeldText(defaultValue)
  // Keeps the text and hands the same text on. Blanks and line breaks stay in, unlike in
  // `TextInputRow`, which strips them on leaving.
  const change = (changed: string) => {
    setText(changed)
    onChangeText(changed)
  }
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <RequiredMark shown={isRequest} />
        <Text style={[styles.name, { color: nameColor }]}>{name}</Text>
      </View>
      <RequiredRow value={isRequest}>
        <CommitInput
          value={text}
          onChangeText={change}
          maxNum={maxNum}
          placeholder={placeHolder}
          keyboardType={keyboardType}
          secureTextEntry={isSecret}
          // Masked texts have one line on every platform.
          multiline={!isSecret}
          aria-label={name}
          style={[styles.input, Tool.isEmptyString(text) ? bold : medium, textStyle]}
        />
      </RequiredRow>
    </View>
  )
}

/**
 * The heights depend on each other: of the block's 120, the input takes 75 and the head's padding
 * 20, which leaves 25 for the label. The block does not grow with its text; 75 shows three full
 * lines of 22.
 */
const styles = StyleSheet.create({
  block: { height: 120, paddingHorizontal: 13, backgroundColor: 'white' },
  head: { flexDirection: 'row', paddingVertical: 10 },
  name: { ...medium, fontSize: 15 },
  input: {
    height: 75,
    marginHorizontal: 5,
    paddingVertical: 0,
    paddingHorizontal: 3,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'left',
    textAlignVertical: 'top',
    color: Color.rowText,
  },
})
