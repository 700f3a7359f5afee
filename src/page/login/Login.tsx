/*
 * Logs the user in to one company by account and password. On opening, the company is taken from
 * the route params or from the kept record, and without either the user is sent to choose one.
 * match stores the company and fills in the credentials kept under its code; it runs again
 * whenever a company is announced by Notify_Match_Account_With_Company. The login button checks
 * what the state holds and dispatches loginWithPassword.
 */
import { useRef } from 'react'
import { KeyboardAvoidingView, ScrollView, StatusBar, StyleSheet, useWindowDimensions } from 'react-native'
import { Picture } from '@/assets/company'
import { bold, medium } from '@/component/base/fonts'
import { Text, TextInput } from '@/component/base/Text'
import type { TextInputHandle } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { passes, useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { GatewayCompany } from '@/service/endpoints/corpListApi'
import { keptRecord } from '@/service/storage'
import { Tool } from '@/service/Tool'
import { loginWithPassword } from './company/CompanyCodeActions'
import { keptCredentials } from './keptCredentials'
import type { CompanyCredential } from './keptCredentials'
import { SubmitButton } from './SubmitButton'

interface LoginState {
  /**
   * Missing until match has run, which is why login has to test for it.
   */
  company?: GatewayCompany
  /**
   * What is typed passes through Tool.barePhone and is cut to 11 characters.
   */
  account: string
  password: string
}
type Given = { companyData?: GatewayCompany }

/** The login to one company, with what was typed there last. */
export function Login() {
  const [{ account, password }, screen] = useScreen<LoginState, Given>({ account: '', password: '' }, open)
  const passwordInput = useRef<TextInputHandle>(null)
  const { width } = useWindowDimensions()
  const selectCompany = () => screen.navigation.navigate('SelectCompany')
  const login = useOnce(async () => {
    const { company, account, password } = screen.state
    // The request needs the company's code, so without a company the press leads to the choice,
    // before any word about the inputs.
    if (!company) return selectCompany()
    // Each pair holds a condition that is true when the input fails, and the message for it. The
    // password is only tested for being empty: one made of blanks goes through.
    const complete = passes([
      [Tool.isEmptyString(account), '手机号不合法'],
      [!password, '请输入密码'],
    ])
    if (complete) await screen.dispatch(loginWithPassword(account, password, company.code, screen))
  })
  // With keyboardShouldPersistTaps set to handled, a press on the login button counts at once
  // while the keyboard is open, instead of just closing it.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <Picture name="login_left_top" width={220} height={180} style={styles.top} />
      <Picture name="login_bottom" width={width} height={110} style={styles.foot} />
      <ScrollView
        role="main"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: Constants.navMargin }}
      >
        <TextButton title="切换公司" onPress={selectCompany} bgStyle={styles.change} textStyle={styles.link} />
        <Picture name="login_logo" width={70} style={styles.logo} />
        <Text style={styles.heading}>欢迎登录Fenvora</Text>
        <TextInput
          value={account}
          onChangeText={(text) => screen.setState({ account: Tool.barePhone(text).slice(0, 11) })}
          onBlur={() => passwordInput.current?.focus()}
          keyboardType="number-pad"
          autoComplete="off"
          placeholder="输入账号"
          placeholderTextColor={Color.paleText}
          style={styles.input}
        />
        <TextInput
          ref={passwordInput}
          value={password}
          onChangeText={(password) => screen.setState({ password })}
          secureTextEntry
          autoComplete="off"
          placeholder="请输入密码"
          placeholderTextColor={Color.paleText}
          onSubmitEditing={login}
          style={styles.input}
        />
        <SubmitButton title="登录" ready onPress={login} style={styles.login} />
        <Text role="link" style={styles.problem} onPress={() => screen.navigation.navigate('LoginProblem')}>
          登录出现问题？<Text style={styles.link}>点击这里</Text>
        </Text>
      </ScrollView>
    </KeyboardAvoidingView>
  )
}

type Opened = Screen<LoginState, Given>

async function open(screen: Opened) {
  // Listening begins before the first await, so a company announced while the record is still
  // being read is not missed.
  screen.listen(Constants.Notify_Match_Account_With_Company, (company) => void match(company, screen))
  // A company from the route goes first, and the kept one is read only without it.
  const company = screen.params.companyData ?? (await keptRecord<GatewayCompany>(Constants.Key_CompanyData))
  if (company) await match(company, screen)
  else screen.navigation.navigate('SelectCompany')
}

/** Fills in what was last typed for this company, unless the user types already. */
async function match(company: GatewayCompany, screen: Opened) {
  screen.setState({ company })
  // Taken after the company is set, so that this change of state is not mistaken for typing.
  const before = screen.state
  // A company without kept credentials gives two empty texts, so those of the company before it
  // don't stay in the inputs.
  const { phone = '', password = '' } = (await keptCredentials.read<CompanyCredential>(company.code)) ?? {}
  // Relies on setState putting a new object into screen.state. If the user typed during the read,
  // the objects differ and the kept values are dropped. The same holds when a second company is
  // matched meanwhile: the first read ends late and can't overwrite the inputs of the second.
  if (screen.state === before) screen.setState({ account: phone, password })
}

/**
 * The two pictures top and foot are out of the layout and come before the ScrollView, so the form
 * scrolls over them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  top: { position: 'absolute', top: 0, left: 0 },
  foot: { position: 'absolute', left: 0, bottom: 0 },
  change: { alignSelf: 'flex-end', padding: 15 },
  link: { ...medium, fontSize: 14, color: Color.themeColor },
  logo: { alignSelf: 'center', marginTop: 70 },
  heading: { ...bold, marginTop: 16, marginBottom: 34, fontSize: 22, textAlign: 'center', color: Color.textBlack },
  input: {
    height: 48,
    marginHorizontal: 25,
    marginBottom: 14,
    paddingVertical: 0,
    paddingHorizontal: 18,
    borderRadius: 24,
    fontSize: 16,
    color: Color.textBlack,
    backgroundColor: '#f3f5fb',
  },
  login: { marginTop: 16 },
  problem: { alignSelf: 'center', padding: 16, fontSize: 14, color: Color.quietGray },
})
