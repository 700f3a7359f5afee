import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Navigation } from '@/screen/navigation'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { HomeScroll } from './HomeScroll'
import { HomeTopBar } from './HomeTopBar'

/** A home page whose top bar scrolls away with the blocks. Only behind the phone's own signs its colour stays. */
export const HomeFrame = ({
  navigation,
  children,
  ...scroll
}: ComponentProps<typeof HomeScroll> & { navigation: Navigation }) => (
  <View role="main" style={styles.page}>
    <HomeScroll {...scroll}>
      <HomeTopBar navigation={navigation} />
      {children}
    </HomeScroll>
    <View style={[styles.signs, { height: Constants.statusBarHeight }]} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.pageBgColor },
  signs: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Color.themeColor },
})
