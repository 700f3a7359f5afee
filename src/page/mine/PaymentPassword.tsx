/*
 * Replaces the pay password, proven by a code sent to the user's phone. The user asks for the
 * code, which brings a countdown on its button, then fills in three fields of six characters each.
 * The main button opens up once all three are full, and save compares the two passwords before
 * resetPayPassword sends the first one with the code.
 */
import { StyleSheet } from 'react-native'
import { TextButton } from '@/component/base/TextButton'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { useCountDown } from '@/page/login/useCountDown'
import { getPayPasswordSmsCode, resetPayPassword } from '@/page/payment/account/PayPasswordActions'
import { passes, useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import { PasswordRow } from './PasswordRow'

/**
 * Shared by both passwords and the code; the limit of 6 matches the length that isComplete asks
 * for.
 */
const six = { keyboardType: 'number-pad', maxLength: 6 } as const

/** Sets another pay password, with a code that goes to the user's phone. */
export function PaymentPassword() {
  const [{ password1, password2, smsCode }, screen] = useScreen({ password1: '', password2: '', smsCode: '' })
  const { phone = '' } = useUser()
  const { left, start } = useCountDown(60)
  // Looks at lengths alone: one field with five characters keeps the button disabled, while 123456
  // and 123457 enable it and are told apart in save.
  const isComplete = [password1, password2, smsCode].every(({ length }) => length === 6)
  // The countdown is not started here but handed over, so the action decides when it begins.
  const askCode = () => screen.dispatch(getPayPasswordSmsCode(phone, { _startCountDown: start }))
  const save = useOnce(async () => {
    const { password1, password2, smsCode } = screen.state
    if (passes([[password1 !== password2, '两次密码输入不一致']]))
      await screen.dispatch(resetPayPassword(smsCode, password1, screen))
  })
  return (
    <Page title="修改支付密码" white scrolls bottom={<WideButton title="确定" disabled={!isComplete} onPress={save} />}>
      <PasswordRow
        {...six}
        name="新密码"
        placeHolder="请输入新密码"
        value={password1}
        onChangeText={(password1) => screen.setState({ password1 })}
      />
      <PasswordRow
        {...six}
        name="确认密码"
        placeHolder="请确认新密码"
        value={password2}
        onChangeText={(password2) => screen.setState({ password2 })}
      />
      <FormRow name="手机号" value={phone} />
      <PasswordRow
        {...six}
        name="短信验证码"
        placeHolder="请输入验证码"
        isSecret={false}
        value={smsCode}
        onChangeText={(smsCode) => screen.setState({ smsCode })}
      >
        <TextButton
          title={left ? `重新获取(${left}s)` : '获取验证码'}
          disabled={left > 0}
          onPress={askCode}
          bgStyle={styles.button}
          textStyle={[styles.code, left > 0 && styles.waiting]}
        />
      </PasswordRow>
    </Page>
  )
}

/**
 * waiting holds just a colour: it follows code in the style array, and the later entry wins while
 * seconds are left.
 */
const styles = StyleSheet.create({
  button: { height: 44, marginLeft: 12 },
  code: { fontSize: 14, color: Color.themeColor },
  waiting: { color: Color.quietGray },
})
