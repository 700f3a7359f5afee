/*
 * Takes a new pay password twice and hands it to `setPassword` once both entries are long enough
 * and equal. The inputs write into a ref, which `confirm` reads and the callback given to
 * `usePopup` clears. A failed check shows its toast and leaves the popup open with the entries
 * kept.
 */
import { useRef } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { endEditing } from '@/component/base/editing'
import { Text } from '@/component/base/Text'
import { DialogCard, DialogTitle } from '@/component/popup/DialogCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { TextInputRow } from '@/component/row/TextInputRow'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'

interface SetPayPasswordPopupProps {
  ref?: Ref<PopupHandle>
  setPassword: (password: string) => void
}

/**
 * Serves as the inputs' maximum and as the minimum in `confirm`, so the two limits can't drift
 * apart.
 */
const length = 6
const digits = { maxNum: length, isNoTip: true, isRequest: true, isSecret: true, keyboardType: 'number-pad' } as const

/** Asks twice for somebody's first pay password. */
export function SetPayPasswordPopup({ ref, setPassword }: SetPayPasswordPopupProps) {
  // Typing changes the ref without a new render, as nothing drawn here shows the entries.
  const entries = useRef({ first: '', second: '' })
  const { popup, hide } = usePopup(ref, () => {
    entries.current = { first: '', second: '' }
  })
  const confirm = () => {
    endEditing()
    const { first, second } = entries.current
    // The checks run from the first field to the second, so the toast names the earliest problem:
    // 12345 fails here whatever the second field holds, while 123456 with 123465 gets as far as
    // the comparison.
    if (first.length < length) return Tool.showToast('请输入6位纯数字支付密码')
    if (second.length < length) return Tool.showToast('请再次输入支付密码')
    if (first !== second) return Tool.showToast('两次密码输入不一致')
    hide()
    // Either entry would do, since they are equal by now.
    setPassword(second)
  }
  return (
    <Popup ref={popup} {...popupRules.SetPayPasswordPopup}>
      <DialogCard cancel={hide} confirm={confirm} confirmTitle="下一步" style={styles.card}>
        <DialogTitle>设置支付密码</DialogTitle>
        <Text style={styles.note}>在您第一次使用Fenvora支付之前,您需要设置支付密码</Text>
        <TextInputRow
          {...digits}
          name="支付密码"
          placeHolder="请输入6位纯数字"
          onChangeText={(text) => {
            entries.current.first = text
          }}
        />
        <TextInputRow
          {...digits}
          name="确认密码"
          placeHolder="再次输入支付密码"
          onChangeText={(text) => {
            entries.current.second = text
          }}
        />
      </DialogCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 30 },
  note: { marginHorizontal: 20, marginBottom: 8, fontSize: 13, lineHeight: 20, color: Color.quietGray },
})
