/*
 * Two forms, for an Alipay account and for a bank card, that edit an account without sending it to
 * the service. `draftOf` turns the route params into the first state, the input rows write to that
 * state, and `handBack` checks it, gives it to a callback from the params and closes the page. The
 * card form adds the bank and its place to the same draft.
 */
import { TextInputRow } from '@/component/row/TextInputRow'
import { bankPlaceFields, bankPlaceOf, noBankPlace } from '@/page/payment/account/bankPlace'
import { BankPlaceRows } from '@/page/payment/account/BankPlaceRows'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import { pattern } from '@/service/pattern'
import { Tool } from '@/service/Tool'
import { AccountFormPage } from './AccountFormPage'
import type { AccountEditorParams } from './routes'

/**
 * A new account has no `item`, so its number starts empty while the name still comes from the
 * params. `isDefault` stays false here, and `handBack` does not pass it on.
 */
const draftOf = ({ name, item }: AccountEditorParams) => ({
  name,
  account: item?.accountNo ?? '',
  isDefault: false,
})
type Editor = Screen<ReturnType<typeof draftOf>, AccountEditorParams>

/** Hands the account back to the form of the counterparty. Nothing else of a stored account is kept. */
function handBack(
  { state: { name, account }, params, navigation }: Editor,
  accountType: PayeeAccount['accountType'],
  missing: string,
  place: Partial<PayeeAccount> = {},
) {
  // The second tap of a double tap comes when the page is closing.
  if (!navigation.isFocused()) return
  // Each pair holds a condition that stops the form and the text that goes with it. The Alipay
  // form's `isComplete` looks only at the account, so the empty name is tested here.
  const isComplete = passes([
    [Tool.isEmptyString(name), '请输入个人或企业全称'],
    [Tool.isEmptyString(account), missing],
  ])
  if (!isComplete) return
  // An edited account keeps its id and is marked as not deleted: an item with id 7 adds `id: 7,
  // delete: false`. A new one goes out without both keys.
  const { item, contactId, aliPayAccount, bankAccount } = params
  const take = accountType === 'BANK' ? bankAccount : aliPayAccount
  take({
    accountName: name,
    accountNo: account,
    accountType,
    contactId,
    ...place,
    ...(item && { id: item.id, delete: false }),
  })
  // The form below has the account before this page closes.
  navigation.goBack()
}

function AlipayEditor() {
  const [{ account }, screen] = useScreen(draftOf)
  return (
    <AccountFormPage
      screen={screen}
      title={screen.params.item ? '编辑支付宝账户' : '添加支付宝账户'}
      holder="全称："
      confirmText="确认"
      leavesAtOnce
      isComplete={!!account}
      confirm={() => handBack(screen, 'ALIPAY', '请输入支付宝账号')}
    >
      <TextInputRow
        name="账号："
        placeHolder="请输入支付宝账号"
        maxNum={30}
        defaultValue={account}
        onChangeText={(account) => screen.setState({ account })}
      />
    </AccountFormPage>
  )
}

function CardEditor() {
  // The place is spread over the draft, so one state holds the fields of both and `BankPlaceRows`
  // can work on the same screen.
  const [{ name, account, bankCity, bank, subBank }, screen] = useScreen((params: AccountEditorParams) => ({
    ...draftOf(params),
    ...(params.item ? bankPlaceOf(params.item) : noBankPlace),
  }))
  // City, bank and branch must all be filled; one empty value keeps the form incomplete.
  const hasPlace = !!bankCity && !!bank && !!subBank
  return (
    <AccountFormPage
      screen={screen}
      title={screen.params.item ? '编辑银行卡账户' : '添加银行卡账户'}
      holder="开户名称："
      confirmText="确认"
      isComplete={!Tool.isEmptyString(name) && pattern.validBankAccount(account) && hasPlace}
      confirm={() => handBack(screen, 'BANK', '请输入银行账号', bankPlaceFields(screen.state))}
    >
      <TextInputRow
        name="银行卡号："
        placeHolder="请输入银行卡卡号"
        keyboardType="number-pad"
        maxNum={30}
        defaultValue={account}
        onChangeText={(account) => screen.setState({ account })}
      />
      <BankPlaceRows screen={screen} names={['开户银行', '开户行支行']} keepsBank />
    </AccountFormPage>
  )
}

/**
 * Adding and editing share a component under two route names. Whether an account is edited depends
 * on `params.item`, not on the route.
 */
export const AddAliPayAccount = AlipayEditor
export const EditAliPayAccounts = AlipayEditor
export const AddBankAccount = CardEditor
export const EditBankAccounts = CardEditor
