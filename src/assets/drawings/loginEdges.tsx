import Svg, { Circle, Path } from 'react-native-svg'
import type { Drawing } from '../pictureTable'
import { useGradient } from './gradient'

/** Rounded shapes that fill the upper left corner of a page. */
export function LoginCorner(look: Drawing) {
  const [shade, fill] = useGradient('#3d5eff', '#7fa0ff')
  return (
    <Svg viewBox="0 0 220 180" fill="none" {...look}>
      {shade}
      <Path d="M0 0h214c6 44-18 66-58 70-42 4-52 24-70 56C68 158 34 176 0 166V0Z" fill="#eff3ff" />
      <Path d="M0 0h168c2 34-18 50-50 53-34 3-42 20-56 44-14 22-38 34-62 27V0Z" fill={fill} />
      <Circle cx={150} cy={96} r={7} fill="#c9d5ff" />
      <Circle cx={112} cy={128} r={4} fill="#ffc796" />
    </Svg>
  )
}

/** Two waves along the lower edge, as wide as the page. */
export const LoginWaves = (look: Drawing) => (
  <Svg viewBox="0 0 375 110" preserveAspectRatio="none" fill="none" {...look}>
    <Path d="M0 52C58 14 118 10 186 40s130 28 189-12v82H0V52Z" fill="#eff3ff" />
    <Path d="M0 84c62-28 122-30 190-8s128 18 185-10v44H0V84Z" fill="#d3dcff" />
  </Svg>
)
