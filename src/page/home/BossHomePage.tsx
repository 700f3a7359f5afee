/*
 * Lays out the owner's home page from the state that `useHomePage` keeps. Company data goes down
 * to the blocks as props, while two money blocks and the scroller are also steered through
 * handles. Pulling to refresh and the button for trying again share the same `reload`. A block
 * that depends on `homeData` can tell "not there yet" from "there, but without this part".
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { ScrollView } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { TryAgain } from '@/component/page/TryAgain'
import { CashFlowReportCard } from '@/page/finance/CashFlowReportCard'
import { CompanyReportCard } from '@/page/report/CompanyReportCard'
import { PersonalReportCard } from '@/page/report/PersonalReportCard'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { BulletinBar } from './BulletinBar'
import { EnterpriseServices } from './EnterpriseServices'
import { HomeBanner } from './HomeBanner'
import { HomeFrame } from './HomeFrame'
import { HomeMessageBar } from './HomeMessageBar'
import { bandEnd } from './HomeTopBar'
import { AccountBalanceCard } from './money/AccountBalanceCard'
import type { AmountsHandle } from './money/HidingAmount'
import { PayableReceivableBlock } from './money/PayableReceivableBlock'
import { PeriodIncomeExpenseBlock } from './money/PeriodIncomeExpenseBlock'
import type { PeriodBlockHandle } from './money/PeriodIncomeExpenseBlock'
import { ReportEntries } from './ReportEntries'
import { TravelServices } from './TravelServices'
import { useHomePage } from './useHomePage'

/**
 * What the page steers by handle. Each name must match the one given to `screen.part` in the
 * markup, since the handle is then read as `screen.<name>`.
 */
interface Parts {
  periodBlock: PeriodBlockHandle
  accountsBlock: AmountsHandle
  scroller: ScrollView
}

// Banner and balance have fixed heights: a narrow window must not push them together, nor a wide one apart.
const bandHeight = Math.max(206, Math.min(Tool.pxToDp(420), 240))

/** An owner's home page: the company's money at a glance, above what all home pages share. */
export function BossHomePage() {
  // `alongside` reloads the period block together with the page, except on the first run, because
  // that block's figures are not part of `homeData`.
  const [{ homeData, lacksData, messageData, refreshing }, screen, reload] = useHomePage<Parts>({
    alongside: (page, isFirst) => {
      if (!isFirst) page.periodBlock.reload()
    },
  })
  const { navigation } = screen
  // Its place is kept while it is on its way.
  const showsBalance = homeData || refreshing
  // The balance card calls this when its amounts are shown or hidden, and the other two money
  // blocks follow with the same value. The card exists only once `homeData` is there.
  const showAmount = (show: boolean) => {
    screen.periodBlock.showAcountClick(show)
    screen.accountsBlock.showAcountClick(show)
  }
  // `homeData && (… ?? {})` hands on an empty `homeData` as it is, but turns a missing field of
  // loaded data into an empty value. The button for trying again needs `!homeData` too: a failed
  // refresh leaves older data in place, and then the page goes on showing that.
  return (
    <HomeFrame ref={screen.part('scroller')} navigation={navigation} refreshing={refreshing} reload={reload}>
      <LinearGradient
        colors={[bandEnd, Color.pageBgColor]}
        style={[styles.band, showsBalance && { height: bandHeight }]}
      >
        <HomeBanner />
        {homeData && (
          <View style={styles.balance}>
            <AccountBalanceCard
              totalAssets={homeData.totalAssets || 0}
              hasTotalAmount={!!homeData.totalAssets}
              showAmount={showAmount}
              navigation={navigation}
            />
          </View>
        )}
      </LinearGradient>
      <PeriodIncomeExpenseBlock ref={screen.part('periodBlock')} />
      <PayableReceivableBlock
        ref={screen.part('accountsBlock')}
        data={homeData && (homeData.receiveAndPay ?? {})}
        navigation={navigation}
      />
      {lacksData && !homeData && <TryAgain reload={reload} style={styles.missing} />}
      <CashFlowReportCard report={homeData && (homeData.cashFlowReport ?? null)} navigation={navigation} />
      <BulletinBar bulletins={homeData && (homeData.bulletins ?? [])} navigation={navigation} />
      <HomeMessageBar data={messageData} navigation={navigation} />
      <ReportEntries navigation={navigation} />
      <CompanyReportCard navigation={navigation} />
      <PersonalReportCard
        navigation={navigation}
        expand={false}
        expandReport={() => screen.later(100, () => screen.scroller.scrollToEnd({ animated: true }))}
      />
      <TravelServices navigation={navigation} />
      <EnterpriseServices navigation={navigation} />
    </HomeFrame>
  )
}

/**
 * `space-between` puts the banner at the top of the band and the balance at its foot, which works
 * only with the height set above: a scaled 195 becomes 206, 220 stays, 260 becomes 240. Without
 * balance or loading the band has no fixed height and shrinks to the banner.
 */
const styles = StyleSheet.create({
  band: { justifyContent: 'space-between' },
  balance: { marginHorizontal: 12 },
  missing: { height: 44 },
})
