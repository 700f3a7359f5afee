/*
 * Offers four shortcuts to the web reports and, in the title, a link to the app's own report page.
 */
import { StyleSheet, View } from 'react-native'
import type { Navigation } from '@/screen/navigation'
import { HomeBlock } from './HomeBlock'
import { reportAddress } from './reportAddress'
import { Shortcut } from './Shortcut'

/**
 * Label and picture of each shortcut; the label is also the React key and must be unique.
 */
const reports = [
  ['已付款', 'home_icon_paymented'],
  ['待付款', 'home_icon_unpayment'],
  ['已收款', 'home_icon_repayment'],
  ['待收款', 'home_icon_unrepayment'],
] as const

/** Short ways to the company's web reports. */
export function FrequentReportsBlock({ navigation }: { navigation: Navigation }) {
  // Shared by all four shortcuts. The address is built at the press, not when the block is drawn.
  const open = () =>
    navigation.navigate('NavWebView', { title: '报表', url: { uri: reportAddress('/report/receipt', true) } })
  return (
    <HomeBlock title="我常看的报表" more={['查看全部报表', () => navigation.navigate('Report')]}>
      <View style={styles.row}>
        {reports.map(([label, picture]) => (
          <Shortcut key={label} label={label} picture={picture} onPress={open} />
        ))}
      </View>
    </HomeBlock>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingBottom: 10 },
})
