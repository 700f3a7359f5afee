import Svg, { Path, Rect } from 'react-native-svg'
import type { Drawing } from '../pictureTable'

/** A sheet with lines, with free room around it: the button that carries it is wider than the others. */
export function ListIcon({ color = '#fff', strokeWidth = 1.8, ...look }: Drawing) {
  const line = { stroke: color, strokeWidth, strokeLinecap: 'round' as const }
  return (
    <Svg viewBox="0 0 36 32" fill="none" {...look}>
      <Rect x={9} y={6} width={18} height={20} rx={3} {...line} />
      <Path d="M13.5 12h9m-9 4h9m-9 4h5.5" {...line} />
    </Svg>
  )
}
