/*
 * Draws a phone with a bank card on the left, a bank on the right and a dotted path with coins
 * between them, in a space of 300 by 270 that scales to the size in look. The bank and the path
 * are painted first, then the phone, then the card over it. Just the card uses the gradient; the
 * small extras come from the same shared parts as in the other guide scenes.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg'
import type { Drawing } from '../pictureTable'
import { useGradient } from './gradient'
import { Coin, Done, Ground, Plant } from './guideParts'

/** Money on its way from a company's card straight to the bank. */
export function GuidePay(look: Drawing) {
  const [cardShade, cardFill] = useGradient('#3d5eff', '#7d9bff')
  // The bank's steps, columns, door and roof are centred on x 222, so a shift has to move the
  // whole group. The path runs from (112, 78) to (212, 80) with dashes of 2 and gaps of 9; the
  // round caps add 1.5 at both ends, which makes dots 5 long with 6 between them. Its arrowhead is
  // a separate path because the dashes would break it up. The coins are placed near the curve, at
  // (140, 60) and (180, 56), and have to follow it if it changes.
  return (
    <Svg viewBox="0 0 300 270" fill="none" {...look}>
      {cardShade}
      <Ground />

      <G>
        <Path d="M170 242h104v-8H170v8Z" fill="#8ea4f6" />
        <Path d="M178 234h88v-8h-88v8Z" fill="#b7c6fb" />
        <Path d="M184 162h76v64h-76z" fill="#dbe4ff" />
        <G fill="#fff" stroke="#b7c6fb" strokeWidth={1.6}>
          <Rect x={186} y={164} width={13} height={62} rx={3} />
          <Rect x={245} y={164} width={13} height={62} rx={3} />
        </G>
        <Path d="M211 226v-32a11 11 0 0 1 22 0v32h-22Z" fill="#5f78e6" />
        <Circle cx={228} cy={206} r={1.8} fill="#ffcf8f" />
        <Path d="M174 152h96v12h-96z" fill="#8ea4f6" />
        <Path
          d="m222 108 51 36a4.500 4.500 0 0 1-2.500 8H173.500a4.500 4.500 0 0 1-2.500-8l51-36Z"
          fill="#5f78e6"
          strokeLinejoin="round"
        />
        <Circle cx={222} cy={135} r={10} fill="#fff" />
        <Path
          d="m218 129.500 4 5 4-5m-4 5v6.500m-4-5h8m-8 3h8"
          stroke="#5f78e6"
          strokeWidth={1.6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>

      <Path
        d="M112 78c32-32 76-32 100 2"
        stroke="#8ea4f6"
        strokeWidth={3}
        strokeDasharray="2 9"
        strokeLinecap="round"
      />
      <Path d="m207 90 13 3 1-13" stroke="#8ea4f6" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
      <Coin x={140} y={60} scale={1.1} />
      <Coin x={180} y={56} scale={0.8} />

      <Rect x={42} y={86} width={92} height={156} rx={16} fill="#5f78e6" />
      <Rect x={46} y={90} width={84} height={148} rx={13} fill="#fff" />
      <Path d="M78 97h20" stroke="#dbe4ff" strokeWidth={4} strokeLinecap="round" />
      <G transform="rotate(-8 88 138)">
        <Rect x={30} y={108} width={112} height={68} rx={10} fill={cardFill} />
        <Path d="M117 119c4 4 4 9 0 13m7-17c6 6 6 15 0 21" stroke="#fff" strokeWidth={2.6} strokeLinecap="round" />
        <Rect x={42} y={120} width={18} height={13} rx={3} fill="#ffe0c4" />
        <Path d="M43 148h14m6 0h14m6 0h14" stroke="#fff" strokeWidth={4} strokeLinecap="round" />
        <Path d="M43 162h30" stroke="#fff" strokeWidth={4} strokeLinecap="round" opacity={0.55} />
      </G>
      <Rect x={58} y={204} width={60} height={18} rx={9} fill="#3d5eff" />
      <Path d="M76 213h24" stroke="#fff" strokeWidth={4} strokeLinecap="round" />
      <Done x={136} y={196} />
      <Plant x={158} y={246} scale={0.7} />

      <Path
        d="M262 74v11m-5.500-5.500h11M34 62v9m-4.500-4.500h9"
        stroke="#ffc796"
        strokeWidth={2.4}
        strokeLinecap="round"
      />
      <Circle cx={246} cy={58} r={3.5} fill="#c9d5ff" />
      <Circle cx={70} cy={52} r={3} fill="#c9d5ff" />
    </Svg>
  )
}
