import Svg, { Path } from 'react-native-svg'
import type { Drawing } from '../pictureTable'

/** A dashed line that leads from below on the left up to the upper right corner. */
export function GuideLine({ color = '#fff', strokeWidth = 2, ...look }: Drawing) {
  const line = { stroke: color, strokeWidth, strokeLinecap: 'round' as const, strokeLinejoin: 'round' as const }
  return (
    <Svg viewBox="0 0 151 165" fill="none" {...look}>
      <Path d="M12 160c6-40 32-58 72-70 40-12 54-38 56-78" strokeDasharray="7 7" {...line} />
      <Path d="m132 14 8-9 8 9" {...line} />
    </Svg>
  )
}
