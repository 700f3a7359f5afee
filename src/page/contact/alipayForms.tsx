/*
 * One form that adds or edits an Alipay account and sends it to the service. The route params
 * decide its two sides: `contactItem` chooses whose actions are used, and `item` chooses between
 * changing and creating. Typing writes to the screen state, and `confirm` reads it, checks the
 * account and dispatches the action.
 */
import { betweenWords, TextInputRow } from '@/component/row/TextInputRow'
import { ContactAccountActions, MineAccountActions } from '@/page/payment/account/AccountActions'
import { alipayAccount } from '@/page/payment/account/alipayAccount'
import { useScreen } from '@/screen/useScreen'
import { Tool } from '@/service/Tool'
import { AccountFormPage, draftOf } from './AccountFormPage'

/** Adds or edits an Alipay account: a contact's, or the user's own. */
function AlipayForm() {
  const [{ name, account }, screen] = useScreen(draftOf)
  const { contactItem, item } = screen.params
  const actions = contactItem ? ContactAccountActions : MineAccountActions
  // The values come from `screen.state` when the button is pressed, not from the render's
  // variables of the same names.
  const confirm = () => {
    const { name, account, isDefault } = screen.state
    // What `alipayAccount` returns is sent, not the typed text; an empty result stops here with a
    // toast and nothing is dispatched.
    const accountNo = alipayAccount(account)
    if (!accountNo) return Tool.showToast('支付宝账号格式不合法')
    // A counterparty's name and one that was kept stay as they are.
    const accountName = contactItem || item ? name : betweenWords(name)
    // `contactId` is undefined for the user's own account.
    const typed = { contactId: contactItem?.id, accountName, accountNo, isDefault }
    screen.dispatch(
      item ? actions.modifyAlipayAccount(item.id, typed, screen) : actions.creacteAlipayAccount(typed, screen),
    )
  }
  // The limit of 30 applies to a contact's account only; without `contactItem`, `maxNum` is
  // undefined.
  return (
    <AccountFormPage
      screen={screen}
      title={item ? '编辑支付宝账户' : '添加支付宝账户'}
      own={!contactItem}
      holder="全称："
      confirmText={item ? '确认' : '添加账户'}
      isComplete={!Tool.isEmptyString(name) && !Tool.isEmptyString(account)}
      confirm={confirm}
    >
      <TextInputRow
        name="账号："
        placeHolder="请输入支付宝账号"
        maxNum={contactItem && 30}
        defaultValue={account}
        onChangeText={(account) => screen.setState({ account })}
      />
    </AccountFormPage>
  )
}

export const NewAlipayAccount = AlipayForm
export const EditAlipayAccount = AlipayForm
export const NewContactAlipay = AlipayForm
export const EditContactAlipay = AlipayForm
