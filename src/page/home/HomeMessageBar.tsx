/*
 * Shows the messages it is given as one-line rows inside a single strip. Pressing a row opens that
 * message, with the whole item handed over as a route parameter, and the arrow at the end opens
 * the full list. The component keeps no state: what it draws depends only on data and waiting.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/home'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import type { Navigation } from '@/screen/navigation'
import { Color } from '@/service/Color'
import { DateTool } from '@/service/DateTool'
import type { NotifyMessage } from '@/service/endpoints/messageApi'
import { HomeBlock } from './HomeBlock'
import { OpenArrow } from './OpenArrow'

interface HomeMessageBarProps {
  data: NotifyMessage[]
  /** The first ones are on their way: their place is kept. */
  waiting?: boolean
  navigation: Navigation
}

/** The user's newest messages; without any there is no strip. */
export function HomeMessageBar({ data, waiting, navigation }: HomeMessageBarProps) {
  // Waiting matters only while data is empty; messages already held stay on screen. The kept place
  // is 68 high, exactly a strip of two messages: 2 × 26 for the lines plus 2 × 8 of padding.
  // Change those heights together, or the blocks below will jump when the messages arrive.
  if (data.length === 0) return waiting ? <HomeBlock style={styles.place} /> : <View style={styles.gap} />
  return (
    <HomeBlock style={styles.strip}>
      <Picture name="home_icon_message" width={32} />
      <View style={styles.messages}>
        {data.map((item) => (
          <PressRow key={item.id} style={styles.line} onPress={() => navigation.navigate('MessageDetail', { item })}>
            <Text style={styles.text} numberOfLines={1}>
              {` · ${item.content ?? ''}`}
            </Text>
            <Text style={styles.time}>{` ${DateTool.getBeforeTime(item.createTime)}`}</Text>
          </PressRow>
        ))}
      </View>
      <OpenArrow label="全部消息" onPress={() => navigation.navigate('Message')} />
    </HomeBlock>
  )
}

const styles = StyleSheet.create({
  gap: { height: 5 },
  place: { height: 68 },
  strip: { flexDirection: 'row', alignItems: 'center', paddingLeft: 14, paddingVertical: 8 },
  messages: { flex: 1, marginLeft: 6 },
  line: { flexDirection: 'row', alignItems: 'center', height: 26 },
  text: { flex: 1, fontSize: 13, color: '#444' },
  time: { flexShrink: 0, fontSize: 12, color: Color.quietGray },
})
