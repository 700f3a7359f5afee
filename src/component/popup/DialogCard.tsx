import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { bold } from '@/component/base/fonts'
import { TextButton } from '@/component/base/TextButton'

interface DialogCardProps {
  cancel: () => void
  confirm: () => void
  style: StyleProp<ViewStyle>
  children: ReactNode
}

/** The white card of a dialog with "取消" and "确定" at its lower edge. Stands in a `Popup`. */
export const DialogCard = ({ cancel, confirm, style, children }: DialogCardProps) => (
  <View style={[styles.card, style]}>
    {children}
    <View style={styles.buttons}>
      <TextButton title="取消" onPress={cancel} bgStyle={styles.button} textStyle={[styles.label, styles.cancel]} />
      <View style={styles.between} />
      <TextButton title="确定" onPress={confirm} bgStyle={styles.button} textStyle={styles.label} />
    </View>
  </View>
)

const line = '#F4F4F4'

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  buttons: { flexDirection: 'row', height: 45, borderTopWidth: 0.5, borderTopColor: line },
  button: { flex: 1, backgroundColor: 'white' },
  between: { width: 0.5, backgroundColor: line },
  label: { ...bold, fontSize: 16, color: '#48454E' },
  cancel: { color: '#666666' },
})
