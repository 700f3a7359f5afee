/*
 * Draws one pressable row for a message group: a picture with the unread count, then the title and
 * a time above a single line of text, and an arrow at the end. It keeps no state and loads
 * nothing, so the caller passes in the group, the count and what a press does. A group without
 * `empNotify` still gets its row, with an empty time and no text below the title.
 */
import { StyleSheet, View } from 'react-native'
import { Picture as Arrow } from '@/assets/common'
import { Picture } from '@/assets/contact'
import { CountBadge } from '@/component/base/CountBadge'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { DateTool } from '@/service/DateTool'
import type { MessageGroup } from '@/service/endpoints/messageApi'

interface ServiceRowProps {
  group: MessageGroup
  unread: number
  onPress: () => void
}

/**
 * The row's own style has `flex: 1` and no height, so whatever holds it has to give it one.
 */
export const serviceRowHeight = 70

/** The newest service reminder, above the people of the contacts tab. */
export const ServiceRow = ({ group: { title, empNotify }, unread, onPress }: ServiceRowProps) => (
  <PressRow style={styles.row} onPress={onPress}>
    <View>
      <Picture name="reminders" width={44} />
      <CountBadge number={unread} />
    </View>
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        <Text style={styles.small}>{empNotify ? DateTool.fnTime(empNotify.createTime) : ''}</Text>
      </View>
      <Text style={styles.content} numberOfLines={1}>
        {empNotify?.content}
      </Text>
    </View>
    <Arrow name="right_arrow" width={8} height={13} />
  </PressRow>
)

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 15,
    backgroundColor: 'white',
  },
  texts: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...bold, flex: 1, fontSize: 15, lineHeight: 21, color: Color.text },
  small: { fontSize: 12, lineHeight: 17, color: Color.quietGray },
  content: { fontSize: 13, lineHeight: 18, color: Color.quietGray },
})
