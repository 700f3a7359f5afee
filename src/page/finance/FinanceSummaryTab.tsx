/*
 * Loads one set of key figures and draws it either as ring cards or as titled lists. Both views
 * are built from the one table of groups, which says which fields belong together, in which order
 * and under which names. Amounts reach the rings as raw numbers, since the card formats them
 * itself, while list values and ratios pass through figureText first.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { SectionTitle } from '@/component/base/SectionTitle'
import { useLoaded } from '@/component/page/useLoaded'
import { FormRow } from '@/component/row/FormRow'
import type { ApiReply } from '@/service/ApiReply'
import type { FinanceSummary } from '@/service/endpoints/homeApi'
import { SummaryDonutCard } from './SummaryDonutCard'

interface FinanceSummaryTabProps {
  asRings: boolean
  load: () => Promise<ApiReply<FinanceSummary | null>>
  /** How the list writes amounts. */
  text: (amount: number) => string
}

/**
 * Tying the table to the keys of FinanceSummary lets the compiler reject a field that the service
 * type lacks.
 */
type Field = keyof FinanceSummary
interface Line {
  name: string
  field: Field
  /** What the ring calls it, where that differs. */
  ringName?: string
}

interface Group {
  name: string
  amounts: readonly Line[]
  /** Stands under the legend of the ring. */
  ratio?: Line
  /** Has no ring. */
  listOnly?: boolean
}

/**
 * The order here is the order on the screen. Group names serve as React keys, and so do the fields
 * within a group, so neither may repeat there. A ratio is listed after its amounts.
 */
const groups: readonly Group[] = [
  {
    name: '盈利状况',
    amounts: [
      { name: '营业收入', field: 'income' },
      { name: '净利润', field: 'netProfit' },
    ],
    ratio: { name: '营业收入净利率', field: 'netProfitRate' },
  },
  {
    name: '三项费用',
    amounts: [
      { name: '管理费用', field: 'manageFee' },
      { name: '销售费用', field: 'salesFee' },
      { name: '财务费用', field: 'financialFee' },
    ],
    ratio: { name: '费用占比', field: 'feeRate', ringName: '费用比率' },
  },
  {
    name: '应收应付',
    amounts: [
      { name: '应收款', field: 'receivable' },
      { name: '应付款', field: 'payable' },
    ],
  },
  {
    name: '资金状况',
    amounts: [
      { name: '资金收入', field: 'fundEarn' },
      { name: '资金支出', field: 'fundPay', ringName: '资金支付' },
    ],
    ratio: { name: '资金收支', field: 'fund' },
  },
  {
    name: '税金状况',
    amounts: [{ name: '已缴税费', field: 'tax' }],
    ratio: { name: '综合税负率', field: 'taxRate' },
    listOnly: true,
  },
]

/** A figure that the service did not send is no 0. */
function figureText(data: FinanceSummary, field: Field, text: (amount: number) => string) {
  // Folds null into undefined, so both give "--", while a real 0 goes on and is written as a
  // number.
  const figure = data[field] ?? undefined
  if (figure === undefined) return '--'
  // The percent sign hangs on the field's name: a netProfitRate of 12.5 becomes "12.5%", whereas
  // fund, though it stands as a ratio, goes through text like an amount.
  return field.endsWith('Rate') ? `${figure}%` : text(figure)
}

/** The key figures of one period. */
export function FinanceSummaryTab({ asRings, load, text }: FinanceSummaryTabProps) {
  const { data, covers } = useLoaded(load, { retries: true })
  // The key changes with the view, so switching mounts a new ScrollView that starts at the top
  // instead of keeping the old offset.
  return (
    <View style={styles.tab}>
      {data && (
        <ScrollView tabIndex={0} key={String(asRings)} contentContainerStyle={styles.content}>
          {asRings
            ? groups
                .filter(({ listOnly }) => !listOnly)
                .map(({ name, amounts, ratio }) => (
                  <SummaryDonutCard
                    key={name}
                    name={name}
                    titleArray={amounts.map(({ name, ringName = name }) => `${ringName}（元）`)}
                    valueArray={amounts.map(({ field }) => data[field])}
                    colorArray={colors}
                    presentName={ratio && (ratio.ringName ?? ratio.name)}
                    presentValue={ratio && figureText(data, ratio.field, String)}
                  />
                ))
            : groups.map(({ name, amounts, ratio }) => (
                <View key={name} style={styles.group}>
                  <SectionTitle text={name} style={styles.title} />
                  {[...amounts, ...(ratio ? [ratio] : [])].map(({ name, field }) => (
                    <FormRow key={field} name={name} value={figureText(data, field, text)} />
                  ))}
                </View>
              ))}
        </ScrollView>
      )}
      {covers}
    </View>
  )
}

/**
 * Colours go to amounts by position. The largest group with a ring has three amounts, so a fourth
 * would need a colour here too.
 */
const colors = ['#0C74DC', '#F98A75', '#FF9800']

const styles = StyleSheet.create({
  tab: { flex: 1 },
  content: { paddingBottom: 16 },
  group: { ...card, overflow: 'hidden' },
  title: { height: 46, paddingHorizontal: 14 },
})
