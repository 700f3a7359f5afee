/*
 * Draws a form row that shows its value as text or, with `isInput`, lets the user edit it. It
 * keeps no text of its own: `CommitInput` reports a change, `change` passes it to the holder, and
 * it stays visible only once it returns as `value`.
 */
import { StyleSheet } from 'react-native'
import type { KeyboardTypeOptions, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { log } from '@/service/log'
import { CommitInput } from './CommitInput'
import { RowFrame } from './RowFrame'

interface FormFieldRowProps {
  name?: string
  nameColor?: string
  /** The value, or the text of the input: the holder feeds each text that it takes back through it. */
  value?: string | number | null
  valueColor?: string
  valueStyle?: StyleProp<TextStyle>
  placeHolder?: string
  placeHolderColor?: string
  isRequest?: boolean
  /**
   * Has no effect together with `isInput`.
   */
  isArrow?: boolean
  onClick?: () => void
  isInput?: boolean
  onChangeText?: (text: string) => void
  keyboardType?: KeyboardTypeOptions
  isSecret?: boolean
  autoFocus?: boolean
  /**
   * Zero or less doesn't lift the limit but falls back to `longest`: 20 allows 20 characters, 0
   * allows 50.
   */
  maxNum?: number
  editable?: boolean
  multiline?: boolean
  /**
   * Applies to the shown value; an input is aligned by `styles.input` or `valueStyle`.
   */
  textAlign?: 'left' | 'right' | 'center'
  numberOfLines?: number
  style?: StyleProp<ViewStyle>
}

const longest = 50

/** A row with either a value or a text input. */
export function FormFieldRow({
  name,
  nameColor = Color.grayText,
  value,
  valueColor = Color.rowText,
  valueStyle,
  placeHolder = '',
  placeHolderColor = '#DDDDDD',
  isRequest,
  isArrow,
  onClick,
  isInput = false,
  onChangeText,
  keyboardType,
  isSecret = false,
  autoFocus = false,
  maxNum = longest,
  editable = true,
  multiline = false,
  textAlign = 'right',
  numberOfLines = 0,
  style,
}: FormFieldRowProps) {
  // `??` keeps the number 0, which shows as "0". Only null and undefined become empty and let the
  // placeholder appear in its paler colour.
  const text = String(value ?? '')
  const change = (changed: string) => {
    // One space anywhere refuses the whole text. The holder hears nothing, so the input falls back
    // to `value`: after "ab", typing "ab c" leaves "ab".
    if (changed.includes(' ')) log('不能为空')
    else onChangeText?.(changed)
  }
  return (
    <RowFrame
      name={name}
      nameStyle={{ color: nameColor }}
      isRequest={isRequest}
      isArrow={isArrow && !isInput}
      onPress={onClick}
      line="inset"
      style={[styles.row, style]}
    >
      {isInput ? (
        <CommitInput
          value={text}
          onChangeText={change}
          placeholder={placeHolder}
          placeholderTextColor={placeHolderColor}
          keyboardType={keyboardType}
          secureTextEntry={isSecret}
          autoFocus={autoFocus}
          maxLength={maxNum > 0 ? maxNum : longest}
          editable={editable}
          multiline={multiline}
          aria-label={name}
          style={[styles.input, { color: valueColor }, valueStyle]}
        />
      ) : (
        <Text
          style={[styles.value, { color: text ? valueColor : placeHolderColor, textAlign }, valueStyle]}
          numberOfLines={numberOfLines}
        >
          {text || placeHolder}
        </Text>
      )}
    </RowFrame>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 0, padding: 13 },
  value: { ...bold, flex: 1, minWidth: 0, marginLeft: 20, fontSize: 16, lineHeight: 22 },
  input: { ...bold, flex: 1, marginLeft: 10, paddingVertical: 0, fontSize: 15, textAlign: 'right' },
})
