/*
 * One form that adds or edits a bank card and sends it to the service. As in the Alipay form,
 * `contactItem` chooses between the contact's and the user's actions, and `item` between changing
 * and creating. The first state joins the account draft with the place of the bank, and `confirm`
 * turns both into one body.
 */
import { ContactAccountActions, MineAccountActions } from '@/page/payment/account/AccountActions'
import { bankPlaceFields, bankPlaceOf, noBankPlace } from '@/page/payment/account/bankPlace'
import { BankPlaceRows } from '@/page/payment/account/BankPlaceRows'
import { useScreen } from '@/screen/useScreen'
import { pattern } from '@/service/pattern'
import { Tool } from '@/service/Tool'
import { AccountFormPage, draftOf } from './AccountFormPage'
import { AccountInputRow } from './AccountInputRow'
import type { AccountFormParams } from './routes'

/** Adds or edits a bank card: a contact's, or the user's own. */
function CardForm() {
  // Without an `item` the bank fields start from `noBankPlace`, so the state has the same parts
  // when adding and when editing.
  const [{ name, account, bankCity, bank, subBank }, screen] = useScreen((params: AccountFormParams) => ({
    ...draftOf(params),
    ...(params.item ? bankPlaceOf(params.item) : noBankPlace),
  }))
  const { contactItem, item } = screen.params
  const actions = contactItem ? ContactAccountActions : MineAccountActions
  const confirm = () => {
    const { name, account, isDefault } = screen.state
    // The bank fields are spread last, so they would win over a field of the same name above them.
    const typed = {
      contactId: contactItem?.id,
      accountName: name,
      accountNo: account,
      isDefault,
      ...bankPlaceFields(screen.state),
    }
    screen.dispatch(item ? actions.modifyBankAccount(item.id, typed, screen) : actions.createBankAccount(typed, screen))
  }
  // `isComplete` needs a name, a valid card number and all three parts of the bank. Spaces are
  // removed before the number is stored: "6222 0212" becomes "62220212", so the check and the
  // request see digits without gaps.
  return (
    <AccountFormPage
      screen={screen}
      title={item ? '编辑银行账户' : '添加银行账户'}
      own={!contactItem}
      holder="开户全称："
      confirmText="确认"
      isComplete={!Tool.isEmptyString(name) && pattern.validBankAccount(account) && !!bankCity && !!bank && !!subBank}
      confirm={confirm}
    >
      <AccountInputRow
        name="银行卡号："
        placeHolder="请输入银行卡卡号"
        keyboardType="number-pad"
        value={account}
        onChangeText={(text) => screen.setState({ account: text.replace(/\s/g, '') })}
      />
      <BankPlaceRows screen={screen} names={['开户银行', '开户行支行']} keepsBank />
    </AccountFormPage>
  )
}

/**
 * Four routes open the same form; their params alone tell it what to do.
 */
export const NewBankAccount = CardForm
export const EditBankAccount = CardForm
export const NewContractBank = CardForm
export const EditContactBank = CardForm
