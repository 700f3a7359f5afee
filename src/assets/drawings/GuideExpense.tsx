/*
 * Draws one fixed scene in a space of 300 by 270, which scales to the size in look. Ground, coins,
 * the done mark and the plant come from shared parts placed by coordinates, and Entry repeats the
 * lines on the phone. Order matters, since later shapes cover earlier ones: the receipt lies
 * behind the phone, and the wallet in front of the phone's lower right corner.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg'
import type { Drawing } from '../pictureTable'
import { useGradient } from './gradient'
import { Coin, Done, Ground, Plant } from './guideParts'

/** One line of the list on the phone: an icon's colour, a name and an amount. */
const Entry = ({ y, colour, name }: { y: number; colour: string; name: number }) => (
  <G>
    <Rect x={110} y={y} width={16} height={16} rx={5} fill={colour} />
    <Rect x={132} y={y + 2} width={name} height={5} rx={2.5} fill="#c3cffb" />
    <Rect x={132} y={y + 10} width={name - 8} height={4} rx={2} fill="#e6ebff" />
    <Rect x={172} y={y + 5} width={18} height={6} rx={3} fill="#8ea4f6" />
  </G>
)

/** Receipts and coins around a phone that lists the month's expenses. */
export function GuideExpense(look: Drawing) {
  // Fills just the coloured head of the screen; the other shapes have flat colours.
  const [headShade, headFill] = useGradient('#3d5eff', '#7d9bff')
  // The entries are 26 apart, at 112, 138 and 164. A fourth at 190 would reach 206 and run into
  // the button, which begins at 200. A name starts at x 132 and the amount at 172, so a name has
  // to stay under 40 wide; its second bar is 8 shorter, so it also has to be more than 8. The
  // receipt's torn edge takes eight steps of 7.75, which is its full width of 62, from x 102 back
  // to 40; a wider sheet needs other steps.
  return (
    <Svg viewBox="0 0 300 270" fill="none" {...look}>
      {headShade}
      <Ground />

      <G transform="rotate(-10 70 130)">
        <Path
          d="M40 84a6 6 0 0 1 6-6h50a6 6 0 0 1 6 6v92l-7.750-6-7.750 6-7.750-6-7.750 6-7.750-6-7.750 6-7.750-6-7.750 6V84Z"
          fill="#fff"
          stroke="#b7c6fb"
          strokeWidth={1.6}
          strokeLinejoin="round"
        />
        <Path d="M51 92h24m-24 12h38m-38 10h38m-38 10h22" stroke="#dbe4ff" strokeWidth={5} strokeLinecap="round" />
        <Path d="M51 144h14" stroke="#dbe4ff" strokeWidth={5} strokeLinecap="round" />
        <Path d="M76 144h14" stroke="#ffb274" strokeWidth={5} strokeLinecap="round" />
      </G>

      <Rect x={96} y={26} width={108} height={216} rx={18} fill="#5f78e6" />
      <Rect x={100} y={30} width={100} height={208} rx={15} fill="#fff" />
      <Path d="M100 45a15 15 0 0 1 15-15h70a15 15 0 0 1 15 15v55H100V45Z" fill={headFill} />
      <Circle cx={176} cy={56} r={22} fill="#fff" opacity={0.1} />
      <Rect x={112} y={46} width={28} height={5} rx={2.5} fill="#fff" opacity={0.7} />
      <Path
        d="m113 62 5 7 5-7m-5 7v10m-5-8h10m-10 4h10"
        stroke="#fff"
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={130} y={65} width={52} height={11} rx={5.5} fill="#fff" />
      <Entry y={112} colour="#ffb274" name={30} />
      <Entry y={138} colour="#5cc096" name={24} />
      <Entry y={164} colour="#8a6cf0" name={32} />
      <Rect x={112} y={200} width={76} height={20} rx={10} fill="#3d5eff" />
      <Path d="M136 210h28" stroke="#fff" strokeWidth={4} strokeLinecap="round" />

      <Path
        d="M198 176h62a10 10 0 0 1 10 10v46a10 10 0 0 1-10 10h-62a10 10 0 0 1-10-10v-46a10 10 0 0 1 10-10Z"
        fill="#ffb274"
      />
      <Path d="M188 190h82v-4a10 10 0 0 0-10-10h-62a10 10 0 0 0-10 10v4Z" fill="#ff9f56" />
      <Path d="M248 202h25a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4h-25a10 10 0 0 1 0-20Z" fill="#ffe0c4" />
      <Circle cx={250} cy={212} r={4} fill="#e8833a" />
      <Coin x={226} y={154} />
      <Coin x={252} y={134} scale={0.8} />
      <Done x={204} y={74} />
      <Plant x={50} y={245} scale={0.9} />

      <Path
        d="M250 76v11m-5.500-5.500h11M40 62v9m-4.500-4.500h9"
        stroke="#ffc796"
        strokeWidth={2.4}
        strokeLinecap="round"
      />
      <Circle cx={232} cy={100} r={3.5} fill="#c9d5ff" />
      <Circle cx={78} cy={52} r={3} fill="#c9d5ff" />
    </Svg>
  )
}
