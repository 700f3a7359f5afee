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

type Field = keyof FinanceSummary
/** What the list calls a figure, the figure, and what the ring calls it where that differs. */
type Line = readonly [name: string, field: Field, ringName?: string]

interface Group {
  name: string
  amounts: readonly Line[]
  /** Stands under the legend of the ring. */
  ratio?: Line
  /** Has no ring. */
  listOnly?: boolean
}

const groups: readonly Group[] = [
  {
    name: '盈利状况',
    amounts: [
      ['营业收入', 'income'],
      ['净利润', 'netProfit'],
    ],
    ratio: ['营业收入净利率', 'netProfitRate'],
  },
  {
    name: '三项费用',
    amounts: [
      ['管理费用', 'manageFee'],
      ['销售费用', 'salesFee'],
      ['财务费用', 'financialFee'],
    ],
    ratio: ['费用占比', 'feeRate', '费用比率'],
  },
  {
    name: '应收应付',
    amounts: [
      ['应收款', 'receivable'],
      ['应付款', 'payable'],
    ],
  },
  {
    name: '资金状况',
    amounts: [
      ['资金收入', 'fundEarn'],
      ['资金支出', 'fundPay', '资金支付'],
    ],
    ratio: ['资金收支', 'fund'],
  },
  { name: '税金状况', amounts: [['已缴税费', 'tax']], ratio: ['综合税负率', 'taxRate'], listOnly: true },
]

/** A figure that the service did not send is no 0. */
function figureText(data: FinanceSummary, field: Field, text: (amount: number) => string) {
  const figure = data[field] ?? undefined
  if (figure === undefined) return '--'
  return field.endsWith('Rate') ? `${figure}%` : text(figure)
}

/** The key figures of one period. */
export function FinanceSummaryTab({ asRings, load, text }: FinanceSummaryTabProps) {
  const { data, covers } = useLoaded(load, { retries: true })
  return (
    <View style={styles.tab}>
      {data && (
        <ScrollView key={String(asRings)} contentContainerStyle={styles.content}>
          {asRings
            ? groups
                .filter(({ listOnly }) => !listOnly)
                .map(({ name, amounts, ratio }) => (
                  <SummaryDonutCard
                    key={name}
                    name={name}
                    titleArray={amounts.map(([name, , ringName = name]) => `${ringName}（元）`)}
                    valueArray={amounts.map(([, field]) => data[field])}
                    colorArray={colors}
                    presentName={ratio && (ratio[2] ?? ratio[0])}
                    presentValue={ratio && figureText(data, ratio[1], String)}
                  />
                ))
            : groups.map(({ name, amounts, ratio }) => (
                <View key={name} style={styles.group}>
                  <SectionTitle text={name} style={styles.title} />
                  {[...amounts, ...(ratio ? [ratio] : [])].map(([label, field]) => (
                    <FormRow key={field} name={label} value={figureText(data, field, text)} />
                  ))}
                </View>
              ))}
        </ScrollView>
      )}
      {covers}
    </View>
  )
}

const colors = ['#0C74DC', '#F98A75', '#FF9800']

const styles = StyleSheet.create({
  tab: { flex: 1 },
  content: { paddingBottom: 16 },
  group: { ...card, overflow: 'hidden' },
  title: { height: 46, paddingHorizontal: 14 },
})
