import Svg, { Circle, G } from 'react-native-svg'
import type { PieSlice } from './pieSlices'

interface PieChartProps {
  data: readonly PieSlice[]
  height: number
  /** Where the ring ends, as a part of the way from the middle to the edge. */
  outerRadius?: number
  /** Where it begins, as a part of its outer radius. */
  innerRadius?: number
}

const sizeOf = (slices: readonly PieSlice[]) => slices.reduce((sum, { amount }) => sum + amount, 0)

/** A ring of slices from the top clockwise, in their order and without gaps. */
export function PieChart({ data, height, outerRadius = 0.95, innerRadius = 0.62 }: PieChartProps) {
  const middle = height / 2
  const radius = (middle * outerRadius * (1 + innerRadius)) / 2
  const round = 2 * Math.PI * radius
  const unit = round / (sizeOf(data) || 1)
  return (
    <Svg width={height} height={height}>
      <G
        fill="none"
        strokeWidth={middle * outerRadius * (1 - innerRadius)}
        transform={`rotate(-90 ${middle} ${middle})`}
      >
        {data.map(({ key, amount, svg }, index) => (
          // A slice is the one dash of a dashed circle.
          <Circle
            key={key}
            cx={middle}
            cy={middle}
            r={radius}
            stroke={svg.fill}
            strokeDasharray={[amount * unit, round]}
            strokeDashoffset={-sizeOf(data.slice(0, index)) * unit}
          />
        ))}
      </G>
    </Svg>
  )
}
