/*
 * Shows the logo and the installed version, and leads to the update check and to the terms of
 * service. useInstalledVersion supplies both the text under the logo and the code that an update
 * check compares. The check runs only when its row is pressed: it asks the gateway for the newest
 * version, then opens the update pop-up or tells the user that the app is up to date.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/login'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { systemAlert } from '@/platform/systemAlert'
import { ask } from '@/screen/ask'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { gateway } from '@/service/gateway'
import { useInstalledVersion } from './useInstalledVersion'

/** Which version this is, and whether there is a newer one. */
export function About() {
  const [, { navigation }] = useScreen({})
  const { version, code } = useInstalledVersion()
  const check = () =>
    void ask(() => gateway.newestVersion(), {
      needsData: Constants.No_net,
      done(latest) {
        // String and parseInt make 120 and '120' compare alike. Equal codes bring the alert, and
        // so does a code that is no number, since NaN is never greater.
        if (parseInt(String(latest?.code), 10) > code) globalThis.UpdatePopView.checkUpdate()
        else systemAlert('当前已是最新版本')
      },
    })
  return (
    <Page title="关于Fenvora" white scrolls>
      <View style={styles.head}>
        <Picture name="logo" width={76} />
        <Text style={styles.version}>{`版本号 ${version}`}</Text>
      </View>
      <FormRow name="检查更新" nameColor={Color.text} isArrow edit={check} />
      <FormRow name="服务条款" nameColor={Color.text} isArrow edit={() => navigation.push('ServiceRule')} />
    </Page>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 16, paddingTop: 44, paddingBottom: 36 },
  version: { fontSize: 14, color: Color.quietGray },
})
