/*
 * Builds full report heads from a name, a line of text and two shades. The shades colour the
 * ground, the bars and a short strip on the sheet, while the yellow trend line and the coin keep
 * their own colours. Later shapes cover earlier ones, so the ground comes first and the coin last.
 */
import Svg, { Circle, G, Path, Rect, Text } from 'react-native-svg'
import type { Drawing } from '../pictureTable'
import { useGradient } from './gradient'

/**
 * Heights above the base line at y 398, with a step of 33. The last bar stands at x 276 and its
 * top at y 264. The trend line does not read this list: its points are written by hand near the
 * bar centres, 18 to 24 above the tops, so change both together.
 */
const bars = [38, 62, 50, 88, 70, 112, 134]

/** The head of a cash-flow report: a sheet with rising bars, under the name of the report. */
export const cashFlowTop = (name: string, line: string, shades: [from: string, to: string]) =>
  function CashFlowTop(look: Drawing) {
    const [sky, skyFill] = useGradient(...shades, 'down')
    const [pillar, pillarFill] = useGradient(shades[0], shades[1], 'down', [0.95, 0.45])
    // The drawing keeps its proportions and sticks to the top. In a box of 375 by 620 the scale is
    // 1 and 70 units stay free below; the ground reaches down to 650 and 100 past either side to
    // colour such room.
    return (
      <Svg viewBox="0 0 375 550" preserveAspectRatio="xMidYMin meet" fill="none" {...look}>
        {sky}
        {pillar}
        {/* Goes on where the window has another shape. */}
        <Rect x={-100} width={575} height={650} fill={skyFill} />
        <G fill="#fff">
          <Circle cx={345} cy={120} r={130} opacity={0.07} />
          <Circle cx={345} cy={120} r={80} opacity={0.07} />
          <Circle cx={10} cy={380} r={110} opacity={0.06} />
          <Text x={32} y={132} fontSize={38} fontWeight="bold">
            {name}
          </Text>
          <Text x={33} y={162} fontSize={15} opacity={0.85}>
            {line}
          </Text>
        </G>
        <Rect
          x={52}
          y={206}
          width={271}
          height={214}
          rx={18}
          fill="#fff"
          opacity={0.2}
          transform="rotate(-5 187 313)"
        />
        <Rect x={48} y={204} width={279} height={214} rx={18} fill="#fff" />
        <Rect x={70} y={226} width={84} height={9} rx={4.5} fill={shades[0]} opacity={0.75} />
        <Rect x={70} y={243} width={52} height={7} rx={3.5} fill="#dfe4f0" />
        <Path d="M70 398h235M70 350h235M70 302h235" stroke="#eef1f7" strokeWidth={1.5} />
        {bars.map((height, index) => (
          <Rect key={index} x={78 + index * 33} y={398 - height} width={17} height={height} rx={4} fill={pillarFill} />
        ))}
        <Path
          d="M86 342c18-26 24-24 33-24s18 10 33 10 20-38 33-38 20 16 33 16 20-40 33-42 22-22 33-24"
          stroke="#ffb02e"
          strokeWidth={3.5}
          strokeLinecap="round"
        />
        <Circle cx={284} cy={240} r={6} fill="#fff" stroke="#ffb02e" strokeWidth={3.5} />
        <G>
          <Circle cx={316} cy={404} r={27} fill="#ffc53d" stroke="#f59a0b" strokeWidth={3} />
          <Path
            d="m307 392 9 12 9-12m-9 12v14m-8-12h16m-16 6h16"
            stroke="#fff"
            strokeWidth={3}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </G>
      </Svg>
    )
  }
