import { createContext } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Picture } from '@/assets/common'
import { afterEditing } from '@/component/base/editing'
import { medium } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'

interface RowFrameProps {
  name?: string
  nameStyle?: StyleProp<TextStyle>
  /** Shows the red mark of a required row. */
  isRequest?: boolean
  isArrow?: boolean
  onPress?: () => void
  /** The line under the row: over its whole width, from 15 to 15, or none. */
  line?: 'whole' | 'inset' | 'none'
  style?: StyleProp<ViewStyle>
  /** What fills the row to the right of its label. */
  children?: ReactNode
}

/** Whether the row that holds an input must be filled in: the input tells it to screen readers. */
export const RequiredRow = createContext(false)

/** What all rows of forms and details share: required mark, label, content, arrow and line. */
export function RowFrame({
  name = '',
  nameStyle,
  isRequest = false,
  isArrow,
  onPress,
  line = 'whole',
  style,
  children,
}: RowFrameProps) {
  return (
    <PressRow
      style={[styles.row, line === 'whole' && { ...styles.line, borderBottomWidth: Tool.pxToDp(1) }, style]}
      onPress={onPress && afterEditing(onPress)}
    >
      <RequiredMark shown={isRequest} />
      <Text style={[styles.name, nameStyle]}>{name}</Text>
      <RequiredRow value={isRequest}>{children}</RequiredRow>
      {isArrow && <Picture name="right_arrow" width={8} height={13} style={styles.arrow} />}
      {line === 'inset' && <View style={styles.inset} />}
    </PressRow>
  )
}

export const RequiredMark = ({ shown = false }) =>
  shown ? (
    <Text role="img" aria-label="必填" style={styles.mark}>
      *
    </Text>
  ) : (
    <View style={styles.mark} />
  )

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingHorizontal: 13,
    backgroundColor: 'white',
  },
  mark: { width: 8, marginTop: 2, fontSize: 14, color: Color.red },
  name: { ...medium, maxWidth: '55%', fontSize: 15, lineHeight: 22, color: Color.slateText },
  arrow: { alignSelf: 'center', marginLeft: 5 },
  line: { borderBottomColor: Color.paleGray },
  inset: {
    position: 'absolute',
    left: 15,
    right: 15,
    bottom: 0,
    borderBottomWidth: 0.5,
    borderBottomColor: Color.paleGray,
  },
})
