/*
 * Draws two cards from the expense rankings of a cash flow report: the fees as a pie with the
 * first three listed beside it, and the contacts as rows with medals. Neither card sorts, so the
 * order in which the report lists them is the ranking. Both take their wording and accent from
 * `kind`, and both open 'RankingList' with the bounds of `period` spread into its parameters.
 * Without entries the fee card disappears, while the contact card keeps its title and button.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/finance'
import { card } from '@/component/base/card'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { shareText } from '@/component/base/share'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { PieChart } from '@/component/chart/PieChart'
import { pieSlices } from '@/component/chart/pieSlices'
import type { Navigation } from '@/screen/navigation'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { CashFlowReport } from '@/service/endpoints/cashFlowApi'
import { add } from '@/service/money'
import type { CashFlowKind, Period } from './cashFlowKinds'
import { figure } from './yuan'

/**
 * `report` and `period` are checked apart, since a period can be null on its own: `periodOf` in
 * `cashFlowKinds` gives null for a report that lacks its days.
 */
interface TopSpendingProps {
  kind: CashFlowKind
  report: CashFlowReport | null
  period: Period
  navigation: Navigation
}

/**
 * `Action_Pay` is renamed so that the shorthand `action` fits the parameter's name in both pushes.
 */
const { Action_Pay: action, Report_Company_Type, Report_Company_Source } = Constants

/** What most was spent on, and its part of everything that was spent. */
export function TopFees({ kind, report, period, navigation }: TopSpendingProps) {
  const fees = report?.expenseRankData?.feeRank ?? []
  if (!fees.length) return null
  // One slice for each fee, not just for the three listed, so the pie shows the whole. The rows
  // below find their colour by index, which needs the slices in the order of `fees`.
  const slices = pieSlices(fees.map(({ amount }) => amount))
  // Summed over all fees: with 50, 30, 15 and 5 the first row is 50 of 100, and the three listed
  // shares need not fill the whole.
  const total = fees.reduce((sum, { amount }) => add(sum, amount), 0)
  const more = () => {
    // Spreading null adds no keys, so without this check the list would open with neither
    // `startTime` nor `endTime`.
    if (!period) return
    navigation.push('RankingList', {
      reportType: Report_Company_Type,
      type: 'Report_Type_Business',
      source: null,
      action,
      ...period,
    })
  }
  return (
    <View style={[styles.card, styles.fees]}>
      <PieChart data={slices} height={120} />
      <View style={styles.ranking}>
        <FitText style={styles.title}>{`${kind.last}费用支出排行前三`}</FitText>
        {fees.slice(0, 3).map(({ title, amount }, place) => {
          // `place` counts from the front of `fees`, as the cut begins at 0, so it is the index of
          // the slice too. Dot and share get the colour of that slice and serve as the legend of
          // the pie.
          const colour = slices[place]!.svg.fill
          return (
            <View key={place} style={styles.fee}>
              <View style={styles.line}>
                <View style={[styles.dot, { backgroundColor: colour }]} />
                <Text style={styles.name} numberOfLines={1}>
                  {title}
                </Text>
                <Text style={[styles.share, { color: colour }]}>{shareText(Math.abs(amount), total, '0%')}</Text>
              </View>
              <Text style={styles.sum}>{figure(amount)}</Text>
            </View>
          )
        })}
        <PressArea role="link" hitSlop={12} style={styles.more} onPress={more}>
          <Text style={[styles.link, { color: kind.accent }]}>{'查看更多 >>'}</Text>
        </PressArea>
      </View>
    </View>
  )
}

/**
 * In order of rank. They name the pictures, serve as keys of the rows, and their number sets how
 * many contacts are listed at most.
 */
const medals = ['the_first', 'the_second', 'the_third'] as const

/** Who was paid most. */
export function TopContacts({ kind, report, period, navigation }: TopSpendingProps) {
  // A missing report or ranking becomes an empty list, which leaves the card without rows.
  const contacts = report?.expenseRankData?.contactRank ?? []
  const more = () => {
    if (!period) return
    navigation.push('RankingList', {
      reportType: Report_Company_Source,
      type: null,
      source: 'CONTACTS',
      action,
      ...period,
    })
  }
  // The medals are cut to the number of contacts, which keeps `contacts[place]!` within bounds:
  // two contacts give two rows, five give three.
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{kind.last}支出往来方排行前三</Text>
      {medals.slice(0, contacts.length).map((medal, place) => (
        <View key={medal} style={styles.contact}>
          <Picture name={medal} width={24} />
          <Text style={styles.payee} numberOfLines={2}>
            {contacts[place]!.title}
          </Text>
          <FitText style={[styles.paid, { color: kind.accent }]} room={130}>
            {figure(contacts[place]!.amount)}
          </FitText>
        </View>
      ))}
      <TextButton
        title={`查看${kind.last}明细`}
        onPress={more}
        bgStyle={[styles.button, { backgroundColor: kind.accent }]}
        textStyle={styles.buttonText}
      />
    </View>
  )
}

/**
 * `padding` comes after the spread of `card` and so wins over a padding in it. `fees` is laid over
 * `card` to turn that one card into a row.
 */
const styles = StyleSheet.create({
  card: { ...card, padding: 15 },
  fees: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  ranking: { flex: 1, gap: 8 },
  title: { ...bold, fontSize: 15, lineHeight: 21, color: Color.textBlack },
  fee: { gap: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { flex: 1, fontSize: 13, lineHeight: 18, color: Color.slateText },
  share: { fontSize: 13, lineHeight: 18 },
  sum: { ...bold, marginLeft: 14, fontSize: 14, lineHeight: 19, color: Color.blackText },
  more: { alignSelf: 'flex-end' },
  link: { fontSize: 13, lineHeight: 18 },
  contact: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 46 },
  payee: { flex: 1, fontSize: 14, lineHeight: 19, color: Color.slateText },
  paid: { ...bold, fontSize: 15, lineHeight: 21 },
  button: { alignSelf: 'center', width: 180, height: 38, marginTop: 12, borderRadius: 19 },
  buttonText: { fontSize: 14, color: 'white' },
})
