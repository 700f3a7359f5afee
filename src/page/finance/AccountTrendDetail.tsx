/*
 * Shows one account's balance on the head of an asset page and its trend below. The trend lives in
 * the screen state, which the section reads and changes, while title, balance and account id come
 * from the route parameters. Pulling down therefore asks for the trend again but leaves the
 * balance as it was on opening.
 */
import { StyleSheet, View } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { LoadingView } from '@/component/page/LoadingView'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'
import { AssetPage } from './AssetPage'
import { newTrend, reloadTrend } from './assetTrend'
import type { AssetTrendState } from './assetTrend'
import { AssetTrendSection } from './AssetTrendSection'
import type { FinanceRoutes } from './routes'

/** How the money of one account moved. Its balance is the one on the page before. */
export function AccountTrendDetail() {
  // The arrow puts off reading load, a const that is only set further down; handing over load
  // itself would throw here.
  const [{ loadingVisible, refreshing }, screen] = useScreen<AssetTrendState, FinanceRoutes['AccountTrendDetail']>(
    newTrend,
    () => load(),
  )
  const { title, sum, accountId } = screen.params
  const load = () => reloadTrend(screen, accountId)
  // Both flags are raised before the request starts, so that the pull mark and the loading cover
  // show while it runs. The retry in the section calls load directly and skips them.
  const refresh = () => {
    screen.setState({ loadingVisible: true, refreshing: true })
    load()
  }
  return (
    <AssetPage
      title={title}
      back={screen.navigation.goBack}
      refreshing={refreshing}
      reload={refresh}
      head={
        <View style={styles.card}>
          <Text style={styles.label}>资产余额(元)</Text>
          <FitText style={styles.sum}>{toThousands(sum) || '--'}</FitText>
        </View>
      }
    >
      <View>
        <AssetTrendSection screen={screen} title="资产趋势" accountId={accountId} reload={load} />
        <LoadingView isVisible={loadingVisible} info="加载中..." />
      </View>
    </AssetPage>
  )
}

const styles = StyleSheet.create({
  card: { gap: 6, margin: 15, marginTop: 10, padding: 16, borderRadius: 10, backgroundColor: 'white' },
  label: { fontSize: 13, color: Color.quietGray },
  sum: { ...bold, fontSize: 26, lineHeight: 36, color: Color.textBlack },
})
