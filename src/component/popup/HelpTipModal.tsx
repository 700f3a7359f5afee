/*
 * Shows a help text in a card of limited height, under a fixed title. `useTextPopup` ties the
 * window to the holder's ref and supplies the current text and `hide`. Only the text scrolls; the
 * title and the close mark keep their places.
 */
import type { Ref } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { bold, medium } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Popup } from './Popup'
import { popupRules } from './popupRules'
import { useTextPopup } from './useTextPopup'
import type { TextPopupHandle } from './useTextPopup'

/** The usage help of a page. Only its close mark closes it. */
export function HelpTipModal({ ref }: { ref?: Ref<TextPopupHandle> }) {
  const { popup, text, hide } = useTextPopup(ref)
  return (
    <Popup ref={popup} {...popupRules.HelpTipModal}>
      <View style={styles.card}>
        <Text style={styles.title}>使用帮助</Text>
        <ScrollView style={styles.content}>
          <Text style={styles.text}>{text}</Text>
        </ScrollView>
        <PressArea aria-label="关闭" hitSlop={8} style={styles.close} onPress={hide}>
          <Picture name="toast_error" width={34} />
        </PressArea>
      </View>
    </Popup>
  )
}

/**
 * The card grows with its text up to 75% of the height around it, and from there on the text
 * scrolls. `flexGrow: 0` keeps the scroll area from growing beyond what a short text needs.
 * `close` lies 50 above the card's edge, so clipping the card would cut the mark off.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    maxHeight: '75%',
    marginHorizontal: 50,
    paddingTop: 17,
    paddingBottom: 40,
    paddingHorizontal: 20,
    borderRadius: 10,
    backgroundColor: 'white',
  },
  title: { ...bold, fontSize: 18, color: Color.rowText },
  content: { flexGrow: 0, alignSelf: 'stretch', marginTop: 30 },
  text: { ...medium, fontSize: 14, lineHeight: 21, color: Color.grayText },
  close: { position: 'absolute', top: -50, right: -10 },
})
