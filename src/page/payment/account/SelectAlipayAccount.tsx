/*
 * Lets the user type an Alipay account or tap one that was found, and gives it to the caller
 * through getAlipayAccount. Both ways end in pick, but a typed account must first pass the checks
 * in confirm, while a found one is handed over as it is.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import type { PaymentRoutes } from '../routes'
import { alipayAccount } from './alipayAccount'

/** Takes a typed Alipay account, or one of those that were found for the payee's name. */
export function SelectAlipayAccount() {
  const [, screen] = useScreen<{ typed: string }, PaymentRoutes['SelectAlipayAccount']>({ typed: '' })
  // Without found accounts the array is empty, and both the heading and the rows are left out.
  const { accountArray = [], getAlipayAccount } = screen.params
  const pick = (accountNo: string) => {
    getAlipayAccount(accountNo)
    screen.navigation.goBack()
  }
  const confirm = () => {
    const { typed } = screen.state
    // What is handed on is the cleaned account and not the typed text: "+86 138-0000 0001" becomes
    // "13800000001".
    const account = alipayAccount(typed)
    const isRight = passes([
      [Tool.isEmptyString(typed), '请输入支付宝账号'],
      [!account, '支付宝账号格式不合法'],
    ])
    // The second condition also tells the type checker that account is not undefined, which the
    // result of passes cannot do.
    if (isRight && account) pick(account)
  }
  return (
    <Page title="选择支付宝账号" scrolls bottom={<WideButton title="确定" onPress={confirm} />}>
      <TextInputRow
        name="手动输入"
        placeHolder="请输入支付宝账号"
        onChangeText={(typed) => screen.setState({ typed })}
      />
      {accountArray.length > 0 && <Text style={styles.heading}>或选择以下账号</Text>}
      {accountArray.map(({ id, accountNo, owner }) => (
        <FormRow key={id} name={accountNo} value={owner} isArrow edit={() => pick(accountNo)} />
      ))}
    </Page>
  )
}

const styles = StyleSheet.create({
  heading: { paddingTop: 18, paddingBottom: 8, paddingHorizontal: 21, fontSize: 13, color: Color.quietGray },
})
