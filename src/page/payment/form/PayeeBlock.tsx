/*
 * Lets a form choose between the user and a contact as payee, then the way of paying and the
 * account for it. A change of payee first writes the new payee to the screen's state and then asks
 * for the default accounts of whoever stands there. Account lists open as pages of their own and
 * answer through callbacks, which count as long as the payee is still the one they were opened
 * for. With a payee fixed by detailDefaultPerson, two rows without an edit handler take the place
 * of all this.
 */
import { useRef } from 'react'
import { FormRow } from '@/component/row/FormRow'
import { PayeeSelfSwitch } from '@/component/row/PayeeSelfSwitch'
import { PayTypePicker } from '@/component/row/PayTypePicker'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import { ContactAccountActions, MineAccountActions } from '../account/AccountActions'
import { useAccountChanges } from '../account/useAccountChanges'
import { isSamePayee, paidTo, payAgain, payContact, payUser, toAlipay, toCard } from './payee'
import type { PayeePick } from './payee'

type PayeeForm = Pick<Screen<PayeePick>, 'state' | 'setState' | 'navigation' | 'dispatch'>

interface PayeeBlockProps {
  screen: PayeeForm
  /** What the payee is called: "收款方", "借支人" … */
  title: string
}

/** The rows of a form that say who gets the money, how, and on which account. */
export function PayeeBlock({ screen, title }: PayeeBlockProps) {
  useAccountChanges(screen)
  const before = useRef<PayeePick>(undefined)
  const { selectSelf, name, payType, detailDefaultPerson } = screen.state
  const { payeeAccount } = paidTo(screen.state)
  // The hooks have to stay above this return: React needs the same hooks on every render, and the
  // flag can change while the form is open.
  if (detailDefaultPerson) {
    return (
      <>
        <FormRow name="收款方" value={name} />
        <FormRow name="收款账号" value={payeeAccount} />
      </>
    )
  }

  /** The accounts of the last payee go at once: those of the new one may be long in coming. */
  const pay = (payee: Partial<PayeePick>) => {
    screen.setState(payee)
    // Read again after setState, since the lookup must go by the new payee and the values of the
    // render are still those of the old one. Somebody without an id gets no lookup.
    const { selectSelf, contactItem } = screen.state
    if (selectSelf) screen.dispatch(MineAccountActions.getMineDefaultAccount(screen))
    else if (contactItem?.id) screen.dispatch(ContactAccountActions.getContactDefaultAccount(contactItem.id, screen))
  }
  const choose = (self: boolean) => {
    const { state } = screen
    // A tap on the side already chosen must stop here, or it would empty the accounts and ask for
    // them again.
    if (self === state.selectSelf) return
    // Kept before payUser empties the accounts. payAgain draws on it when there is no contact to
    // look up: a payee known by name alone gets name and accounts back from here.
    if (self) before.current = state
    pay(self ? payUser() : payAgain(state, before.current))
  }
  const chooseContact = () =>
    screen.navigation.navigate('ContactsPage', { selectContact: (contact) => pay(payContact(contact)) })
  const account = { isRequest: true, isArrow: true, edit: () => openAccounts(screen) }
  return (
    <>
      <PayeeSelfSwitch title={title} isSelf={selectSelf} selectSelf={choose} />
      {!selectSelf && <FormRow name="姓名" isRequest isArrow value={name} edit={chooseContact} />}
      <PayTypePicker tradeType={payType} selectPayType={(payType) => screen.setState({ payType })} />
      {payType === Constants.ALIPAY && <FormRow name="支付宝账号" value={payeeAccount} {...account} />}
      {payType === Constants.BANK && <FormRow name="收款卡号" value={Tool.formatBankNo(payeeAccount)} {...account} />}
    </>
  )
}

/** Opens the payee's accounts of the chosen kind, to pick one. */
function openAccounts(form: PayeeForm) {
  // A snapshot from the moment the list opens; take compares it with form.state, read when the
  // answer arrives.
  const { state: asked, navigation } = form
  const { selectSelf, contactItem, payType } = asked
  const { id, name = '' } = contactItem ?? {}
  const chosen = paidTo(asked).payeeAccount
  if (!selectSelf && !id) return Tool.showToast('请先选择联系人')
  // The lists of a contact need to know whose accounts to show; those of the user get no owner.
  const owner = selectSelf || !id ? {} : { contactItem: { id, name } }
  // The form may still take a tap while the list slides over it.
  const take = (account: Partial<PayeePick>) => {
    if (isSamePayee(asked, form.state)) form.setState(account)
  }
  if (payType === Constants.ALIPAY) {
    navigation.navigate(selectSelf ? 'MineAplipayAccountList' : 'ContactAlipayList', {
      ...owner,
      chosen,
      getAlipayAccount: (account) => take(toAlipay(account)),
    })
  } else {
    navigation.navigate(selectSelf ? 'MineBankAccountList' : 'ContactBankList', {
      ...owner,
      chosen,
      getBankAccount: (id, accountNo, bank, subBranch, province, city) =>
        take(toCard({ id, accountNo, bank, subBranch, province, city })),
    })
  }
}
