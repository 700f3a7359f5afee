/*
 * Collects a password in local state and hands it to `toFVRPay` once the user confirms. The
 * callback given to `usePopup` empties the state, so that an earlier entry isn't carried over.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { WideButton } from '@/component/base/WideButton'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { DialogTitle } from '@/component/popup/DialogCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { CodeCells } from '@/component/row/CodeCells'
import { Tool } from '@/service/Tool'

interface PayPasswordPopupProps {
  ref?: Ref<PopupHandle>
  toFVRPay: (password: string) => void
}

/** Takes the pay password. The service judges it. */
export function PayPasswordPopup({ ref, toFVRPay }: PayPasswordPopupProps) {
  const [password, setPassword] = useState('')
  const { popup, hide } = usePopup(ref, () => setPassword(''))
  // Only an empty entry is stopped here. Three characters, for example, pass on to `toFVRPay`
  // although the cells are laid out for six.
  const confirm = () => {
    if (!password) return Tool.showToast('请输入支付密码')
    // The popup hides before the payment starts. `password` is the value of this render, so a
    // later reset of the state can't change what is handed over.
    hide()
    toFVRPay(password)
  }
  return (
    <Popup ref={popup} {...popupRules.PayPasswordPopup}>
      <ClosableCard width={300} close={hide}>
        <DialogTitle>请输入支付密码</DialogTitle>
        <CodeCells name="支付密码" isSecret length={6} text={password} onChangeText={setPassword} />
        <View style={styles.foot}>
          <WideButton title="确定" onPress={confirm} />
        </View>
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  foot: { alignSelf: 'stretch', flexDirection: 'row', marginVertical: 14, marginHorizontal: 5 },
})
