import { arc, pie } from 'd3-shape'
import type { PieArcDatum } from 'd3-shape'
import Svg, { G, Path } from 'react-native-svg'
import type { PieSlice } from './pieSlices'

interface PieChartProps {
  data: readonly PieSlice[]
  height: number
  /** Where the ring ends and where it begins, as parts of the way from the middle to the edge. */
  outerRadius?: number
  innerRadius?: number
}

const angles = pie<PieSlice>()
  .value(({ amount }) => amount)
  .sort(null)
const ring = arc<PieArcDatum<PieSlice>>()

/** A ring of slices from the top clockwise, in their order and without gaps. */
export function PieChart({ data, height, outerRadius = 0.95, innerRadius = outerRadius * 0.62 }: PieChartProps) {
  const radius = height / 2
  ring.outerRadius(radius * outerRadius).innerRadius(radius * innerRadius)
  return (
    <Svg width={height} height={height}>
      <G x={radius} y={radius}>
        {angles([...data]).map((slice) => (
          <Path key={slice.data.key} d={ring(slice) ?? ''} {...slice.data.svg} />
        ))}
      </G>
    </Svg>
  )
}
