/*
 * Draws the common frame of dialogs with two buttons: the caller's children, and under them the
 * cancel and confirm buttons side by side. It holds no state and closes nothing by itself. Both
 * presses go straight to the callbacks, so the caller decides whether the window goes away.
 * `DialogTitle` is a matching heading to put among the children.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'

interface DialogCardProps {
  cancel: () => void
  cancelTitle?: string
  confirm: () => void
  confirmTitle?: string
  confirmColor?: string
  /**
   * Applied after the card's own style, so it wins where both set the same property. The card has
   * no width of its own.
   */
  style: StyleProp<ViewStyle>
  children: ReactNode
}

/** The white card of a dialog with two buttons at its lower edge. Stands in a `Popup`. */
export const DialogCard = ({
  cancel,
  cancelTitle = '取消',
  confirm,
  confirmTitle = '确定',
  confirmColor = Color.themeColor,
  style,
  children,
}: DialogCardProps) => (
  <View style={[styles.card, style]}>
    {children}
    <View style={styles.buttons}>
      <TextButton
        title={cancelTitle}
        onPress={cancel}
        bgStyle={styles.button}
        textStyle={[styles.label, styles.cancel]}
      />
      <View style={styles.between} />
      <TextButton
        title={confirmTitle}
        onPress={confirm}
        bgStyle={styles.button}
        textStyle={[styles.label, { color: confirmColor }]}
      />
    </View>
  </View>
)

/** What the dialog is about, over its rows. */
export const DialogTitle = ({ children }: { children: string }) => <Text style={styles.title}>{children}</Text>

const line = Color.paleGray

/**
 * The card needs `overflow: 'hidden'`: the buttons have a white ground of their own, and their
 * square corners would otherwise cover the rounded lower ones.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  title: {
    ...bold,
    marginTop: 20,
    marginBottom: 8,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
    color: Color.rowText,
  },
  buttons: { flexDirection: 'row', height: 45, borderTopWidth: 0.5, borderTopColor: line },
  button: { flex: 1, backgroundColor: 'white' },
  between: { width: 0.5, backgroundColor: line },
  label: { ...bold, fontSize: 16 },
  cancel: { color: Color.grayText },
})
