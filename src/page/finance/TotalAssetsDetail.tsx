/*
 * Shows the company's total balance, its bank and cash accounts, the share of each account and the
 * trend of the total. One screen state holds both the accounts and the trend, and the screen is
 * handed to the actions that fetch them. `load` asks for both when the screen opens, on
 * 'Notify_Home_Data', on a pull to refresh and when the trend section wants a reload. Sums that
 * are still null are written as '--'.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/finance'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { SectionTitle } from '@/component/base/SectionTitle'
import { shareText } from '@/component/base/share'
import { Text } from '@/component/base/Text'
import { PieCard } from '@/component/chart/PieCard'
import { getTotalAssetsAccounts } from '@/page/home/AssetActions'
import type { AccountsState } from '@/page/home/AssetActions'
import { useScreen } from '@/screen/useScreen'
import type { AccountBalance } from '@/service/endpoints/assetApi'
import { toThousands } from '@/service/money'
import { AccountGroupPanel } from './AccountGroupPanel'
import { AssetPage } from './AssetPage'
import { newTrend, reloadTrend } from './assetTrend'
import type { AssetTrendState } from './assetTrend'
import { AssetTrendSection } from './AssetTrendSection'

/**
 * The sums that may be unknown. `Accounts` takes them out of `AccountsState` and puts them back
 * with null allowed.
 */
type Sum = 'totalSumAmount' | 'bankSum' | 'cashSum'
/** `null`: not known yet. */
type Accounts = Omit<AccountsState, Sum> & Record<Sum, number | null>

/**
 * The sums begin as null, so that a balance not yet loaded can't be taken for a real 0.
 * `ABSAmount` can begin at 0 because the shares are drawn once `pieChartData` has entries.
 * `Shares` pairs `pieChart` with `pieChartData` by index, so both have to be filled in the same
 * order.
 */
const noAccounts: Accounts = {
  totalSumAmount: null,
  bankSum: null,
  cashSum: null,
  ABSAmount: 0,
  pieChartData: [],
  pieChart: [],
  bankList: [],
  cashList: [],
}
/**
 * The account id for the trend. `load` and the trend section share it, so that both ask for the
 * same curves.
 */
const all = ''

/** The company's money as a whole: its accounts, what share each has, and how the total moved. */
export function TotalAssetsDetail() {
  // Hides the total here and goes to both account panels as `showAsset`. Switching it asks for
  // nothing anew.
  const [shown, setShown] = useState(true)
  // The first function builds the state when it is called, so the bounds of the trend's period are
  // worked out then and not when the module loads.
  const [state, screen] = useScreen<Accounts & AssetTrendState>(
    () => ({ ...noAccounts, ...newTrend() }),
    (opened) => {
      // `load` is a const declared further down, so this callback has to run after the render has
      // passed that line; called at once, it would throw.
      load()
      opened.listen('Notify_Home_Data', load)
    },
  )
  // Starts both requests without waiting for either. `reloadTrend` keeps the chosen period and
  // shows no toast when it fails, which suits a reload nobody chose a period for.
  const load = () => {
    void screen.dispatch(getTotalAssetsAccounts(screen))
    reloadTrend(screen, all)
  }
  const refresh = () => {
    // Set here and not in `load`, which also runs on opening and on the event. Nothing in this
    // component sets it back to false.
    screen.setState({ refreshing: true })
    load()
  }
  const open = ({ accountName: title, sum, accountId }: AccountBalance) =>
    screen.navigation.push('AccountTrendDetail', { title, sum, accountId })
  // Compares with null, so a total of 0 is written as a number and not as '--'.
  const total = state.totalSumAmount === null ? '--' : toThousands(state.totalSumAmount)
  const group = { showAsset: shown, accountClick: open }
  return (
    <AssetPage
      title="总资产"
      back={screen.navigation.goBack}
      refreshing={state.refreshing}
      reload={refresh}
      head={
        <View style={styles.balance}>
          <View style={styles.line}>
            <Text style={styles.label}>账户余额(元)</Text>
            <PressArea
              aria-label={shown ? '隐藏金额' : '显示金额'}
              style={styles.eye}
              hitSlop={4}
              onPress={() => setShown(!shown)}
            >
              <Picture name={shown ? 'amounts_shown' : 'amounts_hidden'} width={20} />
            </PressArea>
          </View>
          <FitText style={styles.total}>{shown ? total : '**********'}</FitText>
        </View>
      }
    >
      <AccountGroupPanel title="银行类账户" subTitle={sumText(state.bankSum)} data={state.bankList} {...group} />
      <AccountGroupPanel title="现金类账户" subTitle={sumText(state.cashSum)} data={state.cashList} {...group} />
      {state.pieChartData.length > 0 && <Shares {...state} />}
      <AssetTrendSection screen={screen} title="总资产趋势" accountId={all} reload={load} />
    </AssetPage>
  )
}

/** As the service gives it. */
const sumText = (sum: number | null) => (sum === null ? '--' : String(sum))

/** Overdrawn accounts count by their size. */
const Shares = ({ pieChart, pieChartData, ABSAmount }: Accounts) => (
  <View style={styles.shares}>
    <SectionTitle text="总资产占比" style={styles.title} />
    <PieCard
      slices={pieChartData}
      height={170}
      entries={pieChart.map(({ accountName }, index) => ({
        name: accountName,
        share: shareText(pieChartData[index]?.amount, ABSAmount),
      }))}
    />
  </View>
)

/**
 * The picture in `eye` is 20 wide, but the area of 36 by 32 with a `hitSlop` of 4 on each side can
 * be pressed over 44 by 40.
 */
const styles = StyleSheet.create({
  balance: { paddingTop: 10, paddingBottom: 28, paddingHorizontal: 20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { fontSize: 14, color: 'rgba(255, 255, 255, 0.9)' },
  eye: { width: 36, height: 32, alignItems: 'center', justifyContent: 'center' },
  total: { ...bold, fontSize: 32, lineHeight: 42, color: 'white' },
  shares: { paddingTop: 16 },
  title: { marginBottom: 12, paddingHorizontal: 14 },
})
