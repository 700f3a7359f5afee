/*
 * Draws an alert in a React root of its own, so it can be called from anywhere, outside components
 * too. A press hides the dialog, starts the press guards and runs the button's action, in that
 * order; the root is taken down when the `Modal` reports that it is gone.
 */
import { useState } from 'react'
import { createRoot } from 'react-dom/client'
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native'
import { Color } from '@/service/Color'
import { confirmOnly } from './alertButton'
import type { AlertButton } from './alertButton'
import { guardPresses, PressGuard } from './pressGuard'

/** The browser's own dialogs stop the whole page, so this one is drawn. Mounted last, it lies above every pop-up. */
export function systemAlert(title: string, message?: string, buttons = confirmOnly) {
  // This element never joins the page. It only carries the React tree, as the browser's `Modal`
  // attaches its content to the body by itself.
  const root = createRoot(document.createElement('div'))
  root.render(<Dialog title={title} message={message} buttons={buttons} closed={() => root.unmount()} />)
}

interface DialogProps {
  title: string
  message?: string
  buttons: AlertButton[]
  /**
   * Unmounts the root. It must wait for `onDismiss`, or the dialog would vanish without its fade.
   */
  closed: () => void
}

function Dialog({ title, message, buttons, closed }: DialogProps) {
  const [visible, setVisible] = useState(true)
  const press = (button?: AlertButton) => {
    // The buttons can still be hit during the fade, so a second press must not run an action
    // twice. `button` is undefined when the dialog is asked to close and no button stands for
    // that; it then stays open.
    if (!visible || !button) return
    setVisible(false)
    // Shields what the dialog covered, while the `PressGuard` below shields the dialog's own
    // buttons as it appears.
    guardPresses()
    button.onPress?.()
  }
  // A cancel button answers for the Escape key, or else a sole button does. With two buttons and
  // no cancel, the user has to choose.
  const escape = buttons.find(({ style }) => style === 'cancel') ?? (buttons.length === 1 ? buttons[0] : undefined)
  // One or two buttons share a row in equal parts; three or more are stacked.
  const inRow = buttons.length < 3
  return (
    <Modal
      aria-label={title || message}
      visible={visible}
      transparent
      animationType="fade"
      onRequestClose={() => press(escape)}
      onDismiss={closed}
    >
      <View style={styles.veil}>
        <View style={styles.card}>
          <View style={styles.texts}>
            {Boolean(title) && <Text style={styles.title}>{title}</Text>}
            {Boolean(message) && <Text style={styles.message}>{message}</Text>}
          </View>
          <View style={inRow && styles.row}>
            {buttons.map((button, index) => (
              <Pressable
                key={button.text}
                role="button"
                style={({ pressed }) => [
                  styles.button,
                  inRow && styles.share,
                  inRow && index > 0 && styles.parted,
                  pressed && styles.pressed,
                ]}
                onPress={() => press(button)}
              >
                <Text style={[styles.label, styles[button.style ?? 'default']]}>{button.text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
      <PressGuard />
    </Modal>
  )
}

const line = '#ececec'

/**
 * `default`, `cancel` and `destructive` are looked up by a button's `style`, so these keys must
 * match its values.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  card: { width: '76%', maxWidth: 320, borderRadius: 12, overflow: 'hidden', backgroundColor: 'white' },
  texts: { gap: 8, paddingHorizontal: 22, paddingVertical: 24 },
  title: { fontSize: 17, textAlign: 'center', color: Color.textBlack, fontWeight: '700' },
  message: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: '#555' },
  row: { flexDirection: 'row' },
  button: { height: 48, justifyContent: 'center', alignItems: 'center', borderTopWidth: 1, borderTopColor: line },
  share: { flex: 1 },
  parted: { borderLeftWidth: 1, borderLeftColor: line },
  pressed: { backgroundColor: '#f4f4f6' },
  label: { fontSize: 16 },
  default: { color: Color.themeColor, fontWeight: '700' },
  cancel: { color: Color.grayText },
  destructive: { color: Color.red },
})
