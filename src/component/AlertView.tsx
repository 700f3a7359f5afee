/*
 * Draws a question with two buttons in a popup that the holder reaches through `ref`.
 * `useTextPopup` supplies the popup's ref, the text and `hide`. Refusing hides the popup here and
 * then reports it, while confirming only reports, so hiding is left to the holder.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { bold } from './fonts'
import { Popup } from './Popup'
import { popupRules } from './popupRules'
import { Text } from './Text'
import { TextButton } from './TextButton'
import { useTextPopup } from './useTextPopup'
import type { TextPopupHandle } from './useTextPopup'

interface AlertViewProps {
  ref?: Ref<TextPopupHandle>
  /** Asked when `show` is given no text. */
  message?: string
  /** "确定": the dialog stays until the holder hides it. */
  save?: () => void
  /**
   * Optional: "取消" hides the dialog with or without it.
   */
  cancel?: () => void
}

/** Asks one question with "取消" and "确定". */
export function AlertView({ ref, message = '', save, cancel }: AlertViewProps) {
  const { popup, text, hide } = useTextPopup(ref)
  // Hides first, so an error thrown by `cancel` can't keep the dialog from being told to close.
  const refuse = () => {
    hide()
    cancel?.()
  }
  // `||` and not `??`, since an empty `text` has to fall back too: '' with the message '删除?' shows
  // '删除?'.
  return (
    <Popup ref={popup} {...popupRules.AlertView}>
      <View style={styles.card}>
        <Text style={styles.question}>{text || message}</Text>
        <View style={styles.buttons}>
          <TextButton title="取消" onPress={refuse} bgStyle={styles.button} textStyle={[styles.label, styles.cancel]} />
          <View style={styles.between} />
          <TextButton title="确定" onPress={() => save?.()} bgStyle={styles.button} textStyle={styles.label} />
        </View>
      </View>
    </Popup>
  )
}

/**
 * Shared by the rule above the buttons and the one between them.
 */
const line = '#F4F4F4'

const styles = StyleSheet.create({
  // The window less 100 units of a 375 wide one.
  card: { alignSelf: 'center', width: '73.33%', borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  question: {
    ...bold,
    marginHorizontal: 20,
    marginVertical: 30,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
    color: '#48454E',
  },
  buttons: { flexDirection: 'row', height: 45, borderTopWidth: 0.5, borderTopColor: line },
  button: { flex: 1, backgroundColor: 'white' },
  between: { width: 0.5, backgroundColor: line },
  label: { ...bold, fontSize: 16, color: '#48454E' },
  cancel: { color: '#666666' },
})
