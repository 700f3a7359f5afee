/*
 * Loads the terms of service when the screen starts and shows them as one scrolling text. Until
 * the answer comes, or if it fails, ruleData stays '' and the page has its title only.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { ask } from '@/screen/ask'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { gateway } from '@/service/gateway'

/** The terms of the service, as it tells them. */
export function ServiceRule() {
  const [{ ruleData }] = useScreen(
    { ruleData: '' },
    (page) =>
      void ask(() => gateway.terms(), {
        hud: false,
        needsData: true,
        failed: Constants.No_net,
        // Falls back to '' so that the state keeps holding a string.
        done: (terms) => page.setState({ ruleData: terms ?? '' }),
      }),
  )
  // Page gets no scrolls here, because the ScrollView inside does the scrolling.
  return (
    <Page title="服务条款" white>
      <ScrollView style={styles.page}>
        <Text style={styles.text}>{ruleData}</Text>
      </ScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  text: { padding: 18, fontSize: 14, lineHeight: 24, color: Color.text },
})
