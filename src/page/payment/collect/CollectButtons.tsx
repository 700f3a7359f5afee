/*
 * Draws the bar with two buttons for collecting money, one by hand and one online. Both are the
 * same button with different texts and handlers, and one flag disables them together. The parent
 * decides what a press does; nothing is kept here.
 */
import { StyleSheet, View } from 'react-native'
import { afterEditing } from '@/component/base/editing'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

interface CollectButtonsProps {
  disabled: boolean
  byHand: () => void
  online: () => void
}

/** The two ways in which money comes in. */
export const CollectButtons = ({ disabled, byHand, online }: CollectButtonsProps) => (
  <View style={styles.bar}>
    <WayButton title="人工收款" ways="现金/支票/汇票" disabled={disabled} onPress={byHand} />
    <WayButton main title="Fenvora收款" ways="支付宝/微信/银行转账" disabled={disabled} onPress={online} />
  </View>
)

interface WayButtonProps {
  title: string
  ways: string
  /**
   * Marks the filled button; without it the button is white with a coloured border.
   */
  main?: boolean
  disabled: boolean
  onPress: () => void
}

function WayButton({ title, ways, main, disabled, onPress }: WayButtonProps) {
  // Being disabled is checked first, so a disabled main button gets gray text and not white. Title
  // and ways share the colour.
  const color = disabled ? '#d4d4d4' : main ? 'white' : Color.themeColor
  return (
    <PressArea
      style={[styles.button, main && styles.main, disabled && styles.pale]}
      disabled={disabled}
      onPress={afterEditing(onPress)}
    >
      <Text style={[styles.title, { color }]}>{title}</Text>
      <Text style={[styles.ways, { color }]}>{ways}</Text>
    </PressArea>
  )
}

/**
 * In a style array the later entry wins. As pale comes after main, a disabled main button loses
 * its theme colour and looks like the other one.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 1, flexDirection: 'row', gap: 12, marginHorizontal: 15, marginVertical: 10 },
  button: {
    flex: 1,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Color.themeColor,
    borderRadius: 5,
    backgroundColor: 'white',
  },
  main: { backgroundColor: Color.themeColor },
  pale: { borderColor: Color.paleGray, backgroundColor: Color.paleGray },
  title: { ...bold, fontSize: 16, lineHeight: 22 },
  ways: { fontSize: 11, lineHeight: 15 },
})
