import { useImperativeHandle, useState } from 'react'
import type { ReactNode, Ref } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import type { CashFlowDay } from '@/service/endpoints/cashFlowApi'
import { ChartFrame } from './ChartFrame'
import type { Plot } from './ChartFrame'
import { cashFlowUnit, pointLabel } from './chartTexts'
import { onCard } from './tipPlace'
import type { TipAnchor, TipRule } from './tipPlace'

export interface CashFlowChartHandle {
  hideTips(): void
}

export interface CashFlowChartProps {
  ref?: Ref<CashFlowChartHandle>
  /** Decides how the days are labelled: 0 names them one by one. */
  type: number
  data: readonly CashFlowDay[]
}

/** A day in the unit of the chart. */
export interface PlottedDay {
  label: string
  expense: number
  income: number
}

/** A place that can be pressed, far larger than the bar or dot in it: the nearest one counts. */
export interface Target {
  left: number
  width: number
  /** The whole height of the plot when left out. */
  top?: number
  height?: number
  at: TipAnchor
  tip: string
}

interface Look {
  /** Of the expense, then of the income. */
  colours: readonly [string, string]
  markStyle: (colour: string) => ViewStyle
  /** The axis includes 0. */
  fromZero?: boolean
  drawing(plot: Plot, days: readonly PlottedDay[]): ReactNode
  targets(plot: Plot, days: readonly PlottedDay[], unit: string): Target[]
  tipRule: TipRule
  tipStyle: StyleProp<ViewStyle>
}

/** What the charts of income and expense share: the unit, the legend, and the tip at what was pressed. */
export function CashFlowChart({ ref, type, data, ...look }: CashFlowChartProps & Look) {
  const [pressed, press] = useState<number | null>(null)
  const [tip, setTip] = useState({ width: 0, height: 0 })
  useImperativeHandle(ref, () => ({ hideTips: () => press(null) }), [])

  const { unit, plotted } = cashFlowUnit(data.flatMap(({ income, expense }) => [income, expense]))
  const days = data.map(({ day, income, expense }) => ({
    label: pointLabel(day, type),
    expense: plotted(expense),
    income: plotted(income),
  }))
  const values = days.flatMap(({ expense, income }) => [expense, income])
  return (
    <ChartFrame
      unit={unit}
      values={look.fromZero ? [0, ...values] : values}
      labels={days.map(({ label }) => label)}
      legend={
        <View style={styles.legend}>
          {['支出', '收入'].map((name, index) => (
            <View key={name} style={styles.entry}>
              <View style={[styles.mark, look.markStyle(look.colours[index]!)]} />
              <Text style={styles.name}>{name}</Text>
            </View>
          ))}
        </View>
      }
      drawing={(plot) => look.drawing(plot, days)}
    >
      {(plot) => {
        const targets = look.targets(plot, days, unit)
        const chosen = pressed === null ? undefined : targets[pressed]
        return (
          <>
            {targets.map(({ at: _, tip: label, ...place }, index) => (
              <Pressable
                key={index}
                role="button"
                aria-label={`${days[Math.floor(index / 2)]?.label} ${label.replace('\n', ' ')}`}
                style={[styles.target, place]}
                onPress={() => press(index)}
              />
            ))}
            {chosen && (
              // As wide as the card: near its edge a text would else be broken before it is measured.
              <View
                style={[
                  styles.place,
                  onCard(look.tipRule(chosen.at, tip, plot), tip, plot),
                  { width: plot.reach.left + plot.width + plot.reach.right },
                ]}
              >
                <View
                  style={[styles.tip, look.tipStyle]}
                  onLayout={({ nativeEvent: { layout } }) => setTip({ width: layout.width, height: layout.height })}
                >
                  <Text style={styles.tipText}>{chosen.tip}</Text>
                </View>
              </View>
            )}
          </>
        )
      }}
    </ChartFrame>
  )
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', gap: 14 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  mark: { width: 6, height: 6, borderRadius: 3 },
  name: { fontSize: 11, color: Color.quietGray },
  target: { position: 'absolute', top: 0, height: '100%' },
  place: { position: 'absolute', flexDirection: 'row', alignItems: 'flex-start', pointerEvents: 'none' },
  tip: { padding: 8, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  tipText: { fontSize: 12, lineHeight: 17, color: 'white' },
})
