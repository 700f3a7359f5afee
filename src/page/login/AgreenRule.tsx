/*
 * Shows a scrolling text under a title that depends on the type in the route params. The type
 * picks the title alone; the text is the same statement for all of them.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { statement } from '@/page/login/agreements/statement'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { LoginRoutes } from './routes'

/**
 * An agreement gets its title by an entry here, under the constant that callers pass as type. A
 * type without an entry leaves the title undefined, and the text is shown all the same.
 */
const titles: Record<string, string> = {
  [Constants.User_Rule]: '用户协议',
  [Constants.User_Secret]: '隐私政策',
  [Constants.User_Disclaimer]: '免责条款',
}

/** What the platform answers for, under the title of the agreement that was asked for. */
export function AgreenRule() {
  const [{ title }] = useScreen(({ type }: Partial<LoginRoutes['AgreenRule']>) => ({ title: titles[type ?? ''] }))
  return (
    <Page title={title} white>
      <ScrollView tabIndex={0} style={styles.page} showsVerticalScrollIndicator={false}>
        <Text style={styles.text}>{statement}</Text>
      </ScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  text: { padding: 18, fontSize: 14, lineHeight: 24, color: 'black' },
})
