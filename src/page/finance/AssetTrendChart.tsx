import { area, curveMonotoneX, line } from 'd3-shape'
import { Path } from 'react-native-svg'
import { useGradient } from '@/assets/drawings/gradient'
import type { TrendPoint } from '@/service/endpoints/assetApi'
import { ChartFrame } from './chart/ChartFrame'
import type { Plot } from './chart/ChartFrame'
import { pointLabel, trendUnit } from './chart/chartTexts'

interface AssetTrendChartProps {
  /** The place of the period in its menu: it decides how the points are labelled. */
  type: number
  data: readonly TrendPoint[]
  areaColor: string
}

/** How an amount of money moved, as an area under its curve. Every curve rises from a first point at 0. */
export function AssetTrendChart({ type, data, areaColor }: AssetTrendChartProps) {
  const { unit, plotted } = trendUnit(data.map(({ amount }) => amount))
  const values = [0, ...data.map(({ amount }) => plotted(amount))]
  return (
    <ChartFrame
      unit={unit}
      values={values}
      labels={['0', ...data.map(({ date }) => pointLabel(date, type))]}
      drawing={(plot) => <Area plot={plot} values={values} color={areaColor} />}
    />
  )
}

function Area({ plot, values, color }: { plot: Plot; values: number[]; color: string }) {
  const [shade, fill] = useGradient(color, color, 'down', [0.8, 0.2])
  const across = (_: number, index: number) => plot.x(index)
  const surface = area<number>().x(across).y0(plot.y(0)).y1(plot.y).curve(curveMonotoneX)
  const edge = line<number>().x(across).y(plot.y).curve(curveMonotoneX)
  return (
    <>
      {shade}
      <Path d={surface(values) ?? ''} fill={fill} />
      <Path d={edge(values) ?? ''} fill="none" stroke={color} strokeWidth={1.5} />
    </>
  )
}
