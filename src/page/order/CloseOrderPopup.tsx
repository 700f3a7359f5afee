/*
 * Asks for a reason and reports it to `refusePay` once there is one. The text area writes each
 * change into state, and the callback given to usePopup empties it for the next showing.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { endEditing } from '@/component/base/editing'
import { DialogCard, DialogTitle } from '@/component/popup/DialogCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { Tool } from '@/service/Tool'

interface CloseOrderPopupProps {
  ref?: Ref<PopupHandle>
  refusePay: (reason: string) => void
}

/** Asks why an order will not be paid. Every showing begins without a reason. */
export function CloseOrderPopup({ ref, refusePay }: CloseOrderPopupProps) {
  // State instead of a ref, because the text area gets the value back as its `defaultValue`, and
  // emptying it has to reach the screen.
  const [reason, setReason] = useState('')
  const { popup, hide } = usePopup(ref, () => setReason(''))
  // An empty reason brings a toast and leaves the popup open, so the user can go on typing.
  // Otherwise the popup hides before `refusePay` runs and doesn't wait for the outcome; should the
  // call fail, the reason has to be typed again.
  const confirm = () => {
    endEditing()
    if (Tool.isEmptyString(reason)) return Tool.showToast('请输入原因')
    hide()
    refusePay(reason)
  }
  return (
    <Popup ref={popup} {...popupRules.CloseOrderPopup}>
      <DialogCard cancel={hide} confirm={confirm} style={styles.card}>
        <DialogTitle>关闭订单</DialogTitle>
        <TextAreaRow
          name="原因"
          isRequest
          placeHolder="请输入拒绝原因"
          defaultValue={reason}
          onChangeText={setReason}
        />
      </DialogCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: '80%' },
})
