/*
 * Asks for a payment channel and passes the accounts received on opening to the handler of the
 * chosen one. Both buttons are real choices: the card's cancel slot leads to `otherPay`, its
 * confirm slot to `fenvoraPay`.
 */
import { useRef } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { DialogCard, DialogTitle } from '@/component/popup/DialogCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import type { CashAccount } from '@/service/endpoints/userApi'
import type { AccountPopupHandle } from './AccountPopups'

interface PayMethodPopupProps {
  ref?: Ref<AccountPopupHandle>
  otherPay: (accounts: readonly CashAccount[]) => void
  fenvoraPay: (accounts: readonly CashAccount[]) => void
}

/** Asks whether an order is paid through the app's own channel. */
export function PayMethodPopup({ ref, otherPay, fenvoraPay }: PayMethodPopupProps) {
  // A ref is enough, because nothing drawn here depends on the accounts; they are only read when a
  // button is pressed.
  const accounts = useRef<readonly CashAccount[]>([])
  const { popup, hide } = usePopup(ref, (given) => {
    accounts.current = given
  })
  // Runs while rendering and returns the press handler, so `accounts.current` is read at the press
  // and not at the render.
  const choose = (way: typeof otherPay) => () => {
    hide()
    way(accounts.current)
  }
  return (
    <Popup ref={popup} {...popupRules.PayMethodPopup}>
      <DialogCard
        cancelTitle="其他支付渠道"
        confirmTitle="Fenvora支付"
        style={styles.card}
        cancel={choose(otherPay)}
        confirm={choose(fenvoraPay)}
      >
        <DialogTitle>请选择支付方式</DialogTitle>
        <View style={styles.space} />
      </DialogCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 40 },
  space: { height: 16 },
})
