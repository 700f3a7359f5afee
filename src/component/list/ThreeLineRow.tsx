import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { OverLimitStamp } from '@/component/base/OverLimitStamp'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { DateTool } from '@/service/DateTool'
import { toThousands } from '@/service/money'

interface ThreeLineRowProps {
  title: string
  /** Goes on behind the title in a lighter tone. */
  subject?: string
  /** A text is shown as it stands. */
  amount?: number | string
  amountColor?: string
  person?: string
  /** Who has to act next; stands before the state. */
  operator?: string
  state: { text: string; color: string }
  submitted?: number
  /** Stands in place of the moment at which it was submitted. */
  since?: string
  progress?: string
  progressColor?: string
  /** The progress takes as many lines as it needs. */
  wraps?: boolean
  overlimit?: boolean
  /** Rows that are chosen carry a mark; the others are opened. */
  ticked?: boolean
  /** Stands before the lines and can be pressed by itself. */
  picture?: ReactNode
  /** Left out, a tap does nothing. */
  onPress?: () => void
}

/** A document in a list: what it is and its amount, whose it is and how it stands, since when. */
export function ThreeLineRow(row: ThreeLineRowProps) {
  const { title, subject, amount, person, operator, state, submitted, progress, overlimit, ticked, picture, onPress } =
    row
  const { since = submitted ? `${DateTool.fnTime(submitted)} 提交` : '' } = row
  const chooses = ticked !== undefined
  const lines = (
    <PressRow
      style={[styles.row, !!picture && styles.besidePicture]}
      onPress={onPress}
      {...(chooses && { role: 'checkbox', 'aria-checked': ticked })}
    >
      {chooses && (
        <View style={styles.mark}>
          <Picture name={ticked ? 'ticked' : 'unticked'} width={20} />
        </View>
      )}
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text style={styles.title} numberOfLines={1}>
            {title}
            <Text style={styles.subject}>{subject}</Text>
          </Text>
          <Text style={[styles.amount, !!row.amountColor && { color: row.amountColor }]}>
            {typeof amount === 'number' && amount ? toThousands(amount) : amount || ''}
          </Text>
        </View>
        <View style={styles.line}>
          <Text style={[styles.left, styles.small]} numberOfLines={1}>
            {person}
          </Text>
          <Text style={styles.small}>
            {operator ? `${operator}-` : ''}
            <Text style={[styles.state, { color: state.color }]}>{state.text}</Text>
          </Text>
        </View>
        <View style={styles.line}>
          <Text style={[styles.small, styles.since]}>{since}</Text>
          <Text
            style={[styles.progress, styles.small, !!row.progressColor && { color: row.progressColor }]}
            numberOfLines={row.wraps ? undefined : 1}
          >
            {progress}
          </Text>
        </View>
      </View>
      {overlimit && !picture && <OverLimitStamp />}
    </PressRow>
  )
  if (!picture) return lines
  return (
    <View style={styles.withPicture}>
      {picture}
      {lines}
      {overlimit && <OverLimitStamp />}
    </View>
  )
}

const ground = {
  flexDirection: 'row',
  borderBottomWidth: StyleSheet.hairlineWidth,
  borderBottomColor: '#eeeeee',
  backgroundColor: 'white',
} as const

const styles = StyleSheet.create({
  row: { ...ground, padding: 15 },
  withPicture: { ...ground, alignItems: 'center', paddingLeft: 15 },
  besidePicture: { flex: 1, borderBottomWidth: 0 },
  mark: { width: 40, justifyContent: 'center' },
  lines: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', minHeight: 18, alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, color: Color.blackText },
  subject: { color: Color.paleText },
  amount: { ...bold, fontSize: 18, lineHeight: 24, color: Color.blackText },
  left: { flex: 1 },
  small: { fontSize: 12, lineHeight: 18, color: Color.quietGray },
  state: { fontSize: 13 },
  since: { alignSelf: 'flex-start' },
  progress: { flex: 1, textAlign: 'right' },
})
