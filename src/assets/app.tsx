/*
 * Draws the update pop-up's card, button and closing cross as vectors and offers them by name in a
 * picture table. Each drawing has fixed coordinates that are scaled to the width and height it is
 * given: card and button stretch to fill them, the cross keeps its proportions.
 */
import Svg, { Circle, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg'
import type { Drawing } from './pictureTable'
import { pictureTable } from './pictureTable'

const blue = '#3d5eff'
const sky = '#6f9bff'

/** The card of the update pop-up: a rocket over a blue sky, white below for the notes. */
function UpdateCard({ width, height }: Drawing) {
  // Later shapes cover earlier ones: white sheet, blue sky, clouds, rocket. The rocket is drawn
  // around its own zero point, turned by 38 degrees and moved to 213, 62, so its tip at 0, -46
  // ends up near 241, 26.
  return (
    <Svg width={width} height={height} viewBox="0 0 275 366" preserveAspectRatio="none">
      <LinearGradient id="updateSky" x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor={blue} />
        <Stop offset="1" stopColor={sky} />
      </LinearGradient>
      <Rect width={275} height={366} rx={14} fill="#fff" />
      <Path
        d="M14 0h247a14 14 0 0 1 14 14v104c-52 30-92 4-140 12-52 9-88 20-135-2V14A14 14 0 0 1 14 0Z"
        fill="url(#updateSky)"
      />
      <G fill="#fff">
        <Circle cx={216} cy={64} r={52} opacity={0.08} />
        <Circle cx={150} cy={18} r={2} opacity={0.7} />
        <Circle cx={174} cy={92} r={1.6} opacity={0.6} />
        <Circle cx={254} cy={76} r={2} opacity={0.7} />
        <Path d="M26 108a9 9 0 0 1 13-8 12 12 0 0 1 22 3 7 7 0 0 1 5 13H32a7 7 0 0 1-6-8Z" opacity={0.14} />
      </G>
      <G transform="translate(213 62) rotate(38)">
        <Path d="M-8 34C-12 48-4 56 0 66 4 56 12 48 8 34Z" fill="#ffb547" />
        <Path d="M-4 34c-2 8 1 12 4 18 3-6 6-10 4-18Z" fill="#fff1cf" />
        <Path d="M-14 10c-12 6-14 16-13 26l15-8ZM14 10c12 6 14 16 13 26l-15-8Z" fill="#ff7a6b" />
        <Path d="M0-46c13 12 18 28 18 44 0 14-4 26-8 36h-20c-4-10-8-22-8-36 0-16 5-32 18-44Z" fill="#fff" />
        <Path d="M0-46c13 12 18 28 18 44 0 14-4 26-8 36H2C8 8 10-20 0-46Z" fill="#dfe7ff" />
        <Path d="M0-46c7 6 11 13 14 21h-28c3-8 7-15 14-21Z" fill="#ff7a6b" />
        <Circle cy={-6} r={8.5} fill={blue} />
        <Circle cy={-6} r={5} fill="#bcd0ff" />
      </G>
    </Svg>
  )
}

function UpdateButton({ width, height }: Drawing) {
  // The radius of 25 is half the height, which makes the ends half circles as long as the size
  // keeps the ratio of 220 to 50.
  return (
    <Svg width={width} height={height} viewBox="0 0 220 50" preserveAspectRatio="none">
      <LinearGradient id="updateButton" x1="0" y1="0" x2="1" y2="0">
        <Stop offset="0" stopColor={blue} />
        <Stop offset="1" stopColor={sky} />
      </LinearGradient>
      <Rect width={220} height={50} rx={25} fill="url(#updateButton)" />
    </Svg>
  )
}

/**
 * The circle reaches from 4.5 to 30.5 of 35, which leaves a clear rim around it.
 */
function UpdateClose({ width, height }: Drawing) {
  return (
    <Svg width={width} height={height} viewBox="0 0 35 35">
      <Circle cx={17.5} cy={17.5} r={13} fill="#fff" />
      <Path d="m13 13 9 9m0-9-9 9" stroke="#8a90a2" strokeWidth={2} strokeLinecap="round" />
    </Svg>
  )
}

/** The pictures of the app's own pop-ups. */
export const Picture = pictureTable({
  update_version: UpdateCard,
  update_button: UpdateButton,
  update_close: UpdateClose,
})
