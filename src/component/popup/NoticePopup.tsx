/*
 * Shows a closable card with an optional picture, a title, a text and one button; the caller
 * supplies the wording and the window's rules. `usePopup` ties the window to the holder's ref. The
 * close mark and the button both hide it, but only the button then calls `goOn`.
 */
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { Picture } from '@/assets/common'
import type { PictureName } from '@/assets/common'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'
import { ClosableCard } from './ClosableCard'
import { Popup } from './Popup'
import type { PopupHandle } from './Popup'
import type { PopupRules } from './popupRules'
import { usePopup } from './usePopup'

interface NoticePopupProps {
  ref?: Ref<PopupHandle>
  rules: PopupRules
  /**
   * Without it the title comes first, 20 below the card's upper edge.
   */
  picture?: PictureName
  title: string
  text: string
  /** A long text wants small letters. */
  textSize?: number
  button: string
  /** The button was pressed; the notice is closed by then. */
  goOn?: () => void
}

/** Explains something before the user goes on. Its close mark leads back. */
export function NoticePopup({ ref, rules, picture, title, text, textSize = 16, button, goOn }: NoticePopupProps) {
  const { popup, hide } = usePopup(ref)
  // The card takes three quarters of it: 300 of 400, with 50 left at each side, of which the close
  // mark uses 25.
  const { width } = useWindowDimensions()
  // The order keeps the promise made at `goOn`; the other way round, the callback would run before
  // the notice was told to close.
  const press = () => {
    hide()
    goOn?.()
  }
  return (
    <Popup ref={popup} {...rules}>
      <ClosableCard width={width * 0.75} close={hide}>
        {picture && <Picture name={picture} width={60} style={styles.picture} />}
        <Text style={styles.title}>{title}</Text>
        <Text style={[styles.text, { fontSize: textSize, lineHeight: textSize * 1.5 }]}>{text}</Text>
        <TextButton title={button} onPress={press} bgStyle={styles.button} textStyle={styles.buttonText} />
      </ClosableCard>
    </Popup>
  )
}

/**
 * `text` has no size here because it follows `textSize`, with lines one and a half times as high:
 * 16 gives 24, 12 gives 18.
 */
const styles = StyleSheet.create({
  picture: { marginTop: 25 },
  title: { marginTop: 20, fontSize: 17, color: 'black' },
  text: { margin: 20, color: Color.grayText, textAlign: 'center' },
  button: {
    alignSelf: 'stretch',
    height: 40,
    marginHorizontal: 25,
    marginBottom: 20,
    borderRadius: 8,
    backgroundColor: Color.themeColor,
  },
  buttonText: { fontSize: 16, color: 'white' },
})
