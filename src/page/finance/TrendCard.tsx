/*
 * Shows the income and expense of a report in one chart, with a switch between the days past and
 * the days ahead. `kind` supplies the accent, the titles of the switch and the chart component.
 * `turn` first closes an open tip through the chart's ref and then changes which series is passed
 * down; a missing series becomes an empty one.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import type { CashFlowReport } from '@/service/endpoints/cashFlowApi'
import type { CashFlowKind } from './cashFlowKinds'
import type { CashFlowChartHandle } from './chart/CashFlowChart'
import { SegmentSwitch } from './SegmentSwitch'

interface TrendCardProps {
  kind: CashFlowKind
  report: CashFlowReport | null
  /** Lets the user change what the forecasts rest on. */
  changeSource: () => void
}

/** The income and expense of the days before the report, and of those ahead. */
export function TrendCard({ kind, report, changeSource }: TrendCardProps) {
  const [isAhead, setAhead] = useState(false)
  const chart = useRef<CashFlowChartHandle>(null)
  const turn = (segment: number) => {
    // `CashFlowChart` remembers what was pressed by index alone. Left open, a tip at target 3, on
    // the second day, would turn up on the second day of the other series.
    chart.current?.hideTips()
    // Relies on the order of `segments` in `cashFlowKinds`: 0 is the past, 1 the days ahead.
    setAhead(segment === 1)
  }
  // `Chart` keeps its capital because JSX takes a lower-case tag for a built-in element.
  const { accent, segments, Chart } = kind
  return (
    <View style={styles.card}>
      <Text style={styles.title}>收支趋势图</Text>
      <SegmentSwitch
        titles={segments}
        selected={turn}
        style={[styles.switch, { borderColor: accent }]}
        selBarStyle={{ backgroundColor: accent }}
        titleStyle={[styles.segment, { color: accent }]}
        selTitleStyle={[styles.segment, styles.chosen]}
      />
      <Chart ref={chart} type={0} data={(isAhead ? report?.predicatedData : report?.occurredData) ?? []} />
      <PressArea role="link" hitSlop={10} style={styles.source} onPress={changeSource}>
        <Text style={[styles.link, { color: accent }]}>点击这里切换取值方式</Text>
      </PressArea>
    </View>
  )
}

/**
 * `overflow` in `switch` clips the coloured bar of the chosen segment to the round ends, which a
 * radius of 16 at a height of 32 makes half circles.
 */
const styles = StyleSheet.create({
  card: { ...card, padding: 15 },
  title: { ...bold, fontSize: 15, lineHeight: 21, textAlign: 'center', color: Color.textBlack },
  switch: {
    alignSelf: 'center',
    width: 220,
    height: 32,
    marginVertical: 12,
    borderWidth: 1,
    borderRadius: 16,
    overflow: 'hidden',
  },
  segment: { fontSize: 13, lineHeight: 18 },
  chosen: { color: 'white' },
  source: { alignSelf: 'center', marginTop: 12 },
  link: { fontSize: 13, lineHeight: 18, textDecorationLine: 'underline' },
})
