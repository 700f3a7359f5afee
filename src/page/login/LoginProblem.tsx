/*
 * Shows fixed help texts for people who cannot log in, each in a card drawn by `Problem`. The last
 * one holds a link to `SelectCompany`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/company'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'

export function LoginProblem() {
  // The page has no state of its own; the screen is opened just for its navigation.
  const [, { navigation }] = useScreen({})
  return (
    <Page title="登录助手" scrolls>
      <Problem title="没有账号？">请联系您所在公司的人事管理员索取账号。</Problem>
      <Problem title="忘记密码？">请联系您所在公司的人事管理员修改登录密码。</Problem>
      <Problem title="找不到公司？">
        {'如果您从之前的公司离职导致账号异常，请\n'}
        <Text role="link" style={styles.link} onPress={() => navigation.navigate('SelectCompany')}>
          {'点击这里 '}
        </Text>
        修改您所在的公司。
      </Problem>
    </Page>
  )
}

/**
 * The children are placed inside a `Text`, so a nested link flows inline with the words around it.
 */
const Problem = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Picture name="login_tip" width={20} />
      <Text style={styles.title}>{title}</Text>
    </View>
    <Text style={styles.text}>{children}</Text>
  </View>
)

/**
 * The text's left margin of 28 is the icon's width of 20 plus the gap of 8, which aligns it with
 * the title.
 */
const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 12, padding: 16, borderRadius: 10, backgroundColor: 'white' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...bold, fontSize: 16, color: Color.text },
  text: { marginTop: 8, marginLeft: 28, fontSize: 14, lineHeight: 23, color: Color.quietGray },
  link: { textDecorationLine: 'underline', color: Color.themeColor },
})
