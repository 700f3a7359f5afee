/*
 * Draws a report window with a bar chart, a card with a ring of shares and a magnifying glass, in
 * a space of 300 by 270 that scales to the size in look. The bars come from a list, while the
 * trend line and its dots are written by hand. The window is painted before the card and the
 * glass, so both lie over its edges.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg'
import type { Drawing } from '../pictureTable'
import { useGradient } from './gradient'
import { Coin, Ground, Plant } from './guideParts'

/**
 * Pairs of left edge and height, 24 apart, standing on y 180: [194, 94] has its top at 86. The
 * left edge is also the React key, so it must not repeat. The trend line passes 13 to 16 above the
 * tops and has to be redrawn when a height changes.
 */
const bars = [
  [74, 40],
  [98, 58],
  [122, 48],
  [146, 76],
  [170, 66],
  [194, 94],
] as const

/** A report with rising bars and their trend, a ring of shares beside it and a glass to look closer. */
export function GuideReport(look: Drawing) {
  const [barShade, barFill] = useGradient('#3d5eff', '#93abff', 'down')
  // The ring is three circles on one another. At radius 22 the way round is about 138, and the gap
  // of 200 is longer than that, so a dash shows once. Both dashes start at the top because of the
  // turn by -90 degrees. Green covers the first 24 of orange's 48, which leaves 24 green, 24
  // orange and about 90 blue.
  return (
    <Svg viewBox="0 0 300 270" fill="none" {...look}>
      {barShade}
      <Ground />

      <Rect x={46} y={42} width={190} height={168} rx={14} fill="#cfdaff" />
      <Rect x={52} y={34} width={190} height={168} rx={14} fill="#fff" stroke="#b7c6fb" strokeWidth={1.6} />
      <Path d="M52 48a14 14 0 0 1 14-14h162a14 14 0 0 1 14 14v10H52V48Z" fill="#5f78e6" />
      <Circle cx={67} cy={46} r={3.5} fill="#ffb274" />
      <Circle cx={79} cy={46} r={3.5} fill="#ffe0c4" />
      <Circle cx={91} cy={46} r={3.5} fill="#86d6b3" />
      <Path d="M68 84h158M68 112h158M68 140h158M68 168h158" stroke="#edf1ff" strokeWidth={1.6} />
      {bars.map(([x, height]) => (
        <Rect key={x} x={x} y={180 - height} width={14} height={height} rx={4} fill={barFill} />
      ))}
      <Path d="M66 181h162" stroke="#b7c6fb" strokeWidth={2} strokeLinecap="round" />
      <Path
        d="m81 126 24-17 24 8 24-27 24 8 26-25"
        stroke="#ff9f56"
        strokeWidth={3.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G fill="#fff" stroke="#ff9f56" strokeWidth={2.6}>
        <Circle cx={81} cy={126} r={4} />
        <Circle cx={129} cy={117} r={4} />
        <Circle cx={153} cy={90} r={4} />
        <Circle cx={203} cy={73} r={4} />
      </G>

      <Rect x={190} y={130} width={86} height={96} rx={14} fill="#fff" stroke="#b7c6fb" strokeWidth={1.6} />
      <G strokeWidth={13} transform="rotate(-90 233 168)">
        <Circle cx={233} cy={168} r={22} stroke="#3d5eff" />
        <Circle cx={233} cy={168} r={22} stroke="#ffb274" strokeDasharray="48 200" />
        <Circle cx={233} cy={168} r={22} stroke="#5cc096" strokeDasharray="24 200" />
      </G>
      <Path d="M210 211h12" stroke="#ffb274" strokeWidth={5} strokeLinecap="round" />
      <Path d="M231 211h26" stroke="#dbe4ff" strokeWidth={5} strokeLinecap="round" />

      <G transform="translate(96 202)">
        <Path d="m21 21 20 20" stroke="#f0913f" strokeWidth={11} strokeLinecap="round" />
        <Circle r={27} fill="#fff" stroke="#5f78e6" strokeWidth={6} />
        <Circle r={21} fill="#eaf0ff" />
        <Path
          d="m-11 7 7-8 6 5 9-12m-8 0h8v8"
          stroke="#37c08c"
          strokeWidth={3.2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <Plant x={40} y={245} scale={0.85} />
      <Coin x={262} y={100} scale={0.9} />

      <Path
        d="M266 56v11m-5.5-5.500h11M30 84v9m-4.500-4.500h9"
        stroke="#ffc796"
        strokeWidth={2.4}
        strokeLinecap="round"
      />
      <Circle cx={36} cy={120} r={3.5} fill="#c9d5ff" />
      <Circle cx={150} cy={20} r={3} fill="#c9d5ff" />
    </Svg>
  )
}
