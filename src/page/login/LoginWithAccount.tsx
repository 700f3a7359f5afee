/*
 * Logs in with a phone number and a password, and starts the password reset from the same form.
 * The fields begin empty and are filled from the credentials that `loginWithAccount` kept, unless
 * typing came first. Both actions read the current `screen.state` when they run and hand the
 * screen to the thunk, which does the navigating.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/login'
import { TextButton } from '@/component/base/TextButton'
import { Page } from '@/component/page/Page'
import { useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import { keptCredentials } from './keptCredentials'
import type { AccountCredential } from './keptCredentials'
import { loginWithAccount } from './LoginActions'
import { LoginCard } from './LoginCard'
import { LoginInputRow } from './LoginInputRow'
import { getMessageWithResetPassword } from './ResetPasswordActions'
import { SubmitButton } from './SubmitButton'

/**
 * Also serves as the mark of an untouched form: the page compares its state with this very object,
 * so a fresh literal with the same empty fields would not match.
 */
const nothing: AccountCredential = { account: '', password: '' }
const isReady = ({ account, password }: AccountCredential) =>
  !Tool.isEmptyString(account) && !Tool.isEmptyString(password)

export function LoginWithAccount() {
  // The stored login is read asynchronously, so the page is already usable while it loads. The
  // identity check after the wait keeps late credentials from overwriting typed text.
  const [{ account, password }, screen] = useScreen(nothing, async (opened) => {
    const known = await keptCredentials.read<AccountCredential>(Constants.Key_Login_Account)
    // Whoever has begun to type by then goes on.
    if (known && opened.state === nothing) opened.setState(known)
  })
  // Checks `isReady` again because the keyboard's done key on the password row calls this
  // directly, whatever the button shows. The empty captcha belongs to a first attempt; an account
  // that wants a code is led on to `MessageAuthed`.
  const login = useOnce(async () => {
    const { account, password } = screen.state
    if (isReady(screen.state)) await screen.dispatch(loginWithAccount(account, password, Constants.LOGIN, '', screen))
  })
  // Needs the account field alone, and it must be a phone number since the reset code goes out by
  // SMS.
  const forgotten = useOnce(async () => {
    const { account } = screen.state
    if (Tool.isPhoneNumber(account)) await screen.dispatch(getMessageWithResetPassword(account, screen))
    else Tool.showToast('请输入正确的手机号')
  })
  return (
    <Page title="账号密码登录" white scrolls>
      <Picture name="logo" width={72} style={styles.logo} />
      <LoginCard>
        <LoginInputRow
          title="账号"
          placeholder="手机号"
          keyboardType="number-pad"
          defaultValue={account}
          onChangeText={(text) => screen.setState({ account: Tool.barePhone(text) })}
        />
        <LoginInputRow
          title="密码"
          placeholder="请输入登录密码"
          secureTextEntry
          defaultValue={password}
          onChangeText={(password) => screen.setState({ password })}
          onSubmitEditing={login}
          noBottonLine
        />
      </LoginCard>
      <TextButton title="忘记密码" onPress={forgotten} bgStyle={styles.forgotten} textStyle={styles.forgottenTitle} />
      <SubmitButton title="进入Fenvora" ready={isReady({ account, password })} onPress={login} />
    </Page>
  )
}

/**
 * The negative bottom margin cancels the padding of 15 below the link, which enlarges the touch
 * area without pushing the submit button down.
 */
const styles = StyleSheet.create({
  logo: { alignSelf: 'center', marginTop: 40, marginBottom: 16 },
  forgotten: { alignSelf: 'flex-end', marginRight: 10, marginBottom: -15, padding: 15 },
  forgottenTitle: { fontSize: 14, color: Color.themeColor },
})
