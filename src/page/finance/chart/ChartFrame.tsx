import { nice, ticks } from 'd3-array'
import { useState } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { G, Line } from 'react-native-svg'
import { Text, useTextScale } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { markText } from './chartTexts'
import type { Reach } from './tipPlace'

/** The place inside the axes. */
export interface Plot {
  width: number
  height: number
  /** Between two points. */
  step: number
  /** Its surroundings, up to the edges of the chart. */
  reach: Reach
  x(index: number): number
  y(value: number): number
}

interface ChartFrameProps {
  unit: string
  legend?: ReactNode
  /** All that the vertical axis has to hold. */
  values: readonly number[]
  /** One for each point, from left to right. Those without room are left out at even steps. */
  labels: readonly string[]
  /** Drawn over the grid. */
  drawing(plot: Plot): ReactNode
  /** Lies over the drawing. */
  children?(plot: Plot): ReactNode
}

const height = 170
const inset = 16
const [head, foot, end] = [26, 22, 6]
const [labelWidth, signWidth] = [36, 6]
const dot = 5

/** What all charts with axes share: the measured width, the grid, the marks and the labels. */
export function ChartFrame({ unit, legend, values, labels, drawing, children }: ChartFrameProps) {
  const [width, setWidth] = useState(0)
  const scale = useTextScale()
  const [least, most] = [Math.min(...values), Math.max(...values)]
  const isFlat = !values.some((value) => value)
  const [low, high] = isFlat ? [0, 1] : nice(...(least < most ? ([least, most] as [number, number]) : around(least)), 4)
  const marks = (isFlat ? [0] : ticks(low, high, 4)).map((value) => ({ value, text: markText(value) }))
  const axis = Math.max(...marks.map(({ text }) => text.length)) * signWidth * scale + 8

  const inner = width - axis - end
  const step = (inner - 2 * inset) / Math.max(1, labels.length - 1)
  const plot: Plot = {
    width: inner,
    height,
    step,
    reach: { left: axis, top: head, right: end, bottom: foot },
    x: (index) => inset + index * step,
    y: (value) => (height * (high - value)) / (high - low),
  }
  const every = Math.max(1, Math.ceil((labelWidth * scale) / step))
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={styles.head}>
        <Text style={styles.unit}>{unit}</Text>
        {legend}
      </View>
      <View style={styles.body}>
        {width > 0 && (
          <>
            {marks.map(({ value, text }) => (
              <Text key={value} style={[styles.sign, styles.mark, { width: axis - 6, top: plot.y(value) - 7 }]}>
                {text}
              </Text>
            ))}
            <View style={[styles.plot, { left: axis, width: inner }]}>
              <Svg {...drawingBox(inner)}>
                <G stroke="#e9ebf1" strokeWidth={1}>
                  {marks.map(({ value }) => (
                    <Line key={value} x1={0} x2={inner} y1={plot.y(value)} y2={plot.y(value)} />
                  ))}
                </G>
                {drawing(plot)}
              </Svg>
              {labels.map(
                (label, index) =>
                  index % every === 0 && (
                    <Text key={index} style={[styles.sign, styles.label, { left: plot.x(index) - labelWidth }]}>
                      {label}
                    </Text>
                  ),
              )}
              {children?.(plot)}
            </View>
          </>
        )}
      </View>
    </View>
  )
}

/** The drawing goes on a little over both ends of the axis: a dot may stand on the first and on the last mark. */
const drawingBox = (width: number) => ({
  width,
  height: height + 2 * dot,
  viewBox: `0 ${-dot} ${width} ${height + 2 * dot}`,
  style: [{ marginTop: -dot }],
})

/** An axis for one value alone, which stands on 0 or hangs down from it. */
const around = (value: number): [number, number] => [Math.min(0, value), Math.max(0, value)]

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: head },
  unit: { fontSize: 11, color: Color.quietGray },
  body: { height: height + foot },
  plot: { position: 'absolute', top: 0, height },
  sign: { position: 'absolute', fontSize: 10, lineHeight: 14, color: Color.quietGray },
  mark: { left: 0, textAlign: 'right' },
  label: { top: height + 5, width: 2 * labelWidth, textAlign: 'center' },
})
