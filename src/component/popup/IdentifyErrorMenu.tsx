/*
 * Reports a failed recognition in a closable card and offers a button for choosing the invoice
 * type by hand. The message comes from `useTextPopup`, which also connects the window with the
 * holder's ref; an empty message gives way to a general wording.
 */
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { GradientButton } from '@/component/base/GradientButton'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { ClosableCard } from './ClosableCard'
import { Popup } from './Popup'
import { popupRules } from './popupRules'
import { useTextPopup } from './useTextPopup'
import type { TextPopupHandle } from './useTextPopup'

interface IdentifyErrorMenuProps {
  ref?: Ref<TextPopupHandle>
  /**
   * Called for the button alone; the close mark just hides the card.
   */
  indetifyError?: () => void
}

/** Tells that a photo was not recognised, and leads on to entry by hand. */
export function IdentifyErrorMenu({ ref, indetifyError }: IdentifyErrorMenuProps) {
  const { popup, text, hide } = useTextPopup(ref)
  // The holder is told before the card closes, and the card closes even when no callback was
  // given.
  const enter = () => {
    indetifyError?.()
    hide()
  }
  // On a window 375 wide the card gets 275, which leaves 50 at each side. The close mark reaches
  // 25 into that.
  return (
    <Popup ref={popup} {...popupRules.IdentifyErrorMenu}>
      <ClosableCard width={useWindowDimensions().width - 100} close={hide}>
        <Picture name="submit_fail" width={60} style={styles.picture} />
        <Text style={styles.message}>{Tool.isEmptyString(text) ? '识别失败' : text}</Text>
        <Text style={styles.hint}>手动重新输入</Text>
        <GradientButton title="选择发票类型" onPress={enter} />
        <View style={styles.foot} />
      </ClosableCard>
    </Popup>
  )
}

/**
 * `ClosableCard` has no padding, so the pieces bring their own space: 50 above the picture, and an
 * empty `foot` of 30 under the button.
 */
const styles = StyleSheet.create({
  picture: { marginTop: 50 },
  message: { ...bold, marginTop: 33, marginHorizontal: 15, fontSize: 18, color: Color.text, textAlign: 'center' },
  hint: { marginTop: 25, marginBottom: 50, fontSize: 14, color: Color.quietGray },
  foot: { height: 30 },
})
