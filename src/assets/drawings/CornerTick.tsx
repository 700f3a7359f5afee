import Svg, { Path } from 'react-native-svg'
import type { Drawing } from '../pictureTable'

/** A tick in the lower right corner of a chosen field, 18 x 15. */
export const CornerTick = ({ color = '#3d5eff', ...look }: Drawing) => (
  <Svg viewBox="0 0 18 15" fill="none" {...look}>
    <Path d="M18 0v15H0z" fill={color} />
    <Path d="m9.2 10.6 2.1 2 4-4.6" stroke="#fff" strokeWidth={1.4} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
)
