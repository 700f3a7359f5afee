import { StyleSheet, View } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { RowFrame } from './RowFrame'

interface FormRowProps {
  name?: string
  value?: string | number | null
  placeHolder?: string
  isRequest?: boolean
  isArrow?: boolean
  edit?: () => void
  nameColor?: string
  nameFontSize?: number
  valueColor?: string
  /** Takes the place of the bold font, and may set more. */
  valueStyle?: StyleProp<TextStyle>
  textAlign?: 'left' | 'right' | 'center'
  /** 0: as many lines as the value needs. */
  numberOfLines?: number
  height?: number
  marginTop?: number
  backgroundColor?: string
  noBottonLine?: boolean
  isBottomView?: boolean
  style?: StyleProp<ViewStyle>
}

/** The label and value row of forms and details. */
export function FormRow({
  name,
  value,
  placeHolder = '',
  isRequest,
  isArrow,
  edit,
  nameColor = Color.slateText,
  nameFontSize = 15,
  valueColor,
  valueStyle = bold,
  textAlign = 'right',
  numberOfLines = 0,
  height = 50,
  marginTop = 0,
  backgroundColor = 'white',
  noBottonLine,
  isBottomView,
  style,
}: FormRowProps) {
  const text = String(value ?? '')
  const color = valueColor ?? (Tool.isEmptyString(text) ? Color.paleText : Color.rowText)
  const look = [styles.value, { color, textAlign, marginVertical: Math.min(6, (height - 22) / 2) }, valueStyle]
  return (
    <>
      <RowFrame
        name={name}
        nameStyle={{ color: nameColor, fontSize: nameFontSize }}
        isRequest={isRequest}
        isArrow={isArrow}
        onPress={edit}
        line={noBottonLine ? 'none' : 'whole'}
        style={[{ minHeight: height, marginTop, backgroundColor }, style]}
      >
        {isOneWord(text) ? (
          <FitText style={look}>{text}</FitText>
        ) : (
          <Text style={look} numberOfLines={numberOfLines}>
            {text || placeHolder}
          </Text>
        )}
      </RowFrame>
      {isBottomView && <View style={styles.band} />}
    </>
  )
}

/** A number, a code or an account that went on in the next line would read as two. Links need several. */
const isOneWord = (text: string) => /^([\d., -]+|[!-~]{1,24})$/.test(text)

const styles = StyleSheet.create({
  // In the browser a link without blanks would push the label away.
  value: { flex: 1, minWidth: 0, marginLeft: 20, fontSize: 16, lineHeight: 22 },
  band: { height: 8, backgroundColor: Color.paleGray },
})
