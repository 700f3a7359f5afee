import Svg, { Circle, Ellipse, Path } from 'react-native-svg'
import type { Drawing } from '../pictureTable'

/** Two bushes at the lower left corner of a coloured page. */
export const LeftTree = (look: Drawing) => (
  <Svg viewBox="0 0 76 51" fill="none" {...look}>
    <Ellipse cx={22} cy={36} rx={24} ry={20} fill="#fff" opacity={0.28} />
    <Ellipse cx={52} cy={42} rx={18} ry={13} fill="#fff" opacity={0.2} />
    <Path d="M22 51V28m0 12-8-7m8 3 7-6M52 51V38" stroke="#fff" strokeWidth={1.6} strokeLinecap="round" opacity={0.6} />
  </Svg>
)

/** A tree at the lower right corner. */
export const RightTree = (look: Drawing) => (
  <Svg viewBox="0 0 75 75" fill="none" {...look}>
    <Circle cx={46} cy={28} r={25} fill="#fff" opacity={0.28} />
    <Ellipse cx={17} cy={62} rx={17} ry={13} fill="#fff" opacity={0.2} />
    <Path
      d="M46 75V22m0 26-11-9m11 0 9-8M17 75V58"
      stroke="#fff"
      strokeWidth={1.8}
      strokeLinecap="round"
      opacity={0.6}
    />
  </Svg>
)
