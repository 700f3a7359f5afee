/*
 * Lays out the home screen: the top bar stays put while the blocks beneath it scroll inside
 * HomeScroll. The state and the reload come from useHomePage, and the same reload serves both the
 * pull and the retry of the app grid. The grid is attached to the screen as its homeWork part.
 */
import { StyleSheet, View } from 'react-native'
import { CardBag } from '@/page/receipt/CardBag'
import { useFirstDrawn } from '@/screen/useFirstDrawn'
import { Color } from '@/service/Color'
import { WorkAppGrid } from './apps/WorkAppGrid'
import { BarEnd } from './BarEnd'
import { BulletinBar } from './BulletinBar'
import { FrequentReportsBlock } from './FrequentReportsBlock'
import { getTradeList } from './HomeActions'
import type { TradeTypesTaker } from './HomeActions'
import { HomeBanner } from './HomeBanner'
import { HomeMessageBar } from './HomeMessageBar'
import { HomeScroll } from './HomeScroll'
import { HomeTopBar } from './HomeTopBar'
import { TravelServices } from './TravelServices'
import { useHomePage } from './useHomePage'

export function HomePage() {
  const [{ homeData, refreshing, ...state }, screen, reload] = useHomePage<{ homeWork: TradeTypesTaker }>({
    opened: CardBag.addCardListener,
    // Waiting ends whether or not the types came. Only a falsy result sets lacksTypes, which in
    // turn gives the grid its retry handler.
    async alongside(page) {
      const came = await page.dispatch(getTradeList(page))
      page.setState({ awaitsTypes: false, lacksTypes: !came })
    },
    moneyIsNews: true,
  })
  const { navigation } = screen
  const isDrawn = useFirstDrawn()
  const tryAgain = () => {
    // Both flags turn before the reload starts, so the grid waits again and loses its retry
    // handler meanwhile.
    screen.setState({ awaitsTypes: true, lacksTypes: false })
    reload()
  }
  // Bulletins stay undefined until homeData exists and become an empty list when it brings none,
  // so the bar can tell loading from nothing.
  return (
    <View role="main" style={styles.page}>
      <HomeTopBar navigation={navigation} />
      <HomeScroll refreshing={refreshing} reload={reload}>
        <BarEnd />
        <BulletinBar bulletins={homeData && (homeData.bulletins ?? [])} navigation={navigation} />
        <WorkAppGrid
          ref={screen.part('homeWork')}
          waiting={state.awaitsTypes}
          tryAgain={state.lacksTypes ? tryAgain : undefined}
        />
        {isDrawn && (
          <>
            <HomeMessageBar data={state.messageData} waiting={state.awaitsMessages} navigation={navigation} />
            <FrequentReportsBlock navigation={navigation} />
            <HomeBanner />
            <TravelServices navigation={navigation} />
          </>
        )}
      </HomeScroll>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.pageBgColor },
})
