import { ScrollView, StyleSheet, View } from 'react-native'
import { PullToRefresh } from '@/component/PullToRefresh'
import { Text } from '@/component/Text'
import { Color } from '@/service/Color'
import { CardBag } from '@/service/cardBag'
import { WorkAppGrid } from './apps/WorkAppGrid'
import { BulletinBar } from './BulletinBar'
import { FrequentReportsBlock } from './FrequentReportsBlock'
import { getTradeList } from './HomeActions'
import type { TradeTypesTaker } from './HomeActions'
import { HomeBanner } from './HomeBanner'
import { HomeMessageBar } from './HomeMessageBar'
import { bandEnd, HomeTopBar } from './HomeTopBar'
import { TravelServices } from './TravelServices'
import { useHomePage } from './useHomePage'

export function HomePage() {
  const [{ homeData, messageData, refreshing }, screen, reload] = useHomePage<{ homeWork: TradeTypesTaker }>({
    opened: CardBag.addCardListener,
    alongside: (page) => void page.dispatch(getTradeList(page)),
    moneyIsNews: true,
  })
  const { navigation } = screen
  return (
    <View style={styles.page}>
      <HomeTopBar navigation={navigation} />
      <ScrollView refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={reload} />}>
        <View style={styles.behind} />
        <BulletinBar bulletins={homeData?.bulletins ?? []} navigation={navigation} />
        <WorkAppGrid ref={screen.part('homeWork')} />
        <HomeMessageBar data={messageData} navigation={navigation} />
        <FrequentReportsBlock navigation={navigation} />
        <HomeBanner />
        <TravelServices navigation={navigation} />
        <Text style={styles.end}>已经到底部了</Text>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.pageBgColor },
  // The top bar seems to go on behind the first block.
  behind: { position: 'absolute', top: 0, left: 0, right: 0, height: 32, backgroundColor: bandEnd },
  end: { paddingVertical: 16, textAlign: 'center', fontSize: 13, color: '#aaa' },
})
