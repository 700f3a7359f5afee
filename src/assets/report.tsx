import Svg, { Circle, Path, Rect } from 'react-native-svg'
import { Color } from '@/service/Color'
import { medal } from './drawings/Medal'
import type { Drawing } from './pictureTable'
import { pictureTable } from './pictureTable'

/** Goes on below the bar of a ranking. */
const RankingTop = (look: Drawing) => (
  <Svg viewBox="0 0 375 110" preserveAspectRatio="none" fill="none" {...look}>
    <Path d="M0 0h375v84H0Z" fill={Color.themeColor} />
    <Circle cx={334} cy={26} r={46} fill="#fff" opacity={0.08} />
    <Rect x={24} y={20} width={54} height={54} rx={14} fill="#fff" opacity={0.07} />
  </Svg>
)

/** The pictures of the rankings. */
export const Picture = pictureTable({
  ranking_top: RankingTop,
  pay_first: medal(1),
  pay_second: medal(2),
  pay_third: medal(3),
})
