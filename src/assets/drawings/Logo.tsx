/*
 * Draws a rounded square with a gradient, two white shapes and an orange foot in a space of 80 by
 * 80. The look is spread last, so its size and other props win over the defaults.
 */
import Svg, { Path, Rect } from 'react-native-svg'
import type { Drawing } from '../pictureTable'
import { useGradient } from './gradient'

/** The app's own sign: an F of rising bars. */
export function Logo(look: Drawing) {
  const [backShade, backFill] = useGradient('#5c7bff', '#2f4ff0')
  return (
    <Svg viewBox="0 0 80 80" fill="none" {...look}>
      {backShade}
      <Rect width={80} height={80} rx={19} fill={backFill} />
      <Path d="M24 62V30a12 12 0 0 1 12-12h23a9 9 0 0 1-9 10H38a4 4 0 0 0-4 4v30H24Z" fill="#fff" />
      <Path d="M39 36h15a9 9 0 0 1-9 10h-6V36Z" fill="#fff" opacity={0.85} />
      <Path d="M39 53h8a8 8 0 0 1-8 9v-9Z" fill="#ffb274" />
    </Svg>
  )
}
