/*
 * Lays out the frame of the asset pages: one scroll view with a coloured head, which holds the
 * picture, the title bar and the caller's own content, and the children below. Because the title
 * scrolls away with the rest, the page watches the offset and lays a coloured strip behind the
 * status bar once the head has moved far enough. Loading belongs to the caller.
 */
import { useState } from 'react'
import type { ReactNode } from 'react'
import { ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture as CommonPicture } from '@/assets/common'
import { Picture } from '@/assets/finance'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Marquee } from '@/component/page/Marquee'
import { PullToRefresh } from '@/component/page/PullToRefresh'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'

interface AssetPageProps {
  title: string
  back: () => void
  /** Stands on the picture, under the title. */
  head: ReactNode
  /**
   * The page only passes this on. Whoever owns the load must raise it and lower it again, or the
   * pull mark stays.
   */
  refreshing: boolean
  reload: () => void
  children: ReactNode
}

/**
 * Counted in characters of the title: one of 10 stands still, one of 11 runs as a marquee.
 */
const longestStill = 10

/** A page about the company's money: it scrolls as a whole, with the picture that holds its title. */
export function AssetPage({ title, back, head, refreshing, reload, children }: AssetPageProps) {
  // Turns true beyond an offset of 100 and false again on the way back. Scrolling sets it over and
  // over, but React does not update the page while the value stays the same.
  const [isMoved, setMoved] = useState(false)
  return (
    <View role="main" style={styles.page}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: useBottomSpace() }}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setMoved(nativeEvent.contentOffset.y > 100)}
        refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={reload} />}
      >
        <View style={[styles.head, { paddingTop: Constants.navMargin }]}>
          <Picture name="total_assets_top" width={useWindowDimensions().width} height={240} style={styles.picture} />
          <View style={styles.bar}>
            <PressArea aria-label="返回" style={styles.back} onPress={back}>
              <CommonPicture name="nav_back" width={9} height={16} />
              <Text style={styles.backText}>返回</Text>
            </PressArea>
            {title.length > longestStill ? (
              <Marquee text={title} box={styles.middle} style={styles.title} />
            ) : (
              <Text role="heading" style={[styles.middle, styles.title]} numberOfLines={1}>
                {title}
              </Text>
            )}
            <View style={styles.side} />
          </View>
          {head}
        </View>
        {children}
      </ScrollView>
      {isMoved && <View style={[styles.signs, { height: Constants.statusBarHeight }]} />}
    </View>
  )
}

/**
 * Shared by the back button and the empty view at the other end of the bar. Equal ends keep the
 * title in the centre: on a screen 360 wide it gets the 200 between them.
 */
const side = 80

/**
 * The picture is pinned to the lower edge of the head and is 240 high. A lower head cuts off its
 * upper part through overflow, and a higher one shows the theme colour above it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  head: { overflow: 'hidden', backgroundColor: Color.themeColor },
  picture: { position: 'absolute', bottom: 0 },
  bar: { flexDirection: 'row', alignItems: 'center', height: 44 },
  back: { flexDirection: 'row', alignItems: 'center', gap: 8, width: side, height: 44, paddingLeft: 15 },
  backText: { fontSize: 15, color: 'white' },
  middle: { flex: 1 },
  title: { ...bold, fontSize: 18, textAlign: 'center', color: 'white' },
  side: { width: side },
  // The phone's own signs are white: over the rows they would not be seen.
  signs: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Color.themeColor },
})
