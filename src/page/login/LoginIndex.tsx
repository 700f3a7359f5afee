/*
 * Draws the entry page of the login and leads to the phone form, the account form or a WeChat
 * login. The two buttons share one flag, `agreed`, and navigate only while it is true. A WeChat
 * answer arrives as an event instead: its identity goes into `wechatLogin`, which may lead on to
 * the SMS login with that identity kept for `loginWithPhone` to send along. Gaining focus drops
 * the kept identity, so a phone login begun here afresh is not bound to it.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/login'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { TitledCheckBox } from '@/component/base/TitledCheckBox'
import { exceptions } from '@/page/login/agreements/exceptions'
import { privacyPolicy } from '@/page/login/agreements/privacyPolicy'
import { userAgreement } from '@/page/login/agreements/userAgreement'
import { outerNavigation } from '@/screen/navigation'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { wechatLogin } from './LoginActions'
import { SubmitButton } from './SubmitButton'
import { forgetWeChatIdentity, weChatIdentity } from './weChatIdentity'

/**
 * The title serves as link text, as React key and as the title param of `NavWebView`, so no two
 * entries may share one.
 */
const agreements = [
  { title: '《用户协议》', page: userAgreement },
  { title: '《隐私政策》', page: privacyPolicy },
  { title: '《免责条款》', page: exceptions },
]

/** The first page of the login. */
export function LoginIndex() {
  // `agreed` starts as true, so both buttons navigate until the user unticks the box.
  const [{ agreed }, screen] = useScreen({ agreed: true }, (opened) =>
    opened.listen('WeChat_Login', (answer) => {
      const identity = weChatIdentity(answer)
      if (identity)
        void opened.dispatch(wechatLogin(identity.openid, identity.unionid, { navigation: outerNavigation }))
      else Tool.showToast('获取微信数据异常')
    }),
  )
  // Whoever comes back here may be another person than the one who began with WeChat.
  useFocusEffect(useCallback(forgetWeChatIdentity, []))
  // The head picture takes 42% of the window height but at least 220: a height of 800 gives 336,
  // while 500 would give 210 and is raised to 220.
  const { width, height } = useWindowDimensions()
  const bottomSpace = useBottomSpace()
  // Builds the press handler for one route. The handler uses the `agreed` of the render that made
  // it; when the box is unticked it shows a toast and stays here.
  const open = (route: 'LoginWithPhone' | 'LoginWithAccount') => () => {
    if (agreed) screen.navigation.navigate(route)
    else Tool.showToast('请勾选同意《用户协议》《隐私政策》《免责条款》')
  }
  return (
    <ScrollView role="main" style={styles.page} contentContainerStyle={styles.content}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <Picture name="login_head" width={width} height={Math.max(220, height * 0.42)} />
      <Picture name="logo" width={76} style={styles.logo} />
      <Text style={styles.name}>Fenvora</Text>
      <SubmitButton title="手机号登录" ready onPress={open('LoginWithPhone')} />
      <TextButton
        title="账号密码登录"
        onPress={open('LoginWithAccount')}
        bgStyle={styles.outlined}
        textStyle={styles.outlinedTitle}
      />
      <View style={[styles.consent, { paddingBottom: 16 + bottomSpace }]}>
        <TitledCheckBox
          check={agreed}
          checkBoxPress={(agreed) => screen.setState({ agreed })}
          renderTitle={() => <Text style={styles.agree}>同意</Text>}
        />
        {agreements.map(({ title, page }) => (
          <Text
            key={title}
            role="link"
            style={styles.link}
            onPress={() => screen.navigation.navigate('NavWebView', { title, url: page })}
          >
            {title}
          </Text>
        ))}
      </View>
    </ScrollView>
  )
}

/**
 * `flexGrow: 1` stretches short content to the full screen height, and that free space is what
 * `marginTop: 'auto'` uses to push the consent row to the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { flexGrow: 1 },
  logo: { alignSelf: 'center', marginTop: 20 },
  name: { ...bold, marginTop: 10, fontSize: 22, letterSpacing: 1, textAlign: 'center', color: Color.textBlack },
  outlined: {
    height: 48,
    marginTop: 18,
    marginHorizontal: 25,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: Color.themeColor,
  },
  outlinedTitle: { ...bold, fontSize: 17, letterSpacing: 1, color: Color.themeColor },
  consent: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', marginTop: 'auto' },
  agree: { marginLeft: 6, fontSize: 13, color: Color.quietGray },
  link: { paddingVertical: 10, fontSize: 13, color: Color.themeColor },
})
