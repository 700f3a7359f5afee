/*
 * Draws one line of a form as a RowFrame with the value as wrapping text inside it. What the
 * component doesn't use itself (`name`, `isRequest`, `isArrow`) passes through to the frame, and
 * `edit` becomes the press handler of the whole row.
 */
import { StyleSheet } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { RowFrame } from './RowFrame'

interface WrapFormRowProps {
  name?: string
  nameColor?: string
  value?: string | number | null
  valueColor?: string
  valueStyle?: StyleProp<TextStyle>
  isRequest?: boolean
  isArrow?: boolean
  edit?: () => void
  marginTop?: number
  style?: StyleProp<ViewStyle>
}

/** A row that grows with its value. */
export function WrapFormRow({
  nameColor = Color.grayText,
  value,
  valueColor = Color.rowText,
  valueStyle = bold,
  edit,
  marginTop = 0,
  style,
  ...frame
}: WrapFormRowProps) {
  // `??` blanks null and undefined but still shows a 0. `style` stands last, so a margin given in
  // it wins over `marginTop`.
  return (
    <RowFrame {...frame} nameStyle={{ color: nameColor }} onPress={edit} style={[styles.row, { marginTop }, style]}>
      <Text style={[styles.value, { color: valueColor }, valueStyle]}>{value ?? ''}</Text>
    </RowFrame>
  )
}

/**
 * `flex: 1` with `minWidth: 0` holds the value to the room beside the name, so a long one breaks
 * into lines.
 */
const styles = StyleSheet.create({
  row: { minHeight: 0, alignItems: 'flex-start', padding: 13 },
  value: { flex: 1, minWidth: 0, marginLeft: 20, fontSize: 16, lineHeight: 22, textAlign: 'right' },
})
