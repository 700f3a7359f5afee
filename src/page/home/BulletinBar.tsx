/*
 * Shows the company's notices as a one-line ticker between a fixed title and an arrow to the full
 * list. A press on the running notice opens that notice. The list has three cases: `undefined`
 * leaves the middle blank, `null` or an empty list says that there are no notices, and anything
 * else runs in the ticker.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text, useTextScale } from '@/component/base/Text'
import type { Navigation } from '@/screen/navigation'
import { Color } from '@/service/Color'
import type { Bulletin } from '@/service/endpoints/noticeApi'
import { HomeBlock } from './HomeBlock'
import { OpenArrow } from './OpenArrow'
import { VerticalTicker } from './VerticalTicker'

interface BulletinBarProps {
  /** `undefined` as long as nobody knows of any. */
  bulletins: Bulletin[] | null | undefined
  navigation: Navigation
}

/** The company's newest notices, one after the other. */
export function BulletinBar({ bulletins, navigation }: BulletinBarProps) {
  // The ticker moves by one line of text, and text grows with the user's font setting: at a scale
  // of 1.5 a line of 20 takes 30. The 20 must equal `lineHeight` of the `notice` style, or the
  // lines drift out of place.
  const lineHeight = 20 * useTextScale()
  // `numberOfLines={1}` keeps a long title to the one line that the ticker moves by.
  return (
    <HomeBlock style={styles.strip}>
      <Text style={styles.title}>
        企业<Text style={styles.accent}>公告</Text>
      </Text>
      <View style={styles.notices}>
        {bulletins?.length ? (
          <VerticalTicker
            data={bulletins}
            scrollHeight={lineHeight}
            delay={2000}
            duration={400}
            renderContentItem={(item) => (
              // By keyboard they are reached through their list.
              <PressArea tabIndex={-1} onPress={() => navigation.navigate('NoticeDetail', { item })}>
                <Text style={styles.notice} numberOfLines={1}>
                  {` · ${item.title ?? ''}`}
                </Text>
              </PressArea>
            )}
          />
        ) : (
          bulletins !== undefined && <Text style={[styles.notice, styles.none]}>暂无最新公告</Text>
        )}
      </View>
      <OpenArrow label="全部公告" onPress={() => navigation.navigate('Notice')} />
    </HomeBlock>
  )
}

/**
 * `notices` takes the width that title and arrow leave over.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', height: 44, paddingLeft: 14 },
  title: { ...bold, fontSize: 14, color: Color.textBlack },
  accent: { color: Color.themeColor },
  notices: { flex: 1, marginLeft: 8 },
  notice: { fontSize: 14, lineHeight: 20, color: '#444' },
  none: { color: Color.quietGray },
})
