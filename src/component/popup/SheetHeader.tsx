/*
 * Draws a row with a button at either end, for leaving a sheet or accepting it; what a press does
 * is wholly up to the caller.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'

/** The two buttons above the content of a sheet. */
export function SheetHeader({
  cancel,
  confirm,
  size = 15,
  left = '取消',
}: {
  cancel: () => void
  confirm: () => void
  size?: number
  /**
   * Only the left title can be changed; the right one is fixed.
   */
  left?: string
}) {
  // The size applies to both titles, while the buttons keep their 80 by 44.
  const text = [styles.text, { fontSize: size }]
  return (
    <View style={styles.header}>
      <TextButton title={left} onPress={cancel} bgStyle={styles.button} textStyle={text} />
      <TextButton title="确定" onPress={confirm} bgStyle={styles.button} textStyle={text} />
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#e3e5ea',
  },
  button: { width: 80, height: 44 },
  text: { ...bold, color: Color.themeColor },
})
