/*
 * Draws a card with a head (title, date, one line of text) and a foot that reads "查看详情". Whether
 * `ticked` is given decides how it is pressed: without it, head and foot are separate targets;
 * with it, the whole card is one checkbox.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { PressArea, PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'

interface NewsCardProps {
  title: string
  createTime: number
  /** The line under the title. */
  text: string
  /**
   * Puts a red dot before the title.
   */
  unread?: boolean
  /** In a list whose rows are chosen. */
  ticked?: boolean
  /**
   * Opens the news in a plain list. While rows are chosen it is the press of the whole card.
   */
  onPress: () => void
  /** Where "查看详情" leads elsewhere than the card. */
  more?: () => void
}

/** A message or a notice in its list. */
export function NewsCard({ title, createTime, text, unread, ticked, onPress, more }: NewsCardProps) {
  // Only undefined means a plain list. A `ticked` of false still chooses, and shows the 'unticked'
  // picture.
  const chooses = ticked !== undefined
  // `as const` keeps the role as the literal 'checkbox' instead of any string. In a plain list
  // nothing is spread, so the card itself has no press.
  const tick = chooses ? ({ role: 'checkbox', 'aria-checked': ticked, onPress } as const) : {}
  const link = (
    <>
      <Text style={styles.more}>查看详情</Text>
      <Picture name="right_arrow" width={7} height={12} />
    </>
  )
  // While rows are chosen the head gets no onPress and the foot is a plain View, which leaves the
  // press to the card around them. `more` has no effect then.
  return (
    <PressRow style={styles.card} {...tick}>
      <PressRow style={styles.head} onPress={chooses ? undefined : onPress}>
        {chooses && <Picture name={ticked ? 'ticked' : 'unticked'} width={20} />}
        <View style={styles.lines}>
          <View style={styles.line}>
            {unread && <View aria-label="未读" style={styles.dot} />}
            <Text style={styles.title} numberOfLines={1}>
              {title}
            </Text>
            <Text style={styles.time}>{Tool.getDate(createTime, 'yyyy-MM-dd')}</Text>
          </View>
          <Text style={styles.text} numberOfLines={1}>
            {text}
          </Text>
        </View>
      </PressRow>
      {chooses ? (
        <View style={styles.foot}>{link}</View>
      ) : (
        <PressArea aria-label="查看详情" style={styles.foot} onPress={more ?? onPress}>
          {link}
        </PressArea>
      )}
    </PressRow>
  )
}

/**
 * `overflow: 'hidden'` cuts the children off at the round corners. The title takes the free width,
 * so a long one is shortened and the date stays in sight.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 12, borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 15, paddingVertical: 12 },
  lines: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 7, height: 7, borderRadius: 3.5, backgroundColor: '#ff392f' },
  title: { ...bold, flex: 1, fontSize: 16, lineHeight: 22, color: Color.text },
  time: { fontSize: 12, color: Color.quietGray },
  text: { fontSize: 14, lineHeight: 20, color: Color.quietGray },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 42,
    marginHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#eceef3',
  },
  more: { fontSize: 14, color: Color.slateText },
})
