import { ScrollView, StyleSheet, View } from 'react-native'
import { PullToRefresh } from '@/component/PullToRefresh'
import { Text } from '@/component/Text'
import { Color } from '@/service/Color'
import { BulletinBar } from './BulletinBar'
import { FrequentReportsBlock } from './FrequentReportsBlock'
import { HomeBanner } from './HomeBanner'
import { HomeMessageBar } from './HomeMessageBar'
import { HomeTopBar } from './HomeTopBar'
import { TravelServices } from './TravelServices'
import { useHomePage } from './useHomePage'

export function HomePage() {
  const [{ homeData, messageData, refreshing }, { navigation }, reload] = useHomePage({ moneyIsNews: true })
  return (
    <View style={styles.page}>
      <HomeTopBar navigation={navigation} />
      <ScrollView refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={reload} />}>
        <BulletinBar bulletins={homeData?.bulletins ?? []} navigation={navigation} />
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
  end: { paddingVertical: 16, textAlign: 'center', fontSize: 13, color: '#aaa' },
})
