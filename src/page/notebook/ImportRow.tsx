/*
 * Draws a record or an order as a card, alone or in a row with a tick box. The card doesn't know
 * the kinds of rows: callers first turn them into `ImportFacts`, and what is drawn follows from
 * the facts that are present. The ticks belong to the caller too; a press on the box calls `tick`,
 * one on the card calls `open`.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/notebook'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { TickBox } from '@/component/list/TickBox'
import { NetImage } from '@/component/picture/NetImage'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'

export interface ImportFacts {
  /**
   * Also names the tick box of the row. On the card it is cut to one line.
   */
  title: string
  amount: number
  /** A line of its own under the amount. */
  note?: string
  /**
   * Without it an empty text still fills the line, which keeps the day at the right edge.
   */
  remark?: string
  /**
   * Shown as a day only, without the time of day.
   */
  time?: number
  /** The address of a picture. */
  cover?: string
  /** What kind of trip it is. */
  trip?: 'plane' | 'train' | 'hotel'
  /**
   * Takes the width it needs beside the title, which gives way and is cut.
   */
  state?: string
  /** The state asks for something to be done. */
  isUrgent?: boolean
  /** Whether a document has taken it, where that is worth a stamp. */
  isUsed?: boolean
}

/**
 * A row holds no tick of its own: `ticked` must change in the caller for the box to change.
 */
interface ImportRowProps {
  facts: ImportFacts
  ticked: boolean
  /** It can't be ticked. */
  barred?: boolean
  tick: () => void
  open: () => void
}

export const ImportRow = ({ facts, ticked, barred, tick, open }: ImportRowProps) => (
  <View style={styles.row}>
    <TickBox
      name={facts.title}
      ticked={ticked}
      barred={barred}
      tick={() => {
        // A barred row drops the tick here, so callers needn't check for it. Its card can still be
        // opened.
        if (!barred) tick()
      }}
    />
    <ImportCard facts={facts} open={open} />
  </View>
)

/** A record or an order that documents can import. */
export function ImportCard({ facts, open }: Pick<ImportRowProps, 'facts' | 'open'>) {
  // `isUsed` has three cases: `undefined` draws no stamp, `false` the stamp for unused and `true`
  // the grey one for used. Hence the comparisons with `undefined` below; a plain truth test would
  // lose the stamp for unused.
  const { title, amount, note, remark, time, cover, trip, state, isUrgent, isUsed } = facts
  return (
    <PressRow style={[styles.card, isUsed !== undefined && styles.stamped]} onPress={open}>
      {trip && <Picture name={trip} width={40} />}
      {cover && <NetImage imageUrl={cover} style={styles.cover} />}
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
          <Text style={[styles.state, isUrgent && styles.urgent]}>{state}</Text>
        </View>
        <FitText style={styles.amount}>{toThousands(amount)}</FitText>
        {note && <Text style={styles.note}>{note}</Text>}
        <View style={styles.line}>
          <Text style={styles.remark} numberOfLines={1}>
            {remark}
          </Text>
          <Text style={styles.day}>{Tool.getDate(time, 'yyyy-MM-dd')}</Text>
        </View>
      </View>
      {isUsed !== undefined && (
        <View style={[styles.stamp, isUsed && styles.usedStamp]}>
          <Text style={styles.stampText}>{isUsed ? '已使用' : '未使用'}</Text>
        </View>
      )}
    </PressRow>
  )
}

/**
 * The stamp lies over the bottom right corner, outside the layout. A stamped card therefore has a
 * bottom padding of 24 instead of 14, which keeps its last line clear of the stamp's 16 high text.
 * The hidden overflow cuts the stamp to the round corner of the card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 10, marginRight: 15 },
  card: {
    flex: 1,
    flexDirection: 'row',
    gap: 12,
    padding: 14,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  stamped: { paddingBottom: 24 },
  cover: { width: 64, height: 64, borderRadius: 6 },
  facts: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...bold, flex: 1, fontSize: 15, lineHeight: 21, color: Color.text },
  state: { fontSize: 13, color: Color.grayText },
  urgent: { color: Color.red },
  amount: { ...bold, fontSize: 20, lineHeight: 26, color: Color.text },
  note: { fontSize: 13, lineHeight: 18, color: Color.grayText },
  remark: { flex: 1, fontSize: 13, lineHeight: 18, color: Color.quietGray },
  day: { fontSize: 13, lineHeight: 18, color: Color.quietGray },
  stamp: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 10,
    borderTopLeftRadius: 8,
    backgroundColor: Color.themeColor,
  },
  usedStamp: { backgroundColor: '#b4b8c2' },
  stampText: { fontSize: 10, lineHeight: 16, color: 'white' },
})
