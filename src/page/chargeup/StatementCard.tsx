/*
 * Draws the cards for the three kinds of statement rows. Each exported card turns its row into
 * texts and passes them to the one StatementCard, which knows nothing of statements and only lays
 * out a name, an aside, an amount and note lines.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { toDecimal2 } from '@/service/money'
import type { MaterialStatementItem, ParttimeStatementDeduction, ProjectStatementItem } from '@/service/statements'
import { Tool } from '@/service/Tool'

/**
 * Everything arrives as finished text; formatting is up to the caller. A note whose two sides are
 * both empty is left out, so callers may pass optional texts without testing them first.
 */
interface StatementCardProps {
  name?: string
  /** Small, at the right end of the first line. */
  aside?: string
  amount: string
  /** Under the amount, each with a text on the left and one on the right. */
  notes?: readonly (readonly [left: string | undefined, right?: string])[]
}

/** A row of a statement, in its editor and wherever the statement is shown. */
const StatementCard = ({ name, aside, amount, notes = [] }: StatementCardProps) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <Text style={styles.name}>{name}</Text>
      <Text style={[styles.small, styles.aside]}>{aside}</Text>
    </View>
    <Text style={styles.amount}>{amount}</Text>
    {notes.map(
      ([left, right], index) =>
        !!(left || right) && (
          <View key={index} style={styles.line}>
            <Text style={[styles.small, styles.left]}>{left}</Text>
            <Text style={styles.small}>{right}</Text>
          </View>
        ),
    )}
  </View>
)

/**
 * Builds the sum behind the total: a price of 80, a quantity of 4 and the unit t give 80.00*4t.
 * Material rows are passed in too, as they have the same three fields.
 */
const priced = ({ price, quantity, unit }: ProjectStatementItem) =>
  `${toDecimal2(price)}*${quantity ?? ''}${unit ?? ''}`

/** What is owed to another work team. */
export const DeductionCard = ({ row }: { row: ParttimeStatementDeduction }) => (
  <StatementCard name={row.target} aside={row.remark} amount={`-${toDecimal2(row.amount)}`} />
)

/**
 * The remark is the left side of a single note, hence the nested brackets; without a remark no
 * line is drawn.
 */
export const ProjectItemCard = ({ row }: { row: ProjectStatementItem }) => (
  <StatementCard name={row.parts} aside={priced(row)} amount={toDecimal2(row.totalPrice)} notes={[[row.remark]]} />
)

interface MaterialItemCardProps {
  row: MaterialStatementItem
  /** Shows information price and interest. */
  isBulk: boolean
}

export function MaterialItemCard({ row, isBulk }: MaterialItemCardProps) {
  const { specification, name, infoPrice, interest, remark, deliveryDay } = row
  // The dash keeps both sides filled, so a bulk row shows this line even when neither figure was
  // entered. as const makes it a pair, which the type of notes demands; a plain string array
  // wouldn't fit.
  const bulk = [`信息单价：${toDecimal2(infoPrice) || '-'}`, `计息：${toDecimal2(interest) || '-'}`] as const
  // Specification and name are joined without a space. The bulk line comes first, then the remark
  // with the delivery day at its right; with neither of these, that last line disappears.
  return (
    <StatementCard
      name={`${specification ?? ''}${name ?? ''}`}
      aside={priced(row)}
      amount={toDecimal2(row.totalPrice)}
      notes={[...(isBulk ? [bulk] : []), [remark, deliveryDay ? Tool.getDate(deliveryDay, 'yyyy-MM-dd') : undefined]]}
    />
  )
}

/**
 * name and left take the free width of their line, and aside may shrink, so long texts wrap
 * instead of pushing their neighbour out.
 */
const styles = StyleSheet.create({
  card: {
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.line,
  },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  name: { ...bold, flex: 1, minWidth: 0, fontSize: 15, lineHeight: 21, color: Color.rowText },
  aside: { flexShrink: 1, textAlign: 'right' },
  left: { flex: 1, minWidth: 0 },
  small: { fontSize: 13, lineHeight: 20, color: '#767676' },
  amount: { ...bold, fontSize: 20, lineHeight: 27, color: Color.blackText },
})
