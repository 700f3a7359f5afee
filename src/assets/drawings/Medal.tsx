/*
 * Builds medal components for a fixed place, which picks the metal and is also the number printed
 * on the face.
 */
import Svg, { Circle, Path, Text } from 'react-native-svg'
import type { Drawing } from '../pictureTable'

const metals = [
  ['#ffc53d', '#f59a0b'],
  ['#c3cddd', '#8f9db5'],
  ['#eeb28a', '#c97a48'],
] as const

/** The medal of a place from 1 to 3, on its ribbon. */
export const medal = (place: 1 | 2 | 3) =>
  function Medal(look: Drawing) {
    // Places count from 1 and the list from 0, so place 3 reads metals[2], the brown pair.
    const [face, edge] = metals[place - 1]!
    return (
      <Svg viewBox="0 0 24 24" fill="none" {...look}>
        <Path d="m7 1 4 8M17 1l-4 8" stroke="#5b7cfa" strokeWidth={4} />
        <Circle cx={12} cy={15.5} r={7.5} fill={face} stroke={edge} strokeWidth={1.4} />
        <Text x={12} y={19} fontSize={10} fontWeight="bold" textAnchor="middle" fill="#fff">
          {place}
        </Text>
      </Svg>
    )
  }
