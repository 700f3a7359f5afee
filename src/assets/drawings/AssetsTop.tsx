import Svg, { Circle, Path, Rect } from 'react-native-svg'
import type { Drawing } from '../pictureTable'
import { useGradient } from './gradient'

/** Waves on a blue ground: the head of the pages about the company's money. It covers its box, whatever the shape. */
export function AssetsTop(look: Drawing) {
  const [shade, fill] = useGradient('#3d5eff', '#6f8bff')
  return (
    <Svg viewBox="0 0 375 190" preserveAspectRatio="xMidYMax slice" fill="none" {...look}>
      {shade}
      <Rect width={375} height={190} fill={fill} />
      <Circle cx={330} cy={34} r={96} fill="#fff" opacity={0.07} />
      <Circle cx={330} cy={34} r={58} fill="#fff" opacity={0.07} />
      <Path d="M0 146c60-34 118 10 186-6s112-52 189-24v74H0Z" fill="#fff" opacity={0.08} />
      <Path d="M0 168c72-20 116 8 178-2s128-32 197-12v36H0Z" fill="#fff" opacity={0.1} />
    </Svg>
  )
}
