import Svg, { G, Rect, Text } from 'react-native-svg'
import type { Drawing } from '../pictureTable'

/** The stamp "超标准", pressed on a little askew, 70 x 55. */
export const OverLimit = ({ color = '#ff3a2f', ...look }: Drawing) => (
  <Svg viewBox="0 0 70 55" fill="none" {...look}>
    <G transform="rotate(-16 35 27.5)" opacity={0.6}>
      <Rect x={4} y={15} width={62} height={25} rx={5} stroke={color} strokeWidth={2} />
      <Rect x={7} y={18} width={56} height={19} rx={3} stroke={color} strokeWidth={0.8} />
      <Text x={35} y={32.5} fill={color} fontSize={14} fontWeight="bold" letterSpacing={1.5} textAnchor="middle">
        超标准
      </Text>
    </G>
  </Svg>
)
