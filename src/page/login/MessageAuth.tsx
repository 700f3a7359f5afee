/*
 * Takes an SMS code and finishes a company login with it. The login data, phone and company code
 * come from the route params and are passed on as they are, together with the typed code. Sending
 * a code and checking it are separate requests; the countdown decides whether the send button or a
 * grey label in its place is shown.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Page } from '@/component/page/Page'
import { CommitInput } from '@/component/row/CommitInput'
import { passes, useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { getSmsCode, loginWithMessageAuth } from './company/CompanyCodeActions'
import { LoginCard } from './LoginCard'
import type { LoginRoutes } from './routes'
import { SubmitButton } from './SubmitButton'
import { useCountDown } from './useCountDown'

/**
 * Seconds between two codes. It is also compared with `left` to tell a countdown that has moved
 * from one still at its full value.
 */
const wait = 60

/** The SMS code that some users need beside their password when they log in with a company's code. */
export function MessageAuth() {
  const [{ code }, screen] = useScreen<{ code: string }, LoginRoutes['MessageAuth']>({ code: '' })
  const { left, start } = useCountDown(wait)
  // The code is requested for the login name, not for the `phone` param. `start` is handed over as
  // a callback, so the action decides when the countdown begins.
  const send = () => screen.dispatch(getSmsCode(screen.params.loginData.loginName, { _startCountDown: start }))
  // An empty code does not reach the service; its length is not checked here.
  const check = useOnce(async () => {
    const { code } = screen.state
    const { phone, loginData, companyCode } = screen.params
    if (passes([[!code, '请输入验证码']]))
      await screen.dispatch(loginWithMessageAuth(loginData, code, phone, companyCode, screen))
  })
  // At 60 seconds left the label reads like the button, at 59 it shows the remaining time, and at
  // 0 the button takes its place. Both use `styles.send`, so the input keeps its width.
  return (
    <Page title="短信验证" scrolls>
      <LoginCard>
        <View style={styles.row}>
          <CommitInput
            value={code}
            onChangeText={(code) => screen.setState({ code })}
            keyboardType="phone-pad"
            autoComplete="one-time-code"
            placeholder="请输入验证码"
            style={styles.input}
          />
          {left > 0 ? (
            <View style={[styles.send, styles.wait]}>
              <Text style={styles.sendText}>{left < wait ? `重新获取(${left}s)` : '获取验证码'}</Text>
            </View>
          ) : (
            <TextButton title="获取验证码" onPress={send} bgStyle={styles.send} textStyle={styles.sendText} />
          )}
        </View>
      </LoginCard>
      <SubmitButton title="认证" ready onPress={check} />
    </Page>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingHorizontal: 15,
  },
  input: { flex: 1, alignSelf: 'stretch', padding: 0, fontSize: 16, color: Color.textBlack },
  send: { width: 116, height: 36, borderRadius: 18, backgroundColor: Color.themeColor },
  wait: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#b9bdc8' },
  sendText: { fontSize: 14, color: 'white' },
})
