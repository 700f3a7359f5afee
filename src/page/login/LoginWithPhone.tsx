/*
 * Asks for a phone number and has an SMS code sent to it. The typed text is cleaned before it
 * enters the state, and `getMessage` opens `MessageAuthed` with that number once the request is
 * done. If a WeChat identity is waiting, it plays no part here: `loginWithPhone` picks it up when
 * the code is submitted.
 */
import { StyleSheet, View } from 'react-native'
import { medium } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { CommitInput } from '@/component/row/CommitInput'
import { useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { getMessage } from './LoginActions'
import { SubmitButton } from './SubmitButton'

export function LoginWithPhone() {
  // `focused` changes nothing but the border colour of the field.
  const [{ phone, focused }, screen] = useScreen({ phone: '', focused: false })
  // The number is checked here as well as for the button, since the keyboard's done key also leads
  // here; an incomplete number is ignored without a message.
  const next = useOnce(async () => {
    const { phone } = screen.state
    if (Tool.isPhoneNumber(phone)) await screen.dispatch(getMessage(phone, screen))
  })
  // The cut to 11 characters comes after `Tool.barePhone`, so whatever that removes does not count
  // towards the limit. Cutting first could lose the last digits of a number pasted with extra
  // characters.
  return (
    <Page title="验证身份" white scrolls>
      <Text style={styles.hint}>未注册手机号登录后将自动创建账号</Text>
      <View style={[styles.field, focused && styles.focused]}>
        <Text style={styles.prefix}>+86</Text>
        <View style={styles.line} />
        <CommitInput
          value={phone}
          onChangeText={(text) => screen.setState({ phone: Tool.barePhone(text).slice(0, 11) })}
          onFocus={() => screen.setState({ focused: true })}
          onBlur={() => screen.setState({ focused: false })}
          onSubmitEditing={next}
          placeholder="输入手机号、使用Fenvora"
          aria-label="手机号"
          keyboardType="number-pad"
          autoComplete="tel-national"
          style={styles.input}
        />
      </View>
      <SubmitButton title="下一步" ready={Tool.isPhoneNumber(phone)} onPress={next} />
    </Page>
  )
}

/**
 * The border belongs to the whole field rather than to the input, so the prefix and the divider
 * sit inside the same outline.
 */
const styles = StyleSheet.create({
  hint: { marginTop: 32, marginBottom: 14, marginHorizontal: 25, fontSize: 14, color: Color.quietGray },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    marginHorizontal: 25,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: '#dcdfe8',
    backgroundColor: 'white',
  },
  focused: { borderColor: Color.themeColor },
  prefix: { ...medium, fontSize: 17, color: Color.textBlack },
  line: { width: 1, height: 18, marginHorizontal: 12, backgroundColor: '#dcdfe8' },
  input: { ...medium, flex: 1, alignSelf: 'stretch', padding: 0, fontSize: 17, color: Color.textBlack },
})
