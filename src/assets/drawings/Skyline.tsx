/*
 * Paints a downward blue gradient, then faint white discs and two overlapping silhouettes. With
 * `slice` the larger ratio sets the scale and the bottom edge stays in view: a 750 x 812 box
 * doubles the drawing and cuts off its upper half.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg'
import type { Drawing } from '../pictureTable'
import { useGradient } from './gradient'

/** A town at the lower edge of a wide blue sky. It covers its box, whatever the shape. */
export function Skyline(look: Drawing) {
  // `fill` only points at the gradient by id, so `shade` has to be rendered within the same Svg.
  const [shade, fill] = useGradient('#2f6bff', '#1481ff', 'down')
  return (
    <Svg viewBox="0 0 375 812" preserveAspectRatio="xMidYMax slice" fill="none" {...look}>
      {shade}
      <Rect width={375} height={812} fill={fill} />
      <Circle cx={330} cy={60} r={150} fill="#fff" opacity={0.05} />
      <Circle cx={330} cy={60} r={95} fill="#fff" opacity={0.05} />
      <Circle cx={-10} cy={470} r={130} fill="#fff" opacity={0.04} />
      <Path
        d="M0 812V720h24v-36h34v52h16v-78l20-14 20 14v64h18v-96h38v110h16v-58h30v30h18v-90l16-18 16 18v100h18v-44h36v30h20v-52H375v152H0Z"
        fill="#fff"
        opacity={0.08}
      />
      <Path
        d="M0 812v-58h36v-26h28v40h22v-58h34v46h24v-70h12v-16h4v16h12v82h26v-36h32v22h20v-62h30v50h22v-32h31v24H375V812H0Z"
        fill="#fff"
        opacity={0.1}
      />
    </Svg>
  )
}
