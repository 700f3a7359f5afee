/*
 * Builds three dialogs on one shared popup that asks for an account and a text: a fee for paying
 * or collecting through other channels, a password for the app's own channel. The caller opens a
 * dialog through its ref with the accounts. The first account is chosen at once, the wheel can
 * change it, and confirming hands its id and the text to `done`.
 */
import { useRef, useState } from 'react'
import type { ComponentProps, Ref } from 'react'
import { StyleSheet } from 'react-native'
import { endEditing } from '@/component/base/editing'
import { DialogCard, DialogTitle } from '@/component/popup/DialogCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { RecordWheel } from '@/component/wheel/RecordWheel'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import type { Id } from '@/service/ApiReply'
import type { CashAccount } from '@/service/endpoints/userApi'
import { Tool } from '@/service/Tool'

export interface AccountPopupHandle {
  /** Opens on the first of these accounts, without what was typed before. */
  show(accounts: readonly CashAccount[]): void
  hide(): void
}

interface AccountPopupProps {
  ref?: Ref<AccountPopupHandle>
  title: string
  accountName: string
  /** What has to be typed beside the choice of an account. */
  input: Pick<ComponentProps<typeof TextInputRow>, 'name' | 'placeHolder' | 'keyboardType' | 'maxNum' | 'isSecret'>
  confirmTitle?: string
  /**
   * Called once the popup has been told to hide. The text isn't empty and arrives as typed: a fee
   * of 12.5 is the string "12.5".
   */
  done: (accountId: Id, typed: string) => void
}

/** Asks for one of the company's accounts and for one text. */
function AccountPopup({ ref, title, accountName, input, confirmTitle, done }: AccountPopupProps) {
  const wheel = useRef<RecordWheelHandle<CashAccount>>(null)
  // Typing changes nothing else on the screen, so the text sits in a ref and causes no render with
  // each key. The account is drawn in its row and has to be state.
  const typed = useRef('')
  const [{ accounts, account }, setState] = useState<Held>({ accounts: [] })
  // Starts each showing afresh, so that neither a fee nor a password typed for an earlier payment
  // is sent again. With an empty list `accounts[0]` is undefined and the row shows no name.
  const { popup, hide } = usePopup(ref, (accounts) => {
    typed.current = ''
    setState({ accounts, account: accounts[0] })
  })
  const confirm = () => {
    endEditing()
    // Without a text the popup stays open, and the field's own placeholder serves as the message:
    // a missing fee gives '请输入手续费'.
    if (Tool.isEmptyString(typed.current)) return Tool.showToast(input.placeHolder ?? '')
    hide()
    // `account` is undefined if the popup was shown without accounts; there is no id to pass on
    // then, so `done` isn't called.
    if (account) done(account.id, typed.current)
  }
  return (
    <Popup ref={popup} {...popupRules.OrderAccountPopup} name={title}>
      <DialogCard cancel={hide} confirm={confirm} confirmTitle={confirmTitle} style={styles.card}>
        <DialogTitle>{title}</DialogTitle>
        <FormRow
          name={accountName}
          isRequest
          isArrow
          value={account?.name}
          edit={() => wheel.current?.show(accounts)}
        />
        <TextInputRow
          {...input}
          isRequest
          isNoTip
          onChangeText={(text) => {
            typed.current = text
          }}
        />
      </DialogCard>
      <RecordWheel
        ref={wheel}
        text={({ name }) => name}
        choose={(account) => setState((held) => ({ ...held, account }))}
      />
    </Popup>
  )
}

/**
 * The whole list is kept beside the choice because the wheel is opened with it later. Choosing in
 * the wheel replaces `account` and leaves the list alone.
 */
interface Held {
  accounts: readonly CashAccount[]
  account?: CashAccount
}

/**
 * `as const` keeps 'decimal-pad' a literal, which the input's `keyboardType` demands; as a plain
 * string it would not fit. This keyboard offers a decimal separator for amounts with a fraction.
 */
const fee = { name: '手续费', placeHolder: '请输入手续费', keyboardType: 'decimal-pad', maxNum: 20 } as const
/**
 * A password has digits alone, so 'number-pad' does without the separator.
 */
const password = {
  name: '支付密码',
  placeHolder: '请输入支付密码',
  keyboardType: 'number-pad',
  maxNum: 6,
  isSecret: true,
} as const

interface OtherChannelProps {
  ref?: Ref<AccountPopupHandle>
  otherChannelPay: (accountId: Id, fee: string) => void
}

export const OtherChannelPayPopup = ({ ref, otherChannelPay }: OtherChannelProps) => (
  <AccountPopup ref={ref} title="其他渠道支付" accountName="付款账户" input={fee} done={otherChannelPay} />
)

/**
 * Has the same props as the popup for paying and differs in title and account label, so one
 * handler can serve both.
 */
export const OtherChannelGainPopup = ({ ref, otherChannelPay }: OtherChannelProps) => (
  <AccountPopup ref={ref} title="其他渠道收款" accountName="收款账户" input={fee} done={otherChannelPay} />
)

interface OrderPayPopupProps {
  ref?: Ref<AccountPopupHandle>
  toFVRChannelPay: (accountId: Id, password: string) => void
}

/**
 * The typed text is the password here; it reaches `toFVRChannelPay` as the second argument, after
 * the account's id.
 */
export const OrderPayPopup = ({ ref, toFVRChannelPay }: OrderPayPopupProps) => (
  <AccountPopup
    ref={ref}
    title="为订单付款"
    accountName="付款账户"
    input={password}
    confirmTitle="支付"
    done={toFVRChannelPay}
  />
)

const styles = StyleSheet.create({
  card: { marginHorizontal: 30 },
})
