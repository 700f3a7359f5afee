/*
 * Shows a closable card that confirms an urging and doubles as a way to call the person. The
 * parent drives it through the ref handed to `useTextPopup`, and the text that comes back from
 * that hook is taken as a phone number. That one value decides the extra sentence, the icon, the
 * caption of the button and what a press does.
 */
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { Picture as ApprovalPicture } from '@/assets/approval'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { GradientButton } from '@/component/base/GradientButton'
import { Text } from '@/component/base/Text'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { useTextPopup } from '@/component/popup/useTextPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { dial } from '@/platform/dial'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'

interface UrgeSuccessPopupProps {
  ref?: Ref<TextPopupHandle>
  /**
   * The defaults below step in only when these two are left out; an empty string is shown as it
   * is.
   */
  title?: string
  message?: string
}

/** Tells that somebody was urged. Shown with a phone number, it offers to call. */
export function UrgeSuccessPopup({
  ref,
  title = '催办成功',
  message = '已通知审批人尽快处理你的单据，请耐心等待',
}: UrgeSuccessPopupProps) {
  // An empty `phone` is the plain case: the button then reads "知道了" and merely closes the card.
  const { popup, text: phone, hide } = useTextPopup(ref)
  const { width } = useWindowDimensions()
  // The button shows the number masked by `Tool.maskedPhone`, but `dial` gets the full one.
  const press = () => {
    hide()
    // `phone` belongs to the render that made this handler, so hiding first can't take it away.
    if (phone) void dial(phone)
  }
  // The card keeps 100 less than the window: at a width of 390 it is 290 wide.
  return (
    <Popup ref={popup} {...popupRules.UrgeSuccessPopup}>
      <ClosableCard width={width - 100} close={hide}>
        <Picture name="submit_success" width={60} style={styles.mark} />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>
          {message}
          {phone ? '\n你还可以点击下方按钮直接与审批人联系' : ''}
        </Text>
        <GradientButton
          title={phone ? Tool.maskedPhone(phone) : '知道了'}
          icon={phone ? <ApprovalPicture name="urge_phone" width={18} /> : null}
          onPress={press}
          style={styles.button}
        />
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  mark: { marginTop: 36 },
  title: { ...bold, marginTop: 18, fontSize: 18, color: Color.rowText },
  text: { margin: 20, fontSize: 14, lineHeight: 22, textAlign: 'center', color: Color.quietGray },
  button: { marginBottom: 28 },
})
