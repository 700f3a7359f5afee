/*
 * Lets the user pick one account and hands it to the caller on confirmation. The caller shows the
 * popup through its ref with the list of accounts; usePopup gives that list to setAccounts, and a
 * press on the row passes it on to the wheel. The wheel reports its choice back into the state
 * that confirm reads.
 */
import { useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { DialogCard } from '@/component/popup/DialogCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { FormRow } from '@/component/row/FormRow'
import { AccountWheelPicker } from '@/component/wheel/AccountWheelPicker'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import { Color } from '@/service/Color'
import type { CashAccount } from '@/service/endpoints/userApi'
import { Tool } from '@/service/Tool'

interface RepaymentConfirmPopupProps {
  /**
   * The handle type is that of a record wheel, so the popup is shown with a list of accounts just
   * like the wheel inside it.
   */
  ref?: Ref<RecordWheelHandle<CashAccount>>
  confirmRepayment: (account: CashAccount) => void
}

/** Asks on which of the company's accounts the money came in. It opens again with the account chosen before. */
export function RepaymentConfirmPopup({ ref, confirmRepayment }: RepaymentConfirmPopupProps) {
  const wheel = useRef<RecordWheelHandle<CashAccount>>(null)
  const [accounts, setAccounts] = useState<readonly CashAccount[]>([])
  const [account, setAccount] = useState<CashAccount>()
  const { popup, hide } = usePopup(ref, setAccounts)
  const confirm = () => {
    // Nothing chosen yet: the message appears and the popup stays open for a choice.
    if (!account) return Tool.showToast('请选择账户')
    hide()
    confirmRepayment(account)
  }
  return (
    <Popup ref={popup} {...popupRules.RepaymentConfirmPopup}>
      <DialogCard cancel={hide} confirm={confirm} style={styles.card}>
        <Text style={styles.text}>请在确实收到归还的款项之后，选择归属账户并点击确认。</Text>
        <FormRow
          name="归属账户"
          isArrow
          value={account?.name}
          placeHolder="请选择"
          edit={() => wheel.current?.show(accounts)}
        />
      </DialogCard>
      <AccountWheelPicker ref={wheel} selectAccount={setAccount} />
    </Popup>
  )
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 40 },
  text: { marginHorizontal: 20, marginVertical: 24, fontSize: 15, lineHeight: 22, color: Color.rowText },
})
