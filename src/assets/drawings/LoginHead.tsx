/*
 * Draws the login scene over a sky much larger than its viewBox of 375 by 330: a tilted sheet, a
 * white sheet with a bar chart, a small receipt card and the shared coins, done mark and plant.
 * Two gradients are made, one for the sky and one for the bars. The shapes are painted from back
 * to front, so the sky has to stay first and the card after the chart it overlaps.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg'
import type { Drawing } from '../pictureTable'
import { useGradient } from './gradient'
import { Coin, Done, Plant } from './guideParts'

/**
 * Heights above y 217, 26 apart: the last bar stands at x 242 with its top at 159. A height is
 * also the React key, so two equal values would clash. The orange line has its points at the bar
 * centres, from 119 to 249, 15 to 23 above the tops, and does not follow this list.
 */
const bars = [22, 34, 27, 46, 38, 58]

/** A desk of figures before a blue morning: the head of the first login page. Its sky goes on beyond the box. */
export function LoginHead(look: Drawing) {
  const [skyShade, skyFill] = useGradient('#1f3de0', '#7d9bff', 'down')
  const [barShade, barFill] = useGradient('#3d5eff', '#a9bcff', 'down')
  // The scene keeps its proportions and sits at the bottom of its box. In a box of 375 by 400, 70
  // units stay free above, and the sky fills them because it starts at y -300; sideways it runs
  // from -900 to 1275. The pale shape below it reaches about 20 lower, which leaves a light band
  // along the sky's wavy edge.
  return (
    <Svg viewBox="0 0 375 330" preserveAspectRatio="xMidYMax meet" fill="none" {...look}>
      {skyShade}
      {barShade}
      <Path d="M-900-300h2175v586h-700c-90 0-200 16-300 2-104-15-250 20-475 6h-700V-300Z" fill="#e4eaff" />
      <Path d="M-900-300h2175v566h-700c-90 0-200 16-296 4-112-14-250 22-479 4h-700V-300Z" fill={skyFill} />
      <G fill="#fff">
        <Circle cx={318} cy={48} r={110} opacity={0.06} />
        <Circle cx={318} cy={48} r={66} opacity={0.07} />
        <Circle cx={36} cy={210} r={84} opacity={0.05} />
        <Circle cx={48} cy={72} r={3} opacity={0.6} />
        <Circle cx={330} cy={150} r={3} opacity={0.6} />
        <Circle cx={212} cy={44} r={2.5} opacity={0.6} />
      </G>

      <G transform="rotate(-7 110 170)">
        <Rect x={44} y={112} width={112} height={122} rx={14} fill="#fff" opacity={0.25} />
        <Path d="M60 134h40m-40 16h62m-62 16h52" stroke="#fff" strokeWidth={6} strokeLinecap="round" opacity={0.5} />
      </G>

      <Rect x={88} y={84} width={200} height={152} rx={18} fill="#fff" />
      <Rect x={106} y={102} width={46} height={7} rx={3.5} fill="#c3cffb" />
      <Path
        d="m107 119 5.500 7.500L118 119m-5.500 7.500V138m-5.500-8.500h11m-11 5h11"
        stroke="#2f4df0"
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={126} y={122} width={72} height={13} rx={6.5} fill="#2f4df0" />
      <Path d="M106 218h164" stroke="#dbe4ff" strokeWidth={2} strokeLinecap="round" />
      {bars.map((height, index) => (
        <Rect key={height} x={112 + index * 26} y={217 - height} width={14} height={height} rx={4} fill={barFill} />
      ))}
      <Path
        d="m119 180 26-12 26 6 26-20 26 6 26-24"
        stroke="#ff9f56"
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={249} cy={136} r={5} fill="#fff" stroke="#ff9f56" strokeWidth={3} />

      <G>
        <Rect x={238} y={186} width={96} height={52} rx={13} fill="#fff" />
        <Rect x={238} y={186} width={96} height={52} rx={13} stroke="#e4eaff" strokeWidth={1.5} />
        <Circle cx={260} cy={212} r={12} fill="#ffe9d6" />
        <Path d="M253 204h14v17l-3.500-2.500-3.500 2.500-3.500-2.500-3.500 2.500v-17Z" fill="#ff9f56" />
        <Path d="M257 209h6m-6 4.500h4" stroke="#fff" strokeWidth={1.8} strokeLinecap="round" />
        <Path d="M280 206h40" stroke="#c3cffb" strokeWidth={6} strokeLinecap="round" />
        <Path d="M280 219h26" stroke="#e6ebff" strokeWidth={6} strokeLinecap="round" />
      </G>
      <Done x={288} y={90} />
      <Coin x={70} y={104} scale={1.1} />
      <Coin x={316} y={166} scale={0.8} />
      <Plant x={74} y={262} pot={['#ffb274', '#ff9f56']} />
    </Svg>
  )
}
