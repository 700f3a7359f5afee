/*
 * Takes a six-digit code and submits it as soon as it is complete, with no button. The route's
 * `type` picks a `Purpose`, which says how the code is submitted, how a new one is requested and
 * where an accepted one leads. `take` runs on every change and uses `sent` and `accepted` to
 * choose between submitting, going on and doing nothing. New route params restart the countdown
 * and clear all three codes.
 */
import { useRoute } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { endEditing } from '@/component/base/editing'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Page } from '@/component/page/Page'
import { CodeCells } from '@/component/row/CodeCells'
import type { Outcome } from '@/screen/ask'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { LoginScreen } from './asking'
import { getMessage, goOnAgain, loginWithAccount, loginWithPhone } from './LoginActions'
import { checkResetCode, getMessageWithResetPassword } from './ResetPasswordActions'
import type { LoginRoutes } from './routes'
import { useCountDown } from './useCountDown'

/**
 * The params count as incomplete or absent, and the page fills the gaps with empty strings to get
 * a `Typed`.
 */
type Given = Partial<LoginRoutes['MessageAuthed']>
type Typed = Required<LoginRoutes['MessageAuthed']>

/** What is done with a complete code, and how another one is sent. */
interface Purpose {
  /**
   * The outcome matters to the caller: `take` uses it to decide whether the same code may go out
   * again.
   */
  submit(typed: Typed, captcha: string, screen: LoginScreen): Thunk<Promise<Outcome>>
  /**
   * Gets no screen, so that a new code can be requested without leaving this page.
   */
  again(typed: Typed): Thunk<Promise<Outcome>>
  /** What an accepted code leads to, when the user comes back or did not get there. */
  goOn(typed: Typed, captcha: string, screen: LoginScreen): Thunk
}

/**
 * Keyed by the `type` param that the sending action puts into the route, so a new kind of code
 * needs an entry here and a navigation that names it.
 */
const purposes: Record<string, Purpose> = {
  [Constants.SMS_LOGIN_PHONE]: {
    submit: ({ phone }, captcha, screen) => loginWithPhone(phone, captcha, screen),
    again: ({ phone }) => getMessage(phone),
    goOn: (typed, _captcha, screen) => goOnAgain('phone', typed, screen),
  },
  [Constants.SMS_LOGIN_ACCOUNT]: {
    submit: ({ phone, password }, captcha, screen) =>
      loginWithAccount(phone, password, Constants.CAPTCHA, captcha, screen),
    // For an account, a new code is requested by another login attempt with an empty captcha.
    // Without a screen `loginWithAccount` skips `goOn`, so the page stays open.
    again: ({ phone, password }) => loginWithAccount(phone, password, Constants.CAPTCHA, ''),
    goOn: (typed, _captcha, screen) => goOnAgain('account', typed, screen),
  },
  [Constants.SMS_RESET_PASSWORK]: {
    submit: ({ phone }, captcha, screen) => checkResetCode(phone, captcha, screen),
    again: ({ phone }) => getMessageWithResetPassword(phone),
    // Unlike the two logins, this needs no kept user data: the phone and the accepted code are all
    // that `ResetPassword` takes.
    goOn:
      ({ phone }, captcha, { navigation }) =>
      () =>
        navigation.navigate('ResetPassword', { phone, captcha }),
  },
}

/**
 * Keeps the first three and the last two digits: 13800000000 becomes 138*****00. Anything that is
 * not a phone number gives an empty string.
 */
const masked = (phone: string) => (Tool.isPhoneNumber(phone) ? `${phone.slice(0, 3)}*****${phone.slice(-2)}` : '')

/** `sent` is the last code that reached the service: it does not go out twice. `accepted` is the one that was right. */
const nothing = { code: '', sent: '', accepted: '' }
const length = 6
const wait = 60

/** Takes the code of every SMS that the login sends. */
export function MessageAuthed() {
  const [{ code }, screen] = useScreen(nothing)
  // Kept as one object because the layout effect depends on its identity. `typed` is rebuilt in
  // each render and would reset the page every time.
  const given = useRoute().params as Given | undefined
  const { type = '', phone = '', password = '' } = given ?? {}
  const typed = { type, phone, password }
  // Undefined for an unknown or absent `type`; then digits are still shown, but nothing is
  // submitted or sent again.
  const purpose = purposes[type]
  const { left, start } = useCountDown(wait)
  // A code that is asked for on an earlier page leads back here when this page is still open.
  useLayoutEffect(() => {
    start()
    screen.setState(nothing)
  }, [given, start, screen])

  // Typing 12345 only updates the cells; the sixth digit submits. An accepted code is also the
  // last one sent, so the `accepted` check has to come before the `sent` check, or retyping it
  // would do nothing.
  const take = async (text: string) => {
    screen.setState({ code: text })
    if (text.length < length || !purpose) return
    if (text === screen.state.accepted) {
      void screen.dispatch(purpose.goOn(typed, text, screen))
      return
    }
    if (text === screen.state.sent) return
    // Recorded before the wait, so another change event with the same text is dropped while the
    // request is running.
    screen.setState({ sent: text })
    endEditing()
    const outcome = await screen.dispatch(purpose.submit(typed, text, screen))
    // After a lost answer the same code may be submitted again, as nobody knows whether it
    // arrived. After other outcomes `sent` stays, and retyping that code makes no second request.
    if (outcome === 'lost') screen.setState({ sent: '' })
    if (outcome === 'done') screen.setState({ accepted: text })
  }
  // The countdown restarts only after the request is done; otherwise the button stays available
  // for another try.
  const sendAgain = async () => {
    if (purpose && (await screen.dispatch(purpose.again(typed))) === 'done') start()
  }

  // At the full 60 seconds neither number nor button is shown; from 59 to 1 the seconds appear,
  // and at 0 the button.
  return (
    <Page title="验证身份" white scrolls>
      <Text style={styles.heading}>验证码已发送至</Text>
      <View style={styles.line}>
        <Text style={styles.phone}>+86 {masked(phone)}</Text>
        {left > 0 && left < wait && <Text style={styles.left}>{left}S</Text>}
        {left === 0 && (
          <TextButton title="重新获取" onPress={sendAgain} bgStyle={styles.again} textStyle={styles.againTitle} />
        )}
      </View>
      <CodeCells name="验证码" length={length} text={code} onChangeText={take} />
    </Page>
  )
}

const styles = StyleSheet.create({
  heading: { ...bold, marginTop: 36, marginHorizontal: 25, fontSize: 24, color: Color.textBlack },
  line: { flexDirection: 'row', alignItems: 'center', height: 48, marginLeft: 25, marginRight: 10 },
  phone: { flex: 1, fontSize: 16, color: Color.quietGray },
  left: { paddingHorizontal: 15, fontSize: 15, color: Color.quietGray },
  again: { height: 48, paddingHorizontal: 15 },
  againTitle: { ...bold, fontSize: 15, color: Color.themeColor },
})
